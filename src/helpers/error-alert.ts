/*
 * Shows a failure as an alert with one button; `showErrorMessage` takes finished text,
 * `showErrorAlert` a translation key, which it resolves first.
 */
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { alert } from '@/platform/device/alert';

export function showErrorMessage(message: string) {
  alert.show({ title: translate('error'), message, buttons: [{ text: translate('ok_button') }] });
}

/** The usual alert about a request that failed. */
export function showErrorAlert(key: TranslationKey = 'generic_error_message') {
  showErrorMessage(translate(key));
}
