import { useEffect } from 'react';
import { appScreens } from '@/constants/app-screens';
import { useLatest } from '@/helpers/use-latest';
import type { RouteParams, ScreenProps } from '@/navigation/route-params';
import { takeSellerHandOver } from '@/notifications/seller-hand-over';
import { hasSellerSession, portalOverAds } from './ways-in';

/** The stack that the Sell tab starts with. */
async function checkForUserSession(params: RouteParams['SellerPortalBottom'] = {}) {
  if (!hasSellerSession()) {
    return { index: 0, routes: [{ name: appScreens.sell_bottom, params: { screenName: 'SellerPortal' } }] };
  }
  if (params.carId) return portalOverAds(params);

  const { screenName = '', originScreen = '' } = params;
  const handOver = await takeSellerHandOver();
  if (handOver)
    return portalOverAds({ ...params, carId: handOver.car, subScreenName: handOver.subScreenName });
  return { index: 0, routes: [{ name: appScreens.seller_ads_list, params: { screenName, originScreen } }] };
}

/** The Sell tab's door. It shows nothing, and gives way to the seller page, the ads or a car's portal. */
export function SellerPortal({ navigation, route }: ScreenProps<'seller_portal_bottom'>) {
  const latest = useLatest();

  useEffect(() => {
    const isCurrent = latest.begin();
    void checkForUserSession(route.params).then((stack) => isCurrent() && navigation.reset(stack));
  }, [latest, navigation, route.params]);

  return null;
}
