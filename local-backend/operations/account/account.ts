/*
 * Handles the caller's session, phone lookup, signing out, profile changes and the deletion of an
 * account. Handlers receive the account together with the session token and check first that there
 * is one. Deletion spans several stores of the world, which is why it has a function of its own.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { UserExistReply } from '../../../src/network/operations/account.ts';
import { refusal } from '../../http.ts';
import { type Account, nameParts } from '../../people/accounts.ts';
import { userPayloadOf } from '../../views/user.ts';
import type { World } from '../../world.ts';
import { done, get, id, inField, notSignedIn, post, succeeded } from '../operation.ts';
import { personFields } from './sign-in.ts';

const sessionOver = { status: 401, message: 'The session is not valid' };

function deleteAccount({ accounts, market, shoppers, offers, bookings }: World, account: Account) {
  for (const car of market.adsOf(account.id)) {
    // The new seller has no `accountId`, so later offers on the car notify nobody.
    market.update(car.id, { status: 'removed', seller: { name: '', phone: '' } });
  }
  // Offers and bookings are kept by phone number, not by account id. If they stayed, the next
  // person to sign up with that number would find them.
  offers.forget(account.phone);
  bookings.forget(account.phone);
  shoppers.forget(account);
  accounts.remove(account);
}

export const accountOperations = [
  get(Endpoints.GET_USER_SESSION_DATA, { credential: inField('secretkey') }, ({ account, sessionToken }) =>
    account ? succeeded(userPayloadOf(account, sessionToken)) : notSignedIn,
  ),

  // Knowing a number is not being its owner: the user goes only to a session of that same number.
  post(
    Endpoints.USER_AUTHENICATE,
    { input: { phone: z.union([z.string().min(1), z.int()]) } },
    ({ input, world, account, sessionToken }): UserExistReply => {
      const owner = world.accounts.byPhone(input.phone);
      if (!owner) return { status: false };
      if (owner === account) return { status: true, user: userPayloadOf(owner, sessionToken) };
      return { status: true, user: { userDetails: { alternatePhone: owner.alternatePhone } } };
    },
  ),

  post(Endpoints.LOGOUT, {}, ({ world, account, sessionToken }) => {
    if (!account) return sessionOver;
    world.accounts.closeSession(sessionToken);
    return done;
  }),

  // The app reads only the HTTP status of this one.
  post(Endpoints.UPDATE_USER_PROFILE, { input: personFields }, ({ input, account, sessionToken }) => {
    // Thrown and not returned like `sessionOver` elsewhere, so that the 401 becomes the HTTP
    // status.
    if (!account) throw refusal(401, sessionOver.message);
    const { name, ...contact } = input;
    // `Object.assign` writes into the account itself before the payload is built, so the reply and
    // every other session show the new values.
    return userPayloadOf(Object.assign(account, nameParts(name), contact), sessionToken);
  }),

  post(
    Endpoints.DELETE_SELLER_ACCOUNT,
    { credential: inField('token'), input: { sellerId: id } },
    ({ input, world, account }) => {
      if (!account) return sessionOver;
      // The id in the request has to match the session's account; a valid session alone does not
      // allow deleting another one. `String` makes an id sent as a number comparable.
      if (account.id !== String(input.sellerId)) return { status: 403, message: 'This is not your account' };
      deleteAccount(world, account);
      return { status: 200 };
    },
  ),
];
