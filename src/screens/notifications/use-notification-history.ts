/*
 * Holds the state behind the notification screen: which list is on show, its rows, the banner, and
 * the answers to presses. Loading is left to useNotificationLists; this hook decides when to ask
 * for it, such as on a change of user, a switch of type, a new route parameter or a pull. The
 * unviewed flags come from the store, and switching to a list that is already loaded sends an
 * update for its flag.
 */
import { useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import type { RouteParams } from '@/navigation/route-params';
import type { NotificationEntry } from '@/network/operations/notifications';
import { AppPermissionsManager } from '@/notifications/app-permissions-manager';
import { NotificationManager } from '@/notifications/notification-manager';
import { updateNotificationViewedState } from '@/store/action-creators';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { NotificationUserType } from '@/store/slices/buyer';
import { isSignedIn } from '@/store/user/user';
import { ALL, bannerFor, CATEGORIES, rowsOf, typeOf, withRead } from './rules';
import { useNotificationLists } from './use-notification-lists';

/** By then a new user's token is stored. */
const RELOAD_DELAY_MS = 500;

export function useNotificationHistory(params: RouteParams['Notification']) {
  const dispatch = useAppDispatch();
  const userState = useAppSelector((state) => state.authReducer.userState);
  const { token, userId } = useAppSelector((state) => state.authReducer.authUserObject);
  const permission = useAppSelector((state) => state.buyerProps.notification_permission_status);
  const buyer = useAppSelector((state) => state.buyerProps.has_unviewed_buyer_notification);
  const seller = useAppSelector((state) => state.buyerProps.has_unviewed_seller_notification);

  const { lists, change, empty, getNotifications, refresh } = useNotificationLists();
  const [type, setType] = useState(typeOf(params?.type));
  const [isOpening, setOpening] = useState(false);
  const [isPulled, setPulled] = useState(false);
  const list = lists[type];
  const sections = list.byTag.get(list.selectedTag);

  // The timer reads type when it fires, so a switch within the 500 ms loads the list then on show.
  const reload = useEffectEvent(() => refresh(type));
  // Another user has other notifications.
  useEffect(() => {
    // The 'loading' status blocks getNotifications during the wait; refresh does not check it, so
    // the reload still gets through.
    empty('loading');
    const timeout = setTimeout(() => reload(), RELOAD_DELAY_MS);
    return () => clearTimeout(timeout);
  }, [userState, token, empty]);

  // The last one may have left the seller's list on show.
  const person = useRef(userId);
  useEffect(() => {
    // An empty id leaves person as it was. So 7, none, 7 keeps the type on show, while 7, none, 9
    // goes back to BUYER.
    if (!userId) return;
    if (person.current && person.current !== userId) setType('BUYER');
    person.current = userId;
  }, [userId]);

  // Keeps the other list's flag: with both true and SELLER shown, it sends buyer true and seller
  // false. If the shown list has no flag, nothing is dispatched.
  function checkTabIconStatus(shown: NotificationUserType) {
    if (!(shown === 'BUYER' ? buyer : seller)) return;
    dispatch(
      updateNotificationViewedState({
        buyer: buyer && shown !== 'BUYER',
        seller: seller && shown !== 'SELLER',
        notificationUserType: shown,
      }),
    );
  }

  const selectTag = (of: NotificationUserType, selectedTag: string) =>
    change(of, (before) => ({ ...before, selectedTag }));

  function showType(next: NotificationUserType) {
    if (next === type) return;
    setType(next);
    selectTag(next, ALL);
    // A due list needs no update here, because loading its first page ends in asking for the flags
    // anew.
    if (lists[next].isDue) void getNotifications(next);
    else checkTabIconStatus(next);
  }

  // A message may name a list while the screen is open, and the same list twice.
  const follow = useEffectEvent(showType);
  // On mount showType returns at once, since type began from the same params.
  useEffect(() => {
    if (params?.type !== undefined) follow(typeOf(params.type));
  }, [params]);

  const notificationItemPressed = useCallback(
    ({ id, events_id, tag_category_id, params: payload }: NotificationEntry) => {
      AnalyticsManager.sharedInstance.logFirebaseEvent(Events.NOTIFICATION_VIEWED.eventName, {
        Event_ID: events_id,
        Type: Number(tag_category_id) === CATEGORIES.BUYER ? 'Buyer' : 'Seller',
      });
      // The fixed fields follow the spread and win over equal names in the payload. The read mark
      // goes to the list the press came from, even if the other is on show by then.
      void NotificationManager.sharedInstance
        .handleNotificationNavigation(
          { ...payload, notification_push_id: id, eventId: events_id, source: 'notificationScreen' },
          setOpening,
        )
        .then((isRead) => isRead && change(type, (before) => withRead(before, id)));
    },
    [change, type],
  );

  const isPermitted = AppPermissionsManager.sharedInstance.isNotificationPermissionEnabled(permission);

  return {
    type,
    list,
    rows: useMemo(() => rowsOf(sections), [sections]),
    unviewed: { buyer, seller },
    banner: bannerFor(isPermitted, isSignedIn(userState)),
    isOpening,
    isPulled,
    showType,
    notificationItemPressed,
    onTagPress: (tag: string) => selectTag(type, tag),
    loadMore: () => void getNotifications(type),
    // isPulled is kept apart from the list's status, so that only a pull sets it. It is cleared
    // even when the reply was dropped.
    onRefresh() {
      setPulled(true);
      void refresh(type).finally(() => setPulled(false));
    },
  };
}
