/*
 * Sums up for a seller how buyers have responded to an ad: views, calls, messages, leads, offers
 * and price watches. performanceOf reads the counts from the shared world and adds the watch lists
 * that watchersOf prepares. Figures for the last week stand beside the totals, and the arrows are
 * worked out from the two.
 */
import type { PriceWatcherOffer } from '../../src/network/operations/seller-portal-data.ts';
import type { Car } from '../market/car.ts';
import type { EndedWatch, PriceWatch } from '../people/shoppers.ts';
import { DAY } from '../time.ts';
import { type Language, shortDate, withCommas, wording } from '../wording.ts';
import type { World } from '../world.ts';

const withdrawn = wording('withdrawn', 'تم الإلغاء');

/**
 * A rolling span of seven times 24 hours back from now, not calendar days.
 */
const countOfLastWeek = (times: number[]) => times.filter((time) => Date.now() - time < 7 * DAY).length;

/**
 * A watch without a target price, or with 0, gives no offeredPrice.
 */
const watcherOf = ({ id, targetPrice, since }: PriceWatch): PriceWatcherOffer => ({
  id,
  offeredPrice: targetPrice ? withCommas(targetPrice) : undefined,
  createdAt: shortDate(since),
});

/**
 * A withdrawn watch carries its finished wording. Other endings go out as a bare code with a
 * translation key built from it, the ending followed by _offers.
 */
const archivedOf = ({ ending, ...watch }: EndedWatch, language: Language): PriceWatcherOffer => ({
  ...watcherOf(watch),
  ...(ending === 'withdrawn'
    ? { status: withdrawn[language] }
    : { status: ending, status_t_key: `${ending}_offers` }),
});

/**
 * Running watches are split by whether they name a price, so each lands in exactly one of the two
 * lists. Ended ones go to the archive and do not count towards the last seven days.
 */
function watchersOf(car: Car, { shoppers }: World, language: Language) {
  const watches = shoppers.watchersOf(car.id).map(({ watch }) => watch);
  const ended = shoppers.endedWatchesOn(car.id);

  return {
    totalPriceDropsLastSevenDays: countOfLastWeek(watches.map(({ since }) => since)),
    buyerOffers: watches.filter(({ targetPrice }) => targetPrice).map(watcherOf),
    offersWithoutPrice: watches.filter(({ targetPrice }) => !targetPrice).map(watcherOf),
    archivedOffers: ended.map((watch) => archivedOf(watch, language)),
  };
}

/** What buyers have done about a published ad. */
export function performanceOf(car: Car, world: World, language: Language) {
  const views = world.traffic.of(car, 'view');
  const calls = world.traffic.of(car, 'call');
  const messages = world.traffic.of(car, 'whatsapp');
  const leads = world.shoppers.countInterestedIn(car.id);
  const offers = world.offers.on(car.id);
  // Up means that the last week brought more than a quarter of the total: with 100 in all, 26
  // gives 104 > 100 and up, 25 gives down. No traffic at all gives down.
  const trend = ({ total, lastWeek }: typeof views) => (lastWeek * 4 > total ? 'up' : 'down');

  return {
    totalViews: views.total,
    totalViewsLastSevenDays: views.lastWeek,
    viewsThumb: trend(views),
    totalEnquiries: calls.total + messages.total,
    totalEnquiriesLastSevenDays: calls.lastWeek + messages.lastWeek,
    callsThumb: trend(calls),
    total_phone_number_viewed: calls.total,
    total_phone_number_viewed_last_week: calls.lastWeek,
    total_whatsapp_number_viewed: messages.total,
    total_whatsapp_number_viewed_last_week: messages.lastWeek,
    leadsCount: leads,
    leadsCountLastSevenDays: leads,
    leadsThumb: leads > 0 ? 'up' : 'down',
    total_unique_offers_received: offers.length,
    totalPriceOffersLastSevenDays: countOfLastWeek(offers.map(({ madeAt }) => madeAt)),
    ...watchersOf(car, world, language),
  };
}
