/*
 * Reports what happens on the car page to Firebase, Facebook, MoEngage and the conversion service,
 * and a view of the record to the app's own server too. Most Firebase events share a description
 * of how the buyer got here: the source, the payment mode and the search filters. The MoEngage
 * events rely on attributes held by a shared manager. These are extended when the engagement view
 * is logged and read again by the button, question and reserve events, so what those report
 * depends on what the manager holds by then.
 */
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { CapiManager } from '@/analytics/capi-manager';
import { CarInfoManager } from '@/analytics/car-info-manager';
import {
  createFBAppEventsParameters,
  createFBAppEventsParametersForListing,
  createFiltersParameterForAlgolia,
  getEventCarParameters,
} from '@/analytics/event-parameters';
import { trackInterestedBuyer } from '@/analytics/interested-buyer';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { isKSA } from '@/constants/edition';
import { toBoolien } from '@/helpers/numbers';
import { ApiService } from '@/network/api-service';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { SimilarCarEntry } from '@/network/operations/car-extras';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { KnownCar } from '@/search/car/known-car';
import type { ListingHit } from '@/search/listing-hit';
import type { CarPage } from './loading/car-load';

/**
 * The managers are fetched at each use, so importing this module does not create them.
 */
const analytics = () => AnalyticsManager.sharedInstance;
const engagement = () => MoEngageManager.sharedInstance;
const carAttributes = () => CarInfoManager.sharedInstance.getCarInfo();

/** The page has one button, and that is no call button. */
const NO_CALL_BUTTON = { show_call: 'No' };

/**
 * The car's parameters are spread last and win over a field of the same name before them.
 */
export function getFirebaseEventsParams(car: KnownCar, source: string) {
  return { ...describeWayHere(source), carID: car.carID, ...getEventCarParameters(car) };
}

/**
 * Needs only the hit, so it can run before the record has loaded.
 */
export function logEvents(car: KnownCar, source: string) {
  analytics().logFirebaseEvent(Events.CAR_DETAIL_SCREEN_VIEW_EVENT, getFirebaseEventsParams(car, source));
  void CapiManager.trackEvent(Events.CAR_DETAIL_SCREEN_VIEW_EVENT, { inspectionId: car.inspectionID });
  analytics().logFirebaseEvent(Events.CAR_ITEM_VIEWED_EVENT, { item_id: car.inspectionID });
}

/** A view counts once the record is there, and again after each refresh. */
export function logRecordShown(car: KnownCar, source: string, record: CarDetailResponse) {
  ApiService.sharedInstance.viewDetailPageApiCall(car.carID, car.inspectionID);
  analytics().logFBEvent('fb_mobile_content_view', true, createFBAppEventsParametersForListing(car));
  // The report event is sent only in KSA and only when the record has the report enabled.
  if (isKSA() && toBoolien(record.car?.mojaz?.enable))
    logMojazEvent(Events.MOJAZ_REPORT_VISIBLE, car, source);
  void trackInterestedBuyer(record, source);
}

export type OtherCars = { recommendedCars: ListingHit[]; similarCars: SimilarCarEntry[] };

export function logEngagementView(otherCars: OtherCars) {
  // Adds the other cars to the shared attributes and returns the result, so the event and the user
  // properties below are drawn from one object.
  const attributes = CarInfoManager.sharedInstance.setAdditionalCarInfo(otherCars);
  const { id, image, Car_Make, Car_Model, Car_Year, Car_Body_Type, item_city, web_url } = attributes;
  const { recommended_car, similar_car, similar_cars } = attributes;

  engagement().trackEvent(MoEngageEventNames.MoE_CAR_DETAIL_SCREEN_VIEWED, attributes);
  // The last viewed car is a bare list without names, so its values are told apart by position
  // alone; a new one belongs at the end.
  engagement().setCustomUserProperties({
    last_viewed_car: [id, image, Car_Make, Car_Model, Car_Year, Car_Body_Type, item_city, web_url],
    recommended_car,
    similar_car,
    similar_cars,
  });
}

/**
 * The last parameter has a capital because its name is also the key in the event.
 */
export function logSectionEvent({ algoliaData, source }: CarPage, Section: string) {
  const { make, model, carID, bodyType, inspectionID } = algoliaData;
  // Picks five fields, so the rest of the hit stays out of the event.
  const car = { make, model, carID, bodyType, inspectionID };
  analytics().logFirebaseEvent(Events.CAR_DETAIL_SECTION_CLICKED, {
    ...describeWayHere(source),
    ...car,
    Section,
  });
}

