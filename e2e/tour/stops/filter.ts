/*
 * Covers search, sorting, the filter form, the finance sheet and the sheets that explain each tier
 * of car. The form's result count doubles as the sign that it is ready, and links put the list
 * into a known state before a sheet or the form is opened.
 */
import { type DemoCarKind, demoCars } from '../../../local-backend/demo-cars.ts';
import { fault, follow, open, type Step, type Stop, see, tap } from '../stop.ts';

/**
 * Only unbroken digits are accepted: "Show 12 Results" matches, while "Show 1,204 Results" would
 * not.
 */
const COUNT = /^(Show|عرض) \d+ (Results|نتائج|نتيجة)$/;
/**
 * The dot allows any one character between the last two words, so a space or a hyphen will do.
 */
const LAND_CRUISER = { en: /^Toyota Land.Cruiser$/, ar: /^تويوتا لاند.كروزر$/ };

const typeToyota: Step = (visitor) =>
  visitor.type('make_model_search_place_label', visitor.language === 'ar' ? 'تويو' : 'toyo');

/**
 * Uses the car's id as the keyword, narrowing the list so that the tier label tapped next belongs
 * to the wanted kind.
 */
const listOnly =
  (kind: DemoCarKind): Step =>
  (visitor) =>
    visitor.followLink(`rovendix://uae/used-cars?keyword=${demoCars[visitor.edition][kind]}`);

/**
 * Waiting for the count lets the first request finish, so a fault set afterwards meets the request
 * that the next tap causes.
 */
const openForm = [open('Filter'), see(COUNT)];
const linkedSearch = follow(
  'rovendix://uae/used-cars?keyword=toyota,nissan&minyear=2012&maxprice=250&bodystyle=suv,sedan&colorPaint=white,black&good_deal=1&fair_deal=1&badges=negotiable',
);

/**
 * Recent cars are stored as text ids for both editions: ids 1 and 2 would be saved as ["1","2"].
 */
export const filterStops: Stop[] = [
  { name: 'search', steps: [open('Search'), typeToyota], shows: LAND_CRUISER },
  { name: 'sort', steps: [open('Sort')], shows: 'filter_most_recent' },
  {
    name: 'filter',
    stored: {
      RECENT_CARS_STORAGE_KEY: JSON.stringify([demoCars.uae.inspected, demoCars.ksa.inspected].map(String)),
    },
    steps: [open('Filter')],
    shows: COUNT,
  },
  {
    name: 'filter-from-link',
    steps: [linkedSearch, see('filter_label_33'), open('Filter')],
    shows: 'filter_label_20',
  },
  { name: 'filter-monthly', steps: [...openForm, tap('filter_label_33')], shows: 'monthly' },
  {
    name: 'filter-sort-sheet',
    steps: [...openForm, tap('filter_trending')],
    shows: 'filter_year_high_to_low',
  },
  {
    name: 'filter-count-failed',
    steps: [...openForm, fault({ path: 'indexes', status: 400 }), tap('fully_loaded')],
    shows: 'apply_filter_label',
    failures: ['indexes'],
  },
  {
    name: 'make-model-picker',
    mayStayEmpty: true,
    steps: [...openForm, tap('make_model_label'), typeToyota],
    shows: LAND_CRUISER,
  },
  { name: 'finance-sheet', steps: [open('Browse'), tap('filter_label_33')], shows: COUNT },
  {
    name: 'finance-tooltip',
    // By the time the cars show, the list has read whether its switch was ever used.
    steps: [open('Browse'), see(/AED|SAR|درهم|ريال/), tap('filter_label_32')],
    shows: 'finance_mode_tooltip',
  },
  {
    name: 'tier-sheet-inspected',
    steps: [listOnly('inspected'), tap('vettora_cars')],
    shows: 'vettora_description_2',
  },
  {
    name: 'tier-sheet-seller',
    steps: [listOnly('sellerManaged'), tap('autarko_cars')],
    shows: 'autarko_description_3',
  },
  {
    name: 'tier-sheet-dealer',
    steps: [listOnly('partner'), tap('dealer_label')],
    shows: 'dealer_badge_description_2',
  },
  { name: 'tier-sheet-all', steps: [open('Browse'), tap('ad_type_info_title')], shows: 'ad_type_info_title' },
];
