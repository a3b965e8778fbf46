/*
 * Builds one object of fixed words and numbers for flow names, one-time codes, start-up, the
 * assistant, store updates, analytics and diagnostics. It is put together once, when the module
 * loads, and the icons and IMAGE_TYPE are read from their own modules at that moment. Most members
 * are plain constants that other code compares with or passes on. LOGIN_OTP_CATEGORIES and
 * INSPECTION_DICT are different: they are asked with a key and answer undefined for an unknown
 * one, so a reader has to handle that case.
 */
import { AppIcons } from './app-icons';
import { IMAGE_TYPE } from './image-types';
import { lookup } from './lookup';

/**
 * One object serves both VETTORA_AUTARKO_EVENT_TYPE and SAFE_AUTARKO_EVENT_TYPE, so a value added
 * or changed here shows under both names. Split it in two before giving one of them a value that
 * the other must not have.
 */
const tierEventTypes = { vettora: 'vettora', autarko: 'autarko', dealer: 'dealer' } as const;
/**
 * Shared in the same way by the two EVENT_SOURCE members.
 */
const tierEventSources = { home: 'home', detail: 'detail', listing: 'listing' } as const;

/**
 * The CATEGORY_ texts double as keys of LOGIN_OTP_CATEGORIES, so a text and its key must change
 * together: CATEGORY_MAKE_OFFER leads to 7 and CAR_GPT_INQUIRY to 10. Numbers are written out
 * because they have gaps, 6 being absent there and APP_INSTALL_STATUS going from 6 to 11; never
 * renumber them by position. PHONE_NUMBER_REGEX wants nine digits at the start, the first of them
 * not 1: 234567890 passes, also with more text behind it, while 134567890 and anything starting
 * with a plus sign fail. The closing "as const" fixes the literal types at compile time but does
 * not freeze the object.
 */
