import { demoAccounts, openSession } from '../../local-backend/demo-accounts.ts';
import type { Region } from '../../src/platform/default-settings.ts';
import { isOnTop } from './app.ts';
import type { Phone, Start } from './phone.ts';

/** The edition must be the journey's. */
type SellerStart = Start & { edition?: Region };

const WORDS = {
  en: { tab: 'Seller center', live: 'Live ads' },
  ar: { tab: 'مركز البائع', live: 'الإعلانات المنشورة' },
};

/** What a device has stored on which the edition's demo seller is signed in. */
export async function asSeller({ backend }: Phone, edition: Region = 'uae') {
  return { userDefaultsToken: (await openSession(backend.origin, demoAccounts[edition].seller)).token };
}

export async function startAsSeller(phone: Phone, { edition, stored, ...start }: SellerStart = {}) {
  await phone.start({ ...start, stored: { ...(await asSeller(phone, edition)), ...stored } });
}

/** Starts as the demo seller, and waits on the list of ads. */
export async function startOnAds(phone: Phone, start: SellerStart = {}) {
  const words = WORDS[start.language === 'ar' ? 'ar' : 'en'];
  await startAsSeller(phone, start);
  await phone.tap(words.tab, 'tab');
  await phone.see(words.live);
}

/** Starts as the demo seller in a car's portal, over the list of ads. It does not wait for the car's record. */
export async function startInPortal(phone: Phone, carId: number, start: SellerStart = {}) {
  await startAsSeller(phone, start);
  await phone.openRoute('SellerPortalBottom', { carId: String(carId) });
  await isOnTop(phone, { name: 'BaseSeller' });
}
