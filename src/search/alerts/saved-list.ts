import { AppConstants } from '@/constants/app-constants';
import { createHolder } from '@/helpers/holder';
import { createLatest } from '@/helpers/latest';
import { isRefusal } from '@/helpers/request-checks';
import { ApiService } from '@/network/api-service';
import { storage } from '@/platform/device/storage';
import type { SavedSearch } from '../saved-search';
import { createAlertObject, type MakeModels } from './alert-criteria';

const KEY = AppConstants.RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY;

/** Hands the changed list to the store. */
export const savedListListener = createHolder<(list: SavedSearch[]) => unknown>(() => {});

const latestList = createLatest();
let lastChange: Promise<unknown> = Promise.resolve();

/** The result tells, once no change is under way, whether the saved searches are still what they were at this call. */
export function watchSavedSearches() {
  const isCurrent = latestList.join();
  return () => lastChange.then(isCurrent);
}

/** The device's saved searches, manual and automatic, newest first. */
export const readSavedSearches = () => storage.getItems<SavedSearch>(KEY);

/** The backend may give an older alert for a new search, which then takes its place. */
const isNewestOfAlert = ({ criteriaId }: SavedSearch, at: number, list: SavedSearch[]) =>
  !criteriaId || list.findIndex((other) => other.criteriaId === criteriaId) === at;

export async function storeSavedSearches(searches: SavedSearch[]) {
  const list = searches.filter(isNewestOfAlert);
  latestList.begin();
  await storage.setItems(KEY, list);
  await savedListListener.current(list);
}

/**
 * Changes run one after the other, so that each decides on what the one before has left. A list that was read in the
 * middle of one holds an alert twice, or none.
 */
export function changeSavedSearches<Result>(change: () => Promise<Result>): Promise<Result> {
  const done = lastChange.then(async () => {
    const isUntouched = latestList.join();
    try {
      return await change();
    } finally {
      if (!isUntouched()) latestList.begin();
    }
  });
  lastChange = done.catch(() => {});
  return done;
}

/** Creates the alert at the backend, and gives the search as it is then kept. */
export async function createAlert(search: SavedSearch, makeModels: MakeModels, auto_created = 0) {
  const alert = createAlertObject(search, makeModels);
  const { data } = await ApiService.sharedInstance.addAlertsForCurrentDevice([alert], auto_created);
  const criteriaId = data?.response?.wishlists?.[0]?.criteriaId;
  if (!criteriaId || isRefusal(data)) throw new Error('The reply names no alert');
  return { ...search, criteriaId, isSaved: true, auto_created };
}
