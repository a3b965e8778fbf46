/*
 * Taps controls several times in quick succession and checks that the app goes a single step. The
 * table `roads` holds, for each control, how to get to it and what the first tap should open; the
 * loop below it turns each entry into a journey. The taps are made inside the page by
 * `tapInHaste`, which sets their times itself, so the result doesn't hang on how fast the test
 * runs. The journeys at the end cover the opposite risk: quick taps on different controls, or a
 * swipe after a tap, must not be swallowed.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { demoDeals } from '../../local-backend/deals/demo-deals.ts';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { isOnTop, seeTitle } from '../support/app.ts';
import { boxOf, centreOf } from '../support/boxes.ts';
import { asBuyer, questionnaireGave } from '../support/buyer.ts';
import { gateOf } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, followLink, openBuy, SEARCH, scrollBy, scrollUntil } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import { withPermission } from '../support/permission.ts';
import type { Phone } from '../support/phone.ts';
import { openPricing } from '../support/pricing.ts';
import { answer, openWizard } from '../support/sell.ts';
import { startInPortal } from '../support/seller.ts';
import { outwaitLastTap, tapAtRest, untilAtRest } from '../support/tap.ts';

/**
 * `reach` must stop short of the tap and leave the control on the screen. Where a tap opens a
 * sheet or a dialog, `route` is the screen it stands on, and `sees` proves that the first tap did
 * its work.
 */
type Road = {
  /** Goes to the control that is then tapped in haste. */
  reach: (phone: Phone) => Promise<Locator>;
  /** What the first tap has opened, and the others leave alone. */
  route: string;
  sees: string | RegExp;
};

/** Takes a step that fails, and gives the button that then succeeds. */
async function failing(phone: Phone, path: string, step: () => Promise<unknown>) {
  // This fault has no limit on its uses, so it holds until it is cleared, however often the app
  // asks. It is cleared after the button shows, and so the first tap on that button succeeds.
  await phone.backend.fault({ path, status: 500 });
  await step();
  const retry = phone.role('button', 'Try again');
  await retry.waitFor();
  await phone.backend.clearFaults();
  return retry;
}

