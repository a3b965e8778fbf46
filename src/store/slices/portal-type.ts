import { type Action, ActionTypes } from '../action-types';

/** "pre" for an ad under creation, "post" or "published" for a listed one. */
export type PortalTypeState = { type: string };

export type PortalTypeAction =
  Action<'SET_SELLER_PORTAL_TYPE', PortalTypeState> | Action<'RESET_SELLER_PORTAL_TYPE'>;

const initialState: PortalTypeState = { type: '' };

export function portalType(state = initialState, action: PortalTypeAction): PortalTypeState {
  switch (action.type) {
    case ActionTypes.SET_SELLER_PORTAL_TYPE:
      return { ...state, ...action.payload };
    case ActionTypes.RESET_SELLER_PORTAL_TYPE:
      return initialState;
    default:
      return state;
  }
}
