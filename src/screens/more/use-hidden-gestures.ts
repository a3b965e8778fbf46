/*
 * Counts taps on the footer's logo and version and turns them into a password modal or a clipboard
 * copy. The counters are refs, so a tap alone causes no render, and only visible is state.
 * MoreFooter wires up the two handlers and spreads passwordModal into its modal, whose
 * enableOnScreenDebugging callback turns the log on and closes it.
 */
import { useRef, useState } from 'react';
import { FirebaseManager } from '@/config/firebase-manager';
import { logData } from '@/helpers/debug-helpers';
import { getDeviceUniqueID } from '@/helpers/device-actions';
import { getFirebaseToken } from '@/network/push-token';
import { copyToClipboard } from '@/platform/device/other-apps/clipboard';
import { toggleLogModal } from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';

const LOGO_TAPS = 15;
const IDLE_VERSION_TAPS = 10;

async function copyDeviceIds() {
  await copyToClipboard(`${JSON.stringify(getFirebaseToken())} UDID-> ${await getDeviceUniqueID()}`);
}

/** For our own staff: taps on the logo ask for the log's password, taps on the version copy the device's ids. */
export function useHiddenGestures() {
  const dispatch = useAppDispatch();
  const logoCounter = useRef(1);
  const versionCounter = useRef(0);
  const [visible, setVisible] = useState(false);

  function onLogoPress() {
    // Starting at 1, the counter reaches 15 on the fifteenth tap, which goes on; the next line
    // then starts the count over, whether or not the config allows the modal.
    if (logoCounter.current++ < LOGO_TAPS) return;
    logoCounter.current = 1;
    const debugging = FirebaseManager.sharedInstance.remoteConfig.enable_on_screen_debugging;
    if (debugging?.enableOnScreenDebugging) setVisible(true);
  }

  function enableOnScreenDebugging() {
    dispatch(toggleLogModal(true));
    logoCounter.current = 0;
    setVisible(false);
  }

  function onVersionPress() {
    // The first ten taps see 0 to 9 and return. The counter is not reset, so the eleventh tap and
    // each one after it copies.
    if (versionCounter.current++ < IDLE_VERSION_TAPS) return;
    copyDeviceIds().catch((error) => logData('Could not copy the device ids', error));
  }

  const passwordModal = { visible, enableOnScreenDebugging, closeDialog: () => setVisible(false) };
  return { onLogoPress, onVersionPress, passwordModal };
}
