/*
 * Holds the two sets of card measures, from which the strip, its cards and its spacer take their
 * sizes.
 */
import { AppTheme } from '@/constants/app-theme';

/** The screen that shows the strip; absent on Home. */
export type CarouselSource = 'detail' | 'listing';

const { colors, styleConstants, tempConstant, typography } = AppTheme;

const WIDE = {
  width: 200,
  gap: 16,
  inset: 15,
  frame: { borderRadius: 12, boxShadow: `0 2px 8px ${tempConstant.blackWithTenOpacity}` },
  photo: { height: 119, borderTopStartRadius: 12, borderTopEndRadius: 12 },
  heart: { size: 32, iconSize: 20 },
  padding: 12,
  fontSize: typography.md,
};

const COMPACT = {
  width: 160,
  gap: 13,
  inset: 16,
  frame: {
    borderRadius: 8,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
    boxShadow: `0 2px 6px ${tempConstant.blackWithFiveOpacity}`,
  },
  photo: { height: 100, borderTopStartRadius: 7, borderTopEndRadius: 7 },
  heart: { size: 28, iconSize: 16 },
  padding: 8,
  fontSize: typography.sm,
};

/**
 * Both named sources share the compact set. `width` and `gap` also go into the count of cards in
 * view and the spacer's width, so a card has to be drawn exactly that wide.
 */
export const variantFor = (source: CarouselSource | undefined) => (source ? COMPACT : WIDE);
