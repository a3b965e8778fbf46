/*
 * Shows the current sort order in a pill that opens a bottom sheet with the options as radio rows.
 * The chosen order belongs to the parent and comes in as sort; a choice closes the sheet and goes
 * out through onChange. The only state kept here is whether the menu is open, which turns the
 * arrow and informs screen readers. The sheet itself is opened and closed through its ref, so that
 * flag has to be kept in step with it.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { useHomeBar } from '@/components/sheets/use-home-bar';
import { faces } from '@/components/texts/faces';
import { FilterLabel } from '@/components/texts/filter-label';
import { Text } from '@/components/texts/text';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { SortOption } from '@/constants/sorting';

type SortingSelectorProps = { sort: SortOption; onChange: (sort: SortOption) => void };

/**
 * The chosen row is found by identity, so sort must be one of the very objects in
 * AppConstants.sortOptions. A copy with equal fields would show its label in the pill but leave
 * every row unmarked.
 */
export function SortingSelector({ sort, onChange }: SortingSelectorProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const [sortMenuOpened, setSortMenuOpened] = useState(false);
  // Added to the list's bottom padding so that the last row can scroll clear of the home bar: a
  // bar of 34 makes 12 + 34 = 46.
  const homeBar = useHomeBar();

  function openMenu() {
    // The flag does not open anything; it only drives the arrow and aria-expanded. The call on the
    // ref does the opening.
    setSortMenuOpened(true);
    sheet.current?.openBottomSheet();
  }

  function choose(option: SortOption) {
    // The flag is not cleared here. That is left to the sheet's onClose, which keeps the reset in
    // one place.
    sheet.current?.closeBottomSheet();
    onChange(option);
  }

  return (
    <View style={styles.row}>
      <FilterLabel isDynamic title="sort_label" icon={AppIcons.SORT_ICON} />
      <PressArea aria-expanded={sortMenuOpened} hitSlop={6} onPress={openMenu} style={styles.pill}>
        <Text addFontPadding isDynamic style={faces.medium}>
          {sort.label}
        </Text>
        <Icon
          avoidTransform
          source={AppIcons.DOWN_ARROW_BLACK}
          size={12}
          style={sortMenuOpened && styles.turned}
        />
      </PressArea>
      <BottomSheet
        ref={sheet}
        canGrow
        enableHeader
        height={388}
        headerText="sort_label"
        dividerStyle={styles.divider}
        onClose={() => setSortMenuOpened(false)}
      >
        <ScrollView
          role="radiogroup"
          showsVerticalScrollIndicator={false}
          style={styles.options}
          contentContainerStyle={{ paddingTop: 6, paddingBottom: 12 + homeBar }}
        >
          {AppConstants.sortOptions.map((option) => (
            <SortOptionRow
              key={option.label}
              label={option.label}
              isChosen={option === sort}
              onPress={() => choose(option)}
            />
          ))}
        </ScrollView>
      </BottomSheet>
    </View>
  );
}

function SortOptionRow({
  label,
  isChosen,
  onPress,
}: {
  label: string;
  isChosen: boolean;
  onPress: () => void;
}) {
  // The radio role belongs with the radiogroup around the rows, and aria-checked tells a screen
  // reader what the tick and colour tell the eye. The row keeps no state, so the mark moves when
  // the parent passes a new sort.
  return (
    <PressArea role="radio" aria-checked={isChosen} onPress={onPress} style={styles.option}>
      <View style={[styles.mark, isChosen && styles.chosenMark]}>
        {isChosen && <Icon avoidTransform source={AppIcons.WHITE_TICK_ICON} size={8} />}
      </View>
      <Text addFontPadding isDynamic style={[styles.label, isChosen && [faces.medium, styles.chosenLabel]]}>
        {label}
      </Text>
    </PressArea>
  );
}

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;
/**
 * Shared by the pill and the radio mark. It has to be spread first in a style, because the mark
 * then overrides its border colour with a darker grey; spread last, it would undo that.
 */
const ring = { borderWidth: styleConstants.border_width, borderColor: colors.gray_300 };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: MARGIN,
    marginBottom: 20,
  },
  pill: {
    ...ring,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
  turned: { transform: [{ rotate: '180deg' }] },
  divider: { marginBottom: 0 },
  options: { alignSelf: 'stretch' },
  option: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: MARGIN },
  mark: {
    ...ring,
    borderColor: colors.gray_500,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  chosenMark: { borderColor: colors.primary_400, backgroundColor: colors.primary_400 },
  label: { fontSize: typography.md },
  chosenLabel: { color: colors.primary_400 },
});
