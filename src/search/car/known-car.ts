import { formatString } from '@/helpers/numbers';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { ListingHit } from '../listing-hit';
import { isInspectionShown } from './record-rules';

/** What a car's page knows before the record arrives: all of it from a list, less from a similar car or a link. */
export type KnownCar = Partial<ListingHit>;

/** Only a list says whether a car is inspected and what it costs a month. The record says it for the others. */
export function completeFromRecord(car: KnownCar, record: CarDetailResponse | undefined): KnownCar {
  if (!record?.car) return car;
  const { others, info, certified_dealer_id, dealership_info } = record.car;

  return {
    ...car,
    showInspection: car.showInspection ?? (isInspectionShown(record) ? '1' : ''),
    monthly_price: car.monthly_price ?? others?.monthly_price,
    cashOnly: car.cashOnly ?? others?.cashOnly,
    certified_dealer_id: car.certified_dealer_id ?? (Number(certified_dealer_id) || 0),
    dealership_info: car.dealership_info ?? dealership_info,
    car_url: car.car_url ?? info?.url,
  };
}

/** For a car of which only its id was known. */
export function knownFromRecord({ car, salePrice }: CarDetailResponse): KnownCar {
  const { make, model, trim, year, mileage, profilePic } = car?.info ?? {};
  return {
    carID: Number(car?.id),
    inspectionID: Number(car?.inspectionId),
    inspectionStatus: Number(car?.inspectionStatus),
    make,
    make_ar: make,
    displayMake: make,
    model,
    displayModel: model,
    displayTrim: trim,
    year: Number(year),
    mileage: Number(mileage),
    photo: profilePic,
    salePrice,
    GCCspecs: car?.GCCspecs,
    city: car?.location?.city_id,
    certified_dealer_id: Number(car?.certified_dealer_id) || 0,
    dealership_info: car?.dealership_info,
  };
}

/** A list's car at the price that its own page has shown since, with all that follows from that. */
export function atPriceOfRecord(listed: ListingHit, { car, salePrice }: CarDetailResponse): ListingHit {
  if (!salePrice || salePrice === listed.salePrice) return listed;
  return {
    ...listed,
    ...car?.badges_info,
    salePrice,
    oldPrice: formatString(car?.old_price),
    monthly_price: car?.others?.monthly_price,
    monthly_old_price: undefined,
  };
}

/** The car for the buyer's lists, if enough is known to draw its card. Given none, they look it up. */
export function asListing(car: KnownCar | undefined) {
  return car?.photo && car.make && car.salePrice ? (car as ListingHit) : undefined;
}
