import type { TranslationKey } from '@/config/texts/translation-key';
import { showErrorAlert, showErrorMessage } from '@/helpers/error-alert';
import { connectivity } from '@/platform/device/connectivity';
import { tellOffline } from './offline-alert';
import { reasonOf, wasTold } from './request-failure';

/** Tells the user that a request failed, unless the request layer has. */
export function showFailureAlert(error?: unknown, messageKey?: TranslationKey) {
  const reason = reasonOf(error);
  if (reason) showErrorMessage(reason);
  else if (!wasTold(error)) showErrorAlert(messageKey);
}

/** Tells the user that the search service did not answer. Its requests say nothing by themselves. */
export async function showSearchFailureAlert(messageKey?: TranslationKey) {
  if (await connectivity.isConnected()) showErrorAlert(messageKey);
  else tellOffline();
}
