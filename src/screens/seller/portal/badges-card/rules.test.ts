/*
 * Checks what a tap on a badge row leads to, which label the row carries and what stands below it.
 */
import { runAs } from '@test/run-as';
import { BadgeType } from '@/helpers/market/seller-badges';
import type { SellerBadge } from '@/network/operations/seller-portal-data';
import { getBadgeLabel, getBadgesBelowText, getBadgeTap } from './rules';

const { deal, negotiable, priceDropped } = BadgeType;
const on: SellerBadge = { status: 'active', active_before: 1 };
const off: SellerBadge = { status: 'inactive' };
/**
 * Puts one state on both badges, so that a single case shows where the two differ. Without a state
 * both entries are undefined, as for a badge never had.
 */
const withBoth = (state?: SellerBadge) => ({ badges: { negotiable: state, price_dropped: state } });

// The label test fakes the clock, which must not leak into the next test.
afterEach(() => jest.useRealTimers());

// A used badge is refused for negotiable even when eligible, while price dropped looks at eligible
// alone. An eligible of '0' counts as no. In the last case the status is missing: the badge is not
// inactive, yet not active either, so a tap does nothing.
test.each([
  [on, 'remove', undefined],
  [off, 'explain', 'explain'],
  [undefined, 'explain', 'explain'],
  [{ ...off, eligible: 1 }, 'offer', 'offer'],
  [{ ...off, eligible: 1, active_before: 1 }, 'refuse', 'offer'],
  [{ ...off, eligible: '0', active_before: 1 }, 'refuse', 'explain'],
  [{ eligible: 1 } as SellerBadge, undefined, undefined],
])('a tap on %j: negotiable %s, price dropped %s', (state, onNegotiable, onPriceDropped) => {
  expect(getBadgeTap(withBoth(state), negotiable)).toBe(onNegotiable);
  expect(getBadgeTap(withBoth(state), priceDropped)).toBe(onPriceDropped);
});

test('only a great price switches the deal row on', () => {
  expect(getBadgeTap({ badges: { great_price: 1 } }, deal)).toBeUndefined();
  expect(getBadgeTap({ badges: { good_price: 1 } }, deal)).toBe('explain');
});

// From 50,000 to 45,000 is a drop of 10 %. An old price equal to the new one gives no drop to
// show, and a missing one gives no percentage at all, hence the two different labels.
test.each([
  ['en', 'uae', on, 50_000, ' 10 % off'],
  ['ar', 'uae', on, 50_000, 'خصم 10%'],
  ['en', 'uae', on, 45_000, 'off'],
  ['en', 'uae', on, undefined, 'Price dropped'],
  ['en', 'uae', off, 50_000, 'Price dropped'],
  ['en', 'ksa', on, 50_000, expect.stringMatching(/^ 10 % KSA Day/)],
  ['en', 'ksa', off, 50_000, 'National Day Discounts'],
] as const)(
  'on 20 September, %s in %s, %j and down from %s reads %j',
  (language, region, state, oldPrice, label) => {
    // Months count from 0, so 8 is September.
    jest.useFakeTimers({ now: new Date(2026, 8, 20) });
    runAs({ language, region });
    expect(getBadgeLabel({ ...withBoth(state), oldPrice, price: 45_000 }, priceDropped)).toEqual(label);
  },
);

test.each([
  [{ ...on, days: 0 }, 'Today is this badge’s last day.'],
  [{ ...on, days: 3 }, 'Badge is active for the next 3 days.'],
  [off, 'Show buyers you’re open to offers'],
])('under %j stands %j', (state, text) => {
  runAs();
  expect(getBadgesBelowText(withBoth(state), negotiable)).toBe(text);
});
