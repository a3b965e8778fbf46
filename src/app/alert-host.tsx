/*
 * Shows the current alert request as a dialog and reports the pressed button back. The request
 * lives in the alert module, not in this component: the component subscribes to it, draws nothing
 * while there is none, and calls alert.close to end it.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/buttons/pressable';
import { Dialog } from '@/components/dialogs/dialog';
import { Text } from '@/components/texts/text';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { alert } from '@/platform/device/alert';
import type { AlertButton } from '@/platform/device/alert-types';

const { colors, font_weights, tempConstant, typography } = AppTheme;

/** Draws the alerts of a system that has none of its own. */
export function AlertHost() {
  // React compares the results of alert.current by identity, so it has to return the same object
  // until the request changes.
  const request = useSyncExternalStore(alert.subscribe, alert.current);
  if (!request) return null;

  const { title, message, cancelable } = request;
  // Without this, a request with no buttons or an empty list would leave a dialog that cannot be
  // cancelled with no way out.
  const buttons: AlertButton[] = request.buttons?.length
    ? request.buttons
    : [{ text: translate('ok_button') }];
  // Pressing outside and going back have an effect just for cancelable requests, and close without
  // naming a button.
  const dismiss = () => cancelable && alert.close();

  // The double negation keeps an empty title or message from being rendered as bare text outside a
  // Text. Button texts serve as keys, so they must differ within one alert.
  return (
    <Dialog visible label={title} onRequestClose={dismiss} onBackdropPress={dismiss} cardStyle={styles.card}>
      {!!title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {!!message && <Text style={styles.message}>{message}</Text>}
      <View style={styles.buttons}>
        {buttons.map((button) => (
          <Pressable
            key={button.text}
            role="button"
            onPress={() => alert.close(button)}
            style={styles.button}
          >
            <Text style={[styles.buttonText, button.style === 'destructive' && styles.destructive]}>
              {button.text}
            </Text>
          </Pressable>
        ))}
      </View>
    </Dialog>
  );
}

/**
 * The negative end margin of 12 cancels the last button's padding, so its text lines up with the
 * edge of the message.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 24, paddingBottom: 12 },
  title: { fontSize: typography.xlg, fontWeight: font_weights.fw_700 },
  message: { color: colors.gray_700, fontSize: typography.md, lineHeight: 21 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    marginTop: 4,
    marginEnd: -12,
  },
  button: { minWidth: 56, height: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  buttonText: { color: colors.primary_500, fontSize: typography.md, fontWeight: font_weights.fw_700 },
  destructive: { color: tempConstant.darkRed },
});
