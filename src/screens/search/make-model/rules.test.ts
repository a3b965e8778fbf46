/*
 * Checks how hits become suggestion rows, in English and in Arabic, and how typed text is tidied
 * before a search. The rows are compared by position, so the order of the hits matters.
 */
import { runAs } from '@test/run-as';
import { isSubmittable, makeListings, toFreeText } from './rules';

/**
 * Toyota returns after Kia, so it gets a second heading, and Rio has no Arabic name.
 */
const hits = [
  ['Toyota', 'Land Cruiser Prado', 'تويوتا', 'برادو'],
  ['Toyota', 'Camry', 'تويوتا', 'كامري'],
  ['Kia', 'Rio', 'كيا', ''],
  ['Toyota', 'Yaris', 'تويوتا', 'يارس'],
].map(([make = '', motherModel = '', make_ar = '', motherModel_ar = '']) => ({
  objectID: motherModel,
  make,
  motherModel,
  make_ar,
  motherModel_ar,
}));

test('each run of a make has a row of its own above its models', () => {
  runAs();
  const rows = makeListings(hits, { isHyphenated: true });

  // Just the first space is hyphenated.
  expect(rows[1]?.englishText).toBe('Toyota Land-Cruiser Prado');
  expect(rows.map(({ text }) => text)).toEqual([
    'Toyota',
    'Toyota Land Cruiser Prado',
    'Toyota Camry',
    'Kia',
    'Kia Rio',
    'Toyota',
    'Toyota Yaris',
  ]);
  // Two Toyota headings must still have different keys, as the list finds its rows by them.
  expect(new Set(rows.map(({ objectID }) => objectID)).size).toBe(rows.length);
});

test('an Arabic row stands for its English name, and shows it where there is no other', () => {
  runAs({ language: 'ar' });
  const rows = makeListings(hits);

  expect(rows[1]).toMatchObject({ text: 'تويوتا برادو', englishText: 'Toyota Land Cruiser Prado' });
  // Headings count too: Toyota, two models, Kia, then Rio at 4.
  expect(rows[4]?.text).toBe('كيا Rio');
});

test.each([
  ['#50031', '50031', true],
  [' ٢٠٢٠ ', '2020', true],
  ['', '', true],
  ['3 series', '3 series', false],
])('"%s" is searched for as "%s"; the search key takes it: %s', (typed, text, isTaken) => {
  expect(toFreeText(typed)).toBe(text);
  expect(isSubmittable(typed)).toBe(isTaken);
});
