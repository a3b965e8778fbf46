/*
 * Sets up the ads of the demo sellers, with fixed ids, in chosen states of sale and of creation.
 * The two tables give the wishes from which a car is drawn and, where needed, a settle step for
 * the fields that must not be left to the draw. demoAdWishes hands out the wishes of the published
 * ads, whose cars are expected on the market's record by the time openDemoAds runs. That function
 * adds the unpublished ones itself, then settles both kinds and makes the account their seller.
 */
import type { Region } from '../../src/platform/default-settings.ts';
import { AD_LIFETIME, type Car } from '../market/car.ts';
import { drawCar, type Wishes } from '../market/draw-car.ts';
import { cities } from '../market/places.ts';
import { roundPrice } from '../market/pricing.ts';
import type { Account } from '../people/accounts.ts';
import { photoAngles } from '../picture-paths.ts';
import { DAY } from '../time.ts';
import type { World } from '../world.ts';
import { activeBadge, blankAd, type Creation, justBegun, unusedBadge } from './ad.ts';
import { asDraft, sellerOf } from './drafts.ts';
import { everyNotice } from './notices.ts';

type DemoAd = {
  /** The id's last digits. */
  number: number;
  wishes: Wishes;
  /**
   * Returns only the fields to change, worked out from the car as it stands on record; without it
   * the car keeps what was drawn.
   */
  settle?(car: Car, today: number): Partial<Car>;
};

const inspected = (model: string, age: number): Wishes => ({ model, age, tier: 'inspected' });
const sellerManaged = (model: string, age: number): Wishes => ({ model, age, tier: 'seller-managed' });

/** Without a cut, and with no badge but these. */
const withBadges = (car: Car, badges: Partial<Car['sellerBadges']>) => ({
  priceDrop: undefined,
  hasPriceGuidance: true,
  highestPrice: car.price,
  sellerBadges: { ...blankAd(car.price).sellerBadges, ...badges },
});

/**
 * The price itself stays, and a higher one is put before it. A price of 100,000 and a share of
 * 1.18 give a former price of about 118,000, which also becomes the highest.
 */
function cutFrom({ price }: Car, share: number, today: number) {
  const from = roundPrice(price * share);
  return { priceDrop: { from, at: today }, highestPrice: from };
}

/**
 * Sets the publishing day back so that the ad's lifetime runs out in the given number of days:
 * with 4, publishedAt plus AD_LIFETIME is today plus four days.
 */
const endingIn = (days: number, today: number) => ({ publishedAt: today - AD_LIFETIME + days * DAY });

const published = {
  /** Round figures, and no badge yet: every road of bargaining and pricing starts here. */
  bargaining: {
    number: 1,
    wishes: inspected('Prado', 5),
    settle: (car, today) => ({
      ...withBadges(car, {}),
      trim: 'TXL',
      trimLevel: 1,
      price: 100_000,
      marketValue: 96_000,
      priceDrop: { from: 110_000, at: today },
      highestPrice: 110_000,
      lastPrice: 92_000,
      notices: everyNotice(car),
      availability: { weekdays: ['4pm-7pm'], weekend: ['9am-12pm', '12pm-4pm'], homeArea: car.area },
    }),
  },
  /** Needs an inspection before it can be featured, and is warned of its end. */
  sellerManaged: {
    number: 2,
    wishes: sellerManaged('Accord', 4),
    settle: (car, today) => ({ ...withBadges(car, {}), ...endingIn(4, today) }),
  },
  /** Both badges on, one of them on its last day; a great price; a percentage fee. */
  withBadges: {
    number: 3,
    wishes: inspected('Wrangler', 3),
    // cutFrom has to come after withBadges, which clears priceDrop and sets highestPrice to the
    // present price. A badge with 0 days has today as its last day and still counts as on.
    settle: (car, today) => ({
      ...withBadges(car, { negotiable: activeBadge(6, today), price_dropped: activeBadge(0, today) }),
      ...cutFrom(car, 1.18, today),
      marketValue: roundPrice(car.price / 0.89),
      lastPrice: roundPrice(car.price * 0.88),
      successFee: { percent: 2 },
    }),
  },
  /** Has earned both badges, and switched neither on. */
  eligible: {
    number: 51,
    wishes: inspected('Camry', 3),
    settle: (car, today) => ({
      ...withBadges(car, {
        negotiable: { ...unusedBadge, isEligible: true },
        price_dropped: { ...unusedBadge, isEligible: true },
      }),
      ...cutFrom(car, 1.18, today),
      lastPrice: roundPrice(car.price * 0.88),
    }),
  },
  /** Has had both badges, and its ad ends in three days. */
  expiring: {
    number: 52,
    wishes: inspected('Tucson', 4),
    settle: (car, today) => ({
      ...withBadges(car, {
        negotiable: { ...unusedBadge, wasActive: true },
        price_dropped: { ...unusedBadge, wasActive: true },
      }),
      ...endingIn(3, today),
    }),
  },
  /** In the UAE it stands in the city that has a notice. */
  featured: {
    number: 53,
    wishes: inspected('Patrol', 2),
    // Outside the UAE the condition is false, and spreading false adds nothing, so the drawn city
    // stays.
    settle: (car, today) => ({
      featuredUntil: today + 9 * DAY,
      appeal: 0,
      ...(car.region === 'uae' && { city: cities.sharjah, area: cities.sharjah.areas[0] }),
    }),
  },
} satisfies Record<string, DemoAd>;

