import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { Loader } from '@/components/progress/loader';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { isRTL } from '@/config/language';
import { AppTheme } from '@/constants/app-theme';
import type { SellingPoint } from '@/network/operations/car-extras';
import { openSellingPoint } from '../shared/open-selling-point';

const { colors, typography } = AppTheme;
const TILE_HEIGHT = 75;

export function AdTypeUSP({ isLoading, data = [] }: { isLoading: boolean; data?: SellingPoint[] }) {
  if (data.length === 0) return isLoading ? <AdTypeLoader /> : null;

  return (
    <View style={styles.row}>
      {data.map((point) => (
        <Tile key={point.title} {...point} />
      ))}
    </View>
  );
}

function AdTypeLoader() {
  return (
    <View style={[styles.row, styles.waiting]}>
      {[1, 2, 3].map((tile) => (
        <Loader key={tile} height={TILE_HEIGHT} style={styles.place} />
      ))}
    </View>
  );
}

function Tile(point: SellingPoint) {
  const { title, iconUrl, clickUrl } = point;
  const lines = useTranslation(title)
    .split('<br>')
    .map((line) => line.trim());
  const name = lines.join(' ');

  return (
    <PressArea
      aria-label={name}
      onPress={clickUrl && (() => openSellingPoint(point))}
      style={[styles.place, styles.tile]}
    >
      <Icon avoidTransform source={{ uri: iconUrl }} size={26} tintColor={colors.primary_500} />
      <Text numberOfLines={2} style={[faces.medium, styles.text, { lineHeight: isRTL() ? 17 : 14 }]}>
        {lines.join('\n')}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingBottom: 17 },
  waiting: { opacity: 0.4 },
  place: { flex: 1, borderRadius: 12 },
  tile: {
    height: TILE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 2,
    backgroundColor: colors.primary_100,
  },
  text: { fontSize: typography.sm, textAlign: 'center' },
});
