/*
 * Sorts a screen's failed requests: one refused because the app is too old opens the update
 * dialog, another goes to the general failure alert. The screen must render `updatePrompt`, or the
 * first kind stays unseen.
 */
import { useState } from 'react';
import type { TranslationKey } from '@/config/texts/translation-key';
import { showFailureAlert } from '@/network/failure-alert';
import { isUpdateRequired } from '@/network/request-failure';
import { AppUpdateModal } from './app-update-modal';
import { openStorePage } from './tell-failure';

/** For a request that the backend may refuse to an old app. The screen draws `updatePrompt`. */
export function useRequestFailure(messageKey?: TranslationKey) {
  const [showAppUpdateModal, setShown] = useState(false);
  const close = () => setShown(false);

  function report(error: unknown) {
    if (isUpdateRequired(error)) setShown(true);
    else showFailureAlert(error, messageKey);
  }

  // The dialog closes without waiting for the store page to open.
  function update() {
    openStorePage();
    close();
  }

  const updatePrompt = <AppUpdateModal visible={showAppUpdateModal} onClose={close} onUpdate={update} />;
  return { report, updatePrompt };
}
