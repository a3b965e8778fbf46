/*
 * Draws a framed, shadowed box and the rows that go in it. The card leaves out its bottom border
 * because each section draws a line under itself, so the last section's line closes the frame.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';

const { colors, tempConstant } = AppTheme;
/**
 * Shared by both, so that the closing line matches the other three sides.
 */
const BORDER_COLOR = '#ddd';

export function Card({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  return <View style={[styles.card, style]}>{children}</View>;
}

export function CardSection({ children }: { children?: ReactNode }) {
  return <View style={styles.section}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginTop: 10,
    marginHorizontal: 5,
    borderRadius: 2,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: BORDER_COLOR,
    boxShadow: `0 2px 4px ${tempConstant.blackWithTenOpacity}`,
  },
  section: {
    flexDirection: 'row',
    padding: 5,
    borderBottomWidth: 1,
    borderColor: BORDER_COLOR,
    backgroundColor: colors.white,
  },
});
