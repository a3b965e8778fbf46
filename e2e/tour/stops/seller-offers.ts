/*
 * Tours the offers, price watchers and statistics of a seller's ad. The stops open the portal of a
 * demo ad first and go from there to the screen by its route. The kind of ad decides what is
 * found: bargaining has offers and watchers, eligible shows the empty screens. The account is
 * added to all stops at the end.
 */
import { type DemoAdKind, demoAds } from '../../../local-backend/selling/demo-ads.ts';
import { openPortal } from '../seller.ts';
import { holdTimer, lower, open, type Step, type Stop, see, tap } from '../stop.ts';

/**
 * Waits for a widget of the portal before leaving it, so that the route is not opened while the
 * portal is still loading.
 */
const openFromPortal = (kind: DemoAdKind, route: string, params?: object): Step[] => [
  openPortal((edition) => demoAds[edition][kind]),
  see('sell_widget_item_5'),
  open(route, params),
];

const offersOf = (kind: DemoAdKind) => openFromPortal(kind, 'OffersComponentScreen');
const watchersOf = (kind: DemoAdKind) => openFromPortal(kind, 'PriceWatchersComponentScreen');

const FIRST_ACTION = { en: /^Action: /, ar: /^رد على العرض: / };
/**
 * Opens the answers to an offer and picks the one whose text key is `row`. The expiring ad is used
 * only for offers-large-cut, where the counter offer is lowered by 60 steps and a confirmation is
 * asked for.
 */
const answer = (row: string, kind: DemoAdKind = 'bargaining') => [
  ...offersOf(kind),
  tap(FIRST_ACTION),
  tap(row),
];

/**
 * Omitting the account from the type lets the compiler reject a stop that sets one, which the
 * export would overwrite.
 */
const stops: Omit<Stop, 'account'>[] = [
  { name: 'offers-list', steps: [...offersOf('bargaining'), tap('history')], shows: 'action_required' },
  { name: 'offers-none', steps: offersOf('eligible'), shows: 'no_offer_message' },
  { name: 'offers-answers', steps: [...offersOf('bargaining'), tap(FIRST_ACTION)], shows: 'dismiss_des' },
  { name: 'offers-accept', steps: answer('accept_offer'), shows: 'accept_update_price' },
  { name: 'offers-counter', steps: answer('send_counter_offer'), shows: 'counter_label' },
  { name: 'offers-last-price', steps: answer('tell_buyer_last_price'), shows: 'send_message_label' },
  { name: 'offers-invite', steps: answer('invite_buyer_visit_title'), shows: 'notify_appointment' },
  {
    name: 'offers-large-cut',
    steps: [
      ...answer('send_counter_offer', 'expiring'),
      lower('counter_offer_label', 60),
      tap('counter_label'),
    ],
    shows: 'confirm_price_change_description_app',
    leftBy: 'cancel',
  },
  {
    name: 'watchers',
    steps: [...watchersOf('bargaining'), tap(/95,000/), tap({ en: /^Archived/, ar: /^المؤرشفة/ })],
    shows: 'price_watcher_2',
  },
  { name: 'watchers-none', steps: watchersOf('eligible'), shows: 'low_price_watcher_label' },
  {
    name: 'ad-stats',
    steps: openFromPortal('bargaining', 'AdPerformanceComponentScreen'),
    shows: { en: /watching price$/, ar: /يتابعون السعر$/ },
  },
  {
    name: 'offers-answered',
    steps: [...answer('accept_offer'), holdTimer(3000), tap('accept_update_price')],
    shows: 'offer_success_subtitle',
  },
];

export const sellerOfferStops = stops.map((stop): Stop => ({ ...stop, account: 'seller' }));
