/*
 * Takes a seller through the portal of a live ad: badges, editing, test drive times and removal.
 * Longer routes extend inPortal, which opens the ad and waits until the portal is there, so later
 * taps have something to act on. Every stop is signed in as a seller by the final mapping.
 */
import { type DemoAdKind, demoAds } from '../../../local-backend/selling/demo-ads.ts';
import { openPortal } from '../seller.ts';
import { open, type Step, type Stop, see, tap, type } from '../stop.ts';

const portalOf = (kind: DemoAdKind) => openPortal((edition) => demoAds[edition][kind]);
/**
 * Calling it without a kind uses the bargaining ad, as editing, test drive times and removal do.
 */
const inPortal = (kind: DemoAdKind = 'bargaining') => [portalOf(kind), see('get_badges')];

/**
 * Opens the sheet directly without passing through the portal, and hands over the ad's id as text.
 */
const openFeaturedAd: Step = (visitor) =>
  open('SellerPortalBottom', {
    carId: String(demoAds[visitor.edition].sellerManaged),
    subScreenName: 'featuredAd',
  })(visitor);

/**
 * Matches a label that is nothing but a city name, so a longer text mentioning a city is not
 * tapped. The cities of both editions are listed together.
 */
const OWN_CITY = {
  en: /^(Abu Dhabi|Ajman|Dubai|Sharjah|Al Ain|Riyadh|Jeddah|Dammam|Al Khobar)$/,
  ar: /^(أبو ?ظبي|عجمان|دبي|الشارقة|العين|الرياض|جدة|الدمام|الخبر)$/,
};
const openEditing = [...inPortal(), tap('edit_ad')];
const openTimes = [...inPortal(), tap('test_drive_heading_new')];
/**
 * Goes past the confirmation. The stop that shows the question itself taps remove only.
 */
const removeAd = [...inPortal(), tap('remove'), tap('remove_ad_yes')];

/** The first city of the list that the car is not in has its area still to choose. */
const moveCar: Step = (visitor) => visitor.tap(visitor.edition === 'uae' ? 'city_8' : 'city_12');

/**
 * The two feedback stops part ways after removal: the first option leads to a sub-option and a
 * price, the third is submitted and then rated.
 */
const stops: Stop[] = [
  { name: 'portal', steps: [portalOf('bargaining')], shows: 'get_badges' },
  { name: 'portal-seller-managed', steps: [portalOf('sellerManaged')], shows: 'hassle-free' },
  { name: 'portal-featured', steps: [portalOf('featured')], shows: 'get_badges' },
  {
    name: 'portal-badge-removal',
    steps: [...inPortal('withBadges'), tap({ en: /^Negotiable/, ar: /^قابل للتفاوض/ })],
    shows: 'remove_badge_validation',
  },
  { name: 'portal-inspection-first', steps: [openFeaturedAd], shows: 'featured_ad_inspected_headline' },
  { name: 'portal-edit', steps: [...openEditing, tap('decrease_label')], shows: 'save_changes' },
  { name: 'portal-edit-city', steps: [...openEditing, tap(OWN_CITY)], shows: 'select_city' },
  {
    name: 'portal-edit-area',
    steps: [...openEditing, tap(OWN_CITY), moveCar, tap('your_location_placeholder')],
    shows: 'select_your_location',
  },
  { name: 'portal-test-drive-times', steps: openTimes, shows: 'call_to_confirm' },
  {
    name: 'portal-areas',
    steps: [...openTimes, tap('select_office_placeholder')],
    shows: { en: /^(Al Maryah Island|Al Andalus)$/, ar: /^(جزيرة المارية|الأندلس)$/ },
  },
  { name: 'portal-removal', steps: [...inPortal(), tap('remove')], shows: 'remove_ad_confirm' },
  {
    name: 'portal-removal-reason',
    edition: 'uae',
    steps: [...removeAd, tap('feedback_op_1'), tap('feedback_op_sub_2'), type('enter_price', '95000')],
    shows: 'how_much_question',
  },
  {
    name: 'portal-removal-feedback',
    edition: 'uae',
    steps: [...removeAd, tap('feedback_op_3'), tap('submit_button'), tap(/^4 /)],
    shows: 'feedback_text_5',
  },
];

/**
 * The account comes before the spread, so a stop could name its own; none does at present.
 */
export const portalStops = stops.map((stop): Stop => ({ account: 'seller', ...stop }));
