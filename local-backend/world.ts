import { Conversations } from './advice/conversations.ts';
import { Bookings } from './deals/bookings.ts';
import { demoDealWishes, openDemoDeals } from './deals/demo-deals.ts';
import { Offers } from './deals/offers.ts';
import { type DemoAccount, demoAccounts } from './demo-accounts.ts';
import { demoCarWishes } from './demo-cars.ts';
import type { Wishes } from './market/draw-car.ts';
import { createMarket, type Market } from './market/market.ts';
import { roundPrice } from './market/pricing.ts';
import { Traffic } from './market/traffic.ts';
import { Accounts, fullName } from './people/accounts.ts';
import { Devices } from './people/devices.ts';
import { Inbox } from './people/inbox.ts';
import { Shoppers } from './people/shoppers.ts';
import { DAY, startOfDay } from './time.ts';

/** All that the backend knows. A reset replaces the members: read them when a request comes, never keep one. */
export type World = {
  /** Midnight of the day of the start; the market's past is counted back from it. */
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
  /** Values that replace those of the app's configuration, in both editions. */
  configChanges: Record<string, unknown>;
};

const demos: DemoAccount[] = Object.values(demoAccounts).flatMap(({ buyer, seller }) => [buyer, seller]);

/** The cars of a demo seller, in the order of `publishedCars`. */
const demoAds: Wishes[] = [
  { model: 'Prado', age: 5, tier: 'inspected' },
  { model: 'Accord', age: 4, tier: 'seller-managed' },
  { model: 'Wrangler', age: 3, tier: 'inspected' },
];

function demoWishes() {
  const favourites = demos.flatMap((demo) => demo.favourites.map((id) => [id, {}] as const));
  const ads = demos.flatMap((demo) => demo.publishedCars.map((id, place) => [id, demoAds[place]] as const));
  return new Map<number, Wishes>(
    [...favourites, ...ads, ...demoDealWishes, ...demoCarWishes].map(([id, wishes]) => [
      id,
      { status: 'live', ...wishes },
    ]),
  );
}

function settleIn({ today, market, accounts, shoppers }: World, demo: DemoAccount) {
  const { favourites, publishedCars, ...person } = demo;
  const account = { ...person, alternatePhone: '', isSeller: publishedCars.length > 0 };
  accounts.add(account);

  for (const carId of publishedCars) {
    market.update(carId, {
      seller: { name: fullName(account), phone: account.phone, accountId: account.id },
    });
  }

  const shopper = shoppers.of({ account });
  shopper.unread.seller = account.isSeller;
  // The oldest favourite is the one that the buyer asked about, and named a price for.
  for (const [place, carId] of favourites.toReversed().entries()) {
    const price = place === 0 ? market.byId(carId)?.price : undefined;
    const since = today - (favourites.length - place) * DAY;
    shoppers.watchPrice(shopper, { carId, since, targetPrice: price && roundPrice(price * 0.95) });
  }
  shopper.carsOfInterest = favourites.slice(-1);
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
    configChanges: {},
  };
  for (const demo of demos) settleIn(world, demo);
  openDemoDeals(world);
  return world;
}
