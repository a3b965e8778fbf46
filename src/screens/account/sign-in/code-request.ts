/*
 * Asks the backend to send a sign-in code and turns the result into either a reply or an error.
 * The number of codes sent so far picks the service, and the request carries that service along
 * with the bot token and, on Android, the app's hash. An unexpected status and a thrown error both
 * go through failed, which logs them, so a caller just looks for the reply key.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { getLanguageModePostFix } from '@/config/language';
import { AppConstants } from '@/constants/app-constants';
import { logErrorOnBugsnag } from '@/helpers/debug-helpers';
import { getPhoneNoTextGenrator } from '@/helpers/phone';
import { ApiService } from '@/network/api-service';
import type { SendOtpReply, SendOtpRequest } from '@/network/operations/account';
import { RequestFailure } from '@/network/request-failure';
import { smsReader } from '@/platform/device/other-apps/sms-reader';
import { system } from '@/platform/device/system';
import { settings } from '@/platform/settings';
import type { LoginScreenParams } from '../params';

export const TOO_MANY_ATTEMPTS = 'TOO_MANY_ATTEMPTS_TRY_LATER';

export const SERVICE_WITH_BOT_CHECK = 1;

type CodeRequest = {
  phone: string;
  category: LoginScreenParams['login_otp_category'];
  /** The codes that this visit has been sent. */
  attempts: number;
  botToken: string;
};

type CodeOutcome = { reply: SendOtpReply } | { error: unknown; messageKey?: typeof TOO_MANY_ATTEMPTS };

/** Each code of a visit goes through the next service. Undefined once they are used up. */
export function serviceAfter(attempts: number) {
  // The count serves as a zero-based index: with the sequence [2, 1], 0 gives 2, 1 gives 1 and 2
  // gives undefined. A missing sequence gives undefined at once.
  const service = FirebaseManager.sharedInstance.remoteConfig.send_otp_service_sequence?.[attempts];
  // Converted to a number so that the strict comparison with SERVICE_WITH_BOT_CHECK also holds for
  // an entry configured as text.
  return service === undefined ? undefined : Number(service);
}

async function getAndroidHash() {
  if (system.os !== 'android') return undefined;
  const [hash] = await smsReader.getHashes();
  // Thrown while the request's arguments are still being built inside the try of requestCode, so
  // nothing is sent and the caller gets an error outcome.
  if (!hash) throw new Error('The app has no hash for its text messages');
  return hash;
}

/** Never fails. */
export async function requestCode({
  phone,
  category,
  attempts,
  botToken,
}: CodeRequest): Promise<CodeOutcome> {
  const payload: SendOtpRequest = {
    phone: getPhoneNoTextGenrator(phone),
    platform: system.os,
    category_id: AppConstants.LOGIN_OTP_CATEGORIES[category] ?? '',
    country_id: settings.countryId,
    description: category,
    service_id: serviceAfter(attempts) ?? '',
    status: 'Pending',
    recaptcha_token: botToken,
    client_language_id: getLanguageModePostFix(),
    request_count: attempts + 1,
  };

  function failed(response: unknown): CodeOutcome {
    logErrorOnBugsnag('Get OTP Failed', 'OTP Failed', { payload, response });
    // Counts as the limit when the response body is exactly this string; other failures leave
    // messageKey undefined.
    const isOverLimit = response instanceof RequestFailure && response.response?.data === TOO_MANY_ATTEMPTS;
    return { error: response, messageKey: isOverLimit ? TOO_MANY_ATTEMPTS : undefined };
  }

  try {
    const reply = await ApiService.sharedInstance.getUserOTP({
      ...payload,
      androidHash: await getAndroidHash(),
    });
    // A missing reply becomes the text "undefined" and so counts as a failure, while "Pending" and
    // "pending" both pass.
    return String(reply?.status).toLowerCase() === 'pending' ? { reply } : failed(reply);
  } catch (error) {
    return failed(error);
  }
}
