export type Latest = {
  /** Begins a request, which replaces all earlier ones. The result tells whether it is still the newest. */
  begin(): () => boolean;
  /** Goes along with the newest request, such as a further page of it, without replacing it. */
  join(): () => boolean;
  /** Drops whatever is under way. */
  cancel(): void;
};

/** A reply belongs to what asked for it: ask `isCurrent()` after each wait, and drop the reply if not. */
export function createLatest(): Latest {
  let newest = 0;
  const join = () => {
    const mine = newest;
    return () => mine === newest;
  };
  return {
    join,
    begin() {
      newest++;
      return join();
    },
    cancel() {
      newest++;
    },
  };
}
