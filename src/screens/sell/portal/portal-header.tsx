/*
 * Draws the top bar of the portal: a way back, the logo in place of a written title, and a button
 * that calls the helpline. CustomHeader does the layout and gets the middle and the right side as
 * render functions. The caller supplies what going back means; the call goes straight to the
 * shared device action.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppIcons } from '@/constants/app-icons';
import { AppImages } from '@/constants/app-images';
import { AppTheme } from '@/constants/app-theme';
import { onCallBtnTappedPrePublishing } from '@/helpers/device-actions';

const { colors, styleConstants } = AppTheme;

export function PortalHeader({ onBack }: { onBack: () => void }) {
  // Shown nowhere as text: it is the label that screen readers speak for the logo, which is only a
  // picture. The hook is called here and not in customTitleComponent, as hooks belong at the top
  // level of a component.
  const title = useTranslation('seller_portal');

  return (
    <>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        onBackPress={onBack}
        customTitleComponent={() => (
          <View accessible role="heading" aria-label={title}>
            <Icon avoidTransform source={AppImages.ROVENDIX_WHITE_LOGO} size={115} height={28} />
          </View>
        )}
        customRightButtonComponent={() => (
          <PressArea onPress={onCallBtnTappedPrePublishing} style={styles.call}>
            <Icon avoidTransform source={AppIcons.CALL_NEW_ICON} size={16} />
            <Text style={[styles.callText, faces.bold]}>Call helpline</Text>
          </PressArea>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  call: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingEnd: styleConstants.universal_margin,
  },
  callText: { color: colors.white },
});
