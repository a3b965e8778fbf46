/*
 * Fills the mailboxes of a region's two demo accounts from the cars, ads and offers already in the
 * world. Buyers' news and price cuts go to both accounts, sellers' news and weekly reports to the
 * seller alone, and real offers and answers follow with their own times. Rows can be added in any
 * order because `Mailbox` sorts by time when it is read, but the offers must exist before this
 * runs.
 */
import type { Region } from '../../src/platform/default-settings.ts';
import { carOf } from '../deals/demo-deals.ts';
import { demoAccounts } from '../demo-accounts.ts';
import { demoCars } from '../demo-cars.ts';
import { type Car, isOnSale } from '../market/car.ts';
import { pagePaths } from '../page-paths.ts';
import { demoAds } from '../selling/demo-ads.ts';
import { DAY, HOUR, MINUTE } from '../time.ts';
import { type Wording, wording } from '../wording.ts';
import type { World } from '../world.ts';
import { campaign, HOT_DEALS_EVENT } from './campaigns.ts';
import type { Mailbox, Message, Topic } from './mailbox.ts';
import { about, priceCutMessage, toCar, toPortal } from './messages.ts';
import { mailboxOf, notifyBuyerOfAnswer, notifySellerOfOffer } from './notify.ts';

const JUST_FOR_YOU_EVENT = 86;
const REMINDER_EVENT = 20;
/** So many older rows carry each list beyond its first page. */
const OLDER_ROWS = 22;

/**
 * `looks` may come from `campaign` or from `about`, as both give subject, text and picture.
 * Without `params` the row names nothing to open.
 */
const note = (topic: Topic, looks: ReturnType<typeof campaign>, params?: Message['params']): Message => ({
  topic,
  eventId: REMINDER_EVENT,
  ...looks,
  params,
});

/** Subject and text, by the part of a car's page that the row opens. */
const toBuyers: Record<string, [Wording, Wording]> = {
  'make-offer': [
    wording('Name your price', 'اقترح سعرك'),
    wording('The seller of the {car} is open to offers.', 'بائع {car} يستقبل العروض.'),
  ],
  'test-drive': [
    wording('Take it for a drive', 'جرّب قيادتها'),
    wording('The {car} is free for a test drive this week.', 'يمكنك تجربة قيادة {car} هذا الأسبوع.'),
  ],
  'track-price': [
    wording('Waiting for a better price?', 'تنتظر سعرًا أفضل؟'),
    wording('We can tell you when the {car} gets cheaper.', 'يمكننا تنبيهك عندما ينخفض سعر {car}.'),
  ],
  reserve: [
    wording('Others are looking too', 'هناك مهتمون آخرون'),
    wording('Reserve the {car} before it is gone.', 'احجز {car} قبل أن تُباع.'),
  ],
  ask: [
    wording('Any questions?', 'هل لديك سؤال؟'),
    wording('Ask us anything about the {car}.', 'اسألنا ما تشاء عن {car}.'),
  ],
};

/** The same by the section of the portal. */
const toSellers: Record<string, [Topic, Wording, Wording]> = {
  pricewatchers: [
    'offer_updates',
    wording('Buyers are watching your price', 'مشترون يتابعون سعرك'),
    wording('See what they would pay for your {car}.', 'اطّلع على ما يعرضونه مقابل سيارتك {car}.'),
  ],
  pricing: [
    'sell_faster',
    wording('Is your price right?', 'هل سعرك مناسب؟'),
    wording('Compare {price} with what similar cars sell for.', 'قارن {price} بأسعار السيارات المشابهة.'),
  ],
  availability: [
    'ad_updates',
    wording('When can buyers come?', 'متى يمكن للمشترين الحضور؟'),
    wording('Keep the test drive times of your {car} up to date.', 'حدّث أوقات تجربة قيادة سيارتك {car}.'),
  ],
  featuredAd: [
    'sell_faster',
    wording('Stand out at the top', 'تصدّر نتائج البحث'),
    wording('Feature your {car}, and more buyers will see it.', 'ميّز إعلان {car} ليراه مشترون أكثر.'),
  ],
  '': [
    'ad_updates',
    wording('Your ad is live', 'تم نشر إعلانك'),
    wording('Buyers can now find your {car}.', 'يمكن للمشترين الآن العثور على سيارتك {car}.'),
  ],
};

