/*
 * Builds the actions for the magic link and the signed-in user and hands them to `dispatching`; no
 * request is made here.
 */
import { ActionTypes } from '../action-types';
import type { LoginResponseObject, UserInfo, UserState } from '../user/user';
import { dispatching } from './dispatching';

export const setMagicLink = (magicLinkToken: string, isMagicLink: boolean) =>
  dispatching({ type: ActionTypes.SET_MAGIC_LINK_TOKEN, payload: { magicLinkToken, isMagicLink } });

export const resetMagicLink = () => dispatching({ type: ActionTypes.RESET_MAGIC_LINK_TOKEN });

export const setUserState = (userState: UserState, user: UserInfo) =>
  dispatching({ type: ActionTypes.SET_USER_STATE, payload: { userState, user } });

export const login = (result: LoginResponseObject) =>
  dispatching({ type: ActionTypes.SET_AUTH_USER, payload: result });

/**
 * Sends `RESET_AUTH_USER` alone; `RESET_USER_DATA` is an action of its own and does not follow
 * from this call.
 */
export const logoutUser = () => dispatching({ type: ActionTypes.RESET_AUTH_USER });
