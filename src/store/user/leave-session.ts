import { rememberSignIn } from './same-person';

let isTheirs = () => false;

/** The user is ending the session themselves: that the backend refuses it is no news to them. */
export const isLeavingSession = () => isTheirs();

/**
 * Ends the session at the backend, and then on the phone, which stays with whoever has signed in meanwhile. Fails
 * when the backend does not end it.
 */
export async function leaveSession(
  end: () => Promise<void>,
  forget: () => Promise<void>,
): Promise<undefined> {
  const isSameSignIn = rememberSignIn();
  isTheirs = isSameSignIn;
  try {
    await end();
    if (isSameSignIn()) await forget();
  } finally {
    isTheirs = () => false;
  }
}
