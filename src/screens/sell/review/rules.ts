/*
 * Picks the feature list for the review and builds, bottom screen first, the stack that navigation
 * is reset to after publishing.
 */
import { appScreens } from '@/constants/app-screens';
import type { SellerOrigin } from '@/navigation/seller-params';
import type { ReviewCarDetails } from '@/network/operations/pre-publishing-data';
import type { Id } from '@/network/wire';

/**
 * An empty list counts as missing: featuresMain [] with two entries in featuresNew gives
 * featuresNew, and no details at all give [].
 */
export function featuresOf({ featuresMain, featuresNew, features }: ReviewCarDetails = {}) {
  return [featuresMain, featuresNew, features].find((list) => list?.length) ?? [];
}

/** The published ad's portal over the list of ads, and under that whatever the seller came from. */
export function stackAfterPublishing(carId: Id, token: string, origin: SellerOrigin) {
  const list = { name: appScreens.seller_ads_list, params: origin };
  const portal = { name: appScreens.base_seller, params: { data: { token }, carId, ...origin } };
  const more = { name: appScreens.more_initial };
  const fromMore = { screenName: 'more' };

  // The order of the checks matters: 'more' as originScreen ends here, so the last return deals
  // with 'sell' alone, where screenName 'more' gives the deepest stack of four.
  if (origin.originScreen === 'more') return [more, list, portal] as const;
  if (origin.originScreen !== 'sell') return [list, portal] as const;
  return origin.screenName === 'more'
    ? ([more, { name: appScreens.sell1, params: fromMore }, list, portal] as const)
    : ([{ name: appScreens.sell_bottom, params: fromMore }, list, portal] as const);
}
