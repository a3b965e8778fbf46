/*
 * Pins the figures that finance-check gives the test-drive form. One table fixes when a buyer
 * falls short and what down payment closes the gap; the other fixes which down payment and loan
 * period the instalment is worked out with.
 */
import { runAs } from '@test/run-as';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { TestDriveParams } from '@/search/car/buyer-action-params';
import { checkForFinanceAvailability, loanFor } from './finance-check';

/**
 * At 1500 a month over 5 years the loan covers 1500 * 60 / 1.175 = 76,595, so 23,404 is missing,
 * which is raised to 23,500.
 */
const loan = { salePrice: 100_000, carEMI: 1667, years: 5 };

test.each([
  ['never took the questionnaire', '', true, undefined],
  ['failed it', '', false, { isEligible: false }],
  ['may pay more than the instalment', 1668, true, undefined],
  ['may pay exactly the instalment', 1667, true, { isEligible: true, maxEMI: 1667, downPayment: 14_900 }],
  ['may pay less', 1500, true, { isEligible: true, maxEMI: 1500, downPayment: 23_500 }],
])('a buyer who %s', (_, maxEMI, eligibleForFinance, shortfall) => {
  expect(checkForFinanceAvailability({ maxEMI, eligibleForFinance }, loan)).toEqual(shortfall);
});

// The number is the car's age, turned into a year counted from today. In the searched row `years`
// drops to 4, while the instalment still runs over the longest period.
test.each([
  ['the usual down payment, as on its page', 3, {}, undefined, { carEMI: 1567, years: 5 }],
  ['the one chosen in the calculator', 3, {}, 40, { carEMI: 1175, years: 5 }],
  [
    'the one that the buyer searches with',
    3,
    { downPayment: 30, loanPeriodYears: 4 },
    undefined,
    { carEMI: 1371, years: 4 },
  ],
  [
    'the usual one, if that search cannot pay for the car',
    8,
    { downPayment: 30 },
    undefined,
    { carEMI: 3567, years: 2 },
  ],
])('the instalment reckons with %s', (_, age, searched, selectedDownPayment, loan) => {
  runAs();
  const search = AlgoliaManager.sharedInstance;
  search.initializeDefaultValuesFromRemoteConfig();
  Object.assign(search, searched);
  const car = { salePrice: 100_000, year: new Date().getFullYear() - age, selectedDownPayment };
  expect(loanFor(car as TestDriveParams['data'])).toEqual({ salePrice: 100_000, ...loan });
});
