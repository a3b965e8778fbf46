/*
 * Pins down the page's plain rules: how a link becomes a car, which replies count as records, when
 * the title bar shows and when the page starts anew.
 */
import { initializeData, isNewOpening, isRecord, showsTitleBar } from './rules';

test.each([
  [{ ids: '123-456', make: 'toyota', model: 'camry', year: '2020' }, [123, 456, 'Toyota', 'Camry', 2020]],
  [{ ids: '123' }, [123, 0, '', '', 0]],
])('the link %j names the car %j', (params, [inspectionID, carID, displayMake, displayModel, year]) => {
  expect(initializeData(params)).toEqual({ inspectionID, carID, displayMake, displayModel, year });
});

test('only a reply that describes a car is a record', () => {
  const replies = [
    { car: { info: {} } },
    { car: {} },
    { car: 'none' },
    { message: 'Gone' },
    ['error'],
    '<html>',
    null,
  ];
  expect(replies.filter(isRecord)).toEqual([{ car: { info: {} } }]);
});

test('the title bar comes at 200 points', () => {
  expect([199, 200].map(showsTitleBar)).toEqual([false, true]);
});

// The third case holds an equal car in a new object and still counts as an opening, because the
// cars are compared by identity. The first names no car at all, and the second brings back the
// very same object.
test('the page starts anew when it is handed a car, not when it is returned to', () => {
  const last = { data: { carID: 1 }, source: 'Listing' };
  const next = [{}, { ...last }, { data: { carID: 1 } }, { ...last, subScreen: 'ask' }, { ids: '41-1' }];
  expect(next.map((params) => isNewOpening(params, last))).toEqual([false, false, true, true, true]);
});
