/*
 * Checks the loan rules with cars of a set age and price. Each region case calls `runAs` before
 * the rule, since the rules ask for the region when they run.
 */
import { runAs } from '@test/run-as';
import { getFirstLoan, getLastDownPayment, getTotalPayable } from './rules';

/**
 * Counting back from today keeps the cars' ages, and so their longest periods, the same every
 * year.
 */
const thisYear = new Date().getFullYear();
const search = { downPayment: 30, loanPeriodYears: 4, interestRate: 3.5 };

test.each([
  ['uae', 2, true, true, [20, 4]],
  ['uae', 2, false, true, [30, 4]],
  ['uae', 2, false, false, [20, 5]],
  ['uae', 7, true, true, [20, 3]],
  ['ksa', 2, true, false, [0, 5]],
] as const)(
  '%s, %d years old, zero down %s, in range %s: starts at %j',
  (region, age, zeroDown, isInRange, start) => {
    runAs({ region });
    const loan = getFirstLoan({ salePrice: 100_000, year: thisYear - age, zeroDown }, search, isInRange);
    expect([loan.downPayment, loan.loanPeriodYears]).toEqual(start);
  },
);

// At 19,950 the largest down payment is -50, which rounds down to -1 step; the extra step makes it
// 0. At 20,000 the same sum gives one step, 0.1.
test.each([
  ['uae', 100_000, 80.1],
  ['uae', 45_750, 25.8],
  ['uae', 20_000, 0.1],
  ['uae', 19_950, 0],
  ['ksa', 15_000, 2.2],
] as const)('%s, at %d the down payment ends at %d thousand', (region, price, last) => {
  runAs({ region });
  expect(getLastDownPayment(price)).toBe(last);
});

test('the total is the price and flat interest on what is financed', () => {
  expect(getTotalPayable(100_000, { downPayment: 20, loanPeriodYears: 5, interestRate: 3.5 })).toBe(114_000);
});
