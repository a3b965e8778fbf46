/*
 * Picks the one promotion shown to a seller for an ad. An ad that passes isAutarkoAd gets the
 * hassle-free banner, an ad already featured gets a line with its end date, and the rest get the
 * banner that offers featuring. Nothing is loaded or stored here: the ad and both press handlers
 * come in as props, and the two banners share one layout that takes translation keys. Both layouts
 * ask isRTL while rendering, one for its gradient and the other for its badge.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import type { TranslationKey } from '@/config/texts/translation-key';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { isAutarkoAd } from '@/helpers/market/seller';
import { fillTokens } from '@/helpers/text';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { portalCard } from './card-style';
import { featuredUntil, isFeatured } from './rules';

type Props = { ad: Partial<SellerPortalData>; onHassleFree: () => void; onFeatureAd: () => void };

const { colors, styleConstants, tempConstant, typography } = AppTheme;

/** The next thing that would sell the car sooner, or how long it is featured for. */
export function Promotion({ ad, onHassleFree, onFeatureAd }: Props) {
  // This test comes first, so a seller-managed ad that is also featured still gets the hassle-free
  // banner and not the end date.
  if (isAutarkoAd(ad)) {
    return (
      <Banner
        title="hassle-free"
        text="hassle-description"
        action="hassle-free-action"
        onPress={onHassleFree}
      />
    );
  }
  // Must stay ahead of the last return, or a seller would be offered featuring for an ad that
  // already has it.
  if (isFeatured(ad)) return <FeaturedLine endDate={featuredUntil(ad)} />;
  return <Banner title="sell_4x_faster" text="attract_buyer" action="featured_ad" onPress={onFeatureAd} />;
}

type BannerProps = Record<'title' | 'text' | 'action', TranslationKey> & { onPress: () => void };

function Banner({ title, text, action, onPress }: BannerProps) {
  // The gradient has to start blue on the side where reading starts. Left to right gives x from 0
  // to 1, right to left gives x from 1 to 0.
  const from = isRTL() ? 1 : 0;
  return (
    <LinearGradient
      colors={[tempConstant.NEW_LIGHT_BLUE, colors.white]}
      start={{ x: from, y: 0 }}
      end={{ x: 1 - from, y: 0 }}
      style={styles.banner}
    >
      <View style={styles.words}>
        <Text isDynamic style={[styles.title, faces.bold]}>
          {title}
        </Text>
        <Text isDynamic style={styles.text}>
          {text}
        </Text>
        <PressArea hitSlop={12} onPress={onPress} style={styles.action}>
          <Text isDynamic style={[styles.actionText, faces.bold]}>
            {action}
          </Text>
          <Icon source={AppIcons.ARROW_LEFT_BLUE} size={16} tintColor={colors.primary_500} />
        </PressArea>
      </View>
      <View style={styles.circle} />
      <Icon source={AppImages.FEATURED_AD_ILLUSTRATIVE_IMAGE} size={96} height={88} style={styles.picture} />
    </LinearGradient>
  );
}

function FeaturedLine({ endDate }: { endDate: string }) {
  // The sentence is translated here because the date has to be filled into its endDate token
  // before it is shown.
  const translate = useTranslate();
  const badge = isRTL() ? AppImages.FEATURED_AD_OVERLAY_BADGE_AR : AppImages.FEATURED_AD_OVERLAY_BADGE;
  return (
    <View style={styles.featured}>
      <Text style={[styles.featuredText, faces.medium]}>
        {fillTokens(translate('featured_end_date'), { endDate })}
      </Text>
      <Icon avoidTransform source={badge} size={84} height={24} />
    </View>
  );
}

/**
 * The circle is 170 wide and set 64 past the end edge, so 106 of its width stays in view and the
 * banner's hidden overflow cuts off the rest.
 */
const styles = StyleSheet.create({
  banner: { ...portalCard, minHeight: 112, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  words: { flex: 1, alignItems: 'flex-start', gap: 4, paddingVertical: 14, paddingStart: 16, paddingEnd: 16 },
  title: { fontSize: typography.lg },
  text: { color: colors.gray_700, lineHeight: 18 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 6 },
  actionText: { flexShrink: 1, color: colors.primary_500, fontSize: typography.md },
  circle: {
    position: 'absolute',
    end: -64,
    width: 170,
    height: 170,
    borderRadius: 85,
    backgroundColor: colors.primary_400,
  },
  picture: { marginEnd: 4 },
  featured: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.black,
  },
  featuredText: { flex: 1, fontSize: typography.md },
});
