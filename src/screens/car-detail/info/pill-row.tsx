/*
 * Lays out a horizontally scrolling row of outlined tags, in which PillRow gives the frame and the
 * gaps and Pill gives a tag the row's default look.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TagItem, type TagItemProps } from '@/components/tags/tag-item';
import { AppTheme } from '@/constants/app-theme';
import { SIDE_PADDING } from './styles';

const { colors, styleConstants } = AppTheme;

/** Scrolls from edge to edge of the screen. */
export function PillRow({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style]}
      contentContainerStyle={styles.pills}
    >
      {children}
    </ScrollView>
  );
}

/**
 * Props are spread last, so a caller can override these defaults.
 */
export function Pill(props: TagItemProps) {
  return (
    <TagItem
      textColor={colors.black}
      textBorderWidth={styleConstants.border_width}
      tagBorderColor={colors.gray_200}
      innerContainerStyle={styles.pill}
      textStyle={{ marginStart: props.imageInfo ? 7 : 0 }}
      {...props}
    />
  );
}

/**
 * The side padding sits on the content, not on the scroll view, so pills start in line with the
 * sections yet slide to the screen's edge.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginTop: 16 },
  pills: { gap: 8, paddingHorizontal: SIDE_PADDING },
  pill: { paddingStart: 12 },
});
