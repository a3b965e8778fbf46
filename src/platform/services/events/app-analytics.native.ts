import { hasCloudProject } from '../cloud-project';
import { type AppAnalytics, appAnalyticsStandIn } from './event-journals';

const load = (): typeof import('@react-native-firebase/analytics') =>
  require('@react-native-firebase/analytics');

const service: AppAnalytics = {
  // The module's own logEvent function drops the outcome, which the backend's log wants.
  logEvent: async (name, params) => load().getAnalytics().logEvent(name, params),
  setUserProperty: async (name, value) => load().setUserProperty(load().getAnalytics(), name, value),
};

export const appAnalytics: AppAnalytics = hasCloudProject ? service : appAnalyticsStandIn;
