/*
 * Draws the national-day splash as a column of three bands on a coloured ground: a logo, a second
 * logo, and two pictures laid over each other. It takes no props and holds no state, so whoever
 * renders it decides when it appears and goes. To a screen reader the whole column is one labelled
 * image.
 */
import { StyleSheet, View } from 'react-native';
import { CustomImage } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { calculateHeightWidth } from '@/helpers/layout';

export function KsaNationalDaySplash() {
  return (
    <View role="img" aria-label="Rovendix" testID="national-day-splash" style={styles.splash}>
      <View style={styles.band}>
        <Icon avoidTransform source={AppIcons.KSA_NATIONAL_DAY_SAUDI_LOGO} size={220} height={120} />
      </View>
      <View style={styles.band}>
        <Icon avoidTransform source={AppIcons.KSA_NATIONAL_DAY_LOGO} size={260} height={160} />
      </View>
      <View style={styles.band}>
        <CustomImage
          avoidTransform
          source={AppIcons.KSA_NATIONAL_DAY_BACKGROUND_GRADIENT}
          style={[styles.onBottomEdge, calculateHeightWidth(1080, 1041)]}
        />
        <CustomImage
          avoidTransform
          source={AppIcons.KSA_NATIONAL_DAY_COUPLE}
          resizeMode="cover"
          style={[styles.onBottomEdge, calculateHeightWidth(1080, 801)]}
        />
      </View>
    </View>
  );
}

/**
 * Each band has flex 1, so the three share the height equally. The pictures of the last band are
 * absolutely positioned on its bottom edge and overlap; the one written later is painted on top,
 * so their order matters.
 */
const styles = StyleSheet.create({
  splash: { flex: 1, backgroundColor: AppTheme.colors.primary_600 },
  band: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  onBottomEdge: { position: 'absolute', bottom: 0 },
});
