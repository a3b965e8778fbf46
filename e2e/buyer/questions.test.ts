/*
 * Journeys in which a buyer asks about a car. The same entry point leads to ready-made questions
 * for one car and to a chat with the assistant for another, so the choice of car decides which of
 * the two is tested. The journeys follow the buttons that answers offer and come back, check what
 * reached the backend, and make loads and sends fail once to see that the buyer can try again.
 * Chat journeys also cover ratings, the call-back and the keyboard.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { eventsNamed, isOnTop } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { withCommas } from '../support/car-page.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { journey } from '../support/journey.ts';
import { openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';

const { uae, ksa } = demoCars;
const QUESTIONS = 'buyer-questions';
const ENQUIRY = 'site/enquiry';
const THANKS = 'Thank you! We will call you with the answer shortly.';

/**
 * Opens the question screen directly: BuyerInquiry for the car without the assistant,
 * CarGptInquiry for the inspected one.
 */
const askAbout = (phone: Phone, carId: number) => openCar(phone, `carID=${carId}`, { subScreen: 'ask' });

async function leave(phone: Phone, to: string) {
  await phone.tap('Go back');
  await isOnTop(phone, { name: to });
}

/**
 * Taps a question and then the button that its answer offers. The button belongs to the answer, so
 * the order cannot be changed.
 */
async function follow(phone: Phone, question: string, button: string | RegExp, route: string) {
  await phone.tap(question);
  await phone.tap(button);
  await isOnTop(phone, { name: route });
}

async function send(phone: Phone, text: string, field = 'Type your question here') {
  await phone.role('textbox', field).fill(text);
  await phone.tap('Send');
}

journey('quick questions are answered, lead on, and are still there at the next visit', async (phone) => {
  await phone.start();
  const car = await askAbout(phone, uae.withoutAssistant);

  await follow(phone, 'What is the last price?', 'Make an offer', 'MakeAnOffer');
  await leave(phone, 'BuyerInquiry');
  await follow(phone, 'Can I pay in instalments?', 'Get finance pre-approval', 'EligibilityCriteria');
  await leave(phone, 'BuyerInquiry');
  await follow(phone, 'Can you help with insurance?', 'Buy online insurance', 'WebViewComponent');
  await phone.role('heading', 'Insurance').waitFor();
  await leave(phone, 'BuyerInquiry');
  // This answer leads back to the car's page itself, so there is no step back here and the
  // questions are opened afresh below.
  await follow(phone, 'What condition is it in?', 'See inspection report', 'CarDetail');

  await phone.tap('Ask a question');
  await phone.see(/^It scored/);
  // A question that has been answered is no longer a button. count does not wait, so the line
  // above first makes sure that the earlier answers are on the screen.
  assert.equal(await phone.role('button', 'What is the last price?').count(), 0);
  // Two visits, one load: the second visit shows what the first one fetched.
  assert.equal((await phone.backend.requests(QUESTIONS)).length, 1);
  assert.equal(
    (await phone.backend.received('log-inquired-event', 4))[0]?.query.question,
    'What is the last price?',
  );
  // Asking has also made the car a favourite, though nobody tapped a heart.
  assert.equal(await phone.stored('userDefaultsFavouritesArray'), `["${car.carID}"]`);

  // Replaces the browser's open with one that notes the address, so that the link can be read and
  // the page is not left. It has to be done before the tap.
  await phone.page.evaluate('opened = []; open = (url) => void opened.push(url)');
  await phone.tap('WhatsApp us');
  // Waiting for the log gives the tap time to take effect before the noted address is read.
  await phone.backend.received('log-whatsapp-event');
  // The text is URL-encoded: "Hello%2C%20" stands for "Hello, ".
  assert.match(await phone.page.evaluate<string>('opened[0]'), /^https:\/\/wa\.me\/\d+\?text=Hello%2C%20/);
});

