/** A car's id comes as a number from the search service and as text from links and stored lists. */
export type CarId = string | number;

export const isSameCar = (one: CarId, other: CarId) => String(one) === String(other);

export const withoutCar = <Entry extends { carID: CarId }>(entries: readonly Entry[], carId: CarId) =>
  entries.filter((entry) => !isSameCar(entry.carID, carId));

/** Puts the entry first, in place of an earlier one for the same car. */
export const withCarFirst = <Entry extends { carID: CarId }>(entries: readonly Entry[], entry: Entry) => [
  entry,
  ...withoutCar(entries, entry.carID),
];

export const withIdFirst = (ids: readonly string[], carId: CarId) => [...new Set([String(carId), ...ids])];

/** An older list of ids, in which those that `isNewer` picks are as in the present one. */
export const updateIds = (
  older: readonly string[],
  present: readonly string[],
  isNewer: (id: string) => boolean,
) => [...present.filter(isNewer), ...older.filter((id) => !isNewer(id))];

export const haveSameIds = (ones: readonly CarId[], others: readonly CarId[]) =>
  ones.length === others.length && ones.map(String).sort().join() === others.map(String).sort().join();

/** Both lists in their order, each car once. */
export const joinCars = <Entry extends { carID: CarId }>(first: readonly Entry[], rest: readonly Entry[]) => [
  ...first,
  ...rest.filter((entry) => !first.some(({ carID }) => isSameCar(carID, entry.carID))),
];
