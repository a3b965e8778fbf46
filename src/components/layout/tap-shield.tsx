import { useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTimeout } from '@/helpers/use-timeout';

/**
 * The second half of a double tap is not meant for what the first has brought under the finger. So whatever is new
 * there takes no touch at first: shields lie over each tab's screens and in each overlay, and all rise together.
 */
const DOUBLE_TAP_MS = 400;

const shields = new Set<() => void>();
let isUp = false;
let lowering: ReturnType<typeof setTimeout>;

function setUp(next: boolean) {
  isUp = next;
  for (const redraw of shields) redraw();
}

/** For a screen that scrolls by itself after a tap. */
export function raiseTapShields() {
  clearTimeout(lowering);
  lowering = setTimeout(() => setUp(false), DOUBLE_TAP_MS);
  setUp(true);
}

function subscribe(redraw: () => void) {
  shields.add(redraw);
  return () => void shields.delete(redraw);
}

/** Raises them when this is first shown, when it changes, and when it goes. */
export function useTapShields(shown?: unknown) {
  useLayoutEffect(() => {
    raiseTapShields();
    return raiseTapShields;
  }, [shown]);
}

/** Raises them when one of these has gone, and the next has moved into its place. */
export function useTapShieldsOnLoss(keys: readonly unknown[]) {
  const drawn = useRef(keys);
  useLayoutEffect(() => {
    if (drawn.current.some((key) => !keys.includes(key))) raiseTapShields();
    drawn.current = keys;
  });
}

export function TapShield() {
  return useSyncExternalStore(subscribe, () => isUp) && <Cover />;
}

/** For a bar that stays while screens change, and is new only when it comes itself. */
export function ArrivalShield() {
  const [isNew, setNew] = useState(true);
  useTimeout(() => setNew(false), DOUBLE_TAP_MS);
  return isNew && <Cover />;
}

const Cover = () => (
  <View
    aria-hidden
    testID="tap-shield"
    collapsable={false}
    // A field in use keeps the keyboard.
    onPointerDown={(event) => event.preventDefault()}
    style={styles.cover}
  />
);

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1 } });
