import type { Car } from './car.ts';

export const isSameModel = (one: Car, other: Car) => one.make === other.make && one.model === other.model;

/** Smaller for cars that the same buyer would look at. */
function distance(car: Car, other: Car) {
  const priceGap = Math.abs(Math.log(other.price / car.price));
  const yearGap = Math.abs(other.year - car.year) / 12;
  return priceGap + yearGap + (other.bodyType === car.bodyType ? 0 : 1);
}

/** The other cars of the same edition, of the same model and of others, each with the most alike first. */
export function carsLike(car: Car, candidates: readonly Car[]) {
  const ranked = candidates
    .filter((other) => other.region === car.region && other.id !== car.id)
    .map((other) => ({ other, gap: distance(car, other) }))
    .sort((one, two) => one.gap - two.gap)
    .map(({ other }) => other);

  return {
    sameModel: ranked.filter((other) => isSameModel(car, other)),
    otherModels: ranked.filter((other) => !isSameModel(car, other)),
  };
}
