/*
 * On a phone no browser competes for touches, so the style is empty.
 */
import type { leaveToBrowser as inBrowser } from './touch-style';

export const leaveToBrowser: typeof inBrowser = () => ({});
