import { useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { clamp } from '@/helpers/numbers';
import { system } from '@/platform/device/system';
import { nextHeaderOffset } from './rules';

/** Of the list's height. */
const END_THRESHOLD = 0.01;

/** Moves the header with the list, and asks for more when a fling has carried the list to its end. */
export function useListScroll(loadMore: () => void) {
  const [headerOffset] = useState(() => new Animated.Value(0));
  const scroll = useRef({ y: 0, headerOffset: 0, isAtEnd: false, isFlung: false }).current;

  function loadIfDue() {
    if (!scroll.isAtEnd || !scroll.isFlung) return;
    scroll.isFlung = false;
    loadMore();
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const overflow = Math.max(contentSize.height - layoutMeasurement.height, 0);
    // An iPhone's bounce beyond either end is no scrolling.
    const y = clamp(contentOffset.y, 0, overflow);

    scroll.headerOffset = Math.min(nextHeaderOffset(scroll.headerOffset, y - scroll.y), y);
    headerOffset.setValue(scroll.headerOffset);
    // The browser tells of no flings, so every way down counts as one.
    if (system.isBrowser) scroll.isFlung = y > scroll.y;
    scroll.y = y;
    scroll.isAtEnd = overflow - y <= END_THRESHOLD * layoutMeasurement.height;
    loadIfDue();
  }

  // A list that stands at its end may not move at all.
  function onMomentumScrollBegin() {
    scroll.isFlung = true;
    loadIfDue();
  }

  return { headerOffset, onScroll, onMomentumScrollBegin };
}
