import { AppConstants } from '@/constants/app-constants';
import { getDeviceUniqueID } from '@/helpers/device-actions';
import { listOf, recordOf, toList, toText } from '@/helpers/reply-values';
import { isRefusal } from '@/helpers/request-checks';
import { Endpoints } from '../endpoints';
import { postWithSecret } from '../operation';
import { fetchFirebaseToken, getBasicFirebaseTokenDictionary, getFirebaseToken } from '../push-token';
import { RequestFailure } from '../request-failure';
import { readStored } from '../request-values';
import type { Id, Numeric } from '../wire';

type AlertFilters = {
  minYear?: Numeric | null;
  maxYear?: Numeric | null;
  minPrice?: Numeric | null;
  maxPrice?: Numeric | null;
  /** 1 when the prices are monthly amounts. */
  monthlyPrice?: number;
  minMileage?: Numeric | null;
  maxMileage?: Numeric | null;
  cityId?: Id[] | null;
  fuelType?: Id[];
  carOptions?: Id[];
  features?: string[];
  colors?: string[];
  colourIds?: Id[];
  sellerBadges?: string[];
  /** "automatic" or "manual" */
  transmissionType?: string | null;
  /** Sent as a word ("private"), listed as its filter code ("0"). */
  sellerType?: string | null;
  is_active?: number;
};

/** A saved-search alert as the app builds it. */
export type AlertCriteria = AlertFilters & {
  /** "make:model", or a make alone. */
  makeModels: string[];
  bodyStyles: string[];
  /** The number 1 when there are none. */
  priceGuidanceBadges?: string[] | number;
  alert?: boolean;
  selectedSearchSuggestion?: unknown;
};

/** An alert as it is sent: both lists joined with commas. */
export type SentAlert = Omit<AlertCriteria, 'makeModels' | 'bodyStyles'> & {
  makeModels: string;
  bodyStyles: string;
  auto_created: number;
};

/** An alert as the backend lists it. */
export type StoredAlert = AlertFilters & {
  criteriaId: Id;
  /** Joined with commas; "" or "all" when there are none. */
  makeModels?: string;
  /** Joined with underscores; "all" when there are none. */
  bodyStyles?: string;
  priceGuidanceBadges?: string[];
  auto_created?: number;
};

/** Oldest first. */
export type AlertList = { status?: string; criterias?: StoredAlert[] };

export type AddAlertsReply = { response?: { wishlists?: { criteriaId: Id }[] } };

const readAlertList = recordOf<AlertList>({
  criterias: listOf(
    recordOf<StoredAlert>({
      makeModels: toText,
      bodyStyles: toText,
      sellerType: toText,
      fuelType: toList,
      carOptions: toList,
      features: toList,
      colors: toList,
      colourIds: toList,
      sellerBadges: toList,
      priceGuidanceBadges: toList,
    }),
  ),
});

export const getAsyncFirebaseTokenDictionary = async (updateFcm: boolean) => ({
  ...(await getBasicFirebaseTokenDictionary(updateFcm)),
  Uid: getFirebaseToken() || (await fetchFirebaseToken()).data,
});

export async function getAlertsForCurrentDevice(updateFcm = false) {
  const body = await getAsyncFirebaseTokenDictionary(updateFcm);
  const { data } = await postWithSecret<{ response?: AlertList }>(Endpoints.GET_USER_ALERTS, body);
  return readAlertList(data?.response);
}

export const getAddAlertSubDictionary = (alert: AlertCriteria, autoCreated: number): SentAlert => ({
  ...alert,
  minYear: alert.minYear || 0,
  maxYear: alert.maxYear || 0,
  minPrice: alert.minPrice || 0,
  maxPrice: alert.maxPrice || 0,
  bodyStyles: alert.bodyStyles.join(','),
  makeModels: alert.makeModels.join(','),
  is_active: alert.alert ? 1 : 0,
  auto_created: autoCreated,
});

export const getAddAlertDictionary = async (alerts: AlertCriteria[], autoCreated: number) => ({
  Phone: await readStored(AppConstants.kUserDefaultsPhoneNumberKey),
  Uid: getFirebaseToken(),
  device_id: await getDeviceUniqueID(),
  wishlists: alerts.map((alert) => getAddAlertSubDictionary(alert, autoCreated)),
});

export const addAlertsForCurrentDevice = async (alerts: AlertCriteria[], autoCreated = 0) =>
  postWithSecret<AddAlertsReply>(
    Endpoints.SET_ALERT_CURRENT_DEVICE,
    await getAddAlertDictionary(alerts, autoCreated),
  );

export const updateAlertActiveStatus = (criteria_id: Id, active: boolean) =>
  postWithSecret<{ response?: { status?: string } }>(Endpoints.UPDATE_ALERT_ACTIVE_STATUS, {
    criteria_id,
    is_active: active ? 1 : 0,
  });

export const getRemoveAlertDictionary = (criteriaId: Id) => ({ Uid: getFirebaseToken(), criteriaId });

/** An alert that the backend no longer has counts as removed. */
export async function removeAlertsForCurrentDevice(criteriaId: Id): Promise<void> {
  const body = getRemoveAlertDictionary(criteriaId);
  try {
    const { data } = await postWithSecret(Endpoints.REMOVE_ALERT_CURRENT_DEVICE, body);
    if (isRefusal(data)) throw new Error('The backend did not remove the alert');
  } catch (error) {
    // Of a device without a push token it knows none at all.
    const isGone = body.Uid && error instanceof RequestFailure && error.response?.status === 404;
    if (!isGone) throw error;
  }
}
