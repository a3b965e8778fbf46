/*
 * Runs the password dialog through one attempt per table row: type a text, press Enter, then look
 * at the alert, the unlock callback and the field. The expected password is placed in the remote
 * config before rendering, because the dialog is given no password of its own.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FirebaseManager } from '@/config/firebase-manager';
import { alert } from '@/platform/device/alert';
import { OnScreenDebugPermissionModal } from './on-screen-debug-permission-modal';

// The last row guards against comparing a missing password as text: typing the word undefined must
// not match a password that is undefined. In the third row both sides are empty, yet the empty
// input is refused before any comparison.
test.each([
  { password: 'Secret', typed: 'Secret', refusal: undefined },
  { password: 'Secret', typed: 'secret', refusal: 'Incorrect password' },
  { password: '', typed: '', refusal: 'Please enter a password' },
  { password: undefined, typed: 'undefined', refusal: 'Incorrect password' },
])('"$typed" against the password "$password"', async ({ password, typed, refusal }) => {
  FirebaseManager.sharedInstance.remoteConfig = {
    enable_on_screen_debugging: { enableOnScreenDebugging: true, onScreenDebuggingPassword: password },
  };
  const unlock = jest.fn();
  await render(
    <OnScreenDebugPermissionModal visible closeDialog={jest.fn()} enableOnScreenDebugging={unlock} />,
  );

  await fireEvent.changeText(screen.getByPlaceholderText('Enter password'), typed);
  await fireEvent.press(screen.getByRole('button', { name: 'Enter' }));

  // With no alert open the optional chain gives undefined, which is what the accepted row expects
  // as its refusal.
  expect(alert.current()?.message).toBe(refusal);
  expect(unlock).toHaveBeenCalledTimes(refusal ? 0 : 1);
  expect(screen.getByPlaceholderText('Enter password')).toHaveDisplayValue('');
  alert.close();
});
