/*
 * Asks the backend whether the buyer or the seller has unread notifications and puts the two flags
 * in the store, along with actions that set those flags and the state of the permission prompt
 * directly. A check goes through fetchUnreadFlags, which turns trouble into undefined, and
 * dispatches only if no newer check has begun.
 */
import { logData } from '@/helpers/debug-helpers';
import { createLatest } from '@/helpers/latest';
import { toBoolien } from '@/helpers/numbers';
import { ApiService } from '@/network/api-service';
import type { PermissionStatus } from '@/platform/services/push-types';
import { ActionTypes } from '../action-types';
import type { NotificationUserType } from '../slices/buyer';
import type { AppThunk } from '../state-store';
import { dispatching } from './dispatching';

type Unread = { buyer: boolean; seller: boolean; notificationUserType: NotificationUserType };

/**
 * Shared by the checks, so that a slow reply to an older one cannot overwrite the flags of a newer
 * one.
 */
const latestCheck = createLatest();

/**
 * Gives undefined both when the request throws and when the reply's status is not "success" in
 * whatever case; only the first is logged.
 */
async function fetchUnreadFlags() {
  try {
    const { response } = (await ApiService.sharedInstance.getNotificationStatus()).data;
    return response?.status?.toLowerCase() === 'success' ? response.data : undefined;
  } catch (error) {
    logData('unread notifications', error);
  }
}

/** Never fails: whatever goes wrong counts as nothing unread. */
export const checkForNewNotifications = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isCurrent = latestCheck.begin();
  const flags = await fetchUnreadFlags();
  // Has to come after the await: a newer check can begin while this one's request is under way.
  if (!isCurrent()) return;
  dispatch({
    type: ActionTypes.GET_NOTIFICATION_STATE,
    payload: {
      has_unviewed_buyer_notification: toBoolien(flags?.has_unviewed_buyer_notification),
      has_unviewed_seller_notification: toBoolien(flags?.has_unviewed_seller_notification),
    },
  });
};

export const updateNotificationViewedState = ({ buyer, seller, notificationUserType }: Unread) =>
  dispatching({
    type: ActionTypes.UPDATE_NOTIFICATION_VIEWED_STATE,
    payload: {
      has_unviewed_buyer_notification: buyer,
      has_unviewed_seller_notification: seller,
      notification_user_type: notificationUserType,
    },
  });

export const updateNotificationPermissionPromptVisibility = (visible: boolean) =>
  dispatching({ type: ActionTypes.SET_VISIBILITY_OF_NOTIFICATION_PERMISSION_PROMPT, payload: visible });

export const updateNotificationPermissionStatus = (status: PermissionStatus) =>
  dispatching({ type: ActionTypes.UPDATE_NOTIFICATION_PERMISSION_STATUS, payload: status });
