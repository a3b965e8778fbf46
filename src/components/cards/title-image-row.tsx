/*
 * Shows a title beside a thumbnail, with a "+n" badge when there are more photos. The thumbnail's
 * address is built from the photo's name and the server's, and pressing the picture hands the
 * whole photo list to the caller.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { IMAGE_TYPE } from '@/constants/image-types';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import { PressArea } from '../buttons/press-area';
import { CustomImage } from '../pictures/custom-image';
import { faces } from '../texts/faces';
import { Text } from '../texts/text';

export type TitleImageRowProps = {
  data: {
    title: string;
    /** How many photos there are beyond the one shown. */
    photosLength: number;
    displayPhoto: string;
    /**
     * Passed on untouched when the picture is pressed. The badge relies on `photosLength` and does
     * not count these.
     */
    photos: string[];
  };
  imagesServerName?: string;
  onImagePress?: (photos: string[]) => void;
};

const { colors, fonts, tempConstant, typography } = AppTheme;

/**
 * `memo` compares the props by identity, so a `data` object changed in place is not drawn again,
 * and a handler created anew on each render makes it draw every time.
 */
export const TitleImageRow = memo(function TitleImageRow({
  data,
  imagesServerName,
  onImagePress,
}: TitleImageRowProps) {
  const uri = PhotoImageURL.photoInstance.getImageURL({
    type: IMAGE_TYPE.IMAGE_THUMBNIL,
    name: data.displayPhoto,
    server: imagesServerName,
    dimensions: { w: 300, h: 0 },
  });

  // Only the picture answers a press, not the title. The handler is wrapped only if there is one:
  // a wrapper made regardless would turn the picture into a button that does nothing.
  return (
    <View style={styles.row}>
      <Text style={[styles.title, faces.medium]}>{data.title}</Text>
      <PressArea aria-label={data.title} onPress={onImagePress && (() => onImagePress(data.photos))}>
        <CustomImage
          avoidTransform
          source={{ uri }}
          placeholder={AppImages.PLACE_HOLDER_IMAGE}
          placeholderContentFit="cover"
          cachePolicy="memory-disk"
          style={styles.thumbnail}
        />
        {data.photosLength > 0 && (
          <View style={styles.badge}>
            <Text style={styles.more}>{`+${data.photosLength}`}</Text>
          </View>
        )}
      </PressArea>
    </View>
  );
});

/**
 * The title may shrink, so a long one wraps instead of pushing the thumbnail out.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    height: 86,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    backgroundColor: colors.white,
  },
  title: { flexShrink: 1, fontSize: typography.md },
  thumbnail: { width: 94, height: 58, borderRadius: 5 },
  badge: {
    position: 'absolute',
    top: 6,
    end: 6,
    width: 24,
    height: 24,
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: tempConstant.toolTipOverlayColor,
  },
  more: {
    color: colors.white,
    fontFamily: fonts.font_family_bold,
    fontSize: typography.xs,
    lineHeight: 10,
    textAlign: 'center',
  },
});
