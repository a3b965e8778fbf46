export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const startOfDay = (time: number) => time - (time % DAY);

/** By this machine's clock, as the app reads it. In the Gulf a year begins hours before it does in UTC. */
export const currentYear = () => new Date().getFullYear();

export const unixSeconds = (time: number) => Math.floor(time / 1000);
