import { FirebaseManager } from '@/config/firebase-manager';
import { getBuiltInCities } from '@/config/parse-remote-config';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import type { CityInfo } from '@/constants/cities';
import { lookup } from '@/constants/lookup';
import { storage } from '@/platform/device/storage';
import { settings } from '@/platform/settings';
import { createHolder } from '../holder';

/** `area` is the English name, which the backend wants back; `translation` the one shown. */
export type CityArea = { area: string; translation: string };

type AreasReply = { status?: number | string; data?: CityArea[] };
type FetchAreas = (authToken: string, cityId: number | string) => Promise<AreasReply>;

export const areasSource = createHolder<FetchAreas>(() => Promise.reject(new Error('No backend client yet')));

const UAE_CITY_IDS = { Dubai: '3', 'Abu Dhabi': '1', Sharjah: '6', Ajman: '2', 'Al Ain': '8' };

export function getAllowedCities(): CityInfo[] {
  return FirebaseManager.sharedInstance.remoteConfig.allowed_cities ?? getBuiltInCities();
}

export function getCityDetailByCityId(cityId: number | string | null | undefined): Partial<CityInfo> {
  return getAllowedCities().findLast(({ id }) => String(id) === String(cityId)) ?? {};
}

export function getLocationName(cityId: number | string | null | undefined) {
  return translate(getCityDetailByCityId(cityId).trans);
}

/** The city filter for a name from a link or a picker; a name that is no city of ours means all cities. */
export function getFilteredCityDetails(name: string) {
  const plain = (text: string) => text.replace(/[\s-]/g, '').toLowerCase();
  const matches = getAllowedCities().filter((city) => plain(city.name) === plain(name));
  const allCitiesIn = (region: string) => `All cities in ${region.toUpperCase()}`;

  const match = matches.at(-1);
  if (!match) return { cityId: [], cityName: allCitiesIn(settings.region) };
  return {
    cityId: matches.map(({ id }) => id),
    cityName: /^(ksa|uae)$/i.test(name) ? allCitiesIn(name) : match.name,
  };
}

/** By its English name, or by its name in the app's language. */
export function findCityByName(cityName: string | undefined) {
  return getAllowedCities().find(({ name, trans }) => name === cityName || translate(trans) === cityName);
}

export async function getCitiesData(translatedName: string) {
  return findCityOrFirst((city) => translate(city.trans) === translatedName);
}

export async function getCitiesDataById(cityId: number | string) {
  return findCityOrFirst((city) => city.id === cityId);
}

/** Undefined for a city that the configuration does not know either. */
export function getLocationId(cityName: string) {
  const isNamed = (name: string) => name.toLowerCase() === cityName.toLowerCase();
  const builtIn = Object.entries(UAE_CITY_IDS).find(([name]) => isNamed(name));
  return (
    builtIn?.[1] ??
    getAllowedCities()
      .find(({ name }) => isNamed(name))
      ?.id.toString()
  );
}

/** As `getLocationId`, but only for the name as it is written. */
export function getIdFromCityName(cityName: string) {
  const listed = getAllowedCities().find(({ name }) => name === cityName);
  return lookup(UAE_CITY_IDS)[cityName] ?? listed?.id.toString();
}

export function getAddressInEn({ cities, city }: { cities?: readonly CityArea[] | null; city: string }) {
  return cities?.find(({ translation }) => translation === city)?.area || city;
}

export async function fetchCityAreas(cityId: number | string) {
  return areasSource.current(await storage.get(AppConstants.kUserDefaultsToken), cityId);
}

function findCityOrFirst(matches: (city: CityInfo) => boolean) {
  const cities = getAllowedCities();
  return cities.find(matches) ?? cities[0] ?? null;
}
