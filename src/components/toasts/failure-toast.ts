import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { showToast } from './toasts';

/** For a failure that leaves the user on a screen that works, and needs no answer. */
export function showFailureToast() {
  const message = translate('generic_error_message');
  showToast({ type: 'error', message, position: 'top', leftBorderColor: AppTheme.colors.accent });
}
