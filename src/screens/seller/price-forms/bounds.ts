/** The two ends of a slider. */
export type Bounds = { min: number; max: number };
