import { getLanguageSavedOnServer } from '@/config/firebase-manager';
import * as language from '@/config/language';
import * as edition from '@/constants/edition';
import { checkIfArrayOfStringAreEqual, deepEqual, moveElementToStart } from './collections';
import {
  composefeedbackEmail,
  getDeviceUniqueID,
  openCallDialog,
  openGenericNumberCallDialog,
  openShareFlow,
} from './device-actions';
import { logAdTypeBottomSheetFirebaseEvents } from './event-log';
import * as fonts from './fonts';
import { hashValue } from './hash';
import * as layout from './layout';
import * as badges from './market/badges';
import * as buyerRecords from './market/buyer-records';
import {
  fetchCityAreas,
  getAddressInEn,
  getCitiesData,
  getCitiesDataById,
  getCityDetailByCityId,
  getFilteredCityDetails,
  getIdFromCityName,
  getLocationId,
  getLocationName,
} from './market/cities';
import { calculateSuccessFeeWithVat, getAmountWithVAT, getMinimumSuccessFee } from './market/fees';
import * as finance from './market/finance';
import * as listings from './market/listings';
import { addCarListToLocalStorage, logOutUser } from './market/seller';
import * as sellerPricing from './market/seller-pricing';
import {
  calculatePercentage,
  floorValueTo500,
  getCommaSeparatedNumber,
  getNumberWithDecimal,
  isNumeric,
  multipleOfCloses,
  toBoolien,
} from './numbers';
import { getPhoneNoTextGenrator, getPhoneNumber } from './phone';
import { isErrorResponse, isNetworkAvailable, splashErrorReportDictionary } from './request-checks';
import * as system from './system';
import {
  camelize,
  capitalizeFirstLetter,
  checkIfStringContainsHyphen,
  nameGenerator,
  toTitleCase,
} from './text';
import { getCurrency, getMilesShortForm } from './units';

/** The app's helpers under one name. Screens import from the topic's file, so that they load only that. */
export const AppUtils = {
  ...edition,
  ...language,
  ...system,
  ...sellerPricing,
  ...listings,
  ...layout,
  ...fonts,
  ...finance,
  ...buyerRecords,
  ...badges,
  getCityDetailByCityId,
  getLocationName,
  getFilteredCityDetails,
  getCitiesData,
  getCitiesDataById,
  getLocationId,
  getIdFromCityName,
  getAddressInEn,
  fetchCityAreas,
  moveElementToStart,
  deepEqual,
  checkIfArrayOfStringAreEqual,
  openShareFlow,
  openCallDialog,
  openGenericNumberCallDialog,
  composefeedbackEmail,
  getDeviceUniqueID,
  logAdTypeBottomSheetFirebaseEvents,
  getAmountWithVAT,
  calculateSuccessFeeWithVat,
  getMinimumSuccessFee,
  hashValue,
  floorValueTo500,
  multipleOfCloses,
  getNumberWithDecimal,
  calculatePercentage,
  getCommaSeparatedNumber,
  isNumeric,
  toBoolien,
  getPhoneNoTextGenrator,
  getPhoneNumber,
  isNetworkAvailable,
  isErrorResponse,
  splashErrorReportDictionary,
  logOutUser,
  addCarListToLocalStorage,
  capitalizeFirstLetter,
  toTitleCase,
  camelize,
  nameGenerator,
  checkIfStringContainsHyphen,
  getCurrency,
  getMilesShortForm,
  getLanguageSavedOnServer,
};
