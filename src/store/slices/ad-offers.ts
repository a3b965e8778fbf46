import type { SellerOffer } from '@/network/operations/seller-portal-data';
import { type Action, AdOffersActionTypes } from '../action-types';

type Offers = { activeOffers: SellerOffer[]; otherOffers: SellerOffer[] };

export type AdOffersState = Offers & { loading: boolean; error: string | null };

export type AdOffersAction =
  | Action<'FETCH_AD_OFFERS_REQUEST' | 'UPDATE_OFFER_STATUS_REQUEST'>
  | Action<'FETCH_AD_OFFERS_SUCCESS', Offers>
  | Action<'UPDATE_OFFER_STATUS_SUCCESS', unknown>
  | Action<'FETCH_AD_OFFERS_FAILURE' | 'UPDATE_OFFER_STATUS_FAILURE', string>;

const initialState: AdOffersState = { loading: false, error: null, activeOffers: [], otherOffers: [] };

export function adOffersReducer(state = initialState, action: AdOffersAction): AdOffersState {
  switch (action.type) {
    case AdOffersActionTypes.FETCH_AD_OFFERS_REQUEST:
    case AdOffersActionTypes.UPDATE_OFFER_STATUS_REQUEST:
      return { ...state, loading: true, error: null };
    case AdOffersActionTypes.FETCH_AD_OFFERS_SUCCESS: {
      const { activeOffers, otherOffers } = action.payload;
      return { loading: false, error: null, activeOffers, otherOffers };
    }
    case AdOffersActionTypes.UPDATE_OFFER_STATUS_SUCCESS:
      return { ...state, loading: false, error: null };
    case AdOffersActionTypes.FETCH_AD_OFFERS_FAILURE:
    case AdOffersActionTypes.UPDATE_OFFER_STATUS_FAILURE:
      return { ...state, loading: false, error: action.payload };
    default:
      return state;
  }
}
