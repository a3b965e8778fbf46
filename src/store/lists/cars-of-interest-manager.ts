import { moveElementToStart } from '@/helpers/collections';
import { logData } from '@/helpers/debug-helpers';
import { ApiService } from '@/network/api-service';
import type { ListingHit } from '@/search/listing-hit';
import {
  addCarToCarsOfInterest,
  fetchCarsOfInterestData,
  removeCarsOfInterestData,
  updateCarsOfInterestData,
} from '../actions/cars-of-interest';
import { StateStore } from '../state-store';
import { AuthenticationManager } from '../user/authentication-manager';
import { type CarId, haveSameIds, isSameCar, withIdFirst } from './car-id';

const buyer = () => StateStore.getState().buyerProps;

/** The cars that the buyer has acted on since the app started. They live in the store alone. */
export class CarsOfInterestManager {
  private static instance?: CarsOfInterestManager;

  static get sharedInstance() {
    CarsOfInterestManager.instance ??= new CarsOfInterestManager();
    return CarsOfInterestManager.instance;
  }

  private readonly apiService = ApiService.sharedInstance;

  private constructor() {}

  isCarInterested(carId: CarId) {
    return buyer().listCarsOfInterestIds.includes(String(carId));
  }

  isNotEmpty() {
    return buyer().listCarsOfInterestIds.length > 0;
  }

  /** Puts the car first, whether it is new to the list or not. Without its listing it is looked up. */
  async addCarToCarsOfInterest(carId: CarId, car?: ListingHit) {
    try {
      if (!this.isCarInterested(carId)) {
        await StateStore.dispatch(addCarToCarsOfInterest(carId, car, !car));
        return;
      }
      const { listCarsOfInterest: cars, listCarsOfInterestIds: ids } = buyer();
      const position = cars.findIndex((other) => isSameCar(other.carID, carId));
      const moved = position < 0 ? cars : moveElementToStart(position, cars);
      StateStore.dispatch(updateCarsOfInterestData(moved, withIdFirst(ids, carId)));
    } catch (error) {
      logData('cars of interest', { error, car });
    }
  }

  /** Replaces the list with the one that the backend keeps for the signed-in user. */
  async fetchCarsOfInterest() {
    if (!AuthenticationManager.sharedInstance.isUserLoggedIn()) return this.clearCarsOfInterestData();
    try {
      const user = StateStore.getState().authReducer.authUserObject;
      const reply = await this.apiService.fetchUserCarsOfInterest(user);
      const ids = reply.data.response?.data?.car_ids;
      const isSameUser = AuthenticationManager.sharedInstance.token === user.token;
      if (ids && isSameUser && !haveSameIds(ids, buyer().listCarsOfInterestIds)) {
        StateStore.dispatch(fetchCarsOfInterestData(ids));
      }
    } catch (error) {
      logData('cars of interest', error);
      this.clearCarsOfInterestData();
    }
  }

  clearCarsOfInterestData() {
    StateStore.dispatch(removeCarsOfInterestData());
  }
}
