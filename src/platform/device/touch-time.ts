import type { GestureResponderEvent } from 'react-native';

/** When the finger was lifted, on the clock of all touches. A key's press, or a screen reader's, has no touch. */
export function touchTime(event: GestureResponderEvent): number | undefined {
  // A press arrives as the browser's click, which counts the taps it was made of, or as the key's own event.
  const { type, detail }: { type?: string; detail?: number } = event;
  const isTouch = type === 'click' ? detail !== 0 : type !== 'keyup';
  return isTouch ? event.timeStamp : undefined;
}
