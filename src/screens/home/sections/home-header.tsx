/*
 * Draws the top of Home: a round button for the user, the logo and a button that opens the
 * `more_initial` screen. Whether `user` is present decides the first button's spoken label and
 * whether it shows an initial or an icon. Its press is left to the owner, while the other button
 * navigates by itself.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { ImageBackground } from '@/components/pictures/image-background';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { useTranslate } from '@/config/translate';
import { AppImages } from '@/constants/app-images';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { NavigationService } from '@/navigation/navigation-service';

type HomeHeaderProps = {
  /** Whoever is signed in. */
  user?: { name?: string };
  /**
   * Called whether or not someone is signed in and without saying which, so the owner has to tell
   * the two apart.
   */
  onAvatarPress: () => void;
};

export function HomeHeader({ user, onAvatarPress }: HomeHeaderProps) {
  const translate = useTranslate();
  // The number is a least padding, and a larger inset wins. With a floor of 48, an inset of 24
  // gives 48 and one of 59 gives 59.
  const paddingTop = Math.max(useInsets().top, ScreenDimensions.isIPhone14Pro() ? 58 : 48);
  // Destructuring a string takes its first whole code point, so a character made of two units is
  // not cut in half. ` Mona ` gives `M`; a missing or blank name leaves `initial` undefined.
  const [initial] = user?.name?.trim() ?? '';

  // The logo is a picture without text, so the view around it carries the heading role and the
  // spoken name.
  return (
    <ImageBackground source={AppImages.HEADER_BG} style={[styles.header, { paddingTop }]}>
      <PressArea
        aria-label={translate(user ? 'my_profile' : 'login')}
        hitSlop={8}
        style={styles.circle}
        onPress={onAvatarPress}
      >
        {user ? (
          <Text style={[styles.initial, faces.bold]}>{initial}</Text>
        ) : (
          <Icon avoidTransform source={AppImages.PERSON_ICON} size={20} />
        )}
      </PressArea>
      <View accessible role="heading" aria-label={translate('home')}>
        <Icon
          avoidTransform
          source={isRTL() ? AppImages.ROVENDIX_LOGO_AR_NEW : AppImages.ROVENDIX_LOGO_NEW}
          size={136}
          height={28}
          style={styles.logo}
        />
      </View>
      <PressArea
        aria-label={translate('more_bottom_label')}
        hitSlop={8}
        style={styles.circle}
        onPress={() => NavigationService.navigate(appScreens.more_initial)}
      >
        <Icon source={AppImages.HAMBURGER_LINES} size={20} />
      </PressArea>
    </ImageBackground>
  );
}

const { colors, styleConstants, typography } = AppTheme;

/**
 * A circle of 32 with a `hitSlop` of 8 on each side can be pressed across 48 points. Its radius is
 * half its width, which makes it round.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: 96,
    paddingBottom: 6,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: styleConstants.universal_padding,
    backgroundColor: colors.primary,
  },
  circle: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors.white_100,
  },
  initial: { color: colors.white, fontSize: typography.md },
  logo: { marginTop: 2 },
});
