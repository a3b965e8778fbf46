/*
 * Draws the monthly instalment slider for both the filter form and the finance sheet, with an
 * eligibility hint and, in the sheet, a sentence on what the choice can buy. The parent supplies
 * the settled values; useDraggedRange lays the moving ones over them and reports once at the end.
 * Hint and sentence are worked out from the range on display, so they follow the finger.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { Slider } from '@/components/slider/slider';
import { Text } from '@/components/texts/text';
import { useLateTexts } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { buysAnyCar, getfinanceBottomSheetText } from '@/helpers/market/finance';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { FinanceChoices } from '@/search/finance-preferences';
import { useDraggedRange } from '../filter/use-dragged-range';
import { useResultsCount } from '../filter/use-results-count';
import { getEligibilityHint } from './rules';
import { useEligibility } from './use-eligibility';

/**
 * The loan period and down payment are read for the sentence but can't be changed here, so an edit
 * carries just these two fields.
 */
export type Instalments = Pick<FinanceChoices, 'emiSelectedMinValue' | 'emiSelectedMaxValue'>;

type FinancingSelectionViewProps = {
  values: FinanceChoices;
  /** In the list's finance sheet, which also says what the choice can buy. */
  isFromListing?: boolean;
  /** At the end of a drag. */
  onChange: (instalments: Instalments) => void;
};

export function FinancingSelectionView({
  values,
  isFromListing = false,
  onChange,
}: FinancingSelectionViewProps) {
  useLateTexts();
  // While the count is unknown, as during a drag, it can't contradict the sentence. Once known,
  // the two must agree: a count of 0 hides the sentence if buysAnyCar says true.
  const count = useResultsCount();
  // Read from the shared search on each render. These reads do not subscribe to it, so a new bound
  // or rate appears with the next render from another cause.
  const { emiMinValue, emiMaxValue, interestRate } = AlgoliaManager.sharedInstance;
  const { range, onMove, onPostChange } = useDraggedRange(
    [values.emiSelectedMinValue, values.emiSelectedMaxValue],
    ([emiSelectedMinValue, emiSelectedMaxValue]) => onChange({ emiSelectedMinValue, emiSelectedMaxValue }),
  );
  const [lowest, highest] = range;
  // The highest instalment comes before the interest rate and the lowest one last. Both finance
  // helpers take the values spread in this order, and swapped numbers would still type-check. The
  // const assertion makes it a tuple, which the spread needs to match their parameters.
  const selection = [values.loanPeriodYears, values.downPayment, highest, interestRate, lowest] as const;

  // Who has chosen no down payment need not hear of one, and the sentence must not deny the count under it.
  const isSentenceTrue =
    AlgoliaManager.sharedInstance.hasChosenDownPayment() &&
    (count === undefined || buysAnyCar(...selection) === count > 0);

  return (
    <View>
      <Slider
        filterText={isFromListing ? 'EMI (Instalment)' : 'monthly'}
        headingIcon={AppIcons.PRICE_TAG_ICON}
        min={emiMinValue}
        max={emiMaxValue}
        stepsValue={0.1}
        allowOverlap={false}
        range={range}
        helperText={getEligibilityHint(useEligibility(), highest)}
        topContainerStyle={styles.heading}
        onEMIValueChanged={onMove}
        onPostChange={onPostChange}
      />
      {isFromListing && (
        <View style={styles.information}>
          {isSentenceTrue && (
            <>
              <Icon avoidTransform source={AppIcons.IC_INFO_CIRCLE} size={18} />
              <Text style={styles.sentence}>{getfinanceBottomSheetText(...selection)}</Text>
            </>
          )}
        </View>
      )}
    </View>
  );
}

// Both keep room for their longest text, or the track would move under the finger.
const styles = StyleSheet.create({
  heading: { minHeight: 40 },
  information: { minHeight: 36, flexDirection: 'row', gap: 10 },
  sentence: { flex: 1, color: AppTheme.colors.gray_700, lineHeight: 18 },
});
