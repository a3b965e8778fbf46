/*
 * Supplies the delete-account screen with the user's live ads, the state of the dialog and the two
 * actions. On each focus the ads are fetched again, so an ad removed on another screen disappears
 * from the choice. Confirming hides the dialog and hands leaveSession two steps: deleting the
 * account on the server, and forgetting the user on the device.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { showSuccessToast } from '@/components/toasts/toasts';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { useLatest } from '@/helpers/use-latest';
import { NavigationService } from '@/navigation/navigation-service';
import type { RouteParams } from '@/navigation/route-params';
import { ApiService } from '@/network/api-service';
import type { SellerAdItem } from '@/network/operations/seller-account';
import { useAppSelector } from '@/store/hooks';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { leaveSession } from '@/store/user/leave-session';
import { useChange } from '@/widgets/change/use-change';

/**
 * Any failure, whether another status or a thrown error, counts as having no live ads. The user
 * can then still delete the account and merely misses the offer to remove an ad.
 */
async function getUserLiveAds(token: string) {
  try {
    const { status, ads = [] } = await ApiService.sharedInstance.fetchMyAdsData(token);
    return status === '200' ? ads.filter(({ adType }) => adType === 'published') : [];
  } catch {
    return [];
  }
}

export function useDeleteAccount({
  authToken = '',
  screenName = '',
  originScreen = '',
}: RouteParams['DeleteAccountScreen'] = {}) {
  // The token from the store loads the ads and deletes the account; authToken from the route is
  // just passed along to the seller screen.
  const { userId = '', token } = useAppSelector((state) => state.authReducer.authUserObject);
  const [liveAds, setLiveAds] = useState<SellerAdItem[]>([]);
  const [modalShown, setModalShown] = useState(false);
  const { isBusy, isInFront, run } = useChange('account deletion');
  const latest = useLatest();

  useFocusEffect(
    useCallback(() => {
      if (!token) return;
      // Asked again when the answer arrives, so a slow answer to an earlier focus does not
      // overwrite a newer list.
      const isCurrent = latest.begin();
      void getUserLiveAds(token).then((ads) => isCurrent() && setLiveAds(ads));
    }, [latest, token]),
  );

  /** Of several ads the seller chooses one in the list. */
  function removeCarAdPressed() {
    const [liveAd] = liveAds;
    if (liveAds.length > 1) {
      return NavigationService.push(appScreens.seller_ads_list, { screenName, originScreen });
    }
    // With a single ad there is nothing to choose, so its page opens directly with the ad as data.
    // The optional chain covers an empty list, for which the screen shows no button.
    NavigationService.push(appScreens.base_seller, {
      data: { token: authToken },
      carId: liveAd?.carId,
      sellerAdData: liveAd,
      screenName,
      originScreen,
      fromAdsListing: false,
      fromDeleteAccountScreen: true,
    });
  }

  async function deleteAccount() {
    const account = { userId, authToken: token };
    const { status } = await ApiService.sharedInstance.deleteUserAccount(account);
    // A refusal arrives as an ordinary response, so it is turned into an error here. The throw
    // also keeps the analytics event for accounts that were really deleted.
    if (status !== '200') throw new Error('The account was not deleted');
    AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.DELETE_USER_ACCOUNT);
  }

  async function forget() {
    // Taken before the await, because the user may move to another screen while the data is being
    // reset. If this screen was not in front, navigation is left alone and the toast alone brings
    // the news.
    const wasInFront = isInFront();
    await AuthenticationManager.sharedInstance.resetUserData();
    ApiService.sharedInstance.trackUserActions('', AppConstants.APP_OPEN);
    if (wasInFront) {
      NavigationService.popToTop();
      NavigationService.navigate(appScreens.home);
    }
    showSuccessToast({ message: translate('account_deleted_heading') });
  }

  function deleteAccountPressed() {
    // The dialog goes first, so that it does not lie over the spinner that isBusy turns on.
    setModalShown(false);
    run(() => leaveSession(deleteAccount, forget));
  }

  return {
    hasLiveAd: liveAds.length > 0,
    modalShown,
    setModalShown,
    isDeleting: isBusy,
    removeCarAdPressed,
    deleteAccountPressed,
  };
}
