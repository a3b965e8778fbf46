/*
 * Adds the inquiry route and its parameters to the app's route types.
 */
import type { QuestionParams } from '@/search/car/buyer-action-params';

declare module '@/navigation/route-params' {
  interface RouteParams {
    BuyerInquiry: QuestionParams;
  }
}
