import { fault, follow, open, type Step, type Stop, see, tap } from '../stop.ts';

const COUNT = /^(Show|عرض) \d+ (Results|نتيجة)$/;
const FIELD = 'make_model_search_place_label';
const TOYOTA = { en: /^Toyota Land.Cruiser$/, ar: /^تويوتا لاند.كروزر$/ };

const typeToyota: Step = (visitor) => visitor.type(FIELD, visitor.language === 'ar' ? 'تويو' : 'toyo');
const openForm = [open('Filter'), see(COUNT)];
const linkedSearch = follow(
  'rovendix://uae/used-cars?keyword=toyota,nissan&minyear=2016&maxprice=180&bodystyle=suv,sedan&trim=3',
);

export const filterStops: Stop[] = [
  { name: 'search', steps: [open('Search'), typeToyota], shows: TOYOTA },
  { name: 'sort', steps: [open('Sort')], shows: 'filter_most_recent' },
  { name: 'filter', steps: [open('Filter')], shows: COUNT },
  { name: 'filter-from-link', steps: [linkedSearch, see('filter_label_33'), open('Filter')], shows: COUNT },
  {
    name: 'filter-body-types',
    steps: [...openForm, tap('body_type_2'), tap('car_features_1')],
    shows: COUNT,
  },
  {
    name: 'filter-badges',
    account: 'buyer',
    steps: [...openForm, tap('price_guidance_2'), tap('car_badges_4'), tap('color_label_white')],
    shows: COUNT,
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
  { name: 'make-model-picker', steps: [...openForm, tap('make_model_label'), typeToyota], shows: TOYOTA },
  { name: 'finance-sheet', steps: [open('Browse'), tap('filter_label_33')], shows: /^Show \d+ Results$/ },
  {
    name: 'finance-tooltip',
    steps: [open('Browse'), tap('filter_label_32')],
    shows: /^Change this selection/,
  },
];
