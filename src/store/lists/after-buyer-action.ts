import type { MakeOfferReply } from '@/network/operations/buyer-actions';
import type { ListingHit } from '@/search/listing-hit';
import type { CarId } from './car-id';
import { CarsOfInterestManager } from './cars-of-interest-manager';
import { FavoritesManager } from './favorites-manager';

/** A car that the buyer has acted on becomes a favourite, and the first of the cars of interest. */
export function keepCarActedOn(carId: CarId | undefined, listing: ListingHit | undefined) {
  void FavoritesManager.sharedInstance.carAutoFavorite(carId, listing);
  if (carId && listing) void CarsOfInterestManager.sharedInstance.addCarToCarsOfInterest(carId, listing);
}

export const isOfferTaken = (reply: MakeOfferReply | undefined) => Number(reply?.status) === 1;
