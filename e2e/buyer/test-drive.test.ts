/*
 * Walks a phone-sized app through booking a test drive and checks both ends of it, the screen the
 * buyer sees and the enquiry that reaches the local backend. Most journeys start with a stored
 * buyer and open a car with the test-drive action, so that the form appears at once. Where slots
 * are in use, place, day and slot come first, then contact and payment details, then the request.
 * Faults are set on the backend ahead of the step whose request they must hit, and the last
 * assertions compare the enquiry's fields with what was tapped or read on the way.
 */
import assert from 'node:assert/strict';
import { demoDeals } from '../../local-backend/deals/demo-deals.ts';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { ArabicTranslations as ar } from '../../src/config/texts/arabic.ts';
import { eventsNamed, isOnTop } from '../support/app.ts';
import { boxOf } from '../support/boxes.ts';
import { asBuyer, questionnaireGave } from '../support/buyer.ts';
import { chooseAction, withCommas } from '../support/car-page.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, pageQueries } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import { showCarIn } from '../support/others.ts';
import type { Phone } from '../support/phone.ts';

const ENQUIRY = 'site/enquiry';
const RECEIVED = 'We have received your test drive request';
const DOES_NOT_QUALIFY = 'You don’t pre-qualify to finance this car';

/**
 * Anchored at both ends, so it takes a name like "Mon 05" and leaves out places, which hold a
 * comma, and times.
 */
const days = (phone: Phone) => phone.role('radio', /^\w{3} \d\d$/);
/**
 * Open at the end, so text after the time, as in "9:30 AM", still matches.
 */
const slots = (phone: Phone) => phone.role('radio', /^\d+:\d\d/);
const isDisabled = (phone: Phone, name: string) => phone.role('button', name).isDisabled();
/**
 * Gives the buyer's part of the newest enquiry. With no request the chain ends in undefined, and
 * the comparison in the journey then fails instead of this line throwing. A journey that expects
 * earlier enquiries can raise the count.
 */
const lastEnquiry = async ({ backend }: Phone, count = 1) =>
  (await backend.received(ENQUIRY, count)).at(-1)?.body.personinfo as Record<string, unknown>;

/**
 * Brings the form to its second step, where payment and the note are filled in, and returns the
 * car so that a journey can reckon with its price. The caller's stored values are spread after the
 * buyer's, so on an equal key the caller's win. Place, day and slot have to be chosen before
 * Continue can be used.
 */
async function openForm(phone: Phone, stored: Record<string, string> = {}, carId = demoCars.uae.inspected) {
  await phone.start({ stored: { ...(await asBuyer(phone)), ...stored } });
  const car = await openCar(phone, `carID=${carId}`, { subScreen: 'test-drive' });
  // Places are the radios with a comma and a space in their name, like "Al Reem Island, Abu
  // Dhabi".
  await phone.role('radio', /, /).first().tap();
  await days(phone).first().tap();
  await slots(phone).first().tap();
  await phone.tap('Continue');
  await phone.see('Preferred time');
  return car;
}

journey("a chosen slot is booked, and shows on the car's page as an appointment", async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  const car = await openCar(phone, `carID=${demoDeals.uae.contested}`);
  await chooseAction(phone, 'Test drive the car');

  const places = phone.role('radio', /, /);
  await places.first().tap();
  await days(phone).first().tap();
  await slots(phone).first().tap();
  // A slot is already chosen here, so a change of day is the one thing that can disable Continue
  // again.
  await days(phone).nth(1).tap();
  assert.ok(await isDisabled(phone, 'Continue'), 'Another day forgets the slot');
  await slots(phone).last().tap();
  // The place changes after the slot was picked, and Continue must still work: unlike another day,
  // another place keeps the slot.
  await places.last().tap();
  // Read while the radios are still on screen. Both texts are needed twice, for the enquiry and
  // for the appointment on the car's page.
  const [area, booking_time] = [await places.last().innerText(), await slots(phone).last().innerText()];
  await phone.tap('Continue');

  // Going back to edit and straight on again shows that the earlier choices survive the return. If
  // they were lost, Continue would be disabled.
  await phone.tap('Edit');
  await phone.tap('Continue');
  await phone.see('+971 500000101');
  await phone.role('textbox', 'Additional information (optional)').fill('After work');
  // "After work" has ten characters, spaces included.
  await phone.see('10/200');
  await phone.tap('Submit request');

  await phone.see(RECEIVED);
  await phone.see('SELL YOUR CAR');
  // The comparison is partial, so other fields may be present. The phone goes out without the
  // country code that the form shows in front of it.
  assert.partialDeepStrictEqual(await lastEnquiry(phone), {
    type: 'test_drive',
    carID: car.carID,
    name: 'Layla Haddad',
    phone: '500000101',
    question: 'After work',
    area,
    booking_time,
    payment_mode: 'cash',
    max_downpayment: 10,
  });
  // One event for one accepted request. The journey with failed requests checks the other side,
  // that they leave no event.
  assert.equal((await eventsNamed(phone, 'Test_Drive_Triggered_CarDetail')).length, 1);

  await phone.tap('Go back');
  await isOnTop(phone, { name: 'CarDetail' });
  await phone.tap(/^Test drive appointment/);
  await phone.see(area);
  // The car's page writes the time in lower case, while the enquiry carries it as the slot showed
  // it.
  await phone.see(booking_time.toLowerCase());

  // Replaces the browser's open with a recorder, so that the chat link can be read without leaving
  // the page. The undeclared array becomes a global, which the next evaluate call can reach.
  await phone.page.evaluate('opened = []; open = (url) => void opened.push(url)');
  await phone.tap('WhatsApp');
  assert.match(await phone.page.evaluate<string>('opened[0]'), /^https:\/\/wa\.me\/971\d{9}\?/);
  await phone.tap(`${car.displayMake} ${car.displayModel}`);
  // A car page lay on top before the appointment was opened as well. The source tells the two
  // apart.
  await isOnTop(phone, { name: 'CarDetail', params: { source: 'appointments', data: { carID: car.carID } } });
});

