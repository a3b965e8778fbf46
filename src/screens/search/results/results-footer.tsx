/*
 * Turns the status of the last page into the foot of the list: a spinner while it loads, a message
 * with a retry button once it has failed, and an empty box otherwise. It holds no state, and a
 * press on the button only calls back to the owner of the status.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Spinner } from '@/components/progress/spinners';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import type { ResultsStatus } from './rules';

type ResultsFooterProps = { status: ResultsStatus; onRetry: () => void };

/** Keeps its height whatever it shows, so that the list does not jump. */
export function ResultsFooter({ status, onRetry }: ResultsFooterProps) {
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

/**
 * The gap of 12 shows only after a failure, when the box has two children, the message and the
 * button.
 */
const styles = StyleSheet.create({
  footer: { height: 100, alignItems: 'center', justifyContent: 'center', gap: 12 },
  message: { color: colors.gray, fontSize: typography.md, textAlign: 'center' },
  button: { width: styleConstants.buttton_width },
});
