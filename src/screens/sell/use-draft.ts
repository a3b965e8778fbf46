import type { PartOf } from '@/helpers/collections';
import type { PrePublishingCarData } from '@/network/operations/pre-publishing-data';
import type { Id } from '@/network/wire';
import { currentDraft, updatePrePublishingData } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeOf } from '@/widgets/change/changes';

export type Draft = ReturnType<typeof useDraft>;

/** With the prices go the specification and the body type, which travel in the same request. */
export const pricesOf = (carId: Id) => changeOf('prices', carId);

/** The portal and the review change it. */
export const advertisingPriceOf = (carId: Id) => changeOf('draft price', carId);

/** The ad under creation that the portal has loaded; empty until then. */
export function useDraft() {
  const dispatch = useAppDispatch();
  const { prePublishingCarData: ad, carId } = useAppSelector((state) => state.prePublishing);
  const authToken = useAppSelector((state) => state.authReducer.authUserObject.token);

  return {
    ad,
    carId,
    authToken,
    /** The record as it is by now, for a request that has waited for its turn. */
    current: () => dispatch(currentDraft(authToken, carId)),
    /** After a change, with what was saved; without a spinner. */
    reload: (saved?: PartOf<PrePublishingCarData>) =>
      dispatch(updatePrePublishingData(authToken, carId, saved)),
  };
}
