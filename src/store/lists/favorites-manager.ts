import type { FBAppEventParameters } from '@/analytics/event-parameters';
import { AppConstants } from '@/constants/app-constants';
import { ApiService } from '@/network/api-service';
import { getFirebaseToken } from '@/network/push-token';
import type { ListingHit } from '@/search/listing-hit';
import { saveCar, unsaveCar } from '../actions/favorites';
import { StateStore } from '../state-store';
import type { UserInfo } from '../user/user';
import { type CarId, isSameCar, withCarFirst, withoutCar } from './car-id';
import {
  reportFavoriteAdded,
  reportFavoriteRemoved,
  reportPriceAlertOff,
  reportPriceAlertOn,
} from './favorite-events';
import { favoriteIds } from './favorite-ids';
import { favoritesOutbox, type Request, unsentCars } from './favorites-outbox';
import { createStoredIds, createStoredList } from './stored-list';

export type MakeOfferRecord = {
  name: string;
  phone: string;
  carID: CarId;
  price: number;
  inspectionID: number | string;
};

export type PriceDropRequest = {
  carID: CarId;
  name: string;
  phone: string;
  payment: string;
  /** The price below which the buyer wants to be told, "" for any drop. */
  price: number | string;
};

export type PriceDropResult = { success: true; response: unknown } | { success: false; error: unknown };

function signedInUser(): Partial<UserInfo> {
  const user = StateStore.getState().authReducer.authUserObject;
  return user.token ? user : {};
}

/** A guest is known by the push token alone. For one without, the backend keeps nothing. */
export const isKnownToBackend = () => Boolean(signedInUser().token || getFirebaseToken());

function tellBackend(id: string, ...requests: (Request | undefined)[]) {
  const due = requests.filter((request) => request !== undefined);
  if (due.length === 0) return;
  if (isKnownToBackend()) void favoritesOutbox.sendChange(id, due);
  else favoritesOutbox.keepChange(id);
}

/**
 * The buyer's favourites, followed prices and offers. The device holds them first: the backend is told
 * afterwards, its failure undoes nothing, and what it has missed is told again.
 */
export class FavoritesManager {
  private static instance?: FavoritesManager;

  static get sharedInstance() {
    FavoritesManager.instance ??= new FavoritesManager();
    return FavoritesManager.instance;
  }

  private readonly favoriteDates = createStoredList<Record<string, string>>(
    AppConstants.kUserDefaultsFavouritesDateDictionaryKey,
    (record) => typeof record === 'object',
  );
  private readonly priceDropNotificationArray = createStoredIds(
    AppConstants.kUserDefaultsPriceDropNotificationsArrayKey,
  );
  private readonly priceDropDataArray = createStoredList<PriceDropRequest>(
    AppConstants.kUserTrackPriceDataArrayKey,
  );
  private readonly makeOfferRecords = createStoredList<MakeOfferRecord>(AppConstants.kUserMakeAnOfferRecords);
  private readonly lists = [
    favoriteIds,
    this.favoriteDates,
    this.priceDropNotificationArray,
    this.priceDropDataArray,
    this.makeOfferRecords,
    unsentCars,
  ];
  /** The cars whose newest price alert nobody has ended since it was sent. */
  private readonly wantedAlerts = new Set<string>();
  private isLoaded = false;

  private constructor() {
    void this.getDefaultArrayFromLocalStorage();
  }

  async getDefaultArrayFromLocalStorage() {
    await Promise.all(this.lists.map((list) => list.load()));
    this.isLoaded = true;
  }

  private get apiService() {
    return ApiService.sharedInstance;
  }

  get favoritesCarArray() {
    return favoriteIds.items;
  }

  get favoritesCarDictArray() {
    return this.favoriteDates.items;
  }

  isNotEmpty() {
    return favoriteIds.items.length > 0;
  }

  isCarFavorited(carId: CarId | undefined) {
    return favoriteIds.items.includes(String(carId));
  }

