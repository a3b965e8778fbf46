import { useState } from 'react';
import type { TranslationKey } from '@/config/texts/translation-key';
import { isRefusal } from '@/helpers/request-checks';
import { showFailureAlert } from '@/network/failure-alert';

/** Tells whether the backend took the request. If not, the seller has been told. */
export async function isTaken(request: Promise<unknown>, failure: TranslationKey = 'generic_error_message1') {
  try {
    if (!isRefusal(await request)) return true;
    showFailureAlert(undefined, failure);
  } catch (error) {
    showFailureAlert(error, failure);
  }
  return false;
}

/** Sends the seller's answer to a notice. */
export function useAnswer() {
  const [isSending, setSending] = useState(false);

  async function send(request: Promise<unknown>) {
    setSending(true);
    const wasTaken = await isTaken(request);
    setSending(false);
    return wasTaken;
  }

  return { isSending, send };
}
