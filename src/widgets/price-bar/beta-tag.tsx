/*
 * Draws a pill-shaped outline around one short text. It takes no props, so the text and the look
 * are the same wherever the tag stands.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

const { colors, typography } = AppTheme;

export function BetaTag() {
  return (
    <View style={styles.tag}>
      <Text isDynamic addFontPadding style={styles.text}>
        ps_beta_text
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    marginHorizontal: 8,
    paddingHorizontal: 7,
    paddingVertical: 1,
    borderWidth: 1,
    borderColor: colors.black,
    borderRadius: 30,
  },
  text: { fontSize: typography.xs },
});
