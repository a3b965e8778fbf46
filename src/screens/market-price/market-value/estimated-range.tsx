/*
 * Shows the lower and upper bound of an estimated market value with a dash between them.
 * `getEstimatedRange` turns the price summary into a range or nothing, and each end is drawn by
 * `Bound`.
 */
import { StyleSheet, View } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { formatNumber } from '@/helpers/numbers';
import { currencyBasedOnCountry } from '@/helpers/units';
import type { PriceSummaryRange } from '@/network/operations/car-detail';
import { settings } from '@/platform/settings';
import { getEstimatedRange } from './rules';

const { colors, font_weights, typography } = AppTheme;
/**
 * Shared by the amount's line height and the dash's offset, so that the dash stays level with the
 * figures.
 */
const AMOUNT_HEIGHT = 24;

export function EstimatedRange({ prices }: { prices: PriceSummaryRange }) {
  const range = getEstimatedRange(prices);
  // Without a usable range the heading is left out as well.
  if (!range) return null;

  return (
    <View style={styles.block}>
      <Text isDynamic role="heading">
        estimated_market_value
      </Text>
      <View style={styles.bounds}>
        <Bound amount={range.lower} />
        <View style={styles.dash} />
        <Bound amount={range.upper} />
      </View>
    </View>
  );
}

/**
 * The currency follows the region in the settings at the time of rendering, not the prices.
 */
function Bound({ amount }: { amount: number }) {
  return (
    <View>
      <Text isDynamic style={styles.currency}>
        {currencyBasedOnCountry(settings.region)}
      </Text>
      <Text style={[faces.bold, styles.amount]}>{formatNumber(amount)}</Text>
    </View>
  );
}

/**
 * The row aligns to the bottom, so the dash is lifted by 24 / 2 - 2 = 10. Being 2 high, it ends at
 * the middle of the 24-high amount.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 8, marginTop: 25 },
  bounds: { flexDirection: 'row', alignItems: 'flex-end', gap: 25 },
  dash: { width: 24, height: 2, marginBottom: AMOUNT_HEIGHT / 2 - 2, backgroundColor: colors.black },
  currency: { fontWeight: font_weights.fw_600, lineHeight: 16 },
  amount: { fontSize: typography.lg, lineHeight: AMOUNT_HEIGHT },
});
