/*
 * Types the offer route: the car's data is required, everything else optional.
 */
import type { OfferParams } from '@/search/car/buyer-action-params';

export type MakeOfferParams = Pick<OfferParams, 'data'> & Partial<OfferParams>;

declare module '@/navigation/route-params' {
  interface RouteParams {
    MakeAnOffer: MakeOfferParams;
  }
}
