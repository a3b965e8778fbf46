import { settings } from '@/platform/settings';

/** Puts the edition's country code before a national number. */
export function getPhoneNoTextGenrator(nationalNumber: string) {
  return `${settings.phoneNumberPrefix}${nationalNumber}`;
}

/** Takes the country code off a stored number. */
export function getPhoneNumber(phone: string): string;
export function getPhoneNumber(phone: string | null | undefined): string | null | undefined;
export function getPhoneNumber(phone: string | null | undefined) {
  return phone ? phone.replace(/^[\s+]*(?:971|966)\s*/, '') : phone;
}
