/*
 * Connects the assistant's screen to the conversation kept in the store. Opening it clears the
 * history if that belongs to another car and logs the event; after that, questions, ratings and
 * feedback go out as dispatched actions, and their results come back through the selected
 * messages. Only the flag for revealing answers is local state. A request for a call takes a
 * separate path through useChange, or through the login screen for a guest.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { CapiManager } from '@/analytics/capi-manager';
import { logCarGPTEvents } from '@/analytics/car-gpt-events';
import { CarInfoManager } from '@/analytics/car-info-manager';
import { createFiltersParameterForAlgolia } from '@/analytics/event-parameters';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { AssistantParams } from '@/search/car/buyer-action-params';
import {
  addFeedBackToCarGptMessage,
  addRatingToCarGptMessage,
  describeCallBack,
  initializeCarGptChatHistory,
  postCustomQuestion,
  updateCarGptChatHistory,
} from '@/store/action-creators';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';

/** The conversation about this car. It outlives the screen, until the chat of another car is opened. */
export function useChat({ data, algoliaData, source, eventID }: AssistantParams) {
  const dispatch = useAppDispatch();
  const { inspectionId, questions } = useAppSelector((state) => state.detailReducer.carGptHistory);
  const authToken = useAppSelector((state) => state.authReducer.authUserObject.token);
  // Starts false with each mount and turns true at the first question, which lets the screen tell
  // a conversation that was already there from answers that arrive while it is open.
  const [revealsAnswers, setRevealsAnswers] = useState(false);
  const inspection_id = data.inspectionID;
  const callBack = useChange(changeOf(AppConstants.CAR_GPT_INQUIRY_FLOW, algoliaData.carID), {
    // It stands in the chat.
    onDone() {},
    staysOpen: true,
  });

  // A function rather than a value, so that the payment mode and filters are read when an event is
  // logged and not when the screen rendered.
  const getFirebaseEvents = () => ({
    source,
    listing_mode: AlgoliaManager.sharedInstance.isFinanceSelected ? 'Finance' : 'Cash',
    filters: createFiltersParameterForAlgolia(),
    carID: algoliaData.carID,
  });

  const open = useEffectEvent(() => {
    // Compared as strings, because the ids may differ in type: 123 and '123' are the same car and
    // keep their conversation.
    if (String(inspectionId) !== String(inspection_id)) dispatch(initializeCarGptChatHistory());
    const opened = MoEngageEventNames.MoE_CHAT_OPENED_AI;
    logCarGPTEvents(opened, getFirebaseEvents());
    void CapiManager.trackEvent(opened, { inspectionId: CarInfoManager.sharedInstance.getCarInfo().id });
  });
  // Before the first frame, which must not show another car's conversation.
  useLayoutEffect(() => open(), []);

  return {
    messages: questions,
    revealsAnswers,
    isRequestingCall: callBack.isBusy,

    ask(message: string) {
      // Set before the dispatch, so the flag is already on its way when the new entries reach the
      // store.
      setRevealsAnswers(true);
      const firebaseEventParams = getFirebaseEvents();
      void dispatch(
        updateCarGptChatHistory({ message, authToken, inspection_id, algoliaData, firebaseEventParams }),
      );
    },

    rate: (rating: '0' | '1') => void dispatch(addRatingToCarGptMessage({ inspection_id, rating })),

    sendFeedback: (content: string) => void dispatch(addFeedBackToCarGptMessage({ content })),

    // A logged-in buyer's request runs through callBack, which is what isRequestingCall reports
    // on. A guest goes to the login screen, which gets the request described as apiParams; nothing
    // is dispatched here in that case.
    submitCustomQuestion() {
      const request = { data, algoliaData, sourceScreen: source, eventID };
      if (AuthenticationManager.sharedInstance.isUserLoggedIn())
        return callBack.run(() => dispatch(postCustomQuestion(request)));
      NavigationService.navigate(appScreens.login_screen, {
        login_otp_category: 'CAR_GPT_INQUIRY',
        screenOrigin: AppConstants.CAR_GPT_INQUIRY_FLOW,
        apiParams: describeCallBack(request),
      });
    },
  };
}

export type Chat = ReturnType<typeof useChat>;
