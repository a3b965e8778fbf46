/*
 * Answers a shopper's requests for the notification list, for the two unviewed flags and for
 * marking one notification as read. Every handler begins with the mailbox of the caller's session:
 * without one, the two reads answer `notSignedIn` and the update answers a plain fail. Reading a
 * list also changes what the status request reports next.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { NotificationStatus } from '../../../src/network/operations/notifications.ts';
import { isSessionOver } from '../../people/shoppers.ts';
import { notificationPageOf } from '../../views/notifications.ts';
import { type Call, done, get, id, inHeader, notSignedIn, post, succeeded } from '../operation.ts';

const credential = inHeader('secretkey');
const count = id.pipe(z.number().positive());

/** Missing for a session that is over. */
const mailboxOf = (call: Call) => (isSessionOver(call) ? undefined : call.world.shoppers.of(call).mailbox);

export const notificationOperations = [
  get(
    Endpoints.NOTIFICATION_LIST,
    { credential, input: { tag_category_id: z.enum(['1', '2']), page: count, limit: count } },
    (call) => {
      const mailbox = mailboxOf(call);
      if (!mailbox) return notSignedIn;
      const side = call.input.tag_category_id === '1' ? 'buyer' : 'seller';
      // Only the first page clears the flag, and only on its own side: category '1' with page 1
      // clears `buyer`, while `seller` and later pages change nothing.
      if (call.input.page === 1) mailbox.unviewed[side] = false;
      return succeeded(notificationPageOf(mailbox.of(side), side, call.input, call));
    },
  ),

  get(Endpoints.NOTIFICATION_STATUS, { credential }, (call) => {
    const mailbox = mailboxOf(call);
    if (!mailbox) return notSignedIn;
    return succeeded<NotificationStatus>({
      has_unviewed_buyer_notification: mailbox.unviewed.buyer,
      has_unviewed_seller_notification: mailbox.unviewed.seller,
    });
  }),

  post(
    Endpoints.UPDATE_NOTIFICATION_STATUS,
    { credential, input: { notification_id: id, status: z.literal(1) } },
    (call) => (mailboxOf(call)?.markRead(call.input.notification_id) ? done : { status: 'fail' }),
  ),
];
