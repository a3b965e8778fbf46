import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { hasScrolledOn } from './rules';

/** The list reports its end only once while the user stays there, so a failed page needs its own signal. */
export function useRetryOnScroll(hasFailed: boolean, retry: () => void) {
  const from = useRef(0);

  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.y;
    from.current = hasFailed ? Math.min(from.current, offset) : offset;
    if (hasFailed && hasScrolledOn(from.current, nativeEvent)) retry();
  };
}
