/*
 * Turns the seller's notices into list rows and decides what each kind's button says and opens.
 * KINDS holds the known kinds, and kindOf is the single way to it, for parseData as well as for
 * the list and its rows.
 */
import { isRTL } from '@/config/language';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { titleCase } from '@/helpers/text';
import type { SellerNotices } from '@/network/operations/seller-portal-data';
import type { Id } from '@/network/wire';

export type SellerNotificationRow = { type: string; title: string; content: string; id: Id };

type Target = 'pricing' | 'instantOffer' | 'trimDialog' | 'trimNotice';
/**
 * A kind may lack a title; the row's title is then empty.
 */
type Kind = { title?: TranslationKey; button: TranslationKey; opens: Target };

/**
 * Two kinds share the title advertising_price but open different things, so tell rows apart by
 * type and not by title.
 */
const KINDS = new Map<string, Kind>([
  ['lastPrice', { title: 'last_price', button: 'update_lst', opens: 'pricing' }],
  ['recommended', { title: 'advertising_price', button: 'update_ad_price', opens: 'pricing' }],
  ['instantCash', { title: 'instant_cash', button: 'learn_more_cta', opens: 'instantOffer' }],
  ['advertisingPrice', { title: 'advertising_price', button: 'learn_more_cta', opens: 'trimDialog' }],
  ['trim', { title: 'sell_flow_27', button: 'learn_more_cta', opens: 'trimNotice' }],
]);

/**
 * A kind the app does not know still gets a working button, which leads to pricing.
 */
export const kindOf = (type: string): Kind =>
  KINDS.get(type) ?? { button: 'learn_more_cta', opens: 'pricing' };

/** One row for each kind of notice, with its last entry. */
export function parseData({ notification, dismissed }: SellerNotices): SellerNotificationRow[] {
  if (dismissed) return [];
  return Object.entries(notification ?? {}).map(([type, entries]) => {
    // For entries with ids 1 and 2 this takes 2; for an empty list it is undefined, and the row
    // stays with empty content and id.
    const entry = entries?.at(-1);
    const title = translate(kindOf(type).title);
    return {
      type,
      title: isRTL() ? title : titleCase(title),
      content: entry?.content ?? '',
      id: entry?.id ?? '',
    };
  });
}
