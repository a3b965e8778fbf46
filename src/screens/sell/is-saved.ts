import type { TranslationKey } from '@/config/texts/translation-key';
import { showErrorAlert, showErrorMessage } from '@/helpers/error-alert';
import type { SellerReply } from '@/network/operations/seller-portal';

/** If not, the seller is told. Only a 403 brings a reason that is meant for them. */
export function isSaved(reply: SellerReply | undefined, failure?: TranslationKey) {
  const status = String(reply?.status);
  if (status === '403' && reply?.response) showErrorMessage(reply.response);
  else if (status !== '200') showErrorAlert(failure);
  return status === '200';
}
