/*
 * Pins how amounts are written, read back, typed and rounded, including the inputs that give no
 * number.
 */
import {
  calculatePercentage,
  digitsOf,
  floorValueTo500,
  formatNumber,
  formatString,
  getNumberWithDecimal,
  isNumeric,
  multipleOfCloses,
  toBoolien,
  toEnDigits,
  typedAmount,
} from './numbers';

// Numbers are cut to three decimals first, since a fourth digit after the point would get a comma
// of its own. Text that already has its commas comes through unchanged.
test.each([
  [0, 0],
  ['', 0],
  [999, '999'],
  [1_234_567, '1,234,567'],
  [1234.5678, '1,234.568'],
  ['45000', '45,000'],
  ['45,000', '45,000'],
])('%p is written %p', (value, text) => {
  expect(formatNumber(value)).toBe(text);
});

test('a price text is read back', () => {
  // Empty text gives undefined, while text that is no number gives NaN, so callers meet two kinds
  // of failure.
  expect(['1,234,567', ' 12 ', 'free', ''].map(formatString)).toEqual([1_234_567, 12, Number.NaN, undefined]);
  expect(toEnDigits('٢٠١٩ ۲۰۱۹ X5')).toBe('2019 2019 X5');
});

test('what is typed becomes a number without leading zeros, and only digits are one', () => {
  const typed = ['0060000', '٠٦٠٠٠٠', '0', '', '45,000', '4.5'];
  // A lone "0" survives because a zero is dropped only when another digit follows it.
  expect(typed.map(typedAmount)).toEqual(['60000', '60000', '0', '', undefined, undefined]);
  expect(digitsOf('AED 045,000')).toBe('45000');
});

test('numbers and flags are told from other values', () => {
  expect([12, '12', '12a', '', null].map(isNumeric)).toEqual([true, true, false, false, false]);
  expect([1, '1', true, '0', 'yes', null].map(toBoolien)).toEqual([true, true, true, false, false, false]);
});

test('roundings', () => {
  // A value already on a step stays there: 1,000 remains 1,000, while 1,001 goes up to 1,500.
  expect([floorValueTo500(1499), multipleOfCloses(1001, 500), multipleOfCloses(1000, 500)]).toEqual([
    1000, 1500, 1000,
  ]);
  expect([getNumberWithDecimal('1,050.123', 2), getNumberWithDecimal(1.1, 2)]).toEqual([1050.13, 1.1]);
  expect([calculatePercentage(333, 33.3), calculatePercentage('360', 25)]).toEqual([
    110.89,
    'Invalid arguments',
  ]);
});
