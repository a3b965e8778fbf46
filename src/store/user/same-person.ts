import { RequestFailure } from '@/network/request-failure';
import type { Id } from '@/network/wire';
import { AuthenticationManager } from './authentication-manager';

/**
 * Tells whether the phone is still with the person who has it now. A guest who signs in is the same one, and so
 * is a user whose session the backend has ended.
 */
export function rememberPerson() {
  const auth = AuthenticationManager.sharedInstance;
  const { userId } = auth.user;
  return () => !userId || userId === auth.personId;
}

/** For what needs the session to go on: tells whether it still does. A guest's sign-in ends nothing. */
export function rememberSession() {
  const auth = AuthenticationManager.sharedInstance;
  const { userId } = auth.user;
  return () => !userId || userId === auth.user.userId;
}

/** Fails when the session has ended by then: what follows from the result would be left to the next user. */
export async function forSamePerson<Result>(work: Promise<Result>): Promise<Result> {
  const goesOn = rememberSession();
  const result = await work;
  if (goesOn()) return result;
  throw new RequestFailure('The user has signed out', { sessionOver: true });
}

/**
 * For what begins or ends a session: tells whether another one has begun since, whose phone it stays. A user may
 * have begun it by signing in twice.
 */
export function rememberSignIn() {
  const auth = AuthenticationManager.sharedInstance;
  const before = auth.token;
  return (newcomer: Id = '') => !['', before].includes(auth.token) && auth.user.userId !== String(newcomer);
}
