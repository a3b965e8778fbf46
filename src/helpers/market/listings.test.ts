/*
 * Covers what a listing shows and how its status is read, together with badges and the buyer's
 * appointment and offer records. Configuration is set through `runAs` where a result depends on
 * it.
 */
import { runAs } from '@test/run-as';
import { AppIcons } from '@/constants/app-icons';
import { settings } from '@/platform/settings';
import { checkBadgeIsActiveOnAppSide, getBadgeIndex, sortBadgesArray } from './badges';
import { upcomingAppointmentDataParsing, userFeedbackDataParse } from './buyer-records';
import {
  getSafeORAutarkoLogo,
  isNewForDeepLinkAndNotification,
  isSoldForDeepLinkAndNotification,
} from './listings';

test('a tier shows its configured logo, unless that is missing or a vector', () => {
  runAs({ language: 'ar', config: { mercanta_sold_ar: '/sold.png', vettora_v2_ar: '/logo.svg' } });
  // The dealer tier wins although `autarko` is set as well. The configured path begins with "/",
  // and the joined address must not double the slash.
  expect(getSafeORAutarkoLogo({ isDealer: true, autarko: true, isSold: true })).toEqual({
    uri: `${settings.APP_API_URL}sold.png`,
  });
  // With no flags the inspected tier applies; its configured logo is an svg, so the built-in one
  // is used.
  expect(getSafeORAutarkoLogo()).toBe(AppIcons.IC_AUTARKO_AR);
  expect(getSafeORAutarkoLogo({ autarko: true })).toBe(AppIcons.IC_AUTARKO_AR);
});

test('badges have an order, and zero down payment is switched off', () => {
  const badges = ['negotiable', 'zeroDownPayment', 'priceDropped'].map((type) => ({ type }));
  expect(sortBadgesArray(badges).map(({ type }) => type)).toEqual([
    'zeroDownPayment',
    'priceDropped',
    'negotiable',
  ]);
  expect(checkBadgeIsActiveOnAppSide('zero_downpayment')).toBeUndefined();
  expect([0, 1, 2, 3].map(getBadgeIndex)).toEqual([0, 2, 3, undefined]);
});

// Status 6 is both sold and new, since sold means anything but 8. A missing status becomes NaN,
// which counts as sold but not as new.
test.each([
  ['8', false, false],
  ['6', true, true],
  [11, true, false],
  [undefined, true, false],
])('status %p: sold %p, new %p', (status, isSold, isNew) => {
  expect(isSoldForDeepLinkAndNotification(status)).toBe(isSold);
  expect(isNewForDeepLinkAndNotification(status)).toBe(isNew);
});

test("the buyer's records on a car", () => {
  runAs({ config: { main_image_server: 'https://img', detail_screen_images_dimensions: { w: 3, h: 2 } } });
  const appointment = { date: '5 Jan', time: '9 am', image: 'a.jpg' };

  // The offer is passed first, yet the appointment has to come out first.
  const entries = userFeedbackDataParse({ price_offer: { price: 1 }, appointment });
  expect(entries.map(({ itemType }) => itemType)).toEqual(['appointment', 'offer']);
  // No record gives an empty list, so callers can map over the result.
  expect(userFeedbackDataParse(null)).toEqual([]);
  expect(upcomingAppointmentDataParsing(appointment)).toMatchObject({
    dateTime: '5 Jan 9 am',
    imagePath: { uri: 'https://img/a.jpg?w=3&h=2' },
  });
});
