/*
 * Shows what a car costs in two places of the card, beside the title and in the row of specs.
 * Finance mode swaps the two figures: ListingPrice then shows the instalment and
 * ListingSecondaryPrice the cash price. Both need the same isFinanceMode, or one figure would
 * appear twice and the other not at all.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { CurrencyText } from '@/components/texts/currency-text';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { formatPrice } from '@/helpers/amounts';
import { isCarSold } from '@/helpers/market/listings';
import { formatNumber, toBoolien } from '@/helpers/numbers';
import type { ListingHit } from '@/search/listing-hit';
import { cellStyles } from './styles';

type ListingPriceProps = { car: ListingHit; isFinanceMode?: boolean };
type AmountProps = { amount: number; style: StyleProp<TextStyle> };

/** The price, or in finance mode the instalment; after a drop the old one stands under it. */
export function ListingPrice({ car, isFinanceMode }: ListingPriceProps) {
  // A monthly price of 0 or null becomes undefined, so in finance mode a car without an instalment
  // shows nothing here instead of 0 a month. The cash price is taken as it stands.
  const [amount, oldAmount] = isFinanceMode
    ? [car.monthly_price || undefined, car.monthly_old_price]
    : [car.salePrice, car.oldPrice];
  if (amount === undefined) return null;

  // The component is chosen once, so the current amount and the old one are written in the same
  // format.
  const Amount = isFinanceMode ? MonthlyAmount : CashAmount;
  // Stands last in the style arrays below, so that its colour replaces the grey of the old price.
  // For an unsold car it is false, which React Native skips.
  const sold = isCarSold(car.is_sold) && cellStyles.soldText;
  // The old amount needs both a value other than 0 and the price_dropped flag; an oldPrice of
  // 100000 with the flag off is not drawn.
  return (
    <View style={styles.block}>
      <Amount amount={amount} style={[styles.price, isFinanceMode && styles.instalment, sold]} />
      {!!oldAmount && toBoolien(car.price_dropped) && (
        <Amount amount={oldAmount} style={[styles.oldPrice, sold]} />
      )}
    </View>
  );
}

export function PlainPrice({ amount }: { amount: number }) {
  return <CashAmount amount={amount} style={styles.price} />;
}

function CashAmount({ amount, style }: AmountProps) {
  return <CurrencyText amountToShow={formatNumber(amount)} style={style} />;
}

function MonthlyAmount({ amount, style }: AmountProps) {
  const translate = useTranslate();
  return <Text style={style}>{`${formatPrice(amount)} / ${translate('month_short_text')}`}</Text>;
}

/** Whichever of price and instalment does not stand beside the title. */
export function ListingSecondaryPrice({ car, isFinanceMode }: ListingPriceProps) {
  const translate = useTranslate();
  // Only cash mode can come out empty, since it is the instalment that would stand here. In
  // finance mode the cash price is shown whatever monthly_price holds.
  if (!isFinanceMode && !car.monthly_price) return null;

  return (
    <Text style={[styles.secondary, isCarSold(car.is_sold) && cellStyles.soldText]}>
      {isFinanceMode
        ? formatPrice(car.salePrice)
        : `${formatNumber(car.monthly_price)} / ${translate('month_label')}`}
    </Text>
  );
}

const { colors, font_weights, typography } = AppTheme;

const styles = StyleSheet.create({
  block: { alignItems: 'flex-end' },
  price: { fontSize: typography.lg, fontWeight: font_weights.fw_500, lineHeight: 22 },
  instalment: { fontWeight: font_weights.fw_700 },
  oldPrice: {
    color: colors.gray,
    fontSize: typography.sm,
    lineHeight: 18,
    textDecorationLine: 'line-through',
  },
  secondary: { marginStart: 'auto', fontSize: typography.md, lineHeight: 20 },
});
