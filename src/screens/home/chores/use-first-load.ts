/*
 * Starts Home's loading work when the screen mounts: favourites, recent and recommended cars, seen
 * cars, the makes and models, a stored language mark and the bundle sync. The steps run side by
 * side, and a rejected one is logged.
 */
import { useEffect } from 'react';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { storage } from '@/platform/device/storage';
import { CodePushManager } from '@/prompts/app-update/code-push-manager';
import { algoliaRequestOriginMapper } from '@/search/request-labels';
import {
  fetchAllMakeModel,
  fetchFavouritesData,
  fetchRecentCars,
  fetchRecommended,
  initializeSeenCars,
} from '@/store/action-creators';
import { useAppDispatch } from '@/store/hooks';

const logFailure = (error: unknown) => logData('Home', error);

async function forgetLanguageChange() {
  const { LANGUAGE_CHANGED } = AppConstants;
  // Writes only when the mark is set, so an ordinary start costs one read.
  if ((await storage.get(LANGUAGE_CHANGED)) === 'true') await storage.set(LANGUAGE_CHANGED, 'false');
}

async function syncBundleAndReport() {
  // The catch stands before the event, so a failed sync still lets the view be reported, though
  // after the sync has settled.
  await CodePushManager.sharedInstance.startCodePushHook().catch(logFailure);
  MoEngageManager.sharedInstance.trackEvent(MoEngageEventNames.MoE_HOME_SCREEN_VIEWED);
}

/** Once in a run. No step waits for another, so a slow or failing one costs only its own section. */
export function useFirstLoad() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const steps = [
      dispatch(fetchFavouritesData()),
      dispatch(fetchRecentCars()),
      dispatch(fetchRecommended()),
      dispatch(initializeSeenCars()),
      dispatch(fetchAllMakeModel(algoliaRequestOriginMapper.HOME)),
      forgetLanguageChange(),
      syncBundleAndReport(),
    ];
    // The steps are already running when this loop attaches a handler to each.
    for (const step of steps) step.catch(logFailure);
  }, [dispatch]);
}
