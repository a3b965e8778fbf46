import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useLayoutEffect, useMemo, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { type Touch, touchOf } from '@/platform/device/touch';
import { userActs } from '@/platform/device/user-acts';

/**
 * The second half of a double tap is not meant for what the first has brought under the finger. So a press does not
 * count when it follows another this soon and this close, and what it hits has come in between.
 */
const DOUBLE_TAP_MS = 300;
const FINGER_WIDTH = 44;

// Only one that counted is remembered, or the third of three quick taps would get through.
let lastPress: (Touch & { acts: number }) | undefined;

/** What the user had done when something last changed under the finger. */
let changedAfter = 0;

const isDoubleTap = (one: Touch, other: Touch) =>
  other.at - one.at < DOUBLE_TAP_MS && Math.hypot(other.x - one.x, other.y - one.y) < FINGER_WIDTH;

/** For what takes a touch by itself, as a text field does. */
export function notePress(event: GestureResponderEvent) {
  userActs.note();
  const touch = touchOf(event);
  if (touch) lastPress = { ...touch, acts: userActs.count() };
}

/** For a screen that comes to the front, or scrolls by itself. */
export function noteScreenChange() {
  changedAfter = userActs.count();
}

/** For what covers the app: says when it comes, goes or takes its next step. */
export function useOverlayChange(step?: unknown) {
  useLayoutEffect(() => {
    noteScreenChange();
    return noteScreenChange;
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

/** Tells whether a press was meant for the control that asks. */
export function useIsMeant() {
  const content = useContext(Content);
  const broughtAfter = useMemo(userActs.count, [content]);

  return (event: GestureResponderEvent) => {
    const touch = touchOf(event);
    const cameAfter = Math.max(broughtAfter, changedAfter);
    if (touch && lastPress && cameAfter >= lastPress.acts && isDoubleTap(lastPress, touch)) return false;
    notePress(event);
    return true;
  };
}
