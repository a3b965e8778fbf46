/*
 * Shows the car's price with an optional companion beside it, the old price struck through
 * beneath, and a divider below. Both amounts arrive ready from the caller and are not compared
 * here, so the caller decides whether an old price appears by passing it or undefined.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VerticalDivider } from '@/components/layout/dividers';
import { Icon } from '@/components/pictures/icon';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import type { PriceText } from '@/network/wire';
import { PILL_HEIGHT, CarDetailInfoStyles as shared } from './styles';

type PriceInformationProps = {
  price: PriceText;
  oldPrice: PriceText | undefined;
  isCarSold: boolean;
  /** Stands beside the price. */
  children?: ReactNode;
};

const { colors, typography } = AppTheme;

/**
 * The double negation turns a missing or empty old price into false, which renders as nothing. The
 * sold colour comes last in its style list and so wins over the entries before it.
 */
export function PriceInformation({ price, oldPrice, isCarSold, children }: PriceInformationProps) {
  return (
    <View style={styles.block}>
      <Icon source={AppImages.DEVICES_GREEN_RIGHT_COMPLETE} size={18} height={40} style={styles.ornament} />
      <View style={[shared.section, styles.lines]}>
        <View style={[shared.row, styles.priceLine]}>
          <CurrencyText amountToShow={price} style={[faces.bold, styles.price, isCarSold && shared.sold]} />
          {children}
        </View>
        {!!oldPrice && <CurrencyText amountToShow={oldPrice} style={styles.oldPrice} />}
      </View>
      <VerticalDivider containerStyle={[shared.separator, styles.separator]} />
    </View>
  );
}

/**
 * The ornament is placed absolutely, so it takes no room from the price lines.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 20 },
  ornament: { position: 'absolute', top: 14, end: 0 },
  lines: { gap: 2 },
  // As high as the pill, so that nothing moves when that arrives.
  priceLine: { minHeight: PILL_HEIGHT, gap: 12 },
  price: { fontSize: typography.lg },
  oldPrice: { color: colors.gray_600, letterSpacing: 0.2, textDecorationLine: 'line-through' },
  separator: { marginTop: 15 },
});
