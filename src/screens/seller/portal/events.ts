/*
 * Reports what the seller does in the portal. Opening and focusing it go to Firebase and Kochava,
 * the viewed ad goes to MoEngage with its attributes, and taps that concern an ad go to Firebase
 * alone.
 */
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { getViewAttributes } from './rules';

type Ad = Partial<SellerPortalData>;

function logEverywhere(event: string) {
  AnalyticsManager.sharedInstance.logFirebaseEvent(event);
  AnalyticsManager.sharedInstance.logKochavaEventWithString(event);
}

/**
 * Takes the event first and gives back a function that waits for the ad, so each export below is a
 * ready logger. The defaults replace undefined, not null: an ad without a carType is logged as
 * 'inspected'.
 */
const logAboutAd =
  (event: string) =>
  ({ inspectionId = '', carType = 'inspected' }: Ad) =>
    AnalyticsManager.sharedInstance.logFirebaseEvent(event, { inspection_id: inspectionId, carType });

export const logPortalOpened = () => logEverywhere(Events.SELLER_PORTAL_VIEWED);

export const logPortalFocused = () => logEverywhere(Events.SELL_PORTAL_BOTTOM_DECK);

export const logAdViewed = (ad: Ad) =>
  MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_PORTAL_VIEWED, getViewAttributes(ad));

export const logFeatureAdTapped = logAboutAd(Events.FEATURE_AD_CTA_TAPPED);

export const logHassleFreeTapped = logAboutAd(Events.HASSLE_AD_CTA_TAPPED);

export const logInspectionCall = logAboutAd(Events.FEATURE_AD_SCHEDULE_INSPECTION_CTA);
