/*
 * Flattens a car into one `CarInfoObject`, from the detail record or from a search hit, so that
 * the text generators need not know where it came from. Both builders return an empty object when
 * they have nothing to read, which is why the fields are optional. Translated words are fixed when
 * the object is built, so a change of language calls for a new one.
 */
import { isRTL } from '@/config/language';
import { translate } from '@/config/translate';
import { getLocationName } from '@/helpers/market/cities';
import { formatNumber, toBoolien } from '@/helpers/numbers';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { Id, Numeric, PriceText } from '@/network/wire';
import type { KnownCar } from './known-car';

/** One car, flat and in the app language, whether it came from a list or from its record. */
export type CarInfoObject = {
  inspectionId?: Id;
  carId?: Id;
  make?: string;
  model?: string;
  trim?: string;
  transmission?: string;
  year?: Numeric;
  color?: string;
  /**
   * 0 means that a list's car is shown in miles.
   */
  GCCspecs?: number;
  /**
   * Already worded for display; the text generator lower-cases it.
   */
  mileageUnit?: string;
  /**
   * As the record gave it, or already formatted when it comes from a list.
   */
  mileage?: Numeric;
  price?: PriceText | 0;
  badge?: number;
  bodyType?: string;
  photoUrl?: string;
  /**
   * Empty for a list's car, which leaves the city alone in the location text.
   */
  address?: string;
  city?: string;
  cashOnly?: string;
  /** The amount that reserves the car; 0 when it cannot be reserved. */
  reserve_car?: number;
  is_reserved?: boolean;
  /**
   * The four deal flags are filled from a record, not from a list.
   */
  fair_deal?: Numeric;
  good_deal?: Numeric;
  great_deal?: Numeric;
  pricey_deal?: Numeric;
  highest_offer_rejected?: Numeric;
  highest_offer_status?: string;
  highest_offer_placed_date?: string;
};

/**
 * A record without `car.info` counts as no record, even if it has ids. The ids use `||`, so an
 * empty or zero inner id gives way to the outer one, and then to an empty string.
 */
export function createCarInfoObject(record?: CarDetailResponse | null): CarInfoObject {
  if (!record?.car?.info) return {};
  const { car } = record;
  const { info } = record.car;

  return {
    inspectionId: car.inspectionId || record.inspectionID || '',
    carId: car.id || record.id || '',
    make: info.make,
    model: info.model,
    trim: info.trim,
    transmission: car.transmission,
    year: info.year,
    color: info.colorPaint?.color?.trim() ?? '',
    GCCspecs: info.GCCspecs || 1,
    mileageUnit: info.mileage_unit || translate('km_tag'),
    mileage: info.mileage,
    price: info.price,
    badge: info.badge,
    bodyType: info.bodyType,
    photoUrl: info.profilePic,
    address: car.location?.address,
    city: car.location?.city,
    cashOnly: car.others?.cashOnly,
    reserve_car: car.reserve_car,
    is_reserved: toBoolien(car.is_reserved),
    fair_deal: car.badges_info?.fair_deal,
    good_deal: car.badges_info?.good_deal,
    great_deal: car.badges_info?.great_deal,
    pricey_deal: car.badges_info?.pricey_deal,
    highest_offer_rejected: record.highest_offer_rejected,
    highest_offer_status: record.highest_offer_status,
    highest_offer_placed_date: record.highest_offer_placed_date,
  };
}

/**
 * Arabic names are used when the app runs right to left and the hit has them; otherwise the
 * display names stand. A missing `GCCspecs` is not 0, so the unit is then kilometres. Missing
 * amounts go through `formatNumber`, which gives 0 for an absent price.
 */
export function createCarInfoObjectForAlgolia(hit?: KnownCar | null): CarInfoObject {
  if (!hit) return {};

  return {
    inspectionId: hit.inspectionID,
    carId: hit.carID,
    // A link brings only the English names.
    make: (isRTL() && hit.make_ar) || hit.displayMake,
    model: (isRTL() && hit.model_ar) || hit.displayModel,
    trim: hit.displayTrim ?? '',
    transmission: hit.transmissionType,
    year: hit.year,
    color: hit.colorPaint?.trim() ?? '',
    GCCspecs: hit.GCCspecs,
    mileageUnit: translate(hit.GCCspecs === 0 ? 'miles_tag' : 'km_tag'),
    mileage: formatNumber(hit.mileage),
    price: formatNumber(hit.salePrice),
    badge: hit.badge ?? 0,
    bodyType: hit.bodyType,
    photoUrl: hit.photo,
    address: '',
    city: getLocationName(hit.city),
    cashOnly: '0',
    highest_offer_rejected: '',
    highest_offer_placed_date: '',
  };
}
