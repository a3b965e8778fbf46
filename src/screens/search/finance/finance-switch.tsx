/*
 * Draws the cash and finance chips above the results, with an optional tooltip that explains
 * finance mode. It keeps no state: the parent says which mode is selected and whether the tooltip
 * shows, and hears of presses through the two callbacks. Where finance is not enabled, it draws
 * nothing.
 */
import { StyleSheet, View } from 'react-native';
import { isFinanceEnabled } from '@/components/layout/region-based-access';
import { Icon } from '@/components/pictures/icon';
import { useTranslation } from '@/components/texts/use-translation';
import { BlueTooltip } from '@/components/toasts/blue-tooltip';
import { isRTL } from '@/config/language';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { PaymentModeChips } from './payment-mode-chips';

export type FinanceSwitchProps = {
  isFinanceSelected: boolean;
  isFinanceTooltipShown: boolean;
  onModePressed: (isFinance: boolean) => void;
  onFinanceTooltipOkPressed: () => void;
};

/** The cash/finance switch in the list's header. */
export function FinanceSwitch({
  isFinanceSelected,
  isFinanceTooltipShown,
  onModePressed,
  onFinanceTooltipOkPressed,
}: FinanceSwitchProps) {
  // Translated before the early return although the text may go unused, because a hook must run on
  // every render in the same order.
  const tooltip = useTranslation('finance_mode_tooltip');
  if (!isFinanceEnabled()) return null;

  // Tooltip and chips share this column, so showing the tooltip makes the header taller.
  return (
    <View style={styles.switch}>
      <PaymentModeChips
        isFinanceSelected={isFinanceSelected}
        monthlyIcon={<Icon source={AppIcons.DOWN_ARROW_BLACK} size={12} />}
        onPress={onModePressed}
      />
      {isFinanceTooltipShown && (
        <BlueTooltip
          description={tooltip}
          icon={isRTL() ? AppImages.IC_TOOLTIP_BG_RIGHT : AppImages.FINANCE_TOOLTIP_IMAGE}
          onPress={onFinanceTooltipOkPressed}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  switch: { gap: 4, marginHorizontal: AppTheme.styleConstants.universal_margin, marginBottom: 12 },
});
