import { createLatest } from '@/helpers/latest';
import { ApiService } from '@/network/api-service';
import type { OfferAnswer } from '@/network/operations/seller-pricing';
import type { Id, Numeric } from '@/network/wire';
import { connectivity } from '@/platform/device/connectivity';
import { AdOffersActionTypes as Types } from '../../action-types';
import type { AppThunk } from '../../state-store';

const latestOffers = createLatest();

const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Loads a car's offers. Those of another car are emptied at once. A quiet load leaves this car's on show. */
export const fetchAdOffers =
  (inspectionId: Id, isQuiet = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = latestOffers.begin();
    if (!isQuiet) dispatch({ type: Types.FETCH_AD_OFFERS_REQUEST, payload: { inspectionId } });
    try {
      const { response } = await ApiService.sharedInstance.fetchAllOffersDealsStatus(inspectionId);
      // A refusal has its reason in this place.
      if (!response || typeof response !== 'object') throw new Error('The reply holds no offers');
      const payload = {
        activeOffers: response.data?.activeOffers ?? [],
        otherOffers: response.data?.otherOffers ?? [],
      };
      if (isCurrent()) dispatch({ type: Types.FETCH_AD_OFFERS_SUCCESS, payload });
    } catch (error) {
      if (isCurrent() && !isQuiet)
        dispatch({ type: Types.FETCH_AD_OFFERS_FAILURE, payload: messageOf(error) });
    }
  };

/** Brings in what buyers have offered since. Nobody has asked for it, so it says nothing without a connection. */
export const refreshAdOffers = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!(await connectivity.isConnected())) return;
  const { inspectionId, loading, error } = getState().adOffersReducer;
  // After a failure the screen offers another try.
  if (inspectionId && !loading && error === null) await dispatch(fetchAdOffers(inspectionId, true));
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
