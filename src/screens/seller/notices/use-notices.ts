/*
 * Turns the published ad into notice rows and gives the ways to dismiss one, clear them all or
 * bring up the dismissed ones. Rows come from the ad record, but after a removal a local copy
 * covers them until a reload brings a new ad object. Clearing and showing the dismissed go through
 * the shared change runner, while a single dismissal sends its own request and raises its own
 * alerts.
 */
import { useState } from 'react';
import { translate } from '@/config/translate';
import { showErrorAlert } from '@/helpers/error-alert';
import { isRefusal } from '@/helpers/request-checks';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import { Refusal } from '@/network/request-failure';
import { updatePostPublishingData } from '@/store/actions/seller/published-car';
import { useAppDispatch } from '@/store/hooks';
import { usePublishedAd } from '@/store/use-published-ad';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import { parseData, type SellerNotificationRow } from './rules';

const RELOAD_DELAY_MS = 100;

/** The published ad's notices, and the ways to be rid of them. */
export function useNotices() {
  const { ad, authToken, reload } = usePublishedAd();
  const { carId = 0 } = ad;
  const dispatch = useAppDispatch();
  const { isBusy, isInFront, run } = useChange(changeOf('notices', carId), { failureText: 'general_error' });
  // A row goes at once. What is left holds until the next record comes.
  const [left, setLeft] = useState<{ of: typeof ad; rows: SellerNotificationRow[] }>();
  // The local rows count only while the ad is the very same object, so a new record drops them
  // without any reset.
  const rows = left?.of === ad ? left.rows : parseData(ad);

  function onDismissNotification(index: number) {
    setLeft({ of: ad, rows: rows.filter((_, place) => place !== index) });
    setTimeout(() => reload(), RELOAD_DELAY_MS);
  }

  // A refusal arrives as a resolved reply and a failure as a rejected promise, so each has its own
  // alert. The row goes only after an accepted reply.
  async function onDismissNotificationPressed(index: number) {
    const failure = 'general_dismiss_nt_error';
    const request = ApiService.sharedInstance.dismissNotification(authToken, carId, rows[index]?.id ?? '');
    await request.then(
      (reply) => (isRefusal(reply) ? showErrorAlert(failure) : onDismissNotification(index)),
      (error) => showFailureAlert(error, failure),
    );
  }

  async function clearAll() {
    const ids = rows.map(({ id }) => id);
    const reply = await ApiService.sharedInstance.dismissAllNotifications(authToken, carId, ids);
    if (isRefusal(reply)) {
      const isOutdated = reply.response === 'Invalid Id.';
      // Throwing here leaves the rows as they are, since the list is emptied only further down.
      throw new Refusal(translate(isOutdated ? 'clear_notification_validation_error' : 'general_error'));
    }
    setLeft({ of: ad, rows: [] });
    void reload();
    // The emptied list speaks for itself to a seller who is still looking, so a text is returned
    // only when the screen is no longer in front.
    return isInFront() ? undefined : translate('no_pending_notification');
  }

  async function showDismissed() {
    await dispatch(updatePostPublishingData(authToken, carId, true));
    return undefined;
  }

  return {
    rows,
    isBusy,
    hasDismissed: Boolean(ad.dismissed),
    onDismissNotification,
    onDismissNotificationPressed,
    // With no rows the press gives false and sends nothing.
    onClearAllPressed: () => rows.length > 0 && run(clearAll),
    showDismissedNotificationPressed: () => run(showDismissed),
  };
}
