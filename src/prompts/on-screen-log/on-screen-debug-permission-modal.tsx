/*
 * Asks for a password and, when it matches, tells the parent to switch the on-screen log on. The
 * typed text is local state, shared by the field, the Enter button and the keyboard's submit key.
 * Each attempt ends in exactly one of three ways: an alert for empty input, the unlock callback,
 * or an alert for a wrong password. A right password does not call closeDialog, so hiding the
 * dialog then is up to the parent.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Dialog } from '@/components/dialogs/dialog';
import { TextField } from '@/components/inputs/text-field';
import { unlocksOnScreenLog } from '@/config/on-screen-debugging';
import { AppTheme } from '@/constants/app-theme';
import { alert } from '@/platform/device/alert';

type Props = { visible: boolean; closeDialog: () => void; enableOnScreenDebugging: () => void };

const { colors, tempConstant } = AppTheme;

export function OnScreenDebugPermissionModal({ visible, closeDialog, enableOnScreenDebugging }: Props) {
  const [typed, setTyped] = useState('');

  function handleEnterPress() {
    // Clearing first is harmless to the checks below: setTyped changes the next render, while
    // typed in this call still holds what was entered. The field is therefore emptied on every
    // outcome.
    setTyped('');
    if (!typed) alert.show({ title: 'Warning', message: 'Please enter a password' });
    else if (unlocksOnScreenLog(typed)) enableOnScreenDebugging();
    else alert.show({ title: 'Error', message: 'Incorrect password' });
  }

  // The text lives in this component and not in the Dialog, so hiding it through visible would
  // keep a half-typed password for the next opening.
  function close() {
    setTyped('');
    closeDialog();
  }

  return (
    <Dialog
      visible={visible}
      label="Enter password"
      onRequestClose={close}
      backdropColor={tempConstant.blackOpacity70}
      cardStyle={styles.card}
    >
      <TextField
        secureTextEntry
        autoCapitalize="none"
        aria-label="Enter password"
        placeholder="Enter password"
        value={typed}
        onChangeText={setTyped}
        onSubmitEditing={handleEnterPress}
        style={styles.field}
      />
      <QZButton title="Enter" onPress={handleEnterPress} containerStyle={styles.button} />
      <QZButton title="Close" onPress={close} containerStyle={styles.button} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { width: '60%', gap: 10, borderRadius: 0, backgroundColor: colors.transparent },
  field: {
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
    textAlign: 'left',
  },
  button: { alignSelf: 'stretch' },
});
