/*
 * Draws the list page that a car step can fill: an optional part that scrolls away, a part that
 * stays at the top, and the rows beneath. StepList owns the scrolling and the side margins, while
 * StepHeading and StepRow are placed inside it by the caller. No state is kept here, so the caller
 * says which row is chosen and what a press does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { Pressable } from '@/components/buttons/pressable';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { MARGIN } from '../../parts/sell-screen';

type ListProps = {
  /** Scrolls away. */
  above?: ReactNode;
  /** Stays at the top while the rows scroll. */
  pinned: ReactNode;
  children: ReactNode;
};

type RowProps = { label: string; isChosen?: boolean; isApart?: boolean; onPress: () => void };

const { colors, styleConstants, typography } = AppTheme;

/**
 * The sticky index counts the direct children of the scroll view, so 1 is the pinned part. The
 * view around "above" is rendered even when there is nothing in it, because without it the rows
 * would move to index 1 and stick instead. With "handled", a tap on a row reaches that row while
 * the keyboard is open rather than being spent on closing it.
 */
export function StepList({ above, pinned, children }: ListProps) {
  return (
    <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" stickyHeaderIndices={[1]}>
      <View>{above}</View>
      <View style={styles.pinned}>{pinned}</View>
      <View style={styles.rows}>{children}</View>
    </KeyboardAwareScrollView>
  );
}

export function StepHeading({ children }: { children: string }) {
  return (
    <Text role="heading" style={[styles.heading, faces.bold]}>
      {children}
    </Text>
  );
}

/**
 * A row set apart looks like a link: bold, coloured, with a gap above and no line below. A chosen
 * row is bold too, and adds the tick.
 */
export function StepRow({ label, isChosen, isApart, onPress }: RowProps) {
  return (
    <Pressable
      role="button"
      aria-selected={isChosen}
      onPress={onPress}
      style={({ pressed }) => [styles.row, isApart && styles.apart, pressed && styles.pressed]}
    >
      <Text style={[styles.label, isApart && styles.link, (isChosen || isApart) && faces.bold]}>{label}</Text>
      {isChosen && <Icon avoidTransform source={AppIcons.OK_BLUE_ICON} size={20} />}
    </Pressable>
  );
}

/**
 * The pinned part needs its own background, since the rows pass beneath it. The label may shrink,
 * so a long one wraps and leaves the tick its room, and the minimum height lets the row grow with
 * it.
 */
const styles = StyleSheet.create({
  pinned: { paddingHorizontal: MARGIN, backgroundColor: colors.white },
  rows: { paddingHorizontal: MARGIN, paddingBottom: 24 },
  heading: { paddingTop: 20, paddingBottom: 10, fontSize: typography.lg },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: styleConstants.border_width,
    borderBottomColor: colors.gray_300,
  },
  apart: { marginTop: 12, borderBottomWidth: 0 },
  pressed: { opacity: 0.5 },
  label: { flexShrink: 1, fontSize: typography.lg },
  link: { color: colors.primary_400 },
});
