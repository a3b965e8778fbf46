import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import type { ApiResponse } from './wire';

/** What every request fails with. */
export class RequestFailure extends Error {
  override name = 'RequestFailure';
  /** The reply, when one arrived. */
  readonly response?: ApiResponse;
  /** Nothing was sent, because there was no connection. */
  readonly networkRetry?: true;
  /** The backend refuses the session. The user has been told, and can sign in again. */
  readonly sessionOver?: true;

  constructor(message: string, details: Partial<Omit<RequestFailure, keyof Error>> = {}) {
    super(message);
    this.response = details.response;
    this.networkRetry = details.networkRetry;
    this.sessionOver = details.sessionOver;
  }
}

/** The backend's own reason against a change, in words for the user. */
export class Refusal extends Error {
  override name = 'Refusal';
}

function bodyOfRefusal(error: unknown) {
  const reply = error instanceof RequestFailure ? error.response : undefined;
  return Object(reply?.status === 401 ? reply.data : undefined) as Record<string, unknown>;
}

/** Only a 403 brings a reason that is meant for the user. */
export function reasonIn(body: unknown) {
  const { status, response } = Object(body) as Record<string, unknown>;
  return String(status) === '403' && typeof response === 'string' ? response : '';
}

/** For a change that the backend has refused: its reason, or else this text. */
export const refusalOf = (reply: unknown, text: TranslationKey = 'generic_error_message') =>
  new Refusal(reasonIn(reply) || translate(text));

/** The backend's own reason, or "". Either the reply or its body has the status. */
export function reasonOf(error: unknown) {
  if (error instanceof Refusal) return error.message;
  const reply = error instanceof RequestFailure ? error.response : undefined;
  return reasonIn(reply?.data) || reasonIn({ ...Object(reply?.data), status: reply?.status });
}

const wasOffline = (error: unknown) => error instanceof RequestFailure && error.networkRetry === true;

export const isSessionOver = (error: unknown) =>
  error instanceof RequestFailure && error.sessionOver === true;

export const isSellerDeleted = (error: unknown) => bodyOfRefusal(error).seller_active === 'false';

export const isUpdateRequired = (error: unknown) => 'app_update_required' in bodyOfRefusal(error);

/** The request layer has told the user already: no connection, no session or no account any more. */
export const wasTold = (error: unknown) =>
  wasOffline(error) || isSessionOver(error) || isSellerDeleted(error);
