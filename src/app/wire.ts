/** Fills the holders through which lower rooms reach upper ones. */
export function wire() {}
