/*
 * Holds the pure decisions of the rating flow, free of storage and config.
 */
import type { RateClause } from '@/config/remote-config';

/**
 * With start 2 and factor 5, the first dialog is due at any count from 2 up, later ones at 5, 10
 * and so on. The check for count > 0 matters because 0 % 5 is also 0.
 */
export function isPopupDue({ start, factor }: RateClause, count: number, wasShownBefore: boolean) {
  return wasShownBefore ? count > 0 && count % factor === 0 : count >= start;
}

export const isHighRating = (stars: number) => stars >= 4;
