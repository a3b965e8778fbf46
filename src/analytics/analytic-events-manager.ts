/*
 * Turns one accepted buyer's action into events for app analytics, the engagement service, the
 * social network and the conversions endpoint. `fireEvents` first sends the engagement event
 * common to all actions, then picks a handler by the action's origin. Handlers build their
 * attributes from what was sent and what the backend replied, and pass them to the sink managers
 * without waiting. Events about the car on screen read it from `CarInfoManager` at that moment, so
 * it must still be the right car when the action is fired.
 */
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { hashValue } from '@/helpers/hash';
import { getCityDetailByCityId, getLocationName } from '@/helpers/market/cities';
import type { EnquiryReply, MakeOfferReply } from '@/network/operations/buyer-actions';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import type { Id, Numeric } from '@/network/wire';
import { AnalyticsEventNames as Events } from './analytics-event-names';
import { AnalyticsManager } from './analytics-manager';
import { CapiManager } from './capi-manager';
import { CarInfoManager } from './car-info-manager';
import {
  createCarNameDictionary,
  createFBAppEventsParametersForListing,
  createFiltersParameterForAlgolia,
  type SocialListing,
} from './event-parameters';
import { MoEngageEventNames as MoEvents } from './moengage-event-names';
import { MoEngageManager } from './moengage-manager';

export type TestDriveEventParams = {
  title?: string;
  fireBaseParams?: object;
  /** "detail" when the booking began on the car's page. */
  callingScreen?: string;
  /**
   * `car.info` is needed at run time: without it the test drive sends its engagement event only.
   */
  data: SocialListing & Pick<CarDetailResponse, 'car'> & { city?: Id; mileage?: Numeric };
};

export type OfferEventParams = {
  /** The car's inspection id. */
  id?: Id;
  price: Numeric;
  /**
   * The base for the reported `Price`, which is a percentage of this and not an amount.
   */
  maxPrice?: Numeric;
  payment?: string;
  lastSelectedOffer?: Numeric;
  highest_offer_present?: unknown;
  offer_state?: string;
  source?: string;
  eventID?: Id;
  data?: Partial<Record<'inspectionId' | 'year' | 'mileage' | 'price' | 'city', Numeric>> &
    Partial<Record<'make' | 'model' | 'bodyType' | 'color' | 'transmission', string>>;
};

/** `notifySelectedIndex` is 0 for any drop, 1 for a drop below `price`. */
export type PriceAlertEventParams = { notifySelectedIndex: number; price?: Numeric };

export type QuestionEventParams = { source?: string; eventID?: Id };

type EnquiryResponse = { data?: EnquiryReply };

/**
 * Takes the origins from the constants themselves, so the union below and the switch in
 * `handleOwnEvents` share one set of values.
 */
type Flows = typeof AppConstants;

/** A buyer's action that the backend has accepted: what was sent, and the reply. */
export type BuyerAction =
  | { origin: Flows['TEST_DRIVE_FLOW']; params: TestDriveEventParams; response: EnquiryResponse }
  | { origin: Flows['MAKE_OFFER_FLOW']; params: OfferEventParams; response: MakeOfferReply }
  | { origin: Flows['TRACK_PRICE_FLOW']; params: PriceAlertEventParams; response?: unknown }
  | {
      /**
       * Both kinds of question carry the same data, so they share one member of the union.
       */
      origin: Flows['ASK_QUESTION_FLOW' | 'CAR_GPT_INQUIRY_FLOW'];
      params: QuestionEventParams;
      response: EnquiryResponse;
    }
  | { origin: Flows['SELL_LEAD_FLOW']; params?: unknown; response?: unknown };

const analytics = () => AnalyticsManager.sharedInstance;

/**
 * The car comes from the screen's state, not from the action's params.
 */
const trackWithCarOnScreen = (eventName: string) =>
  MoEngageManager.sharedInstance.trackEvent(eventName, CarInfoManager.sharedInstance.getCarInfo());

let instance: AnalyticEventsManager | undefined;

/** Sends the whole set of events of one action, each to its sinks. */
export class AnalyticEventsManager {
  static get sharedInstance() {
    instance ??= new AnalyticEventsManager();
    return instance;
  }

  private constructor() {}

  /** Never fails: the action has succeeded, whatever becomes of its events. */
  fireEvents(action: BuyerAction): void {
    // Both calls share one `try`: if the common event throws, the action's own events are skipped
    // too. Only what is thrown synchronously lands here; a send that is rejected later does not.
    try {
      this.handleDefaultEvents();
      this.handleOwnEvents(action);
    } catch (error) {
      logData(`error on events on ${action.origin} flow`, error);
    }
  }

