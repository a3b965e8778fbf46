import type { GestureResponderEvent } from 'react-native';

/** When and where a finger was lifted, on the clock and the page of all touches. */
export type Touch = { at: number; x: number; y: number };

/** A key's press, or a screen reader's, has no touch. */
export function touchOf(event: GestureResponderEvent): Touch | undefined {
  // A press arrives as the browser's click, which counts the taps it was made of, or as the key's own event.
  const { type, detail }: { type?: string; detail?: number } = event;
  const isTouch = type === 'click' ? detail !== 0 : type !== 'keyup';
  if (!isTouch) return undefined;
  // A click has its place itself, the end of a touch has it only in what changed.
  const { pageX, pageY } = event.nativeEvent.changedTouches?.[0] ?? event.nativeEvent;
  return { at: event.timeStamp, x: pageX, y: pageY };
}
