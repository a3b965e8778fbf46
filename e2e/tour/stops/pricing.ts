/*
 * Walks the seller through the pricing and badge screens of a demo ad, until each stop's `shows`
 * is on screen. The paths all start in the seller portal, and longer ones spread shorter ones, so
 * a change to an early step reaches every stop built on it. The list leaves out the account, which
 * the export adds.
 */
import { type DemoAdKind, demoAds } from '../../../local-backend/selling/demo-ads.ts';
import { openPortal } from '../seller.ts';
import { holdTimer, lower, open, type Step, type Stop, see, tap } from '../stop.ts';

/**
 * The ad is looked up when the step runs, because the edition is known only then. Waiting for
 * price_trackers keeps the next step from starting before the portal is there.
 */
const inPortal = (kind: DemoAdKind): Step[] => [
  openPortal((edition) => demoAds[edition][kind]),
  see('price_trackers'),
];
const toPricing = (kind: DemoAdKind) => [...inPortal(kind), tap(/Set car price|حدّد سعر السيارة/)];
/**
 * The stops below pass 1 for urgent sale, 2 for negotiable, 3 for price dropped and 4 for the
 * deal.
 */
const toBadge = (badgeType: number) => [
  ...inPortal('bargaining'),
  open('SellerPortalBadgesScreen', { badgeType }),
];

/**
 * The English string has to match the whole label, the Arabic pattern only its beginning.
 */
const GET_GREAT_PRICE = { en: 'Get "Great price" badge', ar: /^احصل على شارة «سعر ممتاز»/ };
const confirmUrgentSale = [...toBadge(1), tap('enable_badge')];

const sellerStops: Stop[] = [
  { name: 'pricing', steps: toPricing('bargaining'), shows: 'update_lst' },
  {
    name: 'pricing-typed',
    steps: [...toPricing('sellerManaged'), lower('advertising_price', -60)],
    shows: 'price_validation',
  },
  {
    name: 'pricing-keep-negotiable',
    steps: [...toPricing('withBadges'), lower('advertising_price', 2), tap('update_adv')],
    shows: 'remove_badge_validation',
  },
  {
    name: 'pricing-badge-offer',
    steps: [...toPricing('bargaining'), lower('your_last_price', 4), tap('update_lst')],
    shows: 'qualified_badge',
  },
  { name: 'badge-negotiable', steps: toBadge(2), shows: 'update_earn_badge1' },
  { name: 'badge-price-dropped', steps: toBadge(3), shows: 'update_ad_price' },
  {
    name: 'badge-price-dropped-active',
    steps: [...toBadge(3), holdTimer(3000), tap('update_get_badge')],
    shows: 'badge_active',
  },
  { name: 'badge-deal', steps: toBadge(4), shows: 'choose_badge' },
  {
    name: 'badge-deal-done',
    steps: [...toBadge(4), holdTimer(2000), tap(GET_GREAT_PRICE)],
    shows: 'well_done',
  },
  { name: 'badge-urgent-sale', steps: toBadge(1), shows: 'days_left' },
  { name: 'badge-urgent-sale-confirmation', steps: confirmUrgentSale, shows: 'urgent_sale_confirmation' },
  {
    name: 'badge-urgent-sale-enabled',
    steps: [...confirmUrgentSale, tap('confirm_active_badge')],
    shows: 'urgent_sale_enabled',
  },
];

export const pricingStops = sellerStops.map((stop): Stop => ({ ...stop, account: 'seller' }));
