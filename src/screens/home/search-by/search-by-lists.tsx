/*
 * Describes the rows of ready-made searches and renders them in order. A description joins a table
 * of entries to the title, kind and event names that the row component needs. The descriptions are
 * built once, when the module loads, so the edition is read then, and the rows get the same props
 * at later renders.
 */
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { MoEngageEventNames as Engagement } from '@/analytics/moengage-event-names';
import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { type FilterList, HorizontalFilterList } from './horizontal-filter-list';
import {
  searchByAdType,
  searchByAdTypeKSA,
  searchByBodyType,
  searchByBudgetKSA,
  searchByBudgeUAE,
  searchByCondition,
  searchByLifeStyleFilters,
} from './tables';

/**
 * The order here is the order on the screen and decides which rows `most` keeps. `filterKey` is
 * also the row's React key, so no two lists may share one.
 */
const LISTS: FilterList[] = [
  {
    title: 'search_by_body_type',
    data: searchByBodyType,
    filterKey: AppConstants.BODY_TYPE_FILTER,
    eventKey: Events.SEARCH_BY_BODY_TYPE_HOME,
    engagement: { event: Engagement.MoE_SEARCH_BY_BODY_TYPE, parameter: 'body_type' },
  },
  {
    title: 'search_by_budget',
    data: isKSA() ? searchByBudgetKSA : searchByBudgeUAE,
    filterKey: AppConstants.BUDGET_FILTER_TYPE,
    eventKey: Events.SEARCH_BY_BUDGET_HOME,
    engagement: { event: Engagement.MoE_SEARCH_BY_BUDGET, parameter: 'budgets_type' },
  },
  {
    title: 'search_by_condition',
    data: searchByCondition,
    filterKey: AppConstants.CONDITION_FILTER_TYPE,
    eventKey: Events.SEARCH_BY_CONDITION_HOME,
    engagement: { event: Engagement.MoE_SEARCH_BY_CONDITION, parameter: 'condition_type' },
  },
  {
    title: 'search_by_ad_type',
    data: isKSA() ? searchByAdTypeKSA : searchByAdType,
    filterKey: AppConstants.AD_TYPE_FILTER,
    eventKey: Events.SEARCH_BY_AD_TYPE_HOME,
    engagement: { event: Engagement.MoE_SEARCH_BY_AD_TYPE, parameter: 'ad_type' },
  },
  {
    title: 'search_by_lifestyle',
    data: searchByLifeStyleFilters,
    filterKey: AppConstants.LIFE_STYLE_FILTER_TYPE,
    eventKey: Events.SEARCH_BY_LIFESTYLE_HOME,
    engagement: { event: Engagement.MoE_SEARCH_BY_LIFESTYLE, parameter: 'lifestyle_type' },
  },
];

/** The five rows of ready-made searches, or the first `most` of them. */
export function SearchByLists({ most }: { most?: number }) {
  // Without `most`, `slice` runs to the end. A `most` of 2 gives body type and budget, 0 gives
  // nothing, and a number above five gives all five.
  return LISTS.slice(0, most).map((list) => <HorizontalFilterList key={list.filterKey} {...list} />);
}
