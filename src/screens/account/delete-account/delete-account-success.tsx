/*
 * Tells the user that the account is gone and offers one way on, to the login. Going back is
 * blocked while the screen has focus, because the screens behind it belong to the deleted account.
 * The button logs the user out and replaces the navigation stack, so there is nothing left to
 * return to.
 */
import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import { AppImages } from '@/constants/app-images';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { NavigationService } from '@/navigation/navigation-service';
import { back } from '@/platform/device/back';
import { AuthenticationManager } from '@/store/user/authentication-manager';

const { colors, styleConstants, tempConstant, typography } = AppTheme;

/**
 * Returning true marks the back press as handled. The function stands outside the component
 * because useFocusEffect runs again whenever it gets a new function; this one stays the same
 * across renders. What back.onPress returns goes to useFocusEffect as the cleanup for losing
 * focus.
 */
const swallowBack = () => back.onPress(() => true);

function goToLogin() {
  // Not awaited, so the stack is reset at once and the user does not wait for the logout to
  // finish.
  void AuthenticationManager.sharedInstance.logoutUser();
  NavigationService.resetStackTo(appScreens.sell_bottom);
}

export function DeleteAccountSuccess() {
  useFocusEffect(swallowBack);

  // The alt text calls a hook inside the JSX, which works because this return is reached on every
  // render. Putting the logo behind a condition would change the order of hooks, so move the call
  // up first.
  return (
    <ScreenWrapper style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <Icon
        avoidTransform
        source={AppImages.ROVENDIX_GREY_LOGO}
        alt={useTranslation('rovendix_label')}
        size={130}
        height={28}
        style={styles.logo}
      />
      <View style={styles.farewell}>
        <Icon avoidTransform source={AppImages.DELETED_IMAGE} size={220} height={180} />
        <Text isDynamic role="heading" style={[styles.title, faces.bold]}>
          account_deleted_heading
        </Text>
        <Text isDynamic style={styles.text}>
          account_deleted_sub_heading
        </Text>
        <QZButton
          isDynamic
          type="outline"
          title="sell_flow_46"
          onPress={goToLogin}
          containerStyle={styles.button}
        />
      </View>
    </ScreenWrapper>
  );
}

/**
 * The bottom padding of 68 equals the logo's height of 28 plus its two margins of 20. It balances
 * the logo above, so the farewell is centred in the whole screen and not just in the space below
 * the logo.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  logo: { alignSelf: 'center', marginVertical: 20 },
  farewell: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 68 },
  title: { marginTop: 24, color: tempConstant.red, fontSize: typography.xlg24, textAlign: 'center' },
  text: { marginTop: 8, color: colors.gray_700, fontSize: typography.md, textAlign: 'center' },
  button: { width: styleConstants.buttton_width, marginTop: 32 },
});
