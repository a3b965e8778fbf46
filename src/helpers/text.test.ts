/*
 * Pins the text helpers by example: letter case, tokens, e-mail and phone formats, hashes and
 * dates. Results that depend on edition or language get their setting from `runAs`, which runs
 * before each test and again inside those that need another one.
 */
import { runAs } from '@test/run-as';
import { formatDate, formatShortDay } from './dates';
import { hashValue } from './hash';
import { getPhoneNoTextGenrator, getPhoneNumber, messagingDigitsOf, nationalDigitsOf } from './phone';
import { StringHelper } from './string-helper';
import {
  camelize,
  capitalizeFirstLetter,
  fillTokens,
  makeTitleCase,
  nameGenerator,
  replaceWebTags,
  titleCase,
  toTitleCase,
} from './text';

beforeEach(() => runAs());

test.each([
  [capitalizeFirstLetter, 'abc-DEF', 'Abc-def'],
  [makeTitleCase, 'bMW', 'BMW'],
  [toTitleCase, 'tAKE  aCTION الـEMI', 'Take  Action الـEMI'],
  [titleCase, 'new CAR', 'New Car'],
  [camelize, 'UPDATE AND GET BADGE', 'Update and get badge'],
  [nameGenerator, 'Mustafa Ali', 'Mustafa'],
  [nameGenerator, 'Abdulrahman Ali', 'Abdulrah...'],
  [replaceWebTags, '<p class="a">One <b>two</b></p>', 'One <b>two</b>'],
])('%p turns %p into %p', (shape, text, expected) => {
  expect(shape(text)).toBe(expected);
});

test('tokens are filled wherever they stand, with values taken literally', () => {
  const text = '<currency> <counter-price><br>{{currency}} {{fee}}';
  // The value "$&" would be a replacement pattern if passed to `replace` as a string. The number 0
  // must be filled in too, while `<br>` looks like a token but has no value and so stays.
  expect(fillTokens(text, { currency: '$&', 'counter-price': 0 })).toBe('$& 0<br>$& {{fee}}');
});

// The row of 50,000 letters would hang here if the pattern backtracked. The title prints only the
// row's index, which keeps that text out of the report.
test.each([
  ['first.last-2@mail.example.ae', true],
  ['a@b-c.de', true],
  ['sara+cars@gmail.com', true],
  ['a..b@example.com', false],
  ['a@example.c', false],
  ['a@example.com-x', false],
  ['a'.repeat(50_000), false],
])('e-mail address %#', (text, isValid) => {
  expect(StringHelper.validateEmail(text)).toBe(isValid);
});

test('a phone number has nine digits or more and does not begin with 1', () => {
  // The last three fail for a leading 1, for having eight digits, and for a letter.
  const numbers = ['0501234567', '501234567', '1501234567', '50123456', '501234567x'];
  expect(numbers.filter(StringHelper.isPhoneNumberValid)).toEqual(['0501234567', '501234567']);
});

// The country code goes only when enough digits follow it: "97150" stays whole. A leading 0 is
// kept, and Arabic digits come out as Latin ones.
test.each([
  ['+971501234567', '501234567'],
  ['00971 50 123 4567', '501234567'],
  ['971501234567', '501234567'],
  ['050 123 4567', '0501234567'],
  ['٠٥٠-١٢٣-٤٥٦٧', '0501234567'],
  ['97150', '97150'],
  ['501234567 (home)', '501234567'],
])('%p in a field that shows the country code is %p', (typed, digits) => {
  runAs();
  expect(nationalDigitsOf(typed)).toBe(digits);
});

// A foreign country code stays, while the home code 971 is dropped.
test.each([
  ['+91 98765 43210', '919876543210'],
  ['00966 50 123 4567', '966501234567'],
  ['+971 50 123 4567', '501234567'],
  ['050 123 4567 8', '0501234567'],
])('%p as a number for messages is %p', (typed, digits) => {
  runAs();
  expect(messagingDigitsOf(typed)).toBe(digits);
});

test.each(['971501234567', '+971501234567', '+966 501234567', '501234567'])(
  'the country code of %p is never sent twice',
  (stored) => {
    // The code comes from the edition: even a number stored with 971 is sent with 966.
    runAs({ region: 'ksa' });
    expect(getPhoneNoTextGenrator(getPhoneNumber(stored))).toBe('+966501234567');
  },
);

test('a hash ignores case and surrounding blanks', () => {
  expect(hashValue(' ABC ')).toBe('ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad');
  // Empty text has no hash, so callers must expect null.
  expect(hashValue('')).toBeNull();
});

test('a date is written in the app language', () => {
  expect(formatDate('2026-01-05')).toBe('Monday, January 05');
  expect(formatShortDay('2026-01-05')).toBe('Jan 05');
  runAs({ language: 'ar' });
  // Months count from 0 here, so this is the same January day as the text dates.
  expect(formatDate(new Date(2026, 0, 5))).toContain('يناير');
  expect(formatShortDay('2026-01-05')).toBe('5 يناير');
});
