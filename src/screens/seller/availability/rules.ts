import { isRTL } from '@/config/language';
import { sellDefaults } from '@/constants/sell-defaults';

export const SLOTS: readonly string[] = sellDefaults.AVAILABILITY_SLOTS;

/** "9 am - 12 pm" is "9am-12pm" to the backend. */
export const codeOf = (slot: string) => slot.replaceAll(' ', '');

/** In Arabic «9 ص - 12 م». What is kept and sent stays English. */
export const inWords = (slot: string) => (isRTL() ? slot.replaceAll('am', 'ص').replaceAll('pm', 'م') : slot);

/** The slots of a stored list of codes, in its order. What cannot be read counts as none. */
export function convertAPIDataTo(stored: string | undefined): string[] {
  try {
    const codes: unknown = JSON.parse(stored ?? '');
    const unique = Array.isArray(codes) ? [...new Set(codes)] : [];
    return unique.flatMap((code) => SLOTS.find((slot) => codeOf(slot) === code) ?? []);
  } catch {
    return [];
  }
}

export const checkIfSlotsAreSame = (chosen: string[], stored: string[]) =>
  chosen.length === stored.length && stored.every((slot) => chosen.includes(slot));
