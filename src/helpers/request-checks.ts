/**
 * Judges replies whose shape is not known beforehand, and builds plain records for results and
 * start-up failures. The functions share no state, and missing or null input yields a value
 * instead of an exception.
 */
export type GenericResponse<Data = unknown> = { success: boolean; message: string; data: Data };

export type SplashErrorReport = { network_error: unknown; type?: string; status?: number; data: unknown };

type Reply = { status?: number; data?: unknown };

export function isNetworkAvailable(state: { isConnected?: boolean | null; type?: string }) {
  return Boolean(state.isConnected) && state.type !== 'none' && state.type !== 'unknown';
}

const REFUSING_WORDS = /^(fail(ed|ure)?|error|false|invalid credentials\.?)$/i;

/**
 * `String` lets the boolean false match like the word "false", while undefined becomes a word
 * outside the pattern.
 */
const saysNo = (said: unknown) => REFUSING_WORDS.test(String(said));

/** Only a body that says so is a refusal: in its status, in its response, or in the response's own status. */
export function isRefusal(body: unknown): boolean {
  // `Object` turns null and undefined into an empty object, so destructuring cannot throw.
  const { status, status_code, response } = Object(body) as Record<string, unknown>;
  const statuses = [status, status_code, Object(response).status];
  // "500" counts as 500 and a missing status as NaN, which is never 400 or more. A bare `response`
  // is matched by words alone.
  return [...statuses, response].some(saysNo) || statuses.some((said) => Number(said) >= 400);
}

export function isErrorResponse(body: unknown) {
  return Array.isArray(body) && body[0] === 'error';
}

export function splashErrorReportDictionary(failure?: {
  request?: string;
  error?: unknown;
}): SplashErrorReport {
  const reply = (failure?.error as { response?: Reply } | null | undefined)?.response;
  return { network_error: failure?.error, type: failure?.request, status: reply?.status, data: reply?.data };
}

export function genericResponse({
  success = false,
  message = '',
  data = {},
}: Partial<GenericResponse> = {}): GenericResponse {
  return { success, message, data };
}
