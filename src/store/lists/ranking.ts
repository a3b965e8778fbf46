import type { CarId } from './car-id';

/** A car that the buyer opened, with those of its similar cars that may be recommended. */
export type SimilarEntry = { pId: CarId; similar: CarId[] };

/** How often a car comes up as similar, how early in those lists, and how long ago: the last two as means. */
export type Score = { count: number; position: number; recency: number };
export type Tally = Record<string, Score>;

/** The entries come newest first. A car that is left out keeps the ones behind it in their places. */
export function createRecommendedAdsObj(entries: readonly SimilarEntry[], leftOut: readonly CarId[]): Tally {
  const skipped = new Set(leftOut.map(String));
  const opened = entries.map(({ pId }) => String(pId));
  const sums = new Map<string, Score>();

  for (const [pId, similar] of new Map(entries.map((entry) => [String(entry.pId), entry.similar]))) {
    const recency = opened.indexOf(pId);
    for (const [position, id] of similar.map(String).entries()) {
      if (skipped.has(id)) continue;
      const sum = sums.get(id) ?? { count: 0, position: 0, recency: 0 };
      sums.set(id, {
        count: sum.count + 1,
        position: sum.position + position,
        recency: sum.recency + recency,
      });
    }
  }

  return Object.fromEntries(
    [...sums].map(([id, { count, position, recency }]) => [
      id,
      { count, position: position / count, recency: recency / count },
    ]),
  );
}

export const createRecommendedList = (tally: Tally) =>
  Object.entries(tally)
    .map(([parent, score]) => ({ parent, ...score }))
    .sort(
      (a, b) =>
        b.count - a.count ||
        a.position - b.position ||
        a.recency - b.recency ||
        Number(a.parent) - Number(b.parent),
    );
