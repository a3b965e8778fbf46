/*
 * Tells a buyer that finance falls short and offers the ways on, in a bubble with a pointer at its
 * top edge. What it says and offers hangs on shortfall.isEligible: if true, the text sets the
 * car's instalment against the highest one allowed, and a down payment and other cars are among
 * the choices; if false, a general text, the recheck and cash remain. It changes nothing itself,
 * as each press runs a callback from the form.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useScreenChange } from '@/components/buttons/double-tap';
import { GlobalStyles } from '@/components/layout/global-styles';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { translateWithAmounts } from '@/helpers/amounts';
import type { Shortfall } from './finance-check';
import { QZLightBGButton } from './qz-light-bg-button';

/**
 * onLayout goes to the outermost View, which lets the form scroll once the bubble has its place.
 */
type Props = Pick<ViewProps, 'onLayout'> & {
  /**
   * maxEMI and downPayment are read only where isEligible has been checked.
   */
  shortfall: Shortfall;
  currentCarEMI: number;
  recheck: () => void;
  /**
   * Receives the same amount that the button's label shows, so the buyer agrees to the figure they
   * have read.
   */
  handleDownpayment: (amount: number) => void;
  switchToCash: () => void;
  navigateToListing: () => void;
};

const { colors, styleConstants, typography } = AppTheme;
const POINTER_SIZE = 16;

const rightIcon = AppIcons.CHEVRON_RIGHT_ARROW;
const ACCENT = { rightIcon, btnColor: colors.accent_100, labelColor: colors.accent_500 };
const PLAIN = { rightIcon, btnColor: colors.primary_100, labelColor: colors.primary_500 };

/** The ways on for a buyer who chose finance and does not pre-qualify. */
export function FinanacePinView({ shortfall, currentCarEMI, onLayout, ...actions }: Props) {
  const translate = useTranslate();
  // The form scrolls to it, under the finger that chose finance.
  useScreenChange();

  // An eligible buyer gets four buttons, another buyer two: recheck and cash. The alert role is on
  // the notice alone, so the buttons are not part of what a screen reader announces as the alert.
  return (
    <View onLayout={onLayout} style={styles.bubble}>
      <View style={styles.pointer} />
      <View role="alert" style={styles.notice}>
        <Icon avoidTransform source={AppIcons.IC_CAUTION_FILLED} size={32} />
        <Text isDynamic style={[styles.title, faces.bold]}>
          finance_not_qualified
        </Text>
        <Text style={styles.reason}>
          {shortfall.isEligible
            ? translateWithAmounts('finance_instalment_too_high', {
                maxEMI: shortfall.maxEMI,
                instalment: currentCarEMI,
              })
            : translate('finance_tool_result')}
        </Text>
      </View>
      <QZLightBGButton
        {...ACCENT}
        label={translate('finance_recheck')}
        leftIcon={AppIcons.IC_CALCULATOR}
        onPress={actions.recheck}
      />
      {shortfall.isEligible && (
        <QZLightBGButton
          {...PLAIN}
          label={translateWithAmounts('finance_pay_down', { amount: shortfall.downPayment })}
          subtitle={translate('finance_pay_down_reason')}
          leftIcon={AppIcons.MONEYS_ICON}
          onPress={() => actions.handleDownpayment(shortfall.downPayment)}
        />
      )}
      <QZLightBGButton
        {...PLAIN}
        label={translate('finance_switch_to_cash')}
        leftIcon={AppIcons.IC_MONEY_BLUE}
        onPress={actions.switchToCash}
      />
      {shortfall.isEligible && (
        <QZLightBGButton
          {...PLAIN}
          label={translate('finance_view_cars')}
          leftIcon={AppIcons.CAR_ICON}
          onPress={actions.navigateToListing}
        />
      )}
    </View>
  );
}

/**
 * The pointer's top comes to -16 / 2 - 1 = -9, which puts its centre about on the bubble's upper
 * edge. Turned by 45 degrees, the square has a diagonal of about 23, so its tip stands some 12
 * points above the bubble. marginTop adds 6 to the gap around the bubble to make room for that
 * tip; a larger POINTER_SIZE moves the square by itself but needs a larger margin too.
 */
const styles = StyleSheet.create({
  bubble: {
    ...GlobalStyles.outlinedCard,
    gap: 10,
    marginTop: 6,
    padding: styleConstants.universal_padding,
    backgroundColor: colors.white,
    boxShadow: '0 4px 14px rgba(0, 0, 0, 0.1)',
  },
  // A square on its corner, whose upper two sides carry the bubble's border on.
  pointer: {
    position: 'absolute',
    top: -POINTER_SIZE / 2 - 1,
    end: '22%',
    width: POINTER_SIZE,
    height: POINTER_SIZE,
    backgroundColor: colors.white,
    boxShadow: `-1px -1px 0 ${colors.gray_300}`,
    transform: [{ rotate: '45deg' }],
  },
  notice: { alignItems: 'center', gap: 6, marginBottom: 6 },
  title: { fontSize: typography.md, lineHeight: 20, textAlign: 'center' },
  reason: { color: colors.gray_700, lineHeight: 18, textAlign: 'center' },
});
