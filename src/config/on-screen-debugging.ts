import { FirebaseManager } from './firebase-manager';

/** A configuration without a password keeps the log locked, also for an empty guess. */
export function unlocksOnScreenLog(guess: string) {
  const debugging = FirebaseManager.sharedInstance.remoteConfig.enable_on_screen_debugging;
  const password = debugging?.onScreenDebuggingPassword;
  return Boolean(debugging?.enableOnScreenDebugging && password) && guess === password;
}
