/*
 * Shows a bottom sheet with a heading and a row for each option, and runs the pressed option's
 * callback after the sheet was told to close. The parent opens and closes it through the ref and
 * never sees the sheet's own handle. The options are plain data, so the sheet knows nothing of
 * what a callback does.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { useHomeBar } from '@/components/sheets/use-home-bar';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { useTimer } from '@/helpers/use-timeout';

export type ChooserHandle = { openPicker(): void; closePicker(): void };

/**
 * Each label is also the key of its row, so no two options may share one.
 */
type ChooserProps = {
  ref?: Ref<ChooserHandle>;
  heading: string;
  options: { label: string; source: ImageSource; callback(): void }[];
};

const { colors, styleConstants, typography } = AppTheme;
const ROW_HEIGHT = 60;
/** The system's picker cannot open over a sheet that is still closing. */
const CLOSING_MS = 500;

export function ChooserBottomSheet({ ref, heading, options }: ChooserProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const timer = useTimer();
  const homeBar = useHomeBar();
  const closePicker = () => sheet.current?.closeBottomSheet();
  // The handle is built again on each render, as no dependencies are given; both calls go through
  // the sheet's ref, so an older handle does the same.
  useImperativeHandle(ref, () => ({ openPicker: () => sheet.current?.openBottomSheet(), closePicker }));

  // The order counts: the sheet is told to close first, and the callback waits 500 ms. It is the
  // callback from the render in which the row was pressed.
  function choose(callback: () => void) {
    closePicker();
    timer.start(callback, CLOSING_MS);
  }

  // The height is worked out from the number of rows, the heading being one of them: two options
  // give 60 * 3 + 20 = 200, plus the home bar.
  return (
    <BottomSheet
      ref={sheet}
      height={ROW_HEIGHT * (options.length + 1) + 20 + homeBar}
      headerText={heading}
      customStyles={{ container: styles.sheet }}
    >
      <View style={styles.row}>
        <Text role="heading" style={[styles.heading, faces.bold]}>
          {heading}
        </Text>
      </View>
      {options.map(({ label, source, callback }) => (
        <PressArea key={label} onPress={() => choose(callback)} style={[styles.row, styles.option]}>
          <Icon source={source} size={21} />
          <Text style={styles.label}>{label}</Text>
        </PressArea>
      ))}
    </BottomSheet>
  );
}

/**
 * Heading and options share the fixed row height that the sheet's height is reckoned with, so a
 * row of another height would leave a gap or be cut off.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: styleConstants.universal_margin,
  },
  heading: { fontSize: typography.xlg },
  option: { borderTopWidth: 1, borderColor: colors.gray_200 },
  label: { fontSize: typography.lg },
});
