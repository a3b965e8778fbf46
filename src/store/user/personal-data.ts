import { AppConstants } from '@/constants/app-constants';
import { NavigationService } from '@/navigation/navigation-service';
import { storage } from '@/platform/device/storage';
import { readSavedSearches } from '@/search/alerts/saved-list';
import { AlgoliaManager } from '@/search/algolia-manager';
import { forgetFinanceChoices, loadFinanceChoices } from '@/search/finance-preferences';
import type { SavedSearch } from '@/search/saved-search';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';
import { removeCarsOfInterestData } from '../actions/cars-of-interest';
import { initializeCarGptChatHistory } from '../actions/conversation';
import { forgetAskedQuestions } from '../actions/detail';
import { setEligibilityInfo, setReloadListingsFlag } from '../actions/explore';
import { removeFavouritesData } from '../actions/favorites';
import { showSavedSearches } from '../actions/searches';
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
import { forgetLeftUnsent, forgetUnsent } from '../unsent';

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

/** The loan in the filter and in the last search, if its highest instalment is what the finance answers allowed. */
async function forgetLoan() {
  const { maxEMI } = (await readEligibility()) ?? {};
  if (!maxEMI) return;
  const isTheirs = ({ emiSelectedMaxValue }: SavedSearch) =>
    Number(emiSelectedMaxValue).toFixed(3) === (maxEMI / 1000).toFixed(3);

  const [lastSearch] = await storage.getItems<SavedSearch>(AppConstants.LAST_SEARCHES_LOCAL_STORAGE_KEY);
  if (lastSearch && isTheirs(lastSearch)) {
    await storage.remove(AppConstants.LAST_SEARCHES_LOCAL_STORAGE_KEY);
    await StateStore.dispatch(showSavedSearches(await readSavedSearches()));
  }
  if (!isTheirs(await loadFinanceChoices())) return;
  await forgetFinanceChoices();
  const search = AlgoliaManager.sharedInstance;
  search.isDownPaymentChosen = false;
  await search.resetFinanceValues();
  search.addFilters();
  StateStore.dispatch(setReloadListingsFlag(true));
}

/** The search itself may be for their favourites. */
function forgetFavouritesSearch() {
  const search = AlgoliaManager.sharedInstance;
  if (search.groupTags[0]?.tagKey !== AppConstants.FAVOURITES_TAG) return;
  search.setGroupTagFilters([]);
  StateStore.dispatch(setReloadListingsFlag(true));
}

/**
 * Forgets what a person did on this phone, whichever way their session ends. What is not named here is the
 * device's: saved searches with their alerts, cars seen lately, and the name and number for "Welcome back".
 */
export async function forgetPerson() {
  const { dispatch } = StateStore;
  forgetLeftUnsent();
  dispatch(setEligibilityInfo({ eligibleForFinance: true, maxEMI: '' }));
  dispatch(initializeCarGptChatHistory());
  dispatch(forgetAskedQuestions());
  dispatch(removeCarsOfInterestData());
  const lists = FavoritesManager.sharedInstance.forgetAll();
  dispatch(removeFavouritesData());
  forgetFavouritesSearch();
  await Promise.allSettled([
    lists,
    SpecialAutoCreateAlertManager.sharedInstance.clearLastSearches(),
    forgetLoan().finally(() => storage.multiRemove(PERSONAL_KEYS)),
  ]);
}

export type OpenScreens = { routes: string[]; unsent: string[] };

/** What is still open at the end of a session. */
export const listOpenScreens = (): OpenScreens => ({
  routes: NavigationService.openScreens(),
  unsent: forgetLeftUnsent(),
});

/** Closes these screens, and forgets what they show and what was typed there. */
export function closeScreens({ routes, unsent }: OpenScreens) {
  const { dispatch } = StateStore;
  forgetUnsent(...unsent);
  dispatch(resetAdOffers());
  dispatch(resetPostPublishingCarData());
  dispatch(setScheduleInspectionData({}));
  dispatch(setScheduleInspectionBookingData({}));
  dispatch(resetPrepublishingCarData());
  dispatch(resetPortalType());
  NavigationService.closeScreens(routes);
}
