/*
 * Shows a banner with a text of up to two lines and an outlined button at its end. Used bare, it
 * invites the user to sign in: authHandler logs the login start and opens the login screen, marked
 * as coming from notifications. A caller can replace the wording, the colours and the action
 * separately, as HistoryHeader does for the permission banner.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { QZButton } from '@/components/buttons/qz-button';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { NavigationService } from '@/navigation/navigation-service';

type Props = {
  label?: TranslationKey;
  btnTitle?: TranslationKey;
  /**
   * Left out, the button leads to login, so a banner with other wording needs its own handler.
   */
  onPress?: () => void;
  backgroundColor?: string;
  textColor?: string;
  /**
   * Applied after the built-in button styles, so its values win, as white does over the default
   * primary_500 background.
   */
  btnStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
};

const { colors, styleConstants, typography } = AppTheme;

function authHandler() {
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.USER_LOGIN_START, {
    source: 'Notifications',
  });
  NavigationService.navigate(appScreens.login_screen, {
    login_otp_category: AppConstants.CATEGORY_NOTIFICATION,
    screenOrigin: appScreens.notification,
  });
}

/** An invitation with its button. Unless told otherwise, it is to sign in. */
export function BannerButton({
  label = 'all_notifications_login_label',
  btnTitle,
  onPress = authHandler,
  backgroundColor = colors.white,
  textColor = colors.black,
  btnStyle,
  btnTextStyle,
}: Props) {
  // Here || lets an empty btnTitle fall back to login, while the defaults above step in only for
  // undefined.
  return (
    <View style={[styles.banner, { backgroundColor }]}>
      <Text isDynamic numberOfLines={2} style={[styles.label, faces.medium, { color: textColor }]}>
        {label}
      </Text>
      <QZButton
        isDynamic
        btnType="outlined"
        title={btnTitle || 'login'}
        onPress={onPress}
        containerStyle={styles.buttonBox}
        buttonStyle={[styles.button, btnStyle]}
        titleStyles={[styles.title, btnTextStyle]}
      />
    </View>
  );
}

/**
 * Two label lines of 20 take 40 of the 62, and the button's radius of 19 is half its height of 38,
 * which rounds its ends fully.
 */
const styles = StyleSheet.create({
  banner: {
    height: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: styleConstants.universal_margin,
    paddingHorizontal: styleConstants.universal_padding,
    borderRadius: 12,
  },
  label: { flex: 1, fontSize: typography.md, lineHeight: 20 },
  buttonBox: { minWidth: 88 },
  button: { height: 38, paddingHorizontal: 14, borderRadius: 19, backgroundColor: colors.primary_500 },
  title: { color: colors.white, fontSize: typography.sm },
});
