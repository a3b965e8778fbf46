/*
 * Signs a seller in and out, maintains the seller's profile and password, and fetches the seller's
 * own ads. Parameter builders assemble most of what goes out. Where a reply's fields need
 * converting, `withBody` runs a reader over the body and `bodyOrEmpty` unwraps it afterwards, so
 * that order matters. Callers hand in `authToken` themselves; no session is kept here.
 */
import { getLanguageModePostFix } from '@/config/language';
import { isKSA } from '@/constants/edition';
import { isYes, listOf, recordOf, toList, toNumber, toText } from '@/helpers/reply-values';
import { getSellerApiToken } from '../credentials';
import { Endpoints } from '../endpoints';
import { bodyOrEmpty, get, inBackground, post, withBody } from '../operation';
import { getFirebaseToken } from '../push-token';
import { getAppVersion, getRegion } from '../request-values';
import type { Flag, Id, Numeric } from '../wire';
import { deleteUserAccount, getLogoutDictionary, type UserRole } from './account';
import type { SellerReply } from './seller-portal';

/** The seller API sends its user flat, unlike `UserPayload`. */
export type MagicLinkUser = {
  name?: string;
  phone?: string;
  email?: string;
  token?: string;
  userID?: Id;
  userRoles?: UserRole[];
  alternatePhone?: string;
};

/** One of a seller's own ads. Its flags are numbers, or missing. */
export type SellerAdItem = Partial<Record<`${'great' | 'good' | 'fair'}_deal`, string>> & {
  carId: Id;
  inspectionId?: Id;
  /** "published" is live; "pre" and "post" are under creation, and a "post" ad has a portal already. */
  adType: string;
  /** "Vettora" is the inspected tier, "Autarko" the seller-managed one. */
  ListingType?: string;
  is_under_creation?: Flag;
  is_inspected?: Flag;
  paidOnline?: Flag;
  featured_ad?: Flag;
  name?: string;
  displayTrim?: string;
  year?: Numeric;
  mileage?: number;
  GCCspecs?: Numeric;
  bannerImage?: string;
  listingPrice?: number;
};

const readSeller = recordOf<MagicLinkUser>({
  phone: toText,
  email: toText,
  token: toText,
  userRoles: toList,
  alternatePhone: toText,
});

/**
 * `response` is either the user or a message. If `readSeller` yields null or undefined, the value
 * is kept as text, so callers must rule out a string before they read `token`.
 */
const readSignIn = recordOf<SellerReply<MagicLinkUser>>({
  response: (value) => readSeller(value) ?? toText(value),
});

/**
 * Brings flags and amounts to the types that `SellerAdItem` promises. `year` and `GCCspecs` have
 * no converter here, hence their looser `Numeric` type.
 */
const readAds = listOf(
  recordOf<SellerAdItem>({
    is_under_creation: isYes,
    is_inspected: isYes,
    paidOnline: isYes,
    featured_ad: isYes,
    displayTrim: toText,
    mileage: toNumber,
    listingPrice: toNumber,
  }),
);

export type MyAdsReply = { status: Numeric; ads: SellerAdItem[] };

const SELLER_LOGOUT_PATH = 'seller-api/logout';

/**
 * The version differs by edition: '3.1' when `isKSA()` holds, '7.5' otherwise. Sign-in doesn't
 * wait for the push token, so `deviceToken` may still be empty.
 */
export const getEmailPasswordDictionary = (email: string, password: string) => ({
  token: getSellerApiToken(),
  email,
  password,
  apiVersion: isKSA() ? '3.1' : '7.5',
  deviceToken: getFirebaseToken(),
  country: getRegion().toLowerCase(),
});

export const authenticateSellerLogin = (email: string, password: string) =>
  get<SellerReply<MagicLinkUser>>(Endpoints.SELLER_LOGIN_GENERIC, getEmailPasswordDictionary(email, password))
    .then(withBody(readSignIn))
    .then(bodyOrEmpty);

/**
 * Goes to the same endpoint as the password login, but sends the app's version in place of
 * `apiVersion` and carries no push token.
 */
export const getMagicLinkTokenDictionary = (magicLinkToken: string) => ({
  token: getSellerApiToken(),
  appVersion: getAppVersion(),
  magicLinkToken,
  country: getRegion().toLowerCase(),
});

export const authenticateSellerLoginWithMagicLink = (magicLinkToken: string) =>
  get<SellerReply<MagicLinkUser>>(Endpoints.SELLER_LOGIN_GENERIC, getMagicLinkTokenDictionary(magicLinkToken))
    .then(withBody(readSignIn))
    .then(bodyOrEmpty);

/**
 * The parameters are built before `inBackground` takes over, so `authToken` must still be at hand
 * when this is called.
 */
export const sellerLogout = (authToken: string) =>
  inBackground(get(SELLER_LOGOUT_PATH, getLogoutDictionary(authToken)));

/**
 * An alias: a change to `deleteUserAccount` changes the deletion of sellers too.
 */
export const deleteSellerAccount = deleteUserAccount;

/**
 * Resolves with what `post` gives, not passed through `bodyOrEmpty` as the profile and password
 * changes are.
 */
export const resetPassword = (email: string) =>
  post<SellerReply>(Endpoints.RESET_PASSWORD, { email, mode: getLanguageModePostFix() });

/**
 * Without a WhatsApp number the key is left out, since spreading `undefined` or '' adds nothing.
 * Name, email and phone are all strings, so the compiler won't notice swapped arguments.
 */
export const getSaveProfileDictionary = (
  name: string,
  email: string,
  phone: string,
  whatsappPhone: string | undefined,
  authToken: string,
) => ({ authToken, name, phone, email, ...(whatsappPhone && { whatsappPhone }) });

export const saveProfileChanges = (...profile: Parameters<typeof getSaveProfileDictionary>) =>
  post<SellerReply>(Endpoints.SELLER_PROFILE_CHANGES, getSaveProfileDictionary(...profile)).then(bodyOrEmpty);

/**
 * An empty `oldPassword` leaves the key out instead of sending a blank one.
 */
export const getChangePasswordDictionary = (
  newPassword: string,
  confirmPassword: string,
  authToken: string,
  oldPassword = '',
) => ({
  authToken,
  ...(oldPassword && { oldPassword }),
  newPassword,
  confirmPassword,
  deviceToken: getFirebaseToken(),
});

/** A successful change ends the session: the reply's `token` is the new one. */
export const savePasswordChanges = (
  newPassword: string,
  confirmPassword: string,
  authToken: string,
  oldPassword = '',
) =>
  post<SellerReply & { token: string }>(
    Endpoints.UPDATE_SELLER_PASSWORD,
    getChangePasswordDictionary(newPassword, confirmPassword, authToken, oldPassword),
  ).then(bodyOrEmpty);

/** An empty `authToken` stands for the stored one. */
export const fetchMyAdsData = (authToken: string) =>
  post<MyAdsReply>(Endpoints.GET_SELLER_ADS, { authToken, mode: getLanguageModePostFix() })
    .then(withBody(recordOf<MyAdsReply>({ ads: readAds })))
    .then(bodyOrEmpty);
