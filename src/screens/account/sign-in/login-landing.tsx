/*
 * Lays out the sign-in screen, which is one route with two steps. The hook behind it holds the
 * state and decides the step: while it returns a codeStep the code fields show, otherwise the
 * contact form. The button and the done key of either step share one handler, which tells the
 * steps apart itself. The terms sheet is the one piece of state kept here.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useScreenChange } from '@/components/buttons/double-tap';
import { QZButton } from '@/components/buttons/qz-button';
import { CustomHeader } from '@/components/headers/custom-header';
import { FocusAwareStatusBar } from '@/components/headers/focus-aware-status-bar';
import { ScreenWrapper } from '@/components/layout/screen-wrapper';
import { useTranslation } from '@/components/texts/use-translation';
import { AppTheme } from '@/constants/app-theme';
import type { ScreenProps } from '@/navigation/route-params';
import { BotCheckWidget } from '@/platform/views/bot-check';
import { SCREENS, UserLoginScreensSlug } from '@/store/user/login-constants';
import type { PlainSignIn } from '../params';
import { useLeaveSignedIn } from '../use-leave-signed-in';
import { CodeStep } from './code-step';
import { PhoneStep } from './phone-step';
import { TermAndConditionModal } from './term-and-condition-modal';
import { useLoginLanding } from './use-login-landing';

const { colors, styleConstants } = AppTheme;

/**
 * Used when the route was opened without parameters, so the hook can rely on a category and an
 * origin.
 */
const PLAIN_SIGN_IN: PlainSignIn = { login_otp_category: 'CATEGORY_LOGIN', screenOrigin: 'Home' };

/** Room under the focused field, so that the button shows above the keyboard too. */
const KEYBOARD_GAP = 150;

export function LoginLanding({ navigation, route }: ScreenProps<'login_screen'>) {
  // isFocused is passed as a function, not as its present value, because the hook asks again after
  // its awaits, when the user may have moved to another screen.
  const gate = useLoginLanding(route.params ?? PLAIN_SIGN_IN, navigation.isFocused);
  // Its code is being checked, or an action has gone out with it, whose outcome is told after the sign-in.
  const endsByItself = gate.codeStep && (gate.codeStep.isVerifying || route.params?.apiParams);
  // The flag is true on the phone step, and on the code step while no code is being checked and
  // the route has no apiParams.
  useLeaveSignedIn(!endsByItself);
  const [areTermsVisible, setTermsVisible] = useState(false);
  // Also serves as the button's key, so that a change of step mounts a fresh button and no
  // internal state carries over from the previous one.
  const step = gate.codeStep ? SCREENS.OTP : SCREENS.Landing;
  // The back arrow leads elsewhere.
  useScreenChange(step);

  function showTerms() {
    // Dismissed first, so that the keyboard is not left open over the terms.
    Keyboard.dismiss();
    setTermsVisible(true);
  }

  // The bot check is mounted beside both steps, because a resend from the code step may need it as
  // well as the first request.
  return (
    <ScreenWrapper edges={['bottom']} style={styles.screen}>
      <FocusAwareStatusBar barStyle="light-content" />
      <CustomHeader
        whiteback
        titleLines={2}
        title={useTranslation(gate.heading)}
        onBackPress={gate.backActionHandler}
      />
      <KeyboardAwareScrollView
        bottomOffset={KEYBOARD_GAP}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {gate.codeStep ? (
          <CodeStep {...gate.codeStep} onSubmit={gate.actionBtnHandler} />
        ) : (
          <PhoneStep form={gate.form} onSubmit={gate.actionBtnHandler} onTermsPress={showTerms} />
        )}
        <QZButton
          key={step}
          isDynamic
          title={UserLoginScreensSlug[step].ButtonText}
          disabled={gate.isActionDisabled}
          loading={gate.isLoading}
          onPress={gate.actionBtnHandler}
          containerStyle={styles.action}
        />
      </KeyboardAwareScrollView>
      <BotCheckWidget {...gate.botCheckProps} />
      <TermAndConditionModal modalVisible={areTermsVisible} setModalToggle={setTermsVisible} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: styleConstants.universal_padding, paddingTop: 32 },
  action: { marginTop: 16 },
});
