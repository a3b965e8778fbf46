/*
 * Sends a seller's new advertising price or last price to the backend and turns the reply into an
 * outcome for the caller. After a success the same values go into the published ad in the store,
 * so the screen need not load the ad again. A refusal leaves the store untouched and comes back as
 * a value, not as an exception.
 */
import { translate } from '@/config/translate';
import { ApiService } from '@/network/api-service';
import type { ReadBody } from '@/network/operation';
import type { SellerReply } from '@/network/operations/seller-portal';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { reasonIn } from '@/network/request-failure';
import type { Id, Numeric } from '@/network/wire';
import { keepInPublishedAd } from '../actions/seller/published-car';
import type { Saved } from '../actions/seller/saved-meanwhile';
import { StateStore } from '../state-store';

export type PriceRefusal = {
  isSaved: false;
  /** For the seller to read. */
  reason: string;
  /** The same price would be refused again. */
  isAboutPrice: boolean;
};

/**
 * Checking `isSaved` tells the two apart, and `reason` can be read only after that.
 */
export type PriceOutcome = { isSaved: true } | PriceRefusal;

const SUCCESS = 'Success.';

// The backend's own spelling.
const REFUSAL_KEYS = new Map([
  ['Price greater than lising price.', 'price_validation'],
  ['price greater than listing price.', 'last_price_validation'],
]);

/**
 * Expects a reply that was not a success. Without a status of '200' and a text to go with it, the
 * price itself is not blamed, and `otherReason` or else the general message is given.
 */
function priceRefusalOf({ status, response }: ReadBody<SellerReply>, otherReason = ''): PriceRefusal {
  if (status !== '200' || typeof response !== 'string' || !response) {
    const reason = otherReason || translate('generic_error_message');
    return { isSaved: false, reason, isAboutPrice: false };
  }
  // A text without an entry in the map is shown as the backend worded it, as with 'Too low.'.
  return { isSaved: false, reason: translate(REFUSAL_KEYS.get(response)) || response, isAboutPrice: true };
}

const keep = (carId: Id | undefined, saved: Saved<SellerPortalData>) =>
  StateStore.dispatch(keepInPublishedAd(carId ?? 0, saved));

/** Fails only when the request does. */
export async function saveAdvertisingPrice(
  authToken: string,
  carId: Id | undefined,
  price: Numeric,
): Promise<PriceOutcome> {
  const reply = await ApiService.sharedInstance.updateListingPrice(authToken, carId ?? '', price);
  // The status is not looked at for a success, because this reply can come without one.
  if (reply.response !== SUCCESS) return priceRefusalOf(reply);
  // Both prices may be text, so they are compared as numbers. Saving the same price again leaves
  // no old price to show. A last price above the new price is lowered to it: 92,000 with a price
  // of 85,000 becomes 85,000. A missing one stays missing.
  keep(carId, ({ price: oldPrice, lastPrice }) => ({
    price: Number(price),
    oldPrice: Number(oldPrice) === Number(price) ? undefined : oldPrice,
    lastPrice: lastPrice && Math.min(Number(lastPrice), Number(price)),
    adDetailsData: { advertisingPrice: { text: String(price) } },
  }));
  return { isSaved: true };
}

/** Fails only when the request does. */
export async function saveLastPrice(
  authToken: string,
  carId: Id | undefined,
  price: Numeric,
  updateReason = '',
): Promise<PriceOutcome> {
  const api = ApiService.sharedInstance;
  // A price that is not a number is sent as 0.
  const reply = await api.updateLastPrice(authToken, carId ?? '', Number(price) || 0, updateReason);
  if (reply.response === SUCCESS && reply.status === '200') {
    // An answer to an offer can only lower it.
    const isSet = (before?: Numeric) => !updateReason || Number(price) < Number(before);
    // With an update reason, 91,000 replaces 92,000 but 94,000 does not. If the last price is
    // undefined, the comparison is false and nothing is written.
    keep(carId, ({ lastPrice }) => (isSet(lastPrice) ? { lastPrice: Number(price) } : {}));
    return { isSaved: true };
  }
  // A refused answer to an offer says why: most likely the buyer was quicker.
  return priceRefusalOf(reply, updateReason && reasonIn(reply));
}
