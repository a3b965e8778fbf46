import { appScreens } from '@/constants/app-screens';
import type { RouteParams } from '@/navigation/route-params';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { hasSellerRole } from '@/store/user/user';

export function hasSellerSession() {
  const { token, roles } = AuthenticationManager.sharedInstance;
  return token !== '' && hasSellerRole(roles);
}

/** A car's portal over the list of ads. Without a car the portal shows whichever the seller has. */
export function portalOverAds({
  carId = '',
  subScreenName = '',
  screenName = '',
  originScreen = '',
}: RouteParams['SellerPortalBottom'] = {}) {
  const data = { token: AuthenticationManager.sharedInstance.token };
  return {
    index: 1,
    routes: [
      { name: appScreens.seller_ads_list, params: { screenName: '', originScreen: '' } },
      { name: appScreens.base_seller, params: { data, carId, screenName, originScreen, subScreenName } },
    ],
  };
}
