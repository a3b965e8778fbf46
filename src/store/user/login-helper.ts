/*
 * Finds the heading for an origin, turns the backend's user into a `LoginResponseObject` without
 * gaps, and checks mobile numbers by length and prefix. The functions keep no state, so their
 * order does not matter.
 */
import { logErrorOnBugsnag } from '@/helpers/debug-helpers';
import type { UserPayload } from '@/network/operations/account';
import { USER_LOGIN_HEADING } from './login-constants';
import type { LoginResponseObject } from './user';

const UNREADABLE_PAYLOAD = '🚀 ~ file: login-helper:32 ~ createResponseObject ~ error: line: 32';

export const setScreenHeading = (origin: string) => USER_LOGIN_HEADING[origin];

export function createResponseObject(payload: UserPayload | null | undefined): LoginResponseObject {
  // A missing user is reported but does not throw: the caller gets empty fields, and can tell by
  // the empty token.
  if (!payload) {
    const error = new Error('The sign-in reply holds no user');
    logErrorOnBugsnag(UNREADABLE_PAYLOAD, 'MANUAL_LOG', { error, data: payload });
    return { name: '', phone: '', email: '', token: '', userID: '', userRoles: [], alternatePhone: '' };
  }
  // The id may arrive as a number, but is compared as a string elsewhere, so 7 becomes '7'.
  return {
    name: `${payload.firstName ?? ''} ${payload.lastName ?? ''}`,
    phone: payload.phone ?? '',
    email: payload.email ?? '',
    token: payload.token ?? '',
    userID: String(payload.userID ?? ''),
    userRoles: payload.userRoles ?? [],
    alternatePhone: payload.userDetails?.alternatePhone ?? '',
  };
}

/** A mobile number is 5xxxxxxxx, 05xxxxxxxx, or longer with its country code. */
export function checkIfPhoneIsInvalid(phone: string) {
  // `Number('')` is 0, so it is the length that catches an empty text.
  if (Number.isNaN(Number(phone)) || phone.length < 9) return true;
  if (phone.length === 9) return !phone.startsWith('5');
  return phone.length === 10 && !phone.startsWith('05');
}

export const LoginHelperClass = () => ({ setScreenHeading, createResponseObject, checkIfPhoneIsInvalid });
