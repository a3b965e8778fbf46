import type { TranslationKey } from '@/config/texts/translation-key';
import { showErrorAlert } from '@/helpers/error-alert';
import { wasTold } from './request-failure';

/** Tells the user that a request failed, unless the request layer has. */
export function showFailureAlert(error?: unknown, messageKey?: TranslationKey) {
  if (!wasTold(error)) showErrorAlert(messageKey);
}
