import type { Id } from '@/network/wire';
import { currentDraft, keepInDraft, updatePrePublishingData } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { changeOf } from '@/widgets/change/changes';

export type Draft = ReturnType<typeof useDraft>;

/** The portal and the review change it. */
export const advertisingPriceOf = (carId: Id) => changeOf('draft price', carId);

/** The ad under creation that the portal has loaded; empty until then. */
export function useDraft() {
  const dispatch = useAppDispatch();
  const { prePublishingCarData: ad, carId } = useAppSelector((state) => state.prePublishing);
  const authToken = useAppSelector((state) => state.authReducer.authUserObject.token);

  /** Without a spinner. */
  const reload = () => void dispatch(updatePrePublishingData(authToken, carId));

  return {
    ad,
    carId,
    authToken,
    /** The record as it is by now, for a request that has waited for its turn. */
    current: () => dispatch(currentDraft(authToken, carId)),
    reload,
    /** For what a change has saved. */
    keep(saved: Parameters<typeof keepInDraft>[1]) {
      dispatch(keepInDraft(carId, saved));
      reload();
    },
  };
}
