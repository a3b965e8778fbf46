import { useState } from 'react';
import { showErrorAlert } from '@/helpers/error-alert';
import { isRefusal } from '@/helpers/request-checks';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { usePublishedAd } from '@/store/use-published-ad';
import { parseData, type SellerNotificationRow } from './rules';
import { isTaken } from './use-answer';

const RELOAD_DELAY_MS = 100;

/** The published ad's notices, and the ways to be rid of them. */
export function useNotices() {
  const { ad, authToken, reload } = usePublishedAd();
  const { carId = 0 } = ad;
  const [isBusy, setBusy] = useState(false);
  // A row goes at once. What is left holds until the next record comes.
  const [left, setLeft] = useState<{ of: typeof ad; rows: SellerNotificationRow[] }>();
  const rows = left?.of === ad ? left.rows : parseData(ad);

  function onDismissNotification(index: number) {
    setLeft({ of: ad, rows: rows.filter((_, place) => place !== index) });
    setTimeout(() => reload(), RELOAD_DELAY_MS);
  }

  async function onDismissNotificationPressed(index: number) {
    const request = ApiService.sharedInstance.dismissNotification(authToken, carId, rows[index]?.id ?? '');
    if (await isTaken(request, 'general_dismiss_nt_error')) onDismissNotification(index);
  }

  async function clearAll() {
    const ids = rows.map(({ id }) => id);
    const reply = await ApiService.sharedInstance.dismissAllNotifications(authToken, carId, ids);
    if (isRefusal(reply)) {
      return showErrorAlert(
        reply.response === 'Invalid Id.' ? 'clear_notification_validation_error' : 'general_error',
      );
    }
    setLeft({ of: ad, rows: [] });
    await reload();
  }

  async function whileBusy(work: Promise<unknown>) {
    setBusy(true);
    await work.catch((error) => showFailureAlert(error, 'general_error'));
    setBusy(false);
  }

  return {
    rows,
    isBusy,
    hasDismissed: Boolean(ad.dismissed),
    onDismissNotification,
    onDismissNotificationPressed,
    onClearAllPressed: () => void (rows.length > 0 && !isBusy && whileBusy(clearAll())),
    showDismissedNotificationPressed: () => void whileBusy(reload(true)),
  };
}
