import { type DemoAdKind, demoAds } from '../../local-backend/selling/demo-ads.ts';
import type { Phone } from './phone.ts';
import { startOnAds } from './seller.ts';

/** What a device has stored after an accepted sell lead; without it the portal gives way to a published ad's. */
export const underCreation = { userDefaultsIsPrePublishPortalLogin: 'true' };

/** Starts as the demo seller in the portal of an ad under creation, over the list of ads. Gives the car's id. */
export async function startInDraft(
  phone: Phone,
  kind: DemoAdKind,
  start: Parameters<typeof startOnAds>[1] = {},
) {
  const carId = demoAds[start.edition ?? 'uae'][kind];
  await startOnAds(phone, { ...start, stored: { ...underCreation, ...start.stored } });
  await phone.openRoute('BasePrePublishPortalScreen', { carId });
  await phone.see('Your ad progress');
  return carId;
}
