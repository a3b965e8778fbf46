import { delay } from '@/helpers/delay';
import { createHolder } from '@/helpers/holder';
import { getLowerCaseSecretKeyHeader } from './credentials';
import { Endpoints, UNASKED } from './endpoints';
import { genericApiParams } from './generic-api-params';
import { appendParamsInUrl, send } from './http';
import type { RequestFailure } from './request-failure';
import { urlOf } from './request-values';
import type { ApiResponse } from './wire';

type EndSession = (token: string, isSameSession: () => boolean) => Promise<boolean>;

/**
 * Ends the session of a refused token, and tells the user. Answers whether they know: not when the token is no
 * longer theirs, and never a guest.
 */
export const sessionRefusal = createHolder<EndSession>(async () => false);

/**
 * What these refuse is a code, a password, a link or the app itself; a logout has got what it wants; and nobody
 * waits for the rest.
 */
const NOT_ABOUT_THE_SESSION = [
  ...UNASKED,
  Endpoints.GET_OTP,
  Endpoints.VERFIY_OTP,
  Endpoints.SELLER_LOGIN_GENERIC,
  Endpoints.RESET_PASSWORD,
  Endpoints.LOGOUT,
  Endpoints.APP_CONFIG,
  Endpoints.GET_TRANSLATIONS,
  Endpoints.GET_CAROUSEL_DATA,
];

const CHECK_MS = 5000;

type Body = { status?: unknown; response?: unknown; seller_active?: unknown };

const isFail = (status: unknown) => /^fail$/i.test(String(status));

/**
 * "fail", 401 and 404 are said of a dead session, but of other things too. Without a token there is no session to
 * ask for: a 401 counts then, unless it comes with a reason of its own.
 */
function judge({ status, data }: ApiResponse, token: string): 'refused' | 'doubtful' | 'fine' {
  const body = Object(data) as Body;
  const said = Number(body.status);
  if (body.response === 'Invalid Credentials.') return 'refused';
  if (status === 401 || (status < 300 && said === 401)) {
    if ('app_update_required' in body || body.seller_active === 'false') return 'fine';
    const hasReason = typeof body.response === 'string' && body.response !== '';
    return token || hasReason ? 'doubtful' : 'refused';
  }
  const hasFailed = isFail(body.status) || isFail((Object(body.response) as Body).status) || said === 404;
  return status < 300 && hasFailed ? 'doubtful' : 'fine';
}

const checks = new Map<string, Promise<boolean>>();

async function askForSession(authToken: string) {
  const query = { ...getLowerCaseSecretKeyHeader(), ...(await genericApiParams({ authToken })), authToken };
  const url = appendParamsInUrl(urlOf(Endpoints.GET_USER_SESSION_DATA), query);
  const reply = await send({ method: 'GET', url }).catch((failure: RequestFailure) => failure.response);
  return reply !== undefined && judge(reply, authToken) !== 'fine';
}

/** A check that brings no verdict is no refusal. */
export function isTokenRefused(token: string) {
  const inTime = delay(CHECK_MS).then(() => false);
  const check =
    checks.get(token) ?? Promise.race([askForSession(token), inTime]).finally(() => checks.delete(token));
  checks.set(token, check);
  return check;
}

/** Whether this reply means that the session is over; if so, the user has been told. */
export async function endsSession(
  { url, token = '' }: { url: string; token?: string },
  reply: ApiResponse,
  isSameSession: () => boolean,
) {
  const verdict = judge(reply, token);
  if (verdict === 'fine' || NOT_ABOUT_THE_SESSION.some((path) => url.startsWith(urlOf(path)))) return false;
  const isCertain = verdict === 'refused' || url.startsWith(urlOf(Endpoints.GET_USER_SESSION_DATA));
  const isRefused = isCertain || (token !== '' && (await isTokenRefused(token)));
  return isRefused && sessionRefusal.current(token, isSameSession);
}
