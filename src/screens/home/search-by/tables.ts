/*
 * Holds the cards of the ready-made searches as plain data. An entry joins a label and an icon to
 * the field that says what to search for, and `filtersOf` reads that field to build the filters.
 * Budgets and ad types come in two variants made from shared parts. The tables are computed once,
 * when the module loads.
 */
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { getKsaNationalDay } from '@/constants/edition';
import type { ImageAsset } from '@/constants/image-asset';
import { MAX_PRICE } from '@/search/search-filters';

/**
 * `PRESETS` is a `Record` over these names, so a name added here does not compile until it has its
 * filters there. The spellings are keys: change them in both places and in the tables at once.
 */
export type Preset =
  | 'likeNew'
  | 'somewhatPicky'
  | 'electric/hybrid'
  | 'luxury'
  | 'thrils'
  | 'smallButMighy'
  | 'familySized'
  | 'familySizedExtra';

/** A ready-made search: for a body type, a range of prices, a preset or a seller's badge. */
export type Entry = { label: TranslationKey; icon: ImageAsset; tintColor?: string } & (
  | { type: string }
  | { min: number; max: number }
  | { fKey: Preset }
  | { filterKey: string }
);

/**
 * `type` goes unchanged into the `bodyTypes` filter and may differ from the label, as `pick-up`
 * does from `pickup`.
 */
export const searchByBodyType: Entry[] = [
  { label: 'body_type_2', type: 'suv', icon: AppIcons.SUV_BODYTYPE_ICON },
  { label: 'body_type_1', type: 'sedan', icon: AppIcons.SEDAN_BODYTYPE_ICON },
  { label: 'body_type_3', type: 'coupe', icon: AppIcons.COUPE_BODYTYPE_ICON },
  { label: 'body_type_4', type: 'hatchback', icon: AppIcons.HATCHBACK_BODYTYPE_ICON },
  { label: 'body_type_5', type: 'convertible', icon: AppIcons.CONVERTIBLE_BODYTYPE_ICON },
  { label: 'pickup', type: 'pick-up', icon: AppIcons.PICKUP_BODYTYPE_ICON },
  { label: 'van', type: 'van', icon: AppIcons.VAN_BODYTYPE_ICON },
  { label: 'body_type_6', type: 'wagon', icon: AppIcons.WAGON_BODYTYPE_ICON },
  { label: 'minivan', type: 'minivan', icon: AppIcons.MINIVAN_BODYTYPE_ICON },
];

/**
 * The currency changes only the labels; the amounts are the same for both. Neighbouring ranges
 * share a bound: 25,000 ends the first and begins the second. The last one runs up to `MAX_PRICE`.
 */
const budgetsIn = (currency: 'aed' | 'sar'): Entry[] => [
  { label: `${currency}_less_than_25k`, min: 0, max: 25_000, icon: AppIcons.IC_BUDGET_1 },
  { label: `${currency}_25k_50k`, min: 25_000, max: 50_000, icon: AppIcons.IC_BUDGET_2 },
  { label: `${currency}_50k_100k`, min: 50_000, max: 100_000, icon: AppIcons.IC_BUDGET_3 },
  { label: `${currency}_100k_150k`, min: 100_000, max: 150_000, icon: AppIcons.IC_BUDGET_4 },
  { label: `${currency}_more_than_150k`, min: 150_000, max: MAX_PRICE, icon: AppIcons.IC_BUDGET_5 },
];

export const searchByBudgeUAE = budgetsIn('aed');
export const searchByBudgetKSA = budgetsIn('sar');

/**
 * Both ask for the top-condition badge. The first allows 2 years and a mileage of 50,000 and also
 * wants a warranty and a service contract; the second allows 5 years and 100,000.
 */
export const searchByCondition: Entry[] = [
  { label: 'like_new_filter', fKey: 'likeNew', icon: AppImages.CONDITION_NEW },
  { label: 'somewhat_picky_filter', fKey: 'somewhatPicky', icon: AppImages.CONDITION_PICKY },
];

const priceDropped: Entry = {
  label: 'car_badges_2',
  filterKey: AppConstants.PRICE_DROPPED_BADGE,
  icon: AppIcons.IC_PRICE_DROPPED,
};
/**
 * Keeps the `filterKey` of `priceDropped`, so a tap searches for the same badge. The other fields
 * must follow the spread, or it would overwrite the label and the icon.
 */
const nationalDayDiscounts: Entry = {
  ...priceDropped,
  label: 'car_badges_ksa_day',
  icon: AppIcons.IC_PRICE_DROP_CAMPAIGN_ACTIVE,
  tintColor: AppTheme.colors.greenish_blue,
};
const negotiable: Entry = {
  label: 'car_badges_4',
  filterKey: AppConstants.NEGOTIABLE_BADGE,
  icon: AppIcons.IC_FLAT_CHAT,
};

export const searchByAdType = [priceDropped, negotiable];
/**
 * The campaign's card takes the place of the plain one, so the row has two cards either way. The
 * choice is made at load and holds until the module is loaded again.
 */
export const searchByAdTypeKSA = [getKsaNationalDay() ? nationalDayDiscounts : priceDropped, negotiable];

/**
 * The makes for `luxury`, `smallButMighy` and `familySized` come from the configuration; the other
 * presets here have fixed filters.
 */
export const searchByLifeStyleFilters: Entry[] = [
  { label: 'electric_hybrid_filter', fKey: 'electric/hybrid', icon: AppIcons.IC_CHARGING_STATION },
  { label: 'luxury_filter', fKey: 'luxury', icon: AppIcons.IC_LUXURY_CARS },
  { label: 'thrills_filter', fKey: 'thrils', icon: AppIcons.IC_THRILLS },
  { label: 'small_but_mighty_filter', fKey: 'smallButMighy', icon: AppIcons.IC_SMALL_BUT_MIGHTY },
  { label: 'family_sized_filter', fKey: 'familySized', icon: AppIcons.IC_FAMILY_SIZED },
  { label: 'family_sized_xtra_filter', fKey: 'familySizedExtra', icon: AppIcons.IC_FAMILY_SIZED_EXTRA },
];
