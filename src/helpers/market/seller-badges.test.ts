/*
 * Checks the limits at which a car's deal level, price-drop percentage and negotiable offer
 * change, with flags and prices given both as numbers and as text.
 */
import { dealBadge, earnsNegotiableOffer, getDealLabel, getPriceDropPercent } from './seller-badges';

test('of several deal flags the best counts', () => {
  const flags = [
    { great_price: 1, fair_price: 1 },
    { great_price: '0', good_price: '1' },
    { fair_price: 1 },
    undefined,
  ];
  // With no flag set the last level remains, so even a missing record reads as level 4.
  expect(flags.map(getDealLabel)).toEqual([1, 2, 3, 4].map((level) => `price_guidance_${level}`));
});

// The level is one more than the count of bounds the price exceeds: 45 exceeds only 40, which
// gives level 2. A bound of 0 is dropped and the later levels move up, so 51 gets level 3 there.
test.each([
  [{ good_min: 40, fair_min: 45, max: 50 }, [39, 40, 45, 50, 51], [1, 1, 2, 3, 4]],
  [{ good_min: 40, fair_min: 0, max: 50 }, [40, 50, 51], [1, 2, 3]],
  [{}, [40], [undefined]],
])('under the guidance %j the prices %j have the levels %j', (guidance, prices, levels) => {
  expect(prices.map((price) => dealBadge(price, guidance))).toEqual(
    levels.map((level) => level && `price_guidance_${level}`),
  );
});

test('half a percent of a drop goes up, and without an old price there is none', () => {
  // (40,000 − 39,800) × 100 / 40,000 is exactly 0.5, which Math.round takes up to 1.
  expect([getPriceDropPercent(40_000, '39800'), getPriceDropPercent(0, 39_800)]).toEqual([1, undefined]);
});

test.each([
  [{ status: 'inactive', active_before: 0 }, '90000', true],
  [{ status: 'inactive', active_before: 0 }, 90_500, false],
  [{ status: 'inactive', active_before: true }, 90_000, false],
  [{ status: 'active' }, 90_000, false],
  [undefined, 90_000, false],
])('the negotiable badge %j and a last price of %s', (negotiable, lastPrice, isOffered) => {
  expect(earnsNegotiableOffer({ badges: { negotiable }, negotiablePrice: 90_000 }, lastPrice)).toBe(
    isOffered,
  );
});
