/*
 * Reads the time of a press straight from its native event.
 */
import type { touchTime as inBrowser } from './touch-time';

export const touchTime: typeof inBrowser = ({ nativeEvent }) => nativeEvent.timestamp;
