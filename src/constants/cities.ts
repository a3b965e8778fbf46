/**
 * Supplies the built-in cities and languages, with `city` building each full record from an id, a
 * country and a name.
 */
export type CityInfo = {
  index: number;
  id: number;
  /** 1 for the UAE, 2 for KSA. */
  country_id: number;
  name: string;
  /** The translation key of the name. */
  trans: string;
};

const UAE = 1;
const KSA = 2;

/**
 * The id is used three times: 6 becomes `index`, `id` and the key `city_6`.
 */
function city(id: number, country_id: number, name: string): CityInfo {
  return { index: id, id, country_id, name, trans: `city_${id}` };
}

/**
 * The ids have gaps, so `index` is no array position: Sharjah has 6 but stands at position 3.
 */
const AVAILABLE_CITIES: readonly CityInfo[] = [
  city(1, UAE, 'Abu Dhabi'),
  city(2, UAE, 'Ajman'),
  city(3, UAE, 'Dubai'),
  city(6, UAE, 'Sharjah'),
  city(8, UAE, 'Al Ain'),
  city(9, KSA, 'Riyadh'),
  city(10, KSA, 'Jeddah'),
  city(11, KSA, 'Dammam'),
  city(12, KSA, 'Al Khobar'),
];

/**
 * Only these three have a slug; another name gives undefined.
 */
const CITY_LABEL_TO_SLUG_HASH: Readonly<Record<string, string>> = {
  'Abu Dhabi': 'abudhabi',
  Sharjah: 'sharjah',
  Dubai: 'dubai',
};

/** Fallbacks: the app configuration carries the live city lists. */
export const cities = {
  AVAILABLE_CITIES,
  CITY_LABEL_TO_SLUG_HASH,
  CITY_LIST: [
    'Dubai',
    'Abu Dhabi',
    'Sharjah',
    'Ajman',
    'Fujairah',
    'Al Ain',
    'Umm Al Quwain',
    'Ras al-Khaimah',
  ],
} as const;

export const languages = {
  SUPPORTED_LANGUAGES: ['en', 'ar'],
  AVAILABLE_LANGUAGES_HASH_MAP: { 1: 'en', 2: 'ar' },
} as const;