const roads: Record<string, Road> = {
  "a deep cut of the ad's price": {
    async reach(phone) {
      await openPricing(phone);
      await phone.role('slider', 'Advertising Price').press('End');
      // The low price makes the button ask before it saves. The question lies over the same
      // screen, where a further tap could answer or dismiss it.
      await phone.role('textbox', 'Enter ad price').fill('55000');
      return phone.role('button', 'Update Advertising Price');
    },
    route: 'PricingComponentScreen',
    sees: /^Reduce Ad Price to /,
  },
  'a deep cut for the buyers who watch the price': {
    async reach(phone) {
      await startInPortal(phone, demoAds.uae.bargaining);
      await phone.tap(/^Price trackers/);
      await phone.role('slider').press('Home');
      return phone.role('button', 'Update ad price & notify buyers');
    },
    route: 'PriceWatchersComponentScreen',
    sees: /^Reduce Ad Price to /,
  },
  'the slot of a test drive': {
    async reach(phone) {
      await phone.start({ stored: await asBuyer(phone) });
      await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'test-drive' });
      // Picks the first radio button that matches each pattern in turn: a name with a comma and a
      // space in it, a day such as "Mon 05", then a time such as "10:30".
      for (const name of [/, /, /^\w{3} \d\d$/, /^\d+:\d\d/])
        await tapAtRest(phone.role('radio', name).first());
      return phone.role('button', 'Continue');
    },
    route: 'BookTestDrive',
    sees: 'Submit request',
  },
  'finance for a car that is too dear': {
    async reach(phone) {
      // The later spread wins, so the questionnaire's result is laid over the buyer's stored
      // state.
      await phone.start({ stored: { ...(await asBuyer(phone)), ...questionnaireGave(1500) } });
      await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'test-drive' });
      for (const name of [/, /, /^\w{3} \d\d$/, /^\d+:\d\d/])
        await tapAtRest(phone.role('radio', name).first());
      await phone.tap('Continue');
      return phone.role('radio', 'Pay by Finance');
    },
    route: 'BookTestDrive',
    sees: 'You don’t pre-qualify to finance this car',
  },
  'an offer below one that was rejected': {
    async reach(phone) {
      await phone.start({ stored: await asBuyer(phone) });
      await openCar(phone, `carID=${demoDeals.uae.contested}`, { subScreen: 'make-offer' });
      // Home moves the slider to its lowest value, which puts the offer below the rejected one.
      await phone.role('slider').press('Home');
      return phone.role('button', /^Offer /);
    },
    route: 'MakeAnOffer',
    sees: 'Improve offer?',
  },
  'the interest in a car': {
    async reach(phone) {
      await phone.start({ stored: await asBuyer(phone) });
      await openCar(phone, `carID=${demoCars.uae.inspected}`);
      return phone.role('button', "I'm interested");
    },
    route: 'CarDetail',
    sees: 'What would you like to do?',
  },
  'a ready-made question': {
    async reach(phone) {
      await phone.start();
      await openCar(phone, `carID=${demoCars.uae.withoutAssistant}`, { subScreen: 'ask' });
      await phone.tap('What condition is it in?');
      await phone.see('See inspection report');
      // The question goes to the top. Only from there does the next one bring that button under the finger.
      await eventually(async () => assert.ok((await boxOf(phone.text('What condition is it in?'))).y < 200));
      const next = phone.role('button', 'Is the car still available?');
      // The taps go to a point that is measured once, so the button must have stopped moving
      // before it is handed over.
      await untilAtRest(next);
      return next;
    },
    route: 'BuyerInquiry',
    sees: /^Call \+?\d/,
  },
  'a question that fails the assistant': {
    async reach(phone) {
      await phone.start();
      await openCar(phone, `carID=${demoCars.uae.inspected}`, { subScreen: 'ask' });
      await phone.role('textbox').fill('Can you deliver to Muscat?');
      return phone.role('button', 'Send');
    },
    route: 'CarGptInquiry',
    sees: 'Make offer',
  },
  'the latest sales': {
    async reach(phone) {
      await phone.start();
      await openCar(phone, `carID=${demoCars.uae.inspected}`);
      await phone.tap(/Expert opinion on market value/);
      return phone.role('button', 'Similar recent transactions');
    },
    route: 'MarketPriceDetails',
    sees: 'Click here for more information',
  },
  'the way down to similar cars': {
    async reach(phone) {
      await phone.start();
      await openCar(phone, `carID=${demoCars.uae.inspected}`);
      return phone.role('button', 'Similar cars');
    },
    route: 'CarDetail',
    sees: 'Other Similar Cars',
  },
  'More on Home': {
    async reach(phone) {
      await phone.start();
      return phone.role('button', 'More');
    },
    route: 'MoreInitial',
    sees: 'Contact us',
  },
  'a back arrow': {
    async reach(phone) {
      await phone.start();
      // Two screens are opened on purpose. One step back leads to "More", and a second one would
      // leave it and fail the check of the route.
      await phone.tap('More');
      await phone.tap('Value my car');
      await seeTitle(phone, 'Value my car');
      return phone.role('button', 'Go back');
    },
    route: 'MoreInitial',
    sees: 'Contact us',
  },
  'a tile on Home': {
    async reach(phone) {
      await openBuy(phone);
      await phone.tap('Home', 'tab');
      return phone.role('button', 'SUV');
    },
    route: 'Browse',
    sees: /^AED/,
  },
  'a notification of several cars': {
    async reach(phone) {
      await phone.start({ stored: await asBuyer(phone) });
      await phone.openRoute('Notification');
      return phone.role('button', /^Picked for you/);
    },
    route: 'FeaturedListing',
    sees: /^AED/,
  },
  'an answer to a dialog on Home': {
    async reach(phone) {
      await phone.start({ stored: withPermission('denied') });
      return phone.role('button', 'Remind me later');
    },
    route: 'HomeScreen',
    sees: 'Search by Body Type',
  },
  'the stars of a rating': {
    async reach(phone) {
      await phone.start();
      await phone.tap('More');
      await phone.tap('Give feedback');
      return phone.role('button', '2 / 5');
    },
    route: 'MoreInitial',
    sees: 'Not Now',
  },
  'the times of the test drives': {
    async reach(phone) {
      await startInPortal(phone, demoAds.uae.bargaining);
      return phone.role('button', /^Set test drive times/);
    },
    route: 'TestDriveAvailabilityScreen',
    sees: 'Select office area',
  },
  'the cross on a saved search': {
    async reach(phone) {
      await phone.start();
      // Three searches for three taps: if each tap deleted the one that moved up under the finger,
      // none would be left, and the text looked for at the end would be missing.
      for (const body of ['SUV', 'Sedan', 'Coupe']) {
        await phone.tap(body);
        await phone.role('switch', 'Save search').tap();
        await phone.see('Alerts enabled');
        await phone.tap('Home', 'tab');
      }
      return phone.role('button', 'Delete this search').first();
    },
    route: 'HomeScreen',
    sees: 'Any price & Year',
  },
  'the number of cars found': {
    async reach(phone) {
      await openBuy(phone);
      // Once the filters close, the list lies where the button was, and the later taps must not
      // open a car from it.
      await phone.tap('Filters');
      await seeTitle(phone, 'Filters');
      return phone.role('button', /^Show /);
    },
    route: 'Browse',
    sees: /^AED/,
  },
  'the search on Home': {
    async reach(phone) {
      await phone.start();
      return phone.role('button', 'Search for make or model');
    },
    route: 'Search',
    sees: 'Audi',
  },
  'an answer in the sell wizard': {
    async reach(phone) {
      await phone.start();
      await openWizard(phone);
      await answer(phone, 'Toyota', 'Camry', '2020');
      return phone.role('button', 'GCC');
    },
    route: 'SellFlow12',
    sees: 'Select Car Trim',
  },
  'a list of cars that failed': {
    async reach(phone) {
      await openBuy(phone);
      return failing(phone, SEARCH, () => followLink(phone, 'uae/used-cars/nissan'));
    },
    route: 'Browse',
    sees: /^Nissan /,
  },
  'a further page of cars that failed': {
    async reach(phone) {
      await openBuy(phone);
      // The first page of cars has loaded before the fault is set, so it is the request made by
      // scrolling that fails.
      return failing(phone, SEARCH, async () => {
        await scrollUntil(phone, () => phone.role('button', 'Try again').isVisible());
        // Scrolls on to the very end and lets the list settle, so that the button is at rest when
        // its place is measured.
        await scrollBy(phone, 3000);
        await phone.page.waitForTimeout(500);
      });
    },
    route: 'Browse',
    sees: /^AED/,
  },
  'notifications that failed': {
    async reach(phone) {
      await phone.start({ stored: await asBuyer(phone) });
      return failing(phone, 'notification-list', () => phone.openRoute('Notification'));
    },
    route: 'Notification',
    sees: 'Picked for you',
  },
  'a search for makes that failed': {
    async reach(phone) {
      await openBuy(phone);
      await phone.tap('Search for make or model');
      // The typed letter stays in the field, so trying again repeats the same search.
      return failing(phone, SEARCH, () => phone.role('searchbox').fill('m'));
    },
    route: 'Search',
    sees: 'Mazda',
  },
  'office areas that failed': {
    async reach(phone) {
      await startInPortal(phone, demoAds.uae.bargaining);
      await phone.tap('Set test drive times');
      return failing(phone, 'get-areas', () => phone.tap('Select office area'));
    },
    route: 'AreaSelectionScreen',
    sees: 'Business Bay',
  },
  'the way out of a search without cars': {
    async reach(phone) {
      await openBuy(phone);
      // No car matches this word, which makes the list offer to reset the filters.
      await followLink(phone, 'uae/used-cars/zeppelin');
      return phone.role('button', 'Reset filters');
    },
    route: 'Browse',
    sees: /^AED/,
  },
  'a sheet that closes over the tabs': {
    async reach(phone) {
      await openBuy(phone);
      await phone.tap('Monthly price', 'checkbox');
      return phone.role('button', /^Show /);
    },
    route: 'Browse',
    sees: /^AED/,
  },
  'the field above the makes': {
    async reach(phone) {
      await phone.start();
      await openWizard(phone);
      // Waits for the makes to be drawn. Without them the later taps would have nothing to choose
      // by mistake, and the check would prove little.
      await phone.role('button', 'Chevrolet').waitFor();
      return phone.role('searchbox');
    },
    route: 'SellFlow1',
    sees: 'Audi',
  },
  "the way back to the gate's form": {
    async reach(phone) {
      await phone.start();
      await phone.tap('More');
      await phone.tap('Login');
      const gate = gateOf(phone);
      // Goes on to the step that asks for a code. One step back returns to the form, and a second
      // would leave the gate.
      await gate.submitForm();
      await gate.codeField().waitFor();
      return phone.role('button', 'Go back');
    },
    route: 'LoginScreen',
    sees: 'Next',
  },
};

