/*
 * Brings a phone to the price editor of a demo seller's ad and works its sliders. `openPricing`
 * ends once the editor's heading shows, so `lower` can look for a slider right after it.
 */
import { type DemoAdKind, demoAds } from '../../local-backend/selling/demo-ads.ts';
import { isOnTop } from './app.ts';
import type { Phone } from './phone.ts';
import { startInPortal } from './seller.ts';

export const PRICE = 'update-listing-price';
export const LAST_PRICE = 'update-last-price';
export const BADGE = 'apply-badge';

export async function openPricing(phone: Phone, kind: DemoAdKind = 'bargaining') {
  await startInPortal(phone, demoAds.uae[kind]);
  await phone.tap(/^Set car price/);
  await phone.see('Update Advertising Price');
}

/** Moves a slider down by so many steps, and gives the amount at which it stands. */
export async function lower(phone: Phone, name: string, steps: number) {
  const thumb = phone.role('slider', name);
  for (let step = 0; step < steps; step++) await thumb.press('ArrowDown');
  // A slider without `aria-valuenow` would give 0, as `Number(null)` is 0. With 0 steps this is
  // the amount as it stood.
  return Number(await thumb.getAttribute('aria-valuenow'));
}

export const inPortal = (phone: Phone) => isOnTop(phone, { name: 'BaseSeller' });