  /**
   * A tap on an empty heart; without social parameters, a call or a message to the seller, which counts as no tap.
   * Without the listing, the search service is asked for it.
   */
  addCarToFavorites(
    carId: CarId | undefined,
    socialParameters?: FBAppEventParameters,
    listing?: ListingHit | false,
  ) {
    return this.whenLoaded(() => {
      if (!carId || this.isCarFavorited(carId)) return;
      this.rememberFavorite(String(carId));
      if (socialParameters) reportFavoriteAdded(String(carId), socialParameters);

      const ids = favoriteIds.items;
      tellBackend(
        String(carId),
        () => this.apiService.savingFavouriteCarsToDataBaseWithFavouriteCarIdsArray(ids),
        this.beginFollowing(String(carId), signedInUser()),
      );
      void StateStore.dispatch(saveCar(carId, listing, !listing));
    });
  }

  /** After a test drive, a question or an offer, for which the backend favourites the car by itself. */
  carAutoFavorite(carId: CarId | undefined, listing?: ListingHit | false) {
    return this.whenLoaded(() => {
      if (!carId || this.isCarFavorited(carId)) return;
      this.rememberFavorite(String(carId));
      this.follow(String(carId));
      void StateStore.dispatch(saveCar(carId, listing, !listing));
    });
  }

  removeCarFromFavorites(carId: CarId | undefined) {
    return this.whenLoaded(() => {
      if (!carId || !this.isCarFavorited(carId)) return;
      const id = String(carId);
      void favoriteIds.save(favoriteIds.items.filter((other) => other !== id));
      void this.favoriteDates.save(this.favoriteDates.items.filter((record) => !(id in record)));
      reportFavoriteRemoved();
      tellBackend(id, () => this.apiService.removeFromFavorites(carId), this.endFollowing(id));
      StateStore.dispatch(unsaveCar(carId));
    });
  }

  updateFavoriteCarsIDArray(ids: readonly string[]) {
    return this.whenLoaded(() => favoriteIds.save([...ids]));
  }

  getPriceDropNotificationArray() {
    return this.priceDropNotificationArray.items;
  }

  getPriceDropDataArray() {
    return this.priceDropDataArray.items;
  }

  shouldShowNotificationFor(carId: CarId | undefined) {
    return this.priceDropNotificationArray.items.includes(String(carId));
  }

  /** Returns the way to stop listening. */
  readonly onTrackedPricesChange = this.priceDropNotificationArray.subscribe;

  trackPriceWithoutRequest(carId: CarId) {
    return this.whenLoaded(() => this.follow(String(carId)));
  }

  subscribeToPriceDropNotification(carId: CarId, user: Partial<UserInfo>) {
    return this.whenLoaded(() => tellBackend(String(carId), this.beginFollowing(String(carId), user)));
  }

  /**
   * A price alert counts only once the backend has it, or waits with the hearts for a push token. It replaces an
   * earlier one for that car.
   */
  subscribeToPriceDropNotificationWith(request: PriceDropRequest) {
    return this.whenLoaded(async (): Promise<PriceDropResult> => {
      const carID = String(request.carID);
      const send = () => this.apiService.subscribeToPriceDropNotification({ ...request, carID });
      this.wantedAlerts.add(carID);
      try {
        const response = isKnownToBackend()
          ? await favoritesOutbox.send(send)
          : favoritesOutbox.keepChange(carID);
        if (this.wantedAlerts.has(carID)) {
          void this.priceDropDataArray.save(withCarFirst(this.priceDropDataArray.items, request));
          this.follow(carID);
        } else tellBackend(carID, ...this.presentStateOf(carID));
        return { success: true, response };
      } catch (error) {
        return { success: false, error };
      }
    });
  }

  unsubscribeFromPriceDropNotification(carId: CarId) {
    return this.whenLoaded(() => tellBackend(String(carId), this.endFollowing(String(carId))));
  }

