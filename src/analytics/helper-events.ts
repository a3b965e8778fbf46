/*
 * Gives each helper event one method that forwards it to the analytics manager, and for the sell
 * page to the engagement manager as well. The methods hold no state and return nothing to the
 * caller.
 */
import { AnalyticsEventNames } from './analytics-event-names';
import { AnalyticsManager } from './analytics-manager';
import { MoEngageEventNames } from './moengage-event-names';
import { MoEngageManager } from './moengage-manager';

/** The events that the helpers, a room below, ask for. */
export const helperEvents = {
  tierExplanationViewed(tier: string) {
    const { eventName, param_key } = AnalyticsEventNames.AD_TYPE_EXPLAINATION_VIEWED_EVENT;
    AnalyticsManager.sharedInstance.logFirebaseEvent(eventName, { [param_key.type]: tier });
  },

  alertCreated(type: string) {
    AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.ALERT_ADDED_EVENT_TRIGGERED, {
      type,
    });
  },

  sellPageOpened() {
    // Firebase gets this event under two names, its own and the one used by the engagement
    // platform.
    AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.SELL_WEBVIEW_OPENED);
    MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_SELL_SCREEN_VIEWED);
    AnalyticsManager.sharedInstance.logFirebaseEvent(MoEngageEventNames.MoE_SELL_SCREEN_VIEWED);
  },
};