/**
 * A point in the viewport, and the time the event claims for itself, counted from the start of the
 * run. It isn't the delay before the event is sent.
 */
type Tap = { x: number; y: number; afterMs: number };

/** Runs in the page, as on a slow phone: a tap is handled late, but bears the time at which the finger came. */
function tapInHaste(taps: Tap[]) {
  // Taken from an event so that the times are on the same clock as those of real events.
  const start = new MouseEvent('click').timeStamp;
  function tap({ x, y, afterMs }: Tap) {
    // Looked up when the tap is handled, not when it is planned, so a later tap hits whatever the
    // earlier one has brought to that point. Outside the viewport there is no element, and the
    // body takes the tap.
    const target = document.elementFromPoint(x, y) ?? document.body;
    const send = (event: Event) => {
      // `timeStamp` can't be assigned, as the prototype has just a getter for it. A property on
      // the event itself hides that getter.
      Object.defineProperty(event, 'timeStamp', { value: start + afterMs });
      target.dispatchEvent(event);
    };
    // Events made by a script don't trigger the browser's own reactions, so a field gets its
    // touches and its focus explicitly.
    if (target instanceof HTMLInputElement) {
      const changedTouches = [new Touch({ identifier: 0, target, pageX: x, pageY: y })];
      for (const type of ['touchstart', 'touchend'])
        send(new TouchEvent(type, { changedTouches, bubbles: true }));
      target.focus();
    }
    // `detail` is 1 for a first click with a pointer. A click from the keyboard bears 0, and code
    // that tells the two apart would take it for one.
    const at = { clientX: x, clientY: y, detail: 1, bubbles: true, cancelable: true };
    for (const type of ['mousedown', 'mouseup', 'click']) send(new MouseEvent(type, at));
  }
  // Taps meant for 0, 100 and 250 ms are sent after 0, 300 and 750 ms, but still bear the earlier
  // times. A guard that compares the clock at handling would let them pass as slow taps; one that
  // reads the events' times would not.
  for (const each of taps) setTimeout(tap, 3 * each.afterMs, each);
  // The page call lasts until this resolves, 750 ms after the last of three taps, so their effects
  // have time to show.
  return new Promise((resolve) => setTimeout(resolve, 1500));
}