journey(
  'at a dealer, in Arabic, a call becomes a request to be called',
  { edition: 'ksa' },
  async (phone) => {
    await phone.start({ language: 'ar' });
    await askAbout(phone, ksa.dealer);

    await follow(phone, 'هل السيارة ما زالت متوفرة؟', 'اطلب اتصالًا', 'BookTestDrive');
    // The event carries the English question although the buyer tapped the Arabic one, so reports
    // do not split by language.
    assert.partialDeepStrictEqual(await eventsNamed(phone, 'Question_Asked'), [
      { Name: 'question', Value: 'Is the car still available?' },
    ]);
  },
);

journey('questions that fail to load leave the footer, and are asked for again', async (phone) => {
  // Set before the start so that the first load meets it. It is used up there, and "Try again"
  // succeeds.
  await phone.backend.fault({ path: QUESTIONS, status: 500, times: 1 });
  await phone.start();
  await askAbout(phone, uae.withoutAssistant);

  await phone.see(WENT_WRONG);
  await phone.see('Give us a call');
  await phone.tap('Try again');
  await phone.see('Send a quick question');
});

journey(
  "a buyer's own question survives the offer prompt and a failure, and ends on the car's page",
  async (phone) => {
    // A locator is looked up anew at each use, so it can be made before the app starts and still
    // works after the form is closed and reopened.
    const field = phone.role('textbox', 'Ask a question');
    await phone.start({ stored: await asBuyer(phone) });
    const { carID } = await askAbout(phone, uae.withoutAssistant);
    await phone.tap('Send us your question');

    // Spaces alone count as no question.
    await field.fill('   ');
    await phone.see('Please enter a question.');
    await field.fill('  Any DISCOUNT?');
    // The counter includes the two leading spaces: 2 and the 13 characters of the question make
    // 15. The request further down carries the trimmed 13.
    await phone.see('15/200');
    await phone.tap('Go back');
    await phone.tap('Send us your question');
    await phone.see('15/200');
    await phone.tap('Submit');
    // A question such as "Is there a spare key?" is sent without a prompt in other journeys; this
    // one first brings up the suggestion to make an offer.
    await phone.tap('Make offer');
    await isOnTop(phone, { name: 'MakeAnOffer', params: { source: 'Inquiry_Offer_Prompt' } });
    await leave(phone, 'AskNewQuestionScreen');

    await phone.backend.fault({ path: ENQUIRY, status: 500, times: 1 });
    await phone.tap('Submit');
    // Turns down the suggestion and sends the question. The prompt comes up at each Submit, so the
    // attempt after the failure needs both taps again.
    await phone.tap('Submit question');
    await phone.tap('OK');
    await phone.tap('Submit');
    await phone.tap('Submit question');
    await phone.see(THANKS);

    // The failed attempt is the first in the list, so the one that got through is at index 1.
    const sent = (await phone.backend.received(ENQUIRY, 2))[1]?.body.personinfo as object;
    assert.partialDeepStrictEqual(sent, {
      type: 'ask_inquiry',
      carID,
      question: 'Any DISCOUNT?',
      name: 'Layla Haddad',
    });
    // The source belongs to the event checked below and must not appear in what the backend
    // receives.
    assert.ok(!('source' in sent));
    assert.partialDeepStrictEqual(await eventsNamed(phone, 'Custom_Question_Submitted'), [
      { source: 'Listing' },
    ]);
    await leave(phone, 'CarDetail');
  },
);

