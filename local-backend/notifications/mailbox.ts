import type { Wording } from '../wording.ts';

export type Side = 'buyer' | 'seller';

/** The chips of the two lists, in their order. Each is a text key of the app. */
export const topics = {
  buyer: ['your_alerts', 'car_offers', 'great_deals'],
  seller: ['offer_updates', 'ad_updates', 'sell_faster'],
} as const;

export type Topic = (typeof topics)[Side][number];

export type Message = {
  topic: Topic;
  subject: Wording;
  text: Wording;
  /** A path of `picturePaths`. */
  picture: string;
  /** The campaign. */
  eventId: number;
  /** What a tap opens. A `deepLink` is a path of our site. */
  params?: Record<string, string | number>;
};

export type Notification = Message & { readonly id: number; sentAt: number; isRead: boolean };

const sideOf = ({ topic }: Message): Side => (topics.buyer.some((own) => own === topic) ? 'buyer' : 'seller');

/** The notifications of one account, or of one guest's device. */
export class Mailbox {
  /** Whether something has come since the list was last looked at. */
  readonly unviewed: Record<Side, boolean> = { buyer: false, seller: false };
  readonly #notifications: Notification[] = [];

  add(message: Message, { sentAt = Date.now(), isRead = false } = {}) {
    this.#notifications.push({ ...message, id: this.#notifications.length + 1, sentAt, isRead });
    if (!isRead) this.unviewed[sideOf(message)] = true;
  }

  /** Newest first. */
  of(side: Side) {
    return this.#notifications
      .filter((notification) => sideOf(notification) === side)
      .toSorted((one, other) => other.sentAt - one.sentAt || other.id - one.id);
  }

  /** Tells whether there is such a notification. */
  markRead(id: number) {
    const notification = this.#notifications.find((each) => each.id === id);
    if (notification) notification.isRead = true;
    return notification !== undefined;
  }
}
