/*
 * Throws a refusal for a reply whose status is not the string '200', a missing reply included,
 * which ends the caller's chain of requests.
 */
import type { TranslationKey } from '@/config/texts/translation-key';
import type { ReadBody } from '@/network/operation';
import type { SellerReply } from '@/network/operations/seller-portal';
import { refusalOf } from '@/network/request-failure';

export function throwUnlessSaved(reply: ReadBody<SellerReply> | undefined, failure?: TranslationKey) {
  if (reply?.status !== '200') throw refusalOf(reply, failure);
}
