import dayjs from 'dayjs';
import type { InspectionBooking } from '@/store/slices/pre-publishing';

/** The payment page ends at an address with the fragment "#<prefix>-<token>". */
export function checkoutTokenOf(url: string) {
  if (!url.includes('#')) return undefined;
  const fragment = url.slice(url.indexOf('#') + 1);
  return fragment.slice(fragment.indexOf('-') + 1);
}

/** The result may stand anywhere after the host, but a return address in the query of the bank's page is none. */
export function verdictOf(url: string) {
  const [, path = '', rest = ''] = /^(?:[a-z]+:\/\/[^/?#]*)?([^?#]*)(.*)/is.exec(url) ?? [];
  const told = path + rest.replace(/https?:\/\/[^&#]*/gi, '');
  if (told.includes('payment/fail')) return 'failed';
  return told.includes('payment/success') ? 'passed' : undefined;
}

export const PAYMENT_FAILED = 'We could not process your payment. Verify details and try again';

export function confirmationOf({ date, selected_slot }: InspectionBooking) {
  // On one line.
  const day = dayjs(date).format('ddd MMMM D, YYYY').replaceAll(' ', '\u00a0');
  const slot = selected_slot?.time ?? '';
  const start = slot.slice(0, Math.max(slot.indexOf('-'), 0)).trim();
  return `Your appointment for ${day}\nat ${start} is confirmed!`;
}
