import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { connectivity } from '@/platform/device/connectivity';
import { showToast } from './toasts';

/** For a failure that leaves the user on a screen that works, and needs no answer. */
export function showFailureToast(key: TranslationKey = 'generic_error_message') {
  const message = translate(key);
  showToast({ type: 'error', message, position: 'top', leftBorderColor: AppTheme.colors.accent });
}

/** For a screen that leaves because nothing came to show. Without a connection the request has said so itself. */
export async function showLoadFailureToast(key?: TranslationKey) {
  if (await connectivity.isConnected()) showFailureToast(key);
}
