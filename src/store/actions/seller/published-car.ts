import { TranslationManager } from '@/config/translation-manager';
import { logData } from '@/helpers/debug-helpers';
import { createLatest } from '@/helpers/latest';
import { ApiService } from '@/network/api-service';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { ActionTypes } from '../../action-types';
import type { CarId } from '../../lists/car-id';
import type { AppThunk } from '../../state-store';
import { isInvalidCredentials } from './seller-replies';

const latestAd = createLatest();
const latestReload = createLatest();

async function requestAd(authToken: string, carId: CarId, dismiss: boolean, logOutUser?: () => void) {
  const { status, data } = await ApiService.sharedInstance.getSellerPortalFromCarId(
    carId,
    authToken,
    dismiss,
    logOutUser,
  );
  const isRefused = isInvalidCredentials(data);
  const record = data?.response;
  const holdsAd = status === 200 && !isRefused && typeof record === 'object' && record?.cars;
  return { status, isRefused, ad: holdsAd ? record : undefined };
}

export const fetchPostPublishingCarData =
  (
    authToken: string,
    carId: CarId,
    dismiss = false,
    onInvalidCredentials?: () => void,
    originScreen = '',
    screenName = '',
    onData?: (ad: SellerPortalData) => void,
    logOutUser?: () => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = latestAd.begin();
    const type = ActionTypes.FETCH_POST_PUBLISHING_CAR_DATA;
    const ended = { isLoading: false, originScreen, screenName };
    try {
      const { ad, isRefused } = await requestAd(authToken, carId, dismiss, logOutUser);
      if (!isCurrent()) return;
      if (isRefused) onInvalidCredentials?.();
      if (ad) {
        TranslationManager.sharedInstance.updateObject(ad.translations);
        onData?.(ad);
        dispatch({
          type,
          payload: { ...ended, isError: !ad.adDetailsData, postPublishingCarData: ad, carId },
        });
        return;
      }
    } catch (error) {
      logData('published ad', error);
      if (!isCurrent()) return;
    }
    dispatch({ type, payload: { ...ended, isError: true, postPublishingCarData: {} } });
  };

/** Reloads the ad after a change. Unless the session is refused, a failure keeps the record as it was. */
export const updatePostPublishingData =
  (
    authToken: string,
    carId: CarId,
    dismiss = false,
    onSuccess?: () => void,
    onFailure?: (error?: unknown) => void,
    logOutUser?: () => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSameAd = latestAd.join();
    const isNewest = latestReload.begin();
    const reply = await requestAd(authToken, carId, dismiss, logOutUser).catch((error) => {
      onFailure?.(error);
      logData('published ad', error);
    });
    if (reply?.status !== 200) return;

    const { ad, isRefused } = reply;
    if (ad) onSuccess?.();
    else onFailure?.();

    if ((ad || isRefused) && isSameAd() && isNewest()) {
      dispatch({
        type: ActionTypes.UPDATE_POST_PUBLISHING_AD_DATA,
        payload: { isLoading: false, isError: isRefused, postPublishingCarData: ad ?? {}, carId },
      });
    }
  };

export const resetPostPublishingCarData = (): AppThunk => (dispatch) => {
  latestAd.cancel();
  dispatch({ type: ActionTypes.RESET_POST_PUBLISHING_AD_DATA });
};
