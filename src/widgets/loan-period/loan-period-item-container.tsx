/*
 * Offers the loan periods, in years, as a row of chips that act as radio buttons. It keeps no
 * selection of its own: the parent has to pass the new period back after onLoanPeriodChanged, or
 * the old chip stays marked.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';

type LoanPeriodItemContainerProps = {
  selectedLoanPeriod: number | string;
  /** Not called for the period that is selected already. */
  onLoanPeriodChanged: (years: number) => void;
  /** Longer periods are not offered. */
  maxLoanPeriodYear?: number;
};

const { colors, styleConstants, typography } = AppTheme;

/**
 * The border goes to the chip and the colour to the number in it, so the two are kept apart within
 * each look.
 */
const LOOKS = {
  selected: {
    color: colors.black,
    border: { borderWidth: styleConstants.selected_border_width, borderColor: colors.primary_400 },
  },
  other: {
    color: colors.gray_700,
    border: { borderWidth: styleConstants.border_width, borderColor: colors.gray_500 },
  },
};

export function LoanPeriodItemContainer({
  selectedLoanPeriod,
  onLoanPeriodChanged,
  maxLoanPeriodYear = Number.POSITIVE_INFINITY,
}: LoanPeriodItemContainerProps) {
  // The limit is inclusive: with 4, a period of 4 stays and one of 5 goes. If the selected period
  // lies beyond it, no chip is marked and the parent is not told.
  const periods = AppConstants.loanPeriodYears.filter((years) => years <= maxLoanPeriodYear);

  return (
    <View role="radiogroup" aria-label={useTranslation('filter_label_17')} style={styles.row}>
      {periods.map((years) => {
        // The selection may come as text, and '3' has to match the number 3. Text that is not a
        // number gives NaN, which equals no period.
        const isSelected = years === Number(selectedLoanPeriod);
        const { border, color } = LOOKS[isSelected ? 'selected' : 'other'];
        return (
          <PressArea
            key={years}
            role="radio"
            aria-checked={isSelected}
            onPress={() => isSelected || onLoanPeriodChanged(years)}
            style={[styles.chip, border]}
          >
            <Text addFontPadding style={[styles.number, faces.bold, { color }]}>
              {years}
            </Text>
          </PressArea>
        );
      })}
    </View>
  );
}

/**
 * The width of 60 is an upper size: flexShrink lets the chips grow narrower together when the row
 * is too long for the screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  chip: {
    flexShrink: 1,
    width: 60,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  number: { fontSize: typography.md },
});
