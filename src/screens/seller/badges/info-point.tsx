/*
 * Lays out one bullet: an arrow icon and, beside it, text that wraps in the remaining width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

/**
 * Shared by the icon and the text, so the arrow stays level with the first line when the text
 * wraps.
 */
const LINE_HEIGHT = 22;

/** One thing to know about a badge. */
export function InfoPoint({ children }: { children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Icon source={AppIcons.IC_ARROW_RIGHT} size={18} height={LINE_HEIGHT} />
      <Text style={styles.text}>{children}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  text: { flex: 1, fontSize: AppTheme.typography.md, lineHeight: LINE_HEIGHT },
});
