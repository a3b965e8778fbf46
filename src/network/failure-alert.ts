import type { TranslationKey } from '@/config/texts/translation-key';
import { showErrorAlert, showErrorMessage } from '@/helpers/error-alert';
import { Refusal, wasTold } from './request-failure';

/** Tells the user that a request failed, unless the request layer has. */
export function showFailureAlert(error?: unknown, messageKey?: TranslationKey) {
  if (error instanceof Refusal) showErrorMessage(error.message);
  else if (!wasTold(error)) showErrorAlert(messageKey);
}
