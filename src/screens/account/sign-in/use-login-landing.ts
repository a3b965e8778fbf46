/*
 * Drives the sign-in screen from the contact form to the greeting. A valid form requests a code,
 * and once it is sent the code step opens and the resend timer starts. The code, typed or read
 * from a text message, is then verified; a right one completes the pending action if there is one,
 * or else greets the user and closes the screen. The awaits may outlast the user's stay, so their
 * outcomes ask isInFront before choosing how to show themselves.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { appScreens } from '@/constants/app-screens';
import { showErrorAlert } from '@/helpers/error-alert';
import { NavigationService } from '@/navigation/navigation-service';
import { useCloseScreen } from '@/navigation/use-close-screen';
import { showFailureAlert } from '@/network/failure-alert';
import type { SendOtpReply } from '@/network/operations/account';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { SCREENS } from '@/store/user/login-constants';
import { setScreenHeading } from '@/store/user/login-helper';
import { holdBack } from '@/widgets/change/changes';
import type { Contact, LoginScreenParams } from '../params';
import { changeOfAction } from '../pending-action/change-of-action';
import { createPendingRequest } from '../pending-action/pending-request';
import { reportCodeStep, reportEdit, reportOpened, reportResend, reportVerifyPressed } from './events';
import { greet, greetAndLeave } from './greeting';
import { CODE_LENGTH } from './rules';
import { useCodeRequest } from './use-code-request';
import { useContactForm } from './use-contact-form';
import { useResendTimer } from './use-resend-timer';
import { useSmsCode } from './use-sms-code';
import { type VerificationMode, verifyCode } from './verification';

/** Whom the code step is for. A start from the shortcut shows it before the backend has replied. */
type CodeStep = { contact: Contact; reply?: SendOtpReply };

