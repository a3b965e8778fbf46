/*
 * Turns a car into the record that the app's search works on. listingHitOf writes the fields that
 * are shown and spreads in the standing, the badges and the attributes for filtering, which in
 * turn include the tags. Most yes-or-no values go through flag or textFlag, and which of the two a
 * field uses is part of its format.
 */
import type { ListingHit } from '../../src/search/listing-hit.ts';
import { type Car, type Feature, mainPhotoOf, mileageUnitOf, namesOf, photosOf } from '../market/car.ts';
import { countryIds } from '../market/places.ts';
import { isFinanced, monthlyPriceOf, priceLevelOf } from '../market/pricing.ts';
import { pagePaths } from '../page-paths.ts';
import { hasBadge } from '../selling/ad.ts';
import { unixSeconds } from '../time.ts';
import { flag, textFlag } from '../wording.ts';
import { badgesOf, dealerLogosOf, standingOf } from './car-facts.ts';

/** The app writes a model now with a blank, now with a hyphen, and turns a tag's first hyphen into a blank. */
function tagsOf(car: Car) {
  const numbers = [car.id, car.inspectionId, car.year].map(String);
  const make = car.make.toLowerCase();
  // A model named by figures alone, such as "3008", becomes a tag of its own, while one such as
  // "x5" is found only together with its make.
  const model = car.model.toLowerCase();
  // The app searches for figures as they are typed.
  if (/^\d+$/.test(model)) numbers.push(model);
  // Given a string, replace changes the first match only, so "land cruiser prado" becomes
  // "land-cruiser prado".
  const names = [make, `${make} ${model}`, `${make} ${model.replace(' ', '-')}`];
  // Each name is kept beside a copy whose first hyphen is a blank. "mercedes-benz c 200" thus
  // yields four spellings: the make with a hyphen or a blank, each with "c 200" or "c-200".
  const spellings = names.flatMap((name) => [name, name.replace('-', ' ')]);
  // Names without a hyphen come out of the step above twice, and the set removes these duplicates.
  return [...new Set([`c-${car.id}`, ...numbers, ...spellings])];
}

/** What the app filters on and never reads. */
function filterAttributesOf(car: Car) {
  // The roof type below tests this result directly, so it relies on flag giving a falsy value for
  // a feature that the car lacks.
  const has = (feature: Feature) => flag(car.features.includes(feature));
  // There may be no level, which is what hasPriceGuidance tells. A good price with a rating of 4.8
  // is a deal but not a hottest deal, as that takes a great price and at least 4.5.
  const level = priceLevelOf(car);

  return {
    _tags: tagsOf(car),
    used_car: flag(car.status !== 'not-listed'),
    country_id: countryIds[car.region],
    dealer_category: car.dealer?.category,
    hasPriceGuidance: flag(level),
    deal: flag(level === 'great' || level === 'good'),
    hottestDeal: flag(level === 'great' && car.rating >= 4.5),
    seats: car.seats,
    roofType: has('sunroof') ? 'Sunroof' : undefined,
    GPS: has('navigation'),
    parkingReverseCam: has('reversing-camera'),
    parkingSensors: has('parking-sensors'),
    leatherSeats: has('leather-seats'),
    manufacturerWarranty: has('warranty'),
    serviceContract: has('service-contract'),
    published_at: unixSeconds(car.publishedAt),
    discounted_at: car.priceDrop && unixSeconds(car.priceDrop.at),
  };
}

export function listingHitOf(car: Car, origin: string) {
  const arabic = namesOf(car, 'ar');
  // Without a price drop this equals the present price, so both old prices match the current ones
  // instead of being absent.
  const oldPrice = car.priceDrop?.from ?? car.price;

  // The spreads stand last, so a field they share with the list above takes their value. With
  // satisfies the shape is checked while the return type keeps the exact fields.
  return {
    objectID: String(car.id),
    carID: car.id,
    inspectionID: car.inspectionId,
    make: car.make,
    model: car.model,
    make_ar: arabic.make,
    model_ar: arabic.model,
    displayMake: car.make,
    displayModel: car.model,
    displayTrim: car.trim,

    year: car.year,
    mileage: car.mileage,
    mileageUnit: mileageUnitOf(car, 'en'),
    carOption: String(car.trimLevel),
    bodyType: car.bodyType,
    colorPaint: car.colour,
    transmissionType: car.transmission,
    fuelType: car.fuel,
    city: car.city.id,
    firstOwner: textFlag(car.firstOwner),
    newCar: flag(car.isNew),

    salePrice: car.price,
    oldPrice,
    monthly_price: monthlyPriceOf(car),
    monthly_old_price: monthlyPriceOf(car, oldPrice),
    isFinance: textFlag(isFinanced(car)),
    cashOnly: textFlag(car.cashOnly),
    urgent_sales: flag(hasBadge(car, 'urgent_sales')),
    badge: 0,

    photo: mainPhotoOf(car),
    photos: photosOf(car),
    cappasity_link: car.has3dView ? origin + pagePaths.view3d(car) : '',
    car_url: origin + pagePaths.car(car),
    highlights: [],
    highlightsNew: [],

    rate: car.rating,
    dealership_info: car.dealer && dealerLogosOf(car.dealer, origin),
    drevonDealerCar: flag(car.dealer?.isPartner),
    ...standingOf(car),
    ...badgesOf(car),
    ...filterAttributesOf(car),
  } satisfies ListingHit;
}
