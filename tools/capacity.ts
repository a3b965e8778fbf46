import { availableParallelism, totalmem } from 'node:os';

const GIGABYTE = 2 ** 30;
const cores = availableParallelism();
/** For everything that tests run at a time; a laptop keeps as much for the rest. */
const memory = Math.min(totalmem() / 2, 8 * GIGABYTE);

/** Their share of the memory holds this many at a time, and no more than are wanted. */
const atOnce = (wanted: number, share: number, gigabytesEach: number) =>
  Math.max(1, Math.min(Math.round(wanted), Math.floor((share * memory) / (gigabytesEach * GIGABYTE))));

/** Phones in the browser, which run beside the others. */
export const BROWSER_PHONES = atOnce(cores, 0.35, 0.35);

/** Jest workers that each run a phone's whole app, again and again, with a backend. */
export const NATIVE_PHONES = atOnce(cores / 3, 0.65, 1.7);