journey('the assistant answers, takes a rating and feedback, and keeps one chat at a time', async (phone) => {
  await phone.start();
  const car = await askAbout(phone, uae.inspected);
  // The pattern ends at the closing full stop, so a half-written answer does not match.
  const answer = new RegExp(`about AED ${withCommas(car.monthly_price)} a month, if the bank agrees\\.$`);

  await phone.role('textbox').fill('  ');
  assert.ok(await phone.role('button', 'Send').isDisabled());
  await phone.tap('Can I buy it on finance?');
  await phone.see(answer);
  // The answer also has to reach the status region, from which screen readers announce it.
  await phone
    .role('status')
    .filter({ hasText: /agrees\.$/ })
    .waitFor();
  await phone.tap('Not helpful');
  await phone.tap('Write more');
  // Once a rating is given, the opposite one can no longer be chosen.
  assert.ok(await phone.role('button', 'Helpful').isDisabled());
  await send(phone, 'Too vague', 'Tell us what we could do better');
  await phone.see('Feedback sent');
  assert.partialDeepStrictEqual((await phone.backend.received('car-gpt-rating'))[0]?.body, { rating: '0' });
  assert.partialDeepStrictEqual((await phone.backend.received('car-gpt-feedback'))[0]?.body, {
    feedback: 'Too vague',
  });

  // The third value is the screen on which "Go back" ends. From the reservation that is the car's
  // page and not the chat, which is why the chat is reopened after the loop.
  for (const [button, name, backAt] of [
    ['Offer', 'MakeAnOffer', 'CarGptInquiry'],
    ['Test drive', 'TestDriveFreeScreen', 'CarGptInquiry'],
    ['Reserve', 'WebViewComponent', 'CarDetail'],
  ] as const) {
    await phone.tap(button);
    await isOnTop(phone, { name });
    await leave(phone, backAt);
  }
  await phone.tap('Ask a question');
  await phone.see(answer);

  await askAbout(phone, uae.inMiles);
  // Waits until the other car's chat is there; before that, the absence of the old answer would
  // say nothing.
  await phone.role('button', 'What did the inspection find?').waitFor();
  await phone.seeNo(answer);
});

journey('what the assistant cannot answer becomes a call-back, once that has got through', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await askAbout(phone, uae.inspected);
  await send(phone, 'Can you deliver to Muscat?');

  await phone.backend.fault({ path: ENQUIRY, status: 500, times: 1 });
  await phone.tap('Get a call back');
  await phone.tap('OK');
  // The thanks must not be shown for a request that failed, and the button has to remain for
  // another try.
  await phone.seeNo(THANKS);
  await phone.tap('Get a call back');
  await phone.see(THANKS);

  // The chat goes on after the call-back has been arranged.
  await send(phone, 'What colour is it?');
  await phone.see(/^It is \w+\.$/);
});

journey('Enter and the arrow send a question, and keep the caret for the next one', async (phone) => {
  const { keyboard } = phone.page;
  await phone.start();
  await askAbout(phone, uae.inspected);
  await phone.role('textbox').click();
  // Enter in an empty field sends nothing; the count of zero below covers this too.
  await keyboard.press('Enter');
  await keyboard.type('What colour');
  await keyboard.press('Shift+Enter');
  await keyboard.type('is it?');
  // With an input method, Enter confirms the word being composed. Browsers mark such a key with
  // isComposing or with key code 229, and neither may send the question.
  for (const sign of [{ isComposing: true }, { keyCode: 229 }]) {
    await phone.role('textbox').dispatchEvent('keydown', { key: 'Enter', ...sign });
  }
  assert.equal((await phone.backend.requests('car-gpt')).length, 0);

  // Keeps the first answer away long enough for the next question to be typed and Enter to be
  // pressed while it is awaited.
  await phone.backend.fault({ path: 'car-gpt', delayMs: 1500, times: 1 });
  await keyboard.press('Enter');
  await keyboard.type('Can I buy it on finance?');
  // Pressed too early, this Enter must not lose the text: it stays in the field, and the tap on
  // "Send" after the answer takes it.
  await keyboard.press('Enter');
  await phone.see(/^It is \w+\.$/);
  await phone.tap('Send');
  // The keys go to whatever has the focus, so "And" reaches the field only if the tap on "Send"
  // left the caret there.
  await keyboard.type('And');
  assert.equal(await phone.role('textbox').inputValue(), 'And');
  assert.deepEqual(
    (await phone.backend.received('car-gpt', 2)).map(({ body }) => body.message),
    ['What colour\nis it?', 'Can I buy it on finance?'],
  );
});
