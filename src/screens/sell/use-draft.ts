import { updatePrePublishingData } from '@/store/actions/seller/pre-publishing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export type Draft = ReturnType<typeof useDraft>;

/** The ad under creation that the portal has loaded; empty until then. */
export function useDraft() {
  const dispatch = useAppDispatch();
  const { prePublishingCarData: ad, carId } = useAppSelector((state) => state.prePublishing);
  const authToken = useAppSelector((state) => state.authReducer.authUserObject.token);

  return {
    ad,
    carId,
    authToken,
    /** After a saved change; without a spinner. */
    reload: () => void dispatch(updatePrePublishingData(authToken, carId)),
  };
}
