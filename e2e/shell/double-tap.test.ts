import type { Locator } from 'playwright-core';
import { demoDeals } from '../../local-backend/deals/demo-deals.ts';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { demoAds } from '../../local-backend/selling/demo-ads.ts';
import { isOnTop, seeTitle } from '../support/app.ts';
import { centreOf } from '../support/boxes.ts';
import { asBuyer, questionnaireGave } from '../support/buyer.ts';
import { journey } from '../support/journey.ts';
import { openBuy } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import { withPermission } from '../support/permission.ts';
import type { Phone } from '../support/phone.ts';
import { openPricing } from '../support/pricing.ts';
import { answer, openWizard } from '../support/sell.ts';
import { startAsSeller, startInPortal } from '../support/seller.ts';
import { tapAtRest } from '../support/tap.ts';

type Road = {
  /** Goes to the control that is then tapped in haste. */
  reach: (phone: Phone) => Promise<Locator>;
  /** What the first tap has opened, and the others leave alone. */
  route: string;
  sees: string | RegExp;
};

const roads: Record<string, Road> = {
  "a deep cut of the ad's price": {
    async reach(phone) {
      await openPricing(phone);
      await phone.role('slider', 'Advertising Price').press('End');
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
      for (const name of [/, /, /^\w{3} \d\d$/, /^\d+:\d\d/])
        await tapAtRest(phone.role('radio', name).first());
      return phone.role('button', 'Continue');
    },
    route: 'BookTestDrive',
    sees: 'Submit request',
  },
  'finance for a car that is too dear': {
    async reach(phone) {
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
      return phone.role('button', 'Is the car still available?');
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
  "a seller's Delete Account": {
    async reach(phone) {
      await startAsSeller(phone);
      await phone.tap('My Profile');
      return phone.role('button', 'Delete Account');
    },
    route: 'DeleteAccountScreen',
    sees: 'Take me there',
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
};

/** Runs in the page, where no timer overtakes another, however busy the machine is. */
function tapInHaste({ x, y }: { x: number; y: number }) {
  function tap() {
    for (const type of ['mousedown', 'mouseup', 'click']) {
      const at = { clientX: x, clientY: y, bubbles: true, cancelable: true };
      document.elementFromPoint(x, y)?.dispatchEvent(new MouseEvent(type, at));
    }
  }
  tap();
  setTimeout(tap, 100);
  setTimeout(tap, 250);
  return new Promise((resolve) => setTimeout(resolve, 1000));
}

for (const [name, { reach, route, sees }] of Object.entries(roads)) {
  journey(`taps 100 and 250 ms apart go one step: ${name}`, async (phone) => {
    const control = await reach(phone);
    await control.tap({ trial: true });
    await phone.page.evaluate(tapInHaste, await centreOf(control));
    await isOnTop(phone, { name: route });
    await phone.see(sees);
  });
}
