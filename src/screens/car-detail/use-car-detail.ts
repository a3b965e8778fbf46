/*
 * Runs the car page: it loads the car, keeps handles to the page's sheets and dialog, and builds
 * the actions that the page's parts call. The actions are created once and read the car through a
 * ref that is renewed after each drawing, so they can be passed around freely without growing
 * stale. Changes flow the other way through the load's own functions, which lead to a new page and
 * a new drawing.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { useLateTexts } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { DETAIL_SOURCE_HASH as sources } from '@/constants/detail-sources';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import { useInFront } from '@/navigation/use-in-front';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import { connectivity } from '@/platform/device/connectivity';
import { storage } from '@/platform/device/storage';
import type { RateAppDialogHandle } from '@/prompts/rating/rate-app-dialog';
import { createCarInfoObject } from '@/search/car/car-info-object';
import { tellRecordLoaded } from '@/search/car/loaded-records';
import type { ListingHit } from '@/search/listing-hit';
import { hasDealsOf, refreshOwnDeals } from '@/store/action-creators';
import { makeFavorite } from '@/store/buyer-actions/interest';
import { StateStore } from '@/store/state-store';
import { createBuyerActions } from './actions/buyer-actions';
import { callSeller, logCallEvent, writeOnWhatsApp } from './actions/contact';
import { logHomeDeliveryInquired, logSectionEvent, trackAnalyticsEventOnBottomButton } from './events';
import type { ScrollingPageHandle } from './layout/scrolling-page';
import { toCarPage, toHitInPlace } from './loading/car-load';
import { GONE, loadRecord } from './loading/load-record';
import { useCarLoad } from './loading/use-car-load';
import { fetchOwnDeals } from './loading/use-own-deals';
import type { CarDetailParams } from './params';
import { initializeData } from './rules';

/** The page's state as of this drawing, and its actions, which stay the same for as long as it is open. */
export type PageProps = Pick<ReturnType<typeof useCarDetail>, 'page' | 'actions'>;

/** Lets the pre-approval screen close first. */
const FINANCE_SHEET_DELAY_MS = 1000;

