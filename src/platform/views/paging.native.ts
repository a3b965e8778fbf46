import { I18nManager, type NativeScrollEvent, type ScrollViewProps, type ViewStyle } from 'react-native';

export const pagerProps: ScrollViewProps = {
  pagingEnabled: true,
  disableIntervalMomentum: true,
  decelerationRate: 'fast',
};

export const offsetFromStart = (distance: number, overflow: number) =>
  I18nManager.isRTL ? overflow - distance : distance;

export const pageStyle: ViewStyle = {};

/** From right to left the phones still count offsets from the left edge, where the last page is. */
export function getPageInView({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
  const offset = I18nManager.isRTL
    ? contentSize.width - layoutMeasurement.width - contentOffset.x
    : contentOffset.x;
  return Math.round(offset / layoutMeasurement.width);
}
