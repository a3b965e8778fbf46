import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData, logErrorOnBugsnag } from '@/helpers/debug-helpers';
import { eventLog } from '@/helpers/event-log';
import { storage } from '@/platform/device/storage';
import { canBeAnAlert, type MakeModels } from './alerts/alert-criteria';
import { hasSameCriteria, isSameSearch } from './alerts/same-search';
import { changeSavedSearches, createAlert, readSavedSearches, storeSavedSearches } from './alerts/saved-list';
import { isUnwanted } from './alerts/unwanted-alerts';
import { AlgoliaManager } from './algolia-manager';
import type { SavedSearch } from './saved-search';

const { LAST_SEARCH, LAST_SEARCH_CREATED_ALERT } = AppConstants;

type LastSearchUpdate = {
  /** The search on the screen, when there is none. */
  recentSearch?: SavedSearch;
  saveImmediately?: boolean;
  makeModelListing?: MakeModels;
};

const isEmpty = (search: SavedSearch) => Object.keys(search).length === 0;
const read = async (key: string) => (await storage.getObject<SavedSearch>(key)) ?? {};

export const isAutoAlertEnabled = () =>
  Number(FirebaseManager.sharedInstance.remoteConfig.auto_create_alert) === 1;

let instance: SpecialAutoCreateAlertManager | undefined;

/** Remembers the buyer's last search, and creates an alert for it: on a timer, or at once when it finds nothing. */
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

  /** Never fails, and need not be waited for. */
  async updateLastSearch({
    recentSearch = {},
    saveImmediately = false,
    makeModelListing = [],
  }: LastSearchUpdate) {
    const search = isEmpty(recentSearch) ? this.#searchOnScreen() : recentSearch;
    if (isEmpty(search) || !canBeAnAlert(search)) return;
    // In turn, so that the next search does not take this one's place before its alert is there.
    await changeSavedSearches(async () => {
      if (await this.#isSettled(search)) return;
      await storage.setObject(LAST_SEARCH, search);
      if (saveImmediately) await this.#alertLastSearch(makeModelListing);
    }).catch((error) => logData('The last search was not remembered', error));
  }

  async checkIfLastSearchIsAlreadyCreated(search: SavedSearch) {
    return (await readSavedSearches()).some((saved) => isSameSearch(saved, search));
  }

  async checkIfAutoCreateAlertCriteriaMeet() {
    const [lastSearch, lastAlerted] = await Promise.all([read(LAST_SEARCH), read(LAST_SEARCH_CREATED_ALERT)]);
    const isNew = !isEmpty(lastSearch) && (isEmpty(lastAlerted) || !hasSameCriteria(lastSearch, lastAlerted));
    return { criteriaMet: isNew && !(await this.#isSettled(lastSearch)), lastSearch };
  }

  saveImmediateAutoAlert(makeModels: MakeModels) {
    return changeSavedSearches(() => this.#alertLastSearch(makeModels));
  }

  /** After a failure nothing is stored, so the next tick tries again. */
  async saveSpecialAlert(makeModels: MakeModels, lastSearch: SavedSearch) {
    if (!isAutoAlertEnabled() || makeModels.length === 0) return;
    try {
      const created = await createAlert({ ...lastSearch, alert: true }, makeModels, 1);
      eventLog.current.alertCreated('auto');
      await this.saveToLocalAlertList(created);
      await storage.setObject(LAST_SEARCH_CREATED_ALERT, created);
    } catch (error) {
      logErrorOnBugsnag('Special alert didnt created', 'SPECIAL ALERT', { error });
    }
  }

  async saveToLocalAlertList(search: SavedSearch) {
    await storeSavedSearches([search, ...(await readSavedSearches())]);
  }

  /** The buyer deletes an alert. If it was the automatic one, its search is not to bring another. */
  async forgetAlert(criteriaId: SavedSearch['criteriaId']) {
    const [lastSearch, lastAlerted] = await Promise.all([read(LAST_SEARCH), read(LAST_SEARCH_CREATED_ALERT)]);
    if (String(lastAlerted.criteriaId) !== String(criteriaId)) return;
    if (hasSameCriteria(lastSearch, lastAlerted)) await this.clearLastSearch();
    await this.clearLastCreatedSearches();
  }

  clearLastSearch() {
    return storage.setObject(LAST_SEARCH, {});
  }

  clearLastCreatedSearches() {
    return storage.setObject(LAST_SEARCH_CREATED_ALERT, {});
  }

  async clearLastSearches() {
    await Promise.all([this.clearLastSearch(), this.clearLastCreatedSearches()]);
  }

  async #alertLastSearch(makeModels: MakeModels) {
    const { criteriaMet, lastSearch } = await this.checkIfAutoCreateAlertCriteriaMeet();
    if (criteriaMet) await this.saveSpecialAlert(makeModels, lastSearch);
  }

  /** The buyer has an alert for it, or wants none. */
  async #isSettled(search: SavedSearch) {
    return (await this.checkIfLastSearchIsAlreadyCreated(search)) || (await isUnwanted(search));
  }

  /** Empty where the search says too little about what the buyer wants. */
  #searchOnScreen(): SavedSearch {
    const search = AlgoliaManager.sharedInstance;
    return !this.isFilterSelectedFromDeepLink && search.isWorthAnAlert()
      ? search.prepareRecentSearchObject()
      : {};
  }
}
