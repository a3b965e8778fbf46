import { isRTL } from '@/config/language';
import { settings } from '@/platform/settings';
import { toEnDigits } from './numbers';

/** Puts the edition's country code before a national number. */
export function getPhoneNoTextGenrator(nationalNumber: string) {
  return `${settings.phoneNumberPrefix}${nationalNumber}`;
}

/** Without a letter to go by, an Arabic line would set the "+" behind the number. */
export const leftToRight = (number: string) => (isRTL() ? `\u200e${number}` : number);

export function getReadablePhone(nationalNumber: string, gap = '') {
  return leftToRight(getPhoneNoTextGenrator(gap + nationalNumber));
}

const LONGEST_NATIONAL = 10;
const LONGEST_INTERNATIONAL = 15;

/** The digits of a number as it is typed or pasted, without the country's code that stands before its field. */
export function nationalDigitsOf(text: string, longest = LONGEST_NATIONAL) {
  const digits = toEnDigits(text).replace(/\D/g, '');
  const isInternational = /^\s*\+/.test(text) || digits.length > LONGEST_NATIONAL;
  const code = new RegExp(`^${settings.phoneNumberPrefix.slice(1)}`);
  const number = isInternational ? digits.replace(/^00/, '').replace(code, '') : digits;
  // No country's code begins with 0.
  return number.slice(0, number.startsWith('0') ? LONGEST_NATIONAL : longest);
}

/** A number for messages may be another country's. It keeps that country's code. */
export const messagingDigitsOf = (text: string) => nationalDigitsOf(text, LONGEST_INTERNATIONAL);

/** Longer than a national number, it must begin with its country's code. */
export const hasOwnCode = (digits: string) => digits.length > LONGEST_NATIONAL;

/** Takes the country code off a stored number. */
export function getPhoneNumber(phone: string): string;
export function getPhoneNumber(phone: string | null | undefined): string | null | undefined;
export function getPhoneNumber(phone: string | null | undefined) {
  return phone ? phone.replace(/^[\s+]*(?:971|966)\s*/, '') : phone;
}
