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
