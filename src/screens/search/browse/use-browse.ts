import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';
import { appScreens } from '@/constants/app-screens';
import { useTimer } from '@/helpers/use-timeout';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenProps } from '@/navigation/route-params';
import { AlgoliaManager } from '@/search/algolia-manager';
import { algoliaRequestOriginMapper } from '@/search/request-labels';
import {
  clearAllFilters,
  fetchAllMakeModel,
  popToRootScreen,
  reloadOnDeeplink,
  setReloadListingsFlag,
  updateSavedState,
} from '@/store/action-creators';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { toggleSearchBadge } from './header/toggle-badge';
import { FIRST_LOAD } from './rules';
import { useListings } from './use-listings';

type Signal = 'shouldReload' | 'isSortingChanged' | 'isFiltersChanged' | 'isPoped' | 'isDeeplinked';

/** Leaves the caller of a reset time to set a search of its own. */
const RESET_DELAY_MS = 200;

/** Browse keeps no filters: other screens change the search, then ask for a reload in one of these ways. */
export function useBrowse({ navigation, route }: ScreenProps<'browse'>) {
  const dispatch = useAppDispatch();
  const { listings, isOffline, clear, loadFromStart, loadMore } = useListings();
  const resetTimer = useTimer();

  const reloadListings = useCallback(() => {
    resetTimer.cancel();
    dispatch(updateSavedState());
    loadFromStart();
  }, [dispatch, loadFromStart, resetTimer]);

  /** Starts over without any filter or sort. */
  const onReload = useCallback(() => {
    dispatch(clearAllFilters());
    AlgoliaManager.sharedInstance.clearSortOrder();
    AlgoliaManager.sharedInstance.clearFilters();
    clear();
    resetTimer.start(reloadListings, RESET_DELAY_MS);
  }, [dispatch, clear, reloadListings, resetTimer]);

  const onSearchBarFocus = useCallback(() => {
    function onSearchTextSelected() {
      Keyboard.dismiss();
      reloadListings();
    }
    NavigationService.navigate(appScreens.search, { onSearchTextSelected });
  }, [reloadListings]);

  function handleBadgesToggle(badge: string) {
    toggleSearchBadge(badge);
    reloadListings();
  }

  const isRefreshAsked = Boolean(route.params?.REFRESH_FILTERS);

  // Opened with a refresh, the screen leaves the first load to that.
  const loadAtFirst = useEffectEvent(() => {
    dispatch(fetchAllMakeModel(algoliaRequestOriginMapper.LISTING));
    if (!isRefreshAsked) reloadListings();
  });
  useEffect(() => loadAtFirst(), []);

  useFocusEffect(
    useCallback(() => {
      if (!isRefreshAsked) return;
      navigation.setParams({ REFRESH_FILTERS: 0 });
      reloadListings();
    }, [isRefreshAsked, navigation, reloadListings]),
  );

  useSignal('shouldReload', reloadListings, () => dispatch(setReloadListingsFlag(false)));
  useSignal('isSortingChanged', reloadListings);
  useSignal('isFiltersChanged', reloadListings);
  useSignal('isPoped', navigation.popToTop, () => dispatch(popToRootScreen(false)));
  useSignal('isDeeplinked', reloadListings, () =>
    dispatch(reloadOnDeeplink(false, AlgoliaManager.sharedInstance.getSearchText())),
  );

  return {
    // The cars of the search before never show again, not even until the screen has the focus.
    listings: isRefreshAsked ? FIRST_LOAD : listings,
    isOffline,
    onRefine: loadMore,
    onReload,
    reloadListings,
    onSearchBarFocus,
    handleBadgesToggle,
  };
}

/** Reacts when a signal of the store rises. One that was up before the screen came is only lowered. */
function useSignal(name: Signal, onRaised: () => void, lower?: () => void) {
  const isUp = useAppSelector((state) => state.explore[name]);
  const wasUp = useRef(isUp);

  const react = useEffectEvent(() => {
    if (!wasUp.current) onRaised();
    lower?.();
  });
  useEffect(() => {
    if (isUp) react();
    wasUp.current = isUp;
  }, [isUp]);
}
