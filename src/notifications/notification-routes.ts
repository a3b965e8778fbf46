import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { DETAIL_SOURCE_HASH } from '@/constants/detail-sources';
import { lookup } from '@/constants/lookup';
import { logData } from '@/helpers/debug-helpers';
import { isNewForDeepLinkAndNotification, isSoldForDeepLinkAndNotification } from '@/helpers/market/listings';
import { isNumeric } from '@/helpers/numbers';
import { DeepLinkManager } from '@/links/deep-link-manager';
import { NavigationService } from '@/navigation/navigation-service';
import { ApiService } from '@/network/api-service';
import { storage } from '@/platform/device/storage';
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

/** The first key that is there decides. Fails when what it names cannot be fetched. */
export async function openTarget(payload: PushPayload) {
  if (checkPushNotificationDataForCarIdstoDisplayString(payload))
    return handleCustomListNotification(payload);
  if (checkPushNotificationDataForFeaturedString(payload)) return handleFeaturedListNotification(payload);
  if (checkPushNotificationDataForScreenNameKey(payload)) return handleSpecificScreenNotification(payload);
  if (checkPushNotificationDataForWebLinkKey(payload))
    return DeepLinkManager.sharedInstance.handleNavigation(textOf(payload.deepLink));
}

const findCars = (ids: string[]) =>
  AlgoliaManager.sharedInstance.getListingObjectWithCarIds(ids, ORIGIN, algoliaOperationMapper.DETAIL_CAR);

/** An id that is named twice counts where it is named last. */
function maintainCarIDOrder(listings: ListingHit[], ids: string[]) {
  const placeOf = ({ carID }: ListingHit) => ids.lastIndexOf(String(carID));
  return listings.sort((one, other) => placeOf(one) - placeOf(other));
}

async function handleCustomListNotification(payload: PushPayload) {
  const isStillThere = NavigationService.rememberPlace();
  const ids = textOf(payload.carIds).split(',');
  const eventId = textOf(payload.eventId) || '0';
  const listings = await findCars([...new Set(ids)]);
  if (listings.length === 0 || !isStillThere()) return;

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

async function handleFeaturedListNotification(payload: PushPayload) {
  const title = textOf(payload.featuredString);
  const filters = AppConstants.FILTER_STRING_DICTIONARY[title];
  if (!filters) return;
  const isStillThere = NavigationService.rememberPlace();
  const { hits, nbPages } = await getListingObjectWithFilter(filters);
  if (hits.length === 0 || !isStillThere()) return;

  NavigationService.navigate(appScreens.featured_listing, {
    data: { hits, title, filters, noOfPages: nbPages ?? 0, index: 0, isDeepLinked: false },
  });
}

async function handleSpecificScreenNotification(payload: PushPayload) {
  const subScreenName = textOf(payload.subScreenName);
  switch (payload.screenName) {
    case appScreens.sell_flow1:
      return NavigationService.navigate(appScreens.sell1);
    case 'sellerLogin':
      NavigationService.navigate(appScreens.label_sell);
      return storeSellerHandOver({ car: textOf(payload.car), subScreenName });
    case 'NotificationHistory':
      return NavigationService.navigate(appScreens.notification, { type: subScreenName });
    case 'Detail':
      return handleCarDetailNotification(payload);
    default:
      logData('A push message names a screen that nobody knows', payload);
  }
}

async function handleCarDetailNotification(payload: PushPayload) {
  const carId = textOf(payload.car);
  if (!isNumeric(carId)) return;

  const isStillThere = NavigationService.rememberPlace();
  const [listing] = await findCars([carId]);
  const data: KnownCar = listing ?? (await getCarData(carId));
  if (isNewForDeepLinkAndNotification(data.inspectionStatus) || !isStillThere()) return;

  const source = textOf(payload.source);
  NavigationService.navigate(appScreens.car_detail, {
    data,
    subScreen: isSoldForDeepLinkAndNotification(data.inspectionStatus) ? '' : textOf(payload.subScreenName),
    source: source ? lookup(DETAIL_SOURCE_HASH)[source] : DETAIL_SOURCE_HASH.pushNotification,
    eventID: textOf(payload.eventId) || undefined,
  });
}

async function getCarData(carId: string): Promise<KnownCar> {
  const phone = await storage.get(AppConstants.kUserDefaultsPhoneNumberKey);
  const { car, salePrice } = await ApiService.sharedInstance.getCarDetailOverview(carId, phone, 1);
  if (!car?.info) throw new Error(`The reply holds no car ${carId}`);

  const { make, model, trim, year, mileage, profilePic } = car.info;
  return {
    carID: Number(car.id),
    inspectionID: Number(car.inspectionId),
    inspectionStatus: Number(car.inspectionStatus),
    make,
    make_ar: make,
    displayMake: make,
    model,
    displayModel: model,
    displayTrim: trim,
    year: Number(year),
    mileage: Number(mileage),
    photo: profilePic,
    salePrice,
    GCCspecs: car.GCCspecs,
    city: car.location?.city_id,
    certified_dealer_id: Number(car.certified_dealer_id) || 0,
    dealership_info: car.dealership_info,
  };
}
