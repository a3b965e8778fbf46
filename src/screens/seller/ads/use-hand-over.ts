import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import type { ScreenProps } from '@/navigation/route-params';
import { onSellerHandOver, takeSellerHandOver } from '@/notifications/seller-hand-over';
import { hasSellerSession, portalOverAds } from '../entry/ways-in';

/** Opens the car that a push message has left, at the list's focus or as soon as it arrives. */
export function useHandOver({ navigation, route }: ScreenProps<'seller_ads_list'>) {
  const { screenName, originScreen } = route.params ?? {};

  const checkIfNotificationParamExists = useCallback(async () => {
    const handOver = await takeSellerHandOver();
    if (!handOver || !hasSellerSession()) return;
    const { car: carId, subScreenName } = handOver;
    navigation.reset(portalOverAds({ carId, subScreenName, screenName, originScreen }));
  }, [navigation, screenName, originScreen]);

  useFocusEffect(useCallback(() => void checkIfNotificationParamExists(), [checkIfNotificationParamExists]));

  // Also while another car's screens cover the list.
  useEffect(
    () => onSellerHandOver(() => navigation.getParent()?.isFocused() && checkIfNotificationParamExists()),
    [navigation, checkIfNotificationParamExists],
  );
}
