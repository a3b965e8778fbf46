/*
 * Takes an ad off the market and later sends the seller's reason for it. The two calls are linked
 * by an event id, which removeAd stores per car and sendDelistReason reads back, so forgetRemoval
 * must come after the reason is sent.
 */
import { ApiService } from '@/network/api-service';
import type { DelistReason } from '@/network/operations/seller-portal';
import { refusalOf } from '@/network/request-failure';
import type { Id } from '@/network/wire';
import { storage } from '@/platform/device/storage';
import { noteOwnRemoval, reloadBuyersLists } from '@/store/actions/seller/published-car';
import { setShouldReloadPortal } from '@/store/actions/seller/session';
import { StateStore } from '@/store/state-store';

/** Where the backend's id of a car's removal is kept, under which the seller's reasons are sent. */
const eventIdOf = (carId: Id) => `EVENT_ID ${carId}`;

/** Rejects unless the ad is off the market. */
export async function removeAd(authToken: string, carId: Id) {
  // Noted before the request, so the store knows whose removal it is by the time news of it
  // arrives; the catch takes it back.
  StateStore.dispatch(noteOwnRemoval(true));
  try {
    const reply = await ApiService.sharedInstance.removeAdFromListing(authToken, String(carId));
    // A reply without an event id counts as a refusal, whether the id is null or undefined.
    if (reply.event_id == null) throw refusalOf(reply, 'generic_error_message1');
    StateStore.dispatch(reloadBuyersLists());
    await storage.set(eventIdOf(carId), String(reply.event_id));
    await setShouldReloadPortal(true);
  } catch (error) {
    StateStore.dispatch(noteOwnRemoval(false));
    throw error;
  }
}

export async function sendDelistReason(authToken: string, carId: Id, reason: DelistReason) {
  const eventId = await storage.get(eventIdOf(carId));
  return ApiService.sharedInstance.sendFeedbackOnAdRemoval(authToken, carId, eventId, reason);
}

export const forgetRemoval = (carId: Id) => void storage.remove(eventIdOf(carId));
