import { Keyboard } from 'react-native';
import { showFailureAlert } from '@/network/failure-alert';
import { Refusal } from '@/network/request-failure';
import type { Id } from '@/network/wire';
import { refreshAdOffers } from '@/store/actions/seller/ad-offers';
import { refreshPublishedAd } from '@/store/actions/seller/published-car';
import { useAppDispatch } from '@/store/hooks';
import { usePublishedAd } from '@/store/use-published-ad';
import { changeOf, type Endings, type Send, type Sending, Stopped } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';

const FAILURE = 'generic_error_message1';

export const alertFailure = (error?: unknown) => showFailureAlert(error, FAILURE);

/**
 * Sends one change of the ad's `what` at a time. Its words, or its failure, reach the seller on any screen. A screen
 * that may outlast the loaded ad names its car.
 */
export function useBusy(what: string, { carId, ...options }: Sending & Endings & { carId?: Id } = {}) {
  const dispatch = useAppDispatch();
  const { ad } = usePublishedAd();
  const { isBusy, isInFront, run } = useChange(changeOf(what, carId ?? ad.carId), {
    failureText: FAILURE,
    ...options,
  });

  /** Another device may have changed what was judged, and a change whose reply was lost has been made. */
  function lookAgain() {
    void dispatch(refreshPublishedAd());
    void dispatch(refreshAdOffers());
  }

  return {
    isBusy,
    isInFront,
    whileBusy(change: Send) {
      Keyboard.dismiss();
      run(() =>
        change().catch((error) => {
          lookAgain();
          throw error;
        }),
      );
    },
    /** Ends a change that the backend refuses: the form says why, and an alert where the form is not in front. */
    refuse(reason: string, showInForm: () => void): never {
      showInForm();
      throw isInFront() ? new Stopped() : new Refusal(reason);
    },
  };
}
