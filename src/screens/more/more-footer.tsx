/*
 * Draws the foot of the More screen: the support line over a row with the logo and the version.
 * The texts come ready-made from rules.ts, and the two press handlers from useHiddenGestures,
 * which counts the taps. Enough taps on the logo can make that hook set visible in passwordModal,
 * and the modal mounted here gets its state and callbacks from that same object.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { useInsets } from '@/components/layout/use-insets';
import { Icon } from '@/components/pictures/icon';
import { ImageBackground } from '@/components/pictures/image-background';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { isRTL } from '@/config/language';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { OnScreenDebugPermissionModal } from '@/prompts/on-screen-log/on-screen-debug-permission-modal';
import { supportLine, versionLine } from './rules';
import { useHiddenGestures } from './use-hidden-gestures';

const { colors, styleConstants, typography } = AppTheme;
const PADDING = 20;

export function MoreFooter() {
  const { onLogoPress, onVersionPress, passwordModal } = useHiddenGestures();
  // The bottom inset is added to the padding, so the background reaches the screen's edge while
  // the text stays above the system bar: an inset of 34 gives 20 + 34 = 54.
  const { bottom } = useInsets();

  // useTranslation is a hook called inside the markup, so it must stay unconditional here. The
  // logo sits to the right in right-to-left languages and to the left otherwise, which keeps it at
  // the outer edge of its 148-wide box.
  return (
    <ImageBackground
      source={AppImages.HEADER_BG}
      style={[styles.footer, { paddingBottom: PADDING + bottom }]}
    >
      <View style={styles.row}>
        <Icon avoidTransform source={AppIcons.MS_INCOMING_CALL} size={20} tintColor={colors.white} />
        <Text style={styles.support}>{supportLine()}</Text>
      </View>
      <View style={[styles.row, styles.ends]}>
        <PressArea aria-label={useTranslation('rovendix_label').trim()} onPress={onLogoPress}>
          <Icon
            avoidTransform
            source={isRTL() ? AppImages.ROVENDIX_LOGO_AR_NEW : AppImages.ROVENDIX_LOGO_NEW}
            contentPosition={isRTL() ? 'right' : 'left'}
            size={148}
            height={20}
          />
        </PressArea>
        <PressArea hitSlop={10} onPress={onVersionPress}>
          <Text style={styles.version}>{versionLine()}</Text>
        </PressArea>
      </View>
      <OnScreenDebugPermissionModal {...passwordModal} />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  footer: {
    paddingTop: PADDING,
    paddingHorizontal: styleConstants.universal_padding,
    backgroundColor: colors.primary,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  ends: { justifyContent: 'space-between', marginTop: 12 },
  support: { flexShrink: 1, marginStart: 15, color: colors.white, fontSize: typography.sm },
  version: { color: colors.white, fontSize: typography.xs },
});
