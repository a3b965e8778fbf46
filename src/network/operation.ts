import { logData } from '@/helpers/debug-helpers';
import { getSecretKeyHeader } from './credentials';
import {
  performGetRequestWithOutHeaders,
  performPostRequest,
  performPostRequestWithoutHeaders,
} from './network-manager';
import { urlOf } from './request-values';
import type { ApiResponse, QueryParams } from './wire';

export const get = <Body>(path: string, params: QueryParams) =>
  performGetRequestWithOutHeaders<Body>({ url: urlOf(path), params });

export const post = <Body>(path: string, data: object) =>
  performPostRequestWithoutHeaders<Body>({ url: urlOf(path), data });

export const postWithSecret = <Body>(path: string, data: object) =>
  performPostRequest<Body>({ url: urlOf(path), data, headers: getSecretKeyHeader() });

export const bodyOf = <Body>(response: ApiResponse<Body>) => response.data;

export const bodyOrEmpty = <Body extends object>(response: ApiResponse<Body>): Partial<Body> =>
  response.data || {};

/** The backend writes its status words in any case. */
export const isStatus = (status: unknown, word: 'success' | 'fail') => String(status).toLowerCase() === word;

/** Fails with the whole response when its body says "fail". */
export const unlessFailed = <Body extends { status?: unknown }>(response: ApiResponse<Body>) =>
  isStatus(response.data?.status, 'fail') ? Promise.reject<never>(response) : response;

/** For a request that nobody waits for. Its failure goes no further than the debug log. */
export function inBackground(request: Promise<unknown>): void {
  request.catch((error: unknown) => logData('Background request failed', error));
}
