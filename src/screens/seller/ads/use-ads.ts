import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { showFailureToast } from '@/components/toasts/failure-toast';
import { addCarListToLocalStorage } from '@/helpers/market/seller';
import { useLatest } from '@/helpers/use-latest';
import { ApiService } from '@/network/api-service';
import type { SellerAdItem } from '@/network/operations/seller-account';
import { wasTold } from '@/network/request-failure';
import { connectivity } from '@/platform/device/connectivity';
import { forgetSearchReplies } from '@/store/actions/seller/published-car';
import { leaveSellerScreens } from '@/store/actions/seller/session';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { forSameSession } from '@/store/user/same-person';
import { useReloadAfterChange } from '@/widgets/change/use-change';
import { hasSellerSession } from '../entry/ways-in';

async function requestAds() {
  const { status, ads = [] } = await forSameSession(ApiService.sharedInstance.fetchMyAdsData(''));
  if (status !== '200') return [];
  addCarListToLocalStorage(ads);
  // The seller may be back from the web site, where ads are changed and published too.
  forgetSearchReplies();
  return ads;
}

/** The seller's ads, fetched at each focus. They are undefined until a request has succeeded. */
export function useAds() {
  const [ads, setAds] = useState<SellerAdItem[]>();
  const [isLoading, setLoading] = useState(true);
  const ownerOfAds = useRef<string>(undefined);
  const latest = useLatest();

  const fetchData = useCallback(async () => {
    const isCurrent = latest.begin();
    const { userId } = AuthenticationManager.sharedInstance.user;
    const keepsAds = ownerOfAds.current === userId;
    if (!keepsAds) {
      ownerOfAds.current = undefined;
      setAds(undefined);
    }
    setLoading(true);
    try {
      // With the list on screen, a return to it must not bring the alert about the connection.
      const isOffline = keepsAds && !(await connectivity.isConnected());
      const fetched = isOffline ? undefined : await requestAds();
      if (!isCurrent()) return;
      if (fetched) {
        ownerOfAds.current = userId;
        setAds(fetched);
      }
    } catch (error) {
      if (!isCurrent()) return;
      if (keepsAds && !wasTold(error)) showFailureToast();
    }
    setLoading(false);
  }, [latest]);

  // The seller may have logged out, here or in another tab.
  const refresh = useCallback(
    () => void (hasSellerSession() ? fetchData() : leaveSellerScreens()),
    [fetchData],
  );
  useReloadAfterChange(refresh);
  useFocusEffect(refresh);

  return { ads, isLoading, fetchData };
}
