/*
 * Brings the ad for a portal into the store on focus and reports how that went. Focus starts a
 * load when this portal has no ad of its own; the load resets the store, waits briefly, fetches,
 * and on success asks for offers and calls onLoaded. The loaded state ties a result to the
 * parameters and session that asked for it, and isLoading, hasAd and the decision to leave build
 * on it. A portal that already has its ad gets a refresh instead of a full load.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { showLoadFailureToast } from '@/components/toasts/failure-toast';
import { AppConstants } from '@/constants/app-constants';
import { useTimer } from '@/helpers/use-timeout';
import type { ScreenProps } from '@/navigation/route-params';
import { useInFront } from '@/navigation/use-in-front';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import type { Id } from '@/network/wire';
import { NONE, storage } from '@/platform/device/storage';
import { fetchRecentTransactions } from '@/store/actions/explore';
import { fetchAdOffers, refreshAdOffers } from '@/store/actions/seller/ad-offers';
import {
  fetchPostPublishingCarData,
  refreshPublishedAd,
  resetPostPublishingCarData,
} from '@/store/actions/seller/published-car';
import { setPortalType } from '@/store/actions/seller/sell';
import { leaveIfLoggedOut } from '@/store/actions/seller/session';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { usePublishedAd } from '@/store/use-published-ad';
import { logAdViewed, logPortalFocused, logPortalOpened } from './events';
import type { PortalParams } from './params';

const FETCH_DELAY_MS = 50;
/**
 * One shared object, because params are compared by identity below. A new {} at each render would
 * make the loaded ad look foreign and run the focus effect again.
 */
const NO_PARAMS: PortalParams = {};

/** Loads the portal's ad into the store, and leaves the portal when there is none to show. */
export function usePortalAd({ navigation, route }: ScreenProps<'base_seller'>, onLoaded: () => void) {
  const params = route.params ?? NO_PARAMS;
  const { carId, screenName = '', originScreen = '' } = params;
  const dispatch = useAppDispatch();
  const { ad, authToken, isError, isLoading: isStoreLoading, reload } = usePublishedAd();
  const portalType = useAppSelector((state) => state.portalType.type);
  const isFocused = useIsFocused();
  const timer = useTimer();

  // The store holds one ad, and a portal in another tab may have put its own there.
  const [loaded, setLoaded] = useState<{ params: PortalParams; authToken: string; carId?: Id }>();
  // A failed load has no car id to compare, so matching parameters are enough for it.
  const isOwn = loaded?.params === params && (isError || loaded.carId === ad.carId);
  const isLoading = isStoreLoading || !isOwn;

  // For the pricing screen.
  const fetchSoldCars = (car_id: Id) =>
    void dispatch(fetchRecentTransactions({ screen: 'seller_portal', car_id }));

  function onSuccess(record: SellerPortalData) {
    setLoaded({ params, authToken, carId: record.carId });
    void storage.set(AppConstants.IS_DEEPLINK_LOGIN, NONE);
    // A record without details counts as loaded but brings no offers and no onLoaded call.
    if (!record.adDetailsData) return;
    void dispatch(fetchAdOffers(record.inspectionId));
    // With a carId in the parameters, onFocus has already asked for these.
    if (!carId) fetchSoldCars(record.carId);
    onLoaded();
  }

  function fetchCarData() {
    const token = params.data?.token || authToken;
    // Without a carId in the parameters a repeat asks for the car loaded last, and the first load
    // sends 0.
    const id = carId || loaded?.carId || 0;
    dispatch(resetPostPublishingCarData());
    setLoaded({ params, authToken });
    timer.start(() => {
      void dispatch(fetchPostPublishingCarData(token, id, false, originScreen, screenName, onSuccess));
    }, FETCH_DELAY_MS);
  }

  // An effect event sees the latest state without being a dependency, so a finished load does not
  // run it again.
  const onFocus = useEffectEvent(() => {
    if (screenName !== 'more') logPortalFocused();
    if (!portalType || portalType === 'pre') dispatch(setPortalType('published'));
    if (leaveIfLoggedOut()) return;
    if (!isLoading && !isError) return;
    fetchCarData();
    if (carId) fetchSoldCars(carId);
  });
  useEffect(logPortalOpened, []);
  // New parameters: a link has named another car to the open portal.
  useFocusEffect(useCallback(() => onFocus(), [params]));
  useInFront(() => {
    if (isLoading || isError) return;
    void dispatch(refreshPublishedAd());
    void dispatch(refreshAdOffers());
  });

  const hasAd = !isLoading && !isError && !!ad.cars?.length;
  const hasReportedView = useRef(false);
  useEffect(() => {
    if (!hasAd || hasReportedView.current) return;
    hasReportedView.current = true;
    logAdViewed(ad);
  }, [hasAd, ad]);

  // A load that ended with its session is repeated after the next sign-in.
  const isSessionOver = isError && loaded?.authToken !== authToken;
  // An empty list gets its own text; a missing list leaves the text undefined.
  const failureText = ad.cars?.length === 0 ? 'ad_no_longer_online' : undefined;
  const mustLeave = isFocused && !isLoading && !hasAd && !isSessionOver;
  // The effect runs again when its values change, and a second goBack would close the screen
  // beneath as well.
  const hasLeft = useRef(false);
  useEffect(() => {
    if (!mustLeave || hasLeft.current) return;
    hasLeft.current = true;
    void storage.remove(AppConstants.LAST_OPENED_CAR_INFO);
    if (navigation.canGoBack()) navigation.goBack();
    if (isError) void showLoadFailureToast(failureText);
  }, [mustLeave, isError, failureText, navigation]);

  return { ad, authToken, isLoading, isError, hasAd, fetchCarData, reload };
}
