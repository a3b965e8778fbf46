import { Conversations } from './advice/conversations.ts';
import { Bookings } from './deals/bookings.ts';
import { openDemoBargains } from './deals/demo-bargains.ts';
import { demoDealWishes, openDemoDeals } from './deals/demo-deals.ts';
import { Offers } from './deals/offers.ts';
import { type DemoAccount, demoAccounts } from './demo-accounts.ts';
import { demoCarWishes } from './demo-cars.ts';
import type { Wishes } from './market/draw-car.ts';
import { createMarket, type Market } from './market/market.ts';
import { roundPrice } from './market/pricing.ts';
import { Traffic } from './market/traffic.ts';
import { openDemoNotifications } from './notifications/demo-notifications.ts';
import { Accounts } from './people/accounts.ts';
import { Devices } from './people/devices.ts';
import { Inbox } from './people/inbox.ts';
import { Shoppers } from './people/shoppers.ts';
import { demoAdWishes, openDemoAds } from './selling/demo-ads.ts';
import { Gateway } from './selling/gateway.ts';
import { Uploads } from './selling/uploads.ts';
import { DAY, startOfDay } from './time.ts';

/** All that the backend knows. A reset replaces the members: read them when a request comes, never keep one. */
export type World = {
  /** Midnight of the day of the start, or of the last reset; the market's past is counted back from it. */
  today: number;
  market: Market;
  traffic: Traffic;
  accounts: Accounts;
  shoppers: Shoppers;
  devices: Devices;
  inbox: Inbox;
  offers: Offers;
  bookings: Bookings;
  conversations: Conversations;
  uploads: Uploads;
  gateway: Gateway;
  /** Values that replace those of the app's configuration, in both editions. */
  configChanges: Record<string, unknown>;
};

const regions = ['uae', 'ksa'] as const;

function demoWishes() {
  const favourites = regions.flatMap((region) =>
    demoAccounts[region].buyer.favourites.map((id) => [id, {}] as const),
  );
  return new Map<number, Wishes>(
    [...favourites, ...demoAdWishes, ...demoDealWishes, ...demoCarWishes].map(([id, wishes]) => [
      id,
      { status: 'live', ...wishes },
    ]),
  );
}

function settleIn({ today, market, accounts, shoppers }: World, demo: DemoAccount, isSeller: boolean) {
  const { favourites, ...person } = demo;
  const account = { ...person, alternatePhone: '', isSeller };
  accounts.add(account);

  const shopper = shoppers.of({ account });
  // The oldest favourite is the one that the buyer asked about, and named a price for.
  for (const [place, carId] of favourites.toReversed().entries()) {
    const price = place === 0 ? market.byId(carId)?.price : undefined;
    const since = today - (favourites.length - place) * DAY;
    shoppers.watchPrice(shopper, { carId, since, targetPrice: price && roundPrice(price * 0.95) });
  }
  shopper.carsOfInterest = favourites.slice(-1);
  return account;
}

export function createWorld(now: number): World {
  const today = startOfDay(now);
  const world = {
    today,
    market: createMarket(today, demoWishes()),
    traffic: new Traffic(today),
    accounts: new Accounts(),
    shoppers: new Shoppers(),
    devices: new Devices(),
    inbox: new Inbox(),
    offers: new Offers(),
    bookings: new Bookings(),
    conversations: new Conversations(),
    uploads: new Uploads(),
    gateway: new Gateway(),
    configChanges: {},
  };
  for (const region of regions) {
    const { buyer, seller } = demoAccounts[region];
    openDemoAds(world, region, settleIn(world, seller, true));
    settleIn(world, buyer, false);
  }
  openDemoDeals(world);
  openDemoBargains(world);
  for (const region of regions) openDemoNotifications(world, region);
  return world;
}
