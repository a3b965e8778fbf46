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

/** Back to the start of the Sell tab. */
export function leaveSellerScreens() {
  setShouldReloadPortal(false).catch((error) => logData('Could not store the reload flags', error));
  StateStore.dispatch(resetAdOffers());
  logOutUser({ resetPortalType: () => StateStore.dispatch(resetPortalType()) });
}

/** For a screen that is returned to: its seller may have logged out in another tab. */
export function leaveIfLoggedOut() {
  const { token, hasExpired } = AuthenticationManager.sharedInstance;
  const mustLeave = !token && !hasExpired;
  if (mustLeave) leaveSellerScreens();
  return mustLeave;
}
