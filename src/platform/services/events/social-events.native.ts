import { settings } from '../../settings';
import { type SocialEvents, socialEventsStandIn } from './event-journals';

let sdk: typeof import('react-native-fbsdk-next') | undefined;

function logger() {
  if (!sdk) {
    sdk = require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next');
    sdk.Settings.initializeSDK();
  }
  return sdk.AppEventsLogger;
}

const service: SocialEvents = {
  // Arguments left undefined are dropped, not passed on: `('view', undefined, 5)` calls
  // `logEvent('view', 5)`. A sum of 0 is kept.
  logEvent: (name, params, valueToSum) =>
    logger().logEvent(name, ...[valueToSum, params].filter((argument) => argument !== undefined)),
  logPurchase: (amount, currency, params) => logger().logPurchase(amount, currency, params),
};

export const socialEvents: SocialEvents = settings.FACEBOOK_APP_ID ? service : socialEventsStandIn;
