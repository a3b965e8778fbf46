import { AppConstants } from '@/constants/app-constants';
import { resetFinanceSelectedValues } from '@/helpers/market/finance';
import { storage } from '@/platform/device/storage';
import { AlgoliaManager } from '@/search/algolia-manager';
import { loadFinanceChoices } from '@/search/finance-preferences';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';
import { removeCarsOfInterestData } from '../actions/cars-of-interest';
import { initializeCarGptChatHistory } from '../actions/conversation';
import { initializeBuyerInquiryData } from '../actions/detail';
import { setEligibilityInfo, setReloadListingsFlag } from '../actions/explore';
import { removeFavouritesData } from '../actions/favorites';
import { resetAdOffers } from '../actions/seller/ad-offers';
import {
  resetPrepublishingCarData,
  setScheduleInspectionBookingData,
  setScheduleInspectionData,
} from '../actions/seller/pre-publishing';
import { resetPostPublishingCarData } from '../actions/seller/published-car';
import { resetPortalType } from '../actions/seller/sell';
import { readEligibility } from '../finance-eligibility';
import { FavoritesManager } from '../lists/favorites-manager';
import { StateStore } from '../state-store';

const PERSONAL_KEYS = [
  AppConstants.FINANCE_ELIGIBILTY_DATA,
  AppConstants.kUserDefaultsSellerToken,
  AppConstants.kUserDefaultsSellerPhone,
  AppConstants.kUserDefaultsSellerEmail,
  AppConstants.kUserDefaultsSellerPassword,
  AppConstants.kUserDefaultsSellerWhatsapp,
  AppConstants.CAR_ADS_LIST,
  AppConstants.LAST_OPENED_CAR_INFO,
  AppConstants.kNotificationParams,
];

/** The highest instalment in the search filter, if it is the one that the finance answers allowed. */
async function forgetInstalment() {
  const outcome = await readEligibility();
  const { emiSelectedMaxValue } = await loadFinanceChoices();
  if (!outcome?.maxEMI || emiSelectedMaxValue.toFixed(3) !== (outcome.maxEMI / 1000).toFixed(3)) return;
  await resetFinanceSelectedValues();
  const search = AlgoliaManager.sharedInstance;
  search.resetFinanceValues();
  search.addFilters();
  StateStore.dispatch(setReloadListingsFlag(true));
}

/**
 * Forgets what a person did on this phone, whichever way their session ends. What is not named here is the
 * device's: saved searches with their alerts, cars seen lately, and the name and number for "Welcome back".
 */
export async function forgetPerson() {
  const { dispatch } = StateStore;
  dispatch(setEligibilityInfo({ eligibleForFinance: true, maxEMI: '' }));
  dispatch(initializeCarGptChatHistory());
  dispatch(removeCarsOfInterestData());
  const lists = FavoritesManager.sharedInstance.forgetAll();
  dispatch(removeFavouritesData());
  await Promise.allSettled([
    lists,
    SpecialAutoCreateAlertManager.sharedInstance.clearLastSearches(),
    forgetInstalment().finally(() => storage.multiRemove(PERSONAL_KEYS)),
  ]);
}

/** What the open screens show, with all that was typed there. */
export function forgetOpenScreens() {
  const { dispatch } = StateStore;
  dispatch(initializeBuyerInquiryData());
  dispatch(resetAdOffers());
  dispatch(resetPostPublishingCarData());
  dispatch(setScheduleInspectionData({}));
  dispatch(setScheduleInspectionBookingData({}));
  dispatch(resetPrepublishingCarData());
  dispatch(resetPortalType());
}
