import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { showLoadFailureToast } from '@/components/toasts/failure-toast';
import { showSuccessToast } from '@/components/toasts/toasts';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { logData } from '@/helpers/debug-helpers';
import type { ScreenProps } from '@/navigation/route-params';
import { NONE, storage } from '@/platform/device/storage';
import { fetchPrepublishingCarData, resetPrepublishingCarData } from '@/store/actions/seller/pre-publishing';
import { setPortalType } from '@/store/actions/seller/sell';
import { leaveIfLoggedOut } from '@/store/actions/seller/session';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useChange } from '@/widgets/change/use-change';
import { publishingOf } from '../published';
import { useDraft } from '../use-draft';

/** Loads the ad, and gives way to another screen when it is not one under creation. */
export function useDraftPortal({ route, navigation }: ScreenProps<'base_pre_publish_portal_screen'>) {
  const { screenName = '', originScreen = '' } = route.params ?? {};
  const carId = Number(route.params?.carId) || 0;
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const draft = useDraft();
  const { isLoading: isSliceLoading, isApiError } = useAppSelector((state) => state.prePublishing);
  // Until this portal has asked, the store holds what an earlier one left there.
  const [asked, setAsked] = useState<{ carId: number; authToken: string }>();
  const isLoading = isSliceLoading || asked?.carId !== carId;
  // A load that ended with its session is repeated after the next sign-in.
  const isSessionOver = isApiError && asked?.authToken !== draft.authToken;
  const isAnotherAd = !isLoading && !isApiError && draft.carId !== carId;

  function refreshDetails() {
    dispatch(resetPrepublishingCarData());
    setAsked({ carId, authToken: draft.authToken });
    void dispatch(fetchPrepublishingCarData(draft.authToken, carId, originScreen, screenName));
  }

  // It was published after its seller had left the review.
  useChange(publishingOf(carId), {
    staysOpen: true,
    onDone(message) {
      showSuccessToast({ message, leftBorderColor: AppTheme.colors.green });
      void giveWayToPublishedAd();
    },
  });

  async function giveWayToPublishedAd() {
    const isUnderCreation = (await storage.get(AppConstants.IS_PREPUBLISH_PORTAL_LOGIN)) !== NONE;
    const lastOpened = await storage.get(AppConstants.LAST_OPENED_CAR_INFO);
    // The one that has gone live, or was opened since, may be another.
    const isAnother = lastOpened !== NONE && !lastOpened.startsWith(`${carId},`);
    if (isUnderCreation || isAnother || !navigation.isFocused()) return;
    navigation.replace(appScreens.base_seller, {
      data: { token: draft.authToken },
      carId,
      screenName,
      originScreen,
    });
  }

  const onOpen = useEffectEvent(() => {
    dispatch(setPortalType('pre'));
    refreshDetails();
  });
  useEffect(() => onOpen(), [carId]);

  // Meanwhile a step may have been completed, or another tab may have shown another ad.
  const onFocus = useEffectEvent(() => {
    if (leaveIfLoggedOut()) return;
    dispatch(setPortalType('pre'));
    if (isAnotherAd || isSessionOver) refreshDetails();
    else if (!isLoading && !isApiError) draft.reload();
    void giveWayToPublishedAd();
  });
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);

  const leave = useEffectEvent(() => {
    storage
      .remove(AppConstants.LAST_OPENED_CAR_INFO)
      .catch((error) => logData('Could not forget the ad', error));
    navigation.popTo(appScreens.seller_ads_list, { screenName, originScreen });
    if (isApiError) void showLoadFailureToast();
  });
  const mustLeave =
    isFocused && !isLoading && !isAnotherAd && !isSessionOver && (isApiError || !draft.ad.prePublishing);
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);

  return { draft, isLoading: isLoading || isAnotherAd, isApiError, isFocused };
}
