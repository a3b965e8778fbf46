/*
 * Shows a car's picture, cropped to the caller's style; without a uri no source is passed, and the
 * default image stands in as placeholder.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { CustomImage } from '@/components/pictures/custom-image';
import { AppImages } from '@/constants/app-images';

export function CarThumbnail({ uri, style }: { uri: string | undefined; style: StyleProp<ImageStyle> }) {
  return (
    <CustomImage
      avoidTransform
      source={uri ? { uri } : undefined}
      placeholder={AppImages.DEFAULT_IMAGE}
      placeholderContentFit="cover"
      style={style}
    />
  );
}
