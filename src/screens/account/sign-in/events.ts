/*
 * Reports the steps of the sign-in to analytics. The reports go to Firebase through log, and the
 * opening of the screen goes to MoEngage as well.
 */
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import type { LoginScreenParams } from '../params';

type Category = LoginScreenParams['login_otp_category'];

const log = (name: string, params?: object) => AnalyticsManager.sharedInstance.logFirebaseEvent(name, params);

/**
 * Looks up the source name by category; the opening and the code step carry it, while the resend,
 * edit and verify events go out without parameters.
 */
const sourceOf = (category: Category) => ({ Source: Events.LOGIN_FIRBASE_EVENT_PARAMS[category] });

export function reportOpened(category: Category) {
  MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_LOGIN_VIEWED);
  log(Events.LOGIN_VIEWED, sourceOf(category));
}

export const reportCodeStep = (category: Category) => log(Events.OTP_SCREEN_SHOWED, sourceOf(category));

export const reportResend = () => log(Events.OTP_RESEND);

export const reportEdit = () => log(Events.OTP_NUMBER_EDIT);

export const reportVerifyPressed = () => log(Events.OTP_VERIFY_PRESSED);
