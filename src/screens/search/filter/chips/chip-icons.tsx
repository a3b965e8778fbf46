/*
 * Draws the small graphics inside filter chips, two from image sources and two from plain views
 * that need no image.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { AppTheme } from '@/constants/app-theme';

export function BadgesIcon({ source }: { source: ImageSource }) {
  return <Icon avoidTransform source={source} size={18} />;
}

type PriceGuidanceBadgeIconProps = { source: ImageSource; rotate: number; tintColor: string };

export function PriceGuidanceBadgeIcon({ source, rotate, tintColor }: PriceGuidanceBadgeIconProps) {
  const transform = [{ rotate: `${rotate}deg` }];
  return <Icon avoidTransform source={source} size={13.5} tintColor={tintColor} style={{ transform }} />;
}

export function BodyColorIcon({ color }: { color?: string }) {
  // A white swatch gets a grey ring to stand out from a white background. The comparison is by
  // exact string, so the same white written differently gets none.
  return <View style={[styles.swatch, { backgroundColor: color }, color === colors.white && styles.ring]} />;
}

export function RemoveMakeModelSearch() {
  return (
    <View style={styles.disc}>
      <View style={styles.minus} />
    </View>
  );
}

/**
 * The components above may use these constants because their bodies run only after the module has
 * loaded. The style sheet reads them at once, so it has to stay below this line.
 */
const { colors, styleConstants } = AppTheme;

/**
 * Each radius is half the size, 10 of 20 and 9 of 18, which makes circles. The minus bar is 60% of
 * 18, or 10.8 wide.
 */
const styles = StyleSheet.create({
  swatch: { width: 20, height: 20, borderRadius: 10 },
  ring: { borderWidth: styleConstants.border_width, borderColor: colors.gray_500 },
  disc: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: colors.gray_500,
  },
  minus: { width: '60%', height: 2, borderRadius: 1, backgroundColor: colors.white },
});
