/*
 * Defines the badges of a listing and derives the parallel `FEATURED_…` lists of names, labels and
 * search clauses from `ACTIVE_BADGES`. The national day is checked once at import and decides both
 * the label and the icon of the price drop, so the two agree for the whole run. The icons are
 * written by hand and must keep the order of `ACTIVE_BADGES`, because `iconIndex` points into them
 * as well.
 */
import { AppIcons } from './app-icons';
import { getKsaNationalDay } from './edition';
import { lookup } from './lookup';

export type BadgeDefinition = {
  badge: string;
  /** The badge's flag in a listing and in a car's `badges_info`. */
  key: 'price_dropped' | 'zero_downpayment' | 'negotiable' | 'top_condition';
  label: string;
  /**
   * A badge that is off keeps its place in the lists, so the positions after it do not shift.
   */
  enable: boolean;
  /** The search clause that selects listings with the badge. */
  algoliaIndex: string;
  /** Its position in the `FEATURED_…` lists. */
  iconIndex: number;
};

const isNationalDay = getKsaNationalDay();

/**
 * The position in this array becomes `iconIndex`: the third entry, `negotiable`, gets 2 and the
 * clause `negotiable=1`. Moving or inserting an entry means moving its icon too.
 */
const ACTIVE_BADGES: readonly BadgeDefinition[] = (
  [
    {
      badge: 'priceDropped',
      key: 'price_dropped',
      label: isNationalDay ? 'car_badges_ksa_day' : 'car_badges_2',
      enable: true,
    },
    { badge: 'zeroDownPayment', key: 'zero_downpayment', label: 'car_badges_3', enable: false },
    { badge: 'negotiable', key: 'negotiable', label: 'car_badges_4', enable: true },
    { badge: 'topCondition', key: 'top_condition', label: 'car_badges_5', enable: true },
  ] as const
).map((entry, iconIndex) => ({ ...entry, algoliaIndex: `${entry.key}=1`, iconIndex }));

/**
 * An order of its own, not to be indexed by `iconIndex`: position 1 is `dealTypeBadge` here but
 * `zeroDownPayment` in `ACTIVE_BADGES`.
 */
const badgeOrderArray: readonly string[] = ['priceDropped', 'dealTypeBadge', 'negotiable', 'topCondition'];

export const badges = {
  PRICE_DROPPED_BADGE: 'priceDropped',
  ZERO_DOWN_BADGE: 'zeroDownPayment',
  NEGOTIABLE_BADGE: 'negotiable',
  TOP_CONDITION_BADGE: 'topCondition',
  URGENT_SALE_BADGE: 'urgentSale',
  DEAL_TYPE_BADGE: 'dealTypeBadge',

  GREAT_PRICE_BADGE: 'greatDeal',
  GOOD_PRICE_BADGE: 'goodDeal',
  FAIR_DEAL_BADGE: 'fairDeal',

  ACTIVE_BADGES,
  badgeOrderArray,

  FEATURED_BADGES: ACTIVE_BADGES.map(({ badge }) => badge),
  FEATURED_TITLES_ARRAY: ACTIVE_BADGES.map(({ label }) => label),
  FEATURED_FILTERS_ARRAY: ACTIVE_BADGES.map(({ algoliaIndex }) => algoliaIndex),
  FEATURED_ICONS_ARRAY: [
    {
      source: isNationalDay ? AppIcons.IC_PRICE_DROP_CAMPAIGN_ACTIVE : AppIcons.IC_HOT_DEALS_TAG,
      imageStyle: { width: 11, height: 14 },
    },
    { source: AppIcons.IC_ZERO_DOWN_PAYMENT, imageStyle: { width: 13, height: 16 } },
    { source: AppIcons.IC_NEGOTIATION_TAG, imageStyle: { width: 14, height: 14 } },
    { source: AppIcons.IC_TOP_CONDITION_TAG, imageStyle: { width: 15, height: 14 } },
  ],

  /** The `source` of a price-change event, by the badge label or price control that led to it. */
  BADGES_EVENTS: lookup({
    price_guidance_1: 'great_price_badge',
    price_guidance_2: 'good_price_badge',
    price_guidance_3: 'fair_price_badge',
    price_guidance_4: 'high_value_badge',
    car_badges_1: 'urgent_sale_badge',
    car_badges_2: 'price_dropped_badge',
    car_badges_4: 'negotiable_badge',
    car_badges_5: 'top_condition_badge',
    advertising_price: 'advertising_price',
    advertising_price_pre_publishing: 'advertising_price_pre_publishing',
    last_price: 'last_price',
    price_watcher: 'price_watcher',
    counter_offer: 'counter_offer',
  }),
} as const;
