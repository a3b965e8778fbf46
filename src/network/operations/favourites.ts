/*
 * Keeps the backend's record of a user's favourite cars and price alerts in step with the app.
 * Small builder functions gather the push token, the contact data and the car ids, partly from
 * storage, and the request functions post what they build. Whether a token is stored decides in
 * two of the builders which email or phone is sent. Reading the favourites is the one GET; it
 * takes the user as an argument instead of looking in storage.
 */
import { getLanguageModePostFix } from '@/config/language';
import { AppConstants } from '@/constants/app-constants';
import { isDev } from '@/constants/edition';
import { recordOf, toList } from '@/helpers/reply-values';
import { getOS } from '@/helpers/system';
import { getLowerCaseSecretKeyHeader, getSecretKeyHeader } from '../credentials';
import { Endpoints } from '../endpoints';
import { performGetRequest, performPostRequest } from '../network-manager';
import { bodyOf, post, postWithSecret, unlessFailed, unlessRefused, withBody } from '../operation';
import { getBasicFirebaseTokenDictionary, getFirebaseToken } from '../push-token';
import { getAppVersion, getPhone, getStoredPhone, readStored, urlOf } from '../request-values';
import type { Id, Numeric } from '../wire';

/** The lists hold car ids, newest first. */
export type FavoriteCarsReply = {
  status?: string;
  response?: { carIds?: string[]; data?: { fav_cars?: string[]; track_price_cars?: string[] } };
};

/**
 * Ids may sit directly under `response` or one level deeper under `data`, so `toList` is named for
 * both places.
 */
const readLists = recordOf<FavoriteCarsReply>({
  response: recordOf<NonNullable<FavoriteCarsReply['response']>>({
    carIds: toList,
    data: recordOf<{ fav_cars?: string[]; track_price_cars?: string[] }>({
      fav_cars: toList,
      track_price_cars: toList,
    }),
  }),
});

export type PriceDropSubscription = {
  carID?: Id;
  carId?: Id;
  name?: string;
  email?: string;
  phone?: string;
  payment?: string;
  /** Tell only of drops below this price; empty for any drop. */
  price?: Numeric;
};

type SignedInUser = { token?: string; email?: string };

const NO_CAR = '-1';

/**
 * Signed in means that the stored token is not the empty string; the backend is not asked.
 */
const isSignedIn = async () => (await readStored(AppConstants.kUserDefaultsToken)) !== '';

export const removeFromFavorites = async (carId: Id) =>
  postWithSecret(Endpoints.REMOVE_FAVOURITE, {
    user_agent: getOS(),
    Uid: getFirebaseToken(),
    phone: await getPhone(),
    appVersion: getAppVersion(),
    carId,
  }).then(bodyOf);

/**
 * An empty, null or missing list becomes a single entry with `NO_CAR`, so `carIds` is never sent
 * empty: [7, 9] gives ids 7 and 9, while [] gives the one id "-1". When signed out, email and
 * phone go out as empty text even if storage still holds them.
 */
export async function getFavoritesSaveDictionary(ids?: readonly Id[] | null) {
  const carIds = (ids?.length ? ids : [NO_CAR]).map((id) => ({ id }));
  const signedIn = await isSignedIn();
  return {
    ...getSecretKeyHeader(),
    email: signedIn ? await readStored(AppConstants.kUserDefaultsUserEmailKey) : '',
    phone: signedIn ? await readStored(AppConstants.kUserDefaultsPhoneNumberKey) : '',
    user_agent: getOS(),
    Uid: getFirebaseToken(),
    carIds,
  };
}

export const savingFavouriteCarsToDataBaseWithFavouriteCarIdsArray = async (carIds?: readonly Id[] | null) =>
  postWithSecret(Endpoints.ADD_FAVOURITE, await getFavoritesSaveDictionary(carIds)).then(bodyOf);

export const subscribeToFavouritesWithFCMString = async () =>
  postWithSecret(Endpoints.SET_ALERT, await getBasicFirebaseTokenDictionary()).then(bodyOf);

export const unSubscribeToFavouritesWithFCMString = async () =>
  postWithSecret(Endpoints.REMOVE_ALERT, await getBasicFirebaseTokenDictionary()).then(bodyOf);

export const getFavoriteCarsDictionary = (user: SignedInUser) => ({
  Uid: getFirebaseToken(),
  authToken: user.token,
  email: user.email,
});

/**
 * There is no `bodyOf` at the end, so callers get the response with its lists read, not the bare
 * body.
 */
export const fetchUserFavoriteCars = (user: SignedInUser) =>
  performGetRequest<FavoriteCarsReply>({
    url: urlOf(Endpoints.USER_FAVORITE_TRACK_PRICE_CARS),
    params: getFavoriteCarsDictionary(user),
    headers: getLowerCaseSecretKeyHeader(),
  })
    .then(unlessFailed)
    .then(withBody(readLists));

/**
 * Common part of subscribing and unsubscribing. The push token is sent under two names. Spreading
 * `false` adds nothing, so `debug` is present only when `isDev()` holds.
 */
const getPriceDropDictionary = (carId?: Id) => ({
  ...getSecretKeyHeader(),
  device_token: getFirebaseToken(),
  Uid: getFirebaseToken(),
  user_agent: getOS(),
  cars: carId,
  ...(isDev() && { debug: '1' }),
});

/**
 * With `||`, an empty `carID` or a 0 falls through to `carId`. A signed-in user's phone comes from
 * `getPhone` and the one in the request is ignored. A price of 0 is kept, since `??` replaces only
 * null and undefined.
 */
export const getSubscribeToPriceDropDictionary = async (request: PriceDropSubscription) => ({
  ...getPriceDropDictionary(request.carID || request.carId),
  name: request.name ?? '',
  email: request.email ?? '',
  phone: (await isSignedIn()) ? await getPhone() : (request.phone ?? ''),
  payment: request.payment ?? '',
  price: request.price ?? '',
  mode: getLanguageModePostFix(),
  appVersion: getAppVersion(),
});

export const subscribeToPriceDropNotification = async (request: PriceDropSubscription) =>
  post(Endpoints.SUBSCRIBE_PRICE_DROP_ALERT, await getSubscribeToPriceDropDictionary(request))
    .then(unlessRefused)
    .then(bodyOf);

/**
 * The phone comes from `getStoredPhone` whether or not the user is signed in, unlike in the
 * subscription.
 */
export const getUnSubscribeToPriceDropDictionary = async (carId: Id) => ({
  ...getPriceDropDictionary(carId),
  phone: await getStoredPhone(),
});

export const unsubscribeFromPriceDropNotification = async (carId: Id) =>
  performPostRequest({
    url: urlOf(Endpoints.UN_SUBSCRIBE_PRICE_DROP_ALERT),
    data: await getUnSubscribeToPriceDropDictionary(carId),
    headers: { 'Content-Type': 'application/json' },
  }).then(bodyOf);
