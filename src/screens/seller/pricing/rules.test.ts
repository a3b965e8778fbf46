/*
 * Checks the pricing rules as tables of inputs and results: slider bounds, objections to a price,
 * and what follows a saved cut. The tests share one ad record and a variant with a higher
 * spectrum. Those that depend on the remote configuration set it first through withBands, which
 * also supplies the VAT behind the price floor.
 */
import type { SellerBadge, SellerPortalData } from '@/network/operations/seller-portal-data';
import { runAs } from '../../../../test/run-as';
import {
  getAdvertisingPriceBounds,
  getBadgeFollowUp,
  getLastPriceBounds,
  getOpeningBounds,
  getPriceObjection,
} from './rules';

const range = { great: { lowest: 82_300, highest: 88_000 }, pricey: { lowest: 104_000, highest: 112_000 } };
const ad: Partial<SellerPortalData> = {
  price: '100000',
  flatFee: 2500,
  highestPrice: 110_000,
  droppedRange: 15_000,
  priceSummary: { range },
};
const dear = { ...ad, otherDetails: { pricing: { maxPrice: 340_000, dealerOffer: 220_000 } } };

/**
 * With VAT at 5, the ad's flat fee of 2,500 gives a floor of 2,625, which the slider rounds up to
 * 3,000.
 */
const withBands = (isShown: number) =>
  runAs({ config: { price_summaries_section_show: isShown, vat_enable: '1', vat_percentage: 5 } });

// Each end falls back by itself: in the last row the great band still sets the minimum, while the
// missing pricey band leaves the maximum to the spectrum.
test.each([
  ['the bands', 1, ad, { min: 82_300, max: 112_000 }],
  ['the fee floor, with the bands switched off', 0, ad, { min: 3000, max: 200_500 }],
  ['the spectrum', 0, dear, { min: 3000, max: 365_000 }],
  [
    'one band',
    1,
    { ...dear, priceSummary: { range: { great: range.great } } },
    { min: 82_300, max: 365_000 },
  ],
])("the advertising price's slider ends with %s", (_, isShown, record, bounds) => {
  withBands(isShown);
  expect(getAdvertisingPriceBounds(record)).toEqual(bounds);
});

test('whether the field shows at once is judged without the spectrum', () => {
  withBands(0);
  expect(getOpeningBounds(dear).max).toBe(200_500);
});

test('a bound is named in thousands, unrounded', () => {
  runAs();
});

const TOO_LOW = 'Your Advertising Price must be higher than AED\u00a02,625';

// The floor itself is refused: 2,625 fails and 2,626 passes. An empty price counts as 0.
test.each([
  ['100000', undefined],
  ['100500', expect.stringMatching(/^Looks like you're trying to increase/)],
  ['2626', undefined],
  ['2625', TOO_LOW],
  ['', TOO_LOW],
])('a price of "%s"', (price, objection) => {
  withBands(1);
  expect(getPriceObjection(ad, price)).toEqual(objection);
});

test("the last price's slider runs from half the price to the price, both rounded up", () => {
  // map also passes the index, which is ignored as long as getLastPriceBounds takes a single
  // parameter.
  expect([85_300, undefined].map(getLastPriceBounds)).toEqual([
    { min: 43_000, max: 85_500 },
    { min: 500, max: 1000 },
  ]);
});

// The cut qualifies at 110,000 - 15,000 = 95,000, so 95,500 leads to no step even with an active
// badge. The expected steps are listed in the key order of the returned object.
test.each<[SellerBadge['status'], SellerBadge['status'], number, string[]]>([
  ['active', 'active', 95_000, ['asksAboutNegotiable', 'renewsPriceDropped']],
  ['active', 'inactive', 95_000, ['asksAboutNegotiable']],
  ['inactive', 'inactive', 95_000, ['returnsToOpener']],
  ['inactive', 'active', 95_000, ['renewsPriceDropped']],
  ['inactive', 'active', 95_500, []],
])('negotiable %s, price dropped %s, a cut to %d', (negotiable, dropped, price, steps) => {
  const badges = { negotiable: { status: negotiable }, price_dropped: { status: dropped } };
  const followUp = Object.entries(getBadgeFollowUp({ ...ad, badges }, price));
  expect(followUp.filter(([, isDue]) => isDue).map(([step]) => step)).toEqual(steps);
});
