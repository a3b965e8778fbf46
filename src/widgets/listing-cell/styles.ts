import { StyleSheet } from 'react-native';
import { AppTheme } from '@/constants/app-theme';

export const CARD_RADIUS = 12;
/** For what lies against the inside of the card's border. */
export const INNER_RADIUS = CARD_RADIUS - AppTheme.styleConstants.border_width;

export const SOLD_COLOR = AppTheme.tempConstant.kNewSilverColor;

export const cellStyles = StyleSheet.create({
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
