/*
 * Runs the browse screen in a real navigator and store, with the search request replaced by
 * promises that the tests answer by hand. asked records the requests in order, so its length
 * counts the loads and an index picks the one to answer. The store and the search manager outlive
 * a test, which is why beforeEach resets them before anything is rendered. The tests cover when
 * the screen reloads, what it reports to analytics, and what a card shows and does.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CapiManager } from '@/analytics/capi-manager';
import { FirebaseManager } from '@/config/firebase-manager';
import { setI18nConfig } from '@/config/translate';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamList } from '@/navigation/route-params';
import { analyticsJournal } from '@/platform/services/events/event-journals';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { ListingHit } from '@/search/listing-hit';
import {
  clearAllFilters,
  onFilterChange,
  onSortingFilterChange,
  setAppRegion,
  setReloadListingsFlag,
} from '@/store/action-creators';
import { StateStore } from '@/store/state-store';
import { Browse } from './browse';
import { toggleVettora } from './toggle-vettora';

const Stack = createNativeStackNavigator<ParamList>();
const navigation = createNavigationContainerRef<ParamList>();
const search = AlgoliaManager.sharedInstance;
/**
 * Sort only has to take the focus from Browse.
 */
const Elsewhere = () => null;

/** The page requests so far, each waiting for the test to answer it. */
let asked: { page: number; filters: string; answer(cars: ListingHit[]): void }[];

/**
 * The given fields come last, so a test can override any default, such as inspectionID.
 */
function car(displayModel: string, fields: Partial<ListingHit> = {}): ListingHit {
  const basics = { carID: 1, inspectionID: 41, inspectionStatus: 8, make: '', model: '', photo: '' };
  return { ...basics, displayModel, year: 2020, mileage: 50000, salePrice: 90000, ...fields };
}

