/*
 * Sends one HTTP request and turns its outcome into either a response or a `RequestFailure`.
 * `send` judges the status and the content; `exchange` does the fetch, bounded by a timeout and
 * the caller's signal, with `encode` and `decode` translating the body each way.
 */
import { RequestFailure } from './request-failure';
import type { ApiResponse, QueryParams, RequestHeaders } from './wire';

export type HttpRequest = {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  url: string;
  headers?: RequestHeaders;
  /** A record travels as JSON. */
  body?: object | FormData;
  cancelToken?: AbortSignal;
};

/**
 * Covers reading the body as well, since the timer is cleared after `reply.text()`.
 */
const TIMEOUT_MS = 90_000;

/**
 * Null and undefined are dropped, but an empty text stays: `{ a: '', b: null }` on `/x?c=1` gives
 * `/x?c=1&a=`.
 */
export function appendParamsInUrl(url: string, params: QueryParams = {}): string {
  const pairs = Object.entries(params).flatMap(([key, value]) =>
    value === undefined || value === null ? [] : `${encodeURIComponent(key)}=${encodeURIComponent(value)}`,
  );
  return pairs.length === 0 ? url : `${url}${url.includes('?') ? '&' : '?'}${pairs.join('&')}`;
}

/** Under maintenance the site answers everything with its own page, and status 200. */
const isWebPage = ({ data }: ApiResponse) => typeof data === 'string' && /^\s*<(!doctype|html)\b/i.test(data);

/**
 * Sends once. Anything but a 2xx reply fails with a `RequestFailure`. So does a web page in answer to a change, like a
 * reply that is lost: the backend itself has said nothing.
 */
export async function send(request: HttpRequest): Promise<ApiResponse> {
  const response = await exchange(request);
  if (response.status < 200 || response.status >= 300) {
    throw new RequestFailure(`The server answered with status ${response.status}`, { response });
  }
  if (request.method !== 'GET' && isWebPage(response)) {
    throw new RequestFailure('The server answered with a web page');
  }
  return response;
}

async function exchange({ method, url, cancelToken, ...content }: HttpRequest): Promise<ApiResponse> {
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, TIMEOUT_MS);
  // A signal that has already aborted fires no further event, so listening alone would miss it.
  if (cancelToken?.aborted) abort();
  cancelToken?.addEventListener('abort', abort);

  try {
    const reply = await fetch(url, { method, ...encode(content), signal: controller.signal });
    return { status: reply.status, data: decode(await reply.text()) };
  } catch (error) {
    // Cancelling aborts the controller too, so this must come before the timeout check, or a
    // cancelled request would be described as a late one.
    if (cancelToken?.aborted) throw new RequestFailure('The request was cancelled');
    if (controller.signal.aborted) throw new RequestFailure(`No reply within ${TIMEOUT_MS} ms`);
    throw new RequestFailure(error instanceof Error ? error.message : String(error));
  } finally {
    clearTimeout(timer);
    cancelToken?.removeEventListener('abort', abort);
  }
}

function encode({ headers, body }: Pick<HttpRequest, 'headers' | 'body'>) {
  // A form goes without a Content-Type of ours, because `fetch` has to write the one that names
  // the boundary.
  if (body === undefined || body instanceof FormData) return { headers, body };
  return { headers: { 'Content-Type': 'application/json', ...headers }, body: JSON.stringify(body) };
}

/**
 * Text that is not JSON comes back unchanged, and so does an empty reply.
 */
function decode(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
