/*
 * Signs a seller in with a phone number and a one-time code, then shows their own page with their
 * ads. One address serves the steps: sellPage asks for the phone, codeStep sends a code and checks
 * the answer, and sellerHome greets whoever is signed in. Hidden phone and step fields carry the
 * progress from form to form, while the codes, accounts and sessions are kept in world.accounts. A
 * request whose token belongs to an open session goes straight to the last step.
 */
import { html } from 'hono/html';
import { type Account, nameParts } from '../people/accounts.ts';
import {
  digitsOf,
  emailField,
  type Field,
  formOf,
  nameField,
  phoneField,
  problemLine,
  readForm,
} from './form.ts';
import { carCard, points, show } from './layout.ts';
import type { Page, Visit } from './visit.ts';

/** The phone number, then the one-time code, then the seller's own page. */
export const sellPage: Page = (visit) => {
  if (visit.account) return sellerHome(visit, visit.account, visit.token);

  const { values, inputs, status } = readForm(visit, { phone: phoneField(visit) });
  if (values) return codeStep(visit, values.phone);

  const { say } = visit;
  return show(visit, {
    status,
    title: say('Sell your car without the hassle', 'بِع سيارتك دون عناء'),
    lead: say('Start with your number. We take it from there.', 'ابدأ برقم جوالك، والباقي علينا.'),
    body: html`${formOf(inputs, say('Get started', 'ابدأ الآن'))}
    ${points([
      [say('We inspect it', 'نفحصها'), say('At your home or your office.', 'في منزلك أو مكتبك.')],
      [
        say('We find the buyer', 'نجد المشتري'),
        say('The calls and the viewings are ours.', 'نتولى الاتصالات والمعاينات.'),
      ],
      [say('You get paid', 'تستلم المبلغ'), say('We see to the ownership transfer.', 'نتكفّل بنقل الملكية.')],
    ])}
    ${dealerBanner(visit)}`,
  });
};

function codeStep(visit: Visit, phone: string) {
  const { say, world, region } = visit;
  const known = world.accounts.byPhone(phone);
  // Only the code form carries this field. The first form and "Send a new code" post the phone
  // alone, and so ask for a code.
  const isAnswered = visit.sent('step') === 'code';
  // An answer must not trigger sendCode, which would replace the very code being checked. Past the
  // limit, ten codes in ten minutes, sendCode returns false and leaves the last code in place, so
  // the form is still worth showing.
  const isOverLimit = !isAnswered && !world.accounts.sendCode(phone);

  const code = readForm(visit, { code: codeField(visit) }, isAnswered);
  // Read even for a known number, whose form leaves these fields out; the result then goes unused.
  const person = readForm(visit, { name: nameField(visit), email: emailField(visit) }, isAnswered);
  // A known account needs only a well-formed code; a new one needs a valid name and email as well.
  const isComplete = code.values !== undefined && (known ?? person.values) !== undefined;

  // Redeeming comes last because it changes the code: a right one is spent, a wrong one costs one
  // of five tries. A newcomer who gets the code right but leaves out the name can therefore
  // correct the form and send the same code again.
  if (code.values && isComplete && world.accounts.redeemCode(phone, code.values.code)) {
    const { name = '', email = '' } = person.values ?? {};
    // The phone must already be digits with the country's code: register stores it as given, while
    // byPhone looks for the normalised form. A name such as "Sara Al Ali" is split into "Sara" and
    // "Al Ali".
    const account = known ?? world.accounts.register({ ...nameParts(name), phone, email });
    const token = world.accounts.openSession(account);
    return sellerHome(visit, account, token, { event_name: 'login_from_web', auth_token: token });
  }

  const refusal = say('This code is wrong or no longer valid.', 'الرمز غير صحيح أو لم يعد صالحًا.');
  const overLimit = say(
    'We cannot send you another code just now. Use the last one, or try again in ten minutes.',
    'لا يمكننا إرسال رمز آخر الآن. استخدم الرمز الأخير أو حاول بعد عشر دقائق.',
  );
  const sameNumber = html`<input type="hidden" name="phone" value="${phone}" />`;
  const step = html`<input type="hidden" name="step" value="code" />`;
  // A complete answer gets this far only if redeemCode turned it down, hence the refusal. Missing
  // or malformed fields leave isComplete false.
  const inputs = [
    isOverLimit && problemLine(overLimit),
    isComplete && problemLine(refusal),
    sameNumber,
    step,
    ...code.inputs,
  ];

  // The event goes out only when the phone has just been submitted, not after a failed answer. The
  // empty href loads the same address by GET, which drops the phone and starts over.
  return show(visit, {
    status: code.status,
    title: say('Confirm your number', 'أكّد رقمك'),
    tell: isAnswered
      ? undefined
      : { event_name: 'Sell_Phone_Submitted', country: region.toUpperCase(), is_new_user: known ? 0 : 1 },
    body: html`<p class="lead">${say('We sent a code to', 'أرسلنا رمز التحقق إلى')} <b dir="ltr">+${phone}</b></p>
      ${formOf(known ? inputs : [...inputs, ...person.inputs], say('Confirm', 'تأكيد'))}
      <form method="post" class="bare">
        ${sameNumber}<button class="quiet">${say('Send a new code', 'أرسل رمزًا جديدًا')}</button>
        <a class="button link" href="">${say('Use another number', 'استخدم رقمًا آخر')}</a>
      </form>`,
  });
}

