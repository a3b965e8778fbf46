import { ScrollView, StyleSheet } from 'react-native';
import { QZButton } from '@/components/buttons/qz-button';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { isRTL } from '@/config/language';
import { useTranslate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { AppIcons } from '@/constants/app-icons';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { getPhoneNumber } from '@/helpers/phone';
import type { ScreenProps } from '@/navigation/route-params';
import { settings } from '@/platform/settings';
import { useAppSelector } from '@/store/hooks';
import type { PlainSignIn } from '../params';
import { useLeaveSignedIn } from '../use-leave-signed-in';

const { colors, styleConstants, typography } = AppTheme;

/** An Arabic line runs from the right, so there the pieces come in the opposite order. */
function spacedNumber(phone: string) {
  const prefix = settings.phoneNumberPrefix;
  return isRTL() ? `${phone} ${prefix.replace('+', '')}+` : `${prefix} ${phone}`;
}

/** Greets a user who has logged out on this device. */
export function SpecialLogin({ navigation, route }: ScreenProps<'special_login_screen'>) {
  const { name, phone } = useAppSelector((state) => state.authReducer.authUserObject);
  const translate = useTranslate();
  useLeaveSignedIn();

  const signIn: PlainSignIn = {
    login_otp_category: AppConstants.CATEGORY_LOGIN,
    screenOrigin: 'SpecialLogin',
    dropDownAlertRef: route.params?.dropDownAlertRef,
  };
  const handleContinue = () =>
    navigation.replace(appScreens.login_screen, { ...signIn, fromSpecialLogin: true });
  const differentNumberHandler = () => navigation.replace(appScreens.login_screen, signIn);

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <FocusAwareStatusBar barStyle="light-content" />
      <Text style={[styles.greeting, faces.bold]}>{`${translate('greetings')} ${name}`}</Text>
      <QZButton
        title={`${translate('continue_with')} ${spacedNumber(getPhoneNumber(phone))}`}
        icon={<Icon avoidTransform source={AppIcons.CALL_NEW_ICON} size={18} style={styles.icon} />}
        onPress={handleContinue}
        containerStyle={styles.button}
      />
      <QZButton
        isDynamic
        type="outline"
        title="login_different_number"
        onPress={differentNumberHandler}
        containerStyle={styles.button}
      />
      <Text isDynamic style={styles.note}>
        otp_message
      </Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: styleConstants.universal_padding, paddingTop: 48 },
  greeting: { marginBottom: 32, fontSize: typography.xlg20, lineHeight: 30, textAlign: 'center' },
  button: { marginBottom: 12 },
  icon: { marginEnd: 8 },
  note: { margin: 12, color: colors.gray_700, lineHeight: 18, textAlign: 'center' },
});
