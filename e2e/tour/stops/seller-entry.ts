/*
 * Visits what surrounds the seller portal: the More page, the list of own ads, the password
 * screens and the notices of one ad. Guests and sellers are mixed here, so each stop names its
 * account itself, and one without an account starts the app with no session token. The notice
 * stops share a chain that opens the portal of the bargaining ad, then its notices, then the trim
 * dialog.
 */
import { inspectionIdOf } from '../../../local-backend/market/car.ts';
import { demoAds } from '../../../local-backend/selling/demo-ads.ts';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { openAds, openPortal } from '../seller.ts';
import { open, type Step, type Stop, see, tap } from '../stop.ts';

const openMore = open('MoreInitial');

/**
 * The inspection id depends on the edition's ad, so `open` is called inside the step, once there
 * is a visitor to ask.
 */
const openFeaturedAd: Step = (visitor) =>
  open('FeaturedAdWebview', { inspectionId: inspectionIdOf(demoAds[visitor.edition].bargaining) })(visitor);

/**
 * Waiting for get_badges makes sure the ad's portal is up before a notice or trim screen is opened
 * over it.
 */
const toTheRecord = [openPortal((edition) => demoAds[edition].bargaining), see('get_badges')];
const toTheNotices = [...toTheRecord, open('NotificationComponentScreen')];
/**
 * The patterns are tied to the start of the label only, so whatever follows 'Learn More:
 * Advertising' may vary.
 */
const toTheTrimDialog = [...toTheNotices, tap({ en: /^Learn More: Advertising/, ar: /^اعرف المزيد: سعر/ })];

/**
 * What a stop has in `stored` goes to the app at its start, together with the session token. That
 * is how seller-password begins with a password already set.
 */
export const sellerEntryStops: Stop[] = [
  { name: 'more', steps: [openMore], shows: 'guest' },
  { name: 'more-seller', account: 'seller', steps: [openMore], shows: 'view_profile' },
  { name: 'more-contact', steps: [openMore, tap('contact_us_label')], shows: /@/ },
  { name: 'more-rating', steps: [openMore, tap('give_feedback_label')], shows: 'rate_dialog_text_1' },
  { name: 'sell-page', steps: [tap('label_sell')], shows: 'web_page' },
  { name: 'seller-ads', account: 'seller', steps: [openAds], shows: 'live_ads' },
  {
    name: 'seller-ads-none',
    account: 'seller',
    // Runs after the session is opened and before the app starts, so the app's first request for
    // the ads already gets the empty list. A fault placed among the steps would come only after
    // the start.
    before: (backend) => backend.fault({ path: Endpoints.GET_SELLER_ADS, body: { status: 200, ads: [] } }),
    steps: [openAds],
    shows: 'no_ad_found',
  },
  {
    name: 'seller-ads-steps',
    account: 'seller',
    steps: [openAds, tap({ en: /Toyota RAV4/, ar: /راف فور/ })],
    shows: 'pre_portal_info',
  },
  {
    name: 'seller-featured-ad-page',
    account: 'seller',
    steps: [openAds, see('live_ads'), openFeaturedAd],
    shows: 'web_page',
  },
  {
    name: 'seller-password',
    account: 'seller',
    stored: { userDefaultsSellerPassword: 'set' },
    steps: [open('PasswordSetup', { mode: 1, type: 'post' }), see('c_password'), tap('save_changes')],
    shows: 'enter_old_password',
  },
  {
    name: 'seller-password-set-up',
    account: 'seller',
    steps: [open('PasswordSetup', { mode: 2, type: 'pre' })],
    shows: 'finish_button',
  },
  { name: 'seller-notices', account: 'seller', steps: toTheNotices, shows: 'update_lst' },
  {
    name: 'seller-notices-cleared',
    account: 'seller',
    steps: [...toTheNotices, tap('filter_label_20')],
    shows: 'dismissed_notification',
  },
  {
    name: 'seller-notices-instant-offer',
    account: 'seller',
    steps: [...toTheNotices, tap('learn_more_cta')],
    shows: 'proceed',
  },
  {
    name: 'seller-notices-trim-dialog',
    account: 'seller',
    steps: toTheTrimDialog,
    shows: {
      en: /^You submitted your car as a (GCC|Saudi) Spec/,
      ar: /^أدخلت سيارتك بمواصفات (خليجية|سعودية) /,
    },
    leftBy: 'close_label',
  },
  {
    name: 'seller-notices-trim-choice',
    account: 'seller',
    steps: [...toTheTrimDialog, tap('click_here')],
    shows: 'trim_confirmation_message',
  },
  {
    name: 'seller-notices-trim-change',
    account: 'seller',
    steps: [...toTheRecord, open('TrimChangeScreen')],
    shows: 'New recommended price',
  },
  {
    name: 'seller-notices-trim-sheet',
    account: 'seller',
    steps: [...toTheRecord, open('TrimChangeScreen'), tap('Update trim here')],
    shows: 'Select your car’s trim',
  },
];
