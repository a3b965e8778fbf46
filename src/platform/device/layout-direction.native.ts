/*
 * Reads and sets the direction through React Native, which applies a change at the next start.
 */
import { I18nManager } from 'react-native';
import type { LayoutDirection } from './layout-direction';

export const layoutDirection: LayoutDirection = {
  isRTL: I18nManager.isRTL,
  rootProps: {},
  forceRTL(isRTL) {
    I18nManager.allowRTL(isRTL);
    I18nManager.forceRTL(isRTL);
  },
};
