import { logData } from '@/helpers/debug-helpers';
import { type Reader, recordOf, toRecord } from '@/helpers/reply-values';
import { isRefusal } from '@/helpers/request-checks';
import { getSecretKeyHeader } from './credentials';
import {
  performGetRequestWithOutHeaders,
  performPostRequest,
  performPostRequestWithoutHeaders,
} from './network-manager';
import { RequestFailure, reasonIn } from './request-failure';
import { urlOf } from './request-values';
import type { ApiResponse, Envelope, QueryParams, Wrapped } from './wire';

export const get = <Body>(path: string, params: QueryParams) =>
  performGetRequestWithOutHeaders<Body>({ url: urlOf(path), params });

export const post = <Body>(path: string, data: object) =>
  performPostRequestWithoutHeaders<Body>({ url: urlOf(path), data });

export const postWithSecret = <Body>(path: string, data: object) =>
  performPostRequest<Body>({ url: urlOf(path), data, headers: getSecretKeyHeader() });

export const bodyOf = <Body>(response: ApiResponse<Body>) => response.data;

/** A body as `bodyOrEmpty` gives it: its own status, which may arrive as a number, is a text. */
export type ReadBody<Body> = Partial<Omit<Body, 'status'>> & { status?: string };

/** Whatever is no record counts as an empty one. Ask for a status as a text: `status === '200'`. */
export function bodyOrEmpty<Body extends object>({ data }: ApiResponse<Body>) {
  const body = { ...toRecord<Body & { status?: unknown }>(data) };
  return (body.status === undefined ? body : { ...body, status: String(body.status) }) as ReadBody<Body>;
}

/** Reads the body. One that is no record stays as it came. */
export const withBody =
  <Body>(read: Reader<Body | undefined>) =>
  (response: ApiResponse<Body>): ApiResponse<Body> => ({
    ...response,
    data: read(response.data) ?? response.data,
  });

/** Reads what a reply's wrapping holds. */
export const inResponse = <Data>(read: Reader<Data | undefined>) =>
  withBody(recordOf<Envelope<Data>>({ response: recordOf<Wrapped<Data>>({ data: read }) }));

/** The backend writes its status words in any case. */
export const isStatus = (status: unknown, word: 'success' | 'fail') => String(status).toLowerCase() === word;

/** Fails with the whole response when its body says "fail". */
export const unlessFailed = <Body extends { status?: unknown }>(response: ApiResponse<Body>) =>
  isStatus(response.data?.status, 'fail') ? Promise.reject<never>(response) : response;

const failWhen =
  (saysNo: (body: unknown) => unknown) =>
  <Body>(response: ApiResponse<Body>) => {
    if (saysNo(response.data)) throw new RequestFailure('The backend refused the change', { response });
    return response;
  };

/** For a change: a reply that says no is a failure, whatever its HTTP status. */
export const unlessRefused = failWhen(isRefusal);

/** For a change whose reply has its own way of saying no, without a 403. */
export const unlessForbidden = failWhen(reasonIn);

/** For a request that nobody waits for. Its failure goes no further than the debug log. */
export function inBackground(request: Promise<unknown>): void {
  request.catch((error: unknown) => logData('Background request failed', error));
}
