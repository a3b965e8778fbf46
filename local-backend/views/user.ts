/*
 * Shapes one stored account, with a token handed in by the caller, into the two user records that
 * the app's network layer declares. They differ in the name, split or joined, and in whether
 * `alternatePhone` is nested.
 */
import type { UserPayload } from '../../src/network/operations/account.ts';
import type { MagicLinkUser } from '../../src/network/operations/seller-account.ts';
import { type Account, fullName } from '../people/accounts.ts';

const SELLER_ROLE = 12;

/**
 * Without a role the list is empty, not absent.
 */
const rolesOf = (account: Account) => (account.isSeller ? [{ role_id: SELLER_ROLE }] : []);

export function userPayloadOf(account: Account, token: string): UserPayload {
  const { id, firstName, lastName, phone, email, alternatePhone } = account;
  return {
    userID: id,
    firstName,
    lastName,
    phone,
    email,
    token,
    userRoles: rolesOf(account),
    userDetails: { alternatePhone },
  };
}

export function magicLinkUserOf(account: Account, token: string): MagicLinkUser {
  const { id, phone, email, alternatePhone } = account;
  return {
    userID: id,
    name: fullName(account),
    phone,
    email,
    token,
    userRoles: rolesOf(account),
    alternatePhone,
  };
}
