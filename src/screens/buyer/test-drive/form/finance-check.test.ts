import { checkForFinanceAvailability } from './finance-check';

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
