/*
 * Makes up a complete car from an id, a region and a day, keeping its details consistent with one
 * another. drawCar settles model, age, tier and status first, since the machine, the seller and
 * the listing are drawn from them; accident, rating, price and badges follow from those in turn.
 * All helpers share one generator seeded with the id, and each draw moves it on. The order of the
 * calls is therefore part of the result: an added, dropped or moved draw changes what comes after
 * it, for every id.
 */
import { isDeepStrictEqual } from 'node:util';
import { LOAN_ENDS_AT_AGE } from '../../src/constants/loan-terms.ts';
import type { Region } from '../../src/platform/default-settings.ts';
import { photoAngles } from '../picture-paths.ts';
import { activeBadge, badgeDays, blankAd, type SellerBadgeName, unusedBadge } from '../selling/ad.ts';
import { currentYear, DAY } from '../time.ts';
import {
  type Badge,
  type Car,
  type Colour,
  type Feature,
  inspectionIdOf,
  kilometresPerUnit,
  type Specs,
  type Status,
  type Tier,
} from './car.ts';
import { catalogue, type Model } from './catalogue.ts';
import { type Dealer, dealers } from './dealers.ts';
import { citiesOf, phonePrefixes } from './places.ts';
import { roundPrice } from './pricing.ts';
import { createRandom, type Random } from './random.ts';
import { accidents, dealerNotes, firstNames, sellerNotes } from './seller-words.ts';

/** What is settled about a car before the rest is drawn. */
export type Wishes = {
  /**
   * Matched exactly against the catalogue. A name that is not found raises no error; a model is
   * drawn as if none had been wished for.
   */
  model?: string;
  age?: number;
  tier?: Tier;
  status?: Status;
  specs?: Specs;
  /**
   * False rules an accident out, while leaving it undefined leaves it to chance.
   */
  hadAccident?: boolean;
  /**
   * Only matters for the tier 'dealer'. At least one dealer of the region that takes cars of this
   * age must match; a certified one, for instance, cannot go with a car of eight years.
   */
  dealer?: Partial<Dealer>;
  /** These replace what was drawn, so name only such as nothing else follows from. */
  traits?: Partial<Car>;
};

/**
 * Caps the total distance, not the yearly one; drawMachine spreads it over the car's age.
 */
const HIGHEST_KM = 300_000;

/** How common a car of each age is, from this year's onwards. */
const ageShares = [4, 8, 12, 14, 13, 11, 9, 7, 6, 4, 3, 2, 1.5, 1, 1, 0.5, 0.5];
/**
 * Factors on the price of the base trim, by trim level: a model at 100,000 costs 113,000 in its
 * middle trim and 128,000 in its top one.
 */
export const trimPremiums = { 1: 1, 2: 1.13, 3: 1.28 };

/**
 * Relative weights, which need not add up to 100. The zeros keep the record complete for every
 * Colour while ruling those colours out for ordinary cars.
 */
const colourShares: Record<Colour, number> = {
  White: 26,
  Black: 14,
  Silver: 12,
  Grey: 14,
  Blue: 10,
  Red: 7,
  Gold: 4,
  Burgundy: 3.5,
  Brown: 3,
  Green: 3,
  Orange: 0,
  Yellow: 0,
  Purple: 0,
};
/** Nobody orders a family car or a van in these. */
const boldColourShares = { ...colourShares, White: 14, Red: 16, Orange: 8, Yellow: 8, Purple: 4, Brown: 0 };

