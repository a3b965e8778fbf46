/*
 * Derives the rows of the "sell your car" progress list from the state of one ad's creation. Each
 * row function reads a few flags and picks one of the helpers, which fix the row's state and
 * whether it is open. Nothing is stored: the list is worked out afresh on each call.
 */
import type { WorkflowStep } from '../../src/network/operations/pre-publishing-data.ts';
import type { Creation } from '../selling/ad.ts';
import { longDate, NO_BREAK_SPACE } from '../wording.ts';

type Words = Omit<WorkflowStep, 'state' | 'expanded' | 'desc'> & { desc: string };

/**
 * The blanks come before the spread, so a row may replace them; `state`, `expanded` and the
 * wrapped `desc` come after it and cannot be overridden. `expanded` is sent as the text 'true' or
 * 'false'.
 */
const step = (state: WorkflowStep['state'], isOpen: boolean, words: Words): WorkflowStep => ({
  duration: '',
  actionButton: '',
  ...words,
  desc: `<p>${words.desc}</p>`,
  state,
  expanded: String(isOpen),
});

const minutes = (count: number) => `(${count}${NO_BREAK_SPACE}min)`;

const done = (words: Words) => step('success', false, words);
/** A tap does not open such a row, so it comes open. */
const due = (words: Words) => step('warning', true, words);
const ahead = (words: Words) => step('default', false, words);

const request = done({ title: 'Tell us about your car', desc: 'We have received your request.' });

function setUp({ isSetUp }: Creation) {
  const title = 'Complete your set-up';
  if (isSetUp) return done({ title, desc: 'We know how to reach you.' });
  const desc = 'Check your contact details, and choose a password for your portal.';
  return due({ title, duration: minutes(1), desc, actionButton: 'complete_setup' });
}

function booking({ booking: booked, isPaid }: Creation) {
  // With nothing booked, the date is the text 'false' and the time is empty. Payment alone
  // completes the row: a booked but unpaid visit stays due.
  const row = {
    title: 'Schedule inspection & pay fee',
    date: booked?.date ?? 'false',
    time: booked?.time ?? '',
    paid: String(isPaid),
  };
  if (isPaid) return done({ ...row, desc: 'Your inspection fee is paid.' });
  const desc = 'Choose when and where our inspector should come.';
  return due({ ...row, duration: minutes(2), desc, actionButton: 'schedule_ins' });
}

function inspection({ booking: booked, isPaid, isInspected }: Creation) {
  const title = 'Have your car inspected';
  if (isInspected) return done({ title, desc: 'Your report is ready. You will see it in the review.' });

  const row = { title, duration: minutes(45), desc: 'We check your car and photograph it, where it stands.' };
  // Payment without a booking also waits here, as the lines below read the booking's time and
  // date.
  if (!isPaid || !booked) return ahead(row);
  // A line may break at a hyphen.
  const time = booked.time.replace('-', 'to').replaceAll(' ', NO_BREAK_SPACE);
  // The date must be one that `Date.parse` understands, as the formatter throws a RangeError on an
  // invalid time.
  const desc = `Our inspector comes on ${longDate(Date.parse(booked.date), 'en')}, ${time}.`;
  // Open but not a warning: the visit is arranged, and the button only offers to change it.
  return step('default', true, { ...row, desc, actionButton: 'call_reschedule' });
}

function review({ isInspected }: Creation) {
  const row = {
    title: 'Review your ad',
    duration: minutes(5),
    desc: 'Add your photos and papers, say when buyers may come, and publish.',
  };
  // This row is never marked completed, so `successSteps` reaches 4 at most.
  return isInspected ? due({ ...row, actionButton: 'review_ad_one' }) : ahead(row);
}

/** The five steps to a published ad, the completed ones first. In English, as the app's own words there. */
export function workflowOf(creation: Creation) {
  // With the fee paid but the set-up still due and no inspection yet, the order becomes request,
  // booking, set-up, inspection, review, and `successSteps` is 2.
  const steps = [request, ...[setUp, booking, inspection, review].map((stepOf) => stepOf(creation))];
  const completed = steps.filter(({ state }) => state === 'success');
  return {
    workflow: [...completed, ...steps.filter((each) => !completed.includes(each))],
    successSteps: completed.length,
    workflowLastText: 'We answer the buyers, attend the test drives and see to the paperwork.',
  };
}
