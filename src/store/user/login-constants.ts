/*
 * Holds the fixed data of signing in: the names of the steps, what each step shows, the heading
 * for each origin, and the terms and conditions. Headings and buttons of the steps are given as
 * keys such as `login_heading_1`, whereas the terms are finished English text. `login-helper`
 * reads the headings by origin, and gets undefined for an origin that is not listed.
 */
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { lookup } from '@/constants/lookup';

/**
 * These names are also keys of `UserLoginScreensSlug` and of `USER_LOGIN_HEADING`, so a step has
 * to be renamed in all three.
 */
export const SCREENS = { Landing: 'Landing', OTP: 'OTP', UserDetails: 'UserDetails' } as const;

/**
 * Shared by the Landing and UserDetails steps: a field added here appears in the data of both.
 */
const PERSONAL_FIELDS = ['Name', 'Email', 'Alternate number'] as const;

/** The steps of signing in, in their order. */
export const UserLoginScreensSlug = {
  Landing: {
    goBack: 'default',
    heading: 'login_heading_1',
    inputFeilds: PERSONAL_FIELDS,
    ButtonText: 'intro_button_label_4',
  },
  OTP: { goBack: 'default', heading: 'login_heading_2', inputFeilds: ['otp'], ButtonText: 'verify_code' },
  UserDetails: {
    goBack: 'default',
    heading: 'some_final_details',
    inputFeilds: PERSONAL_FIELDS,
    ButtonText: 'signup',
  },
} as const;

export const NAVIGATION_STATE_OTP = { SpecialLoginScreen: appScreens.special_login_screen } as const;

/** The heading of the sign-in screen, by what opened it. */
export const USER_LOGIN_HEADING = lookup({
  TestDrive: 'login_signup_test_drive',
  MakeOffer: 'login_signup_offer',
  PriceAlert: 'login_signup_price_alert',
  AskQuestion: 'login_signup_inquiry',
  [AppConstants.CAR_GPT_INQUIRY_FLOW]: 'login_signup_inquiry',
  ReserveCar: 'login_reserve_car',
  SellLead: 'login_signup_sell_lead',
  Landing: 'login_signup',
  Home: 'login_signup',
  SpecialLogin: 'login_signup',
  More: 'login_signup',
  Notification: 'login_signup',
  OTP: 'otp_verification',
  UserDetails: 'some_final_details',
});

/**
 * Joins the paragraphs into one string with an empty line between them, so `text` is a single
 * string however many paragraphs are passed.
 */
const section = (heading: string, ...paragraphs: string[]) => ({ heading, text: paragraphs.join('\n\n') });

/**
 * The numbers are typed into the headings, so a section put in between means renumbering those
 * after it.
 */
export const TERMS_AND_CONDITION = [
  section(
    '1. DEFINITIONS',
    'The "Service" is the Rovendix marketplace, in this app and on its website. A "User" is anybody who uses it.',
    'A "Private Seller" is a User who offers a car of their own, outside any trade. An "Ad" is such an offer.',
  ),
  section(
    '2. SCOPE OF THE SERVICE',
    'The Service shows Ads and brings buyers and sellers together. A sale is agreed between those two.',
    'Inspection reports describe a car on the day it was inspected. Prices and instalments shown as guidance are estimates, not offers.',
  ),
  section(
    '3. RIGHTS AND OBLIGATIONS OF PRIVATE SELLERS',
    'A Private Seller may change the price of an Ad, answer offers and withdraw the Ad at any time.',
    'A Private Seller must be entitled to sell the car, describe it truthfully, disclose any loan on it, and withdraw the Ad once the car is sold.',
  ),
];
