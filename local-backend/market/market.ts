import type { Region } from '../../src/platform/default-settings.ts';
import { DAY } from '../time.ts';
import { type Car, carIdOf, isPublic, isSold } from './car.ts';
import { drawCar, type Wishes } from './draw-car.ts';

const stock: { region: Region; firstId: number; count: number }[] = [
  { region: 'uae', firstId: 10_001, count: 840 },
  { region: 'ksa', firstId: 20_001, count: 420 },
];

/** Of this many cars one is featured and one not yet listed: a first page should not be all ribbons. */
const RARE = 200;

/** The cars of both editions. Drafts and removed ads are given out by `drafts`, `adsOf` and `onRecord` alone. */
export class Market {
  readonly #byId: Map<number, Readonly<Car>>;
  #cars?: readonly Readonly<Car>[];

  constructor(cars: Car[]) {
    this.#byId = new Map(cars.map((car) => [car.id, car]));
  }

  /** A new list after every change, so that what was derived from the old one can be told from it. */
  get cars() {
    this.#cars ??= this.#all.filter(isPublic);
    return this.#cars;
  }

  get #all() {
    return [...this.#byId.values()];
  }

  get drafts() {
    return this.#all.filter((car) => car.status === 'draft');
  }

  byId(id: number) {
    const car = this.onRecord(id);
    return car && isPublic(car) ? car : undefined;
  }

  byInspectionId(inspectionId: number) {
    return this.byId(carIdOf(inspectionId));
  }

  onRecord(id: number) {
    return this.#byId.get(id);
  }

  /** On sale, or on the way there. */
  adsOf(accountId: string) {
    return this.#all.filter(
      (car) => car.seller.accountId === accountId && car.status !== 'removed' && !isSold(car),
    );
  }

  nextId(region: Region) {
    return Math.max(...this.#all.filter((car) => car.region === region).map((car) => car.id)) + 1;
  }

  add(car: Car) {
    this.#byId.set(car.id, car);
    this.#cars = undefined;
  }

  update(id: number, changes: Partial<Car>) {
    const car = this.#byId.get(id);
    if (!car) throw new Error(`There is no car ${id}`);
    this.add({ ...car, ...changes });
  }
}

export function createMarket(today: number, wishes: ReadonlyMap<number, Wishes>) {
  function draw(id: number, region: Region): Car {
    if (id % RARE === 0)
      return { ...drawCar(id, region, today, { status: 'live' }), featuredUntil: today + 10 * DAY };
    if (id % RARE === RARE - 1) return drawCar(id, region, today, { status: 'not-listed' });
    return drawCar(id, region, today, wishes.get(id));
  }

  return new Market(
    stock.flatMap(({ region, firstId, count }) =>
      Array.from({ length: count }, (_, position) => draw(firstId + position, region)),
    ),
  );
}
