import * as account from './account';
import * as alerts from './alerts';
import * as buyerActions from './buyer-actions';
import * as carDetail from './car-detail';
import * as carExtras from './car-extras';
import * as carGpt from './car-gpt';
import * as credentials from './credentials';
import * as events from './events';
import * as favourites from './favourites';
import { genericApiParams } from './generic-api-params';
import * as notifications from './notifications';
import * as prePublishing from './pre-publishing';
import * as pushToken from './push-token';
import { getBaseUrl, getPhone, getUserParamsForTracking } from './request-values';
import * as sell from './sell';
import * as sellerAccount from './seller-account';
import * as sellerPortal from './seller-portal';
import * as sellerPricing from './seller-pricing';
import * as startUp from './start-up';

function createClient() {
  const members = {
    genericApiParams,
    getPhone,
    getUserParamsForTracking,
    ...credentials,
    ...pushToken,
    ...startUp,
    ...account,
    ...carDetail,
    ...carExtras,
    ...buyerActions,
    ...carGpt,
    ...favourites,
    ...alerts,
    ...notifications,
    ...events,
    ...sellerAccount,
    ...sellerPortal,
    ...sellerPricing,
    ...sell,
    ...prePublishing,
  };
  const fields = {
    baseUrl: getBaseUrl(),
    get firebaseToken() {
      return pushToken.getFirebaseToken();
    },
  };
  void pushToken.setFirebaseToken();
  return Object.assign(fields, members);
}

let client: ReturnType<typeof createClient> | undefined;

/** The backend client: one method for each operation. Its first use asks for the push token. */
export const ApiService = {
  get sharedInstance() {
    client ??= createClient();
    return client;
  },
};
