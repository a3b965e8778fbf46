/*
 * Shows a finance row whose title depends on the eligibility and the maximum instalment in the
 * store, and opens the questionnaire on a press. Both values pass through `describeOutcome`, which
 * picks the text, to `FinanceRowCard`, which draws it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { translate, useLateTexts } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { appScreens } from '@/constants/app-screens';
import { translateWithAmounts } from '@/helpers/amounts';
import { NavigationService } from '@/navigation/navigation-service';
import { useAppSelector } from '@/store/hooks';
import type { EligibilityInfo } from '@/store/slices/explore';
import { FINANCE_ICON_SIZE, FinanceRowCard } from './finance-row-card';

type Props = {
  /** The origin that the questionnaire is given. */
  from?: string;
  style?: StyleProp<ViewStyle>;
};

/** The buyer's last outcome of the finance questionnaire, and the way into it. */
export function GetFinancePreApprovalCard({ from = AppConstants.LOAN_CALCULATOR_SCREEN, style }: Props) {
  useLateTexts();
  // Each selector returns a single field, so a change elsewhere in the slice does not redraw the
  // card through them.
  const eligibleForFinance = useAppSelector((state) => state.explore.eligibleForFinance);
  const maxEMI = useAppSelector((state) => state.explore.maxEMI);

  return (
    <FinanceRowCard
      icon={<Icon avoidTransform source={AppIcons.IC_BANK_ICON} size={FINANCE_ICON_SIZE} />}
      title={describeOutcome({ eligibleForFinance, maxEMI })}
      onPress={() =>
        NavigationService.navigate(appScreens.eligibility_criteria, { from, source: 'EMI calculator' })
      }
      style={style}
    />
  );
}

function describeOutcome({ eligibleForFinance, maxEMI }: EligibilityInfo) {
  // A missing or false flag wins over any amount: not eligible with a `maxEMI` of 2000 still gives
  // this text.
  if (!eligibleForFinance) return translate('elibigible_for_finance_label3');
  // Eligible, but the amount is missing or 0, so a text that is given no price is used.
  if (!maxEMI) return translate('elibigible_for_finance_label2');
  return translateWithAmounts('elibigible_for_finance_label1', { price: maxEMI });
}
