/*
 * Starts the player directly; the view that the browser needs is not used.
 */
import type { playVideo as inBrowser } from './play-video';

export const playVideo: typeof inBrowser = (player) => player.play();
