/*
 * Draws a row of an optional icon in a round badge, a title, and a node of the caller's at the
 * end. The caller's styles come last in their lists and so override the ones set here.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import type { ImageSource } from '../pictures/custom-image';
import { Icon } from '../pictures/icon';
import { faces } from './faces';
import { Text } from './text';

export type FilterLabelProps = {
  title?: string;
  isDynamic?: boolean;
  icon?: ImageSource;
  rightIcon?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

const { colors, typography } = AppTheme;

export function FilterLabel({
  title,
  isDynamic,
  icon,
  rightIcon,
  titleStyle,
  containerStyle,
}: FilterLabelProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      {!!icon && (
        <View style={styles.badge}>
          <Icon avoidTransform source={icon} size={16} />
        </View>
      )}
      <Text addFontPadding isDynamic={isDynamic} style={[styles.title, faces.medium, titleStyle]}>
        {title}
      </Text>
      {rightIcon}
    </View>
  );
}

/**
 * A radius of 14, half the side of 28, makes the badge a circle. The title may shrink, so a long
 * one gives way instead of pushing `rightIcon` out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  badge: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    marginEnd: 10,
    borderRadius: 14,
    backgroundColor: colors.gray_100,
  },
  title: { flexShrink: 1, fontSize: typography.md },
});
