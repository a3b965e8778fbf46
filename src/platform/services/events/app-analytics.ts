import { type AppAnalytics, appAnalyticsStandIn } from './event-journals';

export const appAnalytics: AppAnalytics = appAnalyticsStandIn;
