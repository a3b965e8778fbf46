/*
 * Checks which address a booking starts from and which details survive a change of parking type.
 */
import { placeOf, placeToBook, withParking } from './rules';

test("the ad's saved address is taken only while the booking has none", () => {
  const saved = { address: 'Deira', parking_type: 'Villa', villa_no: '4' };
  expect(placeToBook({}, saved)).toEqual(placeOf(saved));
  expect(placeToBook({ address: 'Mirdif' }, saved)).toEqual(placeOf({ address: 'Mirdif' }));
});

// Each row gives the old type, the new one and the details left. The starting place has all its
// details filled in, so that an emptied one shows.
test.each([
  ['Indoors', 'Villa', { street_no: '7', villa_no: '4', instructions: '' }],
  ['Villa', 'Outdoor', { street_no: '', villa_no: '', instructions: 'Gate 2' }],
  ['Indoors', 'Indoors', { street_no: '7', villa_no: '4', instructions: '' }],
])('from %s to %s', (parking_type, next, details) => {
  const place = { address: 'Deira', parking_type, street_no: '7', villa_no: '4', instructions: 'Gate 2' };
  expect(withParking(place, next)).toEqual({ address: 'Deira', parking_type: next, ...details });
});
