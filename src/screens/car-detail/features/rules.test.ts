/*
 * Checks the search, the count line and the choice of the active tab as plain functions, with no
 * rendering.
 */
import type { NativeScrollEvent } from 'react-native';
import { countLine, offsetOfSection, searchFilterFunction, sectionInView } from './rules';

const categories = [
  { title: 'Empty', features: [] },
  {
    title: 'Comfort',
    selected: 1,
    total: 2,
    features: [{ title: 'Sunroof', search_strings: ['moon', 'panoramic'] }, { title: 'Leather seats' }],
  },
  { title: 'Safety', features: [{ search_strings: ['child seat'] }] },
];

// A single space finds everything because one is put between title and synonyms. For the same
// reason 'roof moon' matches across the two. 'comfort' finds nothing, as category titles are not
// searched.
test.each([
  ['', { Comfort: 2, Safety: 1 }],
  [' ', { Comfort: 2, Safety: 1 }],
  ['SEAT', { Comfort: 1, Safety: 1 }],
  ['panoram', { Comfort: 1 }],
  ['roof moon', { Comfort: 1 }],
  ['comfort', {}],
])('a search for %j finds %j', (text, found) => {
  const shown = searchFilterFunction(categories, text);
  expect(Object.fromEntries(shown.map(({ title, features }) => [title, features.length]))).toEqual(found);
});

// The search for 'sun' leaves one feature, yet the line still counts two.
test.each([
  [searchFilterFunction(categories, 'sun')[0], '1 of 2'],
  [{ total: '10' }, '0 of 10'],
  [{ selected: '0', total: 0 }, undefined],
])('the count line is that of the whole category (%#)', (counts, line) => {
  expect(countLine('{{num}} of ^total', { title: '', ...counts })).toBe(line);
});

/**
 * By offsetOfSection these start at 0, 330, 500, 750 and 920. The content is 940 + 4 × 30 + 60 of
 * padding = 1120 high, so a view of 600 scrolls to 520 at most.
 */
const HEIGHTS = [300, 140, 220, 140, 140];
const scrolledTo = (y: number) =>
  ({
    contentOffset: { y },
    layoutMeasurement: { height: 600 },
    contentSize: { height: 1120 },
  }) as NativeScrollEvent;

test.each([
  ['the top', 0, 4, 0],
  ['where the second tab leads', offsetOfSection(HEIGHTS, 1), 0, 1],
  ['the second section, just short of its end', offsetOfSection(HEIGHTS, 2) - 60, 0, 1],
  ['the end, by hand', 520, 1, 4],
  ['the end, by a tap on the fourth tab', 520, 3, 3],
])('at %s the tab is that of the section being read', (_, offset, before, after) => {
  expect(sectionInView(HEIGHTS, scrolledTo(offset), before)).toBe(after);
});
