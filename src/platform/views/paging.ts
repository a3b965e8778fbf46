import type { NativeScrollEvent, ScrollViewProps, ViewStyle } from 'react-native';
import { layoutDirection } from '../device/layout-direction';

export const SNAPPING = 'x mandatory';

// React Native's types do not know the browser's snapping.

/** For a horizontal `ScrollView` that turns one page a swipe. */
export const pagerProps = { style: { scrollSnapType: SNAPPING } } as ScrollViewProps;

/** What `scrollTo` takes for a place `distance` from the start of a strip that is `overflow` wider than its frame. */
export const offsetFromStart = (distance: number, _overflow: number) =>
  layoutDirection.isRTL ? -distance : distance;

/** For each of its pages. */
export const pageStyle = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;

/** From right to left the browser counts offsets below zero. */
export function getPageInView({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
  return Math.round(Math.abs(contentOffset.x) / layoutMeasurement.width);
}
