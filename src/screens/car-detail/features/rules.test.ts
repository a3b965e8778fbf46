import { BLANK_BELOW_GRID, countLine, offsetOfSection, searchFilterFunction, sectionAtOffset } from './rules';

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

test.each([
  [searchFilterFunction(categories, 'sun')[0], '1 of 2'],
  [{ total: '10' }, '0 of 10'],
  [{ selected: '0', total: 0 }, undefined],
])('the count line is that of the whole category (%#)', (counts, line) => {
  expect(countLine('{{num}} of ^total', { title: '', ...counts })).toBe(line);
});

test('the page comes to rest in the section whose tab was tapped', () => {
  const heights = [300, 140, 220, 140, 140].map((grid) => grid + BLANK_BELOW_GRID);

  expect(offsetOfSection(heights, 2, false) - offsetOfSection(heights, 2, true)).toBe(60);
  for (const isSearching of [false, true]) {
    const reached = heights.map((_, tab) =>
      sectionAtOffset(heights, offsetOfSection(heights, tab, isSearching)),
    );
    expect(reached).toEqual([0, 1, 2, 3, 4]);
  }
  expect(sectionAtOffset(heights, 9000)).toBe(4);
});