  /** A sell lead has no events of its own. */
  handleSellLeadEvents(): void {}

  handleTestDriveEvents(params: TestDriveEventParams, response: EnquiryResponse): void {
    // Sent ahead of the `try`, so it still goes out when the booking's details turn out to be
    // incomplete.
    this.trackTestDriveMoEEvent();
    try {
      logTestDrive(params, response.data ?? {});
    } catch (error) {
      logData('error on events on book test drive flow', error);
    }
  }

  handleMakeOfferEvents(params: OfferEventParams, reply: MakeOfferReply): void {
    // Described once, so that analytics and the engagement service get the same attributes.
    const offer = describeOffer(params, reply);
    analytics().logFirebaseEvent(Events.OFFER_MADE, offer);
    this.trackMakeOfferMoEEvent(offer);
    void CapiManager.trackEvent(Events.OFFER_MADE, { backendId: reply.id, inspectionId: params.id });
  }

  handlePriceAlertEvents({ notifySelectedIndex, price }: PriceAlertEventParams): void {
    this.trackPriceAlertMoEEvent();
    // Index 0 means any drop, so a price passed along with it is ignored. With index 1, a price of
    // 40000 is sent as '40000', and a missing one as an empty text.
    analytics().logFirebaseEvent(Events.PRICE_TRACKED, {
      price: notifySelectedIndex === 0 ? '' : String(price ?? ''),
    });
  }

  /**
   * The reply may lack `data`; the event is then sent all the same, with '0' for the backend's id.
   */
  handleAskQuestionEvents({ source, eventID }: QuestionEventParams, { data: reply }: EnquiryResponse): void {
    this.trackAskQuestionMoEEvent();
    analytics().logFirebaseEvent(Events.CUSTOM_QUESTION_SUBMITTED, {
      source,
      eventID,
      backend_id: reply?.id ?? '0',
      buyer_phone: hashValue(reply?.buyer_phone),
    });
  }

  /**
   * Sends the same events under the same names as a plain question, so the sinks cannot tell the
   * two apart by name.
   */
  handleGPTQuestionEvents(params: QuestionEventParams, response: EnquiryResponse): void {
    this.handleAskQuestionEvents(params, response);
  }

  trackTestDriveMoEEvent(): void {
    trackWithCarOnScreen(MoEvents.MoE_TEST_DRIVE_TRIGGERED);
  }

  trackMakeOfferMoEEvent(offer: object): void {
    MoEngageManager.sharedInstance.trackEvent(MoEvents.MoE_OFFER_MADE, offer);
  }

  trackPriceAlertMoEEvent(): void {
    trackWithCarOnScreen(MoEvents.MoE_TRACKED_PRICE);
  }

  trackAskQuestionMoEEvent(): void {
    trackWithCarOnScreen(MoEvents.MoE_CUSTOM_QUESTION_SUBMITTED);
  }

  /**
   * Unlike the other engagement events, this one goes to app analytics under the engagement
   * service's own event name.
   */
  private handleDefaultEvents() {
    trackWithCarOnScreen(MoEvents.MoE_CAR_ENGAGEMENT);
    analytics().logFirebaseEvent(MoEvents.MoE_CAR_ENGAGEMENT, CarInfoManager.sharedInstance.getCarInfo());
  }

  /**
   * The three fields are taken apart together in the parameter, which lets TypeScript narrow
   * `params` and `response` by `origin` in each case. A new flow needs a case here, or it sends
   * the common event only.
   */
  private handleOwnEvents({ origin, params, response }: BuyerAction) {
    switch (origin) {
      case AppConstants.SELL_LEAD_FLOW:
        return this.handleSellLeadEvents();
      case AppConstants.TEST_DRIVE_FLOW:
        return this.handleTestDriveEvents(params, response);
      case AppConstants.MAKE_OFFER_FLOW:
        return this.handleMakeOfferEvents(params, response);
      case AppConstants.TRACK_PRICE_FLOW:
        return this.handlePriceAlertEvents(params);
      case AppConstants.ASK_QUESTION_FLOW:
        return this.handleAskQuestionEvents(params, response);
      case AppConstants.CAR_GPT_INQUIRY_FLOW:
        return this.handleGPTQuestionEvents(params, response);
    }
  }
}

/**
 * The phone number is hashed before it goes into any event. A missing id becomes '0', a missing
 * user an empty text.
 */
