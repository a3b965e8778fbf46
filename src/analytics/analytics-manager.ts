/*
 * Delivers events to app analytics and to the social network, and reports the outcome of each
 * analytics send to the backend's log. An analytics event first gets its full payload, with
 * defaults, caller's params and fields that only some events carry, and is then sent; the copy,
 * the callback and the debug line follow once the send has settled. Social events take a shorter
 * path: the build's edition decides whether they go out at all. A rejected analytics send is
 * logged and never reaches the caller.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { AppConstants } from '@/constants/app-constants';
import { isDev } from '@/constants/edition';
import { logData } from '@/helpers/debug-helpers';
import { ApiService } from '@/network/api-service';
import type { Id } from '@/network/wire';
import { appAnalytics } from '@/platform/services/events/app-analytics';
import type { SocialParams } from '@/platform/services/events/event-journals';
import { socialEvents } from '@/platform/services/events/social-events';
import { AlgoliaManager } from '@/search/algolia-manager';
import { AnalyticsEventNames as Events } from './analytics-event-names';
import {
  createFBAddPriceEventParameters,
  createFBPurchaseEventParameters,
  type EventParameters,
  getCurrencyCode,
  getEventDefaultParameters,
} from './event-parameters';

/**
 * Called after the send has settled, on failure as well as on success.
 */
export type EventCallback = (isAccepted: boolean, sink: string) => void;

const WITH_SELECTED_BADGE: string[] = [
  Events.CALL_BUTTON_TAPPED,
  Events.BOOK_TEST_DRIVE_BOOKING_TAPPED_EVENT,
  Events.CAR_DETAIL_SCREEN_VIEW_EVENT,
];

/**
 * Includes the list above, so those three events carry both the badge and the button type.
 */
const WITH_CALL_BUTTON_TYPE: string[] = [
  ...WITH_SELECTED_BADGE,
  Events.ASKED_SCREEN_OPENED,
  Events.BOOK_TEST_DRIVE_OPENED,
  Events.Car_Listing_Viewed,
];

let instance: AnalyticsManager | undefined;

/** Sends to the app-analytics service and the social network. Nothing here is waited for. */
export class AnalyticsManager {
  static get sharedInstance() {
    instance ??= new AnalyticsManager();
    return instance;
  }

  private constructor() {}

  /** The staging build tells the social network nothing. */
  readonly environmentInstance = !isDev();

  setFirebaseUserProperty(name: string, value: string): void {
    appAnalytics
      .setUserProperty(name, value)
      .catch((error) => logData(`User property ${name} failed`, error));
  }

  logFirebaseEvent(eventName: string, params: object = {}, callback?: EventCallback): void {
    // Built before the send, so the badges and settings are those of the moment of the event. The
    // sink, the backend's copy and the debug log all get this same object.
    const payload = createPayload(eventName, params);
    const { SUCCESS, FAILURE } = Events.ANALYTICS_EVENT_STATUS;
    const finish = (isAccepted: boolean) => {
      this.trackAnalyticsEvent(eventName, payload, isAccepted ? SUCCESS : FAILURE);
      callback?.(isAccepted, Events.EVENT_PLATFORM.firebase);
      logData(`Event ${eventName} ${isAccepted ? 'sent' : 'failed'}`, payload);
    };
    // The failure handler is the second argument and not a later `catch`: an error thrown inside
    // `finish(true)`, for example by the callback, must not run `finish(false)` and record the
    // event a second time.
    appAnalytics.logEvent(eventName, payload).then(
      () => finish(true),
      () => finish(false),
    );
  }

  /** Copies an event to the backend's marketing log. Only a configured 0 turns that off. */
  trackAnalyticsEvent(eventName: string, params: object | undefined, status: number): void {
    const isEnabled = FirebaseManager.sharedInstance.getRemoteConfigValueFor(
      AppConstants.MARKETING_LOGS_ENABLED,
    );
    // An unset value becomes NaN, which is not 0, so copying goes on.
    if (Number(isEnabled) === 0) return;
    ApiService.sharedInstance
      .trackAnalyticsEvents(eventName, params, status)
      .catch((error) => logData(`Event ${eventName} was not copied to the backend`, error));
  }

  happyFeedbackTapped() {
    this.logFeedback(Events.FEEDBACK_GOOD_EVENT);
  }

  mayBeFeedbackTapped() {
    this.logFeedback(Events.FEEDBACK_OKAY_EVENT);
  }

  sadFeedbackTapped() {
    this.logFeedback(Events.FEEDBACK_BAD_EVENT);
  }

  logFBEvent(eventName: string, withValue = false, params?: SocialParams): void {
    if (!this.environmentInstance) return;
    // An amount is passed only when it is asked for and there are params. An `fb_price` of '45000'
    // gives 45000, one that is not a number gives 0; otherwise the amount stays undefined.
    socialEvents.logEvent(eventName, params, params && withValue ? Number(params.fb_price) || 0 : undefined);
  }

  logFBPurchase(amount: number | undefined, contentId?: Id): void {
    if (!this.environmentInstance) return;
    // `|| 0` covers NaN as well as undefined, as callers convert prices with `Number`.
    socialEvents.logPurchase(amount || 0, getCurrencyCode(), createFBPurchaseEventParameters(contentId));
  }

  logFBAddPriceInfo(price: number | undefined, contentId?: Id): void {
    // Goes through `logFBEvent`, so the staging check holds here too. The price travels in the
    // params, not as the event's amount.
    this.logFBEvent('fb_mobile_add_payment_info', false, createFBAddPriceEventParameters(price, contentId));
  }

  // The attribution service is sent no events. These mark the places where it would be.
  logKochavaEventWithLocaleInfo(_eventName: string, _params?: unknown): void {}
  logKochavaEventWithObject(_eventName: string, _params?: unknown): void {}
  logKochavaEventWithString(_eventName: string, _params?: unknown): void {}

  private logFeedback(eventName: string) {
    this.logFirebaseEvent(eventName);
    this.logKochavaEventWithString(eventName);
  }
}

function createPayload(eventName: string, params: object): EventParameters {
  // A saved search is sent without defaults. The copy keeps the caller's object out of the
  // payload.
  if (eventName === Events.SEARCH_SAVED) return { ...params };

  // The caller's params win over the defaults, but the two fields set below replace whatever the
  // caller gave under the same name.
  const payload: EventParameters = { ...getEventDefaultParameters(eventName), ...params };
  if (WITH_SELECTED_BADGE.includes(eventName)) {
    // Several badges become one text, joined by commas; with none selected it is empty.
    payload.selected_badge = AlgoliaManager.sharedInstance.badges.join(',');
  }
  if (WITH_CALL_BUTTON_TYPE.includes(eventName)) {
    // Read anew for each event, so a changed configuration shows from the next event on. An unset
    // value counts as 'big'.
    const isSmall = FirebaseManager.sharedInstance.getRemoteConfigValueFor(
      AppConstants.SHOW_VERSION_A_DETAIL_ACTIONS,
    );
    payload.call_button_type = isSmall ? 'small' : 'big';
  }
  return payload;
}
