/*
 * Lists a user's notifications page by page, tells whether there are unviewed ones, and marks
 * single ones as read. The calls take the token from storage at the time of the request, so a new
 * sign-in counts from the next call on. Both GET calls go through `getWithBody`, which lets only a
 * reply with a body pass; the listing then goes through `readPage` as well.
 */
import { AppConstants } from '@/constants/app-constants';
import { isNumeric } from '@/helpers/numbers';
import { listOf, mapOf, type Reader, recordOf, toCount, toNumber, toRecord } from '@/helpers/reply-values';
import { getLowerCaseSecretKeyHeader } from '../credentials';
import { Endpoints } from '../endpoints';
import { performGetRequest, performPostRequest } from '../network-manager';
import { inResponse, unlessFailed } from '../operation';
import { getFirebaseToken } from '../push-token';
import { readStored, urlOf } from '../request-values';
import type { Envelope, Flag, Id, QueryParams } from '../wire';

export type NotificationEntry = {
  id: number;
  subject?: string;
  message?: string;
  /** "YYYY-MM-DD HH:mm:ss" in the device's time zone. */
  sent_at?: string;
  read_status?: number;
  image?: string;
  svg_path?: string;
  events_id?: Id;
  tag_category_id?: Id;
  params?: Record<string, unknown>;
};

/** Entries by tag, then by section title. */
export type NotificationPage = Record<string, Record<string, NotificationEntry[]> | undefined>;

export type NotificationStatus = {
  has_unviewed_buyer_notification?: Flag;
  has_unviewed_seller_notification?: Flag;
};

/**
 * The two levels of `mapOf` follow the two levels of keys in `NotificationPage`: tag outside,
 * section title inside. Neither set of keys is fixed here.
 */
const readPage: Reader<NotificationPage | undefined> = mapOf(
  mapOf(listOf(recordOf<NotificationEntry>({ id: toCount, read_status: toNumber, params: toRecord }))),
);

/** Category 1 is the buyer's, 2 the seller's. Pages count from 1. */
export type NotificationPageRequest = { tag_category_id: number; page: number };

const PAGE_SIZE = 20;

const readToken = () => readStored(AppConstants.kUserDefaultsToken);

/**
 * A reply without a body becomes a rejection that carries the whole response, so a caller's error
 * handler may receive a response here instead of an Error.
 */
async function getWithBody<Data>(path: string, params: QueryParams) {
  const response = await performGetRequest<Envelope<Data>>({
    url: urlOf(path),
    params,
    headers: getLowerCaseSecretKeyHeader(),
  });
  return response.data ? response : Promise.reject(response);
}

/**
 * An empty token becomes `undefined` here, while `getNotificationStatus` sends it as it is stored.
 */
export const getNotificationParams = async (request: NotificationPageRequest) => ({
  ...request,
  authToken: (await readToken()) || undefined,
  limit: PAGE_SIZE,
});

export const getNotificationListing = async (request: NotificationPageRequest) =>
  getWithBody<NotificationPage>(Endpoints.NOTIFICATION_LIST, await getNotificationParams(request)).then(
    inResponse(readPage),
  );

export const getNotificationStatus = async () =>
  getWithBody<NotificationStatus>(Endpoints.NOTIFICATION_STATUS, { authToken: await readToken() });

export const getUpdateNotificationHistory = async (notificationId: number) => ({
  user_fcm_token: getFirebaseToken(),
  authToken: await readToken(),
  notification_id: notificationId,
  status: 1,
});

/** Marks the notification as read. */
export async function updateNotificationStatus(notificationId?: Id) {
  // This check comes before any request. As the function is async, a missing or non-numeric id
  // shows up as a rejected promise, not as a direct throw. The text "42" passes and is sent as the
  // number 42.
  if (!isNumeric(notificationId)) throw new Error('notification_id is not a valid integer value');
  return performPostRequest<{ status?: string }>({
    url: urlOf(Endpoints.UPDATE_NOTIFICATION_STATUS),
    data: await getUpdateNotificationHistory(Number(notificationId)),
    headers: getLowerCaseSecretKeyHeader(),
  }).then(unlessFailed);
}
