import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { eventLog } from '@/helpers/event-log';
import { isRefusal } from '@/helpers/request-checks';
import { ApiService } from '@/network/api-service';
import type { Id } from '@/network/wire';
import { storage } from '@/platform/device/storage';
import type { MakeModels } from '@/search/alerts/alert-criteria';
import { findAlert, isSameSearch } from '@/search/alerts/same-search';
import {
  changeSavedSearches,
  createAlert,
  readSavedSearches,
  storeSavedSearches,
} from '@/search/alerts/saved-list';
import { rememberChoice } from '@/search/alerts/unwanted-alerts';
import type { SavedSearch } from '@/search/saved-search';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';
import type { AppThunk } from '../state-store';
import { fetchAllMakeModel } from './make-models';

type Undo = () => Promise<unknown>;

const { ALERT_ADDED_EVENT_TRIGGERED, ALERT_REMOVED_EVENT_TRIGGERED, SEARCH_SAVED } = AnalyticsEventNames;
const { LAST_SEARCHES_LOCAL_STORAGE_KEY } = AppConstants;

const logFailure = (error: unknown) => logData('saved searches', error);

/** By which an alert names its makes and models. All earlier requests for them may have failed. */
const loadMakeModels = (): AppThunk<Promise<MakeModels>> => async (dispatch, getState) => {
  if (getState().buyerProps.listMakeModel.length === 0) await dispatch(fetchAllMakeModel());
  return getState().buyerProps.listMakeModel;
};

/** Runs a change of several steps. When one fails, the backend is asked to take back those that it has done. */
function whollyOrNot(change: (undos: Undo[]) => Promise<void>) {
  return changeSavedSearches(async () => {
    const undos: Undo[] = [];
    try {
      await change(undos);
    } catch (error) {
      logFailure(error);
      await Promise.allSettled(undos.map((undo) => undo()));
      throw error;
    }
  });
}

async function setStatus(criteriaId: Id, isOn: boolean, undos: Undo[]) {
  const api = ApiService.sharedInstance;
  const { data } = await api.updateAlertActiveStatus(criteriaId, isOn);
  if (isRefusal(data)) throw new Error('The backend did not switch the alert');
  undos.push(() => api.updateAlertActiveStatus(criteriaId, !isOn));
}

function reportAlertRemoved() {
  AnalyticsManager.sharedInstance.logFirebaseEvent(ALERT_REMOVED_EVENT_TRIGGERED);
  AnalyticsManager.sharedInstance.logKochavaEventWithString(ALERT_REMOVED_EVENT_TRIGGERED);
}

const replacing = (list: SavedSearch[], old: SavedSearch | undefined, entry: SavedSearch) =>
  old ? list.map((each) => (each === old ? entry : each)) : [entry, ...list];

/** Keeps a search, sent or not, in the place of an earlier entry for the same search. Gives that one. */
async function keep(search: SavedSearch, isSent: boolean, makeModels: MakeModels, undos: Undo[]) {
  const api = ApiService.sharedInstance;
  const list = await readSavedSearches();
  const replaced = findAlert(list, search);
  const oldId = replaced?.criteriaId;

  let entry: SavedSearch = { ...search, isSaved: true, auto_created: 0, criteriaId: oldId };
  if (isSent) {
    const created = await createAlert(search, makeModels);
    undos.push(() => api.removeAlertsForCurrentDevice(created.criteriaId));
    entry = created;
  } else if (oldId && replaced.alert) {
    await setStatus(oldId, false, undos);
  }
  undos.push(await rememberChoice(search, Boolean(search.alert)));
  undos.push(() => storeSavedSearches(list));
  await storeSavedSearches(replacing(list, replaced, entry));

  // Last, since nothing brings it back.
  if (isSent && oldId && oldId !== entry.criteriaId) await api.removeAlertsForCurrentDevice(oldId);
  return replaced;
}

/** Saves a search with its `alert` on or off. */
export const onSaveSearch =
  (search: SavedSearch): AppThunk<Promise<void>> =>
  (dispatch) =>
    whollyOrNot(async (undos) => {
      AnalyticsManager.sharedInstance.logFirebaseEvent(SEARCH_SAVED, { Alerts: search.alert ? 'On' : 'Off' });
      // The first search that a device saves is sent even without an alert.
      const isSent = search.alert || (await readSavedSearches()).length === 0;
      const replaced = await keep(search, isSent, await dispatch(loadMakeModels()), undos);

      const autoAlerts = SpecialAutoCreateAlertManager.sharedInstance;
      if (isSent) eventLog.current.alertCreated('manual');
      if (replaced?.auto_created === 1) autoAlerts.clearLastSearches().catch(logFailure);
      else if (isSent) autoAlerts.clearLastSearch().catch(logFailure);
    });

/** Switches the alert of a saved search on or off. */
export const updateAlertStatus =
  (criteriaId: Id, alert: boolean): AppThunk<Promise<void>> =>
  () =>
    whollyOrNot(async (undos) => {
      await setStatus(criteriaId, alert, undos);
      const list = await readSavedSearches();
      const entry = list.find((each) => each.criteriaId === criteriaId);
      if (entry) undos.push(await rememberChoice(entry, alert));
      await storeSavedSearches(list.map((each) => (each === entry ? { ...each, alert } : each)));

      // The reports count every switch under this name, whichever way it went.
      reportAlertRemoved();
    });

/** Gives an alert to a search that the backend does not know yet: the last one, or one saved on the device. */
export const addAlertToSearch =
  (search: SavedSearch): AppThunk<Promise<void>> =>
  (dispatch) =>
    whollyOrNot(async (undos) => {
      await keep({ ...search, alert: true }, true, await dispatch(loadMakeModels()), undos);

      eventLog.current.alertCreated('manual');
      AnalyticsManager.sharedInstance.logKochavaEventWithString(ALERT_ADDED_EVENT_TRIGGERED);
      SpecialAutoCreateAlertManager.sharedInstance.clearLastSearch().catch(logFailure);
    });

/** Deletes a saved search, and its alert at the backend if it has one. */
export const deleteSavedSearch =
  (search: SavedSearch): AppThunk<Promise<void>> =>
  () =>
    whollyOrNot(async (undos) => {
      const { criteriaId } = search;
      undos.push(await rememberChoice(search, false));
      if (criteriaId) {
        await SpecialAutoCreateAlertManager.sharedInstance.forgetAlert(criteriaId);
        await ApiService.sharedInstance.removeAlertsForCurrentDevice(criteriaId);
      }
      const isDeleted = (entry: SavedSearch) =>
        criteriaId ? entry.criteriaId === criteriaId : !entry.criteriaId && isSameSearch(entry, search);

      // As the last search it would come back at once.
      const [last] = await storage.getItems<SavedSearch>(LAST_SEARCHES_LOCAL_STORAGE_KEY);
      if (last && isSameSearch(last, search)) await storage.setItems(LAST_SEARCHES_LOCAL_STORAGE_KEY, []);
      await storeSavedSearches((await readSavedSearches()).filter((entry) => !isDeleted(entry)));
      if (criteriaId) reportAlertRemoved();
    });
