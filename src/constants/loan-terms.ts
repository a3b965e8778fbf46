/** A loan has to end before the car is this old. */
export const LOAN_ENDS_AT_AGE = 10;
export const LONGEST_LOAN_YEARS = 5;

/** What banks lend for. The down payment is a share of the price. */
export const LOAN_TERMS = {
  uae: { oldestAge: 9, lowestPrice: 27_000, usualDownPayment: 0.2 },
  ksa: { oldestAge: 4, lowestPrice: 0, usualDownPayment: 0 },
};
