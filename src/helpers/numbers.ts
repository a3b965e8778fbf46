const THOUSANDS = /\B(?=(\d{3})+(?!\d))/g;

/** Always ASCII digits and ",", whatever the device's locale, so that `formatString` can read it back. */
export function formatNumber(value: number | string | null | undefined): string | 0 {
  if (!value) return 0;
  return getCommaSeparatedNumber(typeof value === 'number' ? Number(value.toFixed(3)) : value);
}

export function getCommaSeparatedNumber(value: number | string) {
  return String(value).replace(THOUSANDS, ',');
}

/** Reads "45,000" back. */
export function formatString(price: string | number | null | undefined) {
  return price || price === 0 ? readAmount(price) : undefined;
}

export function toEnDigits(text: string) {
  return text.replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) & 0xf));
}

/** The number that a text's digits make, in either script: "٠٦٠ 000" is "60000". */
export const digitsOf = (text: string) =>
  toEnDigits(text)
    .replace(/\D/g, '')
    .replace(/^0+(?=\d)/, '');

/** The same for a text of digits alone; undefined for any other. */
export const typedAmount = (text: string) => (/^\d*$/.test(toEnDigits(text)) ? digitsOf(text) : undefined);

export function isNumeric(value: unknown) {
  return typeof value === 'number' || (typeof value === 'string' && /^\d+$/.test(value));
}

/** The backend says yes as 1, "1" or true. */
export function toBoolien(value: unknown) {
  return Number(value) === 1;
}

export function bytesToMB(bytes: number) {
  return bytes / 1024 ** 2;
}

export function floorValueTo500(value: number) {
  return Math.floor(value / 500) * 500;
}

/** Rounds up to a multiple of the step. */
export function multipleOfCloses(value: number, step: number) {
  return Math.ceil(value / step) * step;
}

/** Rounds up to the given decimal places. */
export function getNumberWithDecimal(amount: string | number, places: number) {
  const scale = 10 ** places;
  // 1.1 × 100 is 110.00000000000001, which must not cost the seller another fils.
  return Math.ceil(Number((readAmount(amount) * scale).toPrecision(15))) / scale;
}

export function calculatePercentage(total: number, percent: number): number;
export function calculatePercentage(total: unknown, percent: unknown): number | 'Invalid arguments';
export function calculatePercentage(total: unknown, percent: unknown) {
  if (typeof total !== 'number' || typeof percent !== 'number') return 'Invalid arguments';
  return Number(((percent / 100) * total).toFixed(2));
}

function readAmount(amount: string | number) {
  return Number(String(amount).replaceAll(',', ''));
}

export const clamp = (value: number, lowest: number, highest: number) =>
  Math.min(Math.max(value, lowest), highest);
