import { StyleSheet } from 'react-native';
import { AppTheme } from '@/constants/app-theme';

const { colors, styleConstants, tempConstant } = AppTheme;

const CARD_RADIUS = 12;
/** For what lies against the inside of the card's border. */
export const INNER_RADIUS = CARD_RADIUS - styleConstants.border_width;

export const SOLD_COLOR = colors.gray_700;

export const cellStyles = StyleSheet.create({
  card: {
    marginHorizontal: styleConstants.universal_margin,
    marginBottom: 12,
    borderRadius: CARD_RADIUS,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
    backgroundColor: colors.white,
    boxShadow: `0 2px 8px ${tempConstant.blackWithFiveOpacity}`,
  },
  /** Lies over a photo, and holds the tags and the heart along its foot. */
  photoMarks: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  soldText: { color: SOLD_COLOR },
});