export const enumerations = {
  // Buyer flows
  SELL_LEAD_FLOW: 'SellLead',
  TRACK_PRICE_FLOW: 'PriceAlert',
  TEST_DRIVE_FLOW: 'TestDrive',
  ASK_QUESTION_FLOW: 'AskQuestion',
  MAKE_OFFER_FLOW: 'MakeOffer',
  CAR_GPT_INQUIRY_FLOW: 'carGPTQuery',

  // What a one-time code is asked for
  CATEGORY_SELL_FLOW: 'CATEGORY_SELL_FLOW',
  CATEGORY_SIGNUP: 'CATEGORY_SIGNUP',
  CATEGORY_LOGIN: 'CATEGORY_LOGIN',
  CATEGORY_TEST_DRIVE: 'CATEGORY_TEST_DRIVE',
  CATEGORY_INQUIRY: 'CATEGORY_INQUIRY',
  CATEGORY_MAKE_OFFER: 'CATEGORY_MAKE_OFFER',
  CATEGORY_TRACK_PRICE: 'CATEGORY_TRACK_PRICE',
  CATEGORY_NOTIFICATION: 'CATEGORY_NOTIFICATION',
  CAR_GPT_INQUIRY: 'CAR_GPT_INQUIRY',
  LOGIN_OTP_CATEGORIES: lookup({
    CATEGORY_SELL_FLOW: 1,
    CATEGORY_SIGNUP: 2,
    CATEGORY_LOGIN: 3,
    CATEGORY_TEST_DRIVE: 4,
    CATEGORY_INQUIRY: 5,
    CATEGORY_MAKE_OFFER: 7,
    CATEGORY_TRACK_PRICE: 8,
    CATEGORY_NOTIFICATION: 9,
    CAR_GPT_INQUIRY: 10,
  }),

  GLOBAL_USER_STATE: ['LoggedIn', 'NotLoggedIn', 'NewRegister', 'Seller'],

  // Start-up
  appConfigurations: {
    homeCarouselData: 'home-carousel-data',
    appTranslations: 'app-translations',
    appFCMToken: 'app-fcm-token',
    appConfig: 'app-config',
    userData: 'user-data',
  },
  splashScreenReporting: {
    network: 'network',
    carousel: 'carousel',
    translations: 'translations',
    config: 'config',
    firebaseToken: 'firebaseToken',
  },
  promiseStates: { fulfilled: 'fulfilled', rejected: 'rejected', pending: 'pending', settled: 'settled' },

  // The AI assistant
  carGptRoles: { user: 'user', assistant: 'assistant', askQuestionApi: 'askQuestionApi' },
  carGptMessageStates: { loading: 'loading', success: 'success', error: 'error' },
  defaultCarGptMessages: {
    vettora: ['cargpt_suggestions_1', 'cargpt_suggestions_2', 'cargpt_suggestions_3'],
    selfListing: ['cargpt_suggestions_4', 'cargpt_suggestions_5', 'cargpt_suggestions_6'],
  },
  carGPTTextAnimationState: { WAITING: 0, SHOULD_SHOW_ANIMATION: 1, NOT_SHOW_ANIMATION: 2 },

  // Store updates
  APP_UPDATE_VALUES: { hard: 1, soft: 0 },
  APP_INSTALL_STATUS: {
    UNKNOWN: 0,
    PENDING: 1,
    DOWNLOADING: 2,
    INSTALLING: 3,
    INSTALLED: 4,
    FAILED: 5,
    CANCELED: 6,
    DOWNLOADED: 11,
  },

  sellerResponseTypes: {
    accepted: 'accepted',
    not_accepted: 'not_accepted',
    counter: 'counter',
    invited: 'invited',
    last_price_sent: 'last_price_sent',
    rejected: 'rejected',
    archived: 'archived',
  },

  // Where the finance questionnaire was opened from
  LISTING_SCREEN: 'Listing',
  FILTER_SCREEN: 'Filter',
  FROM_HOME_SCREEN: 'Home',
  BOOK_TEST_DRIVE_SCREEN: 'BookTestDriveScreen',
  LOAN_CALCULATOR_SCREEN: 'LOAN_CALCULATOR_SCREEN',
  FROM_BUYER_INQUIRY: 'FROM_BUYER_INQUIRY',

  // The members of the seller's performance reply
  TOTAL_VIEWS: 'totalViews',
  TOTAL_VIEWS_LAST_7DAYS: 'totalViewsLastSevenDays',
  TOTAL_ENQUIRIES: 'totalEnquiries',
  TOTAL_ENQUIRIES_LAST_7DAYS: 'totalEnquiriesLastSevenDays',
  TOTAL_PRICE_DROPS_LAST_7DAYS: 'totalPriceDropsLastSevenDays',
  TOTAL_PRICE_OFFERS_LAST_7DAYS: 'totalPriceOffersLastSevenDays',
  LEADS_COUNT: 'leadsCount',
  LEADS_COUNT_LAST_7DAYS: 'leadsCountLastSevenDays',

  // Analytics values
  VETTORA_AUTARKO_EVENT_TYPE: tierEventTypes,
  VETTORA_AUTARKO_EVENT_SOURCE: tierEventSources,
  SAFE_AUTARKO_EVENT_TYPE: tierEventTypes,
  SAFE_AUTARKO_EVENT_SOURCE: tierEventSources,
  ATT_PRE_PROMPT_SEEN: 'att_pre_prompt_seen',
  ATT_PROMPT_SEEN: 'att_prompt_seen',
  ATT_PERMISSION_STATUS: 'att_permission_status',
  ATT_PERMISSION_STATUS_GRANTED: 'granted',
  ATT_PERMISSION_STATUS_LIMITED: 'limited',
  ATT_PERMISSION_STATUS_BLOCKED: 'blocked',

  // Diagnostics
  loggingType: {
    business: 'Business Case',
    network: 'Network Traffic',
    event: 'Analytics Event',
    bug: 'Bug',
  },
  appAreas: { car_detail: 'Car Detail' },
  MAX_ERROR_LOGS_LENGTH: 100,
  MAX_USER_JOURNEY_LOGS_LENGTH: 100,
  USER_JOURNEY_INDEX: 'user_journey',

  componentLifeCyclePhase: { mountPhase: 'mountPhase', updatePhase: 'updatePhase' },
  /** The route parameter that, set to 1, has Browse reload with the current filters. */
  REFRESH_FILTERS: 'REFRESH_FILTERS',
  IMAGE_TYPE,
  /** Only the beginning of the text is tested. */
  PHONE_NUMBER_REGEX: /^[02-9]\d{8}/,

  INSPECTION_DICT: lookup({
    exterior: AppIcons.CAR_BODY,
    engine: AppIcons.ENGIN_TRANSMISSION,
    underBody: AppIcons.ELECTRONIC,
    roadTest: AppIcons.ROAD,
    tiresBrakes: AppIcons.TIRES_BREAK,
    scratches: AppIcons.SCRATCHES,
  }),
  WHY_ROVENDIX_DATA: [
    {
      key: 'smooth_buying',
      title: 'your_smoothest_buying_exp',
      icon: AppIcons.why_rovendix_img7,
      desc: 'why_rovendix_buy_text_7',
    },
    {
      key: 'expert_advisors',
      title: 'your_export_advisors',
      icon: AppIcons.why_rovendix_img8,
      desc: 'why_rovendix_buy_text_8',
    },
    {
      key: 'trusted_partner',
      title: 'your_trusted_partner',
      icon: AppIcons.why_rovendix_img9,
      desc: 'why_rovendix_buy_text_9',
    },
  ],
} as const;
