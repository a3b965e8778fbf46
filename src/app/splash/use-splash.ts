/*
 * Holds the splash state and starts everything that changes it. On mount it loads the app's
 * script, runs startUp and starts the timer for the least time, all at once. Each reports through
 * tell.
 */
import { useEffect, useState } from 'react';
import { logErrorOnBugsnag } from '@/helpers/debug-helpers';
import { attribution } from '@/platform/services/events/attribution';
import { INITIAL_STATE, SPLASH_MS, type SplashState } from './rules';
import { startUp } from './start-up';

export function useSplash() {
  const [state, setState] = useState(INITIAL_STATE);

  useEffect(() => {
    // Merges into the latest state rather than a captured one, so that independent reports do not
    // erase each other.
    const tell = (news: Partial<SplashState>) => setState((before) => ({ ...before, ...news }));
    // In the browser this is the one piece of script that holds every screen.
    const fetched = import('../app').catch((error) => {
      logErrorOnBugsnag("The app's script did not load", 'MANUALLY_ERROR_LOGGED', { error });
      tell({ failure: 'network' });
    });

    Promise.all([fetched, startUp(tell)])
      .then(([app]) => {
        // The script's own failure was caught above and arrives as undefined, hence the optional
        // calls. Preparation comes before App is told, because App can appear right after.
        app?.prepareFirstScreen();
        tell({ App: app?.App });
      })
      .catch((error) => {
        logErrorOnBugsnag('Start-up failed', 'MANUALLY_ERROR_LOGGED', { error });
        tell({ failure: 'backend' });
      });
    const timer = setTimeout(() => tell({ isShownLongEnough: true }), SPLASH_MS);
    return () => {
      clearTimeout(timer);
      attribution.stop();
    };
  }, []);

  return { state, endTrackingIntro: () => setState((before) => ({ ...before, next: 'app' })) };
}
