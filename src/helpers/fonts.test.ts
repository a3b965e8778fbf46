/*
 * Checks the choice of font family by language and platform, and the line estimate that depends on
 * the same two and on the screen's width.
 */
import { runAs } from '@test/run-as';
import { ScreenDimensions } from '@/constants/dimensions';
import { system } from '@/platform/device/system';
import { getFontFamily, setFontFamilyStyles } from './fonts';
import { calculateTotalNumberOfLines } from './layout';

// "ExtraBold" holds "Bold" but not "SemiBold", so it falls to Changa-Bold; a name with no known
// weight word gets the regular family.
test.each([
  ['PlusJakartaSans-SemiBold', 'Changa-SemiBold'],
  ['PlusJakartaSans-ExtraBold', 'Changa-Bold'],
  ['PlusJakartaSans-ExtraLight', 'Changa-Light'],
  ['Comfortaa', 'Changa-Regular'],
])('%s is %s in Arabic', (latin, arabic) => {
  runAs();
  expect(getFontFamily(latin)).toBe(latin);
  runAs({ language: 'ar' });
  expect(getFontFamily(latin)).toBe(arabic);
});

test.each([
  ['android', { fontSize: 14, fontFamily: 'PlusJakartaSans-SemiBold' }],
  ['ios', { fontSize: 14, fontWeight: '500' }],
] as const)('a weight on %s', (os, expected) => {
  runAs();
  system.os = os;
  // Frozen, so that a write to the caller's style would throw; the strict comparison also rejects
  // a `fontWeight` left behind as `undefined`.
  expect(setFontFamilyStyles(Object.freeze({ fontWeight: '500', fontSize: 14 }))).toStrictEqual(expected);
});

// At 50 characters a line, 110 / 50 = 2.2 gives 2 + 1 = 3 lines, and at 60 it gives 1 + 1 = 2.
// Arabic on iOS has 55, which divides evenly into 2 and still adds one. A width of 375 counts as
// small.
test.each([
  ['android', 'en', 390, 3],
  ['ios', 'en', 390, 2],
  ['ios', 'en', 375, 3],
  ['ios', 'ar', 390, 3],
] as const)('110 characters on %s in %s, %i wide, take %i lines', (os, language, width, lines) => {
  runAs({ language });
  system.os = os;
  jest.spyOn(ScreenDimensions, 'getScreenWidth').mockReturnValue(width);
  expect(calculateTotalNumberOfLines('x'.repeat(110))).toBe(lines);
});
