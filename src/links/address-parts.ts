/*
 * Cuts the parts the app needs out of a link: place, make, model, year, car ids, sub-screen and
 * attribution. Path parts are found either by a fixed position after the host or by counting from
 * the listings word, since a language or place may precede it. A missing part gives an empty text
 * or a default, so callers need no null checks.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { toEnDigits } from '@/helpers/numbers';
import { firstValueOf, pageOf, segmentsOf } from './address';
import { LISTINGS_WORDS, SHORT_URL_POSTFIXES } from './page-kinds';

/** location/used-car/make/model/year/inspectionId-carId/subScreen */
const CAR_SEGMENT = 5;
const NO_ATTRIBUTION = 'deep_link';

export const englishNameOf = (name: string) =>
  FirebaseManager.sharedInstance.getCompleteMakeModelTranslationUsingIterationsEn(name, 'en');

/** What follows "used-cars" in the path. */
function listingNamesOf(url: string) {
  const segments = pageOf(url).split('/').filter(Boolean);
  // The word may be just a part of the segment, and the first such segment wins.
  const start = segments.findIndex((segment) => LISTINGS_WORDS.some((word) => segment.includes(word)));
  return start < 0 ? [] : segments.slice(start + 1);
}

export const parseLocation = (url: string) => segmentsOf(url)[0] ?? '';

export const getMakeModalString = (make: string, model: string) =>
  `${englishNameOf(make)} ${englishNameOf(model)}`.trim();

export function parseMakeModelUrl(url: string) {
  // With a make alone, as in "used-cars/nissan", the model stays empty and the joined name is
  // trimmed.
  const [make = '', model = ''] = listingNamesOf(url).slice(-2);
  return getMakeModalString(make, model);
}

/** location/used-cars/make/model/year-price */
export function parseShortUrl(url: string) {
  const postfix = SHORT_URL_POSTFIXES.find((each) => pageOf(url).includes(each));
  // The postfix and all behind it are cut off first, so that the year is the last name left.
  const names = listingNamesOf(postfix ? url.slice(0, url.indexOf(postfix)) : url);
  const year = toEnDigits(names.pop() ?? '');
  // `pop` has already removed the year, so the last two names are make and model. This order
  // matters.
  const [make = '', model = ''] = names.slice(-2);
  return { location: parseLocation(url), make, model, year };
}

/**
 * In "uae/used-car/toyota/prado/2021/50001-10001" segment 5 splits into inspection 50001 and car
 * 10001.
 */
const carIdsOf = (url: string) => segmentsOf(url)[CAR_SEGMENT]?.split('-') ?? [];

export const getInspectionIDFromUrl = (url: string) => carIdsOf(url)[0] ?? '';

export const getCarIdFromUrl = (url: string) => carIdsOf(url)[1] ?? '';

/** A query behind it stays part of it. */
export const getSubScreenFromDetail = (url: string) => url.split('/').slice(3)[CAR_SEGMENT + 1] ?? '';

export const getSellerPortalSubScreen = (url: string) => segmentsOf(url).at(-1) ?? '';

export const getCardId = firstValueOf;

export const getMagicLinkTokenFrom = firstValueOf;

function attributionValue(url: string, word: string) {
  // The last "?" counts, so an address nested in the query yields its own pairs.
  const pairs = url.includes('?') ? url.slice(url.lastIndexOf('?') + 1).split('&') : [];
  // A part of the key is enough: "source" finds "utm_source=x". Of several matches the last wins,
  // and its value is not unescaped.
  return pairs.findLast((pair) => pair.includes(word))?.split('=')[1];
}

export const getAttributionSource = (url: string) => attributionValue(url, 'source') ?? NO_ATTRIBUTION;

export function getAttributionSiteAndCreativeId(url: string, defaultCreativeId = '') {
  return [
    attributionValue(url, 'site_id') ?? NO_ATTRIBUTION,
    attributionValue(url, 'creative_id') ?? defaultCreativeId,
  ] as const;
}
