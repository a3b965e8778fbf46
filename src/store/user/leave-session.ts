import { rememberSignIn } from './same-person';

let leaving: Promise<boolean> | undefined;

/**
 * Tells, while the user ends the session themselves, whether they have left in the end. Until then it is no news to
 * them that the backend refuses it.
 */
export const leavingSession = () => leaving;

/**
 * Ends the session at the backend, and then on the phone, which stays with whoever has signed in meanwhile. Fails
 * when the backend does not end it.
 */
export async function leaveSession(
  end: () => Promise<void>,
  forget: () => Promise<void>,
): Promise<undefined> {
  const isSameSignIn = rememberSignIn();
  // A log-out would keep the backend from a deletion that is still on its way.
  const earlier = leaving;
  async function leave() {
    if (await earlier) return true;
    await end();
    if (!isSameSignIn()) return false;
    await forget();
    return true;
  }
  const outcome = leave();
  const hasLeft = outcome
    .catch(() => false)
    .finally(() => {
      if (leaving === hasLeft) leaving = undefined;
    });
  leaving = hasLeft;
  await outcome;
}
