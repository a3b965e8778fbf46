import { showErrorAlert } from '@/helpers/error-alert';
import { RequestFailure } from './request-failure';

/** Tells the user that a request failed, unless the alert about the missing connection just has. */
export function showFailureAlert(error?: unknown) {
  if (!(error instanceof RequestFailure && error.networkRetry)) showErrorAlert();
}
