/*
 * Checks how the seller's notes are joined, cut and judged worth opening, with the limits tried on
 * both sides.
 */
import { createFinalContent, firstWords, shouldShowSellerNotesDetails } from './rules';

/**
 * 17 of these words make 50 characters, far below the limit of 150, so the word count alone
 * decides those cases.
 */
const words = (count: number) => Array(count).fill('so').join(' ');
const conditions = { title: 'T', data: [{ title: 'A', value: 'B' }] };

// An empty list of conditions must leave out its title too, hence plain 'D' in the third case.
test.each([
  ['D', conditions, 'D\n\nT:\n\nA: B\n'],
  [undefined, conditions, 'T:\n\nA: B\n'],
  ['D', { title: 'T', data: [] }, 'D'],
  [undefined, undefined, ''],
])(
  'the notes %j with the conditions %j read %j',
  (sellers_notes_description, seller_car_conditions, content) => {
    expect(createFinalContent({ seller_notes: { sellers_notes_description }, seller_car_conditions })).toBe(
      content,
    );
  },
);

test('a text is cut at blanks, not at line breaks', () => {
  // The line break joins "two" and "three" into one word, which makes two in all.
  expect(firstWords('one two\nthree', 2)).toBeUndefined();
  expect(firstWords('one two\n\nthree four', 2)).toBe('one two\nthree');
});

test.each([
  ['150 characters and 3 tags', 'x'.repeat(150), 3, false],
  ['151 characters', 'x'.repeat(151), 0, true],
  ['4 tags', '', 4, true],
  ['16 words', words(16), 0, false],
  ['17 short words, which are cut', words(17), 0, true],
])('whether notes of %s can be opened', (_, content, tagCount, canBeOpened) => {
  expect(shouldShowSellerNotesDetails(content, tagCount)).toBe(canBeOpened);
});
