import { StyleSheet, View } from 'react-native';
import { CustomImage, type CustomImageProps } from '@/components/pictures/custom-image';
import { useTranslation } from '@/components/texts/use-translation';
import { isRTL } from '@/config/language';
import { AppIcons } from '@/constants/app-icons';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import type { PictureTile } from '@/network/wire';

type TileGridProps<Tile> = {
  tiles: readonly Tile[];
  /** Keeps to one row: of more than three tiles the fourth says "see more". */
  isPreview?: boolean;
  isDimmed?: (tile: Tile) => boolean;
};

const PREVIEW_TILES = 3;

/** A car's features or a seller's tags, four to a row. */
export function TileGrid<Tile extends PictureTile>({ tiles, isPreview, isDimmed }: TileGridProps<Tile>) {
  const seeMore = useTranslation('see_more');
  const notFitted = useTranslation('feature_not_fitted');
  const shown = isPreview ? tiles.slice(0, PREVIEW_TILES) : tiles;

  return (
    <View style={styles.grid}>
      {shown.map((tile) => (
        <SellerNotesPoint
          key={`${tile.icon}${tile.title}`}
          source={{ uri: PhotoImageURL.photoInstance.baseUrlPrefix(tile.icon, true) }}
          alt={tile.title && isDimmed?.(tile) ? `${tile.title}: ${notFitted}` : tile.title}
          style={isDimmed?.(tile) && styles.dimmed}
        />
      ))}
      {shown.length < tiles.length && (
        <SellerNotesPoint
          source={isRTL() ? AppIcons.IC_SEE_MORE_AR : AppIcons.IC_SEE_MORE_EN}
          alt={seeMore}
        />
      )}
    </View>
  );
}

/** One tile, of a tag or of a feature. */
function SellerNotesPoint({ style, ...picture }: CustomImageProps) {
  return (
    <View style={styles.cell}>
      <CustomImage
        avoidTransform
        resizeMode="contain"
        priority="high"
        style={[styles.picture, style]}
        {...picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The pictures have a margin of their own; this brings them in line with the texts.
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6 },
  cell: { width: '25%', alignItems: 'center', paddingBottom: 4 },
  picture: { width: 80, maxWidth: '100%', height: 80 },
  dimmed: { opacity: 0.6 },
});
