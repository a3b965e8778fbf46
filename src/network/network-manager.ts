/*
 * Prepares the app's HTTP requests and takes them through one path, `perform`. The wrappers differ
 * in where the common parameters go and which value wins when a name is given twice: in an object
 * spread, the later one. `perform` checks the connection, sends once, lets `endsSession` look at
 * the reply, and then returns it or reports and throws the failure. PUT and DELETE skip the common
 * parameters and return just the body.
 */
import { AppConstants } from '@/constants/app-constants';
import { logData, logErrorOnBugsnag } from '@/helpers/debug-helpers';
import { redactCredentials } from '@/helpers/redact';
import { NavigationService } from '@/navigation/navigation-service';
import { connectivity } from '@/platform/device/connectivity';
import { getSecretKeyHeader } from './credentials';
import { callTrackUserActionsApi } from './device-log';
import { Endpoints, UNASKED } from './endpoints';
import { type GenericApiHints, genericApiParams } from './generic-api-params';
import { appendParamsInUrl, type HttpRequest, send } from './http';
import { handleRejection } from './offline-alert';
import { isSellerDeleted, RequestFailure } from './request-failure';
import { urlOf } from './request-values';
import { session } from './session';
import { endsSession } from './session-refusal';
import type { ApiResponse, Id, QueryParams, RequestHeaders } from './wire';

export type SessionUser = { accessToken?: string; client?: string; uid?: string };

/**
 * Both matter only without a connection. Requests that wait together share the button title of the
 * first.
 */
type OfflineOptions = { silentlyFail?: boolean; backButtonTitle?: string };

type GetOptions = OfflineOptions & { url: string; params?: QueryParams };

type PostOptions = { url: string; data: object; params?: QueryParams };

/**
 * The extra fields stay off the wire: `send` takes just the method, address, headers, body and
 * signal from it.
 */
type Request = HttpRequest &
  OfflineOptions & {
    /** The session that it was sent for. */
    token?: string;
    /** The parameters that a crash report shows. */
    reported?: object;
  };

/**
 * Empty values are left out, so a user without a `client` sends no such header.
 */
export function getHeaders(user: SessionUser = {}): RequestHeaders {
  return {
    ...(user.accessToken && { 'access-token': user.accessToken }),
    ...(user.client && { client: user.client }),
    ...(user.uid && { uid: user.uid }),
  };
}

/** The common parameters win, except over the caller's own `authToken` and `language_id`. */
export async function performGetRequest<Body = unknown>({
  url,
  params,
  user,
  headers = getHeaders(user),
  ...options
}: GetOptions & { params: QueryParams; user?: SessionUser; headers?: RequestHeaders }) {
  // When the caller's token is usable, the common parameters have no `authToken` and the one in
  // `params` survives the spread. An ended token is overwritten by the stored one.
  const query = { ...params, ...(await genericApiParams(hintsIn(params))) };
  return perform<Body>('performGetRequest', {
    ...options,
    method: 'GET',
    url: appendParamsInUrl(url, query),
    token: query.authToken,
    headers,
    reported: params,
  });
}

/** The common parameters win, the stored token among them, unless `params` has `preferSentParams`. */
export async function performGetRequestWithOutHeaders<Body = unknown>({
  url,
  params = {},
  ...options
}: GetOptions & { cancelToken?: AbortSignal }) {
  // Passes on the car alone. Without a token hint the common parameters always hold the stored
  // token, which is what lets it win below.
  const common = await genericApiParams({ carInspectionId: hintsIn(params).carInspectionId });
  const query: QueryParams & { authToken?: string } = params.preferSentParams
    ? { ...common, ...params }
    : { ...params, ...common };
  return perform<Body>('performGetRequestWithOutHeaders', {
    ...options,
    method: 'GET',
    url: appendParamsInUrl(url, query),
    token: query.authToken,
    reported: params,
  });
}

/** The common parameters win, except over the caller's own `authToken`. */
export function performPostRequest<Body = unknown>({
  headers = getSecretKeyHeader(),
  ...options
}: PostOptions & { headers?: RequestHeaders }) {
  // `language_id` is not passed on as a hint, so one in the data is replaced by the app's
  // language.
  return postJson<Body>(
    'performPostRequest',
    options,
    { authToken: hintsIn(options.data).authToken },
    headers,
  );
}

/** The common parameters win, except over the caller's own `authToken` and `language_id`. */
export function performPostRequestWithoutHeaders<Body = unknown>(options: PostOptions) {
  return postJson<Body>('performPostRequestWithoutHeaders', options, hintsIn(options.data));
}

/**
 * The common parameters join the form, while `params` alone go into the address.
 */
export async function performPostRequestForImageWithoutHeaders<Body = unknown>(options: {
  url: string;
  data: FormData;
  params?: QueryParams;
  inspectionId?: Id;
}) {
  const { url, data: form, params, inspectionId } = options;
  const common = await genericApiParams({ carInspectionId: inspectionId });
  // Appends to the caller's own form, so each call needs a fresh one; a reused form would carry
  // these fields twice.
  for (const [name, value] of Object.entries(common)) form.append(name, String(value));
  return perform<Body>('performPostRequestForImageWithoutHeaders', {
    method: 'POST',
    url: appendParamsInUrl(url, params),
    token: common.authToken,
    body: form,
    reported: Object.fromEntries(form.entries()),
  });
}

