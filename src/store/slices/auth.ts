/*
 * Holds who is signed in and the magic link that a sign-in may be waiting on. The two parts change
 * independently, except that resetting the user clears the link as well. A sign-in stores its own
 * record first, and the classified user then replaces it along with the user state.
 */
import { type Action, ActionTypes } from '../action-types';
import { type LoginResponseObject, NO_USER, type UserInfo, type UserState } from '../user/user';

type MagicLink = { magicLinkToken: string; isMagicLink: boolean };

export type AuthState = MagicLink & {
  /** Empty until the stored user has been loaded. */
  userState: UserState | '';
  /** For the moment between a sign-in and its classification this is the sign-in's own record. */
  authUserObject: UserInfo | (LoginResponseObject & { userId?: undefined });
};

export type AuthAction =
  | Action<'SET_MAGIC_LINK_TOKEN', MagicLink>
  | Action<'SET_USER_STATE', { userState: UserState; user: UserInfo }>
  | Action<'SET_AUTH_USER', LoginResponseObject>
  | Action<'RESET_MAGIC_LINK_TOKEN' | 'RESET_AUTH_USER'>;

const NO_MAGIC_LINK: MagicLink = { magicLinkToken: '', isMagicLink: false };

const initialState: AuthState = { ...NO_MAGIC_LINK, userState: '', authUserObject: NO_USER };

export function authReducer(state = initialState, action: AuthAction): AuthState {
  switch (action.type) {
    case ActionTypes.SET_MAGIC_LINK_TOKEN:
      return { ...state, ...action.payload };
    case ActionTypes.RESET_MAGIC_LINK_TOKEN:
      return { ...state, ...NO_MAGIC_LINK };
    case ActionTypes.SET_USER_STATE:
      // State and user are set in one step, so no reader sees a new state with the former user.
      return { ...state, userState: action.payload.userState, authUserObject: action.payload.user };
    case ActionTypes.SET_AUTH_USER:
      // `userState` keeps its former value here, until `SET_USER_STATE` brings the classification.
      return { ...state, authUserObject: action.payload };
    case ActionTypes.RESET_AUTH_USER:
      // The initial `userState` is empty, which means not loaded yet. After a reset the answer is
      // known, so it has to be overridden.
      return { ...initialState, userState: 'NotLoggedIn' };
    default:
      return state;
  }
}
