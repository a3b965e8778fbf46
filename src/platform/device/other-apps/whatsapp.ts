import { openURL } from './open-url';

/** A browser has no app to hand a chat to; WhatsApp's own page finds one. It takes the digits only. */
export function openWhatsApp(phone: string, text = '') {
  return openURL(`https://wa.me/${phone.replace(/\D/g, '')}?text=${encodeURIComponent(text)}`);
}
