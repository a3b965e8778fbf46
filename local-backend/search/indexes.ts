/*
 * Builds the search indexes in memory and finds them by name. Makes and models come from the
 * catalogue, so their lists are made once when the module loads; listings depend on the current
 * cars and are made on the first request for them. An entry keeps what is searched apart from what
 * is sent: filters read `record`, texts are matched with `words`, and `hit` gives the answer for
 * an origin.
 */
import { makeModelIndexes, sellIndexes, sortedIndexes } from '../../src/constants/search-indexes.ts';
import type { MakeModelHit } from '../../src/search/listing-hit.ts';
import type { SellMakeHit, SellModelHit } from '../../src/search/sell-catalogue.ts';
import { expected } from '../expected-settings.ts';
import { type Car, isFeatured, isSold, namesOf } from '../market/car.ts';
import { catalogue, type Model } from '../market/catalogue.ts';
import { discountOf } from '../market/pricing.ts';
import { variantsOf } from '../selling/sell-catalogue.ts';
import { listingHitOf } from '../views/listing-hit.ts';
import { slug } from '../wording.ts';
import type { SearchRecord } from './filters.ts';

export type IndexEntry = {
  /** What filters are tested on. */
  record: SearchRecord;
  /** What a search text is looked for in. */
  words: string[];
  /** The record with its addresses made whole. */
  hit(origin: string): object;
};

/**
 * Hyphens split too, so "CX-5" gives "cx" and "5". Search texts must be cut the same way to match.
 */
export const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[\s-]+/)
    .filter(Boolean);

/** Each listing index puts the highest score first; cars of one score keep their trending order. */
const trending = (car: Car) => car.appeal + (isFeatured(car) ? 1 : 0) - (isSold(car) ? 1 : 0);

/**
 * Every index sorts from high to low, so ascending orders negate their value. A car without a
 * price drop scores 0 and ends up behind those with one.
 */
const scores = new Map<string, (car: Car) => number>([
  [expected.ALGOLIA_INDEX, trending],
  [sortedIndexes.MOST_RECENT_INDEX_NAME, (car) => car.publishedAt],
  [sortedIndexes.VETTORA_FIRST_INDEX, (car) => (car.tier === 'inspected' ? 1 : 0)],
  [sortedIndexes.HIGHEST_DISCOUNT_INDEX_NAME, discountOf],
  [sortedIndexes.RECENT_DISCOUNT_INDEX_NAME, (car) => car.priceDrop?.at ?? 0],
  [sortedIndexes.PRICE_ASC_INDEX_NAME, (car) => -car.price],
  [sortedIndexes.PRICE_DESC_INDEX_NAME, (car) => car.price],
  [sortedIndexes.YEAR_ASC_INDEX_NAME, (car) => -car.year],
  [sortedIndexes.YEAR_DESC_INDEX_NAME, (car) => car.year],
  [sortedIndexes.MILEAGE_ASC_INDEX_NAME, (car) => -car.mileage],
  [sortedIndexes.MILEAGE_DESC_INDEX_NAME, (car) => car.mileage],
  [sortedIndexes.RATE_ASC_INDEX_NAME, (car) => -car.rating],
  [sortedIndexes.RATE_DESC_INDEX_NAME, (car) => car.rating],
]);

/**
 * Further names for a make, in Latin and Arabic letters, that people may type instead.
 */
const alsoCalled: Record<string, string> = { Mercedes: 'Benz بنز' };

/** As people write a model: "rav 4" is RAV4 too. */
const withFiguresApart = (name: string) => `${name} ${name.replace(/(?<=[a-z])(?=\d)/gi, ' ')}`;

const wordsOfMake = (entry: Model) =>
  wordsOf([entry.make, namesOf(entry, 'ar').make, alsoCalled[entry.make] ?? ''].join(' '));

/**
 * "RAV4" becomes "RAV4 RAV 4" and so yields the words "rav4", "rav" and "4".
 */
const wordsOfModel = (entry: Model) =>
  wordsOf([entry.model, namesOf(entry, 'ar').model].map(withFiguresApart).join(' '));

const makesAndModels = catalogue
  .toSorted((one, other) => one.make.localeCompare(other.make) || one.model.localeCompare(other.model))
  .map((entry, position): IndexEntry => {
    const arabic = namesOf(entry, 'ar');
    const names = {
      make: entry.make,
      make_ar: arabic.make,
      motherModel: entry.model,
      motherModel_ar: arabic.model,
    };
    // The id is the place in the sorted list, counted from 1, so adding a model shifts the ids of
    // those after it.
    const record: MakeModelHit = { objectID: `mm-${position + 1}`, ...names };
    return { record, words: [...wordsOfMake(entry), ...wordsOfModel(entry)], hit: () => record };
  });

const shareOf = (make: string) =>
  catalogue.reduce((sum, entry) => sum + (entry.make === make ? entry.share : 0), 0);

const plainEntry = (record: SellMakeHit | SellModelHit, words: string[]): IndexEntry => ({
  record,
  words,
  hit: () => record,
});

/**
 * The map leaves one entry for each make. Which model it holds does not matter, as only the make's
 * names are read from it. Makes with the largest share, summed over their models, come first.
 */
const makesToSell = [...new Map(catalogue.map((entry) => [entry.make, entry])).values()]
  .sort((one, other) => shareOf(other.make) - shareOf(one.make))
  .map((entry) => plainEntry({ objectID: slug(entry.make), value: entry.make }, wordsOfMake(entry)));

const modelsToSell = catalogue
  .toSorted((one, other) => one.model.localeCompare(other.model))
  .map((entry) => {
    const { make, model } = entry;
    const record = { objectID: slug(`${make} ${model}`), make, model, variants: variantsOf(entry) };
    return plainEntry(record, wordsOfModel(entry));
  });

function indexListings(cars: readonly Car[]) {
  // Sorted by trend before anything else: the later sorts are stable, so cars with equal scores
  // stay in this order.
  const entries = cars
    .toSorted((one, other) => trending(other) - trending(one))
    .map((car) => {
      // Filters and words need no addresses, so this record is made with an empty origin; `hit`
      // builds the listing anew for the origin it is given.
      const record = listingHitOf(car, '');
      const words = wordsOf(
        [car.make, car.model, car.trim, record.make_ar, record.model_ar, car.year].join(' '),
      );
      return { car, record, words, hit: (origin: string) => listingHitOf(car, origin) };
    });

  // The lists differ only in order and share the same entry objects.
  return new Map<string, IndexEntry[]>(
    [...scores].map(([name, score]) => [
      name,
      entries.toSorted((one, other) => score(other.car) - score(one.car)),
    ]),
  );
}

/** A changed market has a new list of cars, and so gets new indexes. */
const listingIndexes = new WeakMap<readonly Car[], Map<string, IndexEntry[]>>();

export function indexNamed(name: string, cars: readonly Car[]): IndexEntry[] | undefined {
  // These three lists are the same for any market, so `cars` plays no part in them.
  if (name === makeModelIndexes.production || name === makeModelIndexes.staging) return makesAndModels;
  if (name === sellIndexes.makes) return makesToSell;
  if (name === sellIndexes.models) return modelsToSell;

  // The key is the array itself, not its content: changing it in place would go on serving the old
  // order. Being weak, the map lets go of the indexes once their list is no longer in use.
  const indexes = listingIndexes.get(cars) ?? indexListings(cars);
  listingIndexes.set(cars, indexes);
  // An unknown name gives undefined, which differs from an index that is merely empty.
  return indexes.get(name);
}
