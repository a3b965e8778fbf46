import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { UIConstants } from '@/constants/ui-constants';

type LoanPeriodItemContainerProps = {
  selectedLoanPeriod: number | string;
  /** Not called for the period that is selected already. */
  onLoanPeriodChanged: (years: number) => void;
  /** Longer periods are not offered. */
  maxLoanPeriodYear?: number;
  look?: keyof typeof LOOKS;
};

const { colors, styleConstants, typography } = AppTheme;
const { kFilterBlueColor, kBorderColor, DARK_TEXT_COLOR } = UIConstants;

const LOOKS = {
  search: {
    selected: { border: kFilterBlueColor, text: kFilterBlueColor },
    other: { border: kBorderColor, text: DARK_TEXT_COLOR },
  },
  calculator: {
    selected: { border: colors.primary_400, text: colors.black },
    other: { border: colors.gray_300, text: colors.gray_700 },
  },
};

export function LoanPeriodItemContainer({
  selectedLoanPeriod,
  onLoanPeriodChanged,
  maxLoanPeriodYear = Number.POSITIVE_INFINITY,
  look = 'search',
}: LoanPeriodItemContainerProps) {
  const periods = AppConstants.loanPeriodYears.filter((years) => years <= maxLoanPeriodYear);

  return (
    <View role="radiogroup" aria-label={useTranslation('filter_label_17')} style={styles.row}>
      {periods.map((years) => {
        const isSelected = years === Number(selectedLoanPeriod);
        const { border, text } = LOOKS[look][isSelected ? 'selected' : 'other'];
        return (
          <PressArea
            key={years}
            role="radio"
            aria-checked={isSelected}
            onPress={() => isSelected || onLoanPeriodChanged(years)}
            style={[styles.chip, { borderColor: border }]}
          >
            <Text addFontPadding style={[styles.number, faces.bold, { color: text }]}>
              {years}
            </Text>
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  chip: {
    flexShrink: 1,
    width: 60,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: styleConstants.selected_border_width,
  },
  number: { fontSize: typography.md },
});
