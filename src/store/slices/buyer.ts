/*
 * Holds the buyer's side of the app: car lists, searches, the state of the save-search button,
 * text direction and notifications. Many actions carry ready-made fields that are simply merged
 * in, so their senders decide what changes. The remaining ones compute something from the current
 * state, such as a list with a car added or removed, or the button's flags. The ids that go with
 * favorites and recent cars come from the sender and are not derived from the lists here.
 */
import type { PermissionStatus } from '@/platform/services/push-types';
import type { ListingHit, MakeModelHit } from '@/search/listing-hit';
import type { AlertStatus, SavedSearch } from '@/search/saved-search';
import { type Action, ActionTypes } from '../action-types';
import { type CarId, withCarFirst, withoutCar } from '../lists/car-id';
import { saveButtonState } from './save-button';

export type NotificationUserType = 'BUYER' | 'SELLER';

/** An error field holds the failure of the list's last load, and "" when there was none. */
export type BuyerState = {
  /**
   * Kept beside `listIdsFav`. Adding or removing a car has to update both, which is why those
   * actions carry the new ids too.
   */
  listFav: ListingHit[];
  listIdsFav: string[];
  loadingFav: boolean;
  errorFav: unknown;
  listRecent: ListingHit[];
  listIdsRecent: string[];
  loadingRecent: boolean;
  errorRecent: unknown;
  listMakeModel: MakeModelHit[];
  listRecommended: ListingHit[];
  /**
   * These ids may be numbers or text, unlike the other id lists, which hold text only. Compare
   * them as text.
   */
  listRecommendedIds: CarId[];
  loadingRecommended: boolean;
  errorRecommended: unknown;
  recommendedAndBestIds: CarId[];
  listCarsOfInterest: ListingHit[];
  /**
   * In the same order as `listCarsOfInterest`, as long as a fetch delivers them so: an added car
   * goes to the front of both.
   */
  listCarsOfInterestIds: string[];
  loadinglistCarsOfInterest: boolean;
  errorlistCarsOfInterest: unknown;
  showPersonalizedCard: boolean;
  /** The saved searches, behind the latest unsaved one if there is one. */
  recentSearches: SavedSearch[];
  loadingSearches: boolean;
  savedSearches: SavedSearch[];
  /**
   * This and the next two flags are worked out together by `saveButtonState`, so they should not
   * be set one by one.
   */
  showBtn: boolean;
  isExistinSaved: boolean;
  isAlert: boolean;
  seenCarsIdlist: string[];
  region: string;
  isAppInRTL: boolean;
  /**
   * Unset at first. `SET_APP_RTL` does not touch it, as that action writes `isAppInRTL`.
   */
  isRTL?: boolean;
  has_unviewed_buyer_notification: boolean;
  has_unviewed_seller_notification: boolean;
  notification_user_type?: NotificationUserType;
  notification_permission_prompt_visibility: boolean;
  /**
   * Counts as 'denied' until the device's real status has been reported.
   */
  notification_permission_status: PermissionStatus;
};

/**
 * The first group may carry any fields of the state, whatever its type's name says. The types do
 * not stop `FETCH_RECENT` from changing favorites, for example.
 */
export type BuyerAction =
  | Action<
      | 'SET_APP_REGION'
      | 'FETCH_FAVORITES'
      | 'FETCH_RECENT'
      | 'FETCH_MAKE_MODEL'
      | 'FETCH_RECOMMENDED'
      | 'FETCH_CARS_OF_INTEREST'
      | 'SET_BEST_DEALS_LIST'
      | 'FETCH_ALERTS'
      | 'SET_SAVE_SEARCH'
      | 'SET_RECENT_SEARCHES_DATA'
      | 'SET_RECENT_SEARCHES_UNSAVED_DATA'
      | 'UPDATE_RECENT_SEARCHES_DATA'
      | 'UPDATE_SEARCHES_DATA'
      | 'UPDATE_SEARCHES_DATA_AFTER_DELETE'
      | 'SET_PERSONALIZED_CARD_STATUS'
      | 'GET_NOTIFICATION_STATE'
      | 'UPDATE_NOTIFICATION_VIEWED_STATE',
      Partial<BuyerState>
    >
  | Action<'ADD_TO_FAVORITES', { item: ListingHit; listIdsFav: string[] }>
  | Action<'REMOVE_FROM_FAVORITES', { carID: CarId; listIdsFav: string[] }>
  | Action<'ADD_TO_RECENT', { item: ListingHit; listIdsRecent: string[]; limit?: number }>
  | Action<'ADD_TO_SEEN', { seenCarsIdlist: string[] }>
  | Action<'ADD_TO_CARS_OF_INTEREST', { item: ListingHit; itemId: string }>
  | Action<'REMOVE_CARS_OF_INTEREST_DATA'>
  | Action<'SET_SHOW_BTN', AlertStatus>
  | Action<'SET_APP_RTL', boolean>
  | Action<'SET_VISIBILITY_OF_NOTIFICATION_PERMISSION_PROMPT', boolean>
  | Action<'UPDATE_NOTIFICATION_PERMISSION_STATUS', PermissionStatus>;

