import { useEffect, useEffectEvent, useState } from 'react';
import { logData } from '@/helpers/debug-helpers';
import { smsReader } from '@/platform/device/other-apps/sms-reader';
import { codeIn } from './rules';

const FILL_DELAY_MS = 200;
const VERIFY_DELAY_MS = 1000;

type Options = {
  /** A message that is quicker than the backend's reply waits for this. */
  isAwaited: boolean;
  onFill(code: string): void;
  onVerify(code: string): void;
};

const logFailure = (error: unknown) => logData('Text messages cannot be read', error);

function listen(listener: (message: string) => void) {
  try {
    smsReader.expectMessage().catch(logFailure);
    return smsReader.onMessage(listener);
  } catch (error) {
    return logFailure(error);
  }
}

/** Takes the code from the text message, shows it for a moment, and has it verified. */
export function useSmsCode({ isAwaited, onFill, onVerify }: Options) {
  const [received, setReceived] = useState<string>();
  const fill = useEffectEvent(onFill);
  const verify = useEffectEvent(onVerify);

  useEffect(() => listen((message) => setReceived((earlier) => codeIn(message) ?? earlier)), []);

  useEffect(() => {
    if (!received || !isAwaited) return;
    const timers = [
      setTimeout(() => fill(received), FILL_DELAY_MS),
      setTimeout(() => verify(received), FILL_DELAY_MS + VERIFY_DELAY_MS),
    ];
    return () => timers.forEach(clearTimeout);
  }, [received, isAwaited]);

  const forget = () => setReceived(undefined);
  return {
    forget,
    /** The system hands over one message each time it is asked. */
    expectAnother() {
      forget();
      smsReader.expectMessage().catch(logFailure);
    },
  };
}