/**
 * `tapInHaste` is sent to the page as source text. It may use its argument and the browser's
 * globals, but no import or constant of this module.
 */
async function tapFast(phone: Phone, taps: Tap[]) {
  await phone.page.evaluate(outwaitLastTap);
  await phone.page.evaluate(tapInHaste, taps);
}

async function tapThrice(phone: Phone, control: Locator) {
  // A trial run waits until the control is visible, still and uncovered, but doesn't tap it.
  await control.tap({ trial: true });
  const at = await centreOf(control);
  // All three taps share one point, even if the control has gone from there after the first.
  await tapFast(
    phone,
    [0, 100, 250].map((afterMs) => ({ ...at, afterMs })),
  );
}

/**
 * Both places are read before the first tap, since that tap may move or remove the second control.
 * Here both taps must count.
 */
async function tapInTurn(phone: Phone, one: Locator, other: Locator) {
  const [first, second] = [await centreOf(one), await centreOf(other)];
  await tapFast(phone, [
    { ...first, afterMs: 0 },
    { ...second, afterMs: 150 },
  ]);
}

for (const [name, { reach, route, sees }] of Object.entries(roads)) {
  journey(`taps 100 and 250 ms apart go one step: ${name}`, async (phone) => {
    await tapThrice(phone, await reach(phone));
    await isOnTop(phone, { name: route });
    await phone.see(sees);
  });
}

