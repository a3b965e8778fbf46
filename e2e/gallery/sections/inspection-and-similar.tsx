/*
 * Shows an inspection category as a buyer and as the seller sees it, and a strip of similar cars.
 * The same category object goes to both inspection specimens, so the `isDetailPage` flag alone
 * accounts for what differs. Choosing a similar car puts its id in the report.
 */
import { useState } from 'react';
import type { InspectionCategory, SimilarCarEntry } from '@/network/operations/car-extras';
import { DetailInspectionCategoryItem } from '@/widgets/inspection/detail-inspection-category-item';
import { SimilarCars } from '@/widgets/similar-cars/similar-cars';
import { Specimen, say } from '../specimen';

/**
 * Defaults for a full entry, with `more` spread last so it wins. Price and mileage are strings
 * that already contain their separators.
 */
const car = (id: number, more: Partial<SimilarCarEntry>): SimilarCarEntry => ({
  id,
  make: 'Toyota',
  model: 'Prado',
  make_ar: 'تويوتا',
  model_ar: 'برادو',
  trim: 'VXR',
  year: 2022,
  price: '142,500',
  mileage: '61,300',
  GCCspecs: 1,
  photo: 'cars/10001/front-quarter',
  QuerySet: 1,
  ...more,
});

/**
 * Each car after the first varies something: other specs and photo, no photo at all, and a sold
 * car from another `QuerySet`. The explicit `undefined` is needed to remove the default photo.
 */
const CARS = [
  car(1, {}),
  car(2, { GCCspecs: 0, photo: 'cars/10001/side' }),
  car(3, { photo: undefined }),
  car(4, { QuerySet: 3, is_sold: 1 }),
];

export function InspectionAndSimilar() {
  // Undefined until a car is picked; the second car then reports "car 2".
  const [chosen, setChosen] = useState<SimilarCarEntry>();
  // The stats have to be kept in step with the items by hand: one success gives `yes: 1` and one
  // fail gives `wrong: 1`. The unchecked item is counted in neither. Only the failed item carries
  // `info`, so rows with and without it can be compared.
  const category: InspectionCategory = {
    heading: say('Tyres & brakes', 'الإطارات والفرامل'),
    subHeading: say('Tread and wear.', 'النقشة والتآكل.'),
    stats: { yes: 1, wrong: 1 },
    items: [
      { title: say('Front tyres', 'الإطارات الأمامية'), status: 'success' },
      {
        title: say('Brake pads', 'فحمات الفرامل'),
        status: 'fail',
        info: say('About a quarter is left.', 'بقي منها الربع تقريبًا.'),
      },
      { title: say('Spare wheel', 'الإطار الاحتياطي'), status: 'unchecked' },
    ],
    disclaimer: say('This is what we found on the day.', 'هذا ما وجدناه يوم الفحص.'),
  };

  return (
    <>
      <Specimen name="DetailInspectionCategoryItem for a buyer">
        <DetailInspectionCategoryItem isDetailPage iconLabel="tiresBrakes" {...category} />
      </Specimen>
      <Specimen name="DetailInspectionCategoryItem for the seller">
        <DetailInspectionCategoryItem isDetailPage={false} iconLabel="tiresBrakes" {...category} />
      </Specimen>
      <Specimen edgeToEdge name="SimilarCars" report={chosen ? `car ${chosen.id}` : ''}>
        <SimilarCars data={CARS} onCarSelect={setChosen} />
      </Specimen>
    </>
  );
}
