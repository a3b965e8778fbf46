/*
 * Sets out a car's title, price, year and mileage below its photo. Padding and the size of the two
 * upper lines come from the strip's variant, while the row of facts keeps one size in both. It
 * holds no state: whatever it shows is worked out from its props at each render.
 */
import { StyleSheet, View } from 'react-native';
import { DotSeprator } from '@/components/layout/separators';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { formatDistance } from '@/helpers/amounts';
import { formatNumber } from '@/helpers/numbers';
import { getMilesShortForm } from '@/helpers/units';
import type { Numeric } from '@/network/wire';
import { cellStyles, SOLD_COLOR } from '@/widgets/listing-cell/styles';
import { type CarouselSource, variantFor } from './variants';

type CardSummaryProps = {
  title: string;
  price: Numeric | undefined;
  year: Numeric | undefined;
  mileage: Numeric | undefined;
  /**
   * Picks the unit that is written with the mileage, by way of `getMilesShortForm`.
   */
  GCCspecs: number | undefined;
  isSold: boolean;
  source?: CarouselSource;
};

/** The words under the photo of a strip's card. */
export function CardSummary({ title, price, year, mileage, GCCspecs, isSold, source }: CardSummaryProps) {
  const { padding, fontSize } = variantFor(source);
  // Shared by all the words, so a sold car greys them together. The dot is no text and needs its
  // own background colour. Where `fontSize` follows in a style array, it wins over the size set
  // here.
  const line = [styles.line, isSold && cellStyles.soldText];

  return (
    <View style={[styles.summary, { padding }]}>
      <Text numberOfLines={1} style={[line, faces.medium, { fontSize }]}>
        {title}
      </Text>
      <CurrencyText amountToShow={formatNumber(price)} style={[line, faces.bold, { fontSize }]} />
      <View style={styles.facts}>
        <Text style={line}>{year}</Text>
        <DotSeprator containerStyle={[styles.dot, isSold && { backgroundColor: SOLD_COLOR }]} />
        <Text style={line}>{formatDistance(mileage, getMilesShortForm(GCCspecs))}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 2 },
  line: { fontSize: AppTheme.typography.sm, lineHeight: 20 },
  facts: { flexDirection: 'row', alignItems: 'center' },
  dot: { marginTop: 0 },
});
