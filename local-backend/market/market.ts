import type { Region } from '../../src/platform/default-settings.ts';
import { DAY } from '../time.ts';
import type { Car } from './car.ts';
import { drawCar, type Wishes } from './draw-car.ts';

const stock: { region: Region; firstId: number; count: number }[] = [
  { region: 'uae', firstId: 10_001, count: 840 },
  { region: 'ksa', firstId: 20_001, count: 420 },
];

/** Of this many cars one is featured and one not yet listed: a first page should not be all ribbons. */
const RARE = 200;

/** The cars of both editions. */
export class Market {
  readonly #byId: Map<number, Readonly<Car>>;
  #cars: readonly Readonly<Car>[];

  constructor(cars: Car[]) {
    this.#byId = new Map(cars.map((car) => [car.id, car]));
    this.#cars = cars;
  }

  /** A new list after every change, so that what was derived from the old one can be told from it. */
  get cars() {
    return this.#cars;
  }

  byId(id: number) {
    return this.#byId.get(id);
  }

  byInspectionId(inspectionId: number) {
    return this.#cars.find((car) => car.inspectionId === inspectionId);
  }

  update(id: number, changes: Partial<Car>) {
    const car = this.#byId.get(id);
    if (!car) throw new Error(`There is no car ${id}`);
    this.#byId.set(id, { ...car, ...changes });
    this.#cars = [...this.#byId.values()];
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
