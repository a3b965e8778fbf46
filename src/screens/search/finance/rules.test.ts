/*
 * Runs both eligibility texts over one table of outcomes, so that the row's label and its hint are
 * checked together for the same user.
 */
import { describeEligibility, getEligibilityHint } from './rules';

// 2500 makes a limit of 2.5 thousand: 2.5 just fits, 2.6 brings the hint.
test.each([
  [true, '', 10, 'Get finance pre-approval', ''],
  [true, 0, 10, 'Get finance pre-approval', ''],
  [true, 2500, 2.5, 'Max EMI you might qualify for: AED\u00a02,500', ''],
  [true, '2500', 2.6, 'Max EMI you might qualify for: AED\u00a02,500', 'You might not qualify'],
  [false, 2500, 1, 'You might be ineligible for finance : (', 'Consider cash instead'],
])(
  'eligible %s with at most %j, looking at %s thousand',
  (eligibleForFinance, maxEMI, highest, row, hint) => {
    expect(describeEligibility({ eligibleForFinance, maxEMI })).toBe(row);
    expect(getEligibilityHint({ eligibleForFinance, maxEMI }, highest)).toBe(hint);
  },
);
