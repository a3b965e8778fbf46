/*
 * Signs a seller in by magic link, signs them out, and shows their cars that are on sale. Login
 * exchanges the link's token for a new session, and the other operations answer with
 * `invalidCredentials` when the call has no account. Both car operations draw on `carsOf`, so the
 * list and the portal agree on which cars count.
 */
import { z } from 'zod';
import { Endpoints } from '../../src/network/endpoints.ts';
import type { MagicLinkUser, MyAdsReply } from '../../src/network/operations/seller-account.ts';
import type { SellerReply } from '../../src/network/operations/seller-portal.ts';
import { expected } from '../expected-settings.ts';
import { refusal } from '../http.ts';
import { isOnSale } from '../market/car.ts';
import type { Account } from '../people/accounts.ts';
import { sellerAdOf, sellerPortalOf } from '../views/seller-ads.ts';
import { magicLinkUserOf } from '../views/user.ts';
import { wording } from '../wording.ts';
import type { World } from '../world.ts';
import { get, id, inField, post } from './operation.ts';

const credential = inField('token', expected.SELLER_API_TOKEN);

/** A body status of 401 or 404 makes the app sign out: it is for a bad session and nothing else. */
const invalidCredentials = { status: '401', response: 'Invalid Credentials.' };

const linkExpired = wording(
  'This link has expired. Please ask for a new one.',
  'انتهت صلاحية هذا الرابط. اطلب رابطًا جديدًا.',
);

/**
 * A car that is the seller's but not on sale is left out, and asking for it by number gets the
 * same answer as asking for a stranger's.
 */
const carsOf = (account: Account, { market }: World) =>
  market.cars.filter((car) => car.seller.accountId === account.id && isOnSale(car));

export const sellerOperations = [
  get(
    Endpoints.SELLER_LOGIN_GENERIC,
    { credential, input: { magicLinkToken: z.string().optional() } },
    ({ input, world: { accounts }, language }): SellerReply<MagicLinkUser> => {
      // The field is optional in the schema so that a login without it gets this answer instead of
      // a complaint about the input.
      if (input.magicLinkToken === undefined) throw refusal(501, 'The local backend knows no passwords');

      const account = accounts.redeemMagicLink(input.magicLinkToken);
      if (account === 'unknown') return invalidCredentials;
      // An expired link gets 422 and not 401, so the app can show the reason without signing out.
      if (account === 'expired') return { status: '422', response: linkExpired[language] };
      return { status: '200', response: magicLinkUserOf(account, accounts.openSession(account)) };
    },
  ),

  get('seller-api/logout', {}, ({ world, account, sessionToken }) => {
    if (!account) return invalidCredentials;
    world.accounts.closeSession(sessionToken);
    return { status: '200', response: 'Success.' };
  }),

  post(Endpoints.GET_SELLER_ADS, {}, (call): MyAdsReply | SellerReply => {
    if (!call.account) return invalidCredentials;
    return { status: 200, ads: carsOf(call.account, call.world).map((car) => sellerAdOf(car, call)) };
  }),

  // Car 0 is whichever the seller has.
  get(Endpoints.CAR_DETAIL_POST_PUBLISH, { credential, input: { carId: id.default(0) } }, (call) => {
    if (!call.account) return invalidCredentials;
    const ownCars = carsOf(call.account, call.world);
    // Answered before the search, so a seller with no car on sale gets an empty list even when a
    // number was asked for.
    if (ownCars.length === 0) return { status: '200', response: { cars: [], total_cars: 0 } };

    // With 0 the first test holds for every car, so the first one is taken: of cars 12 and 15,
    // that is 12.
    const car = ownCars.find((own) => call.input.carId === 0 || own.id === call.input.carId);
    if (!car) return { status: '403', response: 'This is not one of your cars.' };
    return { status: '200', response: sellerPortalOf(car, ownCars, call) };
  }),
];
