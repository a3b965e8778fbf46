/*
 * Shows one car priced on another site as a card with its photo, price and site, and opens that
 * site's page in the app's web view when pressed. A single address serves both the press and the
 * site name, so a car without one gives a card that does nothing and names no site. The card keeps
 * no state and depends only on the car it is given.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import { CustomImage } from '@/components/pictures/custom-image';
import { CurrencyText } from '@/components/texts/currency-text';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppImages } from '@/constants/app-images';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { logData } from '@/helpers/debug-helpers';
import { formatNumber } from '@/helpers/numbers';
import { WebLinking } from '@/helpers/web-linking';
import { NavigationService } from '@/navigation/navigation-service';
import type { CarPricedElsewhere } from '@/network/operations/seller-pricing';

const { colors, typography } = AppTheme;

/**
 * Gives the host of an address, or '' if there is none. An error from getURLHost is logged and
 * also ends in '', because it would otherwise be thrown while rendering and take the whole row of
 * cards down.
 */
function siteNameOf(url = '') {
  try {
    return url && WebLinking.getURLHost(url);
  } catch (error) {
    logData('WebLinking.getURLHost error ', error);
    return '';
  }
}

export function SimilarCarCard({ car }: { car: CarPricedElsewhere }) {
  // With || an empty base_url falls through to other_url as well, which ?? would not do.
  const uri = car.base_url || car.other_url;

  function openPage() {
    AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.Tapped_Similar_Priced_Car);
    NavigationService.navigate(appScreens.web_view_component, {
      uri,
      title: `${car.year} ${car.make} ${car.model}`,
      isJavaScriptEnabled: true,
      forceNoParams: true,
      headerTranslate: false,
    });
  }

  // The price is made text and cut to its whole part before formatting, so 45000 and '45000.75'
  // are both formatted from 45000.
  return (
    <PressArea onPress={uri ? openPage : undefined} style={[GlobalStyles.outlinedCard, styles.card]}>
      {/* The placeholder lies beneath, so it shows while the photo loads and when it fails. */}
      <View style={styles.photo}>
        <CustomImage
          avoidTransform
          source={AppImages.EXTERNAL_CAR_PLACEHOLDER_IMAGE}
          style={StyleSheet.absoluteFill}
        />
        {!!car.image && (
          <CustomImage avoidTransform source={{ uri: car.image }} style={StyleSheet.absoluteFill} />
        )}
      </View>
      <View style={styles.texts}>
        <CurrencyText
          amountToShow={formatNumber(Number.parseInt(String(car.price), 10))}
          style={[styles.price, faces.bold]}
        />
        <Text numberOfLines={1} style={styles.site}>
          {siteNameOf(uri)}
        </Text>
      </View>
    </PressArea>
  );
}

/**
 * Both pictures are absolutely positioned and add no height of their own, so the photo box needs
 * its fixed 100. Hiding the overflow keeps them inside the card's outline.
 */
const styles = StyleSheet.create({
  card: { width: 150, overflow: 'hidden' },
  photo: { height: 100 },
  texts: { gap: 2, padding: 10 },
  price: { fontSize: typography.md },
  site: { color: colors.gray_700 },
});
