/*
 * Answers requests about the caller's session, a phone number, signing out and the notification
 * flags. Handlers receive the account along with the session token, and a missing account is their
 * sign that the session is not valid.
 */
import { z } from 'zod';
import { Endpoints } from '../../src/network/endpoints.ts';
import type { UserExistReply } from '../../src/network/operations/account.ts';
import type { NotificationStatus } from '../../src/network/operations/notifications.ts';
import { userPayloadOf } from '../views/user.ts';
import { done, get, inField, inHeader, notSignedIn, post, succeeded } from './operation.ts';

export const accountOperations = [
  get(Endpoints.GET_USER_SESSION_DATA, { credential: inField('secretkey') }, ({ account, sessionToken }) =>
    account ? succeeded(userPayloadOf(account, sessionToken)) : notSignedIn,
  ),

  // Knowing a number is not being its owner: the user goes only to a session of that same number.
  post(
    Endpoints.USER_AUTHENICATE,
    { input: { phone: z.union([z.string().min(1), z.int()]) } },
    ({ input, world, account, sessionToken }): UserExistReply => {
      // An unknown number gives a bare false, the caller's own number the full user, and somebody
      // else's only the alternate phone. The test with `===` relies on both being the same object,
      // not two equal copies.
      const owner = world.accounts.byPhone(input.phone);
      if (!owner) return { status: false };
      if (owner === account) return { status: true, user: userPayloadOf(owner, sessionToken) };
      return { status: true, user: { userDetails: { alternatePhone: owner.alternatePhone } } };
    },
  ),

  post(Endpoints.LOGOUT, {}, ({ world, account, sessionToken }) => {
    if (!account) return { status: 401, message: 'The session is not valid' };
    world.accounts.closeSession(sessionToken);
    return done;
  }),

  get(Endpoints.NOTIFICATION_STATUS, { credential: inHeader('secretkey') }, (call) => {
    // A token that leads to no account is refused, while a call with no token goes on as a guest
    // with flags of its own.
    if (call.sessionToken && !call.account) return notSignedIn;
    const { unread } = call.world.shoppers.of(call);
    return succeeded<NotificationStatus>({
      has_unviewed_buyer_notification: unread.buyer,
      has_unviewed_seller_notification: unread.seller,
    });
  }),
];
