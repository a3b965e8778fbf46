import { reloadPublishedAd } from './actions/seller/published-car';
import { useAppDispatch, useAppSelector } from './hooks';

/** The ad that the portal has loaded; empty until then. */
export function usePublishedAd() {
  const dispatch = useAppDispatch();
  const { postPublishingCarData: ad, isLoading, isError } = useAppSelector((state) => state.postPublishing);
  const authToken = useAppSelector((state) => state.authReducer.authUserObject.token) ?? '';

  return {
    ad,
    authToken,
    isLoading,
    isError,
    /** After a change. Tells whether the new record came; by then it is in the store. */
    reload: (dismiss = false) => dispatch(reloadPublishedAd(authToken, ad.carId ?? 0, dismiss)),
  };
}
