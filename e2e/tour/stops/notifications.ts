/*
 * Shows the notification list for a buyer, a seller and someone with none, and the prompt for
 * permission. Stored values set the permission state before the steps run.
 */
import { PUT_OFF, withPermission } from '../../support/permission.ts';
import { open, type Stop, see, tap } from '../stop.ts';

/**
 * The seller stop waits for the list before switching tabs. The empty one opens the seller side
 * without an account.
 */
export const notificationStops: Stop[] = [
  {
    name: 'notifications',
    account: 'buyer',
    steps: [open('Notification')],
    shows: { en: 'Picked for you', ar: 'اخترناها لك' },
  },
  {
    name: 'notifications-seller',
    account: 'seller',
    steps: [open('Notification'), see('last_14_days'), tap('seller_label_lower_case')],
    shows: { en: 'You have a new offer', ar: 'وصلك عرض جديد' },
  },
  {
    name: 'notifications-without-permission',
    stored: PUT_OFF,
    steps: [open('Notification')],
    shows: 'last_14_days',
  },
  {
    name: 'notifications-prompt',
    stored: withPermission('denied'),
    steps: [open('HomeScreen')],
    shows: 'noitification_prompt_description',
    leftBy: 'remind_me_later',
  },
  {
    name: 'notifications-empty',
    steps: [open('Notification', { type: 'SELLER' })],
    shows: 'no_notifications_yet',
  },
];
