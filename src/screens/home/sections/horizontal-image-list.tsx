/*
 * Shows logos in a grid under a heading, the whole grid being one button that opens the
 * eligibility check. The pictures are measured first, because the width of each logo is worked out
 * from the size of its file. As long as there are no measured logos, as in the KSA edition or
 * without images, the section renders nothing.
 */
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { measurePicture } from '@/components/pictures/measure-picture';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { isKSA } from '@/constants/edition';
import { PhotoImageURL } from '@/helpers/market/photo-image-url';
import { NavigationService } from '@/navigation/navigation-service';
import { settings } from '@/platform/settings';
import { useLoaded } from '@/platform/views/use-loaded';

/**
 * Shared by all logos; only their widths differ.
 */
const LOGO_HEIGHT = 25;

/** Fails when one of them cannot be read. */
function measureLogos(paths: readonly string[]) {
  // The last character is cut off, so the setting has to end in a slash.
  const server = settings.APP_API_URL.slice(0, -1);
  // The pictures are measured side by side, yet the result keeps the order of `paths`.
  return Promise.all(
    paths.map(async (path) => {
      const uri = PhotoImageURL.photoInstance.getUrlPrefix(server, path, false);
      const { width, height } = await measurePicture(uri);
      // The picture's proportions count on top of its width, so wide logos get more room: 200 by
      // 50 gives 200 * 4 * 0.06 = 48, while 100 by 50 gives 100 * 2 * 0.06 = 12.
      return { uri, width: width * (width / height) * 0.06 };
    }),
  );
}

/**
 * Which logo was touched is neither logged nor passed on.
 */
function openEligibilityCheck() {
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.HOME_BANKLOGOS_TAPPED);
  NavigationService.navigate(appScreens.eligibility_criteria, {
    from: AppConstants.FROM_HOME_SCREEN,
    source: 'trustedFinancingPartners',
  });
}

type Props = {
  /** A translation key. */
  title: string;
  /** Paths on the backend. */
  images?: readonly string[];
};

/** The banks that finance a car, in the UAE. */
export const HorizontalImageList = memo(function HorizontalImageList({ title, images }: Props) {
  // `useCallback` keeps one loader for as long as `images` is the same array. An equal but new
  // array makes a new loader, so the owner should hold on to its array.
  const logos = useLoaded(
    useCallback(async () => (!isKSA() && Array.isArray(images) ? measureLogos(images) : []), [images]),
  );
  const heading = useTranslation(title);

  // Covers both a missing result and an empty one.
  if (!logos?.length) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" style={[styles.heading, faces.bold]}>
        {heading}
      </Text>
      <PressArea aria-label={heading} style={styles.grid} onPress={openEligibilityCheck}>
        {logos.map(({ uri, width }) => (
          <View key={uri} style={styles.cell}>
            <Icon avoidTransform source={{ uri }} size={width} height={LOGO_HEIGHT} style={styles.logo} />
          </View>
        ))}
      </PressArea>
    </View>
  );
});

const { colors, styleConstants, typography } = AppTheme;

/**
 * Three cells of 33% fit in a row, and a last row with fewer is centred. `maxWidth` keeps a wide
 * logo inside its cell.
 */
const styles = StyleSheet.create({
  section: { paddingTop: 26, paddingBottom: 32, backgroundColor: colors.white },
  heading: { marginHorizontal: styleConstants.universal_margin, marginBottom: 9, fontSize: typography.lg },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  cell: { width: '33%', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 8 },
  logo: { maxWidth: '100%' },
});
