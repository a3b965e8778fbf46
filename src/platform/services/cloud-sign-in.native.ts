/*
 * Signs in to Firebase with a custom token, and resolves without doing anything where there is no
 * cloud project.
 */
import { hasCloudProject } from './cloud-project';

export async function signInWithCustomToken(token: string): Promise<void> {
  if (!hasCloudProject) return;
  const auth: typeof import('@react-native-firebase/auth') = require('@react-native-firebase/auth');
  await auth.signInWithCustomToken(auth.getAuth(), token);
}
