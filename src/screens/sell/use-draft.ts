import { updatePrePublishingData } from '@/store/actions/seller/pre-publishing';
import { logOut } from '@/store/actions/seller/session';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export type Draft = ReturnType<typeof useDraft>;

/** The ad under creation that the portal has loaded; empty until then. */
export function useDraft(givenToken?: string) {
  const dispatch = useAppDispatch();
  const { prePublishingCarData: ad, carId } = useAppSelector((state) => state.prePublishing);
  const storedToken = useAppSelector((state) => state.authReducer.authUserObject.token);
  const authToken = storedToken ? (givenToken ?? storedToken) : '';

  return {
    ad,
    carId,
    authToken,
    /** After a saved change; without a spinner. */
    reload: () => void dispatch(updatePrePublishingData(authToken, carId, logOut)),
  };
}
