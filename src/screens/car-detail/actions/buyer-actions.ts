/*
 * Builds the handlers that take a buyer from a car's page to the test drive, question, offer,
 * reservation and price tracking screens. A press reads the page's state through the host, gathers
 * it into route params and navigates. The params carry callbacks, so a screen opened here can
 * start another of these actions, as the inquiry screen can start an offer or a test drive. Two
 * lookup tables turn the slug of a bottom sheet row, or the sub screen name of a link, into its
 * handler.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import type { BuyerAction } from '@/constants/static-texts';
import { logErrorOnBugsnag } from '@/helpers/debug-helpers';
import { toBoolien } from '@/helpers/numbers';
import type { ScreenProps } from '@/navigation/route-params';
import { storage } from '@/platform/device/storage';
import { incrementTestDrive } from '@/prompts/rating/rating-counters';
import type {
  CarPageCallbacks,
  OfferParams,
  QuestionParams,
  TestDriveExtras,
  TestDriveParams,
} from '@/search/car/buyer-action-params';
import type { KnownCar } from '@/search/car/known-car';
import { isDealerListing } from '@/search/car/record-rules';
import { getTestDriveData } from '@/search/car/test-drive-data';
import { isDealerCar } from '@/search/listing-hit';
import {
  trackAnalyticsEventOnQuestion,
  trackAnalyticsEventOnReserve,
  trackAnalyticsEventOnTestDrive,
} from '../events';
import type { CarPage } from '../loading/car-load';
import { getOwnOffer } from '../loading/use-own-deals';
import { getImagesServerName } from '../photos/rules';
import { logCallEvent } from './contact';

/** What the actions need of the page. They outlive a drawing, so they ask for its state each time. */
export type ActionHost = Pick<
  CarPageCallbacks,
  'onSimilarCarSelect' | 'onRefused' | 'checkRecord' | 'scrollToInspectionReport' | 'tryToShowRateAppPopup'
> & {
  /** By then the page may show another car. */
  onOfferMade(car: KnownCar): void;
  getPage(): CarPage;
  navigation: ScreenProps<'car_detail'>['navigation'];
  /** With which the page was opened, whatever it shows by now. */
  source: string;
  eventID: string;
  markReserved(): void;
  /** A timer that ends with the page. */
  after(delayMs: number, action: () => void): void;
};

/** Lets the screen that asks for the test drive close first. */
const TEST_DRIVE_DELAY_MS = 300;

/**
 * Sent as bookingData only on the way to book_test_drive; the other test drive screen gets none.
 */
const SIMPLIFIED_BOOKING = {
  booking_time: '',
  booking_date: '',
  area: '',
  type: 'test_drive',
  simplified_test_drive: 1,
} as const;

/**
 * Looked up at each call, so a press goes by the config held at that moment and not at module
 * load.
 */
const config = () => FirebaseManager.sharedInstance.remoteConfig;

