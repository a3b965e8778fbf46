/*
 * Fills the inspection box for a car without an inspection: a card over a background picture, with
 * a logo, two texts and one button whose press goes to the caller. It keeps no state and navigates
 * nowhere itself. The choice of logo is left to RatingInspectedLogo, so a certified dealer's logo
 * can appear here in place of the tier's.
 */
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { GlobalStyles } from '@/components/layout/global-styles';
import { ImageBackground } from '@/components/pictures/image-background';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import type { KnownCar } from '@/search/car/known-car';
import { RatingInspectedLogo } from '../info/rating-inspected-logo';

type NoReportBannerProps = { algoliaData: KnownCar; onCallMePressed: () => void };

const { colors, styleConstants, typography } = AppTheme;

/**
 * shouldShowInspection is not passed to the logo, which makes it choose the seller-managed mark.
 * The imageStyle reaches only that mark; a dealer's logo takes its size from its own measurements.
 */
export function NoReportBanner({ algoliaData, onCallMePressed }: NoReportBannerProps) {
  return (
    <ImageBackground
      source={AppImages.SELF_LISTING_INSPECTION_BG}
      resizeMode="contain"
      style={styles.backdrop}
    >
      <View style={[GlobalStyles.newCardShadow, styles.banner]}>
        <RatingInspectedLogo algoliaData={algoliaData} imageStyle={styles.logo} />
        <Text isDynamic style={[styles.title, faces.bold]}>
          autarko_inspection_title
        </Text>
        <Text isDynamic style={styles.text}>
          autarko_inspection_content
        </Text>
        <QZButton
          isDynamic
          type="outline"
          title="contact_seller"
          onPress={onCallMePressed}
          containerStyle={styles.button}
        />
      </View>
    </ImageBackground>
  );
}

/**
 * The backdrop's height is fixed, so longer texts make the card grow within it and not the
 * section.
 */
const styles = StyleSheet.create({
  backdrop: { height: 432, alignItems: 'center', justifyContent: 'center' },
  banner: {
    width: '90%',
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
  },
  logo: { width: 120, height: 30 },
  title: { fontSize: typography.md, lineHeight: 21, textAlign: 'center' },
  text: { color: colors.gray_700, lineHeight: 18, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 4 },
});
