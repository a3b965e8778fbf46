import { html } from 'hono/html';
import { advanceDraft } from '../selling/drafts.ts';
import { type CardKind, testCards } from '../selling/gateway.ts';
import { formOf, readForm } from './form.ts';
import { notFound, show } from './layout.ts';
import { cardField } from './payment.ts';
import { type Page, visitOf } from './visit.ts';

const cardNames: Record<CardKind, string> = {
  accepted: 'Accepted',
  secure: '3-D Secure',
  declined: 'Declined',
};

/** The UAE site takes the payments of both editions, so these pages are in English. */
const onUaeSite =
  (page: Page): Page =>
  async ({ c, world }) =>
    page(await visitOf(c, world, 'uae'));

/** Charges nothing: it hands the app a token for the card, in its own address. */
export const cardPage = onUaeSite((visit) => {
  const { c, world } = visit;
  const form = readForm(visit, { card: { ...cardField(visit), hint: undefined } });
  if (form.values) return c.redirect(`${c.req.path}#card-${world.gateway.tokenFor(form.values.card)}`, 303);

  const cards = Object.entries(testCards).map(
    ([kind, number]) => html`<div><dt>${cardNames[kind as CardKind]}</dt><dd>${number}</dd></div>`,
  );
  return show(visit, {
    status: form.status,
    title: 'Pay by card',
    body: html`${formOf(form.inputs, 'Pay now')}
      <section class="test-cards"><small>Only these test cards work here</small><dl>${cards}</dl></section>`,
  });
});

/** Stands for the bank's 3-D Secure page. */
export const bankCheckPage = onUaeSite((visit) => {
  const { c, world, isSent, sent } = visit;
  const challenge = c.req.param('challenge') ?? '';
  if (!world.gateway.isOpen(challenge)) return notFound(visit);

  if (isSent) {
    const car = world.market.onRecord(world.gateway.closeChallenge(challenge) ?? 0);
    const hasPassed = car && sent('answer') === 'approve';
    if (hasPassed) advanceDraft(world, car, { isPaid: true });
    return c.redirect(hasPassed ? '/payment/success' : '/payment/fail', 303);
  }
  return show(visit, {
    title: 'Is this you?',
    lead: 'A real bank would ask for a code here. Choose how its check ends.',
    body: html`<form method="post">
      <button name="answer" value="approve">Approve payment</button>
      <button name="answer" value="reject" class="quiet">Reject payment</button>
    </form>`,
  });
});

export const paymentPassedPage = onUaeSite((visit) =>
  show(visit, { outcome: 'done', title: 'Payment approved' }),
);

export const paymentFailedPage = onUaeSite((visit) =>
  show(visit, { outcome: 'failed', title: 'Payment rejected' }),
);
