import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { logData } from '@/helpers/debug-helpers';
import { showErrorAlert } from '@/helpers/error-alert';
import { NavigationService } from '@/navigation/navigation-service';
import { showFailureAlert } from '@/network/failure-alert';
import type { SellerReply } from '@/network/operations/seller-portal';
import type { AdOtherDetails } from '@/network/operations/seller-portal-data';
import { updatePrePublishingData } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { usePublishedAd } from '@/store/use-published-ad';
import { isSaved } from '../is-saved';
import type { StepParams } from './params';
import type { NextStep } from './rules';

export type Step = ReturnType<typeof useStep>;

type StepOptions = {
  /** The toast after the edit of a published ad. A step without one always belongs to an ad under creation. */
  editedMessage?: string;
  next: NextStep;
  /** The alert for a request that got no answer. */
  failureMessage: 'generic_error_message' | 'generic_error_message1';
};

const TOAST_MS = 2500;
const NO_DETAILS: AdOtherDetails = {};

/** A step of the ad under creation or, by the portal's type, an edit of the published ad. */
export function useStep({ editedMessage, next, failureMessage }: StepOptions) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const params = useRoute().params as StepParams;
  const isEdit = useAppSelector((state) => state.portalType.type !== 'pre') && editedMessage !== undefined;
  const draft = useAppSelector((state) => state.prePublishing);
  const { ad, authToken, reload } = usePublishedAd();
  const [isUpdating, setUpdating] = useState(false);

  const carId = (isEdit ? ad.carId : draft.carId) ?? '';
  const details =
    (isEdit ? ad.otherDetails : draft.prePublishingCarData.reviewAndPublishSection?.otherDetails) ??
    NO_DETAILS;

  function skip() {
    if (!isEdit && navigation.isFocused()) NavigationService.navigate(next(details).route);
  }

  async function finish() {
    if (!isEdit) {
      void dispatch(updatePrePublishingData(authToken, carId));
      return skip();
    }
    if (!(await reload())) return showErrorAlert('generic_error_message1');
    params?.showToast?.(editedMessage, TOAST_MS);
    if (navigation.isFocused()) navigation.goBack();
  }

  /** Sends the requests in turn, up to the first that is refused, and moves on when none was. */
  async function save(requests: (() => Promise<SellerReply | undefined>)[]) {
    if (isUpdating) return;
    setUpdating(true);
    try {
      for (const request of requests) if (!isSaved(await request())) return;
      await finish();
    } catch (error) {
      logData('Could not save the step', error);
      showFailureAlert(error, failureMessage);
    } finally {
      setUpdating(false);
    }
  }

  return {
    isEdit,
    carId,
    authToken,
    details,
    nextLabel: next(details).label,
    isUpdating,
    save,
    skip,
    /** For `useUnsent`: only an ad under creation keeps what was entered and not saved. */
    entryName: (entry: string) => (isEdit ? undefined : `${entry} ${carId}`),
  };
}
