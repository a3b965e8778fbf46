import { useNavigation, useRoute } from '@react-navigation/native';
import { translate } from '@/config/translate';
import { NavigationService } from '@/navigation/navigation-service';
import type { ReadBody } from '@/network/operation';
import type { SellerReply } from '@/network/operations/seller-portal';
import type { AdOtherDetails } from '@/network/operations/seller-portal-data';
import { keepInDraft, updatePrePublishingData } from '@/store/actions/seller/pre-publishing';
import { keepInPublishedAd } from '@/store/actions/seller/published-car';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useOpenedStep } from '@/store/use-opened-ad';
import { usePublishedAd } from '@/store/use-published-ad';
import { changeOf } from '@/widgets/change/changes';
import { useChange } from '@/widgets/change/use-change';
import { throwUnlessSaved } from '../throw-unless-saved';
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

/** A step of the ad under creation or, by the portal that opened it, an edit of the published ad. */
export function useStep({ editedMessage, next, failureMessage }: StepOptions) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const { showToast } = (params as StepParams) ?? {};
  const { isDraft, carId } = useOpenedStep(editedMessage === undefined);
  const isEdit = !isDraft;
  const { reviewAndPublishSection } = useAppSelector((state) => state.prePublishing.prePublishingCarData);
  const { ad, authToken, reload } = usePublishedAd();
  const details = (isEdit ? ad.otherDetails : reviewAndPublishSection?.otherDetails) ?? NO_DETAILS;

  function skip() {
    if (!isEdit && navigation.isFocused()) NavigationService.navigate(next(details).route);
  }

  const { isBusy, run } = useChange(changeOf(name, carId), {
    failureText: failureMessage,
    staysOpen: !isEdit,
    onDone(message) {
      if (!isEdit) return skip();
      showToast?.(message, TOAST_MS);
      navigation.goBack();
    },
  });

  /**
   * Sends the requests in turn, up to the first that is refused, and moves on when none was. `answers` are what they
   * save, as the record says it.
   */
  const save = (requests: (() => Promise<ReadBody<SellerReply> | undefined>)[], answers?: AdOtherDetails) =>
    run(async () => {
      for (const request of requests) throwUnlessSaved(await request());
      if (!isEdit) {
        dispatch(keepInDraft(carId, { reviewAndPublishSection: { otherDetails: answers } }));
        void dispatch(updatePrePublishingData(authToken, carId));
        return translate('edit_ad_success');
      }
      dispatch(keepInPublishedAd(carId, { otherDetails: answers }));
      void reload();
      return editedMessage;
    });

  return {
    isEdit,
    carId,
    authToken,
    details,
    nextLabel: next(details).label,
    isUpdating: isBusy,
    save,
    skip,
    /** For `useUnsent`: only an ad under creation keeps what was entered and not saved. */
    entryName: (entry: string) => (isEdit ? undefined : `${entry} ${carId}`),
  };
}
