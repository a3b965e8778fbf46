/*
 * Places a car's prices on a spectrum in percent and decides which price cuts are deep enough to
 * matter. The ends of the spectrum come from the dealer's offer and the highest price alone, and
 * every position is measured between them, so two positions compare only when both were worked out
 * from the same pair. The remaining functions compare plain amounts and keep no state.
 */
import type { Numeric } from '@/config/remote-config';

const SPECTRUM_MARGIN = 5 / 24;

/** In points of the spectrum: any closer, and two labels overlap. */
const LABEL_DISTANCE = 10;

/** The two ends of the price spectrum, a margin beyond the dealer's offer and the highest price. */
export function getAdvertisingPriceRanges(maxPrice: number, dealerOffer: number): [number, number] {
  const margin = (maxPrice - dealerOffer) * SPECTRUM_MARGIN;
  const toThousands = (amount: number) => Math.round(amount / 1000) * 1000;
  // The difference is negative while the margin is smaller than the offer, and Math.abs turns it
  // into the offer less the margin: 2,500 − 48,000 becomes 45,500, rounded to 46,000.
  return [toThousands(Math.abs(margin - dealerOffer)), toThousands(maxPrice + margin)];
}

export function getDealerOfferPC(maxPrice: number, dealerOffer: number) {
  return positionOnSpectrum(dealerOffer, maxPrice, dealerOffer);
}

export function getMaxPricerPC(maxPrice: number, dealerOffer: number) {
  return positionOnSpectrum(maxPrice, maxPrice, dealerOffer);
}

export function getFairValuePC(fairValue: number, maxPrice: number, dealerOffer: number) {
  return positionOnSpectrum(fairValue, maxPrice, dealerOffer);
}

export function shouldShowSpectrumSlider(
  dealerOffer?: number | null,
  fairValue?: number | null,
  maxPrice?: number | null,
) {
  // A 0 counts as missing, just like null.
  if (!dealerOffer || !fairValue || !maxPrice) return false;
  return dealerOffer <= fairValue && fairValue <= maxPrice;
}

export function shouldShowSpectrumLabel(fairValue: number, dealerOffer: number, maxPrice: number) {
  const fair = getFairValuePC(fairValue, maxPrice, dealerOffer);
  // A fair value outside the two prices makes one of these distances negative, so it counts as
  // crowded too.
  const isCrowded =
    fair - getDealerOfferPC(maxPrice, dealerOffer) <= LABEL_DISTANCE ||
    getMaxPricerPC(maxPrice, dealerOffer) - fair <= LABEL_DISTANCE;
  return !isCrowded;
}

/** True for a cut so deep that the seller is asked to confirm it. */
export function checkPriceExceededTolerancePercentage(change: {
  updatedPrice: Numeric;
  totalPrice: Numeric;
  tolerancePercentage: Numeric | undefined;
}) {
  // A missing value becomes NaN, which makes the comparison below false, so without a tolerance
  // nothing needs confirming.
  const read = (value: Numeric | undefined) => Number.parseFloat(String(value));
  const total = read(change.totalPrice);
  return total - (read(change.tolerancePercentage) / 100) * total >= read(change.updatedPrice);
}

export function isDroppedPriceBadgeQualify(
  newPrice: number,
  highestPrice?: number | null,
  droppedRange?: number | null,
) {
  // A range of 0 must stop here, or a price equal to the highest would count as dropped.
  if (!highestPrice || !droppedRange) return false;
  return highestPrice - newPrice >= droppedRange;
}

export function getRecommendedReducedPriceForBadges(dealerOffer: number | null | undefined, price: number) {
  return dealerOffer ? Math.min(1.1 * dealerOffer, 0.9 * price) : 0.9 * price;
}

function positionOnSpectrum(value: number, maxPrice: number, dealerOffer: number) {
  const [lower, upper] = getAdvertisingPriceRanges(maxPrice, dealerOffer);
  // The result is not clamped: between 46,000 and 63,000, a value of 45,000 gives about −5.9.
  return ((value - lower) / (upper - lower)) * 100;
}
