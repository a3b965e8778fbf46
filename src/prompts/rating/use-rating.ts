/*
 * Runs the rating flow as a small state machine whose step tells the dialog what to draw. An
 * opener checks the clause against the stored counter and shows the stars; the rating then leads
 * to feedback, to a map review or to the store. What outlives the session is in storage: the time
 * of the last showing, the counters and a done flag that stops automatic asking. The component's
 * state holds just the step and whether a clause opened it.
 */
import { useState } from 'react';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { FirebaseManager } from '@/config/firebase-manager';
import type { RateClause } from '@/config/remote-config';
import { AppConstants } from '@/constants/app-constants';
import { composefeedbackEmail, getStoreUrl } from '@/helpers/device-actions';
import { isAndroid } from '@/helpers/system';
import { canOpenURL, openURL } from '@/platform/device/other-apps/open-url';
import { NONE, storage } from '@/platform/device/storage';
import { requestStoreReview } from '@/platform/services/store-review';
import { settings } from '@/platform/settings';
import { readCounter, resetCounters } from './rating-counters';
import { isHighRating, isPopupDue } from './rules';

type Step = 'stars' | 'feedback' | 'thanks';

const { RATE_APP_DIALOG_SHOWN_TIME, RATE_APP_DONE } = AppConstants;

/**
 * Read at each use, so config values that arrive after mounting are respected.
 */
const config = () => FirebaseManager.sharedInstance.remoteConfig;
const log = (event: string) => AnalyticsManager.sharedInstance.logFirebaseEvent(event);
const markShown = () => storage.set(RATE_APP_DIALOG_SHOWN_TIME, String(Date.now()));
const rateAppDoneCallback = () => storage.set(RATE_APP_DONE, 'true');

export function useRating() {
  const [step, setStep] = useState<Step>();
  const [autoTriggered, setAutoTriggered] = useState(false);
  const close = () => setStep(undefined);

  // An opening by hand is marked as shown too, so from then on the clauses follow their factor
  // instead of their start.
  function show(byClause: boolean) {
    log(Events.RATING_POPUP_SHOWN);
    setAutoTriggered(byClause);
    setStep('stars');
    markShown();
  }

  async function openDialogIfClauseMeet(clause: RateClause | undefined, counterKey: string) {
    if (!clause || !(await isDue(clause, counterKey))) return;
    // Restarting the counters here makes the next round count from this showing, whatever the user
    // answers.
    resetCounters();
    show(true);
  }

  // One to three stars stay inside the app and go to the feedback step; four and five leave for a
  // public review.
  async function handleRating(stars: number) {
    if (!isHighRating(stars)) {
      log(Events.RATED_LOW_CUSTOM_POPUP);
      return setStep('feedback');
    }
    close();
    log(Events.RATED_FROM_CUSTOM_POPUP);
    // A false result means the map was not drawn or cannot be opened, and the flow falls through
    // to the store.
    if (isAndroid() && (await openedMapReview())) return;
    if (isAndroid()) log(Events.PLAY_STORE_REVIEW_OPENED);
    await goForRating();
  }

  async function goForRating() {
    // Stored before the review is requested, so the automatic asking ends even if the request
    // returns false and no thanks are shown.
    await rateAppDoneCallback();
    if (await requestStoreReview(getStoreUrl())) setStep('thanks');
  }

  return {
    step,
    autoTriggered,
    close,
    handleRating,
    openers: {
      // Goes past the clause, the remote switch and the done flag, and leaves the counters alone.
      openDialog: () => show(false),
      openIfFavoriteClauseMeet: () =>
        openDialogIfClauseMeet(config().rate_clause_for_favourite, AppConstants.FAVORITES_COUNT),
      openIfTestDriveClauseMeet: () =>
        openDialogIfClauseMeet(config().rate_clause_for_test_drive, AppConstants.TEST_DRIVE_REQUEST_COUNT),
      openIfAdViewClauseMeet: () =>
        openDialogIfClauseMeet(config().rate_clause_for_ad_view, AppConstants.AD_DETAIL_VIEWS_COUNT),
    },
    decline() {
      log(Events.NO_THANKS_OPT_RATING);
      resetCounters();
      markShown();
      close();
    },
    giveFeedback() {
      log(Events.RATING_FEEDBACK_GIVEN);
      close();
      composefeedbackEmail();
      // Feedback ends the asking just when a clause opened the dialog. Closing changes the step
      // and not autoTriggered, so the flag still describes this opening.
      if (autoTriggered) rateAppDoneCallback();
    },
    skipFeedback() {
      log(Events.RATING_NO_FEEDBACK_NOW);
      close();
    },
    neverAskAgain() {
      log(Events.NEVER_SHOW_AGAIN_FROM_FEEDBACK_DIALOG);
      close();
      rateAppDoneCallback();
    },
  };
}

/**
 * The switch and the done flag come first, so the counter is not read when the answer is already
 * no. Reading it waits for queued writes, so a heart added just before the call is included.
 */
async function isDue(clause: RateClause, counterKey: string) {
  if (!config().app_rate_popup_enabled || (await storage.get(RATE_APP_DONE)) === 'true') return false;
  const wasShownBefore = (await storage.get(RATE_APP_DIALOG_SHOWN_TIME)) !== NONE;
  return isPopupDue(clause, await readCounter(counterKey), wasShownBefore);
}

/** A share of the happy users reviews us on the map instead of in the store. */
async function openedMapReview() {
  // The draw is a whole number from 1 to 100. A split of 30 is met by draws 1 to 30, hence 30 in
  // 100; a missing split becomes NaN, fails the comparison and sends everyone to the store.
  const draw = Math.floor(Math.random() * 100) + 1;
  const isDrawn = Number(config().google_reviews_split) >= draw;
  if (!isDrawn || !(await canOpenURL(settings.MAP_REVIEW_URL))) return false;
  log(Events.GOOGLE_REVIEW_OPENED);
  await openURL(settings.MAP_REVIEW_URL);
  return true;
}
