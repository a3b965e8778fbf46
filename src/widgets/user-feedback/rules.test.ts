/*
 * Checks the texts of offer and appointment cards in English and Arabic. The clock stands at noon
 * on 3 January 2026, local time, so relative times come out the same on any day. The Arabic checks
 * call `runAs` a second time halfway through a test.
 */
import { runAs } from '@test/run-as';
import type { PriceOffer } from '@/network/operations/buyer-actions';
import { describeAppointment, describeOffer } from './rules';

beforeEach(() => {
  runAs();
  jest.useFakeTimers({ now: new Date(2026, 0, 3, 12) });
});
afterEach(() => jest.useRealTimers());

test.each<[PriceOffer, string]>([
  [{ status: 'accepted' }, 'Seller accepted your offer'],
  [{ status: 'counter', counter_list: 50_000 }, "Seller's counter offer: AED\u00a050,000"],
  [{ status: 'last_price_sent', last_price: 51_000 }, "Seller's last price: AED\u00a051,000"],
  [{ status: 'invited' }, 'Seller invited you for a test drive'],
  [{ status: 'archived' }, 'Seller rejected your offer'],
  [{}, 'Waiting for the seller to respond'],
])("the seller's answer %j", (offer, text) => {
  expect(describeOffer({ ...offer, updated_by_seller_at: null }).seller).toMatchObject({ text, since: '' });
});

// 12:05 lies five minutes after the frozen noon, yet must read as just past, and an unreadable
// time must give an empty text.
test.each([
  ['2026-01-03 10:00:00', '2 hours ago', 'قبل ساعتين'],
  ['2026-01-03 01:00:00', '11 hours ago', 'قبل 11 ساعة'],
  ['2025-12-31 12:00:00', '3 days ago', 'قبل 3 أيام'],
  ['2026-01-03 12:05:00', 'a few seconds ago', 'قبل ثوانٍ'],
  ['soon', '', ''],
])('an offer made at %s', (created_at, english, arabic) => {
  const offer = { price: '48000', created_at };
  expect(describeOffer(offer).buyer).toMatchObject({ text: 'You offered AED\u00a048,000', since: english });
  runAs({ language: 'ar' });
  expect(describeOffer(offer).buyer.since).toBe(arabic);
});

test("an appointment's time is written in the app language, and an unreadable one is left out", () => {
  const appointment = { date: '2026-01-05', time: '16:30' };
  expect(describeAppointment(appointment).when).toBe('Monday, Jan 05 at 4:30 pm');
  expect(describeAppointment({}).when).toBe('');
  runAs({ language: 'ar' });
  expect(describeAppointment(appointment).when).toBe('الاثنين، 5 يناير في 4:30 م');
});