/**
 * The order of the array matters: `fill` dates each row by its place and leaves the first three
 * unread. A new row at the top therefore makes all the others older and turns the third one read.
 */
function buyersNews(world: World, region: Region, onSale: Car[]): Message[] {
  const inspected = carOf(world, demoCars[region].inspected);
  const sold = carOf(world, demoCars[region].sold);
  // There is no fixed id for this one. The first `not-listed` car of the region is taken, and if
  // there is none, `carOf` is called with undefined.
  const unlisted = carOf(
    world,
    world.market.cars.find((car) => car.region === region && car.status === 'not-listed')?.id,
  );
  // `params` holds only strings and numbers, so several ids travel as one string, such as
  // "10001,10002".
  const list = (cars: Car[]) => ({ carIds: cars.map(({ id }) => id).join(',') });

  // The first row takes the last five cars on sale and the second the three before them, so they
  // share none. Of 30 cars these are indexes 25 to 29, then 24, 23 and 22 after the reversal. The
  // wording promises five and three, which needs at least eight cars on sale.
  return [
    {
      topic: 'your_alerts',
      eventId: JUST_FOR_YOU_EVENT,
      ...campaign(
        'heart-outline',
        wording('Picked for you', 'اخترناها لك'),
        wording('Five cars like the ones you have looked at.', 'خمس سيارات تشبه ما شاهدته.'),
      ),
      params: list(onSale.slice(-5)),
    },
    {
      topic: 'great_deals',
      eventId: HOT_DEALS_EVENT,
      ...campaign(
        'fire',
        wording('Three for the weekend', 'ثلاث سيارات لنهاية الأسبوع'),
        wording('Our team\\u2019s favourites of the week.', 'اختيارات فريقنا لهذا الأسبوع.'),
      ),
      params: list(onSale.slice(-8, -5).toReversed()),
    },
    note(
      'your_alerts',
      campaign(
        'magnify',
        wording('New matches for Toyota', 'نتائج جديدة لسيارات تويوتا'),
        wording('Cars that fit your search have come in.', 'وصلت سيارات تطابق بحثك.'),
      ),
      { deepLink: pagePaths.listings(region, 'Toyota') },
    ),
    ...Object.entries(toBuyers).map(([part, words]) =>
      note('your_alerts', about(inspected, ...words), toCar(inspected, part)),
    ),
    note(
      'your_alerts',
      about(
        sold,
        wording('A car you liked is sold', 'بيعت سيارة أعجبتك'),
        wording('The {car} has found a new owner.', 'وجدت {car} مالكًا جديدًا.'),
      ),
      toCar(sold, 'make-offer'),
    ),
    note(
      'your_alerts',
      about(
        unlisted,
        wording('Coming soon', 'قريبًا'),
        wording('A {car} is being inspected. It is not on sale yet.', 'نفحص الآن {car}. لم تُعرض للبيع بعد.'),
      ),
      toCar(unlisted),
    ),
    note(
      'great_deals',
      campaign(
        'cash-multiple',
        wording('Selling your old car?', 'تريد بيع سيارتك الحالية؟'),
        wording('You set the price, and we do the rest.', 'أنت تحدد السعر ونحن نتولى الباقي.'),
      ),
      { screenName: 'SellFlow1' },
    ),
    note(
      'great_deals',
      campaign(
        'bell-outline',
        wording('Sellers have a list of their own', 'للبائعين قائمة خاصة'),
        wording('Offers on your cars arrive there.', 'تصلك فيها العروض على سياراتك.'),
      ),
      { screenName: 'NotificationHistory', subScreenName: 'SELLER' },
    ),
  ];
}