export async function performPutRequest<Body = unknown>(url: string, body: object, user?: SessionUser) {
  const headers = getHeaders(user);
  return (await perform<Body>('performPutRequest', { method: 'PUT', url, body, headers, reported: body }))
    .data;
}

export async function performDeleteRequestWithHeaders<Body = unknown>(url: string, user?: SessionUser) {
  const headers = getHeaders(user);
  return (await perform<Body>('performDeleteRequestWithHeaders', { method: 'DELETE', url, headers })).data;
}

/**
 * Rejects when the address is unknown, whereas the common parameters simply leave it out.
 */
export async function getIPAddress(): Promise<string> {
  return (await connectivity.getIPAddress()) ?? Promise.reject(new Error('The address is not known'));
}

export const NetworkManager = {
  performGetRequest,
  performGetRequestWithOutHeaders,
  performPostRequest,
  performPostRequestWithoutHeaders,
  performPostRequestForImageWithoutHeaders,
  performPutRequest,
  performDeleteRequestWithHeaders,
  getIPAddress,
};

/**
 * Callers name the car `inspectionId`; this is where it becomes `carInspectionId`. Absent values
 * come out as undefined.
 */
function hintsIn(values: object = {}): GenericApiHints {
  const { inspectionId, authToken, language_id } = values as GenericApiHints & { inspectionId?: Id };
  return { carInspectionId: inspectionId, authToken, language_id };
}

async function postJson<Body>(
  operation: string,
  { url, data, params }: PostOptions,
  hints: GenericApiHints,
  headers?: RequestHeaders,
) {
  // The car in the query goes before the one in the data, and an empty value falls through to the
  // next.
  const carInspectionId = hintsIn(params).carInspectionId || hintsIn(data).carInspectionId;
  const common = await genericApiParams({ ...hints, carInspectionId });
  // The common token is absent exactly when the caller's own is used, so the hint fills in. An
  // empty stored token is kept, as `??` passes over just null and undefined. The report gets the
  // query and common parameters instead of the caller's data.
  return perform<Body>(operation, {
    method: 'POST',
    url: appendParamsInUrl(url, params),
    token: common.authToken ?? hints.authToken,
    headers,
    body: { ...data, ...common },
    reported: { ...params, ...common },
  });
}

/**
 * Compares beginnings, because the address may already have its query attached.
 */
const isUnasked = (url: string) => UNASKED.some((path) => url.startsWith(urlOf(path)));

async function perform<Body>(operation: string, request: Request): Promise<ApiResponse<Body>> {
  if (!(await connectivity.isConnected())) {
    if (request.silentlyFail || isUnasked(request.url)) throw new RequestFailure('', { networkRetry: true });
    // Stays pending until the shared alert closes, and can then only fail.
    return new Promise((_, fail) => handleRejection(fail, request.backButtonTitle));
  }

  // Must be taken before sending: after the reply it tells whether the session is still the one
  // the request started in.
  const isSameSession = session.join();
  // Turns a failure into a value, so that refused and accepted replies pass the same session
  // check. A timeout or lost reply has no response and skips it.
  const reply = await send(request).catch((failure: RequestFailure) => failure);
  const isFailure = reply instanceof RequestFailure;
  const response = isFailure ? reply.response : reply;
  // A 2xx reply can end the session too. This failure is thrown ahead of the report below, so it
  // leaves no crash entry.
  if (response && (await endsSession(request, response, isSameSession))) {
    throw new RequestFailure('The session is over', { response, sessionOver: true });
  }
  if (!isFailure) return reply as ApiResponse<Body>;

  // A late reply from an earlier session must not send the present user home.
  if (request.method !== 'DELETE' && isSellerDeleted(reply) && isSameSession())
    leaveDeletedAccount(request.url);
  // A cancelled request still fails for its caller but is not worth a report.
  if (!request.cancelToken?.aborted) report(operation, request, reply);
  throw reply;
}

/** Home signs the user out. */
function leaveDeletedAccount(refusedUrl: string) {
  // The device log is refused like any other request, and must not answer that with itself for ever.
  if (!refusedUrl.endsWith(Endpoints.TRACK_APP_OPEN)) {
    // Not awaited, so neither the way home nor the caller's failure depends on the log.
    void callTrackUserActionsApi(performPostRequestWithoutHeaders, '', AppConstants.APP_OPEN);
  }
  NavigationService.resetToHome({ userDeleted: true });
}

function report(operation: string, { headers, reported, url, body }: Request, failure: RequestFailure) {
  const title = `Error : network-manager: ${operation}()`;
  const { message, response } = failure;
  // The body is handed over beside the details and is not one of them. It lets a password that was
  // sent be removed where the reply repeats it.
  const details = redactCredentials(
    {
      ...(headers && { headers }),
      ...(reported && { params: reported }),
      url,
      message,
      ...(response && { response }),
    },
    body,
  );
  logData(title, details);
  logErrorOnBugsnag(title, 'MANUALLY_ERROR_LOGGED', details);
}
