/*
 * Checks when car views add up to the interested-buyer event, and what then reaches the analytics
 * journal, the social journal, the server and the on-screen log. Each test sets the clock and
 * opens cars through view, under a rule of three cars in seven days.
 */
import { useFakeFetch } from '@test/fake-fetch';
import { FirebaseManager } from '@/config/firebase-manager';
import { storage } from '@/platform/device/storage';
import { analyticsJournal, socialJournal } from '@/platform/services/events/event-journals';
import { onScreenLog } from './holders';
import { trackInterestedBuyer } from './interested-buyer';

const server = useFakeFetch();
const config = FirebaseManager.sharedInstance;

/**
 * The inspection number is ten times the id, so the third car shows up as ProductID 30.
 */
const view = (id: number) =>
  trackInterestedBuyer(
    { car: { id, inspectionId: id * 10, info: { price: '45,000' }, location: {} } },
    'Listing',
  );

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 0, 1, 12) });
  config.remoteConfig = {
    marketing_logs_enabled: 0,
    interested_buyer_car_visit_counter: '3',
    interested_buyer_car_visit_max_days: '7',
  };
});

test('three cars opened in the same millisecond make an interested buyer', async () => {
  const log = jest.fn();
  onScreenLog.fill(log);
  // Started without waiting in between, so the test fails if one visit overwrites another.
  await Promise.all([view(1), view(2), view(3)]);
  await jest.advanceTimersByTimeAsync(1);

  expect(analyticsJournal.entries).toMatchObject([
    {
      name: 'Interested_Buyer',
      params: {
        ProductID: 30,
        cars_check: 3,
        buyer_interested_array: '2026-01-01/1,2026-01-01/2,2026-01-01/3',
      },
    },
  ]);
  expect(socialJournal.entries).toMatchObject([
    { name: 'fb_mobile_add_to_cart', params: { fb_price: '45,000' } },
  ]);
  expect(server.to('log-event-v1')).toHaveLength(1);
  expect(log).toHaveBeenLastCalledWith({
    tagline: 'Analytics Event - UAE - production - 1.0.0-0 - Car Detail - car-detail/trackInterestedBuyer',
    params: expect.objectContaining({ status: 'SUBMITTED', event_service_type: 'Firebase' }),
  });
});

// Each number is a day of January, with the same car opened at noon; repeated views of one car
// count. In the first case the event of day 1 still blocks day 7, whose window opens on 31
// December. In the second, the window on day 9 opens on 2 January, so the third view of that day
// sends again.
test.each([
  ['once a week at most', [1, 1, 1, 2, 7], 1],
  ['again after a week', [1, 1, 1, 9, 9, 9], 2],
  ['not while an old visit is among the last three', [1, 9, 9], 0],
])('the event is sent %s', async (_, days, times) => {
  for (const day of days) {
    jest.setSystemTime(new Date(2026, 0, day, 12));
    await view(1);
  }
  expect(analyticsJournal.entries).toHaveLength(times);
});

test('without a rule nothing is sent, and the visits stay bounded', async () => {
  config.remoteConfig = {};
  // 120 views exceed the limit of 100, so the oldest 20 must have gone.
  for (let id = 1; id <= 120; id++) await view(id);
  expect(analyticsJournal.entries).toEqual([]);
  expect(await storage.getItems('trackInterestedBuyerCars')).toHaveLength(100);
});
