/*
 * Holds the look of each tier and the name it is logged under, and swaps in a grey gradient for a
 * sold car while the rest stays that of its tier.
 */
import { AppTheme } from '@/constants/app-theme';
import type { Tier } from '@/search/tier';

const { colors } = AppTheme;

/**
 * Kept constant so that each gradient is typed as exactly two colours and not as a list of any
 * length.
 */
const TIERS = {
  dealer: {
    gradient: [colors.gray_600, colors.gray],
    title: 'dealer_bar_title',
    logoWidth: 70,
    eventType: 'Dealer',
  },
  inspected: {
    gradient: [colors.primary, colors.primary_500],
    title: 'whats_included',
    logoWidth: 97,
    eventType: 'Inspected',
  },
  sellerManaged: {
    gradient: [colors.gray, colors.plain_black],
    title: 'whats_included',
    logoWidth: 97,
    eventType: 'Self-listed',
  },
} as const;

const SOLD_GRADIENT = [colors.gray, colors.medium_gay] as const;

export function getTierLook(tier: Tier, isSold = false) {
  return isSold ? { ...TIERS[tier], gradient: SOLD_GRADIENT } : TIERS[tier];
}
