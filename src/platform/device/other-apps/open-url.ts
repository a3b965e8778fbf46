import { Linking } from 'react-native';
import { system } from '../system';

/** Whether an app on the device takes this address. A browser always says yes. */
export const canOpenURL = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Hands an address to the system: its browser, dialler or mail app. */
export async function openURL(url: string): Promise<void> {
  // A new tab would stay behind, empty. A site for mail does not open within the drawn phone's frame.
  if (system.isBrowser && url.startsWith('mailto:')) window.open(url, '_top');
  else await Linking.openURL(url);
}
