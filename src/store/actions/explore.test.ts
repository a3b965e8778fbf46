/*
 * Tests the result count and the recently sold cars against a local backend that can be told to
 * delay or spoil its replies. Most of it concerns overlapping requests: an older reply that
 * arrives late must change neither the store nor the analytics journal.
 */
import { launchStore } from '@test/launch-store';
import { useLocalBackend } from '@test/local-backend';
import { analyticsJournal } from '@/platform/services/events/event-journals';
import { SearchFilters } from '@/search/search-filters';

const backend = useLocalBackend();

const filtersFor = (tag: string) => ({ ...new SearchFilters(), makeModelTags: [tag] });

test('only the latest count is shown and reported', async () => {
  const app = await launchStore().configure();
  const count = (tag: string) => app.dispatch(app.actions.calculateResultsCount(filtersFor(tag)));
  await count('toyota');
  const toyotas = app.state().explore.resultsCount;
  // Delays one reply only, that of the first request below, so the count for nissan arrives after
  // the newer one.
  await backend.fault({ path: 'indexes', delayMs: 200, times: 1 });

  await Promise.all([count('nissan'), count('no such make')]);

  expect(toyotas).toBeGreaterThan(0);
  expect(app.state().explore).toMatchObject({
    loadingResults: false,
    resultsCount: 0,
    resultsCountError: '',
  });
  // The count for nissan is absent, as it was outdated on arrival. The zero count is reported by
  // two events, the one for no results first.
  expect(analyticsJournal.entries).toMatchObject([
    { name: 'Filter_Event', params: { resultsCount: toyotas } },
    { name: 'No_Results_Found_Event' },
    { name: 'Filter_Event', params: { resultsCount: 0 } },
  ]);
});

test('a count that arrives after a thumb has moved is dropped', async () => {
  const app = await launchStore().configure();

  const counting = app.dispatch(app.actions.calculateResultsCount(filtersFor('kia')));
  // Runs while the count is still on its way, since that has not been awaited yet.
  app.dispatch(app.actions.restartResultLoading());

  expect(await counting).toBeUndefined();
  // The dropped count must not end the loading state, which now belongs to the edit in progress.
  expect(app.state().explore.loadingResults).toBe(true);
});

test.each([
  [{ status: 400, body: { message: 'Bad filter' } }, 'Bad filter'],
  [{ status: 200, body: { results: [{ hits: [] }] } }, 'The reply holds no count'],
])('a count answered with %j has failed', async (fault, resultsCountError) => {
  const app = await launchStore().configure();
  await backend.fault({ path: 'indexes', ...fault });

  await app.dispatch(app.actions.calculateResultsCount(filtersFor('kia')));

  expect(app.state().explore).toMatchObject({ loadingResults: false, resultsCount: 0, resultsCountError });
  // A failed count is shown as 0 but must not be reported as a search without results.
  expect(analyticsJournal.entries).toEqual([]);
});

test('the sold cars belong to the car asked for last, and a failure leaves none', async () => {
  const app = launchStore();
  const load = (car_id: number) =>
    app.dispatch(app.actions.fetchRecentTransactions({ screen: 'detail', car_id }));
  // Holds back the first car's reply, so that it arrives after the second car's.
  await backend.fault({ path: 'get-similar-sold-cars/10001', delayMs: 200 });

  await Promise.all([load(10_001), load(10_002)]);
  expect(app.state().explore.recentTransactionsData).toMatchObject({
    screen: 'detail',
    car_id: 10_002,
    cars: expect.any(Array),
  });

  await backend.fault({ path: 'get-similar-sold-cars', status: 500 });
  await load(10_003);
  // An exact match, because a looser one would miss sold cars left over from 10002.
  expect(app.state().explore.recentTransactionsData).toEqual({ hasFailed: true });
});
