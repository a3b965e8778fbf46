import { createJournal } from '../stand-ins';

/** When a sign-in was asked for. The token is a credential, and is not kept. */
export const cloudSignIns = createJournal<{ at: number }>('cloudSignIns');

/** Signs in to the cloud project with a token that our backend made. */
export async function signInWithCustomToken(_token: string): Promise<void> {
  cloudSignIns.write({ at: Date.now() });
}
