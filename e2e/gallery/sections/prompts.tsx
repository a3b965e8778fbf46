/*
 * Gathers the app's prompts and opens them on demand. Three dialogs hang on the local `shown`
 * state, the optional update on the store, and the rating dialog on a ref. The logging path runs
 * in order: the password is put into remote config, the dialog asks for it, and on success the log
 * opens.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { FirebaseManager } from '@/config/firebase-manager';
import { AppUpdateModal } from '@/prompts/app-update/app-update-modal';
import { AppUpdatePrompt } from '@/prompts/app-update/app-update-prompt';
import { CodePushManager } from '@/prompts/app-update/code-push-manager';
import { OnScreenDebugPermissionModal } from '@/prompts/on-screen-log/on-screen-debug-permission-modal';
import { RateAppDialog, type RateAppDialogHandle } from '@/prompts/rating/rate-app-dialog';
import { IntroScreenATTPrompt } from '@/prompts/tracking/intro-screen-att-prompt';
import { addLog, toggleLogModal } from '@/store/action-creators';
import { setAppUpdateState } from '@/store/app-update-state';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Opener, Specimen } from '../specimen';

const PASSWORD = 'gallery';
const DOWNLOAD_MS = 4000;

export function Prompts() {
  const rating = useRef<RateAppDialogHandle>(null);
  // One field serves three dialogs, so no two of them can be open together; undefined means that
  // none is.
  const [shown, setShown] = useState<'download' | 'too old' | 'password'>();
  const update = useAppSelector((state) => state.appUpdateReducer.updateState);
  const dispatch = useAppDispatch();
  const hide = () => setShown(undefined);

  function showDownload() {
    // This prompt gets no close handler here, so a timer takes it down after four seconds.
    setShown('download');
    setTimeout(hide, DOWNLOAD_MS);
  }

  function askPassword() {
    // Set before the dialog is shown, so that the settings are in place by the time it renders.
    // They are written to the shared instance and stay there after the dialog has closed.
    FirebaseManager.sharedInstance.remoteConfig.enable_on_screen_debugging = {
      enableOnScreenDebugging: true,
      onScreenDebuggingPassword: PASSWORD,
    };
    setShown('password');
  }

  function openLog() {
    // Closes the password dialog, which would otherwise stay up, since `shown` changes nowhere
    // else on this path.
    hide();
    dispatch(toggleLogModal(true));
    // Gives the log an entry of its own, with parameters, so that there is something to look at.
    dispatch(addLog({ tagline: 'Car opened', params: { carId: 10001 } }));
    CodePushManager.sharedInstance.startCodePushHook();
  }

  return (
    <>
      <Specimen name="RateAppDialog" inRow>
        <Opener title="Rate" onPress={() => rating.current?.openDialog()} />
      </Specimen>
      <RateAppDialog ref={rating} />

      <Specimen name="AppUpdatePrompt, AppUpdateModal" inRow>
        <Opener title="Optional" onPress={() => setAppUpdateState(true, { updateType: 0, visible: true })} />
        <Opener title="Downloading" onPress={showDownload} />
        <Opener title="Too old" onPress={() => setShown('too old')} />
      </Specimen>
      <AppUpdatePrompt visible={update.visible} state={update} />
      <AppUpdatePrompt loading visible={shown === 'download'} />
      <AppUpdateModal visible={shown === 'too old'} onClose={hide} onUpdate={hide} />

      <Specimen name={`LoggingOverlay, password "${PASSWORD}"`} inRow>
        <Opener title="Log" onPress={askPassword} />
      </Specimen>
      <OnScreenDebugPermissionModal
        visible={shown === 'password'}
        closeDialog={hide}
        enableOnScreenDebugging={openLog}
      />

      <Specimen name="IntroScreenATTPrompt" edgeToEdge>
        <View style={{ height: 680 }}>
          <IntroScreenATTPrompt onPermissionComplete={hide} />
        </View>
      </Specimen>
    </>
  );
}
