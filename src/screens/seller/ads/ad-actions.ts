/*
 * Carries out what the seller's taps ask for: opening an ad's portal, going to the web site, or
 * moving to the sell and password screens. Opening an ad first puts its type in the store and its
 * id on the device, and navigates after that.
 */
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import { WebLinking } from '@/helpers/web-linking';
import { NavigationService } from '@/navigation/navigation-service';
import type { SellerOrigin } from '@/navigation/seller-params';
import type { SellerAdItem } from '@/network/operations/seller-account';
import type { Id } from '@/network/wire';
import { storage } from '@/platform/device/storage';
import { resetPortalType, setPortalType } from '@/store/action-creators';
import { StateStore } from '@/store/state-store';
import { AuthenticationManager } from '@/store/user/authentication-manager';

const { IS_PREPUBLISH_PORTAL_LOGIN, LAST_OPENED_CAR_INFO } = AppConstants;

/**
 * A function and not a constant, so that each tap reads the token of the session at that moment.
 */
const userToken = () => AuthenticationManager.sharedInstance.token;

/** Opens the ad's portal, and remembers its kind for the next start. */
export async function onItemClick(
  ad: SellerAdItem,
  { screenName = '', originScreen = '' }: SellerOrigin = {},
) {
  // Only `pre` leads to the portal for unpublished ads; `post` and `published` both open
  // `base_seller`.
  const { carId, adType } = ad;
  const isUnpublished = adType === 'pre';
  StateStore.dispatch(resetPortalType());
  StateStore.dispatch(setPortalType(adType));
  // Navigation waits for both writes, but a failed one is only logged, so the portal opens all the
  // same. Car 12 of type `pre` is stored as "12,pre". For other types the flag is removed, as an
  // earlier ad may have left it set.
  await Promise.all([
    storage.set(LAST_OPENED_CAR_INFO, `${carId},${adType}`),
    isUnpublished
      ? storage.set(IS_PREPUBLISH_PORTAL_LOGIN, 'true')
      : storage.remove(IS_PREPUBLISH_PORTAL_LOGIN),
  ]).catch((error) => logData('Could not store the opened ad', error));

  NavigationService.navigate(
    isUnpublished ? appScreens.base_pre_publish_portal_screen : appScreens.base_seller,
    {
      data: { token: userToken() },
      carId,
      sellerAdData: ad,
      screenName,
      originScreen,
      fromAdsListing: true,
    },
  );
}

/** Opens the web site: on this ad, or else on the start of a new one. */
export function postAnotherAd(inspectionId?: Id, flow?: string) {
  WebLinking.goToSellerWeb(userToken(), inspectionId, flow);
}

// The list's header has no buttons; these two are for one that has.

export function navigateToSell(origin: SellerOrigin = {}) {
  // From `more` this screen is left before `sell1` opens. A missing origin ends at `sell_bottom`.
  if (origin.originScreen === 'sell') return NavigationService.goBack();
  if (origin.originScreen !== 'more') return NavigationService.navigate(appScreens.sell_bottom, origin);
  NavigationService.goBack();
  NavigationService.navigate(appScreens.sell1, origin);
}

export function onChangePasswordPressed() {
  NavigationService.navigate(appScreens.password_setup, { authToken: userToken(), mode: 1, type: 'post' });
}
