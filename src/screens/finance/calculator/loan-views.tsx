/*
 * Shows what a loan costs and lets the buyer change it, keeping no state of its own. `Instalment`
 * turns the loan into a monthly sum and a total, or a notice when there is no finance.
 * `LoanInputs` sends each change up through `onChange`, and the new loan comes back as a prop to
 * both. Down payments are in thousands throughout, while prices are in full.
 */
import { StyleSheet, View } from 'react-native';
import { Slider } from '@/components/slider/slider';
import { faces } from '@/components/texts/faces';
import { FilterLabel } from '@/components/texts/filter-label';
import { Text } from '@/components/texts/text';
import { translate, useLateTexts } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { isKSA } from '@/constants/edition';
import { formatPrice } from '@/helpers/amounts';
import {
  calculateEMI,
  getLoanPeriodYearsForDetailScreen,
  getUsualDownPayment,
} from '@/helpers/market/finance';
import { fillTokens } from '@/helpers/text';
import { LoanPeriodItemContainer } from '@/widgets/loan-period/loan-period-item-container';
import type { CalculatorCar } from '../params';
import { getLastDownPayment, getTotalPayable, type Loan } from './rules';

/**
 * `onChange` carries just the fields that moved, so the owner has to merge them into the loan
 * rather than replace it.
 */
type LoanInputsProps = {
  car: Pick<CalculatorCar, 'salePrice' | 'year' | 'zeroDown'>;
  loan: Loan;
  onChange: (change: Partial<Loan>) => void;
};

const { colors, styleConstants, typography } = AppTheme;
/**
 * The end of the rate slider, in per cent a year. With steps of 0.1 there are 70 steps, and a rate
 * of 3.5 stands in the middle.
 */
const HIGHEST_RATE = 7;

const yearsLabel = (years: number) =>
  years > 1 ? translate('years_label') : translate('year_label').toLowerCase();

/**
 * The total uses flat interest: a price of 100,000 with 20 down, over 5 years at 3.5, finances
 * 80,000, adds 14,000 and comes to 114,000.
 */
export function Instalment({ salePrice, loan }: { salePrice: number; loan: Loan }) {
  useLateTexts();
  const { loanPeriodYears: years, downPayment, interestRate } = loan;
  const monthly = calculateEMI(years, downPayment, salePrice, interestRate);

  // Only `undefined` means that there is no finance. A plain falsy test would also catch a monthly
  // sum of 0.
  if (monthly === undefined) {
    return (
      <View style={styles.summary}>
        <Text isDynamic style={[faces.medium, styles.total]}>
          no_finance_available
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.summary}>
      <Text
        style={[faces.bold, styles.monthly]}
      >{`${formatPrice(monthly)} / ${translate('month_label')}`}</Text>
      <Text style={styles.note}>
        {fillTokens(translate('emi_calculator_text_4'), { year: years, label: yearsLabel(years) })}
      </Text>
      <Text style={[faces.medium, styles.total]}>{formatPrice(getTotalPayable(salePrice, loan))}</Text>
    </View>
  );
}

export function LoanInputs({ car, loan, onChange }: LoanInputsProps) {
  useLateTexts();
  const longest = getLoanPeriodYearsForDetailScreen(car.year);
  // A car too old for even one year of finance gets no inputs. The hook stands above this return,
  // because React needs the same hooks at every draw.
  if (longest < 1) return null;

  // The comparison is exact: for a price of 100,000 the hint shows at 20 and goes at 20.1. A car
  // with `zeroDown` does not get it, even at that amount.
  const isAtBankMinimum = !car.zeroDown && loan.downPayment === getUsualDownPayment(car.salePrice);
  // Both sliders share these props. A step of 0.1 is 100 in money on the first and a tenth of a
  // per cent on the second. The length leaves out the margin that the screen's content has on both
  // sides, so it must change together with that padding.
  const track = {
    min: 0,
    stepsValue: 0.1,
    sliderLength: ScreenDimensions.getScreenWidth() - 2 * styleConstants.universal_margin,
    marginEnd: 0,
    rightTextStyle: styles.value,
  };

  // Without the rate slider in KSA, the rate stays as the loan came in. The note on the longest
  // period appears only when the car's year cuts the usual choice short.
  return (
    <View style={styles.inputs}>
      <Slider
        {...track}
        filterText="filter_label_16"
        max={getLastDownPayment(car.salePrice)}
        range={[loan.downPayment]}
        // The track starts at 0, below the banks' minimum, so the slider cannot place that hint itself.
        allowZeroDown
        helperText={isAtBankMinimum ? translate('most_banks_need_min_20_down') : ''}
        onDownPaymentValueChanged={(downPayment) => onChange({ downPayment })}
      />
      {!isKSA() && (
        <Slider
          {...track}
          filterText="interest_rate_label"
          max={HIGHEST_RATE}
          range={[loan.interestRate]}
          onInterestRateValueChanged={(interestRate) => onChange({ interestRate })}
        />
      )}
      <FilterLabel isDynamic title="filter_label_17" />
      {longest < AppConstants.DEFAULT_LOAN_PERIOD_MAX_YEARS && (
        <Text style={styles.note}>
          {fillTokens(translate('max_loan_period_Years'), {
            year_no: longest,
            year_label: yearsLabel(longest),
          })}
        </Text>
      )}
      <View style={styles.periods}>
        <LoanPeriodItemContainer
          selectedLoanPeriod={loan.loanPeriodYears}
          maxLoanPeriodYear={longest}
          onLoanPeriodChanged={(loanPeriodYears) => onChange({ loanPeriodYears })}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: {
    alignItems: 'center',
    gap: 2,
    padding: 18,
    borderRadius: 12,
    backgroundColor: colors.primary_100,
  },
  monthly: { marginBottom: 4, color: colors.primary_500, fontSize: typography.xlg24 },
  note: { marginTop: 4, color: colors.gray_700 },
  total: { fontSize: typography.lg, textAlign: 'center' },
  inputs: { marginTop: 4 },
  value: { fontSize: typography.md },
  periods: { marginTop: 12 },
});
