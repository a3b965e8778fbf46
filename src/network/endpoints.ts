/** The backend's paths, relative to its base URL. */
export const Endpoints = {
  // Car detail
  GET_CAR_DETAIL: 'detailapi/view/',
  GET_CAR_INSPECTION: 'detailapi/inspection-v1/',
  GET_CAR_FEATURES: 'detailapi/features/',
  GET_SIMILAR_CARS: 'detailapi/similar/',
  GET_RECOMMED_MULTI_CARS: 'detailapi/similar-multi',
  GET_BUYER_INQUIRY_SLOT: 'detailapi/get-available-slots',

  // The buyer's actions
  GET_CAR_DETAIL_APPOINTMENT_AND_OFFER: 'api/buyer/car-appointments-and-offers',
  USER_UP_COMING_APPOINTMENT: 'api/buyer/all-appointments',
  GET_USER_CARS_OF_INTEREST: 'api/buyer/cars-of-interest',
  WHATS_APP_TRACK: 'api/buyer/log-whatsapp-event',
  TRACK_BUYER_IQUERY: 'api/buyer/log-inquired-event',

  // Other app requests
  GET_CAROUSEL_DATA: 'api/carousel-list',
  GET_BUYER_QUESTIONS: 'api/buyer-questions/ajax',
  CAR_GPT_ASK_QUESTION: 'api/car-gpt',
  CAR_GPT_SEND_FEEDBACK: 'api/car-gpt-feedback',
  CAR_GPT_SEND_RATING: 'api/car-gpt-rating',
  SET_ELIGIBLITY: 'api/eligibility-save',
  GET_SIMILAR_SOLD_CARS: 'api/get-similar-sold-cars',
  GET_SIMILAR_SOLD_CARS_INFO: 'api/get-similar-sold-car-info',
  GET_SIMILAR_CARS_SELLER_PORTAL: 'api/similar-cars',
  ADD_FAVOURITE: 'api/add-favs',
  SET_ALERT: 'api/subscribe-favs',
  REMOVE_ALERT: 'api/un-subscribe-favs',
  GET_USER_ALERTS: 'api/get-wish-list',
  SET_ALERT_CURRENT_DEVICE: 'api/add-wish-list',
  UPDATE_ALERT_ACTIVE_STATUS: 'api/set-status',
  REMOVE_ALERT_CURRENT_DEVICE: 'api/remove-wish',
  NOTIFICATION_LIST: 'api/notification/notification-list',
  UPDATE_NOTIFICATION_STATUS: 'api/notification/update-notification-status',
  NOTIFICATION_STATUS: 'api/user/user-notification-status',
  SUBMIT_INSPECTION_PAYMENT: 'api/payment/index',

  // The capital letter is the backend's own
  GET_USER_SESSION_DATA: 'Api/user/get-user-detail',
  LOG_SPLASH_ERROR: 'Api/alert/send',

  // Favourites and price drops
  REMOVE_FAVOURITE: 'favapi/remove-car-from-favs-web',
  USER_FAVORITE_TRACK_PRICE_CARS: 'favapi/get-favs-tracked-price-car-ids',
  USER_FAVORRITE_CARS: 'favapi/get-favs',
  SUBSCRIBE_PRICE_DROP_ALERT: 'pushapi/subscribe-to-cars',
  UN_SUBSCRIBE_PRICE_DROP_ALERT: 'pushapi/unsubscribe-from-cars',

  // Offers
  MAKE_OFFER: 'price-offers/create',
  GET_OFFERS_AND_DEALS_STATUS: 'price-offers/get-all-offers-and-deals-status',

  // Sign-in and account
  GET_OTP: 'otp/send-otp',
  VERFIY_OTP: 'otp/verify-otp',
  USER_AUTHENICATE: 'user/user-exist',
  UPDATE_USER_PROFILE: 'user/update-profile',
  LOGOUT: 'user/logout',

  // Configuration, translations and sell leads
  APP_CONFIG: 'external-api/app-config-v1',
  GET_TRANSLATIONS: 'external-api/app-translations',
  UPDATE_LANGUAGE: 'external-api/update-user-language',
  GET_SELL_CAR_TEXT: 'external-api/sell-car',
  SELL_LEAD: 'external-api/sell-lead',
  SUBMIT_SELL_LEAD: 'external-api/sell-lead',
  UPDATE_SELL_LEAD: 'external-api/sell-lead-update',
  SELL_LEAD_DONE: 'external-api/sell-lead-done',

  // Seller portal
  SELLER_LOGIN_GENERIC: 'seller-api/login-v2',
  CAR_DETAIL_POST_PUBLISH: 'seller-api/login',
  GET_SELLER_ADS: 'seller-api/my-ads',
  SELLER_PROFILE_CHANGES: 'seller-api/update-profile',
  UPDATE_SELLER_PASSWORD: 'seller-api/update-password',
  RESET_PASSWORD: 'seller/send-new-password',
  DELETE_SELLER_ACCOUNT: 'seller-api/account-deletion',
  DISMISS_NOTIFICALTIONS: 'seller-api/dismiss-notification',
  DISMISS_ALL_NOTIFICALTIONS: 'seller-api/dismiss-all-notifications',
  UPDATE_LISTING_PRICE: 'seller-api/update-listing-price',
  UPDATE_LAST_PRICE: 'seller-api/update-last-price',
  DELEAR_OFFER: 'seller-api/accept-dealer-offer',
  DELEAR_OFFER_REJECT: 'seller-api/dismiss-price-offer',
  CHANGE_OFFER_STATUS: 'seller-api/change-offer-status',
  UPDATE_EDIT_CAR: 'seller-api/update-info',
  DELIST_CAR: 'seller-api/remove-listing',
  DELIST_FEEDBACK: 'seller-api/update-delist-feedback',
  GET_SELLER_TRIM_EMAIL: 'seller-api/send-trim-email',
  UPDATE_CAR_TEST_DRIVE: 'seller-api/update-test-drive-availibility',
  APPLE_BADGE: 'seller-api/apply-badge',
  REMOVE_BADGE: 'seller-api/remove-badge',
  SET_BADGE_ELIGIBLE: 'seller-api/mark-eligible',
  GET_CAR_DETIAL_PRE_PUBLISH: 'seller-api/pre-publishing-portal',
  UPDATE_PRE_PUBLISH_CAR: 'seller-api/update-pre-publishing-ad',
  UPDATE_SELLER_PROFILE_PREPUBLISH: 'seller-api/update-pre-publishing-profile',
  UPDATE_CAR_LOAN_AND_INSURACE: 'seller-api/update-loan-insurance',
  UPLOAD_CAR_IMAGES: 'seller-api/upload?carId=',
  LINKS_CARS_PHOTOS: 'seller-api/link-pics',
  UPDATE_CAR_DATA: 'seller-api/update-car',
  PUBLISH_AD: 'seller-api/publish-car',
  GET_TIME_SLOT: 'seller-api/get-available-slots',
  SAVE_INSPECTION_BOOKING: 'seller-api/submit-bookings',
  GET_AREAS_WRT_CITIES: 'seller-api/get-areas',
  SUBMIT_PAYMENT: 'seller-api/save-payment',

  // Events and tracking
  TRACK_ANALYTICS_EVENTS: 'events/log-events-data',
  TRACK_CAPI_EVENT: 'events/log-event-v1',
  RESTRICT_AD_UNIT_SIZE_ALERT: 'events/restrict-ad-unit-size-alert',
  TRACK_APP_OPEN: 'devices-tracking/log',

  // Site pages
  VIEW_DETAIL_PAGE: 'site/page-view',
  CALL_NOW_TIME: 'site/call-now',
  GET_FAIR_VALUE: 'site/get-fair-value',
  BOOK_TEST_DRIVE: 'index.php/site/enquiry',
  GET_WARRANTY_INFO: '/site/car/warranty-info/',

  // Web pages
  DEALER_FORM: 'dealers/request?',
} as const;

/** What the app sends and asks on its own. Nobody waits for it, so nobody is told that there is no connection. */
export const UNASKED: readonly string[] = [
  Endpoints.TRACK_ANALYTICS_EVENTS,
  Endpoints.TRACK_CAPI_EVENT,
  Endpoints.RESTRICT_AD_UNIT_SIZE_ALERT,
  Endpoints.TRACK_APP_OPEN,
  Endpoints.LOG_SPLASH_ERROR,
  Endpoints.VIEW_DETAIL_PAGE,
  Endpoints.CALL_NOW_TIME,
  Endpoints.WHATS_APP_TRACK,
  Endpoints.TRACK_BUYER_IQUERY,
  Endpoints.NOTIFICATION_STATUS,
  Endpoints.UPDATE_NOTIFICATION_STATUS,
  Endpoints.GET_RECOMMED_MULTI_CARS,
];
