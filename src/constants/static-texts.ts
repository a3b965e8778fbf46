/*
 * Keeps translation keys, English texts and small tables for the buyer and seller screens. The
 * four buyer actions are defined once and then put together into a list for each kind of car or
 * edition, so the lists share the same objects. RATING and RATING_EMOJI are indexed by the number
 * of stars, with place 0 as filler: one star reads feedback_text_2. In MILEAGE_DICT the suggestion
 * falls by 15,000 with each model year from 2013 to 2022, from 150,000 down to 15,000.
 */
import { AppIcons } from './app-icons';
import { appScreens } from './app-screens';

/**
 * Part of the private and both KSA lists, but not of the dealer or new-car lists. An edit to this
 * object shows in every list that holds it.
 */
const askQuestion = {
  id: '1',
  icon: AppIcons.IC_CHAT,
  slug: 'AskAQuestion',
  heading: 'buyer_enquiry_text_1',
} as const;
/**
 * Its slug comes from appScreens, unlike the literal slugs of the other three, so renaming that
 * screen changes this action's slug as well.
 */
const makeOffer = {
  id: '2',
  icon: AppIcons.IC_MAKE_AN_OFFER,
  slug: appScreens.make_an_offer,
  heading: 'cta_2',
} as const;
/**
 * The id belongs to the action and not to its place: this one is "3" even where it comes first, as
 * in the dealer list, or stands alone, as for a new car.
 */
const testDrive = {
  id: '3',
  icon: AppIcons.TEST_DRIVE,
  slug: 'test_drive',
  heading: 'bj_test_drive_the_car',
} as const;
/**
 * What sets the two KSA lists apart: they match except for this action at the end. It is also the
 * only entry in the Drevon dealer list.
 */
const reserve = {
  id: '4',
  icon: AppIcons.IC_TAG,
  slug: 'ReserveCar',
  heading: 'reserve_car_button',
} as const;

/**
 * The ids are literal types, so a check such as id === "3" narrows an action to testDrive. The
 * union is written by hand and not taken from the lists; a fifth action has to be added here too.
 */
export type BuyerAction = typeof askQuestion | typeof makeOffer | typeof testDrive | typeof reserve;

/** The mileage that the sell flow suggests for a model year. */
const MILEAGE_DICT: Readonly<Record<string, number>> = {
  Older: 200000,
  2007: 200000,
  2008: 200000,
  2009: 200000,
  2010: 200000,
  2011: 200000,
  2012: 165000,
  2013: 150000,
  2014: 135000,
  2015: 120000,
  2016: 105000,
  2017: 90000,
  2018: 75000,
  2019: 60000,
  2020: 45000,
  2021: 30000,
  2022: 15000,
  2023: 1000,
};

/** Translation keys under the names of their roles, and the few texts that stay English. */
export const StaticTexts = {
  NO_RESULT_TEXT: 'no_result_txt',
  NO_INTERNET_CONNECTION_TEXT: 'no_internet_connection_label',
  TOGGLE_ALERT_TEXT: 'save_alert_sub_label',
  NOTIFICATIONS_DEALER_OFFER_UPPER_TEXT: 'notification_dealer_offer',

  URGENT_SALE_LABEL: 'car_badges_1',
  PRICE_DROPPED_LABEL: 'car_badges_2',
  ZERO_DOWN_PAYMENT_LABEL: 'car_badges_3',
  NEGOTIABLE_LABEL: 'car_badges_4',
  TOP_CONDITION_LABEL: 'car_badges_5',
  PRICE_DROP_CAMPAIGN_ACTIVE_LABEL: 'car_badges_ksa_day',

  GREAT_PRICE_LABEL: 'price_guidance_1',
  GOOD_PRICE_LABEL: 'price_guidance_2',
  FAIR_DEAL_LABEL: 'price_guidance_3',
  HIGH_VALUE_LABEL: 'price_guidance_4',

  // "INF0" is spelt with a zero
  URGENT_SALE_BADGE_INF0_POINTS: ['urgent_sale_badge_point_1', 'urgent_sale_badge_point_2'],
  NEGOTIABLE_BADGE_INF0_POINTS: ['negotiable_badge_info_point_1', 'negotiable_badge_info_point_2'],
  PRICE_DROPPED_BADGE_INF0_POINTS: ['price_dropped_badge_info_point_1', 'price_dropped_badge_info_point_2'],
  NEGOTIABLE_AUTO_BADGE_INF0_POINTS: [
    'negotiable_auto_badge_info_point_1',
    'negotiable_auto_badge_info_point_2',
  ],
  PRICE_DROPPED_AUTO_BADGE_INF0_POINTS: [
    'price_dropped_auto_badge_info_point_1',
    'price_dropped_auto_badge_info_point_2',
  ],

  DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_LIST_FOR_PRIVATE_CARS: [askQuestion, makeOffer, testDrive, reserve],
  DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_LIST_FOR_DEALER_CARS: [testDrive, makeOffer, reserve],
  DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_LIST_FOR_KSA: [askQuestion, makeOffer, testDrive],
  DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_LIST_FOR_KSA_WITH_RESERVE_CAR: [
    askQuestion,
    makeOffer,
    testDrive,
    reserve,
  ],
  DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_FOR_NEW_CAR: [testDrive],
  DETAIL_SCREEN_BOTTOM_SHEET_OPTIONS_LIST_FOR_DREVON_DEALER_CARS: [reserve],

  // The chosen key is also what the backend is sent as the reason.
  REMOVE_AD_OPTIONS: [
    {
      id: 1,
      text: 'feedback_op_1',
      subOptions: ['feedback_op_sub_1', 'feedback_op_sub_2', 'feedback_op_sub_3', 'feedback_op_sub_4'],
    },
    { id: 2, text: 'feedback_op_2', subOptions: [] },
    { id: 3, text: 'feedback_op_3', subOptions: [] },
  ],

  // By the number of stars
  RATING: ['', 'feedback_text_2', 'feedback_text_3', 'feedback_text_4', 'feedback_text_5', 'feedback_text_6'],
  RATING_EMOJI: ['', '😓', '😧', '🙁', '😊', '😍'],

  inspectionInstructions: [
    {
      id: 1,
      title: 'Clean it up!',
      description: 'Buyers tend to pay more for a car which looks neat and clean in the pictures',
      icon: AppIcons.IC_CLEAN_CAR,
    },
    {
      id: 2,
      title: 'Park in open space',
      description:
        'In order to take great pictures from all angles, make sure it has at least 20 feet of space around it',
      icon: AppIcons.IC_PARK_IN_OPEN_SPACE,
    },
    {
      id: 3,
      title: 'Park outside, in the SUN',
      description:
        'Natural light makes for the best pictures. So make sure it is parked in an open space outside',
      icon: AppIcons.IC_PARK_OUTSIDE,
    },
  ],
  PHONE_INFO_TEXT:
    'Please give us your phone number so we can arrange a specialist visit for inspection &\n photos.',

  MILEAGE_DICT,
} as const;
