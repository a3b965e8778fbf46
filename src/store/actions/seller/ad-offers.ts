import { createLatest } from '@/helpers/latest';
import { ApiService } from '@/network/api-service';
import type { OfferAnswer } from '@/network/operations/seller-pricing';
import type { Id, Numeric } from '@/network/wire';
import { connectivity } from '@/platform/device/connectivity';
import { AdOffersActionTypes as Types } from '../../action-types';
import type { AppThunk } from '../../state-store';

const latestOffers = createLatest();

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

async function loadOffers(inspectionId: Id) {
  const { response } = await ApiService.sharedInstance.fetchAllOffersDealsStatus(inspectionId);
  // A refusal has its reason in this place.
  if (!response || typeof response !== 'object') throw new Error('The reply holds no offers');
  return {
    activeOffers: response.data?.activeOffers ?? [],
    otherOffers: response.data?.otherOffers ?? [],
  };
}

/** Loads a car's offers. Those of another car are emptied at once. A quiet load leaves this car's on show. */
export const fetchAdOffers =
  (inspectionId: Id, isQuiet = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = latestOffers.begin();
    if (!isQuiet) dispatch({ type: Types.FETCH_AD_OFFERS_REQUEST, payload: { inspectionId } });
    try {
      const payload = await loadOffers(inspectionId);
      if (isCurrent()) dispatch({ type: Types.FETCH_AD_OFFERS_SUCCESS, payload });
    } catch (error) {
      if (isCurrent() && !isQuiet)
        dispatch({ type: Types.FETCH_AD_OFFERS_FAILURE, payload: messageOf(error) });
    }
  };

/** Brings in what buyers have offered since. Nobody has asked for it, so it says nothing without a connection. */
export const refreshAdOffers = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!(await connectivity.isConnected())) return;
  const { inspectionId, loading } = getState().adOffersReducer;
  if (inspectionId && !loading) await dispatch(fetchAdOffers(inspectionId, true));
};

/** Whether the buyer has named another amount than the one on show. Fails when the offers cannot be had. */
export const hasOfferChanged =
  (id: Id): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    const { inspectionId = '', activeOffers } = getState().adOffersReducer;
    const priceIn = (offers: typeof activeOffers) =>
      offers.find(({ offerId }) => String(offerId) === String(id))?.price;
    const price = priceIn((await loadOffers(inspectionId)).activeOffers);
    return price !== undefined && Number(price) !== Number(priceIn(activeOffers));
  };

export const updateOfferStatus =
  (id: Id, status: OfferAnswer, carId: Id, price: Numeric): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { token } = getState().authReducer.authUserObject;
    dispatch({ type: Types.UPDATE_OFFER_STATUS_REQUEST });
    try {
      const body = await ApiService.sharedInstance.changeOfferStatus(id, status, token, carId, price);
      dispatch({ type: Types.UPDATE_OFFER_STATUS_SUCCESS, payload: body });
    } catch (error) {
      dispatch({ type: Types.UPDATE_OFFER_STATUS_FAILURE, payload: messageOf(error) });
    }
  };

export const resetAdOffers = (): AppThunk => (dispatch) => {
  latestOffers.cancel();
  dispatch({ type: Types.RESET_AD_OFFERS });
};
