/*
 * Holds the offers for one of the seller's cars, together with the progress of loading them and of
 * changing an offer's status. Both kinds of request share one `loading` flag and one `error`: a
 * request clears the old error, and its success or failure ends the loading. A failure leaves the
 * lists as they were.
 */
import type { SellerOffers } from '@/network/operations/seller-portal-data';
import type { Id } from '@/network/wire';
import { type Action, AdOffersActionTypes } from '../action-types';

export type AdOffersState = SellerOffers & {
  /** The car that the lists belong to. */
  inspectionId?: Id;
  loading: boolean;
  error: string | null;
};

export type AdOffersAction =
  | Action<'FETCH_AD_OFFERS_REQUEST', { inspectionId: Id }>
  | Action<'UPDATE_OFFER_STATUS_REQUEST' | 'RESET_AD_OFFERS'>
  | Action<'FETCH_AD_OFFERS_SUCCESS', SellerOffers>
  | Action<'UPDATE_OFFER_STATUS_SUCCESS', unknown>
  | Action<'FETCH_AD_OFFERS_FAILURE' | 'UPDATE_OFFER_STATUS_FAILURE', string>;

const initialState: AdOffersState = { loading: false, error: null, activeOffers: [], otherOffers: [] };

export function adOffersReducer(state = initialState, action: AdOffersAction): AdOffersState {
  switch (action.type) {
    case AdOffersActionTypes.FETCH_AD_OFFERS_REQUEST: {
      const { inspectionId } = action.payload;
      // Ids are compared as text, so 7 and '7' are the same car and its lists stay on show during
      // a reload. Another car starts from empty lists, so it never shows the offers of the one
      // before.
      const kept = String(inspectionId) === String(state.inspectionId) ? state : initialState;
      return { ...kept, inspectionId, loading: true, error: null };
    }
    case AdOffersActionTypes.UPDATE_OFFER_STATUS_REQUEST:
      return { ...state, loading: true, error: null };
    case AdOffersActionTypes.FETCH_AD_OFFERS_SUCCESS: {
      // Only the two lists are taken over, so further fields of the payload cannot overwrite
      // `inspectionId`.
      const { activeOffers, otherOffers } = action.payload;
      return { ...state, loading: false, error: null, activeOffers, otherOffers };
    }
    case AdOffersActionTypes.UPDATE_OFFER_STATUS_SUCCESS:
      // The payload is ignored and the lists stay as they are. A changed offer shows only after
      // the next successful fetch.
      return { ...state, loading: false, error: null };
    case AdOffersActionTypes.FETCH_AD_OFFERS_FAILURE:
    case AdOffersActionTypes.UPDATE_OFFER_STATUS_FAILURE:
      return { ...state, loading: false, error: action.payload };
    case AdOffersActionTypes.RESET_AD_OFFERS:
      return initialState;
    default:
      return state;
  }
}
