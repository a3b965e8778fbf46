import { withPermission } from '../../support/permission.ts';
import { open, type Stop, see, tap } from '../stop.ts';

const NOT_ASKED_AT_START = { notifications_prompt_last_shown_timestamp: String(Date.now()) };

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
    stored: { ...withPermission('denied'), ...NOT_ASKED_AT_START },
    steps: [open('Notification')],
    shows: 'last_14_days',
  },
  {
    name: 'notifications-empty',
    steps: [open('Notification', { type: 'SELLER' })],
    shows: 'no_notifications_yet',
  },
];
