/*
 * Draws the tiles of the photo grid: one for a photo, with its state and controls, and one for
 * adding more. A photo that is not uploaded lies under a pressable layer, which shows a spinner
 * while there is no error and a retry icon once there is. The tiles keep no state; a press hands
 * the image back to the caller, whose new list then changes what is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { OldSpinner } from '@/components/progress/old-spinner';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { UIConstants } from '@/constants/ui-constants';
import type { UploadedImage } from '@/helpers/market/seller';
import { isUploading } from './rules';

type ImageItemProps = {
  image: UploadedImage;
  /** Its place in the grid, from 1. */
  number: number;
  /**
   * Both callbacks get the whole image, since a photo that is not uploaded may have no id to go
   * by.
   */
  retry(image: UploadedImage): void;
  removeImage(image: UploadedImage): void;
};

const { colors, typography } = AppTheme;
const SIZE = 76;

/**
 * The remove button stands outside the tile because the tile clips what it holds, and the button
 * hangs 7 over its corner. An approved photo has no such button. The layer over a photo can be
 * pressed while the spinner shows too, so retry may get an image without an error.
 */
export function ImageItem({ image, number, retry, removeImage }: ImageItemProps) {
  return (
    <View>
      <View style={styles.tile}>
        <CustomImage
          avoidTransform
          alt={`Photo ${number}`}
          source={{ uri: image.path }}
          style={[styles.photo, isUploading(image) && styles.dimmed]}
        />
        {!image.uploaded && (
          <PressArea
            aria-label={`Retry photo ${number}`}
            onPress={() => retry(image)}
            style={[styles.retry, !!image.error && styles.failed]}
          >
            {image.error ? <Icon avoidTransform source={AppIcons.IC_RETRY} size={28} /> : <OldSpinner />}
          </PressArea>
        )}
      </View>
      {!image.approved && (
        <PressArea
          aria-label={`Remove photo ${number}`}
          hitSlop={8}
          onPress={() => removeImage(image)}
          style={styles.remove}
        >
          <Icon source={AppIcons.IC_GREY_CROSS} size={12} />
        </PressArea>
      )}
    </View>
  );
}

/**
 * Shares the tile style with the photos, so it has the same size and fits the same grid cell.
 */
export function AddMoreItem({ onPress }: { onPress(): void }) {
  return (
    <PressArea onPress={onPress} style={[styles.tile, styles.addMore]}>
      <Text style={styles.addMoreLabel}>Add more photos</Text>
    </PressArea>
  );
}

/**
 * The const assertion keeps the two values literal, as the style types require once this is spread
 * into several styles.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The cross is placed by end and not by right, so it changes sides in a right-to-left layout. The
 * retry layer fills the tile, which makes the whole photo the target of the press.
 */
const styles = StyleSheet.create({
  tile: { width: SIZE, height: SIZE, overflow: 'hidden', borderRadius: 10, backgroundColor: colors.gray_200 },
  photo: { width: SIZE, height: SIZE },
  dimmed: { opacity: 0.5 },
  retry: { ...StyleSheet.absoluteFill, ...centred },
  failed: { backgroundColor: colors.black_400 },
  remove: {
    ...centred,
    position: 'absolute',
    top: -7,
    end: -7,
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: UIConstants.kNewSilverColor,
    backgroundColor: colors.white,
  },
  addMore: { ...centred, padding: 6, backgroundColor: colors.primary_500 },
  addMoreLabel: { color: colors.white, fontSize: typography.sm, lineHeight: 16, textAlign: 'center' },
});
