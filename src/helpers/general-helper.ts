import { objectComparisonHelper } from './collections';
import { formatDate } from './dates';
import { getStoreUrl, onCallBtnTapped, onCallBtnTappedPrePublishing } from './device-actions';
import { calculateSuccessFee } from './market/fees';
import { getPrePublishingProgress, makeUploadedImagesArray } from './market/seller';
import { bytesToMB, formatNumber, formatString, toEnDigits } from './numbers';
import { genericResponse } from './request-checks';
import { makeTitleCase, replaceWebTags, titleCase } from './text';
import { currencyBasedOnCountry } from './units';

/** The general helpers under one name. Screens import from the topic's file, so that they load only that. */
export const GeneralHelper = {
  objectComparisonHelper,
  formatDate,
  getStoreUrl,
  onCallBtnTappedPrePublishing,
  onCallBtnTapped,
  calculateSuccessFee,
  formatNumber,
  formatString,
  toEnDigits,
  bytesToMB,
  genericResponse,
  getPrePublishingProgress,
  makeUploadedImagesArray,
  replaceWebTags,
  makeTitleCase,
  titleCase,
  currencyBasedOnCountry,
};
