import { isYes } from '@/helpers/reply-values';
import type { Flag } from '@/network/wire';

export type DealFlags = {
  great_deal?: Flag;
  good_deal?: Flag;
  fair_deal?: Flag;
  pricey_deal?: Flag;
};

/** One car as the listing index and its sorted copies hold it. */
export type ListingHit = DealFlags & {
  objectID?: string;
  carID: number;
  inspectionID: number;

  make: string;
  model: string;
  make_ar?: string;
  model_ar?: string;
  displayMake?: string;
  displayModel?: string;
  displayTrim?: string;

  year: number;
  /** In miles when `GCCspecs` is 0, else in kilometres. */
  mileage: number;
  mileageUnit?: string;
  /** A code of the configuration's `regional_specs`. */
  GCCspecs?: number;
  /** A code of the configuration's `carOptions`. */
  carOption?: string;
  bodyType?: string;
  colorPaint?: string;
  transmissionType?: string;
  fuelType?: string;
  city?: number;
  firstOwner?: string;
  newCar?: Flag;

  salePrice: number;
  oldPrice?: number;
  /** Absent or 0 for a car without an instalment estimate. */
  monthly_price?: number;
  monthly_old_price?: number;
  isFinance?: string;
  cashOnly?: string;

  price_dropped?: Flag;
  zero_downpayment?: Flag;
  negotiable?: Flag;
  top_condition?: Flag;
  urgent_sales?: Flag;
  featured_ad?: Flag;
  badge?: number;

  photo: string;
  photos?: string[];
  /** The address of the 3D view, where there is one. */
  cappasity_link?: string;
  car_url?: string;
  highlights?: { icon: string }[];
  highlightsNew?: { icon: string }[];

  /** 8 on sale, 1 and 6 not yet, 13 to 16 sold. */
  inspectionStatus: number;
  is_sold?: Flag;
  /** Lists take a car without it as inspected. */
  showInspection?: Flag;
  /** The inspection's rating; 0 without one. */
  rate?: number;
  /** Above 0 for a dealer's car. */
  certified_dealer_id?: number;
  dealership_info?: { logo_small?: string; logo_mini?: string };
  drevonDealerCar?: Flag;
};

/** One model family in the make/model index. */
export type MakeModelHit = {
  objectID: string;
  make: string;
  make_ar: string;
  motherModel: string;
  motherModel_ar: string;
};

export const hasSoldStatus = ({ inspectionStatus }: Pick<ListingHit, 'inspectionStatus'>) =>
  inspectionStatus >= 13 && inspectionStatus <= 16;

export const isDealerCar = (car: Pick<ListingHit, 'certified_dealer_id'>) =>
  Number(car.certified_dealer_id) > 0;

export const isInspectedCar = (car: Pick<ListingHit, 'showInspection'>) =>
  car.showInspection === undefined || isYes(car.showInspection);
