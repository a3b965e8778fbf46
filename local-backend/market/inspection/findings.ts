import { wording } from '../../wording.ts';
import { type Car, chanceOf } from '../car.ts';
import { type BodyArea, bodyAreas, type Category, checklist, type Point } from './checklist.ts';

const BEST_RATING = 5;

/** From 0 for a car as new to about 1.5. The rating has its age and its accident in it. */
const wearOf = (car: Car) => BEST_RATING - car.rating;

const scratched = wording('Scratches in the paint.', 'خدوش في الطلاء.');

export function findingsOf(car: Car, category: Category) {
  const random = chanceOf(car, category);
  const scratchedParts = scratchesOf(car).map(({ area }) => bodyAreas[area].en);

  return checklist[category].points.map((point: Point) => {
    const { appliesTo, failsFor, wear = 1 } = point;
    if (appliesTo?.(car) === false) return { point, status: 'unchecked' } as const;
    const fails = failsFor ? failsFor(car) : random.chance(0.2 * wear * wearOf(car) ** 1.5);
    if (fails) return { point, status: 'fail', finding: point.finding } as const;
    if (scratchedParts.includes(point.title.en))
      return { point, status: 'fail', finding: scratched } as const;
    return { point, status: 'success' } as const;
  });
}

/** The areas that have scratches, each with its number of photos. */
export function scratchesOf(car: Car) {
  if (car.tier !== 'inspected') return [];
  const random = chanceOf(car, 'scratches');
  const wear = wearOf(car);

  return (Object.keys(bodyAreas) as BodyArea[])
    .filter(() => random.chance(0.7 * wear - 0.1))
    .map((area) => ({ area, photos: random.whole(1, wear > 0.7 ? 4 : 2) }));
}
