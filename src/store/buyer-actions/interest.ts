import { asListing, type KnownCar } from '@/search/car/known-car';
import type { CarId } from '../lists/car-id';
import { CarsOfInterestManager } from '../lists/cars-of-interest-manager';
import { FavoritesManager } from '../lists/favorites-manager';

export function makeFavorite(carId: CarId | undefined, car: KnownCar | undefined) {
  void FavoritesManager.sharedInstance.carAutoFavorite(carId, asListing(car));
}

/** After a call or a message to the seller, of which the backend makes nothing by itself. */
export function keepContactedCar(carId: CarId | undefined, car: KnownCar | undefined) {
  void FavoritesManager.sharedInstance.addCarToFavorites(carId, undefined, asListing(car));
}

export function noteInterest(carId: CarId, car: KnownCar | undefined) {
  void CarsOfInterestManager.sharedInstance.addCarToCarsOfInterest(carId, asListing(car));
}

/** A car that the buyer has acted on becomes a favourite and one of the cars of interest. */
export function keepCarInSight(carId: CarId, car: KnownCar | undefined) {
  makeFavorite(carId, car);
  noteInterest(carId, car);
}
