import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { getLanguageModePostFix } from '@/config/language';
import { logData } from '@/helpers/debug-helpers';
import { getPhoneNoTextGenrator } from '@/helpers/phone';
import { ApiService } from '@/network/api-service';
import { isStatus } from '@/network/operation';
import type { SendOtpReply, VerifyOtpReply } from '@/network/operations/account';
import { RequestFailure } from '@/network/request-failure';
import { signInWithCustomToken } from '@/platform/services/cloud-sign-in';
import { getFavoriteCars } from '@/store/action-creators';
import { StateStore } from '@/store/state-store';
import { forgetUnsent } from '@/store/unsent';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { createResponseObject } from '@/store/user/login-helper';
import { rememberSignIn } from '@/store/user/same-person';
import type { Contact } from '../params';

/** "Auto" when the code was read from the text message. */
export type VerificationMode = 'Auto' | 'Manual';

type Verification = {
  code: string;
  mode: VerificationMode;
  contact: Contact;
  codeReply?: SendOtpReply;
  alternatePhone?: string;
};

async function signIn(reply: VerifyOtpReply, phone: string, mode: VerificationMode) {
  if (!reply.token) throw new Error('The code was accepted without a session');
  if (reply.custom_token) {
    signInWithCustomToken(reply.custom_token).catch((error) => logData('The cloud sign-in failed', error));
  }

  const user = createResponseObject({ ...reply, phone });
  await AuthenticationManager.sharedInstance.setUserInfo(user, true);
  forgetUnsent('contact');
  // Home, which fetches them too, need not be what the user returns to.
  void StateStore.dispatch(getFavoriteCars());

  const engagement = MoEngageManager.sharedInstance;
  engagement.setUserUniqueID(user.userID);
  engagement.setDefaultUserProperties({
    name: user.name,
    email: user.email,
    contact: getPhoneNoTextGenrator(phone),
  });
  AnalyticsManager.sharedInstance.logFirebaseEvent(AnalyticsEventNames.OTP_VERIFIED, {
    verification_Mode: mode,
  });
  engagement.trackEvent(MoEngageEventNames.MoE_OTP_VERIFIED, { verification_Mode: mode });
}

/** Signs the user in when the code is right. Fails when the backend gives no verdict, or one that comes too late. */
export async function verifyCode({ code, mode, contact, codeReply, alternatePhone }: Verification) {
  const isSameSignIn = rememberSignIn();
  const reply = await ApiService.sharedInstance.verfiyOTPFromServer({
    otp_code: code,
    name: contact.name,
    email: contact.email,
    client_language_id: getLanguageModePostFix(),
    ...codeReply,
    phone: getPhoneNoTextGenrator(contact.phone),
    alternatePhone: alternatePhone || contact.phone,
  });
  if (!isSameSignIn(reply?.userID)) {
    throw new RequestFailure('Somebody else has signed in', { sessionOver: true });
  }
  if (!reply?.status) throw new Error('The reply says nothing of the code');
  const isRight = isStatus(reply.status, 'success');
  if (isRight) await signIn(reply, contact.phone, mode);
  return isRight;
}
