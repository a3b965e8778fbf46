import { translate } from '@/config/translate';
import type { ShareOutcome } from '@/platform/device/other-apps/share';
import { showSuccessToast } from './toasts';

/** Without a share sheet the link is copied instead, and nothing else would show that. */
export function confirmCopy(outcome: ShareOutcome | undefined) {
  if (outcome !== 'copied') return;
  showSuccessToast({ heading: translate('link_copied') });
}
