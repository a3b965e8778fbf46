/*
 * Builds messages that are about no single car, and a mailbox that starts out with a set of them.
 * The looks from `campaign` are spread into a message, which adds the topic, the event and what a
 * tap carries; `newMailbox` then adds the list to a fresh `Mailbox` one by one.
 */
import { type CampaignSymbol, picturePaths } from '../picture-paths.ts';
import { HOUR } from '../time.ts';
import { type Wording, wording } from '../wording.ts';
import { Mailbox, type Message } from './mailbox.ts';

export const HOT_DEALS_EVENT = 57;

export const campaign = (symbol: CampaignSymbol, subject: Wording, text: Wording) => ({
  subject,
  text,
  picture: picturePaths.campaign(symbol),
});

const featured = (featuredString: string, ...looks: Parameters<typeof campaign>): Message => ({
  topic: 'great_deals',
  eventId: HOT_DEALS_EVENT,
  ...campaign(...looks),
  params: { featuredString },
});

/** What everybody is told, in both editions. */
const welcome = [
  featured(
    'Newly Added',
    'new-box',
    wording('Welcome to Rovendix', 'أهلًا بك في روفندكس'),
    wording('Start with the cars that came in this week.', 'ابدأ بالسيارات التي وصلت هذا الأسبوع.'),
  ),
  featured(
    'Hottest Deals',
    'fire',
    wording('The hottest deals', 'أقوى الصفقات'),
    wording('Top-rated cars below their market price.', 'سيارات بأعلى تقييم وبأقل من سعر السوق.'),
  ),
  featured(
    'Best Priced',
    'tag-outline',
    wording('Best priced cars', 'سيارات بأفضل الأسعار'),
    wording('More car for your money.', 'قيمة أكبر مقابل ما تدفعه.'),
  ),
  featured(
    'Top Condition',
    'medal-outline',
    wording('In top condition', 'بحالة ممتازة'),
    wording('The cars that did best in our inspection.', 'السيارات الأفضل نتيجةً في فحصنا.'),
  ),
];

/** Everybody starts with an unread welcome. */
export function newMailbox() {
  const mailbox = new Mailbox();
  for (const [place, message] of welcome.entries()) {
    // Place 0 is 1 hour old, place 1 is 27 hours and place 3 is 79, so newest first gives the
    // order above. `isRead` is left at false, and the topic `great_deals` raises the buyer flag
    // only.
    mailbox.add(message, { sentAt: Date.now() - (1 + 26 * place) * HOUR });
  }
  return mailbox;
}
