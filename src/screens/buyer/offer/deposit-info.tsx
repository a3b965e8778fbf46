/*
 * Tells a buyer whose offer was accepted what comes next: a deposit that reserves the car, and a
 * note that the car stays listed at its higher price. The two notes depend on separate conditions,
 * and the block disappears when neither applies.
 */
import { StyleSheet, View } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { translateWithAmounts } from '@/helpers/amounts';
import { formatString } from '@/helpers/numbers';
import type { Numeric } from '@/network/wire';
import type { CarInfoObject } from '@/search/car/car-info-object';

const { colors, typography } = AppTheme;

/** What follows an accepted offer. */
export function DepositInfo({ car, agreedPrice }: { car: CarInfoObject; agreedPrice: Numeric | undefined }) {
  // A car listed at 45,000 with 40,000 agreed gets the note, unless it is reserved. A price that
  // cannot be read counts as 0, and a missing agreed price becomes NaN; both make the comparison
  // false.
  const isListedHigher = !car.is_reserved && (formatString(car.price) || 0) > Number(agreedPrice);
  if (!car.reserve_car && !isListedHigher) return null;

  return (
    <View style={styles.info}>
      <Text isDynamic role="heading" style={[styles.heading, faces.bold]}>
        what_next
      </Text>
      {!!car.reserve_car && (
        <Text isDynamic style={[styles.text, faces.medium]}>
          deposit_to_reserve_car
        </Text>
      )}
      {isListedHigher && (
        <Text style={[styles.text, styles.detail]}>
          {translateWithAmounts('car_remains_listed', { originalPrice: car.price, agreedPrice })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  info: { gap: 8 },
  heading: { fontSize: typography.lg, lineHeight: 22 },
  text: { fontSize: typography.md, lineHeight: 21 },
  detail: { color: colors.gray_700 },
});