/**
 * Used for the initial state and for each reset. Both share these same empty arrays, so the lists
 * must be replaced and never changed in place.
 */
export const NO_CARS_OF_INTEREST = {
  listCarsOfInterest: [],
  listCarsOfInterestIds: [],
  loadinglistCarsOfInterest: false,
  errorlistCarsOfInterest: '',
} satisfies Partial<BuyerState>;

const initialState: BuyerState = {
  listFav: [],
  listIdsFav: [],
  loadingFav: false,
  errorFav: '',
  listRecent: [],
  listIdsRecent: [],
  loadingRecent: false,
  errorRecent: '',
  listMakeModel: [],
  listRecommended: [],
  listRecommendedIds: [],
  loadingRecommended: false,
  errorRecommended: '',
  recommendedAndBestIds: [],
  ...NO_CARS_OF_INTEREST,
  showPersonalizedCard: false,
  recentSearches: [],
  loadingSearches: false,
  savedSearches: [],
  showBtn: false,
  isExistinSaved: false,
  isAlert: false,
  seenCarsIdlist: [],
  region: '',
  isAppInRTL: true,
  has_unviewed_buyer_notification: false,
  has_unviewed_seller_notification: false,
  notification_permission_prompt_visibility: false,
  notification_permission_status: 'denied',
};

export function buyerProps(state = initialState, action: BuyerAction): BuyerState {
  switch (action.type) {
    case ActionTypes.SET_APP_REGION:
    case ActionTypes.FETCH_FAVORITES:
    case ActionTypes.FETCH_RECENT:
    case ActionTypes.ADD_TO_SEEN:
    case ActionTypes.FETCH_MAKE_MODEL:
    case ActionTypes.FETCH_RECOMMENDED:
    case ActionTypes.FETCH_CARS_OF_INTEREST:
    case ActionTypes.SET_BEST_DEALS_LIST:
    case ActionTypes.FETCH_ALERTS:
    case ActionTypes.SET_SAVE_SEARCH:
    case ActionTypes.SET_RECENT_SEARCHES_DATA:
    case ActionTypes.SET_RECENT_SEARCHES_UNSAVED_DATA:
    case ActionTypes.UPDATE_RECENT_SEARCHES_DATA:
    case ActionTypes.UPDATE_SEARCHES_DATA:
    case ActionTypes.UPDATE_SEARCHES_DATA_AFTER_DELETE:
    case ActionTypes.SET_PERSONALIZED_CARD_STATUS:
    case ActionTypes.GET_NOTIFICATION_STATE:
    case ActionTypes.UPDATE_NOTIFICATION_VIEWED_STATE:
      // The merge is shallow: a list in the payload replaces the whole old list, and a field left
      // out keeps its value. A field present but undefined overwrites what was there.
      return { ...state, ...action.payload };
    case ActionTypes.ADD_TO_FAVORITES: {
      const { item, listIdsFav } = action.payload;
      // The ids are stored as given, while the list of cars is worked out from the current one.
      return { ...state, listIdsFav, listFav: withCarFirst(state.listFav, item) };
    }
    case ActionTypes.REMOVE_FROM_FAVORITES: {
      const { carID, listIdsFav } = action.payload;
      // The car is found by its id as text or number, so 5 also removes a car stored under '5'.
      return { ...state, listIdsFav, listFav: withoutCar(state.listFav, carID) };
    }
    case ActionTypes.ADD_TO_RECENT: {
      const { item, listIdsRecent, limit } = action.payload;
      // The cut comes after the new car is in front, so the oldest cars drop off the end. With a
      // limit of 2, a list that has grown to three loses its last. Without a limit, `slice(0,
      // undefined)` keeps them all. `listIdsRecent` is not cut here, so the sender has to shorten
      // it to match.
      return { ...state, listIdsRecent, listRecent: withCarFirst(state.listRecent, item).slice(0, limit) };
    }
    case ActionTypes.ADD_TO_CARS_OF_INTEREST:
      // Nothing checks whether the car is in the list already: adding the same car twice lists it
      // twice, so the sender has to check first.
      return {
        ...state,
        listCarsOfInterest: [action.payload.item, ...state.listCarsOfInterest],
        listCarsOfInterestIds: [action.payload.itemId, ...state.listCarsOfInterestIds],
      };
    case ActionTypes.REMOVE_CARS_OF_INTEREST_DATA:
      // Clears the loading flag and the error along with both lists, so a late reader sees no
      // leftover failure.
      return { ...state, ...NO_CARS_OF_INTEREST };
    case ActionTypes.SET_SHOW_BTN:
      // The current state is passed along because the flags depend on its `recentSearches`. When
      // those searches change, the flags stay as they were until this action is sent again.
      return { ...state, ...saveButtonState(action.payload, state) };
    case ActionTypes.SET_APP_RTL:
      return { ...state, isAppInRTL: action.payload };
    case ActionTypes.SET_VISIBILITY_OF_NOTIFICATION_PERMISSION_PROMPT:
      return { ...state, notification_permission_prompt_visibility: action.payload };
    case ActionTypes.UPDATE_NOTIFICATION_PERMISSION_STATUS:
      return { ...state, notification_permission_status: action.payload };
    default:
      return state;
  }
}
