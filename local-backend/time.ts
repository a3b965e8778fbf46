export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const startOfDay = (time: number) => time - (time % DAY);

export const yearOf = (time: number) => new Date(time).getUTCFullYear();

export const unixSeconds = (time: number) => Math.floor(time / 1000);
