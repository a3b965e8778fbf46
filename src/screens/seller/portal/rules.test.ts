/*
 * Pins down the portal's rules at their edges: when expiry warns, when a price is too high and
 * what the view event carries.
 */
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { getViewAttributes, isAboveRecommendedPrice, warnsOfExpiry } from './rules';

// Feb 28 at 00:00 is exactly five days before Mar 5 and stays quiet, while an hour later four
// whole days are left and it warns. A past date warns too, an unreadable one does not.
test.each([
  ['Mar 05, 2026', '2026-02-28T01:00', false, true],
  ['Mar 05, 2026', '2026-02-28T00:00', false, false],
  ['Mar 05, 2026', '2026-04-01T00:00', false, true],
  ['Mar 05, 2026', '2026-03-04T00:00', true, false],
  ['soon', '2026-03-04T00:00', false, false],
])(
  'an ad that ends on %s, seen at %s, inspected %s: the warning is %s',
  (adExpiryDate, now, showInspection, warns) => {
    const ad = { adExpiryDate, adDetailsData: { showInspection } } as SellerPortalData;
    expect(warnsOfExpiry(ad, new Date(now).getTime())).toBe(warns);
  },
);

test.each([
  ['120,000', 120_001, true],
  ['120,000', '120000', false],
  [0, 120_000, false],
  [undefined, 120_000, false],
])('against a recommended %j, a price of %j is too high: %s', (showRecommendPrice, price, isAbove) => {
  expect(isAboveRecommendedPrice({ showRecommendPrice, price })).toBe(isAbove);
});

test('the view event names the badges, and a record without any has none', () => {
  // Both good and great are set, one as text and one as a number, and the expected level is the
  // lower one.
  const badges = { good_price: '1', great_price: 1, negotiable: { status: 'active' } } as const;
  expect(getViewAttributes({ carType: 'Vettora', featured_ad: 1, badges })).toEqual({
    ad_type: 'Vettora',
    currently_featured: true,
    price_badge: 'good',
    negotiable: true,
    price_dropped: false,
  });
  expect(getViewAttributes({})).toMatchObject({
    ad_type: '',
    currently_featured: false,
    price_badge: 'none',
  });
});