journey("without slots, Back from the success ends on the car's page", { edition: 'ksa' }, async (phone) => {
  // This edition asks for no place, day or slot here, so the journey does not go through openForm,
  // which would wait for those radios.
  await phone.start({ language: 'ar', stored: await asBuyer(phone, 'ksa') });
  await openCar(phone, `carID=${demoCars.ksa.inspected}`, { subScreen: 'test-drive' });
  await phone.see('966500000201+');
  // This choice is what turns payment_mode to "finance" below. The slot journey leaves the radios
  // alone and sends "cash".
  await phone.tap(ar.filter_label_7, 'radio');
  await phone.tap(ar.sell_flow_50);

  await phone.see(ar.test_drive_success_financing_subtitle);
  assert.partialDeepStrictEqual(await lastEnquiry(phone), {
    simplified_test_drive: 1,
    booking_date: '',
    payment_mode: 'finance',
    mode: 'ar',
  });
  // Uses the browser's own Back, not the button on the screen. It has to end on the car and not on
  // the form that was just sent.
  await phone.page.goBack();
  await isOnTop(phone, { name: 'CarDetail' });
});

journey('without slots, the form opens with the place where the car is shown by now', async (phone) => {
  const { bargaining } = demoAds.uae;
  await phone.backend.configure({ simplified_test_drive: '1' });
  await phone.start({ stored: await asBuyer(phone) });
  await openCar(phone, `carID=${bargaining}`);
  // Makes sure the page is up with the old place before the car moves. Otherwise the page might
  // load the new place from the start and the journey would prove nothing.
  await phone.role('button', "I'm interested").waitFor();
  await showCarIn(phone, bargaining, 'Al Reem Island');
  await chooseAction(phone, 'Test drive the car');
  await phone.see(/^The test drive will take place at Al Reem Island, Abu Dhabi/);
});

journey('a failed request says so and keeps the form; slow similar cars hold nothing up', async (phone) => {
  // The delay of 100 seconds keeps this reply out for the whole journey, so a form that waited for
  // the similar cars would never get as far as the request.
  await phone.backend.fault({ path: 'detailapi/similar/', delayMs: 100_000 });
  await openForm(phone);
  const note = phone.role('textbox', 'Additional information (optional)');
  await note.fill('Bring the spare key');

  // Fails one request and then lifts itself, so the later attempts are not touched by it.
  await phone.backend.fault({ path: ENQUIRY, status: 500, times: 1 });
  await phone.tap('Submit request');
  await phone.see(WENT_WRONG);
  await phone.tap('OK');

  // A lost connection is told apart from a server error: it has its own message, and its button
  // reads "Ok" instead of "OK".
  await phone.setOffline(true);
  await phone.tap('Submit request');
  await phone.see('Connection error');
  await phone.tap('Ok');
  await phone.setOffline(false);
  assert.equal(await note.inputValue(), 'Bring the spare key');
  assert.deepEqual(await eventsNamed(phone, 'Test_Drive_Triggered_CarDetail'), []);

  // The slow reply leaves the first request under way when the button is tapped again.
  await phone.backend.fault({ path: ENQUIRY, delayMs: 4000, times: 1 });
  await phone.tap('Submit request');
  await phone.tap('Submit request');
  await phone.see(RECEIVED);
  // The two are the one answered with 500 and the slow one. The offline attempt never reached the
  // backend, and a third would mean that the double tap had sent the enquiry twice.
  assert.equal((await phone.backend.requests(ENQUIRY)).length, 2);

  await phone.tap('Browse more cars');
  await isOnTop(phone, { name: 'Browse' });
});

