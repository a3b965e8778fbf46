export const PRICE_STEP = 500;

/** That share of the price, to the nearest step. */
export const shareInSteps = (price: number, share: number) =>
  PRICE_STEP * Math.round((price * share) / PRICE_STEP);
