/*
 * Loads the portal of one ad and sends the seller's changes to it: dismissed notices, car details,
 * test-drive slots, and removal with feedback. Each write has a builder for its body, a `post`
 * with the seller's `authToken`, and `bodyOrEmpty` at the end. Loading instead keeps the whole
 * response and converts its body. Removal and feedback form a sequence, because the feedback needs
 * the `event_id` from the removal's reply.
 */
import { getLanguageModePostFix } from '@/config/language';
import { recordOf, toText } from '@/helpers/reply-values';
import { getOS } from '@/helpers/system';
import { getSellerApiToken } from '../credentials';
import { Endpoints } from '../endpoints';
import { bodyOrEmpty, get, post, withBody } from '../operation';
import type { Id, Numeric } from '../wire';
import { readPublishedAd, type SellerPortalData } from './seller-portal-data';

/** `status` is "200" on success. `response` is the record asked for, or a message. */
export type SellerReply<Data = never> = { status?: Numeric; response?: Data | string };

/** The reasons are translation keys. */
export type DelistReason = {
  reason_for_delist: string;
  reason_for_delist_explained?: string;
  selling_price?: number;
  rating?: number;
  feedback?: string;
};

/**
 * `dismiss` is sent only when true; false and undefined both leave the key out. `token` comes from
 * the app's credentials, `authToken` from the caller.
 */
export const getCarIdDictionary = (carId: Id, authToken: string, dismiss?: boolean) => ({
  authToken,
  token: getSellerApiToken(),
  carId,
  mode: getLanguageModePostFix(),
  ...(dismiss && { dismiss }),
});

/**
 * With `dismiss`, the request that loads the portal also carries the dismissal. The result is the
 * full response, so callers find the ad under the body's `response`.
 */
export const getSellerPortalFromCarId = (carId: Id, authToken: string, dismiss?: boolean) =>
  get<SellerReply<SellerPortalData>>(
    Endpoints.CAR_DETAIL_POST_PUBLISH,
    getCarIdDictionary(carId, authToken, dismiss),
  ).then(
    withBody(
      recordOf<SellerReply<SellerPortalData>>({
        // When `readPublishedAd` yields null or undefined, the value is kept as text, such as a
        // message. Check for a string before reading the ad's fields.
        response: (value) => readPublishedAd(value) ?? toText(value),
      }),
    ),
  );

export const getDismissNotificationDictionary = (authToken: string, carId: Id, id: Id) => ({
  authToken,
  carId,
  id,
});

export const dismissNotification = (authToken: string, carId: Id, id: Id) =>
  post<SellerReply>(
    Endpoints.DISMISS_NOTIFICALTIONS,
    getDismissNotificationDictionary(authToken, carId, id),
  ).then(bodyOrEmpty);

/**
 * Takes a list under `ids`, where the single dismissal sends one `id` to an endpoint of its own.
 */
export const getDismissAllNotificationDictionary = (authToken: string, carId: Id, ids: Id[]) => ({
  authToken,
  carId,
  ids,
});

export const dismissAllNotifications = (authToken: string, carId: Id, ids: Id[]) =>
  post<SellerReply>(
    Endpoints.DISMISS_ALL_NOTIFICALTIONS,
    getDismissAllNotificationDictionary(authToken, carId, ids),
  ).then(bodyOrEmpty);

export const getTrimEmailDictionary = (authToken: string, carId: Id, trim: string) => ({
  authToken,
  carId,
  trim,
});

export const sendTrimEmail = (authToken: string, carId: Id, trim: string) =>
  post<SellerReply>(Endpoints.GET_SELLER_TRIM_EMAIL, getTrimEmailDictionary(authToken, carId, trim)).then(
    bodyOrEmpty,
  );

/**
 * `authToken` and `address` are neighbouring strings, so the compiler won't notice them swapped.
 */
export const getUpdateCarInfoDictionary = (
  carId: Id,
  mileage: Numeric,
  city: Id,
  authToken: string,
  address: string,
) => ({ carId, mileage, city, authToken, address });

/** `address` is the area's English name. City "0" is none of ours. */
export const updateCarInfo = (carId: Id, mileage: Numeric, city: Id, authToken: string, address: string) =>
  post<SellerReply>(
    Endpoints.UPDATE_EDIT_CAR,
    getUpdateCarInfoDictionary(carId, mileage, city, authToken, address),
  ).then(bodyOrEmpty);

export const getRemoveListingDictionary = (authToken: string, carId: Id) => ({
  authToken,
  carId,
  user_agent: getOS(),
});

/** The reply's `event_id` goes with the feedback on this removal. */
export const removeAdFromListing = (authToken: string, carId: Id) =>
  post<SellerReply & { event_id: number }>(
    Endpoints.DELIST_CAR,
    getRemoveListingDictionary(authToken, carId),
  ).then(bodyOrEmpty);

export const getFeedbackOnRemoveAdDictionary = (
  authToken: string,
  carId: Id,
  event_id: Id,
  delist_reason: DelistReason,
) => ({ authToken, carId, event_id, delist_reason });

/**
 * Call this once `removeAdFromListing` has resolved. The reply is typed with `status_code`, so a
 * check written for the `status` of `SellerReply` doesn't fit it.
 */
export const sendFeedbackOnAdRemoval = (...feedback: Parameters<typeof getFeedbackOnRemoveAdDictionary>) =>
  post<{ status_code: number }>(Endpoints.DELIST_FEEDBACK, getFeedbackOnRemoveAdDictionary(...feedback)).then(
    bodyOrEmpty,
  );

/**
 * Weekday slots come before weekend ones, and home before office; each pair shares a type, so a
 * swap still compiles. Slots go out as arrays such as ["9am-12pm"], whereas `weekAvailability` in
 * the portal data is JSON text.
 */
export const createUpdateTestDriveAvailability = (
  authToken: string,
  carId: Id,
  weekdaySelectedSlots: string[],
  weekendSelectedSlots: string[],
  homeLocation: string,
  officeLocation: string,
  city: Id,
) => ({ authToken, carId, weekendSelectedSlots, weekdaySelectedSlots, homeLocation, officeLocation, city });

/** A slot reads "9am-12pm"; the locations are the areas' English names. An empty city is none of ours. */
export const updateTestDriveAvailableSlots = (
  authToken: string,
  carId: Id,
  weekdaySlots: string[],
  weekendSlots: string[],
  homeLocation: string,
  officeLocation: string,
  city: Id,
) =>
  post<SellerReply>(
    Endpoints.UPDATE_CAR_TEST_DRIVE,
    createUpdateTestDriveAvailability(
      authToken,
      carId,
      weekdaySlots,
      weekendSlots,
      homeLocation,
      officeLocation,
      city,
    ),
  ).then(bodyOrEmpty);
