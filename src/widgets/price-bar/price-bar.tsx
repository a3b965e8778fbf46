import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppTheme } from '@/constants/app-theme';
import type { PriceBand, PriceSummaryRange } from '@/network/operations/car-detail';
import type { Numeric } from '@/network/wire';
import { Pin } from './pin';
import { BAND_KEYS, BANDS, type BandKey, getPinOffset } from './price-bands';

type PriceBarProps = {
  prices: PriceSummaryRange | undefined;
  /** The price that the pin marks. */
  value?: Numeric;
  /** The band in bold. Without one there is no pin. */
  highlightPrice?: BandKey | '';
  /** Which bands name their prices. */
  showPrice: 'all' | 'none' | 'fair';
  /** The car's photo for the pin; without it the pin reads "Your car". */
  imageUrl?: string;
  style?: StyleProp<ViewStyle>;
};

export function PriceBar({ prices, value, highlightPrice, showPrice, imageUrl, style }: PriceBarProps) {
  return (
    <View style={style}>
      {!!highlightPrice && <Pin imageUrl={imageUrl} marginLeft={getPinOffset(prices, value)} />}
      <View style={styles.strips}>
        {BAND_KEYS.map((key) => (
          <View key={key} style={[styles.cell, { backgroundColor: BANDS[key].color }]} />
        ))}
      </View>
      <View style={styles.captions}>
        {BAND_KEYS.map((key) => (
          <Caption
            key={key}
            band={prices?.[key]}
            isHighlighted={key === highlightPrice}
            hasPrice={showPrice === 'all' || showPrice === key}
            hasRoom={showPrice === key}
          />
        ))}
      </View>
    </View>
  );
}

type CaptionProps = {
  band: PriceBand | undefined;
  isHighlighted: boolean;
  hasPrice: boolean;
  /** Its neighbours name no prices. */
  hasRoom: boolean;
};

const Caption = memo(function Caption({ band, isHighlighted, hasPrice, hasRoom }: CaptionProps) {
  const face = isHighlighted ? faces.bold : faces.medium;

  return (
    <View style={styles.cell}>
      {!!band?.title && (
        <Text isDynamic={!band.formatted_value} style={[face, styles.title]}>
          {band.title}
        </Text>
      )}
      {hasPrice && !!band?.formatted_value && (
        <Text style={[face, styles.price, hasRoom && styles.wide]}>{band.formatted_value}</Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  strips: { height: 7, flexDirection: 'row', borderRadius: 16, overflow: 'hidden' },
  captions: { flexDirection: 'row' },
  cell: { flex: 1 },
  title: { marginTop: 6, textAlign: 'center' },
  // Wider than its band, a range of six-figure prices takes a second line rather than touch the next one.
  price: { marginTop: 2, marginHorizontal: 2, fontSize: AppTheme.typography.xs, textAlign: 'center' },
  wide: { marginHorizontal: -8 },
});
