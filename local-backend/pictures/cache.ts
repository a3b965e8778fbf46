export const MEGABYTE = 2 ** 20;

/** Makes each thing once, even for callers who come while it is being made; drops the least used over `limit` bytes. */
export function createCache(limit: number) {
  const entries = new Map<string, { bytes: Promise<Buffer>; size: number }>();
  let total = 0;

  function trim() {
    for (const [key, { size }] of entries) {
      if (total <= limit) return;
      if (size > 0) entries.delete(key);
      total -= size;
    }
  }

  return (key: string, make: () => Promise<Buffer>) => {
    const known = entries.get(key);
    const entry = known ?? { bytes: make(), size: 0 };
    entries.delete(key);
    entries.set(key, entry);
    if (!known) {
      entry.bytes.then(
        ({ length }) => {
          entry.size = length;
          total += length;
          trim();
        },
        () => entries.delete(key),
      );
    }
    return entry.bytes;
  };
}
