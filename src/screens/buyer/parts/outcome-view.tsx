/*
 * Fills a screen with an animation and a message once a request has ended. `OutcomeView` is the
 * plain layout, open to further content below the message. `SuccessView` builds on it with a
 * timer: when that runs out, it closes the screen and then, if the buyer was still looking at it,
 * turns to the permission for notifications.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslation } from '@/components/texts/use-translation';
import type { TranslationKey } from '@/config/texts/translation-key';
import { AppAnimations } from '@/constants/app-animations';
import { AppTheme } from '@/constants/app-theme';
import { useTimeout } from '@/helpers/use-timeout';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { AppPermissionsManager, type PromptTrigger } from '@/notifications/app-permissions-manager';
import type { Animation } from '@/platform/views/animation';
import { AnimationPlayer } from '@/platform/views/animation-player';

type Props = { animation: Animation; message: string; children?: ReactNode };

const { colors, typography } = AppTheme;
/**
 * In milliseconds: the success message stands for 2.7 seconds before `close` runs.
 */
const CLOSE_AFTER_MS = 2700;

/** Takes the place of a whole screen, to say how its request ended. */
export function OutcomeView({ animation, message, children }: Props) {
  // `role="alert"` lets a screen reader speak the message as it appears, without the buyer having
  // to find it.
  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <AnimationPlayer source={animation} style={styles.animation} />
      <Text role="alert" style={[styles.message, faces.medium]}>
        {message}
      </Text>
      {children}
    </View>
  );
}

/** Says that the request was taken. Then it closes its screen, and asks whether the answer may be pushed. */
export function SuccessView({ message, trigger }: { message: TranslationKey; trigger: PromptTrigger }) {
  const navigation = useNavigation();
  const closeScreen = useCloseScreen();

  function close() {
    // Asked before closing, because once `closeScreen` has run the focus no longer tells whether
    // the buyer was here.
    const isSeen = navigation.isFocused();
    closeScreen();
    // A buyer who has opened another screen meanwhile is not interrupted there with the
    // permission; this screen is closed all the same.
    if (isSeen)
      AppPermissionsManager.sharedInstance.handleNotificationPermissionForConversionActions(trigger);
  }
  useTimeout(close, CLOSE_AFTER_MS);

  return <OutcomeView animation={AppAnimations.ALERT_SUCCESS_JSON} message={useTranslation(message)} />;
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingHorizontal: 40,
    backgroundColor: colors.white,
  },
  animation: { width: 140, height: 140 },
  message: { fontSize: typography.lg, lineHeight: 24, textAlign: 'center' },
});