export function useCarDetail(navigation: ScreenProps<'car_detail'>['navigation'], params: CarDetailParams) {
  const { source = sources.deepLink } = params;
  // A car that comes by link ids is marked as such; without a source of its own it also counts as
  // opened from a deep link.
  const [load, { onReload, showCar, markReserved, renewRecord }] = useCarLoad({
    hit: initializeData(params),
    source,
    visitCount: 0,
    isDeepLinked: Boolean(params.ids),
  });
  const [isCallPressed, setCallPressed] = useState(false);
  // These handles are empty until their components are mounted, which is why the actions call them
  // with a question mark: too early a call does nothing.
  const scrollingPage = useRef<ScrollingPageHandle>(null);
  const actionSheet = useRef<BottomSheetHandle>(null);
  const homeDeliverySheet = useRef<BottomSheetHandle>(null);
  const rateAppDialog = useRef<RateAppDialogHandle>(null);
  const after = useTimers();

  // The summary is worded here, and the record may bring texts of its own.
  useLateTexts();
  const page = toCarPage(load);
  const current = useRef(page);
  // Runs after every drawing, and as a layout effect comes before ordinary effects, so an action
  // called from one of those finds the new page. Without it the actions would go on using the car
  // of the first drawing.
  useLayoutEffect(() => {
    current.current = page;
  });

  // The initializer runs for the first drawing only. Anything that changes must therefore be read
  // through getPage or a handle; the params, source and navigation used directly in here stay
  // those of that first drawing.
  const [actions] = useState(() => {
    const getPage = () => current.current;
    const openActionSheet = () => actionSheet.current?.openBottomSheet();
    const onSimilarCarSelect = (car: SimilarCarEntry) =>
      showCar(toHitInPlace(car), sources.detailSimilarMakeModel);

    function refresh(isPulled = false) {
      onReload(isPulled);
      StateStore.dispatch(refreshOwnDeals(getPage().algoliaData.inspectionID));
    }

    // Fetches the record again and replaces it only when something the forms depend on has
    // changed. It gives up quietly if no record is there yet, the device is offline, nothing comes
    // back or the car is gone, so what is on show stays.
    async function checkRecord() {
      const { algoliaData, carDetailData } = getPage();
      if (!carDetailData || !(await connectivity.isConnected())) return;
      const record = await loadRecord(algoliaData);
      if (!record || record === GONE || termsOf(record) === termsOf(carDetailData)) return;
      renewRecord(record);
      tellRecordLoaded(record);
    }

    const buyerActions = createBuyerActions({
      getPage,
      navigation,
      after,
      markReserved() {
        // The page is marked first; the record passed on is a copy with the two reservation fields
        // set, so the one held by the page is not altered.
        markReserved();
        const { carDetailData: record } = getPage();
        // The form over this page asks for no second deposit.
        if (record) tellRecordLoaded({ ...record, car: { ...record.car, reserve_car: 0, is_reserved: 1 } });
      },
      checkRecord,
      onSimilarCarSelect,
      onRefused: refresh,
      source,
      eventID: params.eventID ?? '',
      scrollToInspectionReport: () => scrollingPage.current?.scrollToInspectionReport(),
      tryToShowRateAppPopup: () => void rateAppDialog.current?.openIfTestDriveClauseMeet(),
      // The car is made a favourite in any case, but by now the page may show another one, and
      // then there is nothing here to refresh.
      onOfferMade(car) {
        makeFavorite(car.carID, car);
        if (getPage().algoliaData.carID !== car.carID) return;
        // Where another page has put its own there, this one asks again at its return.
        if (hasDealsOf(StateStore.getState(), car.inspectionID)) void fetchOwnDeals(getPage());
        onReload();
      },
    });

    // The entries after the spread replace a buyer action of the same name, so the order matters.
    return {
      ...buyerActions,
      onPullDown: () => refresh(true),
      onRefused: refresh,
      checkRecord,
      onSimilarCarSelect,
      onRecommendedCarSelect: (car: ListingHit) => showCar(car, sources.detailRecommended),
      goBack: () => navigation.goBack(),
      scrollToOtherCars: () => scrollingPage.current?.scrollToOtherCars(),
      logCallEvent: () => logCallEvent(getPage()),
      logSectionEvent: (section: string) => logSectionEvent(getPage(), section),
      onWhatsappPressed: () => writeOnWhatsApp(getPage()),

      onCallMePressed() {
        setCallPressed(true);
        callSeller(getPage());
      },

      // Passes true to the logging, unlike the chat button, which shares the same event function.
      onImInterestedPressed() {
        trackAnalyticsEventOnBottomButton(getPage(), true);
        openActionSheet();
      },

      // Takes the same way as the question entry of the action sheet, without opening the sheet.
      onChatPressed() {
        trackAnalyticsEventOnBottomButton(getPage());
        buyerActions.onClickBottomSheetItems('AskAQuestion');
      },

      // The user may have moved on during the delay, so the sheet opens only if this page is still
      // in focus and nothing covers it.
      onClickBuyCarOnFinance: () =>
        after(FINANCE_SHEET_DELAY_MS, () => {
          if (navigation.isFocused() && !NavigationService.isCovered()) openActionSheet();
        }),

      onHomeDeliveryPromptPress() {
        logHomeDeliveryInquired();
        homeDeliverySheet.current?.openBottomSheet();
      },

      // The refresh callback is optional. The stored mark is written whether there is one or not,
      // and nobody waits for the writing.
      refreshListing() {
        params.refresh?.();
        void storage.set(AppConstants.isFavouriteRefresh, '1');
      },

      // From the seller portal this is just a step back. From elsewhere the stack is first emptied
      // down to its root, so the car's page does not stay beneath the list.
      onBrowseMoreCarsPressed() {
        if (getPage().source === sources.sellerPortal) return navigation.goBack();
        navigation.popToTop();
        NavigationService.navigate(appScreens.filter_label_4);
      },
    };
  });

  useInFront(actions.checkRecord);

  return {
    page,
    actions,
    isCallPressed,
    refs: { scrollingPage, actionSheet, homeDeliverySheet, rateAppDialog },
  };
}

/** What the page's forms go by. */
const termsOf = (record: CarDetailResponse) =>
  JSON.stringify([createCarInfoObject(record), record.car?.location]);

/**
 * Delayed actions that end with the page: every timer is kept in one set, and unmounting clears
 * them all. Timers that have already run stay in the set, since clearing them again has no effect.
 */
function useTimers() {
  // The set is made once and shared by the functions returned at each drawing, so the one the
  // actions took at the start still adds to the set that is cleared.
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  return (delayMs: number, action: () => void) => void timers.add(setTimeout(action, delayMs));
}