/**
 * Serves both as the newest row of the seller's news and, repeated over the ads, as the older
 * rows.
 */
const weeklyReport = (car: Car) =>
  note(
    'ad_updates',
    about(
      car,
      wording('Your week in numbers', 'أسبوعك بالأرقام'),
      wording('See how many people looked at your {car}.', 'اطّلع على عدد من شاهدوا سيارتك {car}.'),
    ),
    toPortal(car, 'performance'),
  );

function sellersNews(world: World, region: Region): Message[] {
  const car = carOf(world, demoAds[region].bargaining);
  // Each key of `toSellers` becomes the section that `toPortal` opens, and the empty key opens the
  // portal with no section named. Together that makes seven rows, of which `fill` marks the last
  // four read.
  return [
    weeklyReport(car),
    ...Object.entries(toSellers).map(([part, [topic, ...words]]) =>
      note(topic, about(car, ...words), toPortal(car, part)),
    ),
    note(
      'sell_faster',
      campaign(
        'bell-outline',
        wording('Answer quickly', 'سارع بالرد'),
        wording(
          'Buyers who hear back within a day rarely move on.',
          'المشتري الذي يصله رد خلال يوم نادرًا ما يتراجع.',
        ),
      ),
    ),
  ];
}

/** The news are of the last days, the first few unread. The older rows lie two days apart. */
function fill(mailbox: Mailbox | undefined, news: Message[], older: Message[], now: number) {
  for (const [place, message] of news.entries()) {
    // 437 minutes are 7 h 17 min, so place 0 is 10 h 30 min old, place 1 is 17 h 47 min, and place
    // 3, the first read one, is 32 h 21 min. Twelve rows reach back less than four days, which
    // keeps them above the older ones.
    mailbox?.add(message, { sentAt: now - 10.5 * HOUR - place * 437 * MINUTE, isRead: place > 2 });
  }
  for (const [place, message] of older.entries()) {
    // Place 0 is 7 days old and place 21 about 50 days. The extra 83 minutes give the rows
    // different times of day.
    mailbox?.add(message, { sentAt: now - 7 * DAY - place * (2 * DAY + 83 * MINUTE), isRead: true });
  }
}

/** Between them the two demo accounts have a row for everything that a notification can open. */
export function openDemoNotifications(world: World, region: Region) {
  const now = Date.now();
  const { buyer, seller } = demoAccounts[region];
  const onSale = world.market.cars.filter((car) => car.region === region && isOnSale(car));
  // At most the last 22 cars with a price drop; a region with fewer gets a shorter list.
  const cuts = onSale.filter((car) => car.priceDrop).slice(-OLDER_ROWS);
  // A seller can buy as well, so both accounts get the buyer's side.
  for (const { phone } of [buyer, seller]) {
    fill(mailboxOf(world, phone), buyersNews(world, region, onSale), cuts.map(priceCutMessage), now);
  }

  const ads = world.market.adsOf(seller.id).filter(isOnSale);
  // The ads are repeated until there are 22 rows: with 3 ads, places 0, 3 and 6 report on the same
  // car. Without ads, `place % 0` is NaN, the lookup finds nothing and `carOf` gets undefined.
  const reports = Array.from({ length: OLDER_ROWS }, (_, place) =>
    weeklyReport(carOf(world, ads[place % ads.length]?.id)),
  );
  fill(mailboxOf(world, seller.phone), sellersNews(world, region), reports, now);
  // These rows carry the time of the offer, so they sort in among the news by age. They are added
  // unread and raise the seller flag.
  for (const car of ads) {
    for (const offer of world.offers.on(car.id)) notifySellerOfOffer(world, car, offer);
  }

  for (const car of onSale) {
    // Looks up the buyer's own offer on each car. One that has no answer yet adds no row.
    const offer = world.offers.of(buyer.phone, car.id);
    if (offer) notifyBuyerOfAnswer(world, car, offer);
  }
}
