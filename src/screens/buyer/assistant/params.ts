/*
 * Adds the CarGptInquiry route and its params to the shared RouteParams by declaration merging.
 */
import type { AssistantParams } from '@/search/car/buyer-action-params';

declare module '@/navigation/route-params' {
  interface RouteParams {
    CarGptInquiry: AssistantParams;
  }
}
