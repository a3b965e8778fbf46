/*
 * Runs the requests for sign-in codes during one visit. getOTP picks the service by the number of
 * codes sent, goes through the bot check if that service needs one, and then sends the request; a
 * success is handed to onSent and a failure is shown as an alert. Alongside, it asks the backend
 * whether the number belongs to a known user, which whenChecked later waits for. Cancelling drops
 * the result of a request under way.
 */
import { useRef, useState } from 'react';
import { logData } from '@/helpers/debug-helpers';
import { delay } from '@/helpers/delay';
import { showErrorAlert } from '@/helpers/error-alert';
import { getPhoneNoTextGenrator } from '@/helpers/phone';
import { useLatest } from '@/helpers/use-latest';
import { ApiService } from '@/network/api-service';
import { showFailureAlert } from '@/network/failure-alert';
import type { SendOtpReply } from '@/network/operations/account';
import type { BotCheckHandle, BotCheckProps } from '@/platform/views/bot-check-stand-in';
import type { Contact, LoginScreenParams } from '../params';
import { requestCode, SERVICE_WITH_BOT_CHECK, serviceAfter, TOO_MANY_ATTEMPTS } from './code-request';

type Category = LoginScreenParams['login_otp_category'];

type KnownUser = { alternatePhone?: string };

const MOST_FOR_THE_NUMBER_MS = 5000;

/** The codes of one visit: each asked for through its service, after the bot check where that needs one. */
export function useCodeRequest(category: Category, onSent: (contact: Contact, reply: SendOtpReply) => void) {
  const [isRequesting, setRequesting] = useState(false);
  const [knownNumbers, setKnownNumbers] = useState<string[]>([]);
  // A ref, because it is read and raised in asynchronous code, where a state value could be out of
  // date, and it is not displayed.
  const attempts = useRef(0);
  // Holds promises rather than results, so that a resend to the same number shares the check that
  // is already running.
  const numberChecks = useRef(new Map<string, Promise<KnownUser | undefined>>());
  const botCheck = useRef<BotCheckHandle>(null);
  const afterBotCheck = useRef<(token: string) => void>(undefined);
  const latest = useLatest();

  async function askForUser(phone: string) {
    try {
      const { status, user } = await ApiService.sharedInstance.userExist(getPhoneNoTextGenrator(phone));
      // A reply without a status is treated as a failure, not as a new number, so it is not
      // remembered.
      if (status === undefined) throw new Error('The reply says nothing of the number');
      if (!status || !user) return undefined;
      setKnownNumbers((others) => [...others, phone]);
      // A known user without details gives an empty object, which keeps it distinct from the
      // undefined of a new number.
      return user.userDetails ?? {};
    } catch (error) {
      logData('The number counts as new', error);
      // Forgets the failed check, so that the next request for this number asks again.
      numberChecks.current.delete(phone);
    }
  }

  function checkIfUserExists(phone: string) {
    const check = numberChecks.current.get(phone) ?? askForUser(phone);
    numberChecks.current.set(phone, check);
    return check;
  }

  /** Gives the number's user. It counts as new if the backend takes too long to say so. */
  const whenChecked = (phone: string) =>
    Promise.race([numberChecks.current.get(phone), delay(MOST_FOR_THE_NUMBER_MS).then(() => undefined)]);

  async function getUserOtp(contact: Contact, botToken: string) {
    const isCurrent = latest.begin();
    void checkIfUserExists(contact.phone);
    const outcome = await requestCode({
      phone: contact.phone,
      category,
      attempts: attempts.current,
      botToken,
    });
    // Counted before the check for a cancelled request, because the code has been sent even if
    // nobody waits for it now. Otherwise the next request would use the same service again.
    if ('reply' in outcome) attempts.current++;
    if (!isCurrent()) return;

    setRequesting(false);
    if ('reply' in outcome) onSent(contact, outcome.reply);
    else showFailureAlert(outcome.error, outcome.messageKey);
  }

  /** Tells whether a code was still to be had. */
  function getOTP(contact: Contact) {
    const service = serviceAfter(attempts.current);
    if (service === undefined) {
      showErrorAlert(TOO_MANY_ATTEMPTS);
      return false;
    }
    setRequesting(true);
    // Keeps the contact for the moment when the bot check delivers its token, which may be well
    // after this call.
    afterBotCheck.current = (token) => void getUserOtp(contact, token);
    if (service === SERVICE_WITH_BOT_CHECK) botCheck.current?.openRecaptcha();
    else afterBotCheck.current('');
    return true;
  }

  function cancel() {
    latest.cancel();
    // A token that arrives after the cancelling finds no function and starts no request.
    afterBotCheck.current = undefined;
    setRequesting(false);
  }

  const botCheckProps: BotCheckProps = {
    ref: botCheck,
    getToken: (token) => afterBotCheck.current?.(token),
    onClose: cancel,
    onError(error) {
      logData('The bot check failed', error);
      cancel();
      showErrorAlert();
    },
  };

  return { isRequesting, knownNumbers, whenChecked, botCheckProps, getOTP, cancel };
}
