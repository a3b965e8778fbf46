import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { type Action, ActionTypes } from '../action-types';
import type { CarId } from '../lists/car-id';

export type PostPublishingState = {
  isLoading: boolean;
  isError: boolean;
  /** This phone is taking the ad offline, and leads on from there by itself. */
  isBeingRemoved: boolean;
  carId: CarId;
  originScreen: string;
  screenName: string;
  /** Empty until the ad has loaded, and after a load has failed. */
  postPublishingCarData: Partial<SellerPortalData>;
};

export type PostPublishingAction =
  | Action<'FETCH_POST_PUBLISHING_CAR_DATA' | 'UPDATE_POST_PUBLISHING_AD_DATA', Partial<PostPublishingState>>
  | Action<'RESET_POST_PUBLISHING_AD_DATA'>;

const initialState: PostPublishingState = {
  isLoading: true,
  isError: false,
  isBeingRemoved: false,
  carId: 0,
  originScreen: '',
  screenName: '',
  postPublishingCarData: {},
};

export function postPublishing(state = initialState, action: PostPublishingAction): PostPublishingState {
  switch (action.type) {
    case ActionTypes.FETCH_POST_PUBLISHING_CAR_DATA:
    case ActionTypes.UPDATE_POST_PUBLISHING_AD_DATA:
      return { ...state, ...action.payload };
    case ActionTypes.RESET_POST_PUBLISHING_AD_DATA:
      return initialState;
    default:
      return state;
  }
}
