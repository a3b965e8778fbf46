/**
 * Holds the `type` strings that actions carry, and the types that tie an action to one of them.
 * `named` turns a list of names into an object whose keys equal their values; its `const` type
 * parameter keeps each name a literal, and the cast brings those literals back after
 * `Object.fromEntries` has widened them to `string`. The groups meet in `Vocabulary`, where
 * `Action` looks up the literal for a name, so a misspelt name does not compile.
 */
const named = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [N in Name]: N };

/**
 * A key is not always its value: `SORTING_CHANGED` is sent as 'sorting_changed' and
 * `SET_SAVE_SEARCH` as 'save_Searches', so compare with the constant, not with its name. `as
 * const` keeps the values written out below literal; widened to `string`, they could no longer
 * tell one action from another.
 */
export const ActionTypes = {
  ...named(
    // The buyer's lists
    'SET_APP_REGION',
    'SET_APP_RTL',
    'FETCH_FAVORITES',
    'ADD_TO_FAVORITES',
    'REMOVE_FROM_FAVORITES',
    'FETCH_RECENT',
    'ADD_TO_RECENT',
    'ADD_TO_SEEN',
    'FETCH_MAKE_MODEL',
    'FETCH_RECOMMENDED',
    'SET_BEST_DEALS_LIST',
    'FETCH_CARS_OF_INTEREST',
    'ADD_TO_CARS_OF_INTEREST',
    'REMOVE_CARS_OF_INTEREST_DATA',
    // Searches and notifications
    'SET_SHOW_BTN',
    'SET_RECENT_SEARCHES_UNSAVED_DATA',
    'SET_RECENT_SEARCHES_DATA',
    'UPDATE_SEARCHES_DATA_AFTER_DELETE',
    'UPDATE_RECENT_SEARCHES_DATA',
    'UPDATE_SEARCHES_DATA',
    'UPDATE_SINGLE_SEARCH_DATA',
    'REMOVE_RECENT_SEARCH_DATA',
    'SET_PERSONALIZED_CARD_STATUS',
    'GET_NOTIFICATION_STATE',
    'UPDATE_NOTIFICATION_VIEWED_STATE',
    'SET_VISIBILITY_OF_NOTIFICATION_PERMISSION_PROMPT',
    'UPDATE_NOTIFICATION_PERMISSION_STATUS',
    // The results screen
    'RESTART_RESULTS',
    'CALCULATE_RESULTS_COUNT',
    'SET_RELOAD_LISTINGS_FLAG',
    'SET_ELIGIBILITY_PARAMS',
    'SET_SHOW_AD_TYPE_BANNER_VISIBLE',
    'SET_DEALER_INFO',
    // The car on screen
    'INITIALIZE_BUYER_INQUIRY_INFO',
    'SET_BUYER_INQUIRY_INFO',
    'INITIALIZE_CAR_GPT_CHAT_HISTORY',
    'UPDATE_CAR_GPT_CHAT_HISTORY',
    'CUSTOM_QUESTION_STATE',
    'UPDATE_CAR_DETAIL_OFFERS_DATA_GPT_FLOW',
    // The seller's portal
    'FETCH_POST_PUBLISHING_CAR_DATA',
    'UPDATE_POST_PUBLISHING_AD_DATA',
    'RESET_POST_PUBLISHING_AD_DATA',
    'SET_SELLER_PORTAL_TYPE',
    'RESET_SELLER_PORTAL_TYPE',
    'UPDATE_NAVIGATION_TABS_TYPE',
    // The user
    'SET_MAGIC_LINK_TOKEN',
    'RESET_MAGIC_LINK_TOKEN',
    'GET_USER_STATE',
    'SET_USER_STATE',
    'SET_AUTH_USER',
    'RESET_AUTH_USER',
    'RESET_USER_DATA',
    // App updates
    'SET_APP_UPDATE_STATE',
    'SET_APP_UPDATE_STATE_LOADING',
  ),
  SORTING_CHANGED: 'sorting_changed',
  FILTERS_CHANGED: 'filters_changed',
  SEARCH_TEXT_CHANGED: 'search_text_changed',
  SEARCH_TEXT_SELECTED: 'search_text_selected',
  ADD_REMOVE_FAVORITE_CAR: 'add_remove_favorite_car',
  IS_CAR_FAVORITED: 'is_car_favorited',
  POP_TO_ROOT_SCREEN: 'pop_to_root_screen',
  RELOAD_ON_DEEPLINK: 'reload_on_deeplink',
  CLEAR_ALL_FILTERS: 'clear_all_filters',
  CHECK_NEW_TUTORIAL: 'check_new_tutorial',
  SET_SAVE_SEARCH: 'save_Searches',
  FETCH_ALERTS: 'Fetch_Alerts',
  DELETE_ITEM_ALERTS: 'Delete_Item_Alerts',
  FETCH_RECENT_TRANSACTIONS_DATA: 'Fetch_Recent_Transactions_Data',
  SHOW_SELLER_PORTAL: 'showSellerPortal',
  SAVE_REGIONAL_SPECS: 'saveRegionalSpecs',
  loggingTypes: named('TOGGLE_ON_SCREEN_LOGGER', 'ADD_NEW_LOG', 'ADD_NEW_USER_JOURNEY'),
} as const;

/**
 * Key and value agree here, so a name repeated in another group would yield the same `type` string
 * for both.
 */
export const AdOffersActionTypes = named(
  'FETCH_AD_OFFERS_REQUEST',
  'FETCH_AD_OFFERS_SUCCESS',
  'FETCH_AD_OFFERS_FAILURE',
  'UPDATE_OFFER_STATUS_REQUEST',
  'UPDATE_OFFER_STATUS_SUCCESS',
  'UPDATE_OFFER_STATUS_FAILURE',
  'RESET_AD_OFFERS',
);

export const PrePublishingActionTypes = named(
  'FETCH_PRE_PUBLISHING_CAR_DATA',
  'UPDATE_PRE_PUBLISHING_AD_DATA',
  'RESET_PREPUBLISHING_AD_DATA',
  'SET_SCHEDULE_INSCPECTION_DATA',
  'SET_SCHEDULE_INSCPECTION_BOOKING_DATA',
  'SET_PRE_PUBLISH_INSPECTION_DATA',
  'CAR_PHOTOS',
);

/**
 * `loggingTypes` is an object, not a string, so it is taken out and its names are merged in beside
 * the others. `Action<'CAR_PHOTOS'>` thus becomes `{ type: 'CAR_PHOTOS' }`. The brackets around
 * `Payload` below are needed: a bare `never` would distribute and make the whole type `never`.
 */
type Vocabulary = Omit<typeof ActionTypes, 'loggingTypes'> &
  typeof ActionTypes.loggingTypes &
  typeof AdOffersActionTypes &
  typeof PrePublishingActionTypes;

/** The action of one of the named constants, with its payload if it has one. */
export type Action<Name extends keyof Vocabulary, Payload = never> = [Payload] extends [never]
  ? { type: Vocabulary[Name] }
  : { type: Vocabulary[Name]; payload: Payload };
