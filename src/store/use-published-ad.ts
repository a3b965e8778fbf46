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
    /** After a change. By the end the new record is in the store, if it can be had. */
    reload: () => dispatch(reloadPublishedAd(authToken, ad.carId ?? 0)),
  };
}
