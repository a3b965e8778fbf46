import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useLayoutEffect, useMemo, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { touchTime } from '@/platform/device/touch-time';

/**
 * The second half of a double tap is not meant for what the first has brought under the finger. So a press does not
 * count when it follows another this soon, and what it hits has come in between.
 */
const DOUBLE_TAP_MS = 500;

// Only presses that counted are remembered, or the third of three quick taps would get through.
let presses = 0;
let lastPressAt = Number.NEGATIVE_INFINITY;

/** How many presses had counted when this last changed under the finger. */
const changedAfter = { screens: 0, everything: 0 };

function countPress(at: number) {
  presses += 1;
  lastPressAt = at;
}

/** For what takes a touch by itself, as a text field does. */
export function notePress(event: GestureResponderEvent) {
  const at = touchTime(event);
  if (at !== undefined) countPress(at);
}

/** For a screen that comes to the front, or scrolls by itself. */
export function noteScreenChange() {
  changedAfter.screens = presses;
}

function noteOverlayChange() {
  changedAfter.everything = presses;
}

/** For what covers the app: says when it comes, goes or takes its next step. */
export function useOverlayChange(step?: unknown) {
  useLayoutEffect(() => {
    noteOverlayChange();
    return noteOverlayChange;
  }, [step]);
}

/** For what moves others on its screen, or gives them another meaning, when it comes, changes or goes. */
export function useScreenChange(shown?: unknown) {
  const noteChange = useNoteIfSeen();
  useLayoutEffect(() => {
    noteChange();
    return noteChange;
  }, [shown]);
}

/** For a list in which the next moves into the place of one that has gone. */
export function useScreenChangeOnLoss(keys: readonly unknown[]) {
  const noteChange = useNoteIfSeen();
  const drawn = useRef(keys);
  useLayoutEffect(() => {
    if (drawn.current.some((key) => !keys.includes(key))) noteChange();
    drawn.current = keys;
  });
}

function useNoteIfSeen() {
  const screen = useContext(NavigationContext);
  return () => {
    if (!screen || screen.isFocused()) noteScreenChange();
  };
}

/** What a view shows that is used again for something else. */
export const Content = createContext('');

/** Tells whether a press was meant for the control that asks. What stays while screens change says so. */
export function useIsMeant({ outlastsScreens = false } = {}) {
  const content = useContext(Content);
  const broughtAfter = useMemo(() => presses, [content]);

  return (event: GestureResponderEvent) => {
    const at = touchTime(event);
    if (at === undefined) return true;
    const cameAfter = Math.max(
      broughtAfter,
      changedAfter.everything,
      outlastsScreens ? 0 : changedAfter.screens,
    );
    if (cameAfter === presses && at - lastPressAt < DOUBLE_TAP_MS) return false;
    countPress(at);
    return true;
  };
}
