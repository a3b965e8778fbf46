/*
 * Walks through signing in, the profile screen, logging out and deleting an account. Each stop
 * pairs a list of steps with the text expected once they have run, and shared step lists are
 * spread into longer ones so that a later stop repeats the route of an earlier one and goes
 * further. Sign-in is reached either by opening the login screen directly or by asking for a test
 * drive, which borrows its route to the form from the action stops.
 */
import { askForCode, fillGateForm } from '../gate.ts';
import { open, type Stop, see, tap, type } from '../stop.ts';
import { openForm } from './actions.ts';

const openGate = open('LoginScreen', { login_otp_category: 'CATEGORY_LOGIN', screenOrigin: 'Home' });
/**
 * Takes the place of openGate: the two stops that start with it have no account, and after this
 * tap go straight on to the gate's own steps. With a buyer account, the same tap on sell_flow_50
 * leads to the success text in the action stops.
 */
const askForTestDrive = [openForm, tap('sell_flow_50')];
const openProfile = open('UserProfile');

/** What a logout leaves on the device. */
const loggedOut = {
  userDefaultsBookTestDriveUserName: 'Sara Khalil',
  userDefaultsBookTestDrivePhoneNumber: '501234567',
  userDefaultsBookTestDriveUserEmail: 'sara@example.com',
};

export const accountStops: Stop[] = [
  { name: 'sign-in', steps: [openGate], shows: 'callback_text_11' },
  {
    name: 'sign-in-for-test-drive',
    steps: [...askForTestDrive, ...fillGateForm],
    shows: 'login_signup_test_drive',
  },
  {
    name: 'sign-in-invalid',
    steps: [openGate, type('mobile_number', '4123'), type('email', 'sara@')],
    shows: 'invalid_email',
  },
  { name: 'sign-in-terms', steps: [openGate, tap('footer_41')], shows: 'close_label' },
  { name: 'sign-in-code', steps: [openGate, ...askForCode], shows: 'enter_otp_text_line' },
  {
    name: 'sign-in-wrong-code',
    steps: [openGate, ...askForCode, type('enter_otp', '000000'), tap('verify_code')],
    shows: 'invalid_otp',
  },
  {
    name: 'sign-in-request-captured',
    // Set on the backend as a string, because the steps wait for dont_get_otp to appear before
    // they can tap resend_otp.
    before: (backend) => backend.configure({ otp_resend_timer: '1' }),
    steps: [...askForTestDrive, ...askForCode, see('dont_get_otp'), tap('resend_otp')],
    shows: 'otp_disclaimer_text',
  },
  { name: 'sign-in-shortcut', stored: loggedOut, steps: [open('SpecialLoginScreen')], shows: 'otp_message' },
  { name: 'profile', account: 'buyer', steps: [openProfile], shows: 'verified' },
  {
    name: 'profile-edited',
    account: 'buyer',
    steps: [openProfile, tap('use_whatsapp_on_same_number')],
    shows: 'verified',
  },
  {
    name: 'profile-log-out',
    account: 'buyer',
    steps: [openProfile, tap('logout_header')],
    shows: 'logout_confirmation',
  },
  {
    name: 'delete-account',
    account: 'seller',
    steps: [openProfile, tap('deleteAccount')],
    shows: 'remove_car_heading',
  },
  {
    name: 'delete-account-confirmation',
    account: 'buyer',
    steps: [openProfile, tap('deleteAccount'), see('delete_account_heading'), tap('delete_account_cta')],
    shows: 'delete_account_alert_title',
  },
  {
    name: 'delete-account-farewell',
    steps: [open('DeleteAccountSuccesScreen')],
    shows: 'account_deleted_heading',
    leftBy: 'sell_flow_46',
  },
];
