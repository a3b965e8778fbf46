/*
 * Checks that a slow answer does not pull users away from where they have gone in the meantime.
 * Each journey delays a backend path, sets off something that depends on it and moves on before
 * the answer comes. The helper stays then waits for the backend to finish and looks at which
 * screen is on top. The last journey is the counterpart: there the late car must still open,
 * because the user did not go elsewhere.
 */
import { demoCars } from '../../local-backend/demo-cars.ts';
import { goBack, isOnTop } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { startInDraft } from '../support/draft.ts';
import { passGate } from '../support/gate.ts';
import { journey } from '../support/journey.ts';
import { followLink } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';
import { book, cardPage, describeCamry, payWith } from '../support/sell.ts';

const SEARCH = 'indexes';
const OWN_DEALS = 'car-appointments-and-offers';
const delayMs = 2500;

/** What was slow has been answered, and would have opened by now. */
async function stays(phone: Phone, name: string) {
  await phone.backend.settled();
  // An answer that has arrived still needs a moment to open a screen, so checking at once could
  // pass too early.
  await phone.page.waitForTimeout(500);
  await isOnTop(phone, { name });
}

journey("a link's action and a link's car open over nothing that was opened since", async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await phone.backend.fault({ path: OWN_DEALS, delayMs });
  await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'make-offer' });
  // The request must be under way before the user moves on, or the delay would not be tested.
  await phone.backend.arrived(OWN_DEALS);
  await phone.openRoute('EligibilityCriteria', { from: 'Detail' });
  await stays(phone, 'EligibilityCriteria');
  await goBack(phone);
  await stays(phone, 'CarDetail');

  await phone.backend.fault({ path: SEARCH, delayMs });
  // Earlier searches count as well, so the wait is for one more than there were: with 3 before, it
  // waits for the fourth.
  const asked = (await phone.backend.requests(SEARCH)).length;
  await followLink(phone, 'uae/used-car/toyota/prado/2021/50001-10001');
  await phone.backend.arrived(SEARCH, asked + 1);
  await phone.openRoute('EligibilityCriteria', { from: 'Detail' });
  await stays(phone, 'EligibilityCriteria');
});

journey("a notification's cars open over no other tab", async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await phone.openRoute('Notification');
  await phone.see('Picked for you');
  await phone.backend.fault({ path: SEARCH, delayMs });
  await phone.tap(/^Picked for you/);
  await phone.openRoute('HomeScreen');
  await stays(phone, 'HomeScreen');
});

journey("an appointment's car opens over no notification that was followed since", async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await phone.tap(/^\w{3} \d+, 4:30 pm /);
  await phone.backend.settled();
  // Only one search is slowed. The notification's car is thus answered at once and is already open
  // when the appointment's car comes in late.
  await phone.backend.fault({ path: SEARCH, delayMs, times: 1 });
  const asked = (await phone.backend.requests(SEARCH)).length;
  await phone
    .role('button', /./)
    .filter({ has: phone.page.locator('img[src*="/cars/"]') })
    .tap();
  await phone.backend.arrived(SEARCH, asked + 1);
  const message = { screenName: 'Detail', car: demoCars.uae.dealer };
  await phone.page.evaluate(`void standIns.push.tap(${JSON.stringify(message)})`);
  await stays(phone, 'CarDetail');
  // Both cars open the same screen, so the name alone would not tell them apart; the id does.
  await isOnTop(phone, { name: 'CarDetail', params: { data: { carID: demoCars.uae.dealer } } });
});

journey("an accepted car's fees open over no other tab", async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await describeCamry(phone);
  // The page itself looks every 10 ms and leaves as soon as the ads list appears, sooner than a
  // test step from outside could. The timer is cleared first so that it navigates once.
  await phone.page.evaluate(`const look = setInterval(() => {
    if (standIns.currentRoute().name !== 'SellerAdsList') return;
    clearInterval(look);
    standIns.userActs.note();
    standIns.navigation.navigate('HomeScreen');
  }, 10)`);
  await phone.tap('Continue');
  await phone.see('We’ve received your request');
  await stays(phone, 'HomeScreen');
});

journey(
  "a slow link closes neither the card page nor the bank's, once its user has gone on there",
  async (phone) => {
    await startInDraft(phone, 'unbooked');
    await phone.tap('Schedule Inspection');
    await book(phone);
    const followSlowly = async (link: string, waitMs: number) => {
      // The delay left from the call before is removed, so each link gets just its own.
      await phone.backend.clearFaults();
      await phone.backend.fault({ path: SEARCH, delayMs: waitMs });
      const asked = (await phone.backend.requests(SEARCH)).length;
      await followLink(phone, link);
      await phone.backend.arrived(SEARCH, asked + 1);
    };
    // The longer delay leaves time to reach the card page and see its field before the answer
    // arrives.
    await followSlowly('uae/used-car/toyota/prado/2021/50001-10001', 5000);
    await phone.tap('Continue to payment');
    await cardPage(phone).getByLabel('Card number').waitFor();
    await stays(phone, 'PaymentScreen');

    await followSlowly('uae/used-car/make/model/2023/50035-10035', delayMs);
    await payWith(phone, 'secure');
    await stays(phone, 'PaymentProcessingScreen');
  },
);

journey('a notification opens its car, though a sign-in from More ends meanwhile', async (phone) => {
  await phone.start();
  await phone.openRoute('LoginScreen', { login_otp_category: 'CATEGORY_LOGIN', screenOrigin: 'More' });
  await phone.backend.fault({ path: 'verify-otp', delayMs: 1500 });
  await passGate(phone);
  await phone.backend.arrived('verify-otp');
  // The sign-in is held for 1500 ms and the car for 4000, so the home screen comes up first and
  // the car must open over it afterwards.
  await phone.backend.fault({ path: SEARCH, delayMs: 4000 });
  const message = { screenName: 'Detail', car: demoCars.uae.dealer };
  await phone.page.evaluate(`void standIns.push.tap(${JSON.stringify(message)})`);
  await isOnTop(phone, { name: 'HomeScreen' });
  await isOnTop(phone, { name: 'CarDetail' });
});
