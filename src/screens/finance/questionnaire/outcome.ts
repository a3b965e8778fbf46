/*
 * Carries the questionnaire's result out of the screens. When a run ends, `syncEligibiltyResult`
 * updates the store at once and starts the device write and the upload without waiting for them.
 * When the buyer then accepts a loan, `applyAlgoliaFilter` stores the choice, writes it onto the
 * shared search and asks for the listings to be reloaded, in that order.
 */
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { logData } from '@/helpers/debug-helpers';
import { ApiService } from '@/network/api-service';
import { inBackground } from '@/network/operation';
import { AlgoliaManager } from '@/search/algolia-manager';
import { storeFinanceChoices } from '@/search/finance-preferences';
import { setEligibilityInfo, setReloadListingsFlag } from '@/store/action-creators';
import {
  type FinanceEligibilityData,
  storeEligibility,
  toEligibilityResult,
} from '@/store/finance-eligibility';
import { StateStore } from '@/store/state-store';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { type Answers, type QuestionId, questions } from './questions';
import { listAnswers } from './rules';

type Ending = { question: QuestionId; answers: Answers; maxEMI: number | ''; source: string };

/** The down payment is in thousands. */
export type LoanChoice = { downPayment: number; loanPeriodYears: number; maxEMI: number };

/** Tells the store, the device, analytics and the backend. An empty `maxEMI` is a failure. */
export function syncEligibiltyResult({ question, answers, maxEMI, source }: Ending) {
  // One moment in two units: the device gets whole seconds, the backend milliseconds. For example,
  // 1700000000999 is stored as 1700000000 and sent as it is.
  const now = Date.now();
  // Compared with the empty string and not tested for truth, so a `maxEMI` of 0 would still count
  // as eligible.
  const isEligible = maxEMI !== '';
  const outcome: FinanceEligibilityData = {
    current_time: Math.trunc(now / 1000),
    answers: listAnswers(question, answers),
    isEligible,
    maxEMI,
    q_id: question,
  };
  StateStore.dispatch(setEligibilityInfo({ eligibleForFinance: isEligible, maxEMI }));
  // A failed write is only logged; the store already has the result.
  storeEligibility(outcome).catch((error: unknown) => logData('Could not store the eligibility', error));

  const analytics = AnalyticsManager.sharedInstance;
  if (isEligible) {
    analytics.logFirebaseEvent(Events.AFFORDABILITY_CALCULATOR_COMPLETED, { source, max_emi: maxEMI });
  } else {
    // This is the translation key of the question that ended the run, so it is the same in every
    // language.
    const failure_reason = questions[question].questionText;
    analytics.logFirebaseEvent(Events.AFFORDABILITY_CALCULATOR_FAILED, { source, failure_reason });
  }
  inBackground(sendForSignedIn(outcome, now));
}

/** The device also keeps the number of whoever has logged out: these answers are not theirs. */
async function sendForSignedIn(outcome: FinanceEligibilityData, now: number) {
  const { token, phone, email } = AuthenticationManager.sharedInstance.user;
  if (!token || !phone) return;
  await ApiService.sharedInstance.syncFinanceEligibiltyData({
    answers: outcome.answers,
    user_info: { phone, email },
    result: { ...toEligibilityResult(outcome), current_time: now },
  });
}

/** Replaces the search by one for the cars that this loan can pay for. */
export async function applyAlgoliaFilter({ downPayment, loanPeriodYears, maxEMI }: LoanChoice) {
  const choices = {
    loanPeriodYears,
    downPayment,
    emiSelectedMinValue: 0,
    emiSelectedMaxValue: maxEMI / 1000,
  };
  // Stored as text with three decimals, so 2345 becomes '2.345', while the search gets the number
  // 2.345. If storing fails, the error goes to the caller and the search is left as it was.
  await storeFinanceChoices({ ...choices, emiSelectedMaxValue: choices.emiSelectedMaxValue.toFixed(3) });

  const search = AlgoliaManager.sharedInstance;
  // Clearing comes before the assignment, so that it cannot wipe the loan's values.
  search.clearFilters();
  Object.assign(search, choices, { isFinanceSelected: true, isDownPaymentChosen: true });
  search.addFilters();
  StateStore.dispatch(setReloadListingsFlag(true));
}
