/*
 * Shows the ribbon picture that suits the reading direction, with a translated alternative text.
 */
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { isRTL } from '@/config/language';
import { AppImages } from '@/constants/app-images';
import { CustomImage } from '../pictures/custom-image';
import { useTranslation } from '../texts/use-translation';

/** Made to hang from the end edge of a photo. */
export function FeaturedRibbon({ style }: { style?: StyleProp<ImageStyle> }) {
  // `useTranslation` is a hook called within the JSX, so a conditional return above it would break
  // the order of hooks.
  return (
    <CustomImage
      avoidTransform
      source={isRTL() ? AppImages.FEATURED_AD_LISTING_BADGE_AR : AppImages.FEATURED_AD_LISTING_BADGE}
      resizeMode="stretch"
      alt={useTranslation('featured')}
      style={[styles.ribbon, style]}
    />
  );
}

/**
 * The picture is stretched to this size, whatever its own proportions.
 */
const styles = StyleSheet.create({ ribbon: { width: 61, height: 24 } });
