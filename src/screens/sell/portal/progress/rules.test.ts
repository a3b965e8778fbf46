/*
 * Pins down the pure rules behind the progress list: when completed steps fold, what counts as a
 * booking, and where the review starts.
 */
import { runAs } from '@test/run-as';
import type { WorkflowStep } from '@/network/operations/pre-publishing-data';
import { bookingOf, firstUnfinishedStep, shownSteps } from './rules';

/**
 * Six steps titled a to f, so that a row of titles can be compared as one short string.
 */
const workflow = [...'abcdef'].map((title): WorkflowStep => ({ title, state: 'default' }));

// One completed step is not folded; three become a single row in place of a, b and c.
test.each([
  [1, false, 'a b c d e f'],
  [3, false, '3 steps completed d e f'],
  [3, true, 'a b c d e f'],
])('with %p completed, unfolded %p, the rows are %p', (completed, isUnfolded, titles) => {
  expect(
    shownSteps(workflow, completed, isUnfolded)
      .map(({ title }) => title)
      .join(' '),
  ).toBe(titles);
});

// The config is set before bookingOf runs because the fee's VAT suffix depends on it. The first
// row has no paid field and still counts as paid; only the text 'false' makes it unpaid.
test("only the booking's row with a day shows the booking, and whether its fee is paid", () => {
  runAs({ config: { vat_enable: '1' } });
  const row: WorkflowStep = { title: 'Schedule inspection & pay fee', state: 'success', date: '2026-01-05' };

  expect(bookingOf(row, 1399)).toMatchObject({
    day: 'Monday, January 05',
    fee: 'AED\u00a01,399 + VAT',
    isPaid: true,
  });
  expect(bookingOf({ ...row, paid: 'false' }, 1399)).toMatchObject({
    fee: 'AED\u00a01,399 + VAT',
    isPaid: false,
  });
  expect(bookingOf({ ...row, date: 'false' })).toBeUndefined();
  expect(bookingOf({ ...row, title: 'Inspection' })).toBeUndefined();
});

// Each of the first three rows turns off one flag, and the last leaves nothing unfinished.
test.each([
  [false, true, true, 'CarPhotosPrePublishing'],
  [true, false, true, 'ServiceHistory'],
  [true, true, false, 'ServiceContract'],
  [true, true, true, 'TestDriveAvailabilityScreen'],
])(
  'photos %p, history %p, contract %p: the review begins with %s',
  (inspectionApproved, serviceHistoryVerified, serviceContractVerified, route) => {
    expect(firstUnfinishedStep({ inspectionApproved, serviceHistoryVerified, serviceContractVerified })).toBe(
      route,
    );
  },
);
