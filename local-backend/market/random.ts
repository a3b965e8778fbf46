/** Chance that repeats: the same seed gives the same draws. */
export function createRandom(seed: number) {
  let state = Math.imul(seed, 0x9e3779b1);

  /** From 0 up to, but without, 1. */
  function fraction() {
    // The zero keeps the state a 32-bit integer; the added step is odd, so every state comes up
    // before one repeats.
    state = (state + 0x9e3779b9) | 0;
    let mixed = Math.imul(state ^ (state >>> 16), 0x85ebca6b);
    mixed = Math.imul(mixed ^ (mixed >>> 13), 0xc2b2ae35);
    // The unsigned shift keeps the result from being negative.
    return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
  }

  function pick<Item>(items: readonly Item[], weightOf: (item: Item) => number = () => 1): Item {
    // With weights 3, 5 and 2 and a fraction of 0.5, rest goes from 5 to 2 to -3, which picks the
    // second.
    let rest = fraction() * items.reduce((sum, item) => sum + weightOf(item), 0);
    for (const item of items) {
      rest -= weightOf(item);
      if (rest < 0) return item;
    }
    // Reached when the list is empty or all weights are 0.
    throw new Error('There is nothing to pick from');
  }

  return {
    fraction,
    pick,
    chance: (probability: number) => fraction() < probability,
    between: (low: number, high: number) => low + fraction() * (high - low),
    /** Both ends included. */
    whole: (low: number, high: number) => low + Math.floor(fraction() * (high - low + 1)),
    weighted: <Key extends string>(weights: Partial<Record<Key, number>>) =>
      pick(Object.keys(weights) as Key[], (key) => weights[key] ?? 0),
  };
}

export type Random = ReturnType<typeof createRandom>;
