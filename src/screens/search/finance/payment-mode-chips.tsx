/*
 * Lets the user choose between the full and the monthly price with two chips. It holds no state:
 * the parent passes the current choice in, and a press hands the wanted mode back through
 * `onPress`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isFinanceEnabled } from '@/components/layout/region-based-access';
import { FilterItem } from '../filter/chips/filter-item';

type PaymentModeChipsProps = {
  isFinanceSelected: boolean;
  /** True for the chip of the monthly price. */
  onPress: (isFinance: boolean) => void;
  monthlyIcon?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** "Full price" and "Monthly price", where the edition has finance. */
export function PaymentModeChips({ isFinanceSelected, onPress, monthlyIcon, style }: PaymentModeChipsProps) {
  // Renders nothing where finance is off, so a parent can place it without checking the edition.
  if (!isFinanceEnabled()) return null;

  return (
    <View style={[styles.row, style]}>
      <FilterItem title="filter_label_32" selected={!isFinanceSelected} onPress={() => onPress(false)} />
      <FilterItem
        title="filter_label_33"
        selected={isFinanceSelected}
        RightIcon={monthlyIcon}
        onPress={() => onPress(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
});
