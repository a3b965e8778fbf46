/*
 * Lists the reasons a seller can give for removing an ad and turns the chosen one, with its
 * channel and price, into the payload for the server.
 */
import { StaticTexts } from '@/constants/static-texts';
import type { DelistReason } from '@/network/operations/seller-portal';

export type RemoveOption = { id: number; text: string; subOptions: readonly string[] };

const SOLD_BY_SELLER = 1;
const SOLD_BY_US = 2;

/** A seller-managed car is sold on Rovendix, not by it. */
export function getRemoveOptions(isAutarko = false): RemoveOption[] {
  return StaticTexts.REMOVE_AD_OPTIONS.map((option) =>
    isAutarko && option.id === SOLD_BY_US ? { ...option, text: 'feedback_op_4' } : option,
  );
}

export function toDelistReason(
  { id, text, subOptions }: RemoveOption,
  subOption: string,
  price: string,
): DelistReason {
  // Spreading false adds no key. With option 1, '45000' becomes selling_price 45000, while '' is
  // left out because Number('') would report a sale at 0.
  return {
    reason_for_delist: text,
    ...(subOptions.length > 0 && { reason_for_delist_explained: subOption }),
    ...(id === SOLD_BY_SELLER && price !== '' && { selling_price: Number(price) }),
  };
}
