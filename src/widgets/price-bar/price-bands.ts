import { AppTheme } from '@/constants/app-theme';
import { clamp } from '@/helpers/numbers';
import type { PriceSummaryRange } from '@/network/operations/car-detail';
import type { Numeric } from '@/network/wire';

/** Cheapest first, which is the bar's order. */
export const HighlightPrice = {
  great: 'great',
  good: 'good',
  fair: 'fair',
  above: 'above',
  pricey: 'pricey',
} as const;

export type BandKey = keyof typeof HighlightPrice;

export const BAND_KEYS = Object.values(HighlightPrice);

/** For a bar that only explains what its colours mean. */
export const defaultLabels: PriceSummaryRange = {
  great: { title: 'ps_great_price' },
  good: { title: 'ps_good_price' },
  fair: { title: 'ps_fair_price' },
  above: { title: 'ps_above_price' },
  pricey: { title: 'ps_pricey-price' },
};

const { colors } = AppTheme;

/** A band's prices put the pin between `min` and `max`, in percent of the bar's width. */
export const BANDS: Record<BandKey, { color: string; min: number; max: number }> = {
  great: { color: colors.great_badge, min: 2, max: 16 },
  good: { color: colors.good_badge, min: 17, max: 36 },
  fair: { color: colors.fair_badge, min: 37, max: 56 },
  above: { color: colors.above_badge, min: 57, max: 76 },
  pricey: { color: colors.pricey_badge, min: 77, max: 89 },
};

const isBandKey = (key: string): key is BandKey => Object.hasOwn(HighlightPrice, key);

function boundsOf(prices: PriceSummaryRange, key: BandKey) {
  return { lowest: prices[key]?.lowest ?? 0, highest: prices[key]?.highest ?? Number.POSITIVE_INFINITY };
}

/** The band that holds the price, or the outer one that it lies beyond. A price between two bands has none. */
export function findRangeKey(
  prices: PriceSummaryRange | undefined,
  value: Numeric | undefined,
): BandKey | '' {
  const price = Number(value);
  if (!prices || !price) return '';

  const holder = Object.keys(prices)
    .filter(isBandKey)
    .find((key) => {
      const { lowest, highest } = boundsOf(prices, key);
      return prices[key] && lowest <= price && price <= highest;
    });
  if (holder) return holder;
  if (price < boundsOf(prices, 'great').lowest) return 'great';
  return price > boundsOf(prices, 'pricey').highest ? 'pricey' : '';
}

/** Where the pin's start edge stands on the bar. */
export function getPinOffset(
  prices: PriceSummaryRange | undefined,
  value: Numeric | undefined,
): `${number}%` {
  const key = findRangeKey(prices, value);
  if (!prices || !key) return '0%';

  const { lowest, highest } = boundsOf(prices, key);
  const { min, max } = BANDS[key];
  const share = highest > lowest ? (Number(value) - lowest) / (highest - lowest) : 0;
  return `${clamp(min + share * (max - min), BANDS.great.min, BANDS.pricey.max)}%`;
}
