/*
 * Draws the panel of reasons to choose the service, closed by a line with the Google rating and a
 * picture of it. Which reasons appear is worked out from a constant set of data and a list of keys
 * in the remote config; the rating is put into its sentence from a second translation.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/pictures/icon';
import { ImageBackground } from '@/components/pictures/image-background';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { FirebaseManager } from '@/config/firebase-manager';
import { useTranslate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { parseWhyRovendixData } from '@/helpers/market/buyer-records';

const { colors, styleConstants, typography } = AppTheme;

/**
 * Takes no props, so under memo a redraw of the page does not redraw the panel; its own hooks
 * still can.
 */
export const WhyRovendixComponent = memo(function WhyRovendixComponent() {
  const translate = useTranslate();
  // The config is read while drawing, and nothing here subscribes to it, so a change shows only at
  // the next draw. A missing list of keys is passed on as an empty one.
  const reasons = parseWhyRovendixData({
    data: AppConstants.WHY_ROVENDIX_DATA,
    keys: FirebaseManager.sharedInstance.remoteConfig[AppConstants.WHY_ROVENDIX_DATA_KEY] ?? [],
  });
  // The average is itself a translated text. It goes in through a function, so that a $ in it is
  // taken literally, and only the first {{rating}} is replaced.
  const rating = translate('google_rating_text').replace('{{rating}}', () =>
    translate('gmb_reviews_rating_average'),
  );

  // A reason's key identifies its row for React, so the keys have to be unique among the reasons.
  return (
    <ImageBackground source={AppIcons.why_rovendix_background} style={styles.panel}>
      <Text isDynamic role="heading" style={[styles.heading, faces.bold]}>
        why_rovendix
      </Text>
      <View style={styles.reasons}>
        {reasons.map(({ key, icon, title, desc }) => (
          <View key={key} style={styles.reason}>
            <View style={styles.circle}>
              <Icon avoidTransform source={icon} size={25} />
            </View>
            <View style={styles.texts}>
              <Text isDynamic style={[styles.title, faces.bold]}>
                {title}
              </Text>
              <Text isDynamic style={styles.description}>
                {desc}
              </Text>
            </View>
          </View>
        ))}
      </View>
      <Text style={[styles.title, styles.centred, faces.medium]}>{rating}</Text>
      <Icon
        avoidTransform
        source={AppIcons.why_rovendix_google_rating}
        size={141}
        height={32}
        style={styles.stars}
      />
    </ImageBackground>
  );
});

/**
 * Hidden overflow cuts the background picture to the rounded corners of the panel. The circle is
 * 44 wide, so any radius from 22 up makes it round. The texts take the width left beside it and
 * wrap there.
 */
const styles = StyleSheet.create({
  panel: {
    marginHorizontal: styleConstants.universal_margin,
    marginTop: 20,
    marginBottom: 25,
    paddingVertical: 20,
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: colors.primary,
  },
  heading: { color: colors.white, fontSize: typography.lg, textAlign: 'center' },
  reasons: { marginVertical: 32 },
  reason: { minHeight: 85, flexDirection: 'row', alignItems: 'center', gap: 20, paddingHorizontal: 20 },
  circle: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    borderWidth: styleConstants.border_width,
    borderColor: colors.primary_200,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 5 },
  title: { color: colors.white, fontSize: typography.md },
  description: { color: colors.white, lineHeight: 18 },
  centred: { textAlign: 'center' },
  stars: { alignSelf: 'center', marginTop: 5 },
});
