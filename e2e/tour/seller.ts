import type { Region } from '../../src/platform/default-settings.ts';
import { open, type Step } from './stop.ts';

// For stops with `account: 'seller'`.

export const openAds: Step = open('SellerPortalBottom');

/** Opens a car's portal over the list of ads, as a link does. It does not wait for the car's record. */
export const openPortal =
  (carOf: (edition: Region) => number): Step =>
  (visitor) =>
    open('SellerPortalBottom', { carId: String(carOf(visitor.edition)) })(visitor);
