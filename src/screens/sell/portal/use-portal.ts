/*
 * Runs the portal of an ad that is still being created: it loads the ad for the route's car,
 * refreshes it on focus and decides when the screen must be left. The ad itself lives in the
 * store, shared with other portals, so the hook compares car ids before it trusts what is there.
 * Opening requests the ad, focus brings it up to date and checks the session, and a failed or
 * unsuitable load leads back to the ads list.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { showLoadFailureToast } from '@/components/toasts/failure-toast';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import type { ScreenProps } from '@/navigation/route-params';
import { NONE, storage } from '@/platform/device/storage';
import { fetchPrepublishingCarData, resetPrepublishingCarData } from '@/store/actions/seller/pre-publishing';
import { setPortalType } from '@/store/actions/seller/sell';
import { logOut, signOutSeller } from '@/store/actions/seller/session';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useDraft } from '../use-draft';

/** Loads the ad, and gives way to another screen when it is not one under creation. */
export function usePortal({ route, navigation }: ScreenProps<'base_pre_publish_portal_screen'>) {
  const { data, screenName = '', originScreen = '' } = route.params ?? {};
  // A missing or non-numeric id becomes 0, since NaN would never equal itself in the comparisons
  // below.
  const carId = Number(route.params?.carId) || 0;
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const draft = useDraft(data && 'token' in data && data.token ? String(data.token) : undefined);
  const { isLoading: isSliceLoading, isApiError } = useAppSelector((state) => state.prePublishing);
  // Until this portal has asked, the store holds what an earlier one left there.
  const [askedFor, setAskedFor] = useState<number>();
  // When the route moves from car 7 to car 8, askedFor is still 7 in that render, so it counts as
  // loading before the effect has even run.
  const isLoading = isSliceLoading || askedFor !== carId;
  const isAnotherAd = !isLoading && !isApiError && draft.carId !== carId;

  function refreshDetails() {
    // The reset precedes the request, so that the former ad does not linger while the new one is
    // on its way.
    dispatch(resetPrepublishingCarData());
    setAskedFor(carId);
    void dispatch(
      fetchPrepublishingCarData(
        draft.authToken,
        carId,
        signOutSeller,
        originScreen,
        screenName,
        undefined,
        logOut,
      ),
    );
  }

  async function checkSession() {
    const [token, isUnderCreation] = await Promise.all([
      storage.get(AppConstants.kUserDefaultsToken),
      storage.get(AppConstants.IS_PREPUBLISH_PORTAL_LOGIN),
    ]);
    // The user may have moved on while storage was read; replacing the screen then would disturb
    // another one.
    if (!navigation.isFocused()) return;
    if (token === NONE) return signOutSeller();
    // With the flag present the ad is still under creation and the portal stays; without it the
    // seller screen takes this one's place, so that back does not return here.
    if (isUnderCreation !== NONE) return;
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
    dispatch(setPortalType('pre'));
    // On the first open isLoading is still true in this render, so neither branch runs and the
    // request from onOpen is not doubled.
    if (isAnotherAd) refreshDetails();
    else if (!isLoading && !isApiError) draft.reload();
    void checkSession();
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
  // Another tab's ad is no reason to leave, as focus reloads this one. The effect depends on this
  // boolean alone, so it leaves once each time the value turns true.
  const mustLeave = isFocused && !isLoading && !isAnotherAd && (isApiError || !draft.ad.prePublishing);
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);

  return { draft, isLoading: isLoading || isAnotherAd, isApiError, isFocused, refreshDetails };
}
