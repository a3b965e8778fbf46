/*
 * Merges the params of the seller notes and accident screens into the app's route types; both may
 * be undefined, so readers need a fallback.
 */
import type { AccidentHistory, CarDetailResponse } from '@/network/operations/car-detail';
import type { PictureTile } from '@/network/wire';

declare module '@/navigation/route-params' {
  interface RouteParams {
    CarSellerNotes:
      | { carDetailData?: CarDetailResponse; tags?: PictureTile[]; finalContent?: string }
      | undefined;
    AccidentHistoryScreen: { accidentHistory?: AccidentHistory } | undefined;
  }
}
