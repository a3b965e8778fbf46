import { useEffect, useState } from 'react';
import { FirebaseManager } from '@/config/firebase-manager';
import { appState } from '@/platform/device/app-state';
import { secondsUntil } from './rules';

const DEFAULT_SECONDS = 60;

const fullWait = () =>
  Number(FirebaseManager.sharedInstance.remoteConfig.otp_resend_timer) || DEFAULT_SECONDS;

/**
 * Counts towards a moment, so it is right whether or not timers run while the app is away. 0 until a code has
 * been sent.
 */
export function useResendTimer() {
  const [endsAt, setEndsAt] = useState<number>();
  const [seconds, setSeconds] = useState(0);

  useEffect(() => {
    if (endsAt === undefined) return;
    const end = endsAt;
    let tick: ReturnType<typeof setTimeout> | undefined;

    function handleBackgroundOTPTimer() {
      clearTimeout(tick);
      count();
    }
    function count() {
      const now = Date.now();
      setSeconds(secondsUntil(end, now));
      if (now < end) tick = setTimeout(count, (end - now) % 1000 || 1000);
    }

    count();
    const stopListening = appState.onChange(handleBackgroundOTPTimer);
    return () => {
      clearTimeout(tick);
      stopListening();
    };
  }, [endsAt]);

  return {
    seconds,
    startOTPResendTimer() {
      setSeconds(fullWait());
      setEndsAt(Date.now() + fullWait() * 1000);
    },
    clearOTPResendTimer() {
      setSeconds(0);
      setEndsAt(undefined);
    },
  };
}