const codeField = ({ say }: Visit): Field<string> => ({
  label: say('One-time code', 'رمز التحقق'),
  problem: say('Enter the six digits of the code', 'أدخل أرقام الرمز الستة'),
  hint: say('The local backend prints it in its terminal.', 'يظهر الرمز في نافذة الخادم المحلي.'),
  attributes: 'required inputmode="numeric" autocomplete="one-time-code" dir="ltr"',
  // Undefined marks the input as invalid: "12345" fails, "123456" passes. Codes are drawn from
  // 100000 to 999999, so they always have six digits.
  read: (text) => /^\d{6}$/.exec(digitsOf(text))?.[0],
});

/**
 * Takes the token as an argument because visit.token was read from the address before a new
 * session was opened.
 */
function sellerHome(
  visit: Visit,
  account: Account,
  token: string,
  tell?: { event_name: string; auth_token: string },
) {
  const { say, world, hrefOf } = visit;
  const cars = world.market.adsOf(account.id);
  // The links carry the token in the query, where visitOf looks for it; without it the next page
  // would not know the seller.
  const ads = cars.map((car) =>
    carCard(visit, car, { href: hrefOf(`sell-car?insp_id=${car.inspectionId}&auth_token=${token}`) }),
  );

  return show(visit, {
    tell,
    title: say(`Welcome, ${account.firstName}`, `أهلًا ${account.firstName}`),
    lead: say('Tell us about your car and we will come to inspect it.', 'أخبرنا عن سيارتك وسنأتي لفحصها.'),
    body: html`<a class="button" href="${hrefOf(`sell-car?auth_token=${token}`)}">${say('Sell a car', 'بِع سيارة')}</a>
      ${ads.length > 0 && html`<h2>${say('Your ads', 'إعلاناتك')}</h2>${ads}`} ${dealerBanner(visit)}`,
  });
}

/**
 * In a browser this is an ordinary link. Inside the app, page.js stops the click and sends the
 * data-event name instead.
 */
const dealerBanner = ({ say, hrefOf }: Visit) =>
  html`<a class="banner" href="${hrefOf('dealers/request')}" data-event="drevona-banner-click">
    <b>${say('Are you a dealer?', 'لديك معرض؟')}</b>
    <small>${say('List your whole stock with us.', 'اعرض كل سياراتك معنا.')}</small>
  </a>`;
