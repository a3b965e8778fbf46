import type { Id } from '@/network/wire';

/** 1: bought. -1: the payment failed. 0: the page reported neither. */
export type FeaturedAdOutcome = 1 | 0 | -1;

declare module '@/navigation/route-params' {
  interface RouteParams {
    /** `onGoBack` is called once, however the page is left. */
    FeaturedAdWebview: { carId: Id; inspectionId: Id; onGoBack?: (outcome: FeaturedAdOutcome) => void };
  }
}
