/*
 * Loads a car's ready-made questions into the store and moves them to the asked list as the buyer
 * taps them. Gaining focus starts a load, which ends at once if the record is already about this
 * car; otherwise the record is reset, the reply filtered, and the result written only if no later
 * load has begun. The hook shows the record's lists only while its id matches the car, so another
 * car's questions never appear. Only the typing flag is local to the screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { logCarGPTEvents } from '@/analytics/car-gpt-events';
import { CarInfoManager } from '@/analytics/car-info-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { createLatest } from '@/helpers/latest';
import { useTimeout } from '@/helpers/use-timeout';
import { ApiService } from '@/network/api-service';
import type { BuyerQuestion } from '@/network/operations/buyer-actions';
import { getAppVersion } from '@/network/request-values';
import type { QuestionParams } from '@/search/car/buyer-action-params';
import { initializeBuyerInquiryData, setBuyerInquiryData } from '@/store/action-creators';
import { makeFavorite } from '@/store/buyer-actions/interest';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { BuyerInquiryData } from '@/store/slices/detail';
import type { AppThunk } from '@/store/state-store';
import { moveToAsked, readQuestions } from './rules';

const TYPING_MS = 2000;

// Not the screen's own: a reply is kept after the screen has closed, until another inquiry is opened.
const latestLoad = createLatest();

/**
 * Ids are compared as text, so 12 and '12' are the same car. A record without an id matches no
 * numeric one.
 */
const isAbout = (record: BuyerInquiryData, inspectionId: number) =>
  String(record.inspectionId) === String(inspectionId);

/** A failed load leaves the record without a car, so that the next opening asks again. */
const loadQuestions =
  (inspectionId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Coming back to a car that is already loaded stops here, which is what keeps its asked
    // questions.
    if (isAbout(getState().detailReducer.buyerInquiry, inspectionId)) return;
    // Taken before the request goes out, so that a later load can mark this one as overtaken.
    const isCurrent = latestLoad.begin();
    dispatch(initializeBuyerInquiryData());

    const loaded = await ApiService.sharedInstance
      .fetchBuyerInquiryQuestions(inspectionId, getAppVersion())
      .then(
        (reply) => {
          const questions = readQuestions(reply?.data?.questions);
          // An empty list counts as a failure: no inspectionId is stored with it, so retry and the
          // next focus get past the check above.
          if (questions.length === 0) return { error: 'no_quick_questions' };
          return { inspectionId, questions, totalQuestions: questions.length };
        },
        () => ({ error: 'generic_error_message' }),
      );
    // The slow reply for one car must not overwrite the record of a car opened after it.
    if (isCurrent()) dispatch(setBuyerInquiryData({ ...loaded, loading: false }));
  };

/** The ready-made questions of a car, and those that were asked. They outlive the screen. */
export function useQuickQuestions({ data: { inspectionID, carID }, algoliaData }: QuestionParams) {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => state.detailReducer.buyerInquiry);
  const [isTyping, setTyping] = useState(false);
  // The store has room for one inquiry, so its record may still be about the previous car.
  const isLoaded = isAbout(record, inspectionID);

  // The promise is discarded because a focus effect may return only a cleanup function. The
  // callback stays the same between renders, otherwise the effect would run again after each one.
  const load = useCallback(() => void dispatch(loadQuestions(inspectionID)), [dispatch, inspectionID]);
  useFocusEffect(load);

  // Runs only while the flag is set, and clears it after two seconds.
  useTimeout(() => setTyping(false), TYPING_MS, isTyping);

  function onQuestionAsk(question: BuyerQuestion, position: number) {
    logQuestionAsked(question);
    ApiService.sharedInstance.getBuyerLogInquiredEvent(question.question, inspectionID, carID);
    // The answer came with the question, so the chat can grow without waiting for a request.
    dispatch(setBuyerInquiryData(moveToAsked(record, question)));
    setTyping(true);
    // The record here is still the one from before the move. With three questions, positions 0 and
    // 1 reach makeFavorite and position 2, the last, does not.
    if (position < record.questions.length - 1) makeFavorite(algoliaData.carID, algoliaData);
  }

  // Loading is derived from the record: neither loaded for this car nor failed. A stored error
  // therefore ends the loading state without any flag of its own.
  return {
    isLoading: !isLoaded && !record.error,
    /** A text key. */
    error: record.error,
    retry: load,
    asked: isLoaded ? record.asked : [],
    questions: isLoaded ? record.questions : [],
    isTyping,
    onQuestionAsk,
  };
}

/**
 * The text sent is the untranslated question, whichever language the buyer reads.
 */
function logQuestionAsked({ question }: BuyerQuestion) {
  const car = CarInfoManager.sharedInstance.getCarInfo();
  logCarGPTEvents(MoEngageEventNames.MoE_FAQ_TAPPED, car);
  logCarGPTEvents(MoEngageEventNames.MoE_CAR_ENGAGEMENT, car);
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.QUESTION_ASKED, {
    Name: 'question',
    Value: question,
  });
}
