import type { NativeScrollEvent } from 'react-native';
import type { CarFeature, FeatureCategory } from '@/network/operations/car-extras';

/** `id` is its place among all categories, which no search changes. */
export type ShownCategory = FeatureCategory & { id: number; features: CarFeature[] };

export const SECTION_GAP = 24;
export const BLANK_BELOW_GRID = 200;
const TAB_STEP = 30;
const BOTTOM_REACH = 20;

const getSynonymsBasedSearchString = ({ search_strings }: CarFeature) =>
  Array.isArray(search_strings) ? search_strings.join(' ') : '';

/** The categories that have a match, with their matches alone. Their counts stay those of the whole. */
export function searchFilterFunction(categories: readonly FeatureCategory[], text: string): ShownCategory[] {
  const wanted = text.toUpperCase();
  const matches = (feature: CarFeature) =>
    `${feature.title ?? ''} ${getSynonymsBasedSearchString(feature)}`.toUpperCase().includes(wanted);

  return categories
    .map((category, id) => ({ ...category, id, features: category.features?.filter(matches) ?? [] }))
    .filter(({ features }) => features.length > 0);
}

/** "3 out of 10 features available"; nothing for a category without counts. */
export function countLine(template: string, { selected, total }: FeatureCategory) {
  if (!Number(selected) && !Number(total)) return undefined;
  return template
    .replace('num', String(selected ?? 0))
    .replace('total', String(total ?? 0))
    .replace(/[{}^]/g, '');
}

export const sum = (lengths: readonly number[]) => lengths.reduce((total, length) => total + length, 0);

/** Where the page goes when a tab is tapped. */
export const offsetOfSection = (heights: readonly number[], position: number, isSearching: boolean) =>
  sum(heights.slice(0, position)) + (isSearching ? 0 : TAB_STEP * position);

/** The first section whose grid has not left the top of the page. */
export function sectionAtOffset(heights: readonly number[], offset: number) {
  const gridEnd = (position: number) =>
    sum(heights.slice(0, position + 1)) + SECTION_GAP * (position + 1) - BLANK_BELOW_GRID;
  const position = heights.findIndex((_, each) => gridEnd(each) > offset);
  return position < 0 ? heights.length - 1 : position;
}

export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - BOTTOM_REACH;
