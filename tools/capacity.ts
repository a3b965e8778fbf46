import { availableParallelism, totalmem } from 'node:os';

const GIGABYTE = 2 ** 30;
const cores = availableParallelism();
/** For everything that tests run at a time; a laptop keeps as much for the rest. */
const memory = Math.min(totalmem() / 2, 8 * GIGABYTE);

const atOnce = (wanted: number, gigabytesEach: number) =>
  Math.max(1, Math.min(Math.round(wanted), Math.floor(memory / (gigabytesEach * GIGABYTE))));

/** Phones in the browser, each with a backend. They wait for two thirds of their time. */
export const BROWSER_PHONES = atOnce(1.5 * cores, 0.65);

/** Jest workers that each run a phone's whole app, again and again. */
export const NATIVE_PHONES = atOnce(0.75 * cores, 1.5);
