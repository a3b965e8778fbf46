/*
 * Remembers whether the navigation tabs are those of the seller portal; the payload is merged, so
 * an empty one leaves the flag alone.
 */
import { type Action, ActionTypes } from '../action-types';

export type NavigationState = { isSellerPortal: boolean };

export type NavigationAction = Action<'UPDATE_NAVIGATION_TABS_TYPE', Partial<NavigationState>>;

const initialState: NavigationState = { isSellerPortal: false };

export function navigationReducer(state = initialState, action: NavigationAction): NavigationState {
  return action.type === ActionTypes.UPDATE_NAVIGATION_TABS_TYPE ? { ...state, ...action.payload } : state;
}
