import type { NativeScrollEvent } from 'react-native';

/** Of the page that was last asked for. */
export type ResultsStatus = 'loading' | 'ready' | 'failed';

/** More is asked for when the end is this share of the visible length away. */
export const END_THRESHOLD = 0.7;

/** Enough to tell a person scrolling on from a list coming to rest. */
const SCROLL_ON_DISTANCE = 40;

type Scroll = Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>;

/** Whether the user has scrolled down from the offset `from`, and is now near the end. */
export function hasScrolledOn(from: number, { contentOffset, contentSize, layoutMeasurement }: Scroll) {
  const remaining = contentSize.height - layoutMeasurement.height - contentOffset.y;
  return (
    contentOffset.y - from >= SCROLL_ON_DISTANCE && remaining <= layoutMeasurement.height * END_THRESHOLD
  );
}
