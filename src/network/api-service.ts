/*
 * Gathers the operations of the separate modules into one flat client object, created on first use
 * and shared from then on. Since the modules are spread one after another, a name exported by two
 * of them silently goes to the later one.
 */
import * as credentials from './credentials';
import { genericApiParams } from './generic-api-params';
import * as account from './operations/account';
import * as alerts from './operations/alerts';
import * as buyerActions from './operations/buyer-actions';
import * as carDetail from './operations/car-detail';
import * as carExtras from './operations/car-extras';
import * as carGpt from './operations/car-gpt';
import * as events from './operations/events';
import * as favourites from './operations/favourites';
import * as notifications from './operations/notifications';
import * as prePublishing from './operations/pre-publishing';
import * as sell from './operations/sell';
import * as sellerAccount from './operations/seller-account';
import * as sellerPortal from './operations/seller-portal';
import * as sellerPricing from './operations/seller-pricing';
import * as startUp from './operations/start-up';
import * as pushToken from './push-token';
import { getBaseUrl, getPhone, getUserParamsForTracking } from './request-values';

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
    // A getter, because the token arrives after the client is built and a copied value would stay
    // empty.
    get firebaseToken() {
      return pushToken.getFirebaseToken();
    },
  };
  void pushToken.setFirebaseToken();
  // `fields` has to be the target: as a source, or spread, its getter would be read once and
  // frozen into a plain value.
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
