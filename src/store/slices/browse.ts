/*
 * Keeps two unrelated pieces of state for browsing: whether the ad type banner shows, and the
 * dealer details for a bottom sheet. Each action replaces one of them and leaves the other.
 */
import { type Action, ActionTypes } from '../action-types';

export type DealerInfo = { imageUrl: string; bottomSheetVisible: boolean; drevonDealerCar?: number };

export type BrowseState = { showAdTypeBanner: boolean; dealerInfo: DealerInfo };

export type BrowseAction =
  Action<'SET_SHOW_AD_TYPE_BANNER_VISIBLE', boolean> | Action<'SET_DEALER_INFO', DealerInfo>;

const initialState: BrowseState = {
  showAdTypeBanner: true,
  dealerInfo: { imageUrl: '', bottomSheetVisible: false },
};

export function browseReducer(state = initialState, action: BrowseAction): BrowseState {
  switch (action.type) {
    case ActionTypes.SET_SHOW_AD_TYPE_BANNER_VISIBLE:
      return { ...state, showAdTypeBanner: action.payload };
    case ActionTypes.SET_DEALER_INFO:
      // Replaced as a whole: a `drevonDealerCar` from before is gone if the payload has none.
      return { ...state, dealerInfo: action.payload };
    default:
      return state;
  }
}
