/*
 * Draws one sold car as a pressable row: its photo, its title over a line of facts, and its
 * selling price. It holds no state and leaves the press to its parent.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { formatDistance } from '@/helpers/amounts';
import type { SoldCar } from '@/network/operations/recent-transactions-data';
import { CarThumbnail } from '../car-thumbnail';

export function RecentTransactionCar({ item, onPress }: { item: SoldCar; onPress: () => void }) {
  // Empty facts are dropped before the dots are placed, so no dot stands beside a gap: 2020, an
  // empty distance and 'GCC' give "2020 • GCC".
  const facts = [item.year, formatDistance(item.mileage, item.mileage_unit), item.specs].filter(Boolean);

  // The dots are nested in the same Text as the facts, so the whole line wraps as one run of
  // words.
  return (
    <PressArea onPress={onPress} style={styles.row}>
      <CarThumbnail uri={item.image_url} style={styles.photo} />
      <View style={styles.lines}>
        <Text style={faces.medium}>{item.title}</Text>
        <Text>
          {facts.map((fact, place) => (
            <Fragment key={place}>
              {place > 0 && <Text style={isRTL() && faces.bold}>{' • '}</Text>}
              {fact}
            </Fragment>
          ))}
        </Text>
      </View>
      <CurrencyText amountToShow={item.selling_price} style={faces.bold} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 10 },
  photo: { width: 48, height: 30, borderRadius: 5 },
  lines: { flex: 1, gap: 2 },
});
