import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import type { ShareOutcome } from '@/platform/device/other-apps/share';
import { showToast } from './toasts';

/** Without a share sheet the link is copied instead, and nothing else would show that. */
export function confirmCopy(outcome: ShareOutcome | undefined) {
  if (outcome !== 'copied') return;
  const leftBorderColor = AppTheme.colors.primary_400;
  showToast({ type: 'success', heading: translate('link_copied'), position: 'top', leftBorderColor });
}
