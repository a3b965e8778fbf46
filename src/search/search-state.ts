import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { createLatest } from '@/helpers/latest';
import { settings } from '@/platform/settings';
import { applyFinanceMode, completeSpecs, leaveFinanceMode } from './filter-expressions';
import { clausesOf, facetFiltersOf, filterKindsOf, numericFiltersOf } from './filter-query';
import { filterTable } from './filter-table';
import {
  FINANCE_CHOICES,
  getDefaultFinanceChoices,
  getFinanceLimits,
  loadFinanceChoices,
  storeFinanceChoices,
} from './finance-preferences';
import { rememberSearch } from './recent-search';
import {
  type AlertStatus,
  getAlgoliaObject,
  type SavedSearch,
  takeSnapshot,
  toFilters,
} from './saved-search';
import { SearchFields } from './search-fields';
import {
  type FilterState,
  type GroupTag,
  getAllCitiesLabel,
  getMaxYear,
  isDownPaymentChanged,
  isInstalmentChanged,
  isLoanPeriodChanged,
  isMileageRangeChanged,
  isPriceRangeChanged,
  isYearRangeChanged,
  MAX_MILEAGE,
  MAX_PRICE,
  MIN_MILEAGE,
  MIN_PRICE,
  SearchFilters,
} from './search-filters';
import { indexesBySortType } from './sort-indexes';

const SLIDER_FIELDS = (Object.keys(filterTable) as (keyof SearchFilters)[]).filter(
  (name) => name !== 'badges' && name !== 'fuelType' && name !== 'priceGuidanceBadge',
);

/** The one search of the app: what can be asked about it and done to it, short of running it. */
export class SearchState extends SearchFields {
  #latestRestore = createLatest();

  // Starting values

  initializeDefaultValuesFromRemoteConfig() {
    Object.assign(this, getFinanceLimits(), getDefaultFinanceChoices());
    this.yearMaxValue = getMaxYear();
    this.country_id = settings.countryId;
  }

  async updateYearFromConfig() {
    this.yearMaxValue = getMaxYear();
  }

  /** Ends once the buyer's stored choices are back. */
  resetFinanceValues() {
    Object.assign(this, leaveFinanceMode(this));
    // It is not restored below.
    if (this.downPayment === 0) this.isDownPaymentChosen = false;
    Object.assign(this, getFinanceLimits());
    return this.initializeNonDefaultFinancingValues();
  }

  /** Restores the buyer's stored choices, but for those that are set anew while they are being read. */
  async initializeNonDefaultFinancingValues() {
    const isCurrent = this.#latestRestore.begin();
    const wasAssigned = this.watchAssignments();
    const stored = await loadFinanceChoices();
    if (!isCurrent()) return;
    for (const name of FINANCE_CHOICES) {
      if (!wasAssigned(name)) this[name] = stored[name];
    }
  }

  resetDefaultFinancingValues() {
    const defaults = getDefaultFinanceChoices();
    Object.assign(this, defaults, { isDownPaymentChosen: false });
    return storeFinanceChoices(defaults);
  }

  // What is chosen

  isEmiChanged() {
    return isInstalmentChanged(this, this);
  }

  isDownPaymentChanged() {
    return isDownPaymentChanged(this, this);
  }

  /** Nobody has chosen the one that a search starts with. */
  hasChosenDownPayment() {
    return this.isDownPaymentChosen || this.isDownPaymentChanged();
  }

  isLoanPeriodChanged() {
    return isLoanPeriodChanged(this, this);
  }

  isFinancingChanged() {
    const isChanged = this.isEmiChanged() || this.isDownPaymentChanged() || this.isLoanPeriodChanged();
    return this.isFinanceSelected && isChanged;
  }

  isYearSliderChanged(state: FilterState = this) {
    return isYearRangeChanged(state);
  }

  isMileageSliderChanged(state: FilterState = this) {
    return isMileageRangeChanged(state);
  }

  isPriceSliderChanged(state: FilterState = this) {
    return isPriceRangeChanged(state);
  }

  isSliderChanged(state: FilterState = this) {
    const ranges = [isYearRangeChanged, isMileageRangeChanged, isPriceRangeChanged];
    return ranges.some((isChanged) => isChanged(state)) || this.isFinancingChanged();
  }

  isLocationFilterSelected() {
    return this.currentCityId.length > 0;
  }

  isMyListSelected(state: FilterState = this) {
    return state.groupTags.length > 0;
  }

  getFiltersCount(state: FilterState = this) {
    return filterKindsOf(state, this).size;
  }

  /** Colour ids are counted, but without their names they filter nothing. */
  isFiltersSelected() {
    return filterKindsOf({ ...this, colorsIds: [] }, this).size > 0;
  }

  isOnlyBadgesSelected(
    { exemptBadges = [] }: { exemptBadges?: readonly string[] } = {},
    state: FilterState = this,
  ) {
    const hasExemptBadge = state.badges.some((badge) => exemptBadges.includes(badge));
    return state.badges.length > 0 && !hasExemptBadge && this.getFiltersCount(state) === 1;
  }

  /** No alert is offered for one of the buyer's own lists, nor for badges alone, top condition apart. */
  isWorthAnAlert(state: FilterState = this) {
    const exemptBadges = [AppConstants.TOP_CONDITION_BADGE];
    const isOnlyBadges = this.isOnlyBadgesSelected({ exemptBadges }, state);
    return this.getFiltersCount(state) > 0 && !this.isMyListSelected(state) && !isOnlyBadges;
  }

  // Makes, models and the buyer's own lists

  setTagFilters(tags: readonly (string | null | undefined)[]) {
    this.makeModelTags = tags.map((tag) => tag?.toLowerCase() ?? '');
  }

