import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { showSuccessToast } from '@/components/toasts/toasts';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { showFailureAlert } from '@/network/failure-alert';
import { AppPermissionsManager } from '@/notifications/app-permissions-manager';
import { findAlert } from '@/search/alerts/same-search';
import type { SavedSearch } from '@/search/saved-search';
import { onSaveSearch, updateAlertStatus } from '@/store/action-creators';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { AppThunk } from '@/store/state-store';
import { holdBack, isUnderWay } from '../change/changes';
import { useChange } from '../change/use-change';

const SAVED_SEARCHES = 'saved searches';

const TOASTS = {
  on: { heading: 'subscribe_to_alerts_5', message: 'subscribe_to_alert_msg', color: AppTheme.colors.green },
  off: {
    heading: 'unsubscribe_to_alerts',
    message: 'unsubscribe_to_alert_msg',
    color: AppTheme.colors.primary_400,
  },
};

export function confirmAlertSwitch(isOn: boolean) {
  const { heading, message, color } = isOn ? TOASTS.on : TOASTS.off;
  showSuccessToast({ heading: translate(heading), message: translate(message), leftBorderColor: color });
}

function askForPermission() {
  const { ALERT_CREATION } = AnalyticsEventNames.NOTIFICATION_PERMISSION_FIREBASE_EVENTS_PARAMS;
  AppPermissionsManager.sharedInstance.handleNotificationPermissionForConversionActions(ALERT_CREATION);
}

/** Runs changes to the saved searches, one at a time. `isOn` says that the change turns an alert on. */
export function useAlertChange() {
  const dispatch = useAppDispatch();
  const { isBusy, isInFront } = useChange(SAVED_SEARCHES);

  async function run(change: AppThunk<Promise<void>>, isOn: boolean) {
    if (isUnderWay(SAVED_SEARCHES)) return false;
    try {
      await holdBack(SAVED_SEARCHES, dispatch(change));
      if (isOn && isInFront()) askForPermission();
      return true;
    } catch (error) {
      showFailureAlert(error);
      return false;
    }
  }

  return { isBusy, isInFront, run };
}

/** Saves searches and switches their alerts. Each call tells whether it has succeeded. */
export function useAlertSwitch() {
  const recentSearches = useAppSelector((state) => state.buyerProps.recentSearches);
  const { isBusy, isInFront, run } = useAlertChange();

  return {
    isBusy,

    /** For a button that itself shows the outcome, to whoever is still there. */
    async createAlert(search: SavedSearch) {
      const isDone = await run(onSaveSearch({ ...search, alert: true }), true);
      if (isDone && !isInFront()) confirmAlertSwitch(true);
      return isDone;
    },

    /** Says the outcome in a toast. A search that only the app has saved so far becomes the buyer's own. */
    async switchAlert(search: SavedSearch, isOn: boolean) {
      const found = findAlert(recentSearches, search);
      const ownId = found?.auto_created !== 1 && found?.criteriaId;
      const change = ownId ? updateAlertStatus(ownId, isOn) : onSaveSearch({ ...search, alert: isOn });
      const isDone = await run(change, isOn);
      if (isDone) confirmAlertSwitch(isOn);
      return isDone;
    },
  };
}
