/*
 * Opens the parts of a car page one by one: overview, features, details, seller's notes,
 * accidents, inspection and history report. Many headings are matched by their wording in English
 * and Arabic instead of by a text key. The demo car is chosen for what it has, such as an accident
 * or a history report, and faults are set before the page opens so that its own loading meets
 * them.
 */
import { fault, openCar, openDemoCar, type Step, type Stop, scrollTo, see, tap, type } from '../stop.ts';

const FEATURES = { en: /^Features/, ar: /^المزايا/ };
const COMFORT = { en: /^Comfort/, ar: /^الراحة/ };
/**
 * Keyed by edition first and language second, because the repaired part differs: doors in uae,
 * rear bumper in ksa. The popover stop picks the edition's entry when it runs.
 */
const REPAIRED = {
  uae: { en: 'More information: Doors', ar: 'معلومات أكثر: الأبواب' },
  ksa: { en: 'More information: Rear bumper', ar: 'معلومات أكثر: الصدام الخلفي' },
};

const openFeatures = [openDemoCar('inspected'), tap(FEATURES)];
const openBodyCard = [openDemoCar('withAccident'), tap({ en: /^Car body/, ar: /^هيكل السيارة/ })];

/**
 * Waits for the Comfort group before opening the search, so the features are on screen by then.
 * The word to type depends on the visitor's language, hence the wrapping step: "electric" in
 * English, "كهرب" in Arabic. The same View_all_deals label is tapped and then typed into.
 */
const searchFeatures = (words: Record<'en' | 'ar', string>): Step[] => [
  ...openFeatures,
  see(COMFORT),
  tap('View_all_deals'),
  (visitor) => type('View_all_deals', words[visitor.language])(visitor),
];

/**
 * In the Arabic warranty text the dot between the two words stands for any single character, so an
 * ordinary or a no-break space will match. The search without results expects the typed word back
 * in quotation marks, in either language's style.
 */
export const carSectionStops: Stop[] = [
  {
    name: 'car-overview-sheet',
    steps: [
      openDemoCar('withAccident'),
      tap({ en: 'More information: Service contract', ar: 'معلومات أكثر: عقد الصيانة' }),
    ],
    shows: 'service_option_8_text',
  },
  {
    name: 'car-free-warranty',
    steps: [openDemoCar('inMiles'), tap({ en: 'More information: Warranty', ar: 'معلومات أكثر: الضمان' })],
    shows: { en: 'Free Warranty', ar: /^ضمان.مجاني$/ },
    browserOnly: true,
  },
  {
    name: 'car-overview-failed',
    steps: [
      fault({ path: 'detailapi/features', status: 500 }),
      openDemoCar('inspected'),
      scrollTo('generic_error_message'),
    ],
    shows: 'generic_error_message',
    failures: ['detailapi/features'],
  },
  { name: 'car-features', steps: openFeatures, shows: COMFORT },
  {
    name: 'car-features-search',
    steps: searchFeatures({ en: 'electric', ar: 'كهرب' }),
    shows: { en: /^Exterior/, ar: /^الخارج/ },
  },
  {
    name: 'car-features-none',
    steps: searchFeatures({ en: 'jacuzzi', ar: 'جاكوزي' }),
    shows: /"jacuzzi"|«جاكوزي»/,
  },
  {
    name: 'car-about',
    steps: [openDemoCar('inMiles'), tap({ en: /^Car Details/, ar: /^تفاصيل السيارة/ })],
    shows: { en: 'Body and drive', ar: 'الهيكل والمحرك' },
  },
  {
    name: 'car-seller-notes',
    steps: [openDemoCar('withHistoryReport'), tap({ en: /^Seller's notes/, ar: /^ملاحظات البائع/ })],
    shows: 'seller_notes',
  },
  {
    name: 'car-accidents',
    steps: [openDemoCar('withAccident'), tap({ en: /^Accident history/, ar: /^سجل الحوادث/ })],
    shows: 'accident_detail',
  },
  { name: 'car-inspection', steps: openBodyCard, shows: { en: 'Chassis', ar: 'الشاصي' } },
  {
    name: 'car-inspection-popover',
    steps: [...openBodyCard, (visitor) => visitor.tap(REPAIRED[visitor.edition])],
    shows: /paint|مصبوغ|تم تغييره/,
  },
  {
    name: 'car-no-scratches',
    steps: [openCar('is_sold=0 AND rate>=4.9'), scrollTo('detail_page_text_8')],
    shows: 'detail_page_text_8',
  },
  {
    name: 'car-history-report',
    edition: 'ksa',
    browserOnly: true,
    steps: [openDemoCar('withHistoryReport'), tap('view_mojz_report')],
    shows: { en: 'Mojaz Report 2', ar: 'تقرير «موجز» 2' },
  },
  {
    name: 'car-history-report-failed',
    edition: 'ksa',
    browserOnly: true,
    steps: [
      fault({ path: 'history-reports', status: 500 }),
      openDemoCar('withHistoryReport'),
      tap('view_mojz_report'),
    ],
    shows: 'generic_error_message',
    failures: ['history-reports'],
  },
];
