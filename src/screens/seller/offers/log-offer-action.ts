/*
 * Reports one offer action to both analytics services, with a single params object built from the
 * action's key, so that both get the same source.
 */
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';

export function logOfferAction(action: keyof typeof Events.OFFER_ACTION_PARAMS) {
  const params = { source: Events.OFFER_ACTION_PARAMS[action] };
  AnalyticsManager.sharedInstance.logFirebaseEvent(Events.Offer_Action, params);
  MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_OFFER_ACTION, params);
}
