/*
 * Brings what the device remembers back into the store at startup: banner, favourites, seen cars,
 * portal type and finance eligibility. The functions don't depend on each other's results, and
 * where a stored value is missing or incomplete, the store keeps what it has.
 */
import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';
import { setAdTypeBannerVisible } from './actions/browse';
import { setEligibilityInfo } from './actions/explore';
import { setPortalType } from './actions/seller/sell';
import { initializeSeenCars } from './actions/viewed-cars';
import { readEligibility } from './finance-eligibility';
import { FavoritesManager } from './lists/favorites-manager';
import { StateStore } from './state-store';

export async function checkAdTypeBannerVisible() {
  const wasPressed = (await storage.get(AppConstants.AD_TYPE_BANNER_PRESSED)) === 'true';
  if (wasPressed) StateStore.dispatch(setAdTypeBannerVisible(false));
}

/** So that hearts and viewed marks are right on the first list. */
export const loadFavoritesAndSeenCars = () =>
  Promise.all([
    FavoritesManager.sharedInstance.getDefaultArrayFromLocalStorage(),
    StateStore.dispatch(initializeSeenCars()),
  ]);

/**
 * Needs both parts: '1234,published' gives 'published', while '1234' leaves the type undefined and
 * ',published' an empty id, so neither is dispatched.
 */
export async function setPortalTypeIfNotSet() {
  const [carId, type] = (await storage.get(AppConstants.LAST_OPENED_CAR_INFO)).split(',');
  if (carId && type) StateStore.dispatch(setPortalType(type));
}

/**
 * A completed check with a negative answer is dispatched too; only a missing one is passed over.
 */
export async function setEligibleValues() {
  const check = await readEligibility();
  if (!check) return;
  StateStore.dispatch(setEligibilityInfo({ eligibleForFinance: check.isEligible, maxEMI: check.maxEMI }));
}
