/*
 * Sorts similar cars into two lists, keeping their order, and builds the names shown for them in
 * the current language.
 */
import { isRTL } from '@/config/language';
import type { SimilarCarEntry } from '@/network/operations/car-extras';

const MOST_CARDS = 20;
const SAME_MODEL_QUERIES = [1, 2];

/**
 * `Number` lets '2' match 2. A missing value becomes NaN, which is not in the list, so that car
 * lands among the others.
 */
const isSameModel = ({ QuerySet }: SimilarCarEntry) => SAME_MODEL_QUERIES.includes(Number(QuerySet));

const joined = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ');

const makeAndModel = (car: SimilarCarEntry) =>
  isRTL() ? [car.make_ar, car.model_ar] : [car.make, car.model];

export function splitSimilarCars(cars: readonly SimilarCarEntry[]) {
  return {
    sameModel: cars.filter(isSameModel).slice(0, MOST_CARDS),
    others: cars.filter((car) => !isSameModel(car)).slice(0, MOST_CARDS),
  };
}

/** "Nissan Patrols". Arabic names stay as they are. */
export function pluralName(car: SimilarCarEntry) {
  const name = joined(...makeAndModel(car));
  if (isRTL() || !name) return name;
  // The match is case-sensitive: "G-Class" becomes "G-Classes", but "LX" becomes "LXs".
  return /(s|sh|ch|x|z)$/.test(name) ? `${name}es` : `${name}s`;
}

export function cardName(car: SimilarCarEntry) {
  const [make, model] = makeAndModel(car);
  // One missing half is enough to fall back to the title.
  return make && model ? joined(make, model, car.trim) : joined(car.title, car.trim);
}
