import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { createLatest } from '@/helpers/latest';
import { getPhoneNumber } from '@/helpers/phone';
import type { UserRole } from '@/network/operations/account';
import { endedTokens, reloadRefused, session } from '@/network/session';
import { NONE, storage } from '@/platform/device/storage';
import { login, setUserState } from '../actions/auth';
import { checkForNewNotifications } from '../actions/notifications';
import { StateStore } from '../state-store';
import { closeScreens, forgetPerson, listOpenScreens, type OpenScreens } from './personal-data';
import {
  classifyUser,
  isSignedIn,
  type LoginResponseObject,
  NO_USER,
  parseRoles,
  SELLER_ROLE_ID,
  type SignInResult,
  type UserInfo,
  type UserState,
} from './user';

const KEYS = {
  name: AppConstants.kUserDefaultsUserNameKey,
  phone: AppConstants.kUserDefaultsPhoneNumberKey,
  email: AppConstants.kUserDefaultsUserEmailKey,
  token: AppConstants.kUserDefaultsToken,
  roles: AppConstants.kUserDefaultsRole,
  userId: AppConstants.kUserId,
  alternatePhone: AppConstants.kUserDefaultsAlternativePhoneNumberKey,
};

const SESSION_KEYS = [KEYS.token, KEYS.userId];

const ACCOUNT_KEYS = [...SESSION_KEYS, KEYS.name, KEYS.phone, KEYS.email, KEYS.alternatePhone];

/** The one holder of the signed-in user. The store's `authReducer` follows it. */
export class AuthenticationManager {
  private static instance?: AuthenticationManager;

  static get sharedInstance() {
    AuthenticationManager.instance ??= new AuthenticationManager();
    return AuthenticationManager.instance;
  }

  user: UserInfo = NO_USER;
  roles: UserRole[] = [];
  /** Empty until the stored user has been loaded. */
  userState: UserState | '' = '';
  /** What is stored of the user. With each change of it, a reply that tells of an earlier one is out of date. */
  readonly record = createLatest();
  /** Who has signed in, one after the other. A renewed token is no sign-in. */
  readonly signIns = createLatest();
  /** The user whose session the backend has ended, with what stands open of theirs, until somebody signs in. */
  private expired?: { userId: string; screens: OpenScreens };

  private constructor() {}

  get token() {
    return this.user.token;
  }

  /** The backend has ended the session, and nobody has signed in since. */
  get hasExpired() {
    return this.expired !== undefined;
  }

  /** Whose phone it is, also after the backend has ended their session. Empty for a guest. */
  get personId() {
    return this.user.userId || (this.expired?.userId ?? '');
  }

  isUserLoggedIn() {
    return isSignedIn(this.userState);
  }

  /** Loads the stored user and classifies them. Never fails. */
  async getUserInfo() {
    try {
      const stored = await storage.multiGet(Object.values(KEYS));
      const [name = '', phone = '', email = '', token = '', roles = '', userId = '', alternatePhone = ''] =
        stored.map((value) => (value === NONE ? '' : (value ?? '')));

      if (this.token && this.token !== token) session.cancel();
      this.user = { name, phone: getPhoneNumber(phone), email, userId, token, alternatePhone };
      this.roles = parseRoles(roles);
      await this.getUserState();
    } catch (error) {
      logData('error', error);
    }
  }

  async getUserState() {
    this.userState = classifyUser(this.user, this.roles);
    StateStore.dispatch(setUserState(this.userState, { ...this.user }));
  }

  /** Stores a sign-in, or the user's changed profile. */
  async setUserInfo(result: SignInResult, isSignIn = false) {
    const user: LoginResponseObject = {
      name: result.name ?? '',
      phone: String(result.phone ?? ''),
      email: result.email ?? '',
      token: result.token ?? '',
      userID: String(result.userID ?? ''),
      userRoles: result.userRoles ?? [],
      alternatePhone: String(result.alternatePhone ?? ''),
    };
    this.record.cancel();
    if (isSignIn || user.userID !== this.user.userId) this.signIns.cancel();
    await this.makeRoomFor(user);
    // The backend may give a token again that it had refused.
    endedTokens.delete(user.token);
    await storage.multiSet({
      [KEYS.name]: user.name,
      [KEYS.email]: user.email,
      [KEYS.phone]: getPhoneNumber(user.phone),
      [KEYS.token]: user.token,
      [KEYS.roles]: JSON.stringify(user.userRoles || []),
      [KEYS.userId]: user.userID,
      [KEYS.alternatePhone]: user.alternatePhone,
    });

    if (isSignIn) this.setFirebaseUserProperty(user.userID);
    StateStore.dispatch(login(user));
    void StateStore.dispatch(checkForNewNotifications());
    await this.getUserInfo();
    reloadRefused.current();
  }

  /** The backend has ended the session and opened another, for the same user. */
  replaceToken(token: string) {
    return this.changeStored({ [KEYS.token]: token });
  }

  setSeller() {
    return this.changeStored({ [KEYS.roles]: JSON.stringify([{ role_id: SELLER_ROLE_ID }]) });
  }

  /** Stores single entries of the user anew. */
  async changeStored(entries: Record<string, string>) {
    this.record.cancel();
    await storage.multiSet(entries);
    await this.getUserInfo();
  }

  /** Name and number stay, so that the user is greeted as a returning one. */
  async logoutUser() {
    await this.endSession(SESSION_KEYS);
    this.closeScreens();
  }

  /** For a session that the backend has ended: the open screens stay, so that their user can go on. */
  async expireSession() {
    this.expired = { userId: await storage.get(KEYS.userId), screens: listOpenScreens() };
    await this.endSession(SESSION_KEYS);
  }

  /** Removes the user from the device, after the account was deleted. */
  async resetUserData() {
    await this.endSession(ACCOUNT_KEYS);
    this.closeScreens();
  }

  async removeOldUserToken() {
    await storage.remove(AppConstants.kUserDefaultsSellerToken);
  }

  setFirebaseUserProperty(userId?: string, reset = false) {
    const { LOGGED_IN_USER_PROPERTY: loggedIn, USER_ID_PROPERTY: id } = AnalyticsEventNames;
    const analytics = AnalyticsManager.sharedInstance;
    analytics.setFirebaseUserProperty(loggedIn.key, userId ? loggedIn.trueValue : loggedIn.falseValue);
    analytics.setFirebaseUserProperty(id.key, reset || !userId ? id.intialValue : userId);
  }

  private async endSession(keys: string[]) {
    this.record.cancel();
    await storage.multiRemove(keys);
    this.setFirebaseUserProperty(undefined, true);
    await forgetPerson();
    await this.getUserInfo();
    void StateStore.dispatch(checkForNewNotifications());
    MoEngageManager.sharedInstance.logoutUser();
  }

  /** What a guest has done since the last session ended is the new user's own. */
  private async makeRoomFor({ userID: userId, token: newToken }: LoginResponseObject) {
    const [token, storedId] = await storage.multiGet(SESSION_KEYS);
    // The phone has its user, and takes over no seller from an earlier version any more.
    if (token !== newToken) await this.removeOldUserToken();
    if (token && storedId && storedId !== userId) {
      await forgetPerson();
      this.closeScreens();
    } else if (this.expired && this.expired.userId !== userId) {
      this.closeScreens(this.expired.screens);
    }
    this.expired = undefined;
  }

  private closeScreens(screens = listOpenScreens()) {
    this.expired = undefined;
    closeScreens(screens);
  }
}
