import type { NativeScrollEvent } from 'react-native';
import type { CarFeature, FeatureCategory } from '@/network/operations/car-extras';

/** `id` is its place among all categories, which no search changes. */
export type ShownCategory = FeatureCategory & { id: number; features: CarFeature[] };

export const SECTION_GAP = 30;
const BOTTOM_REACH = 20;
/** With no more than this left at the top of the page, a section has been read. */
const REMNANT = 50;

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
export const offsetOfSection = (heights: readonly number[], position: number) =>
  sum(heights.slice(0, position)) + SECTION_GAP * position;

/** The section being read, whose tab is highlighted. */
export function sectionInView(heights: readonly number[], scroll: NativeScrollEvent, active: number) {
  const offset = scroll.contentOffset.y;
  const last = heights.length - 1;
  // The last sections cannot reach the top. One whose tab was tapped keeps it as long as it begins in view.
  if (isCloseToBottom(scroll)) return offsetOfSection(heights, active) >= offset ? active : last;

  const position = heights.findIndex((_, each) => offsetOfSection(heights, each + 1) > offset + REMNANT);
  return position < 0 ? last : position;
}

const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - BOTTOM_REACH;
