import { settings } from '@/platform/settings';

const unitId = (name: string) => `/${settings.AD_NETWORK_CODE}/${name}`;

type ByPosition<Value> = Readonly<Record<number, Value | undefined>>;

/** The banner that follows the listing at a position of the result list. */
const BROWSE_LIST_AD_INDEX: ByPosition<{ adUnitId: string }> = {
  7: { adUnitId: unitId('car-listing-middle-1') },
  11: { adUnitId: unitId('car-listing-middle-2') },
  19: { adUnitId: unitId('car-listing-middle-3') },
  27: { adUnitId: unitId('car-listing-middle-4') },
  31: { adUnitId: unitId('car-listing-middle-5') },
};

/** The recommended cars shown at a position of the result list; the end is excluded. */
const BROWSE_LIST_RECOMMENDED_INDEXES: ByPosition<{ sliceStart: number; sliceEnd: number }> = {
  3: { sliceStart: 0, sliceEnd: 10 },
  15: { sliceStart: 10, sliceEnd: 23 },
  23: { sliceStart: 23, sliceEnd: 30 },
};

export const adUnits = {
  USED_CARS_DETAIL_ABOVE_WARRANTY: unitId('usedcars-detail-abovewarranty'),
  USED_CARS_DETAIL_ABOVE_INSPECTION_REPORT: unitId('car-detail-1'),
  USED_CARS_DETAIL_BELOW_WHY_ROVENDIX: unitId('car-detail-2'),
  USED_CARS_DETAIL_LEAD_BOTTOM_SHEET: unitId('usedcars-detail-leadbottomsheet'),
  USED_CARS_DETAIL_ABOVE_PRICE: unitId('usedcars-detail-aboveprice'),
  HOME_BELOW_RECENTLY_VIEWED: unitId('home-belowrecentlyviewed'),
  HOME_BELOW_LIFESTYLE_FILTERS: unitId('home-belowlifestylefilters'),
  BROWSE_LIST_AD_INDEX,
  BROWSE_LIST_RECOMMENDED_INDEXES,
} as const;