export function useLoginLanding(params: LoginScreenParams, isInFront: () => boolean) {
  // Also from under another screen, and nothing where a sign-in has closed them all already.
  const goBack = useCloseScreen();
  const { login_otp_category: category, screenOrigin } = params;
  // Read once, at the first render, so that a later change of the stored user does not alter how
  // this visit began. A pending action rules out the special start.
  const [returning] = useState(() =>
    !params.apiParams && params.fromSpecialLogin ? AuthenticationManager.sharedInstance.user : undefined,
  );
  const [isSpecialStart, setSpecialStart] = useState(returning !== undefined);
  const form = useContactForm(returning);
  const [codeStep, setCodeStep] = useState<CodeStep | undefined>(
    isSpecialStart ? { contact: form.contact } : undefined,
  );
  // The refusal is kept with the text it belongs to, so that showing a new text clears it in the
  // same update.
  const [code, setCode] = useState({ text: '', isRefused: false });
  const [isVerifying, setVerifying] = useState(false);
  const [wasResent, setResent] = useState(false);
  const [isCaptured, setCaptured] = useState(false);

  const [pending] = useState(() => params.apiParams && createPendingRequest(params, { goBack, isInFront }));
  const timer = useResendTimer();
  // Runs when a code has been sent and the request was not cancelled in the meantime. The contact
  // is the one the code went to, so later edits to the form do not affect the verification.
  const codes = useCodeRequest(category, (contact, reply) => {
    void pending?.initialApiCalling(contact).then(setCaptured);
    setCodeStep({ contact, reply });
    reportCodeStep(category);
    timer.startOTPResendTimer();
  });
  const isLoading = codes.isRequesting || isVerifying;
  // A refused code blocks the button until the text changes: 482913 stays blocked after a refusal,
  // and removing a digit clears the refusal but leaves five digits, which is too short.
  const isActionDisabled = codeStep ? code.text.length !== CODE_LENGTH || code.isRefused : !form.isValid;
  const isKnown = codeStep !== undefined && codes.knownNumbers.includes(codeStep.contact.phone);

  // Messages are not awaited while a code is being requested or checked, so one arriving then does
  // not start a second verification.
  const sms = useSmsCode({
    isAwaited: codeStep !== undefined && !isLoading,
    onFill(received) {
      showCode(received);
      Keyboard.dismiss();
    },
    onVerify: (received) => void verfiyOTPTokenFromServer(received, 'Auto'),
  });

  const open = useEffectEvent(() => {
    reportOpened(category);
    // A special start opens on the code step without the button having been pressed, so its first
    // code is requested here.
    if (codeStep) codes.getOTP(codeStep.contact);
  });
  useEffect(() => open(), []);

  const showCode = (text: string) => setCode({ text, isRefused: false });

  function onChangeCode(text: string) {
    // Typing takes over from a code received by message, so that it is not submitted in place of
    // what the user enters.
    sms.forget();
    showCode(text);
  }

  /** Its user has left it, and is signing in anew. */
  const isFollowed = () => !isInFront() && NavigationService.isOnTop(appScreens.login_screen);

  async function verify({ contact, reply: codeReply }: CodeStep, text: string, mode: VerificationMode) {
    try {
      // Waits for the check begun with the code request, for 5 seconds at most, because the
      // verification uses the alternate phone and the greeting depends on whether the user
      // existed.
      const known = await codes.whenChecked(contact.phone);
      const { alternatePhone } = known ?? {};
      const isRight = await verifyCode({ code: text, mode, contact, codeReply, alternatePhone });
      // Awaited inside the try, so that a failure while finishing is also reported below instead
      // of being lost.
      if (isRight) return await finish(contact, known !== undefined);
      // Another one may have been typed since.
      if (isInFront()) setCode((shown) => ({ ...shown, isRefused: shown.text === text }));
      else if (!isFollowed()) showErrorAlert('invalid_otp');
    } catch (error) {
      // Nobody has said that the code is wrong, so it can be sent again as it stands.
      if (!isFollowed()) showFailureAlert(error);
    }
  }

  async function verfiyOTPTokenFromServer(text: string, mode: VerificationMode) {
    if (!codeStep) return;
    sms.forget();
    setVerifying(true);
    const verification = verify(codeStep, text, mode);
    // With a pending action the change it makes is held back until the verification settles. A
    // failed check is caught in verify, so it resolves as well and the loading state ends.
    await (params.apiParams ? holdBack(changeOfAction(params), verification) : verification);
    setVerifying(false);
  }

  function finish(contact: Contact, userPreviouslyExists: boolean) {
    if (params.apiParams) return pending?.endResponseHandler(contact);
    const greeted = { name: contact.name, userPreviouslyExists };
    if (isInFront()) return greetAndLeave(params, greeted, goBack);
    // The user is on another screen by now, so a toast is used rather than the greeting that
    // belongs to leaving this one.
    greet(greeted);
    goBack();
  }

  function actionBtnHandler() {
    // The keyboard's done key calls this without passing the button's disabled state, so the
    // conditions are checked again here.
    if (isLoading || isActionDisabled) return;
    // The event is sent when the verification is over, and for codes submitted by hand, not for
    // those read from a message.
    if (codeStep) void verfiyOTPTokenFromServer(code.text, 'Manual').then(reportVerifyPressed);
    else if (codes.getOTP(form.contact)) sms.expectAnother();
  }

  function resendOTP() {
    // If no service is left, getOTP has shown an alert, and the code and the timer stay as they
    // were.
    if (!codeStep || !codes.getOTP(codeStep.contact)) return;
    // The countdown starts again once the new code has been sent, not at the press.
    timer.clearOTPResendTimer();
    sms.expectAnother();
    showCode('');
    setResent(true);
    reportResend();
  }

  function returnToForm() {
    // Cancelled first, because the reply to a request still under way would otherwise open the
    // code step again.
    codes.cancel();
    timer.clearOTPResendTimer();
    onChangeCode('');
    setCodeStep(undefined);
  }

  function onEditOtpPress() {
    returnToForm();
    // After a special start the back arrow leaves the screen. Once the number has been edited, it
    // leads from the code step to the form, as in an ordinary sign-in.
    setSpecialStart(false);
    reportEdit();
  }

  // While a code is being verified there is no form to return to: the sign-in goes through either way.
  const backActionHandler = () =>
    codeStep && !isSpecialStart && !isVerifying ? returnToForm() : NavigationService.goBack();

  return {
    heading: setScreenHeading(codeStep ? SCREENS.OTP : screenOrigin),
    form,
    isLoading,
    isActionDisabled,
    botCheckProps: codes.botCheckProps,
    actionBtnHandler,
    backActionHandler,
    codeStep: codeStep && {
      phone: codeStep.contact.phone,
      code: code.text,
      hasCodeError: code.isRefused,
      isLoading,
      isVerifying,
      seconds: timer.seconds,
      isRequestCaptured: wasResent && isCaptured && !isKnown,
      onChangeCode,
      onEditOtpPress,
      resendOTP,
    },
  };
}
