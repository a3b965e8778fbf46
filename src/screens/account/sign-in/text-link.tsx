/*
 * Draws a short text as a pressable link, greyed out while it is disabled. The text must come
 * translated, as it is shown as it stands.
 */
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';

type TextLinkProps = { children: string; disabled?: boolean; onPress(): void };

const { colors, typography } = AppTheme;

export function TextLink({ children, disabled, onPress }: TextLinkProps) {
  // The hit slop widens the touch area by 8 on each side without moving the layout.
  return (
    <PressArea disabled={disabled} hitSlop={8} onPress={onPress} style={styles.link}>
      <Text style={[styles.text, faces.bold, disabled && styles.disabled]}>{children}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'center', paddingHorizontal: 8, paddingVertical: 6 },
  text: { color: colors.primary_500, fontSize: typography.md },
  disabled: { color: colors.gray_500 },
});
