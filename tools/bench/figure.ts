/** One row of the table. */
export type Figure = {
  name: string;
  unit: 'ms' | 'kB' | '%';
  value: number;
  limit: number;
  /** What the same work takes with no app around it, or another figure to compare with. */
  reference?: { of: string; value: number };
};

export const percentile = (values: number[], share: number) =>
  values.toSorted((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? Number.NaN;
