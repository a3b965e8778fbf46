import { StyleSheet, View } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { QZButton } from '../buttons/qz-button';
import { Text } from '../texts/text';

const { colors, styleConstants, typography } = AppTheme;

/** In place of what could not be loaded. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.centre}>
      <Text isDynamic role="alert" style={styles.message}>
        generic_error_message
      </Text>
      <QZButton
        isDynamic
        type="outline"
        title="ins_sch_try"
        containerStyle={styles.button}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centre: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 32 },
  message: { color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
  button: { width: styleConstants.buttton_width },
});
