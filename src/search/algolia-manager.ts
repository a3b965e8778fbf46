import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { sellIndexes } from '@/constants/search-indexes';
import { logData } from '@/helpers/debug-helpers';
import { createLatest } from '@/helpers/latest';
import { getOS } from '@/helpers/system';
import { connectivity } from '@/platform/device/connectivity';
import {
  createSearchClient,
  type FilterList,
  type SearchClient,
  type SearchQuery,
  type SearchReply,
} from '@/platform/services/search-client';
import { settings } from '@/platform/settings';
import { tagFiltersOf } from './filter-query';
import type { ListingHit, MakeModelHit } from './listing-hit';
import type { RequestOperation, RequestOrigin } from './request-labels';
import type { FilterState } from './search-filters';
import { SearchState } from './search-state';
import { catalogueOf, type SellMakeHit, type SellModelHit } from './sell-catalogue';

const { BASIC_INDEX_NAME, HITS_PER_PAGE, TYPO_TOLERANCE } = AppConstants;

const MAX_CARS_BY_ID = 30;
const MAX_MAKE_MODELS = 1000;

type CarIds = readonly (string | number)[];

/** The hits in the order of `ids`, without those that it does not name. */
function inOrderOf(ids: CarIds, hits: ListingHit[]) {
  const distinctIds = [...new Set(ids.map(String))];
  return distinctIds.flatMap((id) => hits.find((hit) => String(hit.carID) === id) ?? []);
}

/** The search client would go on trying. */
async function failOffline() {
  if (!(await connectivity.isConnected())) throw new Error('There is no connection');
}

let instance: AlgoliaManager | undefined;

/** The current search, and every query that the app sends to the search service. */
export class AlgoliaManager extends SearchState {
  static get sharedInstance() {
    instance ??= new AlgoliaManager();
    return instance;
  }

  userIP = '';
  #searchClient: SearchClient | undefined;
  #identifier = '';
  #latestSearch = createLatest();

