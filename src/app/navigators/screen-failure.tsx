/*
 * Stands in for a screen that could not be shown, with a retry button that leaves the work to the
 * caller and, where possible, a way back. It reads the navigation state through hooks, so it must
 * be drawn inside a navigator's screen.
 */
import { useNavigation, useNavigationState } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

export function ScreenFailure({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  // Index 0 is the bottom of the stack, with no screen beneath it, so the back button appears from
  // index 1 on.
  const isPushed = useNavigationState((stack) => stack.index > 0);

  return (
    <View style={styles.screen}>
      <Text isDynamic style={styles.message}>
        generic_error_message
      </Text>
      <QZButton isDynamic title="ins_sch_try" onPress={onRetry} containerStyle={styles.button} />
      {isPushed && (
        <QZButton
          isDynamic
          type="clear"
          title="go_back"
          onPress={navigation.goBack}
          containerStyle={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  message: { marginBottom: 16, fontSize: AppTheme.typography.lg, textAlign: 'center' },
  button: { width: AppTheme.styleConstants.buttton_width },
});
