/*
 * Lays out one page of a mailbox for the app: entries grouped first by tag and then by age.
 * notificationPageOf cuts the page out of each tag's list, sectionOf names the age group and
 * entryOf writes the entry in the reader's language. The order of the given list is kept
 * throughout.
 */
import type { NotificationEntry, NotificationPage } from '../../src/network/operations/notifications.ts';
import { type Notification, type Side, topics } from '../notifications/mailbox.ts';
import { DAY } from '../time.ts';
import { flag } from '../wording.ts';
import type { Reader } from './reader.ts';

/** "2026-03-05 17:09:38" in this machine's zone: the app reads it in its own. */
const localTime = new Intl.DateTimeFormat('sv-SE', { dateStyle: 'short', timeStyle: 'medium' });

/**
 * A deep link is resolved against the reader's origin, so a bare path becomes a full address while
 * a full address keeps its host. The params then hold the link alone; without a link they pass
 * through as they are.
 */
function entryOf(notification: Notification, side: Side, { language, origin }: Reader): NotificationEntry {
  const { id, subject, text, sentAt, isRead, picture, eventId, params } = notification;
  return {
    id,
    subject: subject[language],
    message: text[language],
    sent_at: localTime.format(sentAt),
    read_status: flag(isRead),
    image: picture,
    svg_path: '',
    events_id: eventId,
    tag_category_id: side === 'buyer' ? 1 : 2,
    params: params?.deepLink ? { deepLink: new URL(String(params.deepLink), origin).href } : params,
  };
}

/**
 * A message sent exactly 14 days ago already counts as earlier.
 */
const sectionOf = ({ sentAt }: Notification) => (Date.now() - sentAt < 14 * DAY ? 'last_14_days' : 'earlier');

/** Each tag is paged by itself, so that a rare one has its chip from the first page on. */
export function notificationPageOf(
  notifications: Notification[],
  side: Side,
  { page, limit }: { page: number; limit: number },
  reader: Reader,
): NotificationPage | [] {
  const tags: Record<string, Record<string, NotificationEntry[]>> = {};
  for (const tag of ['all', ...topics[side]]) {
    const tagged = notifications.filter(({ topic }) => tag === 'all' || tag === topic);
    // Pages count from 1: page 2 with a limit of 10 takes positions 10 to 19. Past the end the
    // slice is empty, and the tag gets no key at all.
    for (const notification of tagged.slice((page - 1) * limit, page * limit)) {
      const title = sectionOf(notification);
      tags[tag] ??= {};
      tags[tag][title] = [...(tags[tag][title] ?? []), entryOf(notification, side, reader)];
    }
  }
  // The list under "all" is at least as long as that of a topic, so when it has nothing on this
  // page the topics have nothing either.
  return tags.all ? tags : [];
}
