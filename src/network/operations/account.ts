/*
 * Sends the sign-in and account requests: the one-time code, the session lookup, profile changes,
 * logout and deletion. A sign-in runs in order: `getUserOTP` asks for a code, the caller copies
 * that reply's keys into the next request, and `verfiyOTPFromServer` exchanges them for the user.
 * Replies that carry a user pass through the same field readers, so callers get one shape
 * whichever request it came from. Nothing is kept here between calls; the session token comes in
 * as an argument.
 */
import { recordOf, toList, toText } from '@/helpers/reply-values';
import { isIOS } from '@/helpers/system';
import { getLowerCaseSecretKeyHeader, getRequestSecret } from '../credentials';
import { Endpoints } from '../endpoints';
import { bodyOf, bodyOrEmpty, get, isStatus, post, withBody } from '../operation';
import type { Envelope, Id, Numeric } from '../wire';

/** Role 12 is a seller. */
export type UserRole = { role_id: Id };

/** A user as the backend sends it. */
export type UserPayload = {
  firstName?: string;
  lastName?: string;
  phone?: string;
  email?: string;
  token?: string;
  userID?: Id;
  userRoles?: UserRole[];
  userDetails?: { alternatePhone?: string };
};

/**
 * Kept apart from `readUser` because the reply to a verified code has the user's fields at its top
 * level, beside `status` and `custom_token`, and needs the same readers under another record type.
 */
const userReaders = {
  firstName: toText,
  lastName: toText,
  phone: toText,
  email: toText,
  token: toText,
  userRoles: toList<UserRole>,
  userDetails: recordOf<NonNullable<UserPayload['userDetails']>>({ alternatePhone: toText }),
};

const readUser = recordOf<UserPayload>(userReaders);

export type UserExistReply = { status?: boolean; user?: UserPayload };

export type SendOtpRequest = {
  /** With its country prefix. */
  phone: string;
  platform: Numeric;
  category_id: Id;
  country_id: Id;
  description: string;
  service_id: Id;
  status: 'Pending';
  recaptcha_token?: string;
  androidHash?: string;
  client_language_id: Id;
  request_count: number;
};

/** `status` is "pending" when a code was sent. The other keys go back with the code. */
export type SendOtpReply = { status?: string; [key: string]: unknown };

export type VerifyOtpRequest = SendOtpReply & {
  otp_code: string;
  phone: string;
  name?: string;
  email?: string;
  alternatePhone?: string;
  client_language_id: Id;
};

export type VerifyOtpReply = UserPayload & { status?: string; custom_token?: string };

export type ProfileUpdate = { authToken: string; name: string; email: string; alternatePhone?: string };

export type AccountToDelete = { userId: Id; authToken: string };

/**
 * Asks with the stored session token unless `preferSentParams` is set. Every failure is `{}`.
 */
export async function getUserSessionData(authToken: string, preferSentParams = false): Promise<UserPayload> {
  // The catch turns a failed request into undefined, so it falls through to the status check below
  // and ends in the same `{}` rejection as a refusal.
  const reply = await get<Envelope<UserPayload>>(Endpoints.GET_USER_SESSION_DATA, {
    ...getLowerCaseSecretKeyHeader(),
    authToken,
    preferSentParams,
  }).catch(() => undefined);
  const response = reply?.data?.response;
  // A success without readable data resolves to an empty user, so callers must still look for the
  // fields they need. The rejection is a plain object, not an Error, and carries no message.
  return isStatus(response?.status, 'success') ? (readUser(response?.data) ?? {}) : Promise.reject({});
}

/** The reply holds the whole user only for a session of that number: the stored one, or `authToken`. */
export const userExist = (phone: Numeric, authToken?: string) =>
  post<UserExistReply>(Endpoints.USER_AUTHENICATE, { phone, authToken })
    .then(withBody(recordOf<UserExistReply>({ user: readUser })))
    .then(bodyOf);

export const getUserOTP = (request: SendOtpRequest) =>
  post<SendOtpReply>(Endpoints.GET_OTP, request).then(bodyOf);

export const verfiyOTPFromServer = (request: VerifyOtpRequest) =>
  post<VerifyOtpReply>(Endpoints.VERFIY_OTP, request)
    .then(withBody(recordOf<VerifyOtpReply>(userReaders)))
    .then(bodyOf);

export const udpateUserProfile = (request: ProfileUpdate) =>
  post<UserPayload>(Endpoints.UPDATE_USER_PROFILE, request).then(withBody(readUser));

export const getLogoutDictionary = (authToken: string) => ({ authToken });

export const logoutUser = (authToken: string) => post(Endpoints.LOGOUT, getLogoutDictionary(authToken));

/**
 * Here `token` is the request secret and `authToken` is the user's session token; swapping them
 * would still compile if both are strings. The user's id travels as `sellerId`.
 */
export const getDeleteAccountDictionary = ({ userId, authToken }: AccountToDelete) => ({
  token: getRequestSecret(),
  sellerId: userId,
  authToken,
  source: isIOS() ? 'IOS' : 'Android',
});

export const deleteUserAccount = (account: AccountToDelete) =>
  post<{ status: Numeric }>(Endpoints.DELETE_SELLER_ACCOUNT, getDeleteAccountDictionary(account)).then(
    bodyOrEmpty,
  );
