import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';

export type SeparatorProps = { containerStyle?: StyleProp<ViewStyle> };

export function DotSeprator({ containerStyle }: SeparatorProps) {
  return <View style={[styles.dot, containerStyle]} />;
}

/** Space between items that stand side by side. */
export function HorizontalTransparentSeparator({ containerStyle }: SeparatorProps) {
  return <View style={[styles.beside, containerStyle]} />;
}

/** Space between items that stand one above the other. */
export function VerticalTransparentSeparator({ containerStyle }: SeparatorProps) {
  return <View style={[styles.below, containerStyle]} />;
}

const styles = StyleSheet.create({
  dot: {
    width: 4,
    height: 4,
    marginTop: 6,
    marginHorizontal: 6,
    borderRadius: 2,
    backgroundColor: AppTheme.colors.black,
  },
  beside: { width: 10, alignSelf: 'stretch' },
  below: { width: '100%', height: 5 },
});
