/*
 * Remembers car views on the device and reports a buyer once enough of them fall within the
 * configured days. Calls queue up behind lastRun; each one reads the list, adds its visit, stores
 * it and writes a line to the on-screen log. If the car has its details and isDue agrees, the
 * sending time is stored and the events go to analytics, CapiManager and the Facebook log. The
 * rule is read from the remote configuration for every visit.
 */
import dayjs from 'dayjs';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import type { CarDetailResponse, DetailCar } from '@/network/operations/car-detail';
import type { Id, Numeric } from '@/network/wire';
import { storage } from '@/platform/device/storage';
import { AlgoliaManager } from '@/search/algolia-manager';
import { AnalyticsEventNames as Events } from './analytics-event-names';
import { AnalyticsManager } from './analytics-manager';
import { CapiManager } from './capi-manager';
import { createFBAppEventsParametersForListing, createFiltersParameterForAlgolia } from './event-parameters';
import { onScreenLog } from './holders';
import { prepareBusinessLogObject, prepareEventLogObject } from './log-entries';

/**
 * The time is kept as ISO text, because the list is stored between starts.
 */
type Visit = { carID?: Id; viewDate: string };

/** A buyer who views this many cars within this many days is interested. */
type Rule = { cars: number; days?: Numeric };

const { loggingType, appAreas, trackInterestedBuyerCars, InterestedBuyerLastEventTrigger } = AppConstants;

const COMPONENT = 'car-detail/trackInterestedBuyer';

// Bounds the stored list while the configuration names no number of cars.
const MAX_VISITS = 100;

/**
 * The end of the queue. It cannot reject, since each link catches its own error, so one failed
 * visit does not block the next.
 */
let lastRun = Promise.resolve();

/** Notes that the car was viewed, and sends "Interested_Buyer" at most once in the rule's days. Never fails. */
export function trackInterestedBuyer(
  detail: CarDetailResponse | null | undefined,
  source?: string,
): Promise<void> {
  // One after the other, or two cars opened at once would overwrite each other's visit.
  lastRun = lastRun
    .then(() => detail?.car && noteVisit(detail.car, source))
    .catch((error) => logData('The visit was not noted', error));
  return lastRun;
}

async function noteVisit(car: DetailCar, source?: string) {
  const config = FirebaseManager.sharedInstance;
  // A missing number of cars becomes NaN: the list then falls back to MAX_VISITS, and isDue cannot
  // be true because nothing equals NaN.
  const rule: Rule = {
    cars: Number(config.getRemoteConfigValueFor(AppConstants.INTERESTED_BUYER_CAR_VISIT_COUNTER)),
    days: config.getRemoteConfigValueFor(AppConstants.INTERESTED_BUYER_CAR_VISIT_MAX_DAYS),
  };

  const visits = await storage.getItems<Visit>(trackInterestedBuyerCars);
  // With a rule of 3 and visits to a, b and c, opening d leaves b, c and d.
  if (visits.length >= (rule.cars || MAX_VISITS)) visits.shift();
  visits.push({ carID: car.id, viewDate: new Date().toISOString() });
  // Stored before the checks below, so a view counts even when the car lacks info or location.
  await storage.setItems(trackInterestedBuyerCars, visits);
  onScreenLog.current(
    prepareBusinessLogObject(
      loggingType.business,
      appAreas.car_detail,
      COMPONENT,
      Boolean(car.id),
      car.id,
      visits,
    ),
  );

  if (!car.info || !car.location || !(await isDue(visits, rule))) return;
  // Written before the events go out, so the next visit in the queue already finds it and does not
  // send again.
  await storage.set(InterestedBuyerLastEventTrigger, JSON.stringify(new Date()));
  sendEvents(car, createParameters(car, visits, rule, source));
}

async function isDue(visits: Visit[], rule: Rule) {
  // The time was stored as JSON, and its quotes have to go before it can be parsed.
  const lastSent = (await storage.get(InterestedBuyerLastEventTrigger)).replaceAll('"', '');
  const now = dayjs();
  const since = now.subtract(Number(rule.days), 'day');
  // At noon on 8 January with 7 days, a view at noon on 1 January is just too old, while one made
  // this very millisecond counts. Times ahead of the clock do not count. Text that is no date is
  // not recent either, so the event is not held back before its first sending.
  const isRecent = (time: string) => dayjs(time).isAfter(since) && !dayjs(time).isAfter(now);
  return (
    visits.length === rule.cars && visits.every((visit) => isRecent(visit.viewDate)) && !isRecent(lastSent)
  );
}

function createParameters(car: DetailCar, visits: Visit[], rule: Rule, source?: string) {
  const { info = {}, location = {} } = car;
  // The day is in the device's time zone, and the fixed locale keeps its text the same in every
  // app language. Joined with the car it gives 2026-01-01/1.
  const day = (visit: Visit) => dayjs(visit.viewDate).locale('en').format('YYYY-MM-DD');
  return {
    Car_Year: info.year,
    Car_Make: info.make,
    item_city: location.city ?? null,
    Car_Model: info.model,
    Car_Price: info.price,
    mileage: info.mileage,
    source,
    days_check: rule.days,
    item_address: location.address ?? null,
    Car_Body_Type: info.bodyType,
    inpection_score: car.rating,
    ProductID: car.inspectionId,
    seller_name: car.seller_name,
    seller_type: car.seller_type,
    cars_check: rule.cars,
    Car_Color: info.colorPaint?.color,
    Car_Transmission: car.transmission,
    weeks_since_published: car.weeksSincePublished,
    filters: createFiltersParameterForAlgolia(),
    listing_mode: AlgoliaManager.sharedInstance.isFinanceSelected ? 'Finance' : 'Cash',
    buyer_interested_array: visits.map((visit) => `${day(visit)}/${visit.carID}`).join(','),
  };
}

function sendEvents({ inspectionId, info = {} }: DetailCar, params: object) {
  const analytics = AnalyticsManager.sharedInstance;
  const event = Events.INTERESTED_BUYER;

  // The log line is written from the callback, as the outcome and the name of the receiving
  // service are known there.
  analytics.logFirebaseEvent(event, params, (isAccepted, sink) =>
    onScreenLog.current(
      prepareEventLogObject(
        loggingType.event,
        appAreas.car_detail,
        COMPONENT,
        isAccepted,
        event,
        params,
        sink,
      ),
    ),
  );
  // Not awaited, so a slow request does not hold up the visits waiting in the queue.
  void CapiManager.trackEvent(event, { inspectionId });
  analytics.logFBEvent(
    Events.FB_MOBILE_ADD_TO_CART,
    false,
    createFBAppEventsParametersForListing({
      inspectionID: inspectionId,
      salePrice: info.price,
      bodyType: info.bodyType,
      displayMake: info.make,
      displayModel: info.model,
      colorPaint: info.colorPaint?.color,
      year: info.year,
    }),
  );
}
