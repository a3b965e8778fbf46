/*
 * Loads, reloads and edits the one ad under creation that the store holds. Ad requests go through
 * requestDraft, which lays over the reply what was saved while it was on its way. A full load
 * replaces the ad and then fetches its inspection report separately; a reload only updates the ad
 * already shown. The shared trackers latestAd and latestReload decide after each wait whether a
 * result may still be dispatched.
 */
import { logData } from '@/helpers/debug-helpers';
import { createLatest } from '@/helpers/latest';
import { ApiService } from '@/network/api-service';
import type { PrePublishingCarData } from '@/network/operations/pre-publishing-data';
import { EmptyReply, loadUntilThere } from '@/platform/device/next-return';
import { PrePublishingActionTypes } from '../../action-types';
import { type CarId, isSameCar } from '../../lists/car-id';
import type { InspectionBooking, ScheduleInspection } from '../../slices/pre-publishing';
import type { AppThunk } from '../../state-store';
import { dispatching } from '../dispatching';
import { createSavedMeanwhile, type Saved, withSaved } from './saved-meanwhile';

/**
 * A full load begins a new turn here, and a reset cancels it. Reports and reloads only join the
 * current turn, so they lapse with their ad but do not outdate its load.
 */
const latestAd = createLatest();
const latestReload = createLatest();
const savedMeanwhile = createSavedMeanwhile<PrePublishingCarData>();

/** Nothing, if the reply holds no ad. */
async function requestDraft(authToken: string, carId: CarId) {
  const [{ status, data }, bringUpToDate] = await savedMeanwhile.during(
    ApiService.sharedInstance.getPrePublishedCarDetails(authToken, carId),
  );
  // Status 200 is not enough: a reply that lacks either section counts as no ad.
  const holdsAd = status === 200 && data?.adDetailsData && data.reviewAndPublishSection;
  return holdsAd ? bringUpToDate(data, carId) : undefined;
}

const fetchInspectionReport =
  (inspectionId: number | string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = latestAd.join();
    async function load() {
      // The load may run again later, when the seller returns. If another ad has been opened by
      // then, it ends quietly, without a request and without an error that would call for a
      // further try.
      if (!isCurrent()) return;
      const { inspection, scratches } = await ApiService.sharedInstance.getCarDetailInspection(inspectionId);
      // Asked again because the ad may have changed during the request.
      if (!isCurrent()) return;
      if (!inspection) throw new EmptyReply();
      dispatch({
        type: PrePublishingActionTypes.SET_PRE_PUBLISH_INSPECTION_DATA,
        payload: { inspection, scratches },
      });
    }
    const failure = await loadUntilThere(load);
    if (failure) logData('ad under creation', failure);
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
      const data = await requestDraft(authToken, carId);
      if (!isCurrent()) return;
      if (data) {
        // The inspection starts out empty and is filled by the separate report request, so no
        // report of an earlier ad can show under this one. The callback gets the ad in this state,
        // before the store does.
        const ad = { ...data, reviewAndPublishSection: { ...data.reviewAndPublishSection, inspection: {} } };
        onSuccess?.(ad);
        dispatch({ type, payload: { ...ended, isApiError: false, prePublishingCarData: ad, carId } });
        // Not awaited: the ad is usable at once, and a slow or failing report does not hold up the
        // caller.
        if (ad.inspectionID) void dispatch(fetchInspectionReport(ad.inspectionID));
        return;
      }
    } catch (error) {
      logData('ad under creation', error);
      if (!isCurrent()) return;
    }
    // Both a thrown error and a reply without an ad end here. The payload names no carId, so a
    // failure does not announce the requested car as the one shown.
    dispatch({ type, payload: { ...ended, isApiError: true, prePublishingCarData: {} } });
  };

const updated = (prePublishingCarData: PrePublishingCarData, carId: CarId) => ({
  type: PrePublishingActionTypes.UPDATE_PRE_PUBLISHING_AD_DATA,
  payload: { isLoading: false, isApiError: false, prePublishingCarData, carId },
});

/**
 * For whatever saves: the record has it at once, also one that is still on its way, and a reload brings the rest.
 * Without a car it holds for all of the seller's ads.
 */
export const keepInDraft =
  (carId: CarId | undefined, saved: Saved<PrePublishingCarData>): AppThunk =>
  (dispatch, getState) => {
    // Noted whichever ad is shown, so that a request still open for this car gets the change too.
    savedMeanwhile.note({ carId, saved });
    const { carId: shownId, prePublishingCarData: ad } = getState().prePublishing;
    // Without a car, the shown id is compared with itself, so the change applies to the ad on
    // show. With car 2 saved while car 1 is shown, only the note above is made.
    if (isSameCar(carId ?? shownId, shownId)) dispatch(updated(withSaved(ad, saved), shownId));
  };

/** Reloads the ad after a change. If that fails, the record stays as it was. */
export const updatePrePublishingData =
  (authToken: string, carId: CarId): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Once its portal has been left, another ad may be there.
    if (!isSameCar(getState().prePublishing.carId, carId)) return;
    // Two separate questions: whether the same ad is still open, and whether no later reload has
    // begun. Of two reloads of one ad, only the second may write, even if the first is answered
    // last.
    const isSameAd = latestAd.join();
    const isNewest = latestReload.begin();
    try {
      const ad = await requestDraft(authToken, carId);
      if (ad && isSameAd() && isNewest()) dispatch(updated(ad, carId));
    } catch (error) {
      logData('ad under creation', error);
    }
  };

/** The ad as it is by now, for a request that has waited: anew, if another ad is in the store since. */
export const currentDraft =
  (authToken: string, carId: CarId): AppThunk<Promise<PrePublishingCarData>> =>
  async (_, getState) => {
    const { carId: shownId, prePublishingCarData: ad } = getState().prePublishing;
    // The id alone does not prove that the ad is there: after a failed load the record is an empty
    // object, while the id may be that of an earlier success. The details section tells the two
    // apart.
    if (isSameCar(shownId, carId) && ad.adDetailsData) return ad;
    // The result goes to the caller only and is not dispatched, so the ad now on show is left
    // untouched.
    const loaded = await requestDraft(authToken, carId);
    if (!loaded) throw new Error('The ad could not be loaded');
    return loaded;
  };

export const resetPrepublishingCarData = (): AppThunk => (dispatch) => {
  // Without the cancel, a load or report still open could fill the record again after the reset.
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
