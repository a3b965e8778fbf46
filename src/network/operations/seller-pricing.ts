/*
 * Carries the seller's decisions on price, offers and badges to the backend, and reads offers and
 * similar cars. Price changes, offer answers and added badges go out with `post`, while removing a
 * badge or marking it eligible uses `postWithSecret`. The two reads call `performGetRequest`
 * directly and choose their own secret header. Price and offer calls end in the reply's body;
 * badge calls return what the request gives, so their results need different handling.
 */
import { getOS } from '@/helpers/system';
import { getSecretKeyHeader, getWebApplicationSecretKeyHeader } from '../credentials';
import { Endpoints } from '../endpoints';
import { performGetRequest } from '../network-manager';
import { bodyOrEmpty, inResponse, post, postWithSecret } from '../operation';
import { getFirebaseToken } from '../push-token';
import { getStoredPhone, urlOf } from '../request-values';
import type { Envelope, Id, Numeric } from '../wire';
import type { SellerReply } from './seller-portal';
import { readSellerOffers, type SellerOffers } from './seller-portal-data';

/** The empty type is the deal badge. */
export type BadgeKey = 'urgent_sales' | 'negotiable' | 'price_dropped' | '';

export type OfferAnswer = 'rejected' | 'lastPrice' | 'invite';

/** A car like the seller's, for sale on another site. */
export type CarPricedElsewhere = {
  id: Id;
  price?: Numeric;
  image?: string;
  year: Numeric;
  make: string;
  model: string;
  base_url?: string;
  other_url?: string;
};

/**
 * The removal request reuses the body for adding a badge, which requires `days`; this is the value
 * it sends.
 */
const REMOVED_BADGE_DAYS = 10;

/**
 * Serves both the listing price and the last price; the endpoint decides which one changes. A
 * reason goes out as `update_reason`, and only when it isn't empty.
 */
export const getUpdateListingPriceDictionary = (
  authToken: string,
  carId: Id,
  price: Numeric,
  reason?: string,
) => ({
  authToken,
  carId,
  price,
  user_agent: getOS(),
  ...(reason && { update_reason: reason }),
});

export const updateListingPrice = (authToken: string, carId: Id, price: Numeric) =>
  post<SellerReply>(
    Endpoints.UPDATE_LISTING_PRICE,
    getUpdateListingPriceDictionary(authToken, carId, price),
  ).then(bodyOrEmpty);

export const updateLastPrice = (authToken: string, carId: Id, price: Numeric, reason?: string) =>
  post<SellerReply>(
    Endpoints.UPDATE_LAST_PRICE,
    getUpdateListingPriceDictionary(authToken, carId, price, reason),
  ).then(bodyOrEmpty);

export const getAcceptDealerOfferDictionary = (authToken: string, carId: Id, price: Numeric) => ({
  authToken,
  carId,
  price,
});

export const acceptDealerOffer = (authToken: string, carId: Id, price: Numeric) =>
  post<SellerReply>(Endpoints.DELEAR_OFFER, getAcceptDealerOfferDictionary(authToken, carId, price)).then(
    bodyOrEmpty,
  );

/**
 * `ids` is a single text, sent under the key `id`, not an array.
 */
export const getDismissPriceNotificationDictionary = (authToken: string, ids: string, type: string) => ({
  authToken,
  id: ids,
  type,
});

export const dismissPriceOffer = (authToken: string, ids: string, type: string) =>
  post<SellerReply>(
    Endpoints.DELEAR_OFFER_REJECT,
    getDismissPriceNotificationDictionary(authToken, ids, type),
  ).then(bodyOrEmpty);

/**
 * Looks offers up by inspection, not by `carId`. `inResponse` applies the reader inside the
 * envelope, and either list may be missing, as the `Partial` type says.
 */
export const fetchAllOffersDealsStatus = (inspectionId: Id) =>
  performGetRequest<Envelope<Partial<SellerOffers>>>({
    url: urlOf(Endpoints.GET_OFFERS_AND_DEALS_STATUS),
    params: { inspectionId },
    headers: getSecretKeyHeader(),
  })
    .then(inResponse(readSellerOffers))
    .then(bodyOrEmpty);

export async function changeOfferStatus(
  id: Id,
  status: OfferAnswer,
  authToken: string,
  carId: Id,
  price: Numeric,
) {
  // The stored phone is read first, so a failure there rejects before any request goes out. The
  // push token is read only afterwards, when the body is built.
  const phone = await getStoredPhone();
  return post<SellerReply>(Endpoints.CHANGE_OFFER_STATUS, {
    id,
    status,
    authToken,
    price,
    carId,
    user_agent: getOS(),
    phone,
    Uid: getFirebaseToken(),
  }).then(bodyOrEmpty);
}

/**
 * An absent body becomes `{}`, not an empty list, so test with `Array.isArray` before mapping over
 * the result. A failed request still rejects.
 */
export const getSellerPortalSimilarCars = (id: Id) =>
  performGetRequest<CarPricedElsewhere[]>({
    url: urlOf(Endpoints.GET_SIMILAR_CARS_SELLER_PORTAL),
    params: { id },
    headers: getWebApplicationSecretKeyHeader(),
  }).then(({ data }): CarPricedElsewhere[] | Record<string, never> => data || {});

export const createAddBadgeStatusObject = (authToken: string, carId: Id, type: BadgeKey, days: Numeric) => ({
  authToken,
  carId,
  type,
  days,
  user_agent: getOS(),
});

export const applyBadge = (authToken: string, carId: Id, type: BadgeKey, days: Numeric) =>
  post<SellerReply>(Endpoints.APPLE_BADGE, createAddBadgeStatusObject(authToken, carId, type, days));

/**
 * Passes through the builder for adding, so a key added there reaches the removal request too.
 */
export const createRemoveBadgeStatusObject = (authToken: string, carId: Id, type: BadgeKey) =>
  createAddBadgeStatusObject(authToken, carId, type, REMOVED_BADGE_DAYS);

export const removeBadge = (authToken: string, carId: Id, type: BadgeKey) =>
  postWithSecret<SellerReply>(Endpoints.REMOVE_BADGE, createRemoveBadgeStatusObject(authToken, carId, type));

/**
 * Unlike the bodies for adding and removing, this one has neither `days` nor `user_agent`.
 */
export const createMarkBadgeEligibleStatusObject = (authToken: string, carId: Id, type: BadgeKey) => ({
  authToken,
  carId,
  type,
});

export const markBadgeEligible = (authToken: string, carId: Id, type: BadgeKey) =>
  postWithSecret<SellerReply>(
    Endpoints.SET_BADGE_ELIGIBLE,
    createMarkBadgeEligibleStatusObject(authToken, carId, type),
  );
