import { AppConstants } from '@/constants/app-constants';
import { storage } from '@/platform/device/storage';

let instance: SpecialAutoCreateAlertManager | undefined;

/** Keeps what the automatic alert for the buyer's last search is decided on. */
export class SpecialAutoCreateAlertManager {
  static get sharedInstance() {
    instance ??= new SpecialAutoCreateAlertManager();
    return instance;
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
