import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { showToast } from '@/components/toasts/toasts';
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { addCarListToLocalStorage } from '@/helpers/market/seller';
import { useLatest } from '@/helpers/use-latest';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import type { SellerAdItem } from '@/network/operations/seller-account';
import { wasOffline } from '@/network/request-failure';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { hasSellerSession } from '../entry/ways-in';

const leaveForSellerPage = () => NavigationService.resetStackTo(appScreens.sell_bottom);

async function logOut() {
  await AuthenticationManager.sharedInstance.logoutUser();
  leaveForSellerPage();
}

async function requestAds() {
  const { status, ads = [] } = await ApiService.sharedInstance.fetchMyAdsData('', logOut);
  if (Number(status) !== 200) return [];
  addCarListToLocalStorage(ads);
  return ads;
}

function tellOfFailure() {
  const message = translate('generic_error_message');
  showToast({ type: 'error', message, position: 'top', leftBorderColor: AppTheme.colors.accent });
}

/** The seller's ads, fetched at each focus. They are undefined until a request has succeeded. */
export function useAds() {
  const [ads, setAds] = useState<SellerAdItem[]>();
  const [isLoading, setLoading] = useState(true);
  const hasAds = useRef(false);
  const latest = useLatest();

  const fetchData = useCallback(async () => {
    const isCurrent = latest.begin();
    setLoading(true);
    try {
      const fetched = await requestAds();
      if (!isCurrent()) return;
      hasAds.current = true;
      setAds(fetched);
    } catch (error) {
      if (!isCurrent()) return;
      if (hasAds.current && !wasOffline(error)) tellOfFailure();
    }
    setLoading(false);
  }, [latest]);

  // The seller may have signed out in another tab.
  useFocusEffect(
    useCallback(() => void (hasSellerSession() ? fetchData() : leaveForSellerPage()), [fetchData]),
  );

  return { ads, isLoading, fetchData };
}
