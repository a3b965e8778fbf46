import { isRTL } from '@/config/language';
import { settings } from '@/platform/settings';

/** Puts the edition's country code before a national number. */
export function getPhoneNoTextGenrator(nationalNumber: string) {
  return `${settings.phoneNumberPrefix}${nationalNumber}`;
}

/** Without a letter to go by, an Arabic line would set the "+" behind the number. */
export const leftToRight = (number: string) => (isRTL() ? `\u200e${number}` : number);

export function getReadablePhone(nationalNumber: string, gap = '') {
  return leftToRight(getPhoneNoTextGenrator(gap + nationalNumber));
}

/** Takes the country code off a stored number. */
export function getPhoneNumber(phone: string): string;
export function getPhoneNumber(phone: string | null | undefined): string | null | undefined;
export function getPhoneNumber(phone: string | null | undefined) {
  return phone ? phone.replace(/^[\s+]*(?:971|966)\s*/, '') : phone;
}
