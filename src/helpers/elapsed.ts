/** How long ago a stored time was. One in the future is from a clock that was wrong, and lies back for ever. */
export function elapsedSince(time: number, now = Date.now()) {
  return time > now ? Number.POSITIVE_INFINITY : now - time;
}
