/*
 * Draws the top of the browse screen: a fixed-height picture with the logo, and a separate strip
 * that backs the status bar.
 */
import { StyleSheet, View } from 'react-native';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { ImageBackground } from '@/components/pictures/image-background';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';

/** Stays under the status bar, whose light text would vanish over the white cards. */
export function StatusBarStrip() {
  // As high as the top inset, so an inset of 0 leaves nothing to see. Its absolute position takes
  // no room in the layout.
  return <View style={[styles.strip, { height: useInsets().top }]} />;
}

export function BrowseHeader() {
  // The later style wins, so a tall notch gets 55 of top padding instead of 48. The height stays
  // 112, so the centred logo moves down by 3.5, not 7.
  const hasTallNotch = ScreenDimensions.isIPhone14ProMaxSize(ScreenDimensions.getDimentions());

  return (
    <ImageBackground
      source={AppImages.HEADER_BG}
      resizeMode="stretch"
      style={[styles.header, hasTallNotch && styles.belowTallNotch]}
    >
      <Icon avoidTransform source={AppImages.ROVENDIX_WHITE_LOGO} size={132} height={30} />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  header: {
    height: 112,
    marginBottom: 12,
    paddingTop: 48,
    paddingHorizontal: AppTheme.styleConstants.universal_padding,
    justifyContent: 'center',
    backgroundColor: AppTheme.colors.primary,
  },
  strip: { position: 'absolute', top: 0, start: 0, end: 0, backgroundColor: AppTheme.colors.primary },
  belowTallNotch: { paddingTop: 55 },
});
