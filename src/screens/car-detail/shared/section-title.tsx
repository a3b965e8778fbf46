/*
 * Draws the heading row of a section: the title, then whatever the caller wants right after it,
 * then an arrow at the far end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';

type SectionTitleProps = {
  /** Shown as given. */
  title: string | undefined;
  /** Says that the section opens a page. */
  hasArrow?: boolean;
  afterTitle?: ReactNode;
};

/**
 * The arrow is there unless a caller turns it off, so a section that opens nothing has to pass
 * false.
 */
export function SectionTitle({ title, hasArrow = true, afterTitle }: SectionTitleProps) {
  return (
    <View style={styles.row}>
      <Text style={[styles.title, faces.bold]}>{title}</Text>
      {afterTitle}
      {hasArrow && <Icon source={AppIcons.RIGHT_CIRCULAR_ARROW} size={20} style={styles.arrow} />}
    </View>
  );
}

/**
 * A long title shrinks and wraps instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1, fontSize: AppTheme.typography.lg },
  arrow: { marginStart: 'auto' },
});
