/*
 * Gives a press's time and place, or undefined without a timestamp.
 */
import type { touchOf as inBrowser } from './touch';

export const touchOf: typeof inBrowser = ({ nativeEvent: { timestamp, pageX, pageY } }) =>
  timestamp === undefined ? undefined : { at: timestamp, x: pageX, y: pageY };
