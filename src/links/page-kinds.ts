/*
 * Tells from an address which kind of page it names. The tests are loose and can overlap, so the
 * caller's order of asking decides.
 */
import { AppConstants } from '@/constants/app-constants';
import { settings } from '@/platform/settings';
import { pageOf } from './address';

export const LISTINGS_WORDS = ['used-cars', 'حراج-السيارات'];
export const SHORT_URL_POSTFIXES = [AppConstants.SHORT_URL_POSTFIX_AR, AppConstants.SHORT_URL_POSTFIX_EN];

/** A word in the query, such as a campaign's name, says nothing about the page. */
const pageHas = (url: string, ...words: string[]) => words.some((word) => pageOf(url).includes(word));

export const isUsedCarsType = (url: string) => pageHas(url, ...LISTINGS_WORDS);

/**
 * Also true for "used-cars"; ask `isUsedCarsType` first.
 */
export const isUsedCarType = (url: string) => pageHas(url, 'used-car');

export const isUsedCarSellType = (url: string) => pageHas(url, 'used-car/sell');

/**
 * Says only that the page does not contain "search", so it holds for addresses without a make too.
 */
export const isMakeModelUrl = (url: string) => !pageHas(url, 'search');

export const isShortUrl = (url: string) => pageHas(url, ...SHORT_URL_POSTFIXES);

export const isSearchedQuery = (url: string) => url.includes('?');

export const checkIfSellPageUrl = (url: string) => url.endsWith('/used-car/sell');

/**
 * The last character must be a Latin letter: "sell/toyota" passes, "sell/2020" does not.
 */
export const checkIfSellGenericPage = (url: string) => /\/used-car\/sell\/.*[a-z]$/i.test(url);

export const checkIfLoginPageUrl = (url: string) => pageHas(url, '/seller/login');

export const checkIfSellerAds = (url: string) => pageHas(url, '/seller/ads');

export const checkIfSellerPortalUrl = (url: string) => pageHas(url, '/seller/') && /id=\d/.test(url);

export const checkIfGetAppPageUrl = (url: string) => url.endsWith('/get-rovendix-app');

/**
 * A missing final slash is added before comparing, so this relies on `APP_API_URL` ending in one.
 */
export const checkHomePageUrl = (url: string) => url.replace(/\/?$/, '/') === settings.APP_API_URL;
