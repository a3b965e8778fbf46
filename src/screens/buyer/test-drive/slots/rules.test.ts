/*
 * Checks the rules for picking a place and naming a day: which addresses a car offers, what
 * becomes of a chosen place when that offer changes, and how weekdays are shortened.
 */
import type { DetailCar } from '@/network/operations/car-detail';
import { addressOptions, shortWeekday, standingAddress } from './rules';

const home = { address: 'Deira', city: 'Dubai' };

// An empty list of its own yields no places, although `home` has an address: the list replaces the
// address even when it is empty.
test.each<[string, DetailCar['location'], string[]]>([
  ['its own list', { ...home, test_drive_addresses: [{ area: 'Mirdif', city: 'Dubai' }] }, ['Mirdif']],
  ['an empty list', { ...home, test_drive_addresses: [] }, []],
  ['another address at weekends', { ...home, weekEndAddress: 'Jumeirah' }, ['Deira', 'Jumeirah']],
  ['the same address at weekends', { ...home, weekEndAddress: 'Deira' }, ['Deira']],
  ['no location', undefined, []],
])('the places for a car with %s', (_, location, areas) => {
  expect(addressOptions(location)).toEqual(areas.map((area) => ({ area, city: 'Dubai' })));
});

const deira = { area: 'Deira', city: 'Dubai' };
const mirdif = { area: 'Mirdif', city: 'Dubai' };

// The chosen text is "Mirdif, Dubai" in each row. The last row offers Mirdif in Sharjah, so the
// city has to match as well as the area.
test.each([
  ['stays while it is offered', [deira, mirdif], mirdif],
  ['gives way to the only other one', [deira], deira],
  ['is dropped where there are several', [deira, { area: 'Mirdif', city: 'Sharjah' }], undefined],
])('a chosen place %s', (_, addresses, expected) => {
  expect(standingAddress(addresses, 'Mirdif, Dubai')).toEqual(expected);
});

test('an English weekday is cut short, an Arabic one stays whole', () => {
  expect(['Thursday', 'الخميس', undefined].map((day) => shortWeekday(day))).toEqual(['Thu', 'الخميس', '']);
});
