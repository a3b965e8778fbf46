import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { showFailureAlert } from '@/network/failure-alert';

export const alertFailure = (error?: unknown) => showFailureAlert(error, 'generic_error_message1');

/** Runs one change at a time, and tells the seller when it fails. */
export function useBusy() {
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  function whileBusy(change: () => Promise<unknown>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    Keyboard.dismiss();
    void change()
      .catch(alertFailure)
      .finally(() => {
        isRunning.current = false;
        setBusy(false);
      });
  }

  return { isBusy, whileBusy };
}