journey('a double tap on "Filters" resets none', async (phone) => {
  await openBuy(phone);
  await phone.tap('Negotiable');
  // The later taps fall on the filter screen as it opens, and must not undo the filter chosen
  // before.
  await tapThrice(phone, phone.role('button', 'Filters'));
  await phone
    .role('checkbox', 'Negotiable')
    .and(phone.page.getByRole('checkbox', { checked: true }))
    .waitFor();
});

journey('one tab after the other opens at once', async (phone) => {
  await phone.start();
  await tapInTurn(phone, phone.role('tab', 'Buy'), phone.role('tab', 'Notifications'));
  await isOnTop(phone, { name: 'Notification' });
});

/**
 * The extra height keeps both controls on the screen at once. A point below the viewport's edge
 * would find no element to tap.
 */
const tall = { viewport: { width: 390, height: 1400 } };

journey('a second make and a body type, chosen in haste, both count', tall, async (phone) => {
  await openBuy(phone);
  await phone.tap('Filters');
  await phone.tap('toyota');
  // The first make must be in place, so that the hasty tap adds a second one and the form shifts
  // under it.
  await phone.role('button', 'Remove Toyota').waitFor();
  await tapInTurn(phone, phone.role('button', 'nissan'), phone.role('checkbox', 'Sedan'));
  await phone.role('button', 'Remove Nissan').waitFor();
  await phone.page.getByRole('checkbox', { name: 'Sedan', checked: true }).waitFor();
});

journey('a swipe right after a tap scrolls what the tap has opened', async (phone) => {
  const upwards = [
    { x: 195, y: 700 },
    { x: 195, y: 300 },
  ] as const;
  // Gives the largest scroll offset among all elements stacked at that point, so the check needn't
  // know which of them is the one that scrolls.
  const scrolled = () =>
    phone.page.evaluate(() => {
      const under = document.elementsFromPoint(195, 500);
      return Math.max(...under.map(({ scrollTop }) => scrollTop));
    });
  await openBuy(phone);
  await cards(phone).first().tap();
  await isOnTop(phone, { name: 'CarDetail' });
  // Swipes as soon as the screen is on top. A guard against hasty taps must not eat the swipe too.
  await phone.swipe(...upwards);
  assert.ok((await scrolled()) > 100);

  // Going back puts another screen under the finger, and the list must scroll just as readily.
  await phone.page.goBack();
  await isOnTop(phone, { name: 'Browse' });
  await phone.swipe(...upwards);
  assert.ok((await scrolled()) > 100);
});
