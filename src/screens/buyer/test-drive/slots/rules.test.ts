import type { DetailCar } from '@/network/operations/car-detail';
import { addressOptions, shortWeekday } from './rules';

const home = { address: 'Deira', city: 'Dubai' };

test.each<[string, DetailCar['location'], string[]]>([
  ['its own list', { ...home, test_drive_addresses: [{ area: 'Mirdif', city: 'Dubai' }] }, ['Mirdif']],
  ['an empty list', { ...home, test_drive_addresses: [] }, []],
  ['another address at weekends', { ...home, weekEndAddress: 'Jumeirah' }, ['Deira', 'Jumeirah']],
  ['the same address at weekends', { ...home, weekEndAddress: 'Deira' }, ['Deira']],
  ['no location', undefined, []],
])('the places for a car with %s', (_, location, areas) => {
  expect(addressOptions(location)).toEqual(areas.map((area) => ({ area, city: 'Dubai' })));
});

test('an English weekday is cut short, an Arabic one stays whole', () => {
  expect(['Thursday', 'الخميس', undefined].map((day) => shortWeekday(day))).toEqual(['Thu', 'الخميس', '']);
});