export function logMojazReportClicked({ algoliaData, source }: CarPage) {
  logMojazEvent(Events.MOJAZ_REPORT_CLICKED, algoliaData, source);
}

export function logHomeDeliveryInquired() {
  analytics().logFirebaseEvent(Events.HOME_DELIVERY_INQUIRED);
}

/** `isMultiChoice` is the button that opens the action sheet. */
export function trackAnalyticsEventOnBottomButton(page: CarPage, isMultiChoice = false) {
  const { algoliaData, carDetailData, source } = page;
  const attributes = carAttributes();

  analytics().logFirebaseEvent(Events.DETAIL_CTA_TAPPED, attributes);
  // The lead event is built from the record, so it is skipped until that has loaded; the other
  // events go out regardless.
  if (carDetailData) {
    const car = createFBAppEventsParameters(carDetailData, false, algoliaData.inspectionID ?? 0);
    analytics().logFBEvent('fb_mobile_lead', false, car);
  }
  engagement().trackEvent(Events.DETAIL_CTA_TAPPED, attributes);
  void CapiManager.trackEvent(Events.DETAIL_CTA_TAPPED, { inspectionId: attributes.id });
  // An ordinary button ends here; the one that opens the sheet adds an event of its own.
  if (!isMultiChoice) return;
  analytics().logFirebaseEvent(Events.DETAIL_MULTICHOICE_CTA_TAPPED, {
    ...describeWayHere(source),
    carID: algoliaData.carID,
  });
}

/**
 * One opening is sent as two Firebase events and one Facebook event, so the counts of the two
 * services differ by design of these calls.
 */
export function trackAnalyticsEventOnTestDrive(carName: string) {
  analytics().logFirebaseEvent(Events.BOOK_TEST_DRIVE_OPENED, { carName, ...NO_CALL_BUTTON });
  analytics().logFirebaseEvent(Events.BOOK_TEST_DRIVE_SCREEN_VISIT_CARDETAIL_EVENT, {
    carName,
    ...NO_CALL_BUTTON,
  });
  analytics().logFBEvent(Events.BOOK_TEST_DRIVE_OPENED, false, { carName });
}

export function trackAnalyticsEventOnQuestion(source: string, eventID: string) {
  engagement().trackEvent(MoEngageEventNames.MoE_ASK_SCREEN_OPENED, carAttributes());
  // Sends the source as given, without the payment mode and filters that most other events carry.
  analytics().logFirebaseEvent(Events.ASKED_SCREEN_OPENED, { ...NO_CALL_BUTTON, source, eventID });
}

export function trackAnalyticsEventOnReserve() {
  engagement().trackEvent(MoEngageEventNames.MoE_RESERVE_CAR_FLOW_START, carAttributes());
}

/** To the marketing services a call is a purchase. */
export function trackAnalyticsEventOnCall(
  record: CarDetailResponse,
  { inspectionID, salePrice }: { inspectionID: number; salePrice: number },
  source: string,
) {
  analytics().logFirebaseEvent(Events.CALL_BUTTON_TAPPED, { ...describeWayHere(source), ...NO_CALL_BUTTON });
  analytics().logFBEvent(Events.CALL_BUTTON_TAPPED);
  analytics().logFBEvent('fb_mobile_initiated_checkout');
  // Both arguments are numbers, so their order needs care: the price first, then the id.
  analytics().logFBPurchase(salePrice, inspectionID);
  analytics().logFBEvent(
    'fb_mobile_add_to_wishlist',
    false,
    createFBAppEventsParameters(record, false, inspectionID),
  );
  analytics().logFirebaseEvent(Events.BOOK_TEST_DRIVE_CALL_EVENT_DONE, { item_id: inspectionID });
}

/**
 * The car is nested under its own key here, whereas the section event spreads its fields beside
 * the others.
 */
function logMojazEvent(name: string, { inspectionID, make, model, bodyType }: KnownCar, source: string) {
  analytics().logFirebaseEvent(name, {
    ...describeWayHere(source),
    car: { inspectionID, make, model, bodyType },
  });
}

/**
 * Payment mode and filters are read when the event is sent, so they describe the search as it is
 * then, not as it was when the page opened.
 */
function describeWayHere(source: string) {
  return {
    source,
    listing_mode: AlgoliaManager.sharedInstance.isFinanceSelected ? 'Finance' : 'Cash',
    filters: createFiltersParameterForAlgolia(),
  };
}
