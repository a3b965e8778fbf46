/*
 * Draws the marker that stands above a price bar: a car's photo inside a pin-shaped frame or,
 * without a photo, a text over a line. The outer view only places the marker, while the memoized
 * head draws it, so a new offset alone does not render the picture again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { ImageBackground } from '@/components/pictures/image-background';
import { Text } from '@/components/texts/text';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';

type PinProps = {
  imageUrl?: string;
  /** From the bar's start, which in Arabic is at the right. */
  marginLeft: `${number}%`;
};

export function Pin({ imageUrl, marginLeft }: PinProps) {
  return (
    <View testID="price-pin" style={[styles.pin, { marginStart: marginLeft }]}>
      <Head imageUrl={imageUrl} />
    </View>
  );
}

// A pin that follows a slider only moves.
const Head = memo(function Head({ imageUrl }: Pick<PinProps, 'imageUrl'>) {
  // An empty address counts as no photo.
  return imageUrl ? (
    <ImageBackground source={AppImages.EMPTY_PIN_ICON} resizeMode="contain" style={styles.frame}>
      <CustomImage avoidTransform source={{ uri: imageUrl }} style={styles.photo} />
    </ImageBackground>
  ) : (
    <>
      <View style={styles.label}>
        <Text isDynamic numberOfLines={1} style={styles.labelText}>
          ps_your_car
        </Text>
      </View>
      <Icon source={AppImages.LINE_BAR_ICON} size={28} height={30} />
    </>
  );
});

/**
 * The label is 62 wide in a pin of 28 and is centred, so it sticks out by 17 on each side. The
 * pin's own width, and with it the offset, is the same with or without a photo.
 */
const styles = StyleSheet.create({
  pin: { width: 28, alignItems: 'center' },
  frame: { width: 27.8, height: 37, alignItems: 'center' },
  photo: { width: 22, height: 22.3, marginTop: 2.8, borderRadius: 12 },
  label: { width: 62 },
  labelText: { fontWeight: AppTheme.font_weights.fw_600, textAlign: 'center' },
});
