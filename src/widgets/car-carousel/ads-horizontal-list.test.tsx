/*
 * Tests the strip by what a user sees and where a tap leads, and the drawn count through its hook
 * alone. `show` renders the strip with the app's own store and one car, and each test overrides
 * just the props it is about. Navigation is spied on and its calls are cleared before each test,
 * but the search manager is shared and keeps what a test sets on it.
 */
import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setI18nConfig } from '@/config/translate';
import { NavigationService } from '@/navigation/navigation-service';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { ListingHit } from '@/search/listing-hit';
import { StateStore } from '@/store/state-store';
import { AdsHorizontalList, type AdsHorizontalListProps } from './ads-horizontal-list';
import { useDrawnCount } from './use-drawn-count';

const navigate = jest.spyOn(NavigationService, 'navigate');
/**
 * Leaves the mileage out, which is why the cards read "0 mi". Each call builds a new object, so
 * the tests compare cars by content.
 */
const car = (inspectionStatus = 8) =>
  ({ carID: 1, make: 'Kia', model: 'Rio', year: 2020, GCCspecs: 0, inspectionStatus }) as ListingHit;
const idsUpTo = (length: number) => Array.from({ length }, (_, at) => at + 1);

const show = (props: Partial<AdsHorizontalListProps>) =>
  render(
    <Provider store={StateStore}>
      <AdsHorizontalList data={[car()]} viewMoreCardLabel="view_all_recommendations" {...props} />
    </Provider>,
  );

beforeEach(() => {
  setI18nConfig('uae', 'en');
  navigate.mockClear();
});

// The data stays at one car, so it is the number of `listIds` that counts: 3 offer no way on, 4
// the first, 6 also the second.
test.each([
  [3, []],
  [4, ['View all']],
  [5, ['View all']],
  [6, ['View all', 'View all recommendations']],
])('a list of %i cars offers %j', async (count, ways) => {
  await show({ listIds: idsUpTo(count) });

  expect(screen.queryAllByText(/^View all/)).toHaveLength(ways.length);
});

// 12 and 17 lie just outside the sold statuses 13 and 16, and so guard both ends.
test.each([
  [12, false],
  [13, true],
  [16, true],
  [17, false],
])('with status %i a car is sold: %s, and then has no heart', async (status, isSold) => {
  await show({ data: [car(status)] });

  expect(screen.queryAllByLabelText('Sold')).toHaveLength(isSold ? 1 : 0);
  // The card itself is one button and the heart the other, so a sold car is left with one.
  expect(screen.getAllByRole('button')).toHaveLength(isSold ? 1 : 2);
  expect(screen.getByText('0 mi')).toBeTruthy();
});

test('a tap opens the car with the source of its list, unless the owner takes it', async () => {
  await show({ tagLabel: 'Recently Viewed' });
  await fireEvent.press(screen.getByText('Kia Rio'));
  const onCarSelect = jest.fn();
  await show({ onCarSelect });
  await fireEvent.press(screen.getByText('Kia Rio'));

  // Two taps but a single navigation: the second went to `onCarSelect` instead.
  expect(navigate.mock.calls).toEqual([['CarDetail', { data: car(), source: 'Recently_Viewed' }]]);
  expect(onCarSelect.mock.calls).toEqual([[car()]]);
});

test('"View all" makes the whole list the only filter, and leaves finance mode on', async () => {
  const search = AlgoliaManager.sharedInstance;
  // Both values are set so that the outcome tells them apart: the badge has to go, finance mode
  // has to survive.
  Object.assign(search, { isFinanceSelected: true, badges: ['negotiable'] });
  // The four `listIds` only bring up the "View all" card. The filter comes from `totalListIds`,
  // where 9 and 8 become `c-9` and `c-8` in the same order.
  await show({ listIds: idsUpTo(4), totalListIds: [9, 8], refreshListings: () => search.clearFilters() });

  await fireEvent.press(screen.getByText('View all'));

  // Waits for the navigation, which may come after the press has returned, and only then reads the
  // filters.
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Browse', { REFRESH_FILTERS: 1 }));
  expect({ ...search }).toMatchObject({
    isFinanceSelected: true,
    badges: [],
    groupTags: [{ tags: ['c-9', 'c-8'] }],
  });
});

test('a strip draws all that comes into view when the phone is turned', async () => {
  const { result, rerender } = await renderHook((inView: number) => useDrawnCount(10, inView), {
    initialProps: 2,
  });
  await rerender(5);

  // Of 10 cards 5 are now in view, so at least a sixth must be drawn ahead.
  expect(result.current.count).toBeGreaterThan(5);
});
