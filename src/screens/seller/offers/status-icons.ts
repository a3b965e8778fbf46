/*
 * Picks the icon for an offer's status key. Fixed icons sit in a map, while the last-price icon
 * depends on edition and reading direction and is therefore chosen on each call.
 */
import { isRTL } from '@/config/language';
import { AppIcons } from '@/constants/app-icons';
import { isKSA } from '@/constants/edition';

/** It has the currency written in it. */
export function lastPriceIcon() {
  if (!isKSA()) return AppIcons.SEND_LAST_PRICE_UAE_EN;
  return isRTL() ? AppIcons.SEND_LAST_PRICE_KSA_AR : AppIcons.SEND_LAST_PRICE_KSA_EN;
}

const STATUS_ICONS = new Map([
  ['buyerMadeOffer', AppIcons.MONEYS_ICON],
  ['positive', AppIcons.THUMB_UP_ICON_V2],
  ['negative', AppIcons.THUMB_DOWN_ICON_V2],
  ['offerAccept', AppIcons.TICK_ICON],
  ['offer_auto_accepted', AppIcons.TICK_ICON],
  ['buyerInvite', AppIcons.SEND_BUYER_INVITE],
  ['sendCounterOffer', AppIcons.SEND_COUNTER_OFFER],
  ['archived', AppIcons.IC_ACHRIVE],
]);

/**
 * `lastPrice` is kept out of the map because its icon may differ between calls. An unknown key
 * gets the waiting icon.
 */
export function statusIconOf(key: string) {
  return key === 'lastPrice' ? lastPriceIcon() : (STATUS_ICONS.get(key) ?? AppIcons.IC_WAITING);
}
