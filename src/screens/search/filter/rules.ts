import { normalizeName } from '@/config/make-model-names';
import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { toggled } from '@/helpers/collections';
import { isSingular } from '@/helpers/units';
import { GCC_SPECS, KSA_SPECS } from '@/search/filter-expressions';
import { type SavedSearch, toFilters } from '@/search/saved-search';
import {
  type GroupTag,
  getColorIdsFromColors,
  getMaxYear,
  type SearchFilters,
} from '@/search/search-filters';

/** A change to the form's copy of the search. */
export type Edit = Partial<SearchFilters>;

/** What a section of the form is given. */
export type SectionProps = { draft: SearchFilters; onChange: (edit: Edit) => void };

const { ZERO_DOWN_BADGE, DEFAULT_DOWN_PAYMENT } = AppConstants;

/** Links and alerts spell a value as they please. One that no chip has stays as it is. */
function spelledLike(offered: readonly string[], values: readonly string[]) {
  const spell = (value: string) => offered.find((own) => own.toLowerCase() === value.toLowerCase()) ?? value;
  return [...new Set(values.map(spell))];
}

function transmissionKeyOf(value: string) {
  const { kFiltersTransmissionNamesArray: keys, kUrlTransmissionNameArray: names } = AppConstants;
  return keys.find((key) => names[key]?.toLowerCase() === value.toLowerCase()) ?? value;
}

function colorsOf({ colors, colorsIds }: SearchFilters) {
  const table = AppConstants.kFilterScreenColorsArray;
  const names =
    colors.length > 0
      ? spelledLike(
          table.map(({ color }) => color),
          colors,
        )
      : table.filter(({ id }) => colorsIds.includes(id)).map(({ color }) => color);
  return { colors: names, colorsIds: [...new Set([...colorsIds, ...getColorIdsFromColors(names)])] };
}

/** The form's own copy of a search, with every value in the form that its chip knows. */
export function toDraft(search: SavedSearch): SearchFilters {
  const filters = toFilters(search);
  return {
    ...filters,
    ...colorsOf(filters),
    yearMaxValue: filters.yearMaxValue || getMaxYear(),
    transmissionType: transmissionKeyOf(filters.transmissionType),
    fuelType: spelledLike(
      AppConstants.kFuelTypeOptions.map(({ value }) => value),
      filters.fuelType,
    ),
    bodyTypes: spelledLike(
      AppConstants.bodyTypes.map(({ type }) => type),
      filters.bodyTypes,
    ),
    downPayment: filters.badges.includes(ZERO_DOWN_BADGE) ? 0 : filters.downPayment,
    isSaved: false,
    alert: false,
  };
}

/** The search screen writes "land-cruiser", the picker "land cruiser": that is one chip. */
export const withTagFirst = (tags: readonly string[], tag: string) => [
  tag.toLowerCase(),
  ...tags.filter((other) => normalizeName(other) !== normalizeName(tag)),
];

export function toggleFeature(features: readonly string[], feature: string) {
  const values = isKSA() && feature === GCC_SPECS ? [GCC_SPECS, KSA_SPECS] : [feature];
  const others = features.filter((held) => !values.includes(held));
  return features.includes(feature) ? others : [...others, ...values];
}

export function toggleColor({ colors, colorsIds }: SearchFilters, id: number, color: string): Edit {
  return { colors: toggled(colors, color), colorsIds: toggled(colorsIds, id) };
}

/** The zero-down badge and a down payment of 0 come and go together. */
export function toggleBadge(draft: SearchFilters, badge: string, backupDownPayment?: number): Edit {
  const badges = toggled(draft.badges, badge);
  if (badge !== ZERO_DOWN_BADGE) return { badges };
  return { badges, downPayment: badges.includes(badge) ? 0 : backupDownPayment || DEFAULT_DOWN_PAYMENT };
}

const OWN_LISTS: string[] = [
  AppConstants.RECOMMENDED_TAG,
  AppConstants.FAVOURITES_TAG,
  AppConstants.RECENTLY_VIEWED_TAG,
];

/** A chosen list of the buyer's takes the cars it has now, and goes when it has none. */
export function refreshGroupTags(chosen: readonly GroupTag[], myLists: readonly GroupTag[]) {
  const tagKey = chosen[0]?.tagKey ?? '';
  return OWN_LISTS.includes(tagKey) ? myLists.filter((list) => list.tagKey === tagKey) : chosen;
}

export function findSortOption({ sortType, sortOrder }: { sortType: string; sortOrder: string }) {
  const [trending] = AppConstants.sortOptions;
  return (
    AppConstants.sortOptions.find(
      (option) => option.sortType === sortType && option.sortOrder === sortOrder,
    ) ?? trending
  );
}

export type CountWords = Record<'apply' | 'show' | 'overThousand' | 'results' | 'result' | 'none', string>;

const HIGHEST_COUNT_SHOWN = 1000;

/** `count` is missing while it is unknown. */
export function describeCount(count: number | undefined, words: CountWords) {
  if (count === undefined) return words.apply;
  if (count === 0) return words.none;
  const figure = count > HIGHEST_COUNT_SHOWN ? words.overThousand : count;
  return `${words.show} ${figure} ${isSingular(count) ? words.result : words.results}`;
}