/** The ways from a car's page to the screens of the buyer's actions. */
export function createBuyerActions(host: ActionHost) {
  // Taken from the host once and fixed for the returned actions; getPage is then called anew for
  // the current car.
  const { getPage, navigation, source, eventID, onSimilarCarSelect, onOfferMade, onRefused } = host;

  const getOrigin = () => ({ algoliaData: getPage().algoliaData, source, eventID });

  function getSharedParams() {
    return {
      ...getOrigin(),
      callingScreen: 'detail' as const,
      textGenerator: getPage().textGenerator,
      // Asks for the page when the call is made, not when the screen was opened, so the event goes
      // to the car shown by then. The inner name is the imported function, not this property.
      logCallEvent: () => logCallEvent(getPage()),
      onSimilarCarSelect,
      onRefused,
    };
  }

  function onTestDriveBtnPressed(extras?: TestDriveExtras) {
    const { algoliaData, carDetailData } = getPage();
    const car = getTestDriveData(algoliaData, carDetailData);
    // Without a loaded record only this event is skipped: the rating counter still goes up and the
    // screen still opens.
    if (carDetailData) trackAnalyticsEventOnTestDrive(`${car.displayMake} ${car.displayModel}`);
    incrementTestDrive();

    // In data the later spreads win: the test drive fields replace those of the record, and the
    // caller's extras replace both.
    const params: TestDriveParams = {
      ...getSharedParams(),
      data: { ...carDetailData, ...car, ...extras },
      inspectionId: car.inspectionID,
      monthlyPrice: algoliaData.monthly_price,
      checkRecord: host.checkRecord,
    };
    if (toBoolien(config().simplified_test_drive)) {
      navigation.navigate(appScreens.book_test_drive, { ...params, bookingData: SIMPLIFIED_BOOKING });
    } else {
      navigation.navigate(appScreens.test_drive_free_screen, params);
    }
  }

  function performTestDriveBtnPressedWithDelay(extras?: TestDriveExtras) {
    // The page is read when the timer fires, so the test drive is for the car shown after the 300
    // ms, not at the press.
    host.after(TEST_DRIVE_DELAY_MS, () => onTestDriveBtnPressed(extras));
  }

  function onBuyerInquiryPressed() {
    const { algoliaData, carDetailData, summary } = getPage();
    const car = carDetailData?.car;
    // A dealer according to either the hit or the record counts as one. Without a record the call
    // number and the call button flag both fall back to 0.
    const params: QuestionParams = {
      ...getSharedParams(),
      data: {
        ...carDetailData,
        ...getTestDriveData(algoliaData, carDetailData),
        url: car?.info?.url,
        isDealerListing: isDealerCar(algoliaData) || isDealerListing(carDetailData),
        callNumber: car?.callNumber || 0,
        isSingleBtnShown: true,
        imagesServerName: getImagesServerName(),
        showCallNowBtn: carDetailData?.showCallButton ?? 0,
      },
      localData: summary,
      whatsAppInfo: { message: car?.whatsapp_message_v2, number: car?.whatsapp_number_v2 },
      // Bound to the hit read at the press, so the offer is reported for this car even if the page
      // has moved on to another.
      onOfferMade: () => onOfferMade(algoliaData),
      scrollToInspectionReport: host.scrollToInspectionReport,
      tryToShowRateAppPopup: host.tryToShowRateAppPopup,
      performTestDriveBtnPressedWithDelay,
      makeOfferNavigationCall,
    };

    trackAnalyticsEventOnQuestion(getPage().source, eventID);
    if (car?.is_car_gpt_allowed) {
      const onPressReserveCar = () => _onPressReserveCar('cargpt_reserve_car');
      navigation.navigate(appScreens.car_gpt_inquiry, { ...params, onPressReserveCar });
    } else {
      navigation.navigate(appScreens.buyer_inquiry, params);
    }
  }

  // An origin given by the caller overrides that of the page. With only a source given, the
  // eventID of the opening stays.
  function makeOfferNavigationCall(origin?: { source: string; eventID?: string }) {
    const page = getPage();
    const params: OfferParams = {
      ...getOrigin(),
      ...origin,
      data: page.summary,
      userFeedbackSelectedData: getOwnOffer(page),
      monthlyPrice: page.algoliaData.monthly_price,
      onOfferMade: () => onOfferMade(page.algoliaData),
      onRefused,
      checkRecord: host.checkRecord,
      // The wrapper drops whatever the screen passes, which would otherwise be taken as extras.
      testDrivePressed: () => onTestDriveBtnPressed(),
      onPressReserveCar: () => _onPressReserveCar('offer_reserve_car'),
    };
    // Not awaited, so the offer screen opens without waiting for the write.
    void storage.set(AppConstants.makeAnOfferViewed, '1');
    navigation.navigate(appScreens.make_an_offer, params);
  }

  function _onPressReserveCar(type = '') {
    trackAnalyticsEventOnReserve();
    const url = getPage().carDetailData?.car?.info?.url;
    // The checkout address is built on the record's url, so without one the error is logged and no
    // screen opens.
    if (!url) return logErrorOnBugsnag('A car without its record cannot be reserved', 'MANUAL_ERROR_LOG');

    navigation.navigate(appScreens.web_view_component, {
      uri: `${url}/checkout?show_call_button=false`,
      title: 'reserve_car_button',
      isJavaScriptEnabled: true,
      type,
      headerRight: false,
      onSuccess: host.markReserved,
      onClosed: host.checkRecord,
    });
  }

  function navigateToTrackPriceScreen() {
    const { summary, algoliaData } = getPage();
    navigation.navigate(appScreens.price_drop_screen, { data: summary, algoliaData, onRefused });
  }

  // Typed by slug, so a new kind of buyer action does not compile until it has a handler here.
  const optionActions: Record<BuyerAction['slug'], () => void> = {
    AskAQuestion: onBuyerInquiryPressed,
    MakeAnOffer: () => makeOfferNavigationCall(),
    test_drive: onTestDriveBtnPressed,
    ReserveCar: _onPressReserveCar,
  };

  const linkActions = new Map<string, () => void>([
    ['make-offer', () => makeOfferNavigationCall()],
    ['test-drive', onTestDriveBtnPressed],
    ['track-price', navigateToTrackPriceScreen],
    ['reserve', _onPressReserveCar],
    ['ask', onBuyerInquiryPressed],
  ]);

  return {
    makeOfferNavigationCall,
    performTestDriveBtnPressedWithDelay,
    onClickBottomSheetItems: (slug: BuyerAction['slug']) => optionActions[slug](),
    // A name that is not in the map does nothing, so a link with an unknown sub screen just leaves
    // the page open.
    handleSubScreenNavigation: (subScreen: string) => linkActions.get(subScreen)?.(),
  };
}
