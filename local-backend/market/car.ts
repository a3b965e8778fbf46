import { MAKES_MODELS_TRANSLATIONS } from '../../src/constants/makes-models.ts';
import type { Region } from '../../src/platform/default-settings.ts';
import { type PhotoAngle, picturePaths } from '../picture-paths.ts';
import type { Ad } from '../selling/ad.ts';
import { DAY } from '../time.ts';
import { type Language, NO_BREAK_SPACE, type Wording, withCommas } from '../wording.ts';
import type { Dealer } from './dealers.ts';
import type { City } from './places.ts';
import { createRandom } from './random.ts';

export const bodyTypes = [
  'suv',
  'sedan',
  'coupe',
  'hatchback',
  'convertible',
  'pick-up',
  'van',
  'wagon',
  'minivan',
] as const;

export type BodyType = (typeof bodyTypes)[number];

export type Colour =
  | 'Black'
  | 'White'
  | 'Grey'
  | 'Red'
  | 'Orange'
  | 'Yellow'
  | 'Brown'
  | 'Green'
  | 'Blue'
  | 'Purple'
  | 'Burgundy'
  | 'Gold'
  | 'Silver';

export type Fuel = 'Petrol' | 'Diesel' | 'Hybrid' | 'Electric';
export type Specs = 'american' | 'gcc' | 'other' | 'saudi';
export type Tier = 'inspected' | 'seller-managed' | 'dealer';
export type Status = 'draft' | 'in-review' | 'not-listed' | 'live' | 'reserved' | 'sold' | 'removed';
export type Badge = 'top-condition' | 'zero-down-payment';

export type Feature =
  | 'navigation'
  | 'sunroof'
  | 'reversing-camera'
  | 'parking-sensors'
  | 'leather-seats'
  | 'warranty'
  | 'service-contract';

/** In the seller's words, and the part that was repaired. */
export type Accident = Wording & { part: 'rear-bumper' | 'door' };

/** The one record of a car; every reply that shows it is a view of this. Times are in milliseconds. */
export type Car = Ad & {
  readonly id: number;
  readonly inspectionId: number;
  readonly region: Region;
  status: Status;

  make: string;
  model: string;
  trim: string;
  /** Base, semi-loaded or fully loaded. */
  trimLevel: 1 | 2 | 3;
  year: number;
  bodyType: BodyType;
  colour: Colour;
  fuel: Fuel;
  transmission: 'Automatic' | 'Manual';
  seats: number;
  specs: Specs;
  /** As on the odometer: miles for an American car. */
  mileage: number;
  features: Feature[];
  isNew: boolean;
  firstOwner: boolean;
  accident?: Accident;

  tier: Tier;
  dealer?: Dealer;
  /** Only a seller who can sign in has an account. */
  seller: { name: string; phone: string; accountId?: string };
  sellerNotes: Wording;
  city: City;
  area: Wording;
  /** Out of 5; 0 for a car that was not inspected. */
  rating: number;

  price: number;
  /** The last cut. */
  priceDrop?: { from: number; at: number };
  /** What such a car fetches; the price bands lie around it. */
  marketValue: number;
  hasPriceGuidance: boolean;
  cashOnly: boolean;
  /** Those that we give; the seller's own stand in the ad. */
  badges: Badge[];

  photoAngles: PhotoAngle[];
  has3dView: boolean;
  hasHistoryReport: boolean;
  /** Questions about it go to the assistant, not to the list of ready-made ones. */
  hasAssistant: boolean;
  publishedAt: number;
  soldAt?: number;
  featuredUntil?: number;
  /** From 0 to 1: the car's place in the trending order. */
  appeal: number;
};

export const specsCodes = { american: 0, gcc: 1, other: 5, saudi: 6 } as const;

export const specsNames: Record<Specs, Wording> = {
  american: { en: 'American', ar: 'أمريكي' },
  gcc: { en: 'GCC', ar: 'خليجي' },
  other: { en: 'Other', ar: 'وارد' },
  saudi: { en: 'Saudi', ar: 'سعودي' },
};

export const statusCodes = {
  draft: 1,
  'in-review': 6,
  'not-listed': 6,
  live: 8,
  reserved: 8,
  sold: 13,
  removed: 6,
} as const;

export const AD_LIFETIME = 90 * DAY;

const INSPECTION_ID_OFFSET = 40_000;

export const inspectionIdOf = (carId: number) => carId + INSPECTION_ID_OFFSET;

export const carIdOf = (inspectionId: number) => inspectionId - INSPECTION_ID_OFFSET;

export const isSold = (car: Car) => car.status === 'sold';

export const isOnSale = (car: Car) => car.status === 'live' || car.status === 'reserved';

/** Whether a buyer can come across it at all. */
export const isPublic = ({ status }: Car) =>
  status !== 'draft' && status !== 'in-review' && status !== 'removed';

export const isFeatured = (car: Car) => car.featuredUntil !== undefined;

/** For what the record leaves open: the same car and subject always give the same draws. */
export const chanceOf = (car: Pick<Car, 'id'>, subject: string) =>
  createRandom([...subject].reduce((seed, letter) => Math.imul(seed, 31) + letter.charCodeAt(0), car.id));

export const photosOf = (car: Car) => [
  ...car.photoAngles.map((angle) => picturePaths.photo(car.id, angle)),
  ...car.ownPhotos.map(({ id }) => picturePaths.upload(id)),
];

/** Empty for an ad under creation that has no photo yet. */
export const mainPhotoOf = (car: Car) => photosOf(car)[0] ?? '';

export const kilometresPerUnit = ({ specs }: Pick<Car, 'specs'>) => (specs === 'american' ? 1.609 : 1);

export const kilometresOf = (car: Car) => Math.round(car.mileage * kilometresPerUnit(car));

export const odometerAt = (car: Car, kilometres: number) => Math.round(kilometres / kilometresPerUnit(car));

export function mileageUnitOf(car: Car, language: Language) {
  return (car.specs === 'american' ? { en: 'mi', ar: 'ميل' } : { en: 'km', ar: 'كم' })[language];
}

/** "45,000 km" */
export const mileageOf = (car: Car, language: Language, mileage = car.mileage) =>
  [withCommas(mileage), mileageUnitOf(car, language)].join(NO_BREAK_SPACE);

type Named = Pick<Car, 'make' | 'model'>;

export function namesOf({ make, model }: Named, language: Language): Named {
  const { makes, models } = MAKES_MODELS_TRANSLATIONS;
  return { make: makes[make]?.[language] ?? make, model: models[model]?.[language] ?? model };
}

/** "Toyota Land Cruiser". */
export function titleOf(car: Named, language: Language) {
  const { make, model } = namesOf(car, language);
  return `${make} ${model}`;
}
