import { useRef, useState } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { layoutDirection } from '@/platform/device/layout-direction';
import { useIsMeant } from '../buttons/double-tap';
import { THUMB_SIZE } from './custom-slider-marker';
import { moveThumb, type Scale } from './scale';

type ThumbOptions = {
  scale: Scale;
  values: readonly number[];
  length: number;
  allowOverlap: boolean;
  onValuesChange?: (values: number[]) => void;
  onValuesChangeFinish?: (values: number[]) => void;
};

type Touch = {
  pageX: number;
  pageY: number;
  /** Where it came down, from the track's start. */
  at: number;
  /** The thumbs then, and now. */
  from: readonly number[];
  values: number[];
  isOnThumb: boolean;
  thumb?: number;
};

const GRAB_DISTANCE = 24;
const DRAG_DISTANCE = 3;
const SCROLL_DISTANCE = 10;

// A finger on its way up or down the page has not come for the slider.
const isScrolling = ({ nativeEvent }: GestureResponderEvent, { pageX, pageY }: Touch) =>
  Math.abs(nativeEvent.pageY - pageY) > Math.max(Math.abs(nativeEvent.pageX - pageX), SCROLL_DISTANCE);

/** A thumb follows a drag that starts on it, jumps to a tap beside it, and steps by key. */
export function useThumbs({ scale, values, length, allowOverlap, ...on }: ThumbOptions) {
  const touch = useRef<Touch>(undefined);
  const isMeant = useIsMeant();
  // While a thumb is held the finger decides, even if the owner is slow to follow.
  const [dragged, setDragged] = useState<readonly number[]>();

  const travel = length - THUMB_SIZE;
  const centreOf = (value: number) => THUMB_SIZE / 2 + scale.fractionOf(value) * travel;
  const stopAt = (place: number) => scale.stopAt((place - THUMB_SIZE / 2) / travel);
  const movedBy = (event: GestureResponderEvent, { pageX }: Touch) =>
    (event.nativeEvent.pageX - pageX) * (layoutDirection.isRTL ? -1 : 1);

  // Of two thumbs that cover each other, the one that can go the finger's way.
  function chooseThumb({ from: [lower, upper], at }: Touch, direction: number) {
    if (lower === undefined || upper === undefined) return 0;
    const [start, end] = [centreOf(lower), centreOf(upper)];
    if (direction !== 0 && end - start < THUMB_SIZE / 2) return direction < 0 ? 0 : 1;
    return at < (start + end) / 2 ? 0 : 1;
  }

  function jump(thumb: number, stop: number) {
    const next = moveThumb(scale, values, thumb, stop, allowOverlap);
    if (next[thumb] === values[thumb]) return;
    on.onValuesChange?.(next);
    on.onValuesChangeFinish?.(next);
  }

  function letGo() {
    const ended = touch.current;
    touch.current = undefined;
    setDragged(undefined);
    if (ended?.thumb !== undefined) on.onValuesChangeFinish?.(ended.values);
  }

  const touchHandlers: ViewProps = {
    onStartShouldSetResponder: () => true,
    onResponderGrant: ({ nativeEvent: { pageX, pageY, locationX } }) => {
      const at = layoutDirection.isRTL ? length - locationX : locationX;
      const isOnThumb = values.some((value) => Math.abs(centreOf(value) - at) <= GRAB_DISTANCE);
      touch.current = { pageX, pageY, at, from: values, values: [...values], isOnThumb };
      // True keeps a phone's scroll view from taking the touch over.
      return isOnThumb;
    },
    onResponderMove: (event) => {
      const held = touch.current;
      if (!held?.isOnThumb) return;
      const distance = movedBy(event, held);
      if (held.thumb === undefined && (Math.abs(distance) < DRAG_DISTANCE || isScrolling(event, held)))
        return;
      held.thumb ??= chooseThumb(held, distance);
      const stop = stopAt(centreOf(held.from[held.thumb] ?? 0) + distance);
      const next = moveThumb(scale, held.values, held.thumb, stop, allowOverlap);
      if (next[held.thumb] === held.values[held.thumb]) return;
      held.values = next;
      setDragged(next);
      on.onValuesChange?.(next);
    },
    onResponderRelease: (event) => {
      const held = touch.current;
      if (held && !held.isOnThumb && !isScrolling(event, held) && isMeant(event)) {
        jump(chooseThumb(held, 0), stopAt(held.at + movedBy(event, held)));
      }
      letGo();
    },
    onResponderTerminationRequest: () => touch.current?.thumb === undefined,
    onResponderTerminate: letGo,
  };

  const stepBy = (thumb: number, stops: number) => jump(thumb, scale.stopOf(values[thumb] ?? 0) + stops);

  return { shown: dragged ?? values, centreOf, touchHandlers, stepBy };
}
