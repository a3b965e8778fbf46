/*
 * Connects modules that must not import each other directly: each holder is filled with a function
 * that calls the store, a manager or a prompt. Nothing is fetched or dispatched while wire runs;
 * that happens when a holder's function is called. Code that goes through a holder therefore
 * depends on wire having run first.
 */
import { helperEvents } from '@/analytics/helper-events';
import { campaignLinkOpener, onScreenLog, storedUser } from '@/analytics/holders';
import { requestCloseOfOverlays } from '@/components/dialogs/overlay';
import { eventLog } from '@/helpers/event-log';
import { areasSource } from '@/helpers/market/cities';
import { DeepLinkManager } from '@/links/deep-link-manager';
import { ApiService } from '@/network/api-service';
import { sessionRefusal } from '@/network/session-refusal';
import { endRefusedSession } from '@/prompts/expired-session/expired-session';
import { incrementFavoritesCount } from '@/prompts/rating/rating-counters';
import { savedListListener } from '@/search/alerts/saved-list';
import { recentSearchListener } from '@/search/recent-search';
import { addLog } from '@/store/actions/logging';
import { setRecentSearches, showSavedSearches } from '@/store/actions/searches';
import { StateStore } from '@/store/state-store';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { favoriteAddedHolder } from '@/widgets/favorite-heart/favorite-heart-holder';

/** Fills the holders through which lower rooms reach upper ones. */
export function wire() {
  // A function instead of the user itself, so that each call reads the current user, also after a
  // sign-in or sign-out.
  storedUser.fill(() => AuthenticationManager.sharedInstance.user);
  sessionRefusal.fill(endRefusedSession);
  onScreenLog.fill((entry) => StateStore.dispatch(addLog(entry)));
  campaignLinkOpener.fill((url) => {
    // Open overlays are asked to close before the navigation starts, so that they do not cover the
    // screen the link leads to.
    requestCloseOfOverlays();
    return DeepLinkManager.sharedInstance.handleNavigation(url);
  });
  eventLog.fill(helperEvents);
  areasSource.fill((...request) => ApiService.sharedInstance.fetchAreasWRTCities(...request));
  savedListListener.fill((list) => StateStore.dispatch(showSavedSearches(list)));
  recentSearchListener.fill((search) => StateStore.dispatch(setRecentSearches(search)));
  favoriteAddedHolder.fill(incrementFavoritesCount);
}
