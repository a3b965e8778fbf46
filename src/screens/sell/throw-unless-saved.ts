import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import type { SellerReply } from '@/network/operations/seller-portal';
import { Refusal } from '@/network/request-failure';

/** Only a 403 brings a reason that is meant for the seller. */
export function refusalOf(reply: SellerReply | undefined, failure: TranslationKey = 'generic_error_message') {
  const reason = String(reply?.status) === '403' && reply?.response;
  return new Refusal(reason || translate(failure));
}

export function throwUnlessSaved(reply: SellerReply | undefined, failure?: TranslationKey) {
  if (String(reply?.status) !== '200') throw refusalOf(reply, failure);
}
