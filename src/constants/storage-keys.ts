/** Stored data outlives app updates: these texts never change, however they are spelt. */
export const storageKeys = {
  // The signed-in user
  kUserDefaultsUserNameKey: 'userDefaultsBookTestDriveUserName',
  kUserDefaultsPhoneNumberKey: 'userDefaultsBookTestDrivePhoneNumber',
  kUserDefaultsUserEmailKey: 'userDefaultsBookTestDriveUserEmail',
  kUserDefaultsToken: 'userDefaultsToken',
  kUserDefaultsRole: 'userDefaultsRole',
  kUserId: 'userId',
  kUserDefaultsAlternativePhoneNumberKey: 'userDefaultsAlternativePhoneNumberKey',

  // The seller
  kUserDefaultsSellerToken: 'userDefaultsSellerToken',
  kUserDefaultsSellerPhone: 'userDefaultsSellerPhone',
  kUserDefaultsSellerPassword: 'userDefaultsSellerPassword',
  kUserDefaultsSellerEmail: 'userDefaultsSellerEmail',
  kUserDefaultsSellerWhatsapp: 'userDefaultsSellerWhatsapp',
  IS_PREPUBLISH_PORTAL_LOGIN: 'userDefaultsIsPrePublishPortalLogin',
  IS_DEEPLINK_LOGIN: 'IS_DEEPLINK_LOGIN',
  LAST_OPENED_CAR_INFO: 'LAST_OPENED_CAR_INFO',
  CAR_ADS_LIST: 'userDefaultsCarAdsList',
  SHOULD_RELOAD_SELLER_PORTAL: 'SHOULD_RELOAD_SELLER_PORTAL',
  SHOULD_RELOAD_SELLER_PORTAL_AFTER_PUBLISH: 'SHOULD_RELOAD_SELLER_PORTAL_AFTER_PUBLISH',
  NEW_DEAL_FEATURE: 'NEW_DEAL_FEATURE',

  // Language and layout
  LANGUAGE_FLAG: 'LANGUAGE_FLAG',
  LANGUAGE_CHANGED: 'LANGUAGE_CHANGED',
  LANGUAGE_CHANGED_FROM_MORE_SCREEN: 'LANGUAGE_CHANGED_FROM_MORE_SCREEN',
  LANGUAGE_SWITCH_DEEPLINK_URL: 'LANGUAGE_SWITCH_DEEPLINK_URL',
  RTL_VIEW: 'RTL_VIEW',
  RTL_FIRST_TIME: 'RTL_FIRST_TIME',
  RESTARTED_FOR_DIRECTION: 'RESTARTED_FOR_DIRECTION',

  // Searches and browsing
  RECENT_SEARCHES_LOCAL_STORAGE_KEY: 'LAST_SEARCH_LOCAL_STORAGE_KEY',
  LAST_SEARCHES_LOCAL_STORAGE_KEY: 'LAST_SEARCHES_LOCAL_SOTRAGE_KEY',
  RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY: 'RECENT_LIST_SEARCHES_LOCAL_STORAGE_KEY',
  LAST_SEARCH: 'LAST_SEARCH',
  LAST_SEARCH_CREATED_ALERT: 'LAST_SEARCH_CREATED_ALERT',
  SHOULD_NOT_SHOW_PERSONALIZED_SPACE_CARD: 'SHOULD_NOT_SHOW_PERSONALIZED_SPACE_CARD',
  OPEN_SEARCH_SCREEN_FOR_MAKE: 'OPEN_SEARCH_SCREEN_FOR_MAKE',
  AD_TYPE_BANNER_PRESSED: 'AD_TYPE_BANNER_PRESSED',
  SHOW_FINANCE_MODE_SELECTION_CARD: 'SHOW_FINANCE_MODE_SELECTION_CARD',
  SHOW_FINANCE_MODE_TOOLTIP: 'SHOW_FINANCE_MODE_TOOLTIP',
  kUserDefaultsFirstTimeNewTutorialExploreKey: 'userDefaultsFirstTimeNewTutorialExploreKey',
  SHOW_FAV_TUTORIAL: 'SHOW_FAV_TUTORIAL',
  HIGHLIGHT_TOOLTIP_SHOWN: 'HIGHLIGHT_TOOLTIP_SHOWN',
  isFavouriteRefresh: 'isFavouriteRefresh',

  // Finance preferences: amounts in thousands, the period in years
  DOWN_PAYMENT_USER_PREFERENCE: 'down_payment_user_preference',
  LOAN_PERIOD_USER_PREFERENCE: 'loan_period_user_preference',
  EMI_MIN_USER_PREFERENCE: 'emi_min_user_preference',
  EMI_MAX_USER_PREFERENCE: 'emi_max_user_preference',
  FINANCE_ELIGIBILTY_DATA: 'FINANCE_ELIGIBILTY_DATA',

  // The buyer's lists
  kUserDefaultsFavouritesArrayKey: 'userDefaultsFavouritesArray',
  kUserDefaultsFavouritesDateDictionaryKey: 'userDefaultsFavouritesDateDictionary',
  kUserDefaultsPriceDropNotificationsArrayKey: 'userDefaultsPriceDropNotificationsArray',
  UNSENT_FAVOURITES: 'UNSENT_FAVOURITES',
  kUserTrackPriceDataArrayKey: 'trackPriceDataArrayKey',
  kUserMakeAnOfferRecords: 'kUserMakeAnOfferRecords',
  RECENT_CARS_STORAGE_KEY: 'RECENT_CARS_STORAGE_KEY',
  SEEN_CARS_ID_LIST: 'SEEN_CARS_ID_LIST',
  SIMILAR_FOR_RECOMMENDED: 'SIMILAR_FOR_RECOMMENDED',
  LAST_TIME_SIMILAR_SYNCED: 'LAST_TIME_SIMILAR_SYNCED',
  CARS_TO_REMOVE_FROM_RECOMMENDED: 'CARS_TO_REMOVE_FROM_RECOMMENDED',
  FETCHING_FIRST_TIME: 'FETCHING_FIRST_TIME',
  PREVOIUS_USER_KEY_ONE_TIME: 'PREVOIUS_USER_KEY_ONE_TIME',
  trackInterestedBuyerCars: 'trackInterestedBuyerCars',
  InterestedBuyerLastEventTrigger: 'InterestedBuyerLastEventTrigger',
  makeAnOfferViewed: 'makeAnOfferViewed',
  SELLING_PRICE_TOOLTIP: 'selling_price_tooltip',

  // Rating prompt and app update
  TEST_DRIVE_REQUEST_COUNT: 'TEST_DRIVE_REQUEST_COUNT',
  FAVORITES_COUNT: 'FAVOURITES_COUNT',
  AD_DETAIL_VIEWS_COUNT: 'AD_DETAIL_VIEWS_COUNT',
  RATE_APP_DIALOG_SHOWN_TIME: 'RATE_APP_DIALOG_SHOWN_TIME',
  RATE_APP_DONE: 'RATE_APP_DONE',
  APP_UPDATE_PROMPT_DISMISS_TIME: 'APP_UPDATE_PROMPT_DISMISS_TIME',
  HOME_SCREEN_APP_TOUR: 'HOME_SCREEN_APP_TOUR',

  // Notifications
  kUserDefaultsFCMRegisteredKey: 'userDefaultsFCMRegisteredKey',
  SHOULD_RE_REGISTER_FROM_FIREBASE_TOPIC: 'SHOULD_RE_REGISTER_FROM_FIREBASE_TOPIC',
  NOTIFICATION_PROMPT_LAST_SHOWN_TIMESTAMP: 'notifications_prompt_last_shown_timestamp',
  NOTIFICATIONS_PERMISSION_STATUS: 'push_permission',
  NOTIFICATIONS_PERMISSION_STATUS_ANDROID: 'push_permission_android',
  kNotificationParams: 'notificationParams',
  kUserDefaultsCarNotificationKey: 'userDefaultsCarNotificationKey',
  kUserDefaultsNotificationScheduledTimeHRS: 'userDefaultsNotificationScheduledTimeHRS',
  kUserDefaultsNotificationScheduledTimeMINS: 'userDefaultsNotificationScheduledTimeMIN',

  // Start-up and ad reports
  NETWORK_ERROR: 'network_error',
  DETAIL_AB_TEST_STATE: 'DETAIL_AB_TEST_STATE',
  MAX_AD_CRASH_LENGTH_KEY: 'MAX_AD_CRASH_LENGTH',
  SUCCESS_AD_COUNT: 'success_ad_count',
  FAILED_AD_COUNT: 'failed_ad_count',
  LAST_API_CALL_TIME_FOR_AD_CRASH_KEY: 'LAST_API_CALL_TIME_FOR_AD_CRASH',
} as const;
