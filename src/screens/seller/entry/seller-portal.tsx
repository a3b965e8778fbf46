import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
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

/**
 * The Sell tab's door. It shows nothing, and gives way to the seller page, the ads or a car's portal. Where another tab
 * has opened a screen over it, that one stays until the seller goes back.
 */
export function SellerPortal({ navigation, route }: ScreenProps<'seller_portal_bottom'>) {
  const latest = useLatest();

  useFocusEffect(
    useCallback(() => {
      const isCurrent = latest.begin();
      const isOnTop = () => navigation.getState().routes.at(-1)?.key === route.key;
      void checkForUserSession(route.params).then((stack) => {
        if (isCurrent() && isOnTop()) navigation.reset(stack);
      });
    }, [latest, navigation, route.key, route.params]),
  );

  return null;
}
