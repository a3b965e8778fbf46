/*
 * Loads the buyer and seller notification lists page by page. Each load marks its list 'loading',
 * fetches, and drops the reply if isCurrent no longer holds; otherwise withPage merges the page.
 * held carries the newest lists for the asynchronous steps, and the state follows it for
 * rendering. Unless its reply was dropped, a first page, a failure or the end of the paging is
 * followed by a delayed request for the unviewed flags.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { showFailureToast } from '@/components/toasts/failure-toast';
import { logData } from '@/helpers/debug-helpers';
import { useLatest } from '@/helpers/use-latest';
import { ApiService } from '@/network/api-service';
import { wasTold } from '@/network/request-failure';
import { checkForNewNotifications } from '@/store/action-creators';
import type { NotificationUserType } from '@/store/slices/buyer';
import { StateStore } from '@/store/state-store';
import { CATEGORIES, EMPTY_LIST, NO_MORE_PAGES, type NotificationList, withPage } from './rules';

type Lists = Record<NotificationUserType, NotificationList>;

/** The backend clears a list's flag when it sends its first page. */
const FLAGS_DELAY_MS = 1000;

/**
 * Success is judged by response, so a reply without one counts as failed, with error unset.
 */
type Page = { response?: Awaited<ReturnType<typeof requestPage>>; error?: unknown };

async function requestPage(type: NotificationUserType, page: number) {
  const request = { tag_category_id: CATEGORIES[type], page };
  return (await ApiService.sharedInstance.getNotificationListing(request)).data.response;
}

async function fetchPage(type: NotificationUserType, page: number): Promise<Page> {
  try {
    return { response: await requestPage(type, page) };
  } catch (error) {
    logData('error is here getNotifications', error);
    return { error };
  }
}

const askForFlags = () =>
  void setTimeout(() => StateStore.dispatch(checkForNewNotifications()), FLAGS_DELAY_MS);

const both = (list: NotificationList): Lists => ({ BUYER: list, SELLER: list });

/** Both lists, each with one page under way at a time. A failed page can be asked for again. */
export function useNotificationLists() {
  const [lists, setLists] = useState(both({ ...EMPTY_LIST, status: 'loading' }));
  // Code after an await would see the lists of the render it began in; held.current gives it the
  // present ones.
  const held = useRef(lists);
  const [buyer, seller] = [useLatest(), useLatest()];
  const latest = useMemo(() => ({ BUYER: buyer, SELLER: seller }), [buyer, seller]);

  const change = useCallback(
    (type: NotificationUserType, next: (list: NotificationList) => NotificationList) => {
      // held is written at once, unlike the state, so two changes in a row build on each other.
      held.current = { ...held.current, [type]: next(held.current[type]) };
      setLists(held.current);
    },
    [],
  );

  /** Drops what is under way. While the status is "loading" nothing is asked for. */
  const empty = useCallback(
    (status: NotificationList['status']) => {
      latest.BUYER.cancel();
      latest.SELLER.cancel();
      held.current = both({ ...EMPTY_LIST, status });
      setLists(held.current);
    },
    [latest],
  );

  async function getNotifications(type: NotificationUserType) {
    const { isDue, nextPage, status } = held.current[type];
    if (status === 'loading') return;
    // Comes before the end check: a list that was read to its end and then marked due still has
    // nextPage -1, and must load.
    if (isDue) return loadAnew(type);
    if (nextPage === NO_MORE_PAGES) return;

    const isCurrent = latest[type].join();
    change(type, (list) => ({ ...list, status: 'loading' }));
    const { response } = await fetchPage(type, nextPage);
    // A dropped reply leaves the status alone, because empty and refresh set it themselves after
    // cancelling.
    if (!isCurrent()) return;
    change(type, (list) => (response ? withPage(list, response.data) : { ...list, status: 'failed' }));

    if (!response || held.current[type].nextPage === NO_MORE_PAGES) askForFlags();
  }

  /** What is on show stays until the new rows are there. */
  async function loadAnew(type: NotificationUserType) {
    const isCurrent = latest[type].begin();
    change(type, (list) => ({ ...list, status: 'loading' }));
    const { response, error } = await fetchPage(type, 1);
    if (!isCurrent()) return;

    change(type, (list) => {
      // Starting from EMPTY_LIST replaces the old rows and returns to the 'all' tag; after a
      // record, nextPage is 2.
      if (response) return withPage(EMPTY_LIST, response.data);
      return { ...list, status: list.byTag.size > 0 ? 'ready' : 'failed' };
    });
    // Without rows the 'failed' status tells of the failure; the toast is for when old rows stay
    // and the status is 'ready'.
    if (!response && held.current[type].byTag.size > 0 && !wasTold(error)) showFailureToast();
    askForFlags();
  }

  /** Loads the list anew, and the other when it is next shown. */
  function refresh(type: NotificationUserType) {
    const other = type === 'BUYER' ? 'SELLER' : 'BUYER';
    latest[other].cancel();
    // The cancelled load no longer resets its status, so 'ready' is set here; left at 'loading',
    // getNotifications would turn the list away.
    change(other, (list) => ({ ...list, isDue: true, status: 'ready' }));
    return loadAnew(type);
  }

  return { lists, change, empty, getNotifications, refresh };
}
