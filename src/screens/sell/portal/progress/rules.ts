/*
 * Holds the decisions behind the progress list apart from its drawing: the percentage, the rows to
 * show, the button labels, the booking details and the screen where the review goes on. The
 * functions keep no state of their own.
 */
import { appScreens } from '@/constants/app-screens';
import { beforeVat, formatPrice } from '@/helpers/amounts';
import { formatDate } from '@/helpers/dates';
import type { ReviewAndPublishSection, WorkflowStep } from '@/network/operations/pre-publishing-data';
import type { Numeric } from '@/network/wire';

export type ShownStep = Omit<WorkflowStep, 'state'> & { state: WorkflowStep['state'] | 'multi-success' };
export type StepAction = WorkflowStep['actionButton'];

const STEPS = 5;
const BOOKING_TITLE = 'Schedule inspection & pay fee';

/**
 * Three steps give 3 * 100 / 5 = 60; six would give 120 and are held at 100.
 */
export const percentOf = (successSteps: number) => Math.min((successSteps * 100) / STEPS, 100);

/** Two or more completed steps are folded into one row, until that is tapped. */
export function shownSteps(workflow: WorkflowStep[], successSteps: number, isUnfolded: boolean): ShownStep[] {
  // Counts from the front, so the completed steps must come first in workflow. With 3 of 6 done,
  // the result is '3 steps completed' followed by the last three steps.
  if (successSteps <= 1 || isUnfolded) return workflow;
  return [
    { title: `${successSteps} steps completed`, state: 'multi-success' },
    ...workflow.slice(successSteps),
  ];
}

/**
 * Actions without a wording of their own, such as 'review_ad_one', use the step's title as the
 * label.
 */
export function actionLabelOf({ actionButton, title }: ShownStep) {
  if (actionButton === 'call_reschedule') return 'Call to reschedule';
  return actionButton === 'schedule_ins' ? 'Schedule Inspection' : title;
}

/** What the booking's row shows instead of its description, once there is a day. */
export function bookingOf({ title, date, time = '', paid }: ShownStep, adminFee?: Numeric) {
  // The row is recognised by its exact title, so a change of wording there would bring the plain
  // description back. A missing day can also arrive as the text 'false', which is truthy and needs
  // its own check.
  if (title !== BOOKING_TITLE || !date || date === 'false') return undefined;
  return {
    day: formatDate(date),
    time,
    isPaid: paid !== 'false',
    fee: beforeVat(formatPrice(adminFee, 'en'), 'en'),
  };
}

/**
 * The order of the checks is the order of the review: with photos approved and both history and
 * contract open, history comes first. Missing details count as nothing done and lead to the
 * photos.
 */
export function firstUnfinishedStep(details: ReviewAndPublishSection['otherDetails']) {
  if (!details?.inspectionApproved) return appScreens.car_photos_pre_publishing;
  if (!details.serviceHistoryVerified) return appScreens.service_history;
  return details.serviceContractVerified
    ? appScreens.test_drive_availability_screen
    : appScreens.service_contract;
}