  /** Fails when the app configuration holds no search credentials. */
  async initialize() {
    const { ALGOLIA_APPLICATION_ID: appId, ALGOLIA_API_KEY: apiKey } =
      FirebaseManager.sharedInstance.remoteConfig;
    if (!appId || !apiKey) throw new Error('The app configuration holds no search credentials');

    this.userIP = (await connectivity.getIPAddress()) ?? '';
    this.#searchClient = createSearchClient({
      appId,
      apiKey,
      userAgent: `${settings.USER_AGENT}_${getOS()}`,
      referer: settings.REFERER,
    });
  }

  /** Names the caller of the queries that follow. */
  setCustomHeader(origin: RequestOrigin | undefined, functionName: string, operation?: RequestOperation) {
    const parts = [`module:${origin}`, `function:${functionName}`, `IP:${this.userIP}`, "extraInfo:''"];
    this.#identifier = [...parts, `operation:${operation}`].join('|-|');
  }

  /** A query that is asked again is answered from memory: call this when the cars may have changed. */
  clearCache() {
    this.#searchClient?.clearCache();
  }

  /** One page of the current search. Page 0 begins a new search, whose page count no older reply replaces. */
  async makeRequest(page: number, saveAsLast = true, origin?: RequestOrigin): Promise<ListingHit[]> {
    const isCurrent = page === 0 ? this.#latestSearch.begin() : this.#latestSearch.join();
    if (!this.isMyListSelected()) {
      this.saveRecentSearch(saveAsLast).catch((error) => logData('The search was not remembered', error));
    }

    // One of the buyer's own lists keeps its order, unless a sort or a make is chosen, and so comes whole.
    const keepsOwnOrder = this.makeModelTags.length === 0 && this.currentIndex === BASIC_INDEX_NAME;
    const ownOrder = keepsOwnOrder ? this.groupTags[0]?.ids : undefined;

    this.setCustomHeader(origin, 'fetchCarsData', this.#pageOperation(page));
    const { hits, nbPages } = await this.#query<ListingHit>({
      ...this.#queryFor(this),
      page,
      hitsPerPage: ownOrder?.length ?? HITS_PER_PAGE,
    });
    if (isCurrent()) this.nPages = nbPages;
    return ownOrder ? inOrderOf(ownOrder, hits) : hits;
  }

  /** Rebuilds the filter string of `state`. The count is the reply's `nbHits`. */
  makeRequestForFiltersCount(state: FilterState, origin?: RequestOrigin, operation?: RequestOperation) {
    this.setCustomHeader(origin, 'makeRequestForFiltersCount', operation);
    this.addFilters(state);
    return this.#query<ListingHit>({ ...this.#queryFor(state), page: 0, hitsPerPage: 1 });
  }

  async makeRequestWithFilters(
    page: number,
    filters: string,
    facetFilters?: FilterList,
    tagFilters?: FilterList,
    hitsPerPage: number = HITS_PER_PAGE,
    indexName = BASIC_INDEX_NAME,
    origin?: RequestOrigin,
  ): Promise<ListingHit[]> {
    this.setCustomHeader(origin, 'fetchCarsDataWithFilter');
    const query = { indexName, page, hitsPerPage, filters, facetFilters, tagFilters };
    const { hits } = await this.#queryInEdition(query);
    return hits;
  }

  async makeRequestWithFiltersForNotification(
    page: number,
    filters: string,
    facetFilters?: FilterList,
    hitsPerPage: number = HITS_PER_PAGE,
    indexName = BASIC_INDEX_NAME,
    origin?: RequestOrigin,
  ) {
    await failOffline();
    this.setCustomHeader(origin, 'fetchCarsDataNotifications');
    const query = { indexName, page, hitsPerPage, filters, facetFilters };
    const { hits, nbPages } = await this.#queryInEdition(query);
    return { hits, nbPages };
  }

  /** One reply for each enabled badge, in the order of `ACTIVE_BADGES`. */
  fetchFeaturedListings(origin?: RequestOrigin) {
    this.setCustomHeader(origin, 'fetchFeaturedCarsListing');
    const queries = AppConstants.ACTIVE_BADGES.filter(({ enable }) => enable).map(({ algoliaIndex }) => ({
      indexName: BASIC_INDEX_NAME,
      filters: `${this.defaultFilters} AND (${algoliaIndex})`,
      hitsPerPage: HITS_PER_PAGE,
      typoTolerance: TYPO_TOLERANCE,
    }));
    return this.#send<ListingHit>(queries);
  }

  /** In the order of `ids`; the favourites come in the service's own. */
  async fetchCarsForObjectIds(ids: CarIds, origin?: RequestOrigin, operation?: RequestOperation) {
    // To the service an empty list of tags means every car.
    if (ids.length === 0) return [];

    this.setCustomHeader(origin, 'fetchCarsForObjectIds', operation);
    const { hits } = await this.#query<ListingHit>({
      indexName: BASIC_INDEX_NAME,
      query: '',
      tagFilters: [ids.map((id) => `c-${id}`)],
      hitsPerPage: MAX_CARS_BY_ID,
      typoTolerance: TYPO_TOLERANCE,
    });
    return origin === 'FavoriteCars' ? hits : inOrderOf(ids, hits);
  }

  /** For a tap that waits for its car. */
  async getListingObjectWithCarIds(ids: CarIds, origin?: RequestOrigin, operation?: RequestOperation) {
    await failOffline();
    return this.fetchCarsForObjectIds(ids, origin, operation);
  }

  async fetchMakeModelListings(query: string, origin?: RequestOrigin, operation?: RequestOperation) {
    this.setCustomHeader(origin, 'fetchMakeModel', operation);
    const indexName = AppConstants.MAKES_MODELS_TRIMS_INDEX_NAME;
    const { hits } = await this.#query<MakeModelHit>({ indexName, query, hitsPerPage: MAX_MAKE_MODELS });
    return hits;
  }

  /** The makes that can be sold here: the most common first, or else by name. */
  async fetchMakes(query: string, isByName = false) {
    this.setCustomHeader('SellFlow', 'fetchMakes', 'MAKES_MODELS_TRIMS_SEARCH');
    const search = { indexName: sellIndexes.makes, query, hitsPerPage: MAX_MAKE_MODELS };
    const { hits } = await this.#query<SellMakeHit>(search);
    return isByName ? hits.sort((one, other) => one.value.localeCompare(other.value)) : hits;
  }

  /** `filters` names the make: `['make:Toyota']`. */
  async fetchModels(filters: FilterList) {
    return catalogueOf(await this.fetchModelsWhileSearching('', filters));
  }

  async fetchModelsWhileSearching(query: string, filters: FilterList) {
    this.setCustomHeader('SellFlow', 'fetchModels', 'MAKES_MODELS_TRIMS_SEARCH');
    const search = {
      indexName: sellIndexes.models,
      query,
      facetFilters: filters,
      hitsPerPage: MAX_MAKE_MODELS,
    };
    return (await this.#query<SellModelHit>(search)).hits;
  }

  #pageOperation(page: number): RequestOperation {
    if (this.getFiltersCount() > 0) return 'FILTER_APPLIED';
    return page === 0 ? 'FIRST_LISTING_PAGE_RESULT' : 'LISTING_PAGE_PAGINATION_RESULT';
  }

  #queryFor(state: FilterState): SearchQuery {
    return {
      indexName: this.currentIndex,
      filters: state.currentFilters,
      facetFilters: this.createFacetFilters(state),
      numericFilters: this.createNumericFilters(state),
      tagFilters: tagFiltersOf(state),
    };
  }

  /** The index holds the cars of both editions, each priced in its own currency. */
  #queryInEdition(query: SearchQuery) {
    const numericFilters = [`country_id=${this.country_id}`];
    return this.#query<ListingHit>({ ...query, numericFilters, typoTolerance: TYPO_TOLERANCE });
  }

  async #query<Hit>(query: SearchQuery): Promise<SearchReply<Hit>> {
    const [reply] = await this.#send<Hit>([query]);
    return reply as SearchReply<Hit>;
  }

  async #send<Hit>(queries: SearchQuery[]) {
    if (!this.#searchClient) throw new Error('The search manager is not initialised');
    try {
      return await this.#searchClient.search<Hit>(queries, this.#identifier);
    } catch (error) {
      logData('A search failed', error instanceof Error ? error.message : error);
      throw error;
    }
  }
}