/** A believable car, always the same for the same id and day. */
export function drawCar(id: number, region: Region, today: number, wishes: Wishes = {}): Car {
  // A wish skips the draw it replaces, so the same id with a wish may differ in other details too,
  // not only in the one wished for.
  const random = createRandom(id);
  const thisYear = currentYear();
  // Only a wished age narrows the choice. Without one, the model is picked first and drawAge then
  // finds an age that suits it.
  const models = catalogue.filter(
    (each) => wishes.age === undefined || wasBuiltIn(each, thisYear - wishes.age),
  );
  // A wished model is looked up in the whole catalogue, not in the narrowed list, so it wins even
  // if it was not built in the wished year.
  const model = catalogue.find((each) => each.model === wishes.model) ?? random.pick(models, shareOf);
  const age = wishes.age ?? drawAge(random, model, thisYear);
  const tier = wishes.tier ?? random.weighted<Tier>({ inspected: 50, 'seller-managed': 26, dealer: 24 });
  // 'not-listed' is never drawn; it comes only from a wish.
  const status = wishes.status ?? random.weighted({ live: 87.5, reserved: 2.5, sold: 10 });

  const machine = drawMachine(
    random,
    { model, age, region, isNew: age === 0 && tier === 'dealer' },
    wishes.specs,
  );
  const seller = drawSeller(random, { id, region, tier, age }, wishes.dealer);
  const listing = drawListing(random, { region, tier, status, today });
  // Cars of up to one year have no accident unless it is wished for.
  const accident =
    (wishes.hadAccident ?? (age > 1 && random.chance(0.12))) ? random.pick(accidents) : undefined;
  const rating = tier === 'inspected' ? drawRating(random, age, accident !== undefined) : 0;
  // A dealer's car is cash only on account of its age; others also have a small chance of it.
  const cashOnly = age >= LOAN_ENDS_AT_AGE || (tier !== 'dealer' && random.chance(0.04));
  const price = roundPrice(machine.marketValue * random.between(0.87, 1.08));
  const isListed = status !== 'not-listed';
  // The drop falls between publication and the sale, or today if unsold. The old price is worked
  // out upwards from the current one, so price stays what the buyer pays now.
  const priceDrop =
    isListed && random.chance(0.2)
      ? {
          from: roundPrice(price * random.between(1.04, 1.18)) + 500,
          at: Math.round(random.between(listing.publishedAt, listing.soldAt ?? today)),
        }
      : undefined;
  const hasPriceGuidance = !machine.isNew && random.chance(0.88);
  // Comes after the rating, cashOnly and the price drop, because the badges are derived from them.
  const badges = isListed ? drawBadges(random, { tier, rating, cashOnly, priceDrop }, today) : { badges: [] };

  // Later spreads win. The wished traits replace drawn values without anything being worked out
  // again, and the last line still denies a history report outside 'ksa', even to a car that was
  // wished to have one.
  return {
    id,
    inspectionId: inspectionIdOf(id),
    region,
    status,
    tier,
    year: thisYear - age,
    ...machine,
    ...seller,
    ...listing,
    accident,
    rating,
    price,
    ...blankAd(priceDrop?.from ?? price),
    priceDrop,
    hasPriceGuidance,
    cashOnly,
    ...badges,
    hasAssistant: tier !== 'dealer' && random.chance(0.8),
    ...wishes.traits,
    ...(region !== 'ksa' && { hasHistoryReport: false }),
  };
}

const shareOf = ({ share }: { share: number }) => share;

/**
 * Keeps the order in which the boxes are written, so features and badges come out in a fixed
 * order.
 */
const ticked = <Name extends string>(boxes: Record<Name, boolean>) =>
  (Object.keys(boxes) as Name[]).filter((name) => boxes[name]);

const wasBuiltIn = ({ since, until }: Model, year: number) => year >= since && year <= until;

function drawAge(random: Random, model: Model, thisYear: number) {
  // The place in ageShares is the age, so this covers 0 to 16.
  const ages = [...ageShares.keys()].filter((age) => wasBuiltIn(model, thisYear - age));
  // If the model ended before that range, the car is from its last year.
  return ages.length > 0 ? random.pick(ages, (age) => ageShares[age] ?? 0) : thisYear - model.until;
}

const isImport = (specs: Specs) => specs === 'american' || specs === 'other';

type Condition = Pick<Car, 'trimLevel' | 'specs'> & { age: number; kmPerYear: number; isNew?: boolean };

export function worthOf(model: Model, { age, trimLevel, specs, kmPerYear, isNew }: Condition) {
  // A used car loses 8% at once, then its yearly share, and gains or loses a little around 15,000
  // km a year, where the last factor is 1. A middle-trim Camry of 3 years at that distance:
  // 108,000 * 1.13 * 0.92 * 0.915 ** 3 is about 86,000, or about 70,500 as an import.
  const wear = isNew ? 1 : 0.92 * model.keeps ** age * (1.06 - kmPerYear / 250_000);
  return model.newPrice * trimPremiums[trimLevel] * wear * (isImport(specs) ? 0.82 : 1);
}

