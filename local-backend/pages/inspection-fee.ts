/*
 * Serves the web pages of a card payment, all under the UAE edition through `onUaeSite`.
 * `cardPage` trades a card number for a gateway token and puts it into its own address.
 * `bankCheckPage` settles an open challenge, marks the car's draft as paid if approved, and
 * redirects to one of the two closing pages, which only report the outcome.
 */
import { html } from 'hono/html';
import { advanceDraft } from '../selling/drafts.ts';
import { type CardKind, testCards } from '../selling/gateway.ts';
import { type Wording, wording } from '../wording.ts';
import { formOf, readForm } from './form.ts';
import { notFound, show } from './layout.ts';
import { cardField } from './payment.ts';
import { type Page, visitOf } from './visit.ts';

const cardNames: Record<CardKind, Wording> = {
  accepted: wording('Accepted', 'مقبولة'),
  secure: wording('3-D Secure', 'بتحقق البنك'),
  declined: wording('Declined', 'مرفوضة'),
};

/** The UAE site takes the payments of both editions, so these pages begin in English. */
const onUaeSite =
  (page: Page): Page =>
  async ({ c, world }) =>
    page(await visitOf(c, world, 'uae'));

/** Charges nothing: it hands the app a token for the card, in its own address. */
export const cardPage = onUaeSite((visit) => {
  const { c, world, say, language } = visit;
  // The field's own hint names one test card; it is dropped because this page lists every kind
  // below.
  const form = readForm(visit, { card: { ...cardField(visit), hint: undefined } });
  // The token follows the '#', a part of the address that browsers don't send to a server.
  if (form.values) return c.redirect(`${c.req.path}#card-${world.gateway.tokenFor(form.values.card)}`, 303);

  const cards = Object.entries(testCards).map(
    ([kind, number]) =>
      html`<div><dt>${cardNames[kind as CardKind][language]}</dt><dd dir="ltr">${number}</dd></div>`,
  );
  return show(visit, {
    status: form.status,
    title: say('Pay by card', 'الدفع بالبطاقة'),
    body: html`${formOf(form.inputs, say('Pay now', 'ادفع الآن'))}
      <section class="test-cards">
        <small>${say('Only these test cards work here', 'تعمل هنا بطاقات الاختبار هذه فقط')}</small>
        <dl>${cards}</dl>
      </section>`,
  });
});

/** Stands for the bank's 3-D Secure page. */
export const bankCheckPage = onUaeSite((visit) => {
  const { c, world, isSent, sent, say } = visit;
  const challenge = c.req.param('challenge') ?? '';
  // Checked for viewing and answering alike, so a challenge that isn't open gives a 404 both
  // times.
  if (!world.gateway.isOpen(challenge)) return notFound(visit);

  if (isSent) {
    // Closes the challenge before the answer is read, so a rejection uses it up as well. Without a
    // result from the gateway, 0 is looked up instead.
    const car = world.market.onRecord(world.gateway.closeChallenge(challenge) ?? 0);
    // Anything other than 'approve', a missing answer included, counts as a rejection, and the
    // draft is left as it was.
    const hasPassed = car && sent('answer') === 'approve';
    if (hasPassed) advanceDraft(world, car, { isPaid: true });
    return c.redirect(hasPassed ? '/payment/success' : '/payment/fail', 303);
  }
  return show(visit, {
    title: say('Is this you?', 'هل هذا أنت؟'),
    lead: say(
      'A real bank would ask for a code here. Choose how its check ends.',
      'البنك الحقيقي يطلب رمزًا هنا. اختر نتيجة التحقق.',
    ),
    body: html`<form method="post">
      <button name="answer" value="approve">${say('Approve payment', 'الموافقة على الدفع')}</button>
      <button name="answer" value="reject" class="quiet">${say('Reject payment', 'رفض الدفع')}</button>
    </form>`,
  });
});

/**
 * Reached by redirect after the draft has been advanced, so opening or reloading this page pays
 * for nothing.
 */
export const paymentPassedPage = onUaeSite((visit) =>
  show(visit, { outcome: 'done', title: visit.say('Payment approved', 'تمت الموافقة على الدفع') }),
);

export const paymentFailedPage = onUaeSite((visit) =>
  show(visit, { outcome: 'failed', title: visit.say('Payment rejected', 'رُفض الدفع') }),
);
