import { type PartOf, withChanges } from '@/helpers/collections';
import { logData } from '@/helpers/debug-helpers';
import { createLatest } from '@/helpers/latest';
import { ApiService } from '@/network/api-service';
import type { PrePublishingCarData } from '@/network/operations/pre-publishing-data';
import { retryAtReturns } from '@/platform/device/next-return';
import { PrePublishingActionTypes } from '../../action-types';
import type { CarId } from '../../lists/car-id';
import type { InspectionBooking, ScheduleInspection } from '../../slices/pre-publishing';
import type { AppThunk } from '../../state-store';
import { dispatching } from '../dispatching';

const latestAd = createLatest();
const latestReload = createLatest();

const fetchInspectionReport =
  (inspectionId: number | string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = latestAd.join();
    async function load() {
      if (!isCurrent()) return;
      const { inspection, scratches } = await ApiService.sharedInstance.getCarDetailInspection(inspectionId);
      if (!isCurrent()) return;
      dispatch({
        type: PrePublishingActionTypes.SET_PRE_PUBLISH_INSPECTION_DATA,
        payload: { inspection, scratches },
      });
    }
    await load().catch((error) => {
      logData('ad under creation', error);
      retryAtReturns(load);
    });
  };

export const fetchPrepublishingCarData =
  (
    authToken: string,
    carId: CarId,
    originScreen = '',
    screenName = '',
    onSuccess?: (ad: PrePublishingCarData) => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = latestAd.begin();
    const type = PrePublishingActionTypes.FETCH_PRE_PUBLISHING_CAR_DATA;
    const ended = { isLoading: false, originScreen, screenName };
    try {
      const { status, data } = await ApiService.sharedInstance.getPrePublishedCarDetails(authToken, carId);
      if (!isCurrent()) return;
      if (status === 200 && data?.adDetailsData && data.reviewAndPublishSection) {
        const ad = { ...data, reviewAndPublishSection: { ...data.reviewAndPublishSection, inspection: {} } };
        onSuccess?.(ad);
        dispatch({ type, payload: { ...ended, isApiError: false, prePublishingCarData: ad, carId } });
        if (ad.inspectionID) void dispatch(fetchInspectionReport(ad.inspectionID));
        return;
      }
    } catch (error) {
      logData('ad under creation', error);
      if (!isCurrent()) return;
    }
    dispatch({ type, payload: { ...ended, isApiError: true, prePublishingCarData: {} } });
  };

/**
 * Reloads the ad after a change. What was `saved` is in the record at once, so that later entries and requests build
 * on it, also when the reload is slow or fails.
 */
export const updatePrePublishingData =
  (authToken: string, carId: CarId, saved?: PartOf<PrePublishingCarData>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Once its portal has been left, another ad may be there.
    const { carId: shownId, prePublishingCarData: ad } = getState().prePublishing;
    if (String(shownId) !== String(carId)) return;
    const keep = (prePublishingCarData: PrePublishingCarData) =>
      dispatch({
        type: PrePublishingActionTypes.UPDATE_PRE_PUBLISHING_AD_DATA,
        payload: { isLoading: false, isApiError: false, prePublishingCarData, carId },
      });
    if (saved) keep(withChanges(ad, saved));
    const isSameAd = latestAd.join();
    const isNewest = latestReload.begin();
    try {
      const { status, data } = await ApiService.sharedInstance.getPrePublishedCarDetails(authToken, carId);
      if (status === 200 && data && isSameAd() && isNewest()) keep(data);
    } catch (error) {
      logData('ad under creation', error);
    }
  };

/** The ad as it is by now, for a request that has waited: anew, if another ad is in the store since. */
export const currentDraft =
  (authToken: string, carId: CarId): AppThunk<Promise<PrePublishingCarData>> =>
  async (_, getState) => {
    const { carId: shownId, prePublishingCarData: ad } = getState().prePublishing;
    if (String(shownId) === String(carId) && ad.adDetailsData) return ad;
    const { data } = await ApiService.sharedInstance.getPrePublishedCarDetails(authToken, carId);
    if (!data?.adDetailsData) throw new Error('The ad could not be loaded');
    return data;
  };

export const resetPrepublishingCarData = (): AppThunk => (dispatch) => {
  latestAd.cancel();
  dispatch({ type: PrePublishingActionTypes.RESET_PREPUBLISHING_AD_DATA });
};

export const setScheduleInspectionData = (payload: ScheduleInspection) =>
  dispatching({ type: PrePublishingActionTypes.SET_SCHEDULE_INSCPECTION_DATA, payload });

export const setScheduleInspectionBookingData = (payload: InspectionBooking) =>
  dispatching({ type: PrePublishingActionTypes.SET_SCHEDULE_INSCPECTION_BOOKING_DATA, payload });

export const PrePublishingActions = {
  ...PrePublishingActionTypes,
  fetchPrepublishingCarData,
  updatePrePublishingData,
  resetPrepublishingCarData,
  setScheduleInspectionData,
  setScheduleInspectionBookingData,
};
