/*
 * Presents the finance choices of the results list in a bottom sheet: an eligibility line, the
 * instalment slider, and buttons to reset or finish. Values are read from the search, while
 * presses and slider changes go out through callbacks, so nothing is written to the search here.
 * FinanceSheet keeps the ref and onClose for the sheet's frame and hands the remaining callbacks
 * to Content.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { QZButton } from '@/components/buttons/qz-button';
import { Icon } from '@/components/pictures/icon';
import { BottomSheet, type BottomSheetHandle } from '@/components/sheets/bottom-sheet';
import { useHomeBar } from '@/components/sheets/use-home-bar';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useLateTexts } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { useSearch } from '@/search/use-search';
import { CountButton } from '../filter/count-button';
import { FinancingSelectionView, type Instalments } from './financing-selection-view';
import { describeEligibility } from './rules';
import { useEligibility } from './use-eligibility';

export type FinanceSheetProps = {
  /**
   * Owned by the parent, which opens and closes the sheet through this handle.
   */
  ref: RefObject<BottomSheetHandle | null>;
  onClose: () => void;
  onEligibilityPressed: () => void;
  /**
   * Called when a drag of the slider ends, not during it, with both ends of the range.
   */
  onInstalmentsChanged: (instalments: Instalments) => void;
  onFinanceFiltersResetPressed: () => void;
  onFinanceFiltersDonePressed: () => void;
};

export function FinanceSheet({ ref, onClose, ...actions }: FinanceSheetProps) {
  return (
    <BottomSheet ref={ref} canGrow enableHeader headerText="filter_label_33" height={380} onClose={onClose}>
      <Content {...actions} />
    </BottomSheet>
  );
}

/**
 * The hooks are called here and not in FinanceSheet, so a state change in them redraws the content
 * without redrawing the frame from above.
 */
function Content(actions: Omit<FinanceSheetProps, 'ref' | 'onClose'>) {
  useLateTexts();
  const homeBar = useHomeBar();
  // There is no draft between the slider and the search. Once a drag ends, the slider falls back
  // to these values, so the parent must bring the new instalments into the search or the thumbs
  // return to where they were. The four hook calls run unconditionally and in a fixed order, as
  // React requires.
  const values = {
    emiSelectedMinValue: useSearch((search) => search.emiSelectedMinValue),
    emiSelectedMaxValue: useSearch((search) => search.emiSelectedMaxValue),
    loanPeriodYears: useSearch((search) => search.loanPeriodYears),
    downPayment: useSearch((search) => search.downPayment),
  };

  return (
    <View style={[styles.content, { paddingBottom: MARGIN + homeBar }]}>
      <PressArea onPress={actions.onEligibilityPressed} style={styles.eligibility}>
        <Icon avoidTransform source={AppIcons.IC_BANK_ICON} size={25} />
        <Text style={[styles.outcome, faces.bold]}>{describeEligibility(useEligibility())}</Text>
        <Icon source={AppIcons.AAQ_RIGHT_ARROW_ICON} size={18} tintColor={colors.primary_500} />
      </PressArea>
      <FinancingSelectionView isFromListing values={values} onChange={actions.onInstalmentsChanged} />
      <View style={styles.buttons}>
        <QZButton
          type="outline"
          isDynamic
          title="reset_label"
          btnContainerStyles={styles.reset}
          onPress={actions.onFinanceFiltersResetPressed}
        />
        <CountButton none="finance_no_results" onPress={actions.onFinanceFiltersDonePressed} />
      </View>
    </View>
  );
}

const { colors, styleConstants, typography } = AppTheme;
const MARGIN = styleConstants.universal_margin;

/**
 * The content grows to fill the sheet, and the automatic top margin pushes the buttons to its
 * bottom edge. Reset keeps a fixed width of 110.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignSelf: 'stretch', gap: 20, paddingTop: 5, paddingHorizontal: MARGIN },
  eligibility: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: MARGIN,
    borderRadius: 10,
    backgroundColor: colors.primary_100,
  },
  outcome: { flex: 1, fontSize: typography.md },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 'auto' },
  reset: { flex: 0, width: 110 },
});
