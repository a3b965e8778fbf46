import { onScreenLog, storedUser } from '@/analytics/holders';
import { recentSearchListener } from '@/search/recent-search';
import { addLog, setRecentSearches } from '@/store/action-creators';
import { AuthenticationManager } from '@/store/authentication-manager';
import { StateStore } from '@/store/state-store';

/** Fills the holders through which lower rooms reach upper ones. */
export function wire() {
  storedUser.fill(() => AuthenticationManager.sharedInstance.user);
  onScreenLog.fill((entry) => StateStore.dispatch(addLog(entry)));
  recentSearchListener.fill((search) => StateStore.dispatch(setRecentSearches(search)));
}
