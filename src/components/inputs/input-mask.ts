import { toEnDigits } from '@/helpers/numbers';

/** Lays the digits of a text into a mask such as "99/99": its digits are places, the rest is copied. */
export function applyMask(text: string, mask: string): string {
  const digits = [...toEnDigits(text).replace(/\D/g, '')];
  let masked = '';
  for (const place of mask) {
    if (digits.length === 0) break;
    masked += /\d/.test(place) ? digits.shift() : place;
  }
  return masked;
}
