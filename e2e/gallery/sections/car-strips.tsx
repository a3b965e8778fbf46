/*
 * Shows the horizontal car list in its wide, compact and loading forms, plus the alert card with
 * its switch. The three lists are fed from one set of props, so the differences between them come
 * from the few props added at each use. A car chosen in any of them lands in the report of the
 * first specimen.
 */
import { useState } from 'react';
import type { ListingHit } from '@/search/listing-hit';
import { AdsHorizontalList } from '@/widgets/car-carousel/ads-horizontal-list';
import { AlertListingCard } from '@/widgets/search-alert/alert-listing-card';
import { Specimen } from '../specimen';

/**
 * `fields` is spread last, so it wins over the defaults. `car(10002, { inspectionStatus: 13 })`
 * has status 13 instead of 8, and its inspection id and photo path are still built from 10002.
 */
const car = (carID: number, fields: Partial<ListingHit>): ListingHit => ({
  carID,
  inspectionID: carID,
  inspectionStatus: 8,
  make: 'Toyota',
  make_ar: 'تويوتا',
  model: 'Land Cruiser',
  model_ar: 'لاند كروزر',
  displayTrim: 'GXR',
  year: 2021,
  mileage: 68500,
  salePrice: 182000,
  photo: `cars/${carID}/front-quarter`,
  ...fields,
});

/**
 * The explicit `undefined` matters: the spread copies it over the default "GXR", so the third car
 * has no trim. Leaving the key out would keep the default.
 */
const CARS = [
  car(10001, { price_dropped: 1, urgent_sales: 1, cappasity_link: '3d' }),
  car(10002, { inspectionStatus: 13 }),
  car(10003, { GCCspecs: 0, displayTrim: undefined }),
  car(10004, {}),
];

export function CarStrips() {
  const [chosen, setChosen] = useState('');
  const [isOn, setOn] = useState(false);
  // Four cars against a `maxToShow` of 3 leave one over, which gives the view-more label a reason
  // to appear. `listIds` still carries all four ids.
  const strip = {
    title: 'recommended_for_you',
    data: CARS,
    listIds: CARS.map(({ carID }) => carID),
    maxToShow: 3,
    viewMoreCardLabel: 'view_all_recommendations',
    onCarSelect: ({ carID }: ListingHit) => setChosen(String(carID)),
  };

  return (
    <>
      <Specimen name="AdsHorizontalList, wide" report={chosen} onDark edgeToEdge>
        <AdsHorizontalList {...strip} showAdSeen={false} />
      </Specimen>
      <Specimen name="AdsHorizontalList, compact with badges" edgeToEdge>
        <AdsHorizontalList {...strip} source="detail" showBadges />
      </Specimen>
      <Specimen name="AdsHorizontalList, loading" edgeToEdge>
        <AdsHorizontalList {...strip} source="detail" loading />
      </Specimen>
      <Specimen name="AlertListingCard" edgeToEdge>
        <AlertListingCard noMargin isSaved={isOn} onValueChange={setOn} />
      </Specimen>
    </>
  );
}