const describeBuyer = (reply: EnquiryReply) => ({
  backend_id: reply.id ?? '0',
  buyer_phone: hashValue(reply.buyer_phone),
  user_id: reply.user_id ?? '',
});

function logTestDrive(
  { title, fireBaseParams, callingScreen, data }: TestDriveEventParams,
  reply: EnquiryReply,
) {
  const { car, inspectionID } = data;
  // Checked before the first send, so that an incomplete booking leaves no half-told set of
  // events. `handleTestDriveEvents` catches and logs the error.
  if (!car?.info) throw new Error("The booking came without the car's record");
  const booked = Events.BOOK_TEST_DRIVE_BOOKING_TAPPED_EVENT;

  // Later keys win: `fireBaseParams` may replace the parts of the name, but not the buyer's or the
  // car's fields below it. Missing car fields are sent as empty texts, so the event keeps the same
  // keys.
  logWithAttribution(booked, {
    ...createCarNameDictionary(title),
    ...fireBaseParams,
    filters: createFiltersParameterForAlgolia(),
    ...describeBuyer(reply),
    ProductID: inspectionID ?? '',
    Car_Year: car.info.year ?? '',
    Car_Make: car.info.make ?? '',
    Car_Model: car.info.model ?? '',
    item_city: getCityDetailByCityId(data.city).trans ? getLocationName(data.city) : '',
    mileage: data.mileage ?? '',
    Car_Body_Type: data.bodyType ?? '',
    Car_Price: car.info.price ?? '',
    Car_Color: data.colorPaint ?? '',
    Car_Transmission: car.transmission ?? '',
  });
  void CapiManager.trackEvent(booked, { backendId: reply.id, inspectionId: inspectionID });
  // `false` means that no amount goes with the event; the value is reported by the purchase below.
  analytics().logFBEvent(booked, false, createCarNameDictionary(title));

  // Any other screen, or none given, counts as the listings, and that event carries no params.
  if (callingScreen === 'detail')
    logWithAttribution(Events.BOOK_TEST_DRIVE_TRIGGERED_CARDETAIL_EVENT, fireBaseParams);
  else logWithAttribution(Events.BOOK_TEST_DRIVE_TRIGGERED_LISTINGS_EVENT);

  analytics().logFBEvent('fb_mobile_complete_registration');
  // `salePrice` has to be a plain figure. A missing one, or a text such as '45,000', becomes NaN
  // here, and `logFBPurchase` reports that as 0.
  analytics().logFBPurchase(Number(data.salePrice), inspectionID);
  analytics().logFBEvent('fb_mobile_add_to_wishlist', false, createFBAppEventsParametersForListing(data));
  logWithAttribution(Events.BOOK_TEST_DRIVE_CALL_EVENT_DONE, { item_id: inspectionID });
}

/**
 * The second call has an empty body in `AnalyticsManager`, so for now only app analytics receives
 * the event.
 */
function logWithAttribution(eventName: string, params?: object) {
  analytics().logFirebaseEvent(eventName, params);
  analytics().logKochavaEventWithObject(eventName, params);
}

function describeOffer(params: OfferEventParams, reply: MakeOfferReply) {
  const car = params.data ?? {};
  // An offer of 45,000 against a maximum of 50,000 gives 90, sent as '90.00'. A maximum of 0 or
  // none at all makes the share infinite or NaN, which is sent as an empty text.
  const share = (Number(params.price) / Number(params.maxPrice)) * 100;
  // `Number` accepts a status of 1 or '1'; anything else, a missing status included, reads as
  // 'Rejected'. An empty source becomes 'NULL' just as a missing one does.
  return {
    Price: Number.isFinite(share) ? share.toFixed(2) : '',
    Outcome: Number(reply.status) === 1 ? 'Accepted' : 'Rejected',
    Mode: params.payment,
    initial_offer: params.lastSelectedOffer,
    final_offer: params.price,
    highest_offer_present: params.highest_offer_present,
    offer_state: params.offer_state,
    source: params.source || 'NULL',
    eventID: params.eventID,
    ...describeBuyer(reply),
    ProductID: car.inspectionId ?? '',
    Car_Year: car.year ?? '',
    Car_Make: car.make ?? '',
    Car_Model: car.model ?? '',
    item_city: car.city ?? '',
    mileage: car.mileage ?? '',
    Car_Body_Type: car.bodyType ?? '',
    Car_Price: car.price ?? '',
    Car_Color: car.color ?? '',
    Car_Transmission: car.transmission ?? '',
  };
}
