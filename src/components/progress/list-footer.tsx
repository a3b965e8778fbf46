/*
 * Draws the foot of a list in one of three states: a spinner, a message with a retry button, or an
 * empty box. The state belongs to the caller: a press only calls `onRetry`, and the spinner comes
 * once `status` is passed back as `loading`.
 */
import { StyleSheet, View } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { QZButton } from '../buttons/qz-button';
import { Text } from '../texts/text';
import { Spinner } from './spinners';

type Props = { status: 'ready' | 'loading' | 'failed'; onRetry: () => void };

/** Keeps its height whatever it shows, so that the list does not jump. */
export function ListFooter({ status, onRetry }: Props) {
  // The message and the button title are translation keys, which is why both carry `isDynamic`.
  return (
    <View style={styles.footer}>
      {status === 'loading' && <Spinner />}
      {status === 'failed' && (
        <>
          <Text isDynamic role="alert" style={styles.message}>
            generic_error_message
          </Text>
          <QZButton
            isDynamic
            title="ins_sch_try"
            type="outline"
            containerStyle={styles.button}
            onPress={onRetry}
          />
        </>
      )}
    </View>
  );
}

const { colors, styleConstants, typography } = AppTheme;

const styles = StyleSheet.create({
  footer: { height: 100, alignItems: 'center', justifyContent: 'center', gap: 12 },
  message: { color: colors.gray, fontSize: typography.md, textAlign: 'center' },
  button: { width: styleConstants.buttton_width },
});
