import type { TranslationKey } from '@/config/texts/translation-key';
import { showErrorAlert } from '@/helpers/error-alert';
import { isSellerDeleted, RequestFailure } from './request-failure';

/** Tells the user that a request failed, unless the request layer has: no connection, or no account any more. */
export function showFailureAlert(error?: unknown, messageKey?: TranslationKey) {
  const wasOffline = error instanceof RequestFailure && error.networkRetry;
  if (!wasOffline && !isSellerDeleted(error)) showErrorAlert(messageKey);
}
