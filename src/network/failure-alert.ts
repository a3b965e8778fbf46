import type { TranslationKey } from '@/config/texts/translation-key';
import { showErrorAlert } from '@/helpers/error-alert';
import { isSellerDeleted, wasOffline } from './request-failure';

/** Tells the user that a request failed, unless the request layer has: no connection, or no account any more. */
export function showFailureAlert(error?: unknown, messageKey?: TranslationKey) {
  if (!wasOffline(error) && !isSellerDeleted(error)) showErrorAlert(messageKey);
}
