import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { logOutUser } from '@/helpers/market/seller';
import { storage } from '@/platform/device/storage';
import { StateStore } from '../../state-store';
import { AuthenticationManager } from '../../user/authentication-manager';
import { resetAdOffers } from './ad-offers';
import { resetPortalType } from './sell';

export function setShouldReloadPortal(shouldReload: boolean) {
  const flag = shouldReload ? '1' : '0';
  return storage.multiSet({
    [AppConstants.SHOULD_RELOAD_SELLER_PORTAL]: flag,
    [AppConstants.SHOULD_RELOAD_SELLER_PORTAL_AFTER_PUBLISH]: flag,
  });
}

/** What a seller's request does about a refused session: back to the Sell tab. The stored user stays. */
export function logOut() {
  setShouldReloadPortal(false).catch((error) => logData('Could not store the reload flags', error));
  StateStore.dispatch(resetAdOffers());
  logOutUser({ resetPortalType: () => StateStore.dispatch(resetPortalType()) });
}

/** Ends the session on this device too, so that the Sell tab stays on its web page. */
export async function signOutSeller() {
  await AuthenticationManager.sharedInstance
    .logoutUser()
    .catch((error) => logData('Could not end the session', error));
  logOut();
}
