/*
 * Holds the state of the question form and takes a question from the field to the backend or to
 * the login screen. `onSubmitHandling` first tests the text against the configured pattern; a
 * match opens the prompt, from which the buyer submits after all or turns to an offer. Both ways
 * of submitting meet in `onSubmit`, which refuses a blank text, runs the request at once for a
 * signed-in buyer, and otherwise hands it to the login screen. `sent` goes along on both paths,
 * with the means to forget the draft.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { getEventsParameters } from '@/helpers/market/buyer-records';
import { NavigationService } from '@/navigation/navigation-service';
import { useRequestFailure } from '@/prompts/app-update/use-request-failure';
import {
  finishQuestion,
  type Question,
  sendQuestionAsUser,
  showQuestionSuccess,
} from '@/store/buyer-actions/question';
import { forgetSent, useUnsent } from '@/store/unsent';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import { useSimilarCars } from '../parts/use-similar-cars';
import type { OwnQuestionParams } from './params';
import { readsLikeAnOffer } from './rules';

const log = (event: string, params?: object) =>
  AnalyticsManager.sharedInstance.logFirebaseEvent(event, params);

export function useOwnQuestion({ data, algoliaData, source, eventID, goToOfferScreen }: OwnQuestionParams) {
  // Bears the car's id, so a text typed for one car does not turn up in the form of another.
  const entryName = `question ${data.carID}`;
  const [question, setQuestion] = useUnsent(entryName, '');
  const [questionError, setQuestionError] = useState(false);
  const [makeOfferModal, setMakeOfferModal] = useState(false);
  // A ref, read at the moment of use: a submit made before the list arrives sends an empty one,
  // yet the success screen can still get the full list.
  const similarCars = useSimilarCars(data.inspectionID);
  const { report, updatePrompt } = useRequestFailure();
  // `holds` has the text trimmed, as it is sent; `forget` passes it untrimmed, as the draft was
  // stored.
  const sent = { holds: [question.trim()], forget: () => forgetSent(entryName, question) };
  const change = useChange(changeOf(AppConstants.ASK_QUESTION_FLOW, data.carID), {
    ...sent,
    onDone: (message) =>
      showQuestionSuccess({ data, paymentMode: '', similarCars: similarCars.current }, message),
    onFailed: report,
  });

  // A rejected send skips `finishQuestion` and rejects the whole promise, which leaves the failure
  // to `change`.
  async function handleLoggedInSubmission(params: Question) {
    const reply = await sendQuestionAsUser(AppConstants.ASK_QUESTION_FLOW, params);
    return finishQuestion(params, reply);
  }

  function onSubmit() {
    // Text of spaces only counts as empty. The check stands here, not in `onSubmitHandling`, so it
    // covers a submit from the prompt too.
    if (!question.trim()) return setQuestionError(true);
    const params = getEventsParameters({
      data,
      algoliaData,
      question: question.trim(),
      sourceScreen: source,
      eventID,
      paymentMode: '',
      similarCars: similarCars.current,
    });
    if (AuthenticationManager.sharedInstance.isUserLoggedIn())
      return change.run(() => handleLoggedInSubmission(params));
    // Nothing is sent from here for a signed-out buyer: the finished request travels as
    // `apiParams`, and `change` is not started.
    NavigationService.navigate(appScreens.login_screen, {
      login_otp_category: 'CATEGORY_INQUIRY',
      screenOrigin: AppConstants.ASK_QUESTION_FLOW,
      apiParams: params,
      sent,
    });
  }

  return {
    question,
    questionError,
    loading: change.isBusy,
    makeOfferModal,
    updatePrompt,

    onChangeText(text: string) {
      setQuestion(text);
      // The error goes with the first visible character and returns as soon as the field is blank
      // again, without waiting for a submit.
      setQuestionError(!text.trim());
    },

    onSubmitHandling() {
      Keyboard.dismiss();
      log(Events.INQUIRY_SUBMIT_BUTTON_CLICKED);
      const pattern = FirebaseManager.sharedInstance.remoteConfig.regex_make_offer;
      // Without a usable pattern nothing matches, so a configuration that is missing or broken
      // never holds a question back.
      if (!readsLikeAnOffer(question, pattern)) return onSubmit();
      log(Events.INQUIRY_OFFER_PROMPT_SHOWN, { inquiry: question });
      setMakeOfferModal(true);
    },

    submitFromPrompt() {
      setMakeOfferModal(false);
      log(Events.INQUIRY_SUBMIT_BUTTON_FROM_PROMPT);
      // Goes to `onSubmit` directly; through `onSubmitHandling` the same text would match again
      // and reopen the prompt.
      onSubmit();
    },

    // Leaves the draft alone: turning to an offer does not forget the typed question.
    makeOfferHandling() {
      log(Events.MAKE_OFFER_BUTTON_INQUIRY_PROMPT, { inquiry: question });
      setMakeOfferModal(false);
      goToOfferScreen();
    },
  };
}
