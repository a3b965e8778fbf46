import { AuthenticationManager } from './authentication-manager';

/** Tells whether the phone is still with the person who has it now. A guest who signs in is the same one. */
export function rememberPerson() {
  const { userId } = AuthenticationManager.sharedInstance.user;
  return () => !userId || userId === AuthenticationManager.sharedInstance.user.userId;
}

/** Fails when somebody else has the phone by then: what follows from the result is not theirs. */
export async function forSamePerson<Result>(work: Promise<Result>): Promise<Result> {
  const isSamePerson = rememberPerson();
  const result = await work;
  return isSamePerson() ? result : Promise.reject(new Error('The user has signed out'));
}
