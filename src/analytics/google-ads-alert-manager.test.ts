/**
 * Runs the ad reporter against fake timers and real storage calls, with the network call replaced
 * by a spy. start() builds a new set of modules for each test, so counts, timers and the loaded
 * state do not leak from one test to the next. The configuration holds three failures per list and
 * an interval of 3600 seconds, which equals HOUR in milliseconds.
 */
const HOUR = 3_600_000;

/** Each test starts the app anew: the reporter loads its stored state once. */
function start() {
  jest.resetModules();
  const {
    FirebaseManager,
  }: typeof import('@/config/firebase-manager') = require('@/config/firebase-manager');
  const { ApiService }: typeof import('@/network/api-service') = require('@/network/api-service');
  const { storage }: typeof import('@/platform/device/storage') = require('@/platform/device/storage');
  const {
    GoogleAdsAlertManager,
  }: typeof import('./google-ads-alert-manager') = require('./google-ads-alert-manager');

  // This must be set before initialize, which reads the interval from it.
  FirebaseManager.sharedInstance.remoteConfig = {
    ad_size_trigger_email_enable: 1,
    ad_mismatch_local_storage_hold_count: 3,
    ad_mismatch_last_trigger_time_in_seconds: 3600,
  };
  const reporter = GoogleAdsAlertManager.sharedInstance;
  const send = jest.spyOn(ApiService.sharedInstance, 'sendRestrictAdUnitSizeAlert').mockResolvedValue({});

  return {
    reporter,
    storage,
    send,
    // Shortens each call to the joined unit names and the two counts, so failures of a and b with
    // five successes read as ['ab', 5, 2].
    reports: () =>
      send.mock.calls.map(([alerts, ...counts]) => [alerts.map((it) => it.unit_id).join(''), ...counts]),
    async fail(units: string) {
      for (const unit of units) reporter.reportAdUnitSizeAlert(unit, '300x250', undefined, 'listing');
      // Advances no time, but lets the promise steps behind the failures run.
      await pass(0);
    },
    lastReportedAgo: (ms: number) =>
      storage.set('LAST_API_CALL_TIME_FOR_AD_CRASH', String(new Date(Date.now() - ms))),
  };
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 0, 1) }));
afterEach(() => jest.useRealTimers());

test('adds what banners counted early to what is stored, and waits only the rest of the interval', async () => {
  const { reporter, storage, fail, reports, lastReportedAgo } = start();
  await storage.multiSet({
    MAX_AD_CRASH_LENGTH: '[{"unit_id":"a"}]',
    success_ad_count: '4',
    failed_ad_count: '1',
  });
  await lastReportedAgo(HOUR - 1000);
  reporter.saveSuccessAdCount();
  await fail('b');
  await reporter.initialize();

  // The last report was 3,599,000 ms ago, so 1000 ms remain: nothing goes out at 999, and the
  // report leaves on the next one.
  await pass(999);
  expect(reports()).toEqual([]);
  await pass(1);
  expect(reports()).toEqual([['ab', 5, 2]]);
  expect(await storage.multiGet(['MAX_AD_CRASH_LENGTH', 'success_ad_count'])).toEqual(['[]', '0']);
});

test.each([HOUR - 1000, 2 * HOUR])(
  'with nothing to send %i ms after a report, it waits a full interval',
  async (ago) => {
    const { reporter, reports, lastReportedAgo } = start();
    await lastReportedAgo(ago);
    await reporter.initialize();
    await pass(1000);
    reporter.saveSuccessAdCount();
    // The empty first run comes after 1000 ms or at once, and the next follows one HOUR later. At
    // HOUR - 1000 neither case has sent anything.
    await pass(HOUR - 2000);
    expect(reports()).toEqual([]);
    await pass(2000);
    expect(reports()).toEqual([['', 1, 0]]);
  },
);

test('a full list is reported at once, and failures that come meanwhile are kept', async () => {
  const { reporter, send, fail, reports } = start();
  send.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 500)));
  await reporter.initialize();
  await fail('abc');
  await fail('de');
  // The first report ends at 500 ms and starts a new interval there, so the second leaves at HOUR
  // + 500.
  await pass(HOUR + 500);
  expect(reports()).toEqual([
    ['abc', 0, 3],
    ['de', 0, 2],
  ]);
});

test('a failed report is tried once more, then kept for the next interval', async () => {
  const { reporter, send, fail, reports } = start();
  send.mockRejectedValueOnce(new Error('500')).mockRejectedValueOnce(new Error('500'));
  await reporter.initialize();
  await fail('abc');
  await pass(HOUR - 1);
  // Both calls, the first and its repeat, fail before the interval starts again.
  expect(send).toHaveBeenCalledTimes(2);
  await pass(1);
  expect(reports().at(2)).toEqual(['abc', 0, 3]);
  expect(reporter.failCount).toBe(0);
});

export {};
