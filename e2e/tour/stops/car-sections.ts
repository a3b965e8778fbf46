import { fault, openCar, openDemoCar, type Step, type Stop, scrollTo, see, tap, type } from '../stop.ts';

const FEATURES = { en: /^Features/, ar: /^المزايا/ };
const COMFORT = { en: /^Comfort/, ar: /^الراحة/ };
const SCRATCHES_NOTE = 'detail_page_text_7_1';
const REPAIRED = {
  en: /^More information: (Doors|Rear bumper)$/,
  ar: /^معلومات أكثر: (الأبواب|الصدام الخلفي)$/,
};

const openFeatures = [openDemoCar('inspected'), tap(FEATURES)];
const openBodyCard = [openDemoCar('withAccident'), tap({ en: /^Car body/, ar: /^هيكل السيارة/ })];

const searchFeatures = (words: Record<'en' | 'ar', string>): Step[] => [
  ...openFeatures,
  see(COMFORT),
  tap('View_all_deals'),
  (visitor) => type('View_all_deals', words[visitor.language])(visitor),
];

export const carSectionStops: Stop[] = [
  { name: 'car-sell-card', steps: [openDemoCar('inspected'), scrollTo('sell_my_car')], shows: 'sell_my_car' },
  {
    name: 'car-partner-card',
    steps: [openDemoCar('partner'), scrollTo('sell_page_6')],
    shows: 'sell_page_6',
  },
  {
    name: 'car-overview',
    steps: [openDemoCar('withHistoryReport'), scrollTo('filter_label_3')],
    shows: 'filter_label_3',
  },
  {
    name: 'car-overview-sheet',
    steps: [
      openDemoCar('withAccident'),
      tap({ en: 'More information: Service contract', ar: 'معلومات أكثر: عقد الصيانة' }),
    ],
    shows: 'service_option_8_text',
  },
  {
    name: 'car-overview-failed',
    steps: [
      fault({ path: 'detailapi/features', status: 500 }),
      openDemoCar('inspected'),
      scrollTo('no_feature_available'),
    ],
    shows: 'no_feature_available',
    failures: ['detailapi/features'],
  },
  {
    name: 'car-call-the-dealer',
    steps: [openDemoCar('dealerWithoutFeatures'), scrollTo('dealer_details_2')],
    shows: 'dealer_details_1',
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
    shows: /"(jacuzzi|جاكوزي)"/,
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
  { name: 'car-inspection-popover', steps: [...openBodyCard, tap(REPAIRED)], shows: /paint|مصبوغ|تم تغييره/ },
  {
    name: 'car-scratches',
    steps: [openDemoCar('withAccident'), scrollTo('scratches_defects')],
    shows: SCRATCHES_NOTE,
  },
  {
    name: 'car-no-scratches',
    steps: [openCar('is_sold=0 AND rate>=4.9'), scrollTo('detail_page_text_8')],
    shows: 'detail_page_text_8',
  },
  {
    name: 'car-no-inspection',
    steps: [openDemoCar('sellerManaged'), scrollTo('autarko_inspection_content')],
    shows: 'autarko_inspection_title',
  },
  {
    name: 'car-similar',
    steps: [openDemoCar('inspected'), scrollTo('other_similar_cars_label')],
    shows: 'other_similar_cars_label',
  },
  {
    name: 'car-why-us',
    steps: [openDemoCar('dealer'), scrollTo('your_export_advisors')],
    shows: 'why_rovendix',
  },
  {
    name: 'car-history-card',
    edition: 'ksa',
    steps: [openDemoCar('withHistoryReport'), scrollTo('mojaz_card_title')],
    shows: 'view_mojz_report',
  },
  {
    name: 'car-history-report',
    edition: 'ksa',
    browserOnly: true,
    steps: [openDemoCar('withHistoryReport'), tap('view_mojz_report')],
    shows: { en: 'Mojaz Report 2', ar: 'تقرير «موجز» 2' },
  },
];
