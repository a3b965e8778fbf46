/*
 * Exchanges the token of a sign-in link for a seller's account data and stores it through the
 * AuthenticationManager. Every other outcome ends in a reset of the link's state or in a message
 * to the seller.
 */
import { logData } from '@/helpers/debug-helpers';
import { showErrorAlert, showErrorMessage } from '@/helpers/error-alert';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import type { AppThunk } from '../../state-store';
import { AuthenticationManager } from '../../user/authentication-manager';
import { rememberSignIn } from '../../user/same-person';
import { resetMagicLink } from '../auth';

const COMPLETION_DELAY_MS = 1000;

/** Signs in the seller who opened a sign-in link. */
export const loginWithMagicLink =
  (magicLinkToken: string, onSignedIn?: () => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Has to be taken before the request, since the reply is judged against the sign-in as it was
    // noted here. If that check fails, the account data is dropped and only the link's state is
    // reset.
    const isSameSignIn = rememberSignIn();
    let failure: unknown;
    try {
      const { status, response } =
        await ApiService.sharedInstance.authenticateSellerLoginWithMagicLink(magicLinkToken);

      if (status === '200' && typeof response === 'object' && response?.token) {
        if (!isSameSignIn(response.userID)) return void dispatch(resetMagicLink());
        await AuthenticationManager.sharedInstance.setUserInfo(response, true);
        // The returned promise settles without waiting for this timer, so onSignedIn runs about a
        // second after it, once the link's state has been reset.
        setTimeout(() => {
          dispatch(resetMagicLink());
          onSignedIn?.();
        }, COMPLETION_DELAY_MS);
        return;
      }
      if (response === 'Invalid Credentials.') return showErrorAlert('login_invalid_credentials_error');
      if (status === '422' && typeof response === 'string') return showErrorMessage(response);
    } catch (error) {
      logData('magic link', error);
      failure = error;
    }
    // Reached by a thrown error and also by a reply that fits no case above, for example status
    // 200 without a token. In the latter case failure is still undefined.
    dispatch(resetMagicLink());
    showFailureAlert(failure, 'generic_error_message1');
  };
