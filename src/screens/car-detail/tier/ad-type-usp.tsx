/*
 * Lays out the selling points of an inspected car as equal tiles in one row, each with an icon and
 * a title of one or more lines. One font size is worked out for the whole row from the window's
 * width and the longest line, so the tiles look alike. While the points load, three pale
 * placeholders hold the place; if none come, nothing is drawn.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { Loader } from '@/components/progress/loader';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { useTranslate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import type { SellingPoint } from '@/network/operations/car-extras';
import { openSellingPoint } from '../shared/open-selling-point';

const { colors, styleConstants, typography } = AppTheme;
const TILE_HEIGHT = 75;
const GAP = 10;
const PADDING = 2;
/** Our faces' letters are about this wide, as a share of their size. */
const LETTER_WIDTH = 0.6;

/** Each piece of a title has a line of its own, in letters that the longest of all leaves room for, or wraps. */
export function AdTypeUSP({ isLoading, data = [] }: { isLoading: boolean; data?: SellingPoint[] }) {
  const { width } = useWindowDimensions();
  const translate = useTranslate();
  // Points that are already there stay visible during a reload; the placeholders are only for an
  // empty list.
  if (data.length === 0) return isLoading ? <AdTypeLoader /> : null;

  const tiles = data.map((point) => ({ point, lines: translate(point.title).split(/\s*<br>\s*/) }));
  const longest = Math.max(...tiles.flatMap(({ lines }) => lines.map((line) => line.length)));
  // One gap is added because the next line takes one off for each tile, while a row of three has
  // only two between them.
  const row = width - 2 * styleConstants.universal_padding + GAP;
  // With a 390-point window and, say, a side padding of 16, the row is 368, and each of three
  // tiles has 368 / 3 - 10 - 4, about 108.7 points for its text.
  const room = row / tiles.length - GAP - 2 * PADDING;
  // In that room a longest line of 15 letters asks for 108.7 / 15 / 0.6, about 12.1 points. The
  // result is then held between the two theme sizes, and at the lower one a line may still wrap.
  const fontSize = Math.min(typography.sm, Math.max(typography.xs, room / longest / LETTER_WIDTH));

  return (
    <View style={styles.row}>
      {tiles.map(({ point, lines }) => (
        <Tile key={point.title} point={point} lines={lines} fontSize={fontSize} />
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

type TileProps = { point: SellingPoint; lines: string[]; fontSize: number };

function Tile({ point, lines, fontSize }: TileProps) {
  const { iconUrl, clickUrl } = point;

  // Without an address there is no press handler, and the tile merely informs.
  return (
    <PressArea
      aria-label={lines.join(' ')}
      onPress={clickUrl && (() => openSellingPoint(point))}
      style={[styles.place, styles.tile]}
    >
      <Icon avoidTransform source={{ uri: iconUrl }} size={26} tintColor={colors.primary_500} />
      <View>
        {lines.map((line) => (
          <Text key={line} style={[faces.medium, styles.text, { fontSize, lineHeight: isRTL() ? 17 : 14 }]}>
            {line}
          </Text>
        ))}
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, paddingBottom: 17 },
  waiting: { opacity: 0.4 },
  place: { flex: 1, borderRadius: 12 },
  tile: {
    height: TILE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: PADDING,
    backgroundColor: colors.primary_100,
  },
  text: { textAlign: 'center' },
});
