import { StyleSheet } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { Text } from '../texts/text';

const { colors, typography } = AppTheme;

/** In place of a list's rows when none has what was typed. */
export function NoMatch() {
  return (
    <Text isDynamic role="status" style={styles.text}>
      no_result_txt
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { margin: 32, color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
});
