import { Keyboard } from 'react-native';
import { showFailureAlert } from '@/network/failure-alert';
import { Refusal } from '@/network/request-failure';
import { usePublishedAd } from '@/store/use-published-ad';
import { changeOf, type Send } from '@/widgets/change/changes';
import { type ChangeOptions, useChange } from '@/widgets/change/use-change';

const FAILURE = 'generic_error_message1';

export const alertFailure = (error?: unknown) => showFailureAlert(error, FAILURE);

/**
 * Sends one change of the ad's `what` at a time. Its words, or its failure, reach the seller on any screen. What it
 * `sets` is the ad's too.
 */
export function useBusy(what: string, { sets, ...options }: ChangeOptions = {}) {
  const { ad, reload } = usePublishedAd();
  const { isBusy, isInFront, run } = useChange(changeOf(what, ad.carId), {
    failureText: FAILURE,
    sets: sets && changeOf(sets, ad.carId),
    ...options,
  });

  return {
    isBusy,
    isInFront,
    whileBusy(change: Send) {
      Keyboard.dismiss();
      run(change);
    },
    /** Ends a change that the backend refuses: the form says why, and an alert where the form is not in front. */
    refuse(reason: string, showInForm: () => void) {
      showInForm();
      // Another device may have changed what it was judged by.
      void reload();
      if (!isInFront()) throw new Refusal(reason);
      return undefined;
    },
  };
}
