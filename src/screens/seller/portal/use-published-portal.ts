/*
 * Turns the portal's taps into navigation, web visits, sharing and toasts. It builds on
 * usePortalAd, whose loaded ad and flags it passes on, and adds handlers for the screen and for
 * the section rows. A route can name one of those sections, which then opens by itself some time
 * after the ad has loaded. Handlers that wait for a refresh or a search raise isPreparing
 * meanwhile and check that the portal is still focused before they navigate, since the seller may
 * have left.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { animateNextLayout } from '@/components/motion';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { confirmCopy } from '@/components/toasts/confirm-copy';
import type { DropDownAlertHandle } from '@/components/toasts/drop-down-alert';
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { DETAIL_SOURCE_HASH } from '@/constants/detail-sources';
import { isKSA } from '@/constants/edition';
import { lookup } from '@/constants/lookup';
import { openShareFlow } from '@/helpers/device-actions';
import { showErrorAlert } from '@/helpers/error-alert';
import { isAutarkoAd } from '@/helpers/market/seller';
import { toBoolien } from '@/helpers/numbers';
import { useTimeout, useTimer } from '@/helpers/use-timeout';
import { WebLinking } from '@/helpers/web-linking';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import type { ShowToast } from '@/navigation/seller-params';
import { useCloseScreen } from '@/navigation/use-close-screen';
import type { Id } from '@/network/wire';
import { AlgoliaManager } from '@/search/algolia-manager';
import { refreshPublishedAd, reloadBuyersLists } from '@/store/actions/seller/published-car';
import { leaveSellerScreens } from '@/store/actions/seller/session';
import { useAppDispatch } from '@/store/hooks';
import { StateStore } from '@/store/state-store';
import { logFeatureAdTapped, logHassleFreeTapped } from './events';
import { awaitsCheck, isFeatured } from './rules';
import { usePortalAd } from './use-portal-ad';

/**
 * Derived from the hook's return value, so components that take parts of the portal follow a
 * change here.
 */
export type Portal = ReturnType<typeof usePublishedPortal>;

const SUB_SCREEN_DELAY_MS = 2000;
const ADS_LIST_DELAY_MS = 800;