  addToTagFilters(tag: string | undefined) {
    if (tag) this.makeModelTags = [...this.makeModelTags, tag.toLowerCase()];
  }

  clearTagFilters() {
    this.makeModelTags = [];
  }

  setGroupTagFilters(groupTags: readonly GroupTag[]) {
    this.groupTags = groupTags;
  }

  saveSelectedSearchSuggestion(text: string) {
    this.selectedSearchSuggestion = text;
  }

  /** The name of the make or model in the app language, when exactly one is searched for. */
  getSearchText(): string {
    const [tag, ...others] = this.makeModelTags;
    if (!tag || others.length > 0) return '';
    return FirebaseManager.sharedInstance.getCompleteMakeModelTranslationUsingIterations(tag);
  }

  // Clearing

  /** Turns finance mode off, too. The sort stays. Ends once the buyer's stored finance choices are back. */
  clearFilters() {
    const { hasPriceGuidance, downPayment, loanPeriodYears, emiSelectedMinValue, emiSelectedMaxValue } = this;
    const kept = { hasPriceGuidance, downPayment, loanPeriodYears, emiSelectedMinValue, emiSelectedMaxValue };
    Object.assign(this, { ...new SearchFilters(), ...kept });
    this.currentFilters = this.defaultFilters;
    return this.resetFinanceValues();
  }

  /** For a new search by the same kind of price. A query in finance mode counts on the buyer's stored choices. */
  async startOver() {
    const stored = await loadFinanceChoices();
    const { isFinanceSelected } = this;
    this.clearFilters();
    Object.assign(this, stored, { isFinanceSelected });
  }

  clearSliderFilters() {
    this.yearMinValue = AppConstants.YEAR_MIN;
    this.yearMaxValue = getMaxYear();
    this.mileageMinValue = MIN_MILEAGE;
    this.mileageMaxValue = MAX_MILEAGE;
    this.priceMinValue = MIN_PRICE;
    this.priceMaxValue = MAX_PRICE;
    this.currentFilters = this.defaultFilters;
  }

  clearLocationFilters() {
    this.currentCity = getAllCitiesLabel();
    this.currentCityId = [];
    this.currentFilters = this.defaultFilters;
  }

  // Snapshots

  prepareRecentSearchObject(source: SavedSearch = {}): SavedSearch {
    if (Object.keys(source).length > 0) return takeSnapshot(source);
    return this.getFiltersCount() > 0 ? this.#takeSnapshot() : {};
  }

  async saveRecentSearch(alsoLast = true) {
    if (this.getFiltersCount() > 0) await rememberSearch(this.#takeSnapshot(), alsoLast);
  }

  /** The search itself goes on with what its snapshot asks for. */
  #takeSnapshot() {
    this.features = completeSpecs(this.features);
    return takeSnapshot(this);
  }

  /** Loads a kept search; the caller runs `addFilters` afterwards. */
  setFiltersObj(search: SavedSearch, clearSaved = false) {
    const { selectedSearchSuggestion: _ignored, ...filters } = toFilters(search);
    Object.assign(this, filters, { isSaved: filters.isSaved && !clearSaved });
    if (!this.isFiltersSelected()) return;
    const { emiSelectedMinValue, emiSelectedMaxValue } = this;
    storeFinanceChoices({ emiSelectedMinValue, emiSelectedMaxValue });
  }

  /** The buyer looks for something else than what he saved. */
  markUnsaved() {
    this.isSaved = false;
    this.alert = false;
  }

  getAlertStatusObject(): AlertStatus {
    const { nPages, isSaved } = this;
    return { ...getAlgoliaObject(this), nPages, isSaved, filtersCount: this.getFiltersCount() };
  }

  // The filter expressions

  /** Builds the filter string anew. Run it after changing the filters, before the next query. */
  addFilters(state: FilterState = this) {
    state.currentFilters = this.defaultFilters;
    this.addSliderFilters(state);
    this.addBadgesFilters(state);
    this.addFuelTypeFilter(state);
    this.addPriceGuidanceFilters(state);
  }

  /** What no other step adds. */
  addSliderFilters(state: FilterState = this) {
    if (state.isFinanceSelected) applyFinanceMode(state);
    this.#append(state, SLIDER_FIELDS);
  }

  addBadgesFilters(state: FilterState = this) {
    this.#append(state, ['badges']);
  }

  addFuelTypeFilter(state: FilterState = this) {
    this.#append(state, ['fuelType']);
  }

  addPriceGuidanceFilters(state: FilterState = this) {
    this.#append(state, ['priceGuidanceBadge']);
  }

  createFacetFilters(state: FilterState = this) {
    return facetFiltersOf(state);
  }

  createNumericFilters(state: FilterState = this) {
    return numericFiltersOf(state, this.country_id);
  }

  #append(state: FilterState, fields: readonly (keyof SearchFilters)[]) {
    const clauses = clausesOf(state, state.emiMaxValue ?? this.emiMaxValue, fields);
    state.currentFilters = (state.currentFilters ?? this.defaultFilters) + clauses;
  }

  // The sort

  /** `order` is 0 for ascending. A sort type without an index of its own keeps the current one. */
  sortOrderSelected(sortType: string, order: number) {
    const sortOrder = order === 0 ? 'asc' : 'desc';
    this.currentIndex = indexesBySortType[sortType]?.[sortOrder] ?? this.currentIndex;
    this.sortType = sortType;
    this.sortOrder = sortOrder;
  }

  clearSortOrder() {
    this.updateIndexBasedOnEnvironment();
    this.sortType = '';
    this.sortOrder = '';
  }

  isSortFiltersSelected() {
    return this.sortType !== '' && this.sortOrder !== '';
  }

  updateIndexBasedOnEnvironment() {
    this.currentIndex = AppConstants.BASIC_INDEX_NAME;
  }
}
