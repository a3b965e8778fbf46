/*
 * Sorts the photo picker's failures by their text: one that mentions access or permission becomes
 * an alert worded for the source, and the rest go to the log. Off Android the alert also offers a
 * button that opens the settings.
 */
import { logData } from '@/helpers/debug-helpers';
import { isAndroid } from '@/helpers/system';
import { alert } from '@/platform/device/alert';
import { canOpenURL, openURL } from '@/platform/device/other-apps/open-url';
import type { PhotoSource } from '@/platform/device/photo-picker';

const SETTINGS_ADDRESS = 'app-settings:';

const REQUESTS = {
  camera:
    "In order to perform this action, please give Rovendix app the permissions to access your phone's camera and storage.",
  gallery:
    "In order to perform this action, please give Rovendix app the permission to access your phone's storage.",
};

async function openSettings() {
  try {
    // When the address cannot be opened, nothing happens and nothing is logged; only a throw
    // reaches the log.
    if (await canOpenURL(SETTINGS_ADDRESS)) await openURL(SETTINGS_ADDRESS);
  } catch (error) {
    logData('Could not open the settings', error);
  }
}

/** Of the picker's failures only a missing permission is worth a word. */
export function explainRefusal(error: unknown, source: PhotoSource) {
  if (!/access|permission/i.test(String(error))) return logData('Could not pick a photo', error);
  alert.show({
    title: 'Error',
    message: REQUESTS[source],
    buttons: isAndroid()
      ? [{ text: 'Ok' }]
      : [
          { text: 'Cancel', style: 'cancel' },
          { text: 'Go to Settings', onPress: openSettings },
        ],
  });
}
