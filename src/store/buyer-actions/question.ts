import { AnalyticEventsManager } from '@/analytics/analytic-events-manager';
import { translate } from '@/config/translate';
import type { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import type { InquiryEventParams } from '@/helpers/market/buyer-records';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import type { EnquiryInfo, EnquiryReply } from '@/network/operations/buyer-actions';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import type { ApiResponse } from '@/network/wire';
import type { QuestionData } from '@/search/car/buyer-action-params';
import type { KnownCar } from '@/search/car/known-car';
import type { TestDriveData } from '@/search/car/test-drive-data';
import { StateStore } from '../state-store';
import { forSameSession } from '../user/same-person';
import { keepCarInSight } from './interest';

/** A buyer's question about a car: one of their own, or one that the assistant could not answer. */
export type Question = InquiryEventParams<QuestionData, KnownCar, SimilarCarEntry>;

type Origin = (typeof AppConstants)['ASK_QUESTION_FLOW' | 'CAR_GPT_INQUIRY_FLOW'];
type Contact = Pick<EnquiryInfo, 'name' | 'email' | 'phone'>;

async function send(origin: Origin, params: Question, enquiry: EnquiryInfo) {
  const response = await forSameSession(ApiService.sharedInstance.bookTestDrive(enquiry));
  AnalyticEventsManager.sharedInstance.fireEvents({ origin, params, response });
  return response;
}

/** Sends the question under the contact that was typed into the sign-in form. */
export const sendQuestion = (origin: Origin, question: Question & Contact) =>
  send(origin, question, question);

export function sendQuestionAsUser(origin: Origin, question: Question) {
  const { source: _source, eventID: _eventID, ...enquiry } = question;
  const { name, email, phone } = StateStore.getState().authReducer.authUserObject;
  return send(origin, question, { ...enquiry, name, email, phone });
}

/** What the buyer is told of a test drive or a question that the backend has taken. */
export const confirmationOf = (
  reply: ApiResponse<EnquiryReply>,
  car: Partial<Pick<TestDriveData, 'callBackSuccessMsg'>>,
) => reply.data?.t_message || car.callBackSuccessMsg || translate('bj_success_text_1');

/** What follows once the backend has taken a question of the buyer's own. Gives what the buyer is told. */
export function finishQuestion({ carID, algoliaData, data }: Question, reply: ApiResponse<EnquiryReply>) {
  keepCarInSight(carID, algoliaData);
  return confirmationOf(reply, data);
}

export function showQuestionSuccess(
  { paymentMode, similarCars, data }: Pick<Question, 'paymentMode' | 'similarCars' | 'data'>,
  callBackSuccessMsg: string,
) {
  NavigationService.navigate(appScreens.test_drive_success, {
    paymentMode,
    similarCars,
    data,
    callBackSuccessMsg,
    callingScreen: 'AskAQuestion',
  });
}