function open(params?: ParamList['Browse']) {
  return render(
    <Provider store={StateStore}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Browse" component={Browse} initialParams={params} />
          <Stack.Screen name="Sort" component={Elsewhere} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

/**
 * An index that was not asked for is passed over in silence; the expectation that follows has to
 * catch it.
 */
const answer = (request: number, ...cars: ListingHit[]) => act(async () => asked[request]?.answer(cars));
const dispatch = (action: Parameters<typeof StateStore.dispatch>[0]) =>
  act(async () => StateStore.dispatch(action));

jest.useFakeTimers();

beforeEach(() => {
  asked = [];
  setI18nConfig('uae', 'en');
  FirebaseManager.sharedInstance.remoteConfig = { enable_finance: '1' };
  StateStore.dispatch(setAppRegion('uae', false));
  StateStore.dispatch(clearAllFilters());
  search.clearFilters();
  search.clearSortOrder();
  search.nPages = 0;
  jest.spyOn(CapiManager, 'trackEvent').mockResolvedValue();
  jest
    .spyOn(search, 'makeRequest')
    .mockImplementation(
      (page) => new Promise((answer) => asked.push({ page, filters: search.currentFilters, answer })),
    );
});
afterEach(() => jest.restoreAllMocks());

describe('a reload', () => {
  test.each([undefined, { REFRESH_FILTERS: 1 }, { REFRESH_FILTERS: 0 }])(
    'opened with %j, it loads once',
    async (params) => {
      search.badges = ['negotiable'];
      await open(params);

      // The mount loads by itself, and REFRESH_FILTERS must not add to that. toMatchObject
      // compares array lengths too, so a second request would fail here.
      expect(asked).toMatchObject([{ page: 0, filters: 'used_car = 1 AND negotiable=1' }]);
    },
  );

  test('that is asked for by the route waits for the focus, and happens once', async () => {
    await open();
    // Taken while Browse is focused; SET_PARAMS needs it to reach Browse once Sort is on top.
    const source = navigation.getCurrentRoute()?.key;
    await act(async () => navigation.navigate('Sort'));
    await act(async () =>
      navigation.dispatch({ type: 'SET_PARAMS', payload: { params: { REFRESH_FILTERS: 1 } }, source }),
    );
    // Still the mount's load alone: the parameter has been sent, but Browse is not focused.
    expect(asked).toHaveLength(1);

    await act(async () => navigation.goBack());
    expect(asked).toHaveLength(2);

    await act(async () => navigation.navigate('Sort'));
    await act(async () => navigation.goBack());
    expect(asked).toHaveLength(2);

    // The same value sent again counts as a new request, even with Browse already on top.
    await act(async () => navigation.navigate('Browse', { REFRESH_FILTERS: 1 }));
    expect(asked).toHaveLength(3);
  });

  test.each([
    ['shouldReload', setReloadListingsFlag],
    ['isSortingChanged', onSortingFilterChange],
    ['isFiltersChanged', onFilterChange],
  ])('follows each rise of %s, but not one from before the screen', async (_, signal) => {
    // The flag is already up at mount, so it must not add to the mount's own load.
    StateStore.dispatch(signal(true));
    await open();
    expect(asked).toHaveLength(1);

    // Lowering the flag loads nothing; only the step from false to true does, which makes two
    // loads in all.
    await dispatch(signal(false));
    await dispatch(signal(true));
    expect(asked.map(({ page }) => page)).toEqual([0, 0]);
  });

  test('follows the switch to inspected cars first', async () => {
    await open();
    await act(async () => toggleVettora(false));

    expect(asked).toHaveLength(2);
    expect(search.currentIndex).toBe('All_Rovendix_Cars_by_show_inspection_desc');
  });

  test('drops the cars of a request from before it', async () => {
    await open();
    await dispatch(setReloadListingsFlag(true));

    // The newer request is answered first, so the late Camry reply would replace Patrol if it were
    // not dropped.
    await answer(1, car('Patrol'));
    await answer(0, car('Camry'));

    expect(screen.getByText('Patrol')).toBeTruthy();
    expect(screen.queryByText('Camry')).toBeNull();
    // The flag has to be down again, or the next true would be no rise.
    expect(StateStore.getState().explore.shouldReload).toBe(false);
  });
});

test('a search for a make is reported with what it found', async () => {
  search.setTagFilters(['Kia']);
  await open();
  // Four cars bring out the difference between the events: Car_Listing_Viewed names three of them,
  // view_search_results all four.
  await answer(0, ...[41, 42, 43, 44].map((inspectionID) => car('Rio', { inspectionID })));

  expect(analyticsJournal.entries).toMatchObject([
    { name: 'Car_Listing_Filtered', params: { min_year: 2006 } },
    { name: 'Car_Listing_Viewed', params: { listing_mode: 'cash', ProductID: '41,42,43' } },
    { name: 'view_search_results', params: { item_id: '41,42,43,44', search_term: 'kia' } },
  ]);
});

describe('a card', () => {
  const reduced = { price_dropped: 1, oldPrice: 100000, monthly_price: 1410, monthly_old_price: 1567 };

  // In the finance rows the monthly price comes first, and a monthly price of 0 leaves just the
  // cash price. In the cash rows the monthly price follows the cash prices, and is absent with the
  // switch at 0.
  test.each([
    ['cash', '1', reduced, ['AED 90,000', 'AED 100,000', '1,410 / month']],
    ['cash', '0', { ...reduced, price_dropped: 0 }, ['AED 90,000']],
    ['finance', '1', reduced, ['AED 1,410 / mo', 'AED 1,567 / mo', 'AED 90,000']],
    ['finance', '1', { monthly_price: 0 }, ['AED 90,000']],
  ])(
    'in %s mode, with the finance switch at %s, shows of %j the prices %j',
    async (mode, enable_finance, fields, texts) => {
      FirebaseManager.sharedInstance.remoteConfig = { enable_finance };
      search.isFinanceSelected = mode === 'finance';
      await open();
      await answer(0, car('Camry', fields));

      // The pattern also catches the monthly line without AED. Comparing whole arrays finds a
      // price too many as well as one that is missing or out of order.
      const shown = screen.getAllByText(/^AED \d|\/ month$/);
      expect(shown).toEqual(texts.map((text) => screen.getByText(text)));
    },
  );

  test('of a sold car has a stamp instead of heart and badges, and still opens the car', async () => {
    const navigate = jest.spyOn(NavigationService, 'navigate');
    // The negotiable and dealer fields are set so that badges would have a reason to appear if the
    // car were not sold.
    const sold = car('Camry', {
      is_sold: 1,
      negotiable: 1,
      certified_dealer_id: 4,
      dealership_info: { logo_small: 'a' },
    });
    await open();
    await answer(0, sold);

    expect(screen.queryByText('Negotiable')).toBeNull();
    expect(screen.getByLabelText('Sold')).toBeTruthy();
    await fireEvent.press(screen.getByLabelText('Sold'));
    expect(navigate).toHaveBeenCalledWith('CarDetail', { data: sold, source: 'Listing' });
  });

  test("asks for the dealer's sheet when its logo is tapped", async () => {
    await open();
    await answer(0, car('Camry', { certified_dealer_id: 4, dealership_info: { logo_small: 'logo.png' } }));

    await fireEvent.press(screen.getByLabelText('Dealer Cars'));

    const { dealerInfo } = StateStore.getState().browseReducer;
    expect(dealerInfo).toEqual({ imageUrl: 'logo.png', bottomSheetVisible: true, drevonDealerCar: 0 });
  });
});
