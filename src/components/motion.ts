import { useEffect, useState } from 'react';
import { Animated, Easing, LayoutAnimation } from 'react-native';
import { system } from '@/platform/device/system';

/** The browser has no native driver and warns when it is asked for one. */
export const useNativeDriver = !system.isBrowser;

export const animateNextLayout = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);

export function glide(value: Animated.Value, toValue: number, duration: number) {
  return Animated.timing(value, { toValue, duration, easing: Easing.out(Easing.cubic), useNativeDriver });
}

/**
 * For what slides in and out: `progress` runs between 0 (away) and 1 (in place), and `isShown` lasts
 * until the way out is complete. A change of mind on the way turns round where it is.
 */
export function usePresence(isWanted: boolean, enterMs: number, leaveMs = enterMs) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isShown, setShown] = useState(isWanted);
  if (isWanted && !isShown) setShown(true);

  useEffect(() => {
    if (!isShown) return;
    const slide = isWanted ? glide(progress, 1, enterMs) : glide(progress, 0, leaveMs);
    slide.start(({ finished }) => {
      if (finished && !isWanted) setShown(false);
    });
    return () => slide.stop();
  }, [isWanted, isShown, progress, enterMs, leaveMs]);

  return { progress, isShown };
}
