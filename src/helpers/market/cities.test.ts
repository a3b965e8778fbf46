/*
 * Checks how city names, ids and areas are resolved, both against the configured city list and
 * against the edition's built-in one. Every test starts in Arabic, so names that go through
 * translation are expected in Arabic unless a later `runAs` changes the setup.
 */
import { runAs } from '@test/run-as';
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import {
  areasSource,
  fetchCityAreas,
  getAddressInEn,
  getCitiesData,
  getCitiesDataById,
  getFilteredCityDetails,
  getIdFromCityName,
  getLocationId,
  getLocationName,
} from './cities';

beforeEach(() => runAs({ language: 'ar' }));

test.each([
  ['umm-al-quwain', [7], 'Umm Al Quwain'],
  ['Umm Al Quwain', [7], 'Umm Al Quwain'],
  ['dubai', [], 'All cities in UAE'],
  ['uae', [], 'All cities in UAE'],
])('%p in a link filters on %p', (name, cityId, cityName) => {
  // The only allowed city here, so "dubai" finds no match and falls back to all cities of the
  // current region.
  const city = { index: 7, id: 7, country_id: 1, name: 'Umm Al Quwain', trans: 'city_7' };
  runAs({ config: { allowed_cities: [city] } });
  expect(getFilteredCityDetails(name)).toEqual({ cityId, cityName });
});

test("without a configured list the edition's own cities are known", () => {
  expect(['3', 9].map(getLocationName)).toEqual(['دبي', '']);
  runAs({ region: 'ksa' });
  expect(['3', 9].map(getLocationName)).toEqual(['', 'Riyadh']);
});

test("a seller's city falls back to the first one", async () => {
  // Ids are compared strictly: the number 3 finds Dubai, while the text '3' matches nothing and
  // yields the first city, Abu Dhabi.
  const found = await Promise.all([getCitiesData('دبي'), getCitiesDataById(3), getCitiesDataById('3')]);
  expect(found.map((city) => city?.name)).toEqual(['Dubai', 'Dubai', 'Abu Dhabi']);

  // An empty list is still a configured list, so the built-in cities don't step in and there is no
  // first city to return.
  runAs({ config: { allowed_cities: [] } });
  expect(await getCitiesDataById(3)).toBeNull();
});

test("a city's id is built in, configured, or unknown", () => {
  runAs({ region: 'ksa' });
  expect(['al AIN', 'riyadh', 'Fujairah'].map(getLocationId)).toEqual(['8', '9', undefined]);
  // Unlike the line above, case counts here, so 'al ain' is unknown.
  expect(['Al Ain', 'al ain', 'Riyadh'].map(getIdFromCityName)).toEqual(['8', undefined, '9']);
});

test('areas are asked for with the stored session and go back in English', async () => {
  await storage.set(AppConstants.kUserDefaultsToken, 'session');
  const source = jest.fn(async () => ({ data: [{ area: 'Al Barsha', translation: 'البرشاء' }] }));
  areasSource.fill(source);

  const { data: cities } = await fetchCityAreas(3);
  expect(source).toHaveBeenCalledWith('session', 3);
  expect(['البرشاء', 'Deira'].map((city) => getAddressInEn({ cities, city }))).toEqual([
    'Al Barsha',
    'Deira',
  ]);
});
