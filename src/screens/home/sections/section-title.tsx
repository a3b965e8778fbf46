/*
 * Renders a section's heading from a translation key, with the heading role for screen readers.
 * The side margin is the shared `universal_margin`, so a title lines up with content that uses the
 * same margin.
 */
import { StyleSheet } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

/** `children` is a translation key. */
export function SectionTitle({ children }: { children: string }) {
  return (
    <Text isDynamic role="heading" style={[styles.title, faces.bold]}>
      {children}
    </Text>
  );
}

const { colors, styleConstants, typography } = AppTheme;

const styles = StyleSheet.create({
  title: {
    marginHorizontal: styleConstants.universal_margin,
    marginBottom: 12,
    color: colors.white,
    fontSize: typography.lg,
    lineHeight: 24,
  },
});
