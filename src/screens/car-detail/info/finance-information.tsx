/*
 * Shows what a car costs a month on finance and, where that is known, a second row that leads to
 * buying it on finance. Both rows are drawn by FinanceRow, which takes its content, press handler
 * and footer from outside. The monthly price in the record steers the whole section, and a region
 * switch can hide it altogether. What happens on a press is left to the two callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { VerticalDivider } from '@/components/layout/dividers';
import { financeSlug, RegionBasedAccess } from '@/components/layout/region-based-access';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ImageAsset } from '@/constants/image-asset';
import { formatPrice } from '@/helpers/amounts';
import { makeTitleCase } from '@/helpers/text';
import type { CarDetailResponse } from '@/network/operations/car-detail';
import { HorizontalBankImageList } from './horizontal-bank-image-list';
import { CarDetailInfoStyles as shared } from './styles';

const { colors, typography } = AppTheme;
const ICON_SIZE = 20;
/**
 * The text of a row starts after the icon and a gap of 12, so at 32. The inner divider and the
 * bank logos use the same indent and line up under the text, and the row's gap is worked back from
 * it as 32 - 20 = 12.
 */
const TEXT_INDENT = ICON_SIZE + 12;

type FinanceInformationProps = {
  carDetailData: CarDetailResponse;
  onEMICalculatorPressed: () => void;
  buyCarOnFinancePressed: () => void;
};

export function FinanceInformation(props: FinanceInformationProps) {
  const {
    carDetailData: { car },
    onEMICalculatorPressed,
    buyCarOnFinancePressed,
  } = props;
  const translate = useTranslate();
  // A price of 0 is treated like a missing one: the first row then says that no finance is
  // available and has no press handler.
  const monthly = car?.others?.monthly_price;
  // A self-listed car keeps the monthly estimate but not the row for buying on finance.
  const isSellerManaged = car?.info?.self_listing === 1;

  // The double negation matters: a monthly price of 0 would otherwise come out of && as a bare
  // number, which React Native refuses to draw outside a Text.
  return (
    <RegionBasedAccess slug={financeSlug()}>
      <View style={[shared.section, styles.rows]}>
        <FinanceRow icon={AppIcons.IC_DETAIL_EMI} onPress={monthly ? onEMICalculatorPressed : undefined}>
          {monthly ? <MonthlyEstimate amount={monthly} /> : translate('no_finance_available')}
        </FinanceRow>
        {!!monthly && !isSellerManaged && (
          <>
            <VerticalDivider containerStyle={styles.innerSeparator} />
            <FinanceRow
              icon={AppIcons.IC_DETAIL_MONTHLY_PAYMENT}
              onPress={buyCarOnFinancePressed}
              footer={<HorizontalBankImageList style={styles.banks} />}
            >
              {translate('need_finance')}
            </FinanceRow>
          </>
        )}
      </View>
      <VerticalDivider containerStyle={shared.separator} />
    </RegionBasedAccess>
  );
}

type FinanceRowProps = { icon: ImageAsset; onPress?: () => void; footer?: ReactNode; children: ReactNode };

/**
 * The arrow follows onPress, so a row without a handler does not look as if it led anywhere. The
 * footer lies inside the press area, which makes the logos part of the same target.
 */
function FinanceRow({ icon, onPress, footer, children }: FinanceRowProps) {
  return (
    <PressArea onPress={onPress} style={styles.area}>
      <View style={[shared.row, styles.row]}>
        <Icon avoidTransform source={icon} size={ICON_SIZE} />
        <Text style={[faces.medium, styles.text]}>{children}</Text>
        {onPress && <Icon source={AppIcons.RIGHT_CIRCULAR_ARROW} size={24} style={shared.arrow} />}
      </View>
      {footer}
    </PressArea>
  );
}

/**
 * This is drawn inside the Text of FinanceRow, so it returns a fragment of a string and a nested
 * Text. The nested one gives the amount its own colour while both stay in one line of running
 * text.
 */
function MonthlyEstimate({ amount }: { amount: number }) {
  const translate = useTranslate();

  return (
    <>
      {`${makeTitleCase(translate('monthly'))}: `}
      <Text style={[faces.medium, styles.text, styles.estimate]}>
        {`${formatPrice(amount)} (${translate('estimated')})`}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  rows: { paddingVertical: 2 },
  area: { paddingVertical: 16 },
  row: { gap: TEXT_INDENT - ICON_SIZE },
  text: { flexShrink: 1, fontSize: typography.md },
  estimate: { color: colors.primary_400 },
  innerSeparator: { width: 'auto', marginStart: TEXT_INDENT },
  banks: { marginTop: 12, marginStart: TEXT_INDENT },
});