function drawMachine(
  random: Random,
  known: { model: Model; age: number; region: Region; isNew: boolean },
  wishedSpecs?: Specs,
) {
  const { model, age, region, isNew } = known;
  const trimLevel = random.pick([1, 2, 3] as const);
  const isSporty = model.bodyType === 'coupe' || model.bodyType === 'convertible';
  // A new car has no weight on 'american' or 'other', so it is an import only if that is wished.
  const specs =
    wishedSpecs ??
    random.weighted<Specs>({
      gcc: region === 'uae' ? 80 : 25,
      saudi: region === 'ksa' ? 60 : 0,
      american: model.imported && !isNew ? 30 : 0,
      other: isNew ? 0 : 3,
    });
  // The cap bites from age 13: 300,000 / 14 is about 21,400. Up to 12 years, 23,000 is the lower
  // limit.
  const mostKmPerYear = Math.min(23_000, HIGHEST_KM / (age + 1));
  const kmPerYear = random.between(9000, mostKmPerYear) * (isSporty || model.newPrice > 400_000 ? 0.55 : 1);
  const km = isNew ? random.whole(10, 60) : kmPerYear * (age + 0.4);
  const odometer = km / kilometresPerUnit({ specs });

  const value = worthOf(model, { age, trimLevel, specs, kmPerYear, isNew });
  // A middle-trim Camry of 4 years gets 0.5 + 0.27 - 0.1 = 0.67, hence 0.52 for a sunroof. Dear
  // top trims pass 1 and old cheap cars fall below 0, so random.chance must cope with both.
  const equipment = trimLevel / 4 + model.newPrice / 400_000 - age / 40;

  return {
    make: model.make,
    model: model.model,
    trim: model.trims[(trimLevel - 1) as 0 | 1 | 2],
    trimLevel,
    bodyType: model.bodyType,
    colour: random.weighted(isSporty || model.bodyType === 'hatchback' ? boldColourShares : colourShares),
    fuel: model.fuel,
    transmission: model.manual && trimLevel === 1 ? 'Manual' : 'Automatic',
    seats: model.seats,
    specs,
    mileage: isNew ? odometer : Math.round(odometer / 100) * 100,
    features: ticked<Feature>({
      navigation: random.chance(equipment),
      sunroof:
        model.bodyType !== 'convertible' && model.bodyType !== 'van' && random.chance(equipment - 0.15),
      'reversing-camera': random.chance(equipment + 0.25),
      'parking-sensors': random.chance(equipment + 0.3),
      'leather-seats': random.chance(equipment - 0.1),
      warranty: !isImport(specs) && age <= 4 && random.chance(1 - age / 6),
      'service-contract': age <= 4 && random.chance(0.4),
    }),
    isNew,
    firstOwner: isNew || random.chance(0.95 - age * 0.08),
    marketValue: roundPrice(Math.max(value, 11_000)),
  } satisfies Partial<Car>;
}

function drawSeller(
  random: Random,
  known: { id: number; region: Region; tier: Tier; age: number },
  wished: Partial<Dealer> = {},
) {
  const { id, region, tier, age } = known;
  const willing = dealers.filter(
    ({ city, category }) => city.region === region && (category === 'simple' || age <= 5),
  );
  // Laying the wish over the dealer must change nothing. An empty wish therefore suits every
  // dealer, and nested values such as the city are compared by content.
  const isAsWished = (each: Dealer) => isDeepStrictEqual(each, { ...each, ...wished });
  const dealer = tier === 'dealer' ? random.pick(willing.filter(isAsWished)) : undefined;
  const city = dealer?.city ?? random.pick(citiesOf(region), shareOf);

  return {
    dealer,
    city,
    area: random.pick(city.areas),
    seller: {
      name: dealer?.name.en ?? random.pick(firstNames),
      phone: `${phonePrefixes[region]}5000${String(dealer?.id ?? id).padStart(5, '0')}`,
    },
    sellerNotes: random.pick(dealer ? dealerNotes : sellerNotes),
  } satisfies Partial<Car>;
}

function drawListing(random: Random, known: { region: Region; tier: Tier; status: Status; today: number }) {
  const { region, tier, status, today } = known;
  // A sale lies 1 to 45 days back. Publication is counted back from the sale, so it cannot come
  // after it; the power of 1.5 favours recent ads, as 0.25 gives 7.5 days, not 15.
  const soldAt = status === 'sold' ? Math.round(today - random.between(1, 45) * DAY) : undefined;

  return {
    photoAngles: photoAngles.slice(0, tier === 'seller-managed' ? random.whole(4, 6) : undefined),
    has3dView: tier === 'inspected' && random.chance(0.25),
    hasHistoryReport: region === 'ksa' && tier === 'seller-managed' && random.chance(0.65),
    publishedAt: Math.round((soldAt ?? today) - random.fraction() ** 1.5 * 60 * DAY),
    soldAt,
    appeal: random.fraction(),
  } satisfies Partial<Car>;
}

function drawRating(random: Random, age: number, hadAccident: boolean) {
  // Without an accident, a car can reach the 4.6 for 'top-condition' up to 7 years of age: 5 -
  // 0.42 rounds to 4.6, while 8 years give at most 4.5.
  const rating = random.between(4.4, 5) - age * 0.06 - (hadAccident ? 0.4 : 0);
  return Math.round(rating * 10) / 10;
}

function drawBadges(
  random: Random,
  car: Pick<Car, 'tier' | 'rating' | 'cashOnly' | 'priceDrop'>,
  today: number,
) {
  const isPrivate = car.tier !== 'dealer';
  const badge = (name: SellerBadgeName, isOn: boolean) =>
    isOn ? activeBadge(badgeDays[name], today) : unusedBadge;

  return {
    sellerBadges: {
      negotiable: badge('negotiable', isPrivate && random.chance(0.3)),
      urgent_sales: badge('urgent_sales', isPrivate && random.chance(0.06)),
      price_dropped: badge('price_dropped', car.priceDrop !== undefined),
    },
    badges: ticked<Badge>({
      'top-condition': car.rating >= 4.6,
      'zero-down-payment': !car.cashOnly && random.chance(0.2),
    }),
  } satisfies Partial<Car>;
}
