/*
 * Draws the car card that heads both the market price page and the sold car's page. Whatever facts
 * the parent passes are turned into text, stripped of blanks and set in one row with dots between
 * them.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { DotSeprator } from '@/components/layout/separators';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import { formatDistance } from '@/helpers/amounts';
import type { Numeric } from '@/network/wire';
import { CarThumbnail } from './car-thumbnail';

/**
 * Everything is optional because the two pages know different things: one passes a price, the
 * other a mileage unit and specs.
 */
type CarSummary = {
  imageUrl?: string;
  title?: string;
  year?: Numeric;
  price?: string;
  mileage?: Numeric;
  mileageUnit?: string;
  specs?: string;
};

const { colors, tempConstant, typography } = AppTheme;

export function TransactionDetailCarInfo({ car }: { car: CarSummary }) {
  const distance = car.mileage && formatDistance(car.mileage, car.mileageUnit).toLowerCase();
  // Years and mileages may be numbers, so each value becomes a string before it is trimmed. A year
  // of 2020, no price, '50,000 km' and specs of one space leave two details and a single dot.
  const details = [car.year, car.price, distance, car.specs]
    .map((detail) => String(detail ?? '').trim())
    .filter(Boolean);

  return (
    <View style={styles.card}>
      <CarThumbnail uri={car.imageUrl} style={styles.photo} />
      <View style={styles.lines}>
        <Text style={[faces.medium, styles.title]}>{car.title}</Text>
        <View style={styles.details}>
          {details.map((detail, place) => (
            <Fragment key={place}>
              {place > 0 && <DotSeprator containerStyle={styles.dot} />}
              <Text style={styles.detail}>{detail}</Text>
            </Fragment>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * Each detail is a Text of its own in a wrapping row, so a narrow card breaks the line between
 * details first.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 6,
    borderWidth: 1,
    borderColor: colors.gray_300,
    borderRadius: 12,
    backgroundColor: colors.white,
    boxShadow: `0 2px 8px ${tempConstant.blackWithFiveOpacity}`,
  },
  photo: { width: 80, height: 50, borderRadius: 12 },
  lines: { flex: 1, gap: 6 },
  title: { fontSize: typography.md, lineHeight: 20 },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  detail: { lineHeight: 16 },
  dot: { marginTop: 0 },
});
