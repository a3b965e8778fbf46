/*
 * Holds the layout that several section headers share. The row puts its children at the start,
 * then the right component, then the indicator, and `TitleBlock` stacks a title over an optional
 * subtitle. No open state is kept here: a press calls `toggle`, and the new `expanded` comes back
 * as a prop.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { PressArea } from '../buttons/press-area';
import type { ImageSource } from '../pictures/custom-image';
import { Text } from '../texts/text';

export type TitleProps = {
  title?: string;
  txtStyles?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export type ToggleProps = {
  /** The screen owns this flag, and flips it in `toggle`. */
  expanded?: boolean;
  toggle?: () => void;
  /**
   * Left out, it counts as true; null hides the indicator just as false does, since a default
   * stands in only for undefined.
   */
  showRightArrow?: boolean | null;
};

export type SectionHeaderProps = TitleProps &
  ToggleProps & { leftIcon?: ImageSource; rightComponent?: ReactNode };

export type SubtitledHeaderProps = SectionHeaderProps & { subtitleText?: string; addPadding?: boolean };

type HeaderRowProps = ToggleProps &
  Pick<SubtitledHeaderProps, 'addPadding' | 'containerStyle' | 'rightComponent'> & {
    /**
     * The look of the particular header, while `containerStyle` is for whoever uses that header.
     */
    style: StyleProp<ViewStyle>;
    indicator: ReactNode;
    children: ReactNode;
  };

/** What the headers that open a section share: the press, the order of the parts and the indicator's switch. */
export function HeaderRow({
  expanded,
  toggle,
  showRightArrow = true,
  addPadding = true,
  rightComponent,
  indicator,
  style,
  containerStyle,
  children,
}: HeaderRowProps) {
  // Without `toggle` the expanded state stays undefined, so a header that cannot open does not
  // announce itself as closed. The styles go from general to particular, and `containerStyle`
  // wins.
  return (
    <PressArea
      aria-expanded={toggle && expanded}
      onPress={toggle}
      style={[styles.row, addPadding && styles.padded, style, containerStyle]}
    >
      <View style={styles.start}>{children}</View>
      {rightComponent}
      {!!showRightArrow && indicator}
    </PressArea>
  );
}

type TitleBlockProps = {
  subtitleText?: string;
  isSubtitleDynamic?: boolean;
  children: ReactNode;
};

export function TitleBlock({ subtitleText, isSubtitleDynamic, children }: TitleBlockProps) {
  // An empty subtitle must become false and not stay an empty string, because React Native does
  // not accept bare text inside a `View`.
  return (
    <View style={styles.block}>
      {children}
      {!!subtitleText && (
        <Text isDynamic={isSubtitleDynamic} style={styles.subtitleTextStyle}>
          {subtitleText}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  padded: { paddingHorizontal: 18 },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  block: { flexShrink: 1 },
  subtitleTextStyle: { marginTop: 5, fontSize: AppTheme.typography.md, lineHeight: 19, opacity: 0.5 },
});
