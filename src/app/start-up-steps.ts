/*
 * Lists the work that follows the splash as named steps, in a form runStartUpSteps can go through
 * from top to bottom. An awaited step is a gate: the steps below 'stored user', for example, start
 * only once getUserInfo has settled, whether it succeeded or failed. A step without the flag is
 * merely started, so later steps must not count on its result. Moving an entry or dropping its
 * flag therefore changes what the following ones can rely on. The name is what identifies a step
 * in a failure report.
 */
import {
  initializeAdAlertTimeInterval,
  initializeMobileAds,
  initMoEngageSDK,
  registerAppOpenTracking,
} from '@/analytics/start-up';
import { requestCloseOfOverlays } from '@/components/dialogs/overlay';
import { appScreens } from '@/constants/app-screens';
import { DeepLinkManager } from '@/links/deep-link-manager';
import { configureNotification, NotificationManager } from '@/notifications/notification-manager';
import { lockToPortrait } from '@/platform/device/orientation';
import { incomingLinks } from '@/platform/device/other-apps/incoming-links';
import { tellOfExpiredSession } from '@/prompts/expired-session/expired-session';
import { AlgoliaManager } from '@/search/algolia-manager';
import { checkForNewNotifications, fetchAlerts, fetchAllMakeModel } from '@/store/action-creators';
import {
  checkAdTypeBannerVisible,
  loadFavoritesAndSeenCars,
  setEligibleValues,
  setPortalTypeIfNotSet,
} from '@/store/restore';
import { StateStore } from '@/store/state-store';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { BadgesManager } from '@/widgets/tier-sheet/badges-manager';
import { startAutomaticAlertTimer } from './automatic-alert';
import type { StartUpStep } from './run-start-up-steps';
import { recordRoute } from './user-journey';

/** What happens once the splash is over, in this order. */
export const startUpSteps: StartUpStep[] = [
  { name: 'app-open tracking', run: registerAppOpenTracking },
  { name: 'listing-type banner', run: checkAdTypeBannerVisible, isAwaited: true },
  { name: 'portrait lock', run: lockToPortrait },
  { name: 'stored user', run: () => AuthenticationManager.sharedInstance.getUserInfo(), isAwaited: true },
  { name: 'refused session', run: tellOfExpiredSession },
  { name: 'favourites and seen cars', run: loadFavoritesAndSeenCars },
  {
    name: 'newest model year',
    // Methods of a shared instance are wrapped in arrow functions because the runner takes run out
    // of its step and calls it bare, which would lose this. It also puts off the lookup of the
    // instance until the step's turn. The arrow has to return the call's result: without it, an
    // awaited step would count as done at once and its rejection would go unreported.
    run: () => AlgoliaManager.sharedInstance.updateYearFromConfig(),
    isAwaited: true,
  },
  { name: 'push set-up', run: configureNotification, isAwaited: true },
  { name: 'push taps', run: () => NotificationManager.sharedInstance.initNotificationsListener() },
  { name: 'saved searches', run: () => StateStore.dispatch(fetchAlerts(true)), isAwaited: true },
  { name: 'dialogs give way to links', run: () => incomingLinks.onURL(requestCloseOfOverlays) },
  { name: 'links', run: () => DeepLinkManager.sharedInstance.initDeepLinkListeners(), isAwaited: true },
  { name: 'portal type', run: setPortalTypeIfNotSet },
  { name: 'finance eligibility', run: setEligibleValues, isAwaited: true },
  { name: 'makes and models', run: () => StateStore.dispatch(fetchAllMakeModel()) },
  { name: 'automatic alert', run: startAutomaticAlertTimer },
  { name: 'engagement platform', run: initMoEngageSDK },
  { name: 'unread notifications', run: () => StateStore.dispatch(checkForNewNotifications()) },
  { name: 'ads', run: initializeMobileAds },
  { name: 'ad-failure reporter', run: initializeAdAlertTimeInterval },
  { name: 'user journey', run: () => recordRoute({ key: 'app-start', name: appScreens.home_screen }) },
  { name: 'tier sheets', run: () => BadgesManager.sharedInstance.calculateBadgesSheetsDimensions() },
];
