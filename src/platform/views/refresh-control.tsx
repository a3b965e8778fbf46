/*
 * Gives the browser a pull-to-refresh. A hook follows touch and mouse on a frame around the
 * scroller and returns the damped distance, which moves and fades in a spinner. On release the
 * control compares that distance with the threshold and asks for a refresh, unless one is already
 * running.
 */
import { cloneElement, type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type RefreshControlProps,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';

/**
 * Compared with the damped distance: at a resistance of 0.5 a finger must travel 128 pixels to
 * reach 64.
 */
const THRESHOLD = 64;
const SPINNER_SIZE = 36;
const RESISTANCE = 0.5;

/** How far a finger or the mouse has pulled the scroller inside `frame` down from its top. */
function usePull(onRelease: (distance: number) => void) {
  const frame = useRef<ViewInstance>(null);
  const [distance, setDistance] = useState(0);
  const release = useEffectEvent(onRelease);

  useEffect(() => {
    // In the browser the view's ref is the DOM element itself, which the listeners need.
    const element = frame.current as unknown as HTMLElement | null;
    if (!element?.addEventListener) return;
    let start: { x: number; y: number } | undefined;
    // Kept beside the state because the listeners are attached once and would see only the first
    // render's `distance`.
    let pulled = 0;

    const pointOf = (event: TouchEvent | MouseEvent) => {
      const { clientX = 0, clientY = 0 } = ('touches' in event ? event.touches[0] : event) ?? {};
      return { x: clientX, y: clientY };
    };
    const begin = (event: TouchEvent | MouseEvent) => {
      pulled = 0;
      // A pull counts only if it begins with the scroller at its very top; otherwise `move` and
      // `end` ignore the gesture. The scroller must therefore stay the frame's first child.
      start = element.firstElementChild?.scrollTop === 0 ? pointOf(event) : undefined;
    };
    const move = (event: TouchEvent | MouseEvent) => {
      if (!start) return;
      const { x, y } = pointOf(event);
      // Judged only until the pull has begun. A move of 10 across and 4 down gives the gesture up
      // until the next touch; once `pulled` is above 0, drifting sideways no longer ends it. The
      // distance stops growing at 80, after 160 pixels of travel.
      const isSideways = pulled === 0 && Math.abs(x - start.x) > Math.abs(y - start.y);
      if (isSideways) start = undefined;
      else pulled = Math.min(Math.max(y - start.y, 0) * RESISTANCE, THRESHOLD * 1.25);
      setDistance(pulled);
    };
    const end = () => {
      // Every mouse release in the window arrives here, and only one that ends a tracked pull may
      // count.
      if (start) release(pulled);
      start = undefined;
      setDistance(0);
    };

    const listening = new AbortController();
    // Passive, as no handler prevents the default, so the browser need not hold back scrolling;
    // the signal removes all the listeners at once.
    const options = { signal: listening.signal, passive: true };
    element.addEventListener('touchstart', begin, options);
    element.addEventListener('mousedown', begin, options);
    // On the window, so that a drag is still followed and ended when the mouse leaves the frame.
    for (const name of ['touchmove', 'mousemove'] as const) window.addEventListener(name, move, options);
    for (const name of ['touchend', 'touchcancel', 'mouseup']) window.addEventListener(name, end, options);
    return () => listening.abort();
  }, []);

  return { frame, distance };
}

/** Pulling down to refresh. The browser's scroll view hands itself in as the child. */
export function RefreshControl(props: RefreshControlProps) {
  const { refreshing, onRefresh, tintColor, progressViewOffset = 0, style, children } = props;
  const { frame, distance } = usePull((pulled) => {
    if (pulled >= THRESHOLD && !refreshing) onRefresh?.();
  });
  // While refreshing the spinner rests at the threshold, fully opaque. During a pull it follows:
  // at 32 it is half opaque.
  const offset = refreshing ? THRESHOLD : distance;
  const scroller = children as ReactElement<{ style: unknown }> | undefined;

  return (
    <View ref={frame} style={[style, styles.frame]}>
      {scroller && cloneElement(scroller, { style: [scroller.props.style, styles.scroller] })}
      {offset > 0 && (
        <View
          style={[
            styles.spinner,
            { opacity: offset / THRESHOLD, transform: [{ translateY: progressViewOffset + offset }] },
          ]}
        >
          <ActivityIndicator color={tintColor} animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // The frame has taken over the scroller's place and spacing.
  scroller: { margin: 0, padding: 0 },
  spinner: {
    position: 'absolute',
    top: -SPINNER_SIZE,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SPINNER_SIZE,
    height: SPINNER_SIZE,
    borderRadius: SPINNER_SIZE / 2,
    backgroundColor: 'white',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
});
