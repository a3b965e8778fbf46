import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/storage';

/** Keeps what the automatic alert for the buyer's last search is decided on. */
export class SpecialAutoCreateAlertManager {
  static #instance: SpecialAutoCreateAlertManager | undefined;

  static get sharedInstance() {
    SpecialAutoCreateAlertManager.#instance ??= new SpecialAutoCreateAlertManager();
    return SpecialAutoCreateAlertManager.#instance;
  }

  /** Filters that a link set say nothing about what the buyer wants. */
  isFilterSelectedFromDeepLink = false;

  updateFilterSelectedFromDeepLink(isFromDeepLink: boolean) {
    this.isFilterSelectedFromDeepLink = isFromDeepLink;
  }

  clearLastSearch() {
    return storage.setObject(AppConstants.LAST_SEARCH, {});
  }

  clearLastCreatedSearches() {
    return storage.setObject(AppConstants.LAST_SEARCH_CREATED_ALERT, {});
  }

  async clearLastSearches() {
    await Promise.all([this.clearLastSearch(), this.clearLastCreatedSearches()]);
  }
}
