import { RequestFailure } from '@/network/request-failure';
import type { Id } from '@/network/wire';
import { AuthenticationManager } from './authentication-manager';

// Each of these is asked before a wait, and tells after it whether all is still the same.

/**
 * For what is told or kept on the phone: it is still with the person who has it now. A guest who signs in is the
 * same one, and so is a user whose session the backend has ended.
 */
export function rememberPerson() {
  const auth = AuthenticationManager.sharedInstance;
  const { userId } = auth.user;
  return () => !userId || userId === auth.personId;
}

/** For what goes on with the session: it has not ended. A guest's sign-in ends nothing. */
export function rememberSession() {
  const auth = AuthenticationManager.sharedInstance;
  const { userId } = auth.user;
  return () => !userId || userId === auth.user.userId;
}

/** For what begins or ends a session: nobody has signed in since, but perhaps the same `newcomer`, twice. */
export function rememberSignIn() {
  const auth = AuthenticationManager.sharedInstance;
  const isLatest = auth.signIns.join();
  return (newcomer?: Id) => isLatest() || auth.user.userId === String(newcomer);
}

/** Fails when the session has ended by then: what follows from the result would be left to the next user. */
export async function forSameSession<Result>(work: Promise<Result>): Promise<Result> {
  const goesOn = rememberSession();
  const result = await work;
  if (goesOn()) return result;
  throw new RequestFailure('The user has signed out', { sessionOver: true });
}
