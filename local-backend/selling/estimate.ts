import { type Car, kilometresPerUnit } from '../market/car.ts';
import type { Model } from '../market/catalogue.ts';
import { worthOf } from '../market/draw-car.ts';
import { roundPrice } from '../market/pricing.ts';
import { currentYear } from '../time.ts';

type Described = Pick<Car, 'year' | 'trim' | 'specs' | 'mileage'>;

const USUAL_KM_PER_YEAR = 16_000;

/** A car that has run this much more than others of its age is worth half as much. */
const HALVING_KM = 450_000;

/** The middle one where the trim is not known. */
export const trimLevelOf = ({ trims }: Model, trim: string) =>
  (trims.indexOf(trim) + 1 || 2) as Car['trimLevel'];

/** Too few of the rarest models are sold to tell their price. */
export const hasEstimate = (model: Model) => model.share > 1;

export function marketValueOf(model: Model, { year, trim, specs, mileage }: Described) {
  const age = Math.max(currentYear() - year, 0);
  const km = mileage * kilometresPerUnit({ specs });
  const usual = worthOf(model, {
    age,
    specs,
    trimLevel: trimLevelOf(model, trim),
    kmPerYear: USUAL_KM_PER_YEAR,
  });
  return roundPrice(usual * 0.5 ** ((km - age * USUAL_KM_PER_YEAR) / HALVING_KM));
}

/** What a car of each year that can be sold has usually run. */
export function typicalMileages(oldestYear: number) {
  const thisYear = currentYear();
  const years = Array.from({ length: thisYear - oldestYear + 1 }, (_, age) => [
    thisYear - age,
    Math.min(age * 15_000 || 1000, 200_000),
  ]);
  return { ...Object.fromEntries(years), Older: 200_000 };
}