/** Where the portal's controls lead. */
export function usePublishedPortal(props: ScreenProps<'base_seller'>) {
  const { navigation, route } = props;
  const { screenName = '', subScreenName = '', sellerAdData } = route.params ?? {};
  const dispatch = useAppDispatch();
  const [isSubScreenDue, setSubScreenDue] = useState(false);
  const { reload, fetchCarData, ...loaded } = usePortalAd(props, () => setSubScreenDue(true));
  const { ad, authToken } = loaded;
  const isAutarko = isAutarkoAd(ad);

  const [isPreparing, setPreparing] = useState(false);
  const toast = useRef<DropDownAlertHandle>(null);
  const inspectionSheet = useRef<BottomSheetHandle>(null);
  const isOnSellerWeb = useRef(false);
  const leaveTimer = useTimer();
  const closeScreen = useCloseScreen();

  const showToast: ShowToast = (message, color) => toast.current?.showAlert({ message, color });

  function navigateToAdsList() {
    // Focus is tested when the delay of 800 ms ends, not when it starts, so a portal covered by
    // then stays open.
    leaveTimer.start(() => navigation.isFocused() && closeScreen(), ADS_LIST_DELAY_MS);
  }

  async function createFeatureAd(isFromTap = false) {
    if (isFeatured(ad)) return;
    if (isFromTap) logFeatureAdTapped(ad);
    if (toBoolien(ad.showFeaturedAdScheduleInspectionSheet))
      return inspectionSheet.current?.openBottomSheet();

    // It may have been paid for on a page that was left before it said so.
    setPreparing(true);
    await dispatch(refreshPublishedAd());
    setPreparing(false);
    // ad still belongs to the render in which the tap came, so the refreshed record is read from
    // the store directly.
    const { postPublishingCarData } = StateStore.getState().postPublishing;
    if (!navigation.isFocused() || isFeatured(postPublishingCarData)) return;

    NavigationService.navigate(appScreens.featured_ad_webview, {
      carId: ad.carId ?? '',
      inspectionId: ad.inspectionId ?? '',
      onGoBack(result) {
        // Just a result of 1 reloads the ad and the buyers' lists; after another result the portal
        // stays as it was.
        if (result !== 1) return;
        fetchCarData();
        dispatch(reloadBuyersLists());
      },
    });
  }

  // The keys double as the names a route may give in subScreenName, so renaming one breaks routes
  // that use it.
  const sections = {
    performance: () => navigation.navigate(appScreens.ad_performance_component_screen, { isAutarko }),
    pricing: () =>
      navigation.navigate(appScreens.pricing_component_screen, { showBaseToast: showToast, isAutarko }),
    offers: () => navigation.navigate(appScreens.offers_component_screen),
    pricewatchers: () => navigation.navigate(appScreens.price_watchers_component_screen, { isAutarko }),
    availability: () => navigation.navigate(appScreens.test_drive_availability_screen, { showToast }),
    // Called without the tap mark, so an opening by route is not logged as a tap.
    featuredAd: () => createFeatureAd(),
  };

  function navigateToSubScreenIfDefined() {
    // Cleared first, so a portal that is covered now does not open the section later.
    setSubScreenDue(false);
    if (!navigation.isFocused() || NavigationService.isCovered()) return;
    lookup(sections)[subScreenName]?.();
  }
  useTimeout(navigateToSubScreenIfDefined, SUB_SCREEN_DELAY_MS, isSubScreenDue && subScreenName !== '');
  // Leaving the portal before the delay ends cancels the opening.
  useEffect(() => navigation.addListener('blur', () => setSubScreenDue(false)), [navigation]);

  function goToSellerWeb(inspectionId: Id | undefined, flow: string) {
    isOnSellerWeb.current = true;
    WebLinking.goToSellerWeb(authToken, inspectionId, flow);
  }
  // The site does not say what the seller has changed there.
  useFocusEffect(() => {
    // The flag limits the reload to returns from the site; it is lowered at once, so the next
    // focus does not repeat it.
    if (isOnSellerWeb.current) void reload();
    isOnSellerWeb.current = false;
  });

  const tellOfCheck = () => showToast(translate('ad_will_go_live_soon'));

  function shareAd() {
    if (awaitsCheck(ad, sellerAdData)) return tellOfCheck();
    void openShareFlow(ad.URL ?? '', true).then(confirmCopy);
  }

  async function navigateToDetailScreen() {
    setPreparing(true);
    // A failed search becomes undefined, which stays distinct from an empty result. Failure shows
    // an alert; no hit means either an ad still awaiting its check or one for which the seller
    // screens are left.
    const hits = await AlgoliaManager.sharedInstance
      .getListingObjectWithCarIds([String(ad.carId ?? 0)], 'SellerPortal', 'DETAIL_CAR')
      .catch(() => undefined);
    setPreparing(false);

    if (!navigation.isFocused()) return;
    // Must precede the destructuring below, which would throw on undefined.
    if (!hits) return showErrorAlert('car_details_validation_alert');
    const [data] = hits;
    if (!data && awaitsCheck(ad, sellerAdData)) return tellOfCheck();
    if (!data) return leaveSellerScreens();
    const params = { data, source: DETAIL_SOURCE_HASH.sellerPortal };
    NavigationService.navigate(appScreens.car_detail, params);
  }

  return {
    ...loaded,
    isAutarko,
    isPreparing,
    toast,
    inspectionSheet,
    showToast,
    sections,
    navigateToDetailScreen,
    onFeatureAdPressed: () => createFeatureAd(true),
    onShareAdPressed: shareAd,

    onEditCarPressed() {
      // A link brings no entry of the ads list.
      const inspectionId = sellerAdData?.inspectionId ?? ad.inspectionId;
      // Seller-managed ads are edited on the site, the others on a screen in the app that gets
      // navigateToAdsList to close the portal afterwards.
      if (isAutarko) goToSellerWeb(inspectionId, 'not-resume_ad_creation');
      else navigation.navigate(appScreens.edit_car_component_screen, { navigateToAdsList, showToast });
    },

    onHassleFreePressed() {
      logHassleFreeTapped(ad);
      // 'hassle' takes the place where editing passes an inspection id.
      goToSellerWeb('hassle', 'resume_ad_creation');
    },

    onRemoved() {
      // This edition skips the questionnaire and goes straight back.
      if (isKSA()) return navigation.goBack();
      animateNextLayout();
      const params = { navigateToAdsList, screenName, isAutarko };
      navigation.navigate(appScreens.remove_questionaire_screen, params);
    },

    postAnotherAd() {
      if (isKSA()) return WebLinking.goToSellerWeb();
      const sellPage = screenName === 'more' ? appScreens.sell1 : appScreens.sell_bottom;
      NavigationService.navigate(sellPage, { screenName: appScreens.base_seller });
    },
  };
}
