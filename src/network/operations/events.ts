/*
 * Reports to the backend what happens in the app: analytics events, conversion events, banners
 * that failed to load and user actions. The first three resolve with the body of the reply, so a
 * caller can wait for them. A user action is handed to `callTrackUserActionsApi` together with the
 * function that posts it, and returns nothing.
 */
import { getSecretKeyBearerHeader } from '../credentials';
import { callTrackUserActionsApi } from '../device-log';
import { Endpoints } from '../endpoints';
import { performPostRequest, performPostRequestWithoutHeaders } from '../network-manager';
import { bodyOf, postWithSecret } from '../operation';
import { getAppVersion, urlOf } from '../request-values';
import type { Id } from '../wire';

/** A conversion event, which the backend passes on to the social network. */
export type CapiEvent = {
  event_name: string;
  /** Milliseconds since 1970. */
  event_time: number;
  action_source: 'MOBILE_APP';
  event_id?: Id;
  /**
   * Every key is required, so a value that is not known still has to be given as some text.
   */
  user_data: Record<'madid' | 'em' | 'ph' | 'fn' | 'ln' | 'country' | 'client_ip_address' | 'idfv', string>;
  app_data: {
    advertiser_tracking_enabled: 0 | 1;
    application_tracking_enabled: 0 | 1;
    app_id: string;
    extinfo: (string | number)[];
  };
  custom_data: { value?: number; fb_value?: number; currency?: string; content_ids?: string | string[] };
};

/** One banner that failed to load. */
export type AdUnitSizeAlert = {
  unit_id: string;
  expected_unit_size: string;
  errorDetails?: unknown;
  platform: 'app';
  country: string;
  location?: string;
  /** ISO 8601 */
  time: string;
  app_version: string;
};

/**
 * The parameters travel as JSON text inside the body: an object with id 5 is sent as the string
 * {"id":5}, and missing parameters as {}. A circular object makes `JSON.stringify` throw, which
 * reaches the caller as a rejection because the function is async.
 */
export const trackAnalyticsEvents = async (
  event_name: string,
  params: object | undefined,
  event_status: number,
  service_id = 1,
) =>
  postWithSecret(Endpoints.TRACK_ANALYTICS_EVENTS, {
    event_name,
    event_params: JSON.stringify(params ?? {}),
    event_status,
    service_id,
  }).then(bodyOf);

export const trackCapiEvent = (capi_data: CapiEvent) =>
  postWithSecret(Endpoints.TRACK_CAPI_EVENT, { app_version: getAppVersion(), capi_data }).then(bodyOf);

export const sendRestrictAdUnitSizeAlert = (
  alerts: readonly AdUnitSizeAlert[],
  successCount: number,
  failureCount: number,
) =>
  performPostRequest({
    url: urlOf(Endpoints.RESTRICT_AD_UNIT_SIZE_ALERT),
    data: { successCount, failureCount, adAlertArray: [...alerts] },
    headers: getSecretKeyBearerHeader(),
  }).then(bodyOf);

/** Records that this device opened the app, or created the sell lead with that inspection id. */
export function trackUserActions(inspectionId: Id, action: string): void {
  // `void` drops the promise: the caller goes on at once and is not told of the outcome.
  void callTrackUserActionsApi(performPostRequestWithoutHeaders, inspectionId, action);
}
