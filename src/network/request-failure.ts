import type { ApiResponse } from './wire';

/** What every request fails with. */
export class RequestFailure extends Error {
  override name = 'RequestFailure';
  /** The reply, when one arrived. */
  readonly response?: ApiResponse;
  /** Nothing was sent, because there was no connection. */
  readonly networkRetry?: true;

  constructor(message: string, details: { response?: ApiResponse; networkRetry?: true } = {}) {
    super(message);
    this.response = details.response;
    this.networkRetry = details.networkRetry;
  }
}

function bodyOfRefusal(error: unknown) {
  const reply = error instanceof RequestFailure ? error.response : undefined;
  return Object(reply?.status === 401 ? reply.data : undefined) as Record<string, unknown>;
}

export const wasOffline = (error: unknown) => error instanceof RequestFailure && error.networkRetry === true;

export const isSellerDeleted = (error: unknown) => bodyOfRefusal(error).seller_active === 'false';

export const isUpdateRequired = (error: unknown) => 'app_update_required' in bodyOfRefusal(error);
