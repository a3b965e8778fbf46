import { StyleSheet } from 'react-native';
import { AppTheme } from '@/constants/app-theme';

export const CARD_RADIUS = 12;
/** For what lies against the inside of the card's border. */
export const INNER_RADIUS = CARD_RADIUS - AppTheme.styleConstants.border_width;

export const SOLD_COLOR = AppTheme.tempConstant.kNewSilverColor;

export const cellStyles = StyleSheet.create({
  soldText: { color: SOLD_COLOR },
});
