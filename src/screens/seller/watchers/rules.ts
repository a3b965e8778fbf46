/*
 * Decides whom a new ad price reaches and what the seller is told about it. createDataList sorts
 * the ad's offers into three lists, and reachedAt picks from the two active ones. The count, the
 * ids and the line above the slider all rest on that one choice, so they agree with each other.
 * Nothing is stored here: the results follow from the arguments and, for texts, from the
 * translations.
 */
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { earnsPriceDropped, isBadgeActive, isBadgeInactive } from '@/helpers/market/seller-badges';
import { formatString, multipleOfCloses } from '@/helpers/numbers';
import { fillTokens, makeTitleCase } from '@/helpers/text';
import type { PriceWatcherOffer, SellerPortalData } from '@/network/operations/seller-portal-data';
import { countPriceTrackers } from '../parts/count-price-trackers';

type Ad = Partial<SellerPortalData>;

export type Watchers = Record<'withPrice' | 'withoutPrice' | 'archived', PriceWatcherOffer[]>;

export const PRICE_STEP = AppConstants.ROUND_OF_VALUE;

/** Not a number without a target, so that no price reaches it. */
export const targetOf = ({ offeredPrice }: PriceWatcherOffer) => formatString(offeredPrice) ?? Number.NaN;

/** Those with a target come highest first. */
export function createDataList({ buyerOffers, offersWithoutPrice, archivedOffers }: Ad): Watchers {
  // The offers are copied because sort works in place and would reorder the ad's own array. A
  // missing target is compared as 0 and goes last, since NaN would spoil the order.
  return {
    withPrice: [...(buyerOffers ?? [])].sort((one, other) => (targetOf(other) || 0) - (targetOf(one) || 0)),
    withoutPrice: offersWithoutPrice ?? [],
    archived: archivedOffers ?? [],
  };
}

/**
 * A target equal to the price is reached. Those without a target are included at whatever price is
 * given, so a caller must check for itself that the price is a cut.
 */
function reachedAt(price: number, { withPrice, withoutPrice }: Watchers) {
  return [...withPrice.filter((watcher) => targetOf(watcher) >= price), ...withoutPrice];
}

export const getNotifiedBuyersLength = (price: number, watchers: Watchers) =>
  reachedAt(price, watchers).length;

/**
 * Targets come first, highest to lowest, then those who wait for any drop. If nobody is reached
 * the result is ''.
 */
export const getNotifiedBuyersIds = (price: number, watchers: Watchers) =>
  reachedAt(price, watchers)
    .map(({ id }) => id)
    .join(',');

export const buyersText = (count: number) => `${count} ${translate(count === 1 ? 'buyer' : 'buyers')}`;

export function titleOf(ad: Ad) {
  const count = countPriceTrackers(ad);
  // Without trackers the title stands alone, with no (0) behind it.
  return translate('price_trackers') + (count ? ` (${count})` : '');
}

/**
 * The translated status is preferred, and the raw one is only tidied when no key came with it.
 */
export const archivedStatusOf = ({ status, status_t_key }: PriceWatcherOffer) =>
  status_t_key ? translate(status_t_key) : makeTitleCase(status);

export function sliderBoundsOf(currentPrice: number) {
  // The fraction is dropped before rounding to the step.
  const roundUp = (price: number) => multipleOfCloses(Math.trunc(price), PRICE_STEP);
  return { min: roundUp(currentPrice / 2), max: roundUp(currentPrice) };
}

/** The line above the slider. */
export function checkForPriceLowerTextScenario(price: number, currentPrice: number, watchers: Watchers) {
  // This has to come first: those who wait for any drop are in every count, so an unchanged price
  // would otherwise promise to notify them.
  if (price >= currentPrice) return translate('slider_price_label_0');
  const reached = getNotifiedBuyersLength(price, watchers);
  if (reached === 0) return translate('slider_price_label_1');
  return `${translate('slider_price_label_2')} ${buyersText(reached)}`;
}

/** After the cut. One that reaches nobody is no news to any buyer. */
export function notifiedText(reached: number) {
  if (reached === 0) return translate('advertising_price_update_success');
  return fillTokens(translate(reached === 1 ? 'notify_buyer' : 'notify_buyers'), {
    buyers: buyersText(reached),
  });
}

/** What a cut to this price means for the two badges. */
export function badgeFollowUpOf(ad: Ad, price: number) {
  const qualifies = earnsPriceDropped(ad, price);
  const asksAboutNegotiable = isBadgeActive(ad.badges?.negotiable);
  const isNewlyEarned = qualifies && isBadgeInactive(ad.badges?.price_dropped);
  const isRenewed = qualifies && isBadgeActive(ad.badges?.price_dropped);
  // A newly earned badge is applied directly only if no question about the negotiable badge is
  // due, and then the screen closes as well. A badge that is already active is applied again in
  // either case.
  const closesScreen = isNewlyEarned && !asksAboutNegotiable;
  return { asksAboutNegotiable, isNewlyEarned, appliesPriceDropped: isRenewed || closesScreen, closesScreen };
}
