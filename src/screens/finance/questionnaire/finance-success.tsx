/*
 * Shows the highest monthly instalment the buyer qualifies for and lets them carry it on with one
 * button. When the buyer came from the listing screen, it also offers a down payment slider and a
 * loan period picker. Both start from the shared search's present values and are then held in
 * local state, so the button can hand them over together with `maxEMI` through `onApplySearch`.
 * The disclaimer and the required documents follow below the button.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { useInsets } from '@/components/layout/use-insets';
import { Slider } from '@/components/slider/slider';
import { faces } from '@/components/texts/faces';
import { FilterLabel } from '@/components/texts/filter-label';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppAnimations } from '@/constants/app-animations';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { lookup } from '@/constants/lookup';
import { formatPrice } from '@/helpers/amounts';
import { AnimationPlayer } from '@/platform/views/animation-player';
import { AlgoliaManager } from '@/search/algolia-manager';
import { getDownPaymentStops } from '@/search/finance-preferences';
import { LoanPeriodItemContainer } from '@/widgets/loan-period/loan-period-item-container';
import type { LoanChoice } from './outcome';
import { RequiredDocuments } from './required-documents';

export type FinanceSuccessProps = {
  /**
   * In whole currency units, unlike the down payment: `applyAlgoliaFilter` divides it by 1000
   * before it reaches the search.
   */
  maxEMI: number;
  /**
   * Picks the button's title and decides whether the loan controls are shown.
   */
  fromScreen: string;
  onApplySearch: (choice: LoanChoice) => void;
};

const { colors, typography } = AppTheme;
const MARGIN = 20;

/**
 * Translation keys by origin. The listing and home screens share a title because `useExits`
 * applies the search for just those two. An origin without an entry falls back to `go_back` at the
 * button.
 */
const BUTTON_TITLES = lookup({
  [AppConstants.LISTING_SCREEN]: 'finance_eligibility_11',
  [AppConstants.FROM_HOME_SCREEN]: 'finance_eligibility_11',
  [AppConstants.BOOK_TEST_DRIVE_SCREEN]: 'finance_eligibility_23',
  [AppConstants.LOAN_CALCULATOR_SCREEN]: 'finance_eligibility_7',
  [AppConstants.FROM_BUYER_INQUIRY]: 'finance_go_back_inquiry',
});

export function FinanceSuccess({ maxEMI, fromScreen, onApplySearch }: FinanceSuccessProps) {
  const search = AlgoliaManager.sharedInstance;
  // `useState` reads the search on the first render only, so a later change to the search does not
  // move the slider under the buyer's finger.
  const [downPayment, setDownPayment] = useState(search.downPayment);
  // Without the loan controls these two values are never changed here and go to `onApplySearch` as
  // the search had them.
  const [loanPeriodYears, setLoanPeriodYears] = useState(search.loanPeriodYears);
  const month = useTranslation('month_label');
  // Added to the margin below, so the last row can be scrolled clear of the inset at the bottom of
  // the display.
  const { bottom } = useInsets();

  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: MARGIN + bottom }]}>
      <View style={styles.outcome}>
        <AnimationPlayer source={AppAnimations.PRE_APPROVAL_SUCCESS} style={styles.animation} />
        <Text isDynamic role="heading" style={[faces.medium, styles.lead]}>
          finance_eligibility_6
        </Text>
        <Text style={[faces.bold, styles.amount]}>{`${formatPrice(maxEMI)} / ${month}`}</Text>
      </View>
      {fromScreen === AppConstants.LISTING_SCREEN && (
        <View style={styles.loan}>
          <Slider
            filterText="filter_label_16"
            allowZeroDown
            min={0}
            max={search.downPaymentMaxValue}
            optionsArray={getDownPaymentStops(search)}
            range={[downPayment]}
            sliderLength={ScreenDimensions.getScreenWidth() - 2 * MARGIN}
            marginEnd={0}
            onDownPaymentValueChanged={setDownPayment}
          />
          <FilterLabel isDynamic title="filter_label_17" containerStyle={styles.periodLabel} />
          <LoanPeriodItemContainer
            selectedLoanPeriod={loanPeriodYears}
            onLoanPeriodChanged={setLoanPeriodYears}
          />
        </View>
      )}
      <QZButton
        isDynamic
        title={BUTTON_TITLES[fromScreen] ?? 'go_back'}
        containerStyle={styles.button}
        onPress={() => onApplySearch({ downPayment, loanPeriodYears, maxEMI })}
      />
      <Text isDynamic style={styles.disclaimer}>
        finance_eligibility_12
      </Text>
      <RequiredDocuments />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: MARGIN },
  outcome: { alignItems: 'center', gap: 6 },
  animation: { width: 120, height: 120, marginBottom: 6 },
  lead: { fontSize: typography.lg, textAlign: 'center' },
  amount: { color: colors.primary_400, fontSize: typography.xlg24, textAlign: 'center' },
  loan: { marginTop: 28 },
  periodLabel: { marginBottom: 12 },
  button: { marginTop: 28 },
  disclaimer: { marginVertical: 16, color: colors.gray_700, lineHeight: 18, textAlign: 'center' },
});
