import type { OfferEventParams } from '@/analytics/analytic-events-manager';
import type { MakeOfferReply, MakeOfferRequest } from '@/network/operations/buyer-actions';
import type { Numeric } from '@/network/wire';
import type { CarId } from '../lists/car-id';
import { FavoritesManager } from '../lists/favorites-manager';

/** An offer as the events describe it, and as a signed-out buyer's goes through the sign-in. */
export type OfferRecord = MakeOfferRequest &
  OfferEventParams & { carID: CarId; appointment: ''; monthlyPrice: Numeric };

export const isOfferTaken = (reply: MakeOfferReply | undefined) => Number(reply?.status) === 1;

/** Remembers on the device an offer that the backend has taken. */
export function keepOffer({ name = '', phone = '', carID, price, id }: OfferRecord) {
  const offer = { name, phone, carID, price: Number(price), inspectionID: id };
  return FavoritesManager.sharedInstance.saveMakeAnOfferRequest(offer);
}