const reached = (stage: Partial<Creation>) => ({ creation: { ...justBegun, ...stage } });

/**
 * The stage is spread last and wins over the other fields, which is how afterInspection adds
 * isInspected. The booking's date is the UTC day of the given moment.
 */
function paid(car: Car, day: number, stage?: Partial<Creation>) {
  const booking = {
    date: new Date(day).toISOString().slice(0, 10),
    slotId: 1,
    time: '9 am - 12 pm',
    address: car.area.en,
    parkingType: 'Outdoor',
    streetNo: '',
    villaNo: '',
    instructions: '',
  };
  return reached({ isSetUp: true, isPaid: true, booking, ...stage });
}

const afterInspection = (car: Car, today: number) => ({
  ...paid(car, today - 2 * DAY, { isInspected: true }),
  rating: 4.5,
});

const verified = { photos: [], isVerified: true };

const unpublished = {
  /** Its specification and body type are still to be said. */
  unbooked: {
    number: 901,
    wishes: inspected('Altima', 4),
    settle({ region }) {
      const city = region === 'uae' ? cities.dubai : cities.riyadh;
      return { ...reached({ unanswered: ['specs', 'bodyType'] }), city, area: city.areas[0] };
    },
  },
  paid: {
    number: 902,
    wishes: inspected('RAV4', 3),
    settle: (car, today) => ({ ...paid(car, today + 3 * DAY), successFee: { percent: 2 } }),
  },
  /** Without photos or proofs. */
  inspected: { number: 903, wishes: inspected('Corolla', 2), settle: afterInspection },
  /** With our photos, and all its proofs verified. */
  verified: {
    number: 904,
    wishes: inspected('Land Cruiser', 4),
    settle: (car, today) => ({
      ...afterInspection(car, today),
      photoAngles: [...photoAngles],
      proofs: { history: verified, contract: verified, warranty: verified },
      successFee: { percent: 2 },
    }),
  },
  sellerManagedUnpaid: { number: 905, wishes: sellerManaged('Sunny', 5) },
  sellerManagedPaid: {
    number: 906,
    wishes: sellerManaged('Elantra', 3),
    settle: () => reached({ isSetUp: true, isPaid: true }),
  },
  /** Sent in, and waiting for our check. */
  inReview: {
    number: 907,
    wishes: inspected('Fortuner', 3),
    // Replaces the draft status and the empty photo list that asDraft left.
    settle: (car, today) => ({
      ...afterInspection(car, today),
      status: 'in-review',
      photoAngles: [...photoAngles],
      publishedAt: today,
    }),
  },
} satisfies Record<string, DemoAd>;

export type DemoAdKind = keyof typeof published | keyof typeof unpublished;

/**
 * The number is added to the region's base, so the eligible ad is car 10,051 in one region and
 * 20,051 in the other. Numbers must differ across both tables, or two ads would share a car.
 */
const idsFrom = (base: number) =>
  Object.fromEntries(
    Object.entries({ ...published, ...unpublished }).map(([kind, { number }]) => [kind, base + number]),
  ) as Record<DemoAdKind, number>;

/** The car ids of each demo seller's ads. */
export const demoAds: Record<Region, Record<DemoAdKind, number>> = {
  uae: idsFrom(10_000),
  ksa: idsFrom(20_000),
};

const entriesOf = (ads: Record<string, DemoAd>, region: Region) =>
  Object.entries(ads).map(([kind, ad]) => ({ ...ad, id: demoAds[region][kind as DemoAdKind] }));

export const demoAdWishes = (['uae', 'ksa'] as const)
  .flatMap((region) => entriesOf(published, region))
  .map(({ id, wishes }): [number, Wishes] => [id, wishes]);

export function openDemoAds({ market, today }: World, region: Region, account: Account) {
  // This loop has to come first, because the next one looks the cars up by id and passes over
  // those that are not on record.
  for (const { id, wishes } of entriesOf(unpublished, region)) {
    market.add(asDraft(drawCar(id, region, today, { ...wishes, status: 'live' })));
  }
  for (const { id, settle } of entriesOf({ ...published, ...unpublished }, region)) {
    const car = market.onRecord(id);
    // For an ad without a settle step only the seller changes, since spreading undefined adds no
    // fields.
    if (car) market.update(id, { seller: sellerOf(account), ...settle?.(car, today) });
  }
}
