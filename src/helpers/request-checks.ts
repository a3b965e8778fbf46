export type GenericResponse<Data = unknown> = { success: boolean; message: string; data: Data };

export type SplashErrorReport = { network_error: unknown; type?: string; status?: number; data: unknown };

type Reply = { status?: number; data?: unknown };

export function isNetworkAvailable(state: { isConnected?: boolean | null; type?: string }) {
  return Boolean(state.isConnected) && state.type !== 'none' && state.type !== 'unknown';
}

/** A body that names no status is no refusal. */
export function isRefusal(body: unknown) {
  const { status, status_code } = (body ?? {}) as { status?: unknown; status_code?: unknown };
  return [status, status_code].some((said) => said != null && !/^(200|success)$/i.test(String(said)));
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
