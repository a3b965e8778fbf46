/*
 * Draws a plain coloured header with a title at the start and the caller's component at the end.
 * It uses no pictures, so its look does not wait for one to load.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { Text } from '../texts/text';
import type { TitleProps } from './header-row';

export type LoadingInspectionSectionHeaderProps = TitleProps & {
  isDynamic?: boolean;
  /**
   * Called during render, so it has to be a function and not an element; left out, the title
   * stands alone.
   */
  rightComponent?: () => ReactNode;
};

const { colors, typography } = AppTheme;

export function LoadingInspectionSectionHeader({
  title,
  isDynamic,
  rightComponent,
  txtStyles,
  containerStyle,
}: LoadingInspectionSectionHeaderProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Text role="heading" isDynamic={isDynamic} style={[styles.title, txtStyles]}>
        {title}
      </Text>
      {rightComponent?.()}
    </View>
  );
}

/**
 * The title may shrink, so a long one wraps instead of pushing the right component out of the row.
 */
const styles = StyleSheet.create({
  row: {
    height: 81,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 18,
    borderTopLeftRadius: 13,
    borderTopRightRadius: 13,
    backgroundColor: colors.primary,
  },
  title: { flexShrink: 1, marginBottom: 5, color: colors.white, fontSize: typography.xlg },
});
