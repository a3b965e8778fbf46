/*
 * Types what the question screen is opened with, and merges it into the shared `RouteParams`.
 */
import type { QuestionParams } from '@/search/car/buyer-action-params';

export type OwnQuestionParams = Pick<QuestionParams, 'data' | 'algoliaData' | 'source' | 'eventID'> & {
  /**
   * Required, as the offer prompt calls it without a check.
   */
  goToOfferScreen: () => void;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    AskNewQuestionScreen: OwnQuestionParams;
  }
}
