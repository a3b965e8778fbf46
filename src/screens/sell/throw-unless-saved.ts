import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import type { ReadBody } from '@/network/operation';
import type { SellerReply } from '@/network/operations/seller-portal';
import { Refusal, reasonIn } from '@/network/request-failure';

export function refusalOf(
  reply: ReadBody<SellerReply> | undefined,
  failure: TranslationKey = 'generic_error_message',
) {
  return new Refusal(reasonIn(reply) || translate(failure));
}

export function throwUnlessSaved(reply: ReadBody<SellerReply> | undefined, failure?: TranslationKey) {
  if (reply?.status !== '200') throw refusalOf(reply, failure);
}
