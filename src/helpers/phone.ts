import { isKSA } from '@/constants/edition';

/** Puts the edition's country code before a national number. */
export function getPhoneNoTextGenrator(nationalNumber: string) {
  return `${isKSA() ? '+966' : '+971'}${nationalNumber}`;
}

/** Takes the country code off a stored number. */
export function getPhoneNumber(phone: string): string;
export function getPhoneNumber(phone: string | null | undefined): string | null | undefined;
export function getPhoneNumber(phone: string | null | undefined) {
  return phone ? phone.replace(/^[\s+]*(?:971|966)\s*/, '') : phone;
}
