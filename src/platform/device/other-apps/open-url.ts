import { Linking } from 'react-native';

/** Whether an app on the device takes this address. A browser always says yes. */
export const canOpenURL = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Hands an address to the system: its browser, dialler or mail app. */
export async function openURL(url: string): Promise<void> {
  await Linking.openURL(url);
}