journey('a buyer who does not pre-qualify goes on with a down payment', async (phone) => {
  // The stored questionnaire result allows an instalment of 1,500 a month, which is too little for
  // this car's full price.
  const car = await openForm(phone, questionnaireGave(1500));
  await phone.tap('Pay by Finance', 'radio');
  await phone.see(DOES_NOT_QUALIFY);
  assert.ok(await isDisabled(phone, 'Submit request'));
  const bar = await boxOf(phone.role('button', 'Submit request'));
  // The last of the offered ways must end above the submit bar, or the bar would cover it. The
  // check is repeated because the layout may still be moving, while the bar was measured once.
  await eventually(async () => {
    const lastWay = await boxOf(phone.role('button', 'View cars I can finance'));
    assert.ok(lastWay.y + lastWay.height < bar.y);
  });

  await phone.tap('Switch to cash');
  await phone.seeNo(DOES_NOT_QUALIFY);
  // The notice went away with cash. Finance has to be chosen again to bring the offers back.
  await phone.tap('Pay by Finance', 'radio');

  // Five years of 1,500 a month repay 76,596 and its interest.
  const downPayment = Math.ceil((car.salePrice - 76_596) / 100) * 100;
  // The part of the price that the loan leaves open, rounded up to the next hundred. For a price
  // of 100,000 that is 23,404, so the button offers 23,500.
  await phone.tap(new RegExp(`^Pay AED ${withCommas(downPayment)} downpayment`));
  // Shown in thousands with one decimal: 23,500 becomes "23.5k".
  await phone.see(`(AED ${(downPayment / 1000).toFixed(1)}k down)`);
  await phone.tap('Submit request');

  await phone.see(RECEIVED);
  // The enquiry rounds the down payment to whole thousands, so 23,500 is sent as 24, although the
  // screen said 23.5k.
  assert.partialDeepStrictEqual(await lastEnquiry(phone), {
    payment_mode: 'finance',
    max_downpayment: Math.round(downPayment / 1000),
    eligibility_answers: { result: { is_success: '1', emi: 1500, current_time: 1_700_000_000_000 } },
  });

  // A similar car's card is known by a name that holds both a price and a mileage, in either
  // order.
  await phone.page
    .getByRole('button', { name: /AED [\d,]+.*km|km.*AED/ })
    .first()
    .tap();
  await isOnTop(phone, { name: 'CarDetail', params: { source: 'Similar_Car' } });
  // Back from the similar car leads to Home, so neither the finished form nor its success screen
  // is left underneath.
  await phone.tap('Go back');
  await isOnTop(phone, { name: 'HomeScreen' });
});

journey('the bubble leads to the questionnaire, and to the cars within the instalment', async (phone) => {
  await openForm(phone, questionnaireGave(1500));
  await phone.tap('Pay by Finance', 'radio');
  await phone.tap('Re-check finance pre-approval');
  await isOnTop(phone, { name: 'EligibilityCriteria', params: { from: 'BookTestDriveScreen' } });
  await phone.page.goBack();

  await phone.tap('View cars I can finance');
  await isOnTop(phone, { name: 'Browse' });
  // Looks at the newest list query and repeats until it carries the filter. The empty fallback
  // makes a missing query fail the match, so that it is tried again.
  await eventually(async () =>
    assert.match((await pageQueries(phone)).at(-1)?.filters ?? '', /monthly_price<=1500/),
  );
  await cards(phone).first().waitFor();
  // The instalment is stored in thousands, as text: 1,500 becomes "1.5".
  assert.equal(await phone.stored('emi_max_user_preference'), '1.5');
});

journey('when the slots cannot be had, it says so and can ask again', async (phone) => {
  // Fails one request, so "Try again" gets the real slots. The journey opens the form by hand
  // because openForm would wait for days that cannot appear.
  await phone.backend.fault({ path: 'get-available-slots', status: 500, times: 1 });
  await phone.start();
  await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'test-drive' });
  await phone.see('Something went wrong');
  await phone.tap('OK');
  assert.ok(await isDisabled(phone, 'Continue'));
  await phone.tap('Try again');
  await days(phone).first().waitFor();
});
