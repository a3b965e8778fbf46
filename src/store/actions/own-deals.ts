import { createLatest } from '@/helpers/latest';
import { ApiService } from '@/network/api-service';
import type { Id } from '@/network/wire';
import { connectivity } from '@/platform/device/connectivity';
import { ActionTypes } from '../action-types';
import type { DetailState } from '../slices/detail';
import type { AppThunk, RootState } from '../state-store';

const latest = createLatest();

const tokenOf = (state: RootState) => state.authReducer.authUserObject.token ?? '';

export const updateCarDetailOffersData = (payload: DetailState['carAppointmentAndOfferData']) => ({
  type: ActionTypes.UPDATE_CAR_DETAIL_OFFERS_DATA_GPT_FLOW,
  payload,
});

/** Whether the store's one place for them is this car's, whoever has asked. */
export const hasDealsOf = (state: RootState, inspectionId: Id | undefined) =>
  state.detailReducer.carAppointmentAndOfferData.askedFor?.inspectionId === (Number(inspectionId) || 0);

/** The buyer's appointment and offer on this car; nothing while the store holds another car's or buyer's. */
export function selectOwnDeals(state: RootState, inspectionId: Id | undefined) {
  const held = state.detailReducer.carAppointmentAndOfferData;
  const isOwn = hasDealsOf(state, inspectionId) && held.askedFor?.token === tokenOf(state);
  return isOwn ? held : undefined;
}

/**
 * Resolves with whether the backend was asked and its answer, or its failure, still counts. A quiet look leaves
 * what is known on show.
 */
export const fetchCarDetailAppointmentAndOffer =
  (inspectionId: number, isSold: boolean, isQuiet = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isCurrent = latest.begin();
    const askedFor = { inspectionId, token: tokenOf(getState()) };
    const answered = { loading: false, data: null, askedFor, isAnswered: true };
    if (!askedFor.token || isSold) {
      dispatch(updateCarDetailOffersData(answered));
      return false;
    }

    // What is known holds until there is an answer: an offer made meanwhile must not forget the one that stands.
    const held = selectOwnDeals(getState(), inspectionId);
    const loading = held !== undefined && !isQuiet;
    dispatch(updateCarDetailOffersData({ data: null, ...held, loading, askedFor, isAnswered: false }));
    const data = await ApiService.sharedInstance
      .getCarDetailAppointmentAndOffer(askedFor.token, inspectionId)
      .catch(() => held?.data ?? null);
    if (isCurrent()) dispatch(updateCarDetailOffersData({ ...answered, data }));
    return isCurrent();
  };

/** After a change of the buyer's, who may have signed in for it. A page that opens later asks by itself. */
export const refreshOwnDeals =
  (inspectionId: Id | undefined): AppThunk<void> =>
  (dispatch, getState) => {
    if (!hasDealsOf(getState(), inspectionId)) return;
    void dispatch(fetchCarDetailAppointmentAndOffer(Number(inspectionId), false));
  };

/** For a screen that comes to the front. Nobody has asked for it, so it says nothing without a connection. */
export const checkOwnDeals =
  (inspectionId: Id | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!tokenOf(getState()) || !(await connectivity.isConnected())) return;
    if (!selectOwnDeals(getState(), inspectionId)?.isAnswered) return;
    await dispatch(fetchCarDetailAppointmentAndOffer(Number(inspectionId), false, true));
  };

/** For a page that closes or turns to another car. What another page has put there since stays. */
export const forgetOwnDeals =
  (inspectionId: number): AppThunk<void> =>
  (dispatch, getState) => {
    if (!hasDealsOf(getState(), inspectionId)) return;
    latest.cancel();
    dispatch(updateCarDetailOffersData({ loading: false, data: null }));
  };
