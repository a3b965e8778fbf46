import { TranslationManager } from '@/config/translation-manager';
import { logData } from '@/helpers/debug-helpers';
import { createLatest } from '@/helpers/latest';
import { ApiService } from '@/network/api-service';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { reasonIn } from '@/network/request-failure';
import { connectivity } from '@/platform/device/connectivity';
import { AlgoliaManager } from '@/search/algolia-manager';
import { ActionTypes } from '../../action-types';
import { type CarId, isSameCar } from '../../lists/car-id';
import type { AppThunk } from '../../state-store';
import { setReloadListingsFlag } from '../explore';
import { fetchFavouritesData } from '../favorites';
import { fetchRecommended } from '../recommendations';
import { fetchRecentCars } from '../viewed-cars';
import { createSavedMeanwhile, type Saved, withSaved } from './saved-meanwhile';
import { isInvalidCredentials } from './seller-replies';

const latestAd = createLatest();
const latestReload = createLatest();
const savedMeanwhile = createSavedMeanwhile<SellerPortalData>();

/** The search keeps its replies, and would go on showing buyers an ad as it was before a change. */
export function forgetSearchReplies() {
  AlgoliaManager.sharedInstance.clearCache();
}

/** The Buy list and Home's carousels may hold the changed ad already. */
export const reloadBuyersLists = (): AppThunk => (dispatch) => {
  forgetSearchReplies();
  dispatch(setReloadListingsFlag(true));
  for (const reload of [fetchFavouritesData, fetchRecentCars, fetchRecommended]) void dispatch(reload());
};

async function requestAd(authToken: string, carId: CarId, dismiss: boolean) {
  // Every change of an ad, short of its removal, ends here.
  forgetSearchReplies();
  const [{ status, data }, bringUpToDate] = await savedMeanwhile.during(
    ApiService.sharedInstance.getSellerPortalFromCarId(carId, authToken, dismiss),
  );
  const isRefused = isInvalidCredentials(data);
  const record = data?.response;
  const holdsAd = status === 200 && !isRefused && typeof record === 'object' && record?.cars;
  const ad = holdsAd ? bringUpToDate(record, record.carId) : undefined;
  return { isRefused, isGone: reasonIn(data) !== '' || ad?.cars.length === 0, ad };
}

export const fetchPostPublishingCarData =
  (
    authToken: string,
    carId: CarId,
    dismiss = false,
    originScreen = '',
    screenName = '',
    onData?: (ad: SellerPortalData) => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = latestAd.begin();
    const type = ActionTypes.FETCH_POST_PUBLISHING_CAR_DATA;
    const ended = { isLoading: false, originScreen, screenName };
    let record: Partial<SellerPortalData> = {};
    try {
      const { ad, isGone } = await requestAd(authToken, carId, dismiss);
      if (!isCurrent()) return;
      if (ad) {
        TranslationManager.sharedInstance.updateObject(ad.translations);
        onData?.(ad);
        dispatch({
          type,
          payload: {
            ...ended,
            isError: !ad.adDetailsData,
            postPublishingCarData: ad,
            carId: ad.carId ?? carId,
          },
        });
        return;
      }
      // As for a seller whose only ad it was.
      if (isGone) record = { cars: [] };
    } catch (error) {
      logData('published ad', error);
      if (!isCurrent()) return;
    }
    dispatch({ type, payload: { ...ended, isError: true, postPublishingCarData: record } });
  };

/** For whatever saves: the record has it at once, also one that is still on its way, and a reload brings the rest. */
export const keepInPublishedAd =
  (carId: CarId, saved: Saved<SellerPortalData>): AppThunk =>
  (dispatch, getState) => {
    savedMeanwhile.note({ carId, saved });
    const { postPublishingCarData: ad } = getState().postPublishing;
    if (!isSameCar(ad.carId ?? '', carId)) return;
    dispatch({
      type: ActionTypes.UPDATE_POST_PUBLISHING_AD_DATA,
      payload: { postPublishingCarData: withSaved(ad, saved) },
    });
  };

/** Reloads the ad after a change. Unless the session is refused, a failure keeps the record as it was. */
export const updatePostPublishingData =
  (
    authToken: string,
    carId: CarId,
    dismiss = false,
    onSuccess?: () => void,
    onFailure?: (error?: unknown) => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isShown = () => String(getState().postPublishing.carId) === String(carId);
    // A reload of a car that has been left since must not take the turn of the shown car's own.
    const isNewest = isShown() ? latestReload.begin() : () => false;
    const isSameLoad = latestAd.join();
    const reply = await requestAd(authToken, carId, dismiss).catch((error) => {
      onFailure?.(error);
      logData('published ad', error);
    });
    if (!reply) return;

    const { ad, isRefused } = reply;
    if ((ad || isRefused) && isSameLoad() && isNewest()) {
      dispatch({
        type: ActionTypes.UPDATE_POST_PUBLISHING_AD_DATA,
        payload: { isLoading: false, isError: isRefused, postPublishingCarData: ad ?? {}, carId },
      });
    }
    if (!ad) return onFailure?.();
    dispatch(reloadBuyersLists());
    onSuccess?.();
  };

/**
 * After a change, which stands whether or not the new record can be had. So nothing is said of a failure, and one
 * failed reply is asked for again.
 */
export const reloadPublishedAd =
  (authToken: string, carId: CarId): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!(await connectivity.isConnected())) return;
    const load = (onFailure?: () => void) =>
      dispatch(updatePostPublishingData(authToken, carId, false, undefined, onFailure));
    await load(() => void load());
  };

/** Brings in what others have changed since, such as who follows the price. It says nothing when that fails. */
export const refreshPublishedAd = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!(await connectivity.isConnected())) return;
  const { carId, isLoading } = getState().postPublishing;
  const { token } = getState().authReducer.authUserObject;
  if (!token || !carId || isLoading) return;

  const isNewest = latestReload.join();
  const isSameLoad = latestAd.join();
  const reply = await requestAd(token, carId, false).catch((error) => logData('published ad', error));
  if (!reply || !isSameLoad() || !isNewest()) return;
  const { isGone } = reply;
  // A form that has come over the portal meanwhile still needs the car's id.
  const ad = isGone ? { cars: [], carId } : reply.ad;
  if (!ad || (isGone && getState().postPublishing.isBeingRemoved)) return;
  dispatch({
    type: ActionTypes.UPDATE_POST_PUBLISHING_AD_DATA,
    payload: { isLoading: false, isError: isGone, postPublishingCarData: ad, carId },
  });
};

/** Holds until the removal fails, or another load begins. */
export const noteOwnRemoval =
  (isBeingRemoved: boolean): AppThunk =>
  (dispatch) =>
    void dispatch({ type: ActionTypes.UPDATE_POST_PUBLISHING_AD_DATA, payload: { isBeingRemoved } });

export const resetPostPublishingCarData = (): AppThunk => (dispatch) => {
  latestAd.cancel();
  dispatch({ type: ActionTypes.RESET_POST_PUBLISHING_AD_DATA });
};
