/*
 * Puts offers and their answers into the mailbox of the person concerned, dated by the event
 * itself and not by the moment of the call.
 */
import type { Offer } from '../deals/offers.ts';
import type { Car } from '../market/car.ts';
import type { World } from '../world.ts';
import { answerMessage, offerMessage } from './messages.ts';

/** Somebody without an account has no list to be told in. */
export function mailboxOf({ accounts, shoppers }: World, phone: string) {
  const account = accounts.byPhone(phone);
  return account && shoppers.of({ account }).mailbox;
}

export function notifySellerOfOffer(world: World, car: Car, { price, madeAt }: Offer) {
  // Without an account id there is no seller to tell, even if the car carries a phone number.
  if (!car.seller.accountId) return;
  mailboxOf(world, car.seller.phone)?.add(offerMessage(car, price), { sentAt: madeAt });
}

export function notifyBuyerOfAnswer(world: World, car: Car, { buyer, price, answer }: Offer) {
  if (answer) mailboxOf(world, buyer.phone)?.add(answerMessage(car, price, answer), { sentAt: answer.at });
}
