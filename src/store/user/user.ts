import type { UserRole } from '@/network/operations/account';

export type UserInfo = {
  name: string;
  /** The national number, without the country code. */
  phone: string;
  email: string;
  userId: string;
  token: string;
  alternatePhone: string;
};

/** What a sign-in yields. It spells the id `userID`, the stored user `userId`. */
export type LoginResponseObject = Omit<UserInfo, 'userId'> & { userID: string; userRoles: UserRole[] };

/** The same as the backend may send it: fields missing, the id a number. */
export type SignInResult = Partial<Omit<LoginResponseObject, 'userID'> & { userID: string | number }>;

/** "NotLoggedIn" is a returning user whose number is known, "NewRegister" anybody else without a session. */
export type UserState = 'LoggedIn' | 'NotLoggedIn' | 'NewRegister' | 'Seller';

export const NO_USER: UserInfo = {
  name: '',
  phone: '',
  email: '',
  userId: '',
  token: '',
  alternatePhone: '',
};

export const SELLER_ROLE_ID = 12;

export const hasSellerRole = (roles: UserRole[]) =>
  roles.some((role) => Number(role.role_id) === SELLER_ROLE_ID);

export function classifyUser({ name, phone, email, userId, token }: UserInfo, roles: UserRole[]): UserState {
  if (name && phone && email && userId && token) {
    return hasSellerRole(roles) ? 'Seller' : 'LoggedIn';
  }
  return token || userId || !phone ? 'NewRegister' : 'NotLoggedIn';
}

export const isSignedIn = (state: UserState | '') => state === 'LoggedIn' || state === 'Seller';

/** Roles that cannot be read count as none: they must not cost a user the session. */
export function parseRoles(text: string): UserRole[] {
  try {
    const roles: unknown = JSON.parse(text);
    return Array.isArray(roles) ? roles.filter((role) => role?.role_id !== undefined) : [];
  } catch {
    return [];
  }
}
