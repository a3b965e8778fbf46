import { StyleSheet, View } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import type { SeparatorProps } from './separators';

const { colors, styleConstants } = AppTheme;

/** Between items that stand one above the other: the line itself is horizontal. */
export function VerticalDivider({ containerStyle }: SeparatorProps) {
  return <View style={[styles.below, containerStyle]} />;
}

/** Between items that stand side by side: the line itself is vertical. */
export function HorizontalDivider({ containerStyle }: SeparatorProps) {
  return <View style={[styles.beside, containerStyle]} />;
}

const styles = StyleSheet.create({
  below: { width: '100%', height: styleConstants.border_width, backgroundColor: colors.gray_200 },
  beside: { width: styleConstants.border_width, alignSelf: 'stretch', backgroundColor: colors.gray_200 },
});
