import { openURL } from './open-url';

/** Fails on a phone without WhatsApp. */
export function openWhatsApp(phone: string, text = '') {
  return openURL(`whatsapp://send?text=${encodeURIComponent(text)}&phone=${encodeURIComponent(phone)}`);
}
