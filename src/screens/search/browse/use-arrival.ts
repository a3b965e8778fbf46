import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { NONE, storage } from '@/platform/device/storage';
import type { RateAppDialogHandle } from '@/prompts/rating/rate-app-dialog';
import { hidePersonalizedCard } from '@/store/action-creators';
import { StateStore } from '@/store/state-store';

const { OPEN_SEARCH_SCREEN_FOR_MAKE, SHOULD_NOT_SHOW_PERSONALIZED_SPACE_CARD } = AppConstants;

const logFailure = (error: unknown) => logData('Browse', error);

/** Home's card invites the buyer to browse, which has now happened. */
async function retirePersonalizedCard() {
  if ((await storage.get(SHOULD_NOT_SHOW_PERSONALIZED_SPACE_CARD)) !== NONE) return;
  StateStore.dispatch(hidePersonalizedCard());
  await storage.set(SHOULD_NOT_SHOW_PERSONALIZED_SPACE_CARD, '1');
}

/** Home's search bar leaves a mark and switches to this tab. */
async function openSearchIfAsked(openSearch: () => void) {
  if ((await storage.get(OPEN_SEARCH_SCREEN_FOR_MAKE)) !== '1') return;
  openSearch();
  await storage.set(OPEN_SEARCH_SCREEN_FOR_MAKE, '0');
}

/** What happens when the buyer comes to Browse, apart from loading. `ratingRef` is for the rating popup. */
export function useArrival(openSearch: () => void) {
  const ratingRef = useRef<RateAppDialogHandle>(null);

  useEffect(() => {
    retirePersonalizedCard().catch(logFailure);
  }, []);

  useFocusEffect(
    useCallback(() => {
      openSearchIfAsked(openSearch).catch(logFailure);
      storage.remove(AppConstants.isFavouriteRefresh).catch(logFailure);
      ratingRef.current?.openIfAdViewClauseMeet();
    }, [openSearch]),
  );

  const onFavoriteIconClick = useCallback((isFavorite: boolean) => {
    if (isFavorite) ratingRef.current?.openIfFavoriteClauseMeet();
  }, []);

  return { ratingRef, onFavoriteIconClick };
}
