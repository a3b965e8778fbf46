/*
 * Turns the payload of a tapped notification into at most one target. `openTarget` registers the
 * tap as the latest arrival and picks a route by the first key present; the routes that search
 * check `isCurrent` after their fetch, so a slow answer cannot replace what the user opened later.
 * The result matters to the caller: a rejection or false leaves the notification unread, while any
 * other outcome, undefined included, counts as followed.
 */
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { DETAIL_SOURCE_HASH } from '@/constants/detail-sources';
import { lookup } from '@/constants/lookup';
import { logData } from '@/helpers/debug-helpers';
import { subScreenFor } from '@/helpers/market/listings';
import { isNumeric } from '@/helpers/numbers';
import { beginArrival } from '@/links/arrival';
import { DeepLinkManager } from '@/links/deep-link-manager';
import { NavigationService } from '@/navigation/navigation-service';
import { alert } from '@/platform/device/alert';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { KnownCar } from '@/search/car/known-car';
import type { ListingHit } from '@/search/listing-hit';
import { algoliaOperationMapper, algoliaRequestOriginMapper } from '@/search/request-labels';
import {
  checkPushNotificationDataForCarIdstoDisplayString,
  checkPushNotificationDataForFeaturedString,
  checkPushNotificationDataForScreenNameKey,
  checkPushNotificationDataForWebLinkKey,
  type PushPayload,
  parseTextAndEmoji,
  textOf,
} from './push-payload';
import { storeSellerHandOver } from './seller-hand-over';

const ORIGIN = algoliaRequestOriginMapper.NOTIFICATION;

/** The first key that is there decides. Fails when what it names cannot be fetched; false when the user knows already. */
export async function openTarget(payload: PushPayload): Promise<unknown> {
  // Taken before any fetch, so that the order of the taps counts and not that of the answers.
  const isCurrent = beginArrival();
  if (checkPushNotificationDataForCarIdstoDisplayString(payload))
    return handleCustomListNotification(payload, isCurrent);
  if (checkPushNotificationDataForFeaturedString(payload))
    return handleFeaturedListNotification(payload, isCurrent);
  if (checkPushNotificationDataForScreenNameKey(payload))
    return handleSpecificScreenNotification(payload, isCurrent);
  // The result is passed on, since false from here means that the user has already been told of
  // the failure.
  if (checkPushNotificationDataForWebLinkKey(payload))
    return DeepLinkManager.sharedInstance.handleNavigation(textOf(payload.deepLink));
}

const findCars = (ids: string[]) =>
  AlgoliaManager.sharedInstance.getListingObjectWithCarIds(ids, ORIGIN, algoliaOperationMapper.DETAIL_CAR);

/** In place of a list of which nothing is left. */
function tellCarsGone() {
  // No result is given back, so the notification still counts as followed and is marked read.
  alert.show({
    title: translate('cars_no_longer_on_sale'),
    buttons: [
      { text: translate('close_label'), style: 'cancel' },
      {
        text: translate('callback_success_16'),
        onPress: () => NavigationService.navigate(appScreens.browse),
      },
    ],
  });
}

/** An id that is named twice counts where it is named last. */
function maintainCarIDOrder(listings: ListingHit[], ids: string[]) {
  // With ids 5,3,5 car 5 has place 2 and car 3 has place 1, so 3 comes first.
  const placeOf = ({ carID }: ListingHit) => ids.lastIndexOf(String(carID));
  return listings.sort((one, other) => placeOf(one) - placeOf(other));
}

async function handleCustomListNotification(payload: PushPayload, isCurrent: () => boolean) {
  // Splitting an empty text gives one empty entry, which the filter drops, so an empty value and
  // one with only bad ids both end at the next check.
  const ids = textOf(payload.carIds).split(',').filter(isNumeric);
  if (ids.length === 0) return;
  // A missing event and '0' are treated alike: `eventId` is then left out of the data.
  const eventId = textOf(payload.eventId) || '0';
  // Each id is asked for once, but `ids` keeps its repeats, which the order needs.
  const listings = await findCars([...new Set(ids)]);
  if (!isCurrent()) return;
  if (listings.length === 0) return tellCarsGone();

  NavigationService.navigate(appScreens.featured_listing, {
    data: {
      hits: maintainCarIDOrder(listings, ids),
      title: parseTextAndEmoji(payload.title),
      noOfPages: 0,
      index: 0,
      isDeepLinked: true,
      ...(eventId !== '0' && { eventId }),
    },
  });
}

function getListingObjectWithFilter(filters: string) {
  const { HITS_PER_PAGE, BASIC_INDEX_NAME } = AppConstants;
  const search = AlgoliaManager.sharedInstance;
  return search.makeRequestWithFiltersForNotification(
    0,
    filters,
    undefined,
    HITS_PER_PAGE,
    BASIC_INDEX_NAME,
    ORIGIN,
  );
}

async function handleFeaturedListNotification(payload: PushPayload, isCurrent: () => boolean) {
  const title = textOf(payload.featuredString);
  const filters = AppConstants.FILTER_STRING_DICTIONARY[title];
  // A title without an entry opens nothing and is still marked read.
  if (!filters) return;
  const { hits, nbPages } = await getListingObjectWithFilter(filters);
  if (!isCurrent()) return;
  if (hits.length === 0) return tellCarsGone();

  NavigationService.navigate(appScreens.featured_listing, {
    data: { hits, title, filters, noOfPages: nbPages ?? 0, index: 0, isDeepLinked: false },
  });
}

async function handleSpecificScreenNotification(payload: PushPayload, isCurrent: () => boolean) {
  const subScreenName = textOf(payload.subScreenName);
  switch (payload.screenName) {
    case appScreens.sell_flow1:
      return NavigationService.navigate(appScreens.sell1);
    case 'sellerLogin':
      NavigationService.navigate(appScreens.label_sell);
      // Returned so that the caller waits for the storing before it marks the message read.
      return storeSellerHandOver({ car: textOf(payload.car), subScreenName });
    case 'NotificationHistory':
      return NavigationService.navigate(appScreens.notification, { type: subScreenName });
    case 'Detail':
      return handleCarDetailNotification(payload, isCurrent);
    default:
      logData('A push message names a screen that nobody knows', payload);
  }
}

async function handleCarDetailNotification(payload: PushPayload, isCurrent: () => boolean) {
  const carId = textOf(payload.car);
  // Stops a value like '../../user' before it reaches the search.
  if (!isNumeric(carId)) return;

  // An empty result leaves `listing` undefined, and the bare id is used instead.
  const [listing] = await findCars([carId]);
  if (!isCurrent()) return;
  // What the search lacks, the page finds on record, or says that it is no longer on sale.
  const data: KnownCar = listing ?? { carID: Number(carId) };

  // Without a source the visit counts as a push; a known one is translated by the table, and an
  // unknown one, even 'constructor', gives undefined.
  const source = textOf(payload.source);
  NavigationService.navigate(appScreens.car_detail, {
    data,
    subScreen: subScreenFor(data.inspectionStatus, textOf(payload.subScreenName)),
    source: source ? lookup(DETAIL_SOURCE_HASH)[source] : DETAIL_SOURCE_HASH.pushNotification,
    eventID: textOf(payload.eventId) || undefined,
  });
}
