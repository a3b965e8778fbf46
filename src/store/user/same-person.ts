import { RequestFailure } from '@/network/request-failure';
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

/** Fails when the session is another one by then: what follows from the result would be left to the next user. */
export async function forSamePerson<Result>(work: Promise<Result>): Promise<Result> {
  const auth = AuthenticationManager.sharedInstance;
  const { userId } = auth.user;
  const result = await work;
  if (!userId || userId === auth.user.userId) return result;
  throw new RequestFailure('The user has signed out', { sessionOver: true });
}