  /** For this run only. */
  addPriceDropNotificationCar(carId: CarId) {
    return this.whenLoaded(() =>
      this.priceDropNotificationArray.hold([
        ...new Set([...this.priceDropNotificationArray.items, String(carId)]),
      ]),
    );
  }

  updatePriceDropNotificationArray(ids: readonly string[]) {
    return this.whenLoaded(() => {
      const isFollowed = ({ carID }: PriceDropRequest) => ids.includes(String(carID));
      void this.priceDropDataArray.save(this.priceDropDataArray.items.filter(isFollowed));
      return this.priceDropNotificationArray.save(ids);
    });
  }

  createPriceDropObject(carId: CarId, user: Partial<UserInfo>) {
    return { carId, ...user };
  }

  getOffers() {
    return this.makeOfferRecords.items;
  }

  saveMakeAnOfferRequest(offer: MakeOfferRecord) {
    return this.whenLoaded(() =>
      this.makeOfferRecords.save(withCarFirst(this.makeOfferRecords.items, offer)),
    );
  }

  /** Tells the backend how things stand with the cars whose changes it has missed. Ends when all is sent. */
  tellWhatWasMissed() {
    return this.whenLoaded(() => {
      if (!isKnownToBackend()) return;
      for (const id of favoritesOutbox.missedCars()) tellBackend(id, ...this.presentStateOf(id));
      return favoritesOutbox.whenSent();
    });
  }

  /** Whoever uses the phone next starts with empty lists. */
  forgetAll() {
    favoritesOutbox.abandon();
    return this.whenLoaded(() => Promise.all(this.lists.map((list) => list.save([]))));
  }

  /** Runs at once when the stored lists are there; before that it waits, or it would overwrite them. */
  private async whenLoaded<Result>(change: () => Result | Promise<Result>): Promise<Result> {
    if (!this.isLoaded) await this.getDefaultArrayFromLocalStorage();
    return change();
  }

  private rememberFavorite(id: string) {
    void this.favoriteDates.save([{ [id]: new Date().toISOString() }, ...this.favoriteDates.items]);
    void favoriteIds.save([id, ...favoriteIds.items]);
  }

  private presentStateOf(id: string): Request[] {
    const api = this.apiService;
    return [
      () =>
        this.isCarFavorited(id)
          ? api.savingFavouriteCarsToDataBaseWithFavouriteCarIdsArray(favoriteIds.items)
          : api.removeFromFavorites(id),
      () =>
        this.shouldShowNotificationFor(id)
          ? this.sendAlert(id, signedInUser())
          : api.unsubscribeFromPriceDropNotification(id),
    ];
  }

  /** Gives the request that tells the backend, where it has to be told. */
  private beginFollowing(id: string, user: Partial<UserInfo>): Request | undefined {
    if (this.shouldShowNotificationFor(id)) return;
    this.follow(id);
    return () => this.sendAlert(id, user);
  }

  /** For any drop, unless the buyer has an alert below an amount by then. */
  private sendAlert(id: string, user: Partial<UserInfo>) {
    const alert = this.priceDropDataArray.items.find(({ carID }) => isSameCar(carID, id));
    return this.apiService.subscribeToPriceDropNotification(alert ?? this.createPriceDropObject(id, user));
  }

  private endFollowing(id: string): Request | undefined {
    this.wantedAlerts.delete(id);
    void this.priceDropDataArray.save(withoutCar(this.priceDropDataArray.items, id));
    if (!this.shouldShowNotificationFor(id)) return;
    void this.priceDropNotificationArray.save(
      this.priceDropNotificationArray.items.filter((other) => other !== id),
    );
    reportPriceAlertOff();
    return () => this.apiService.unsubscribeFromPriceDropNotification(id);
  }

  private follow(id: string) {
    if (this.shouldShowNotificationFor(id)) return;
    void this.priceDropNotificationArray.save([...this.priceDropNotificationArray.items, id]);
    reportPriceAlertOn(id);
  }
}
