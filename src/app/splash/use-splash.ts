import { useEffect, useState } from 'react';
import { logErrorOnBugsnag } from '@/helpers/debug-helpers';
import { attribution } from '@/platform/services/attribution';
import { preloadOfflinePictures } from './offline-pictures';
import { INITIAL_STATE, type SplashState } from './rules';
import { startUp } from './start-up';

const LEAST_DISPLAY_MS = 2000;

export function useSplash() {
  const [state, setState] = useState(INITIAL_STATE);

  useEffect(() => {
    const tell = (news: Partial<SplashState>) => setState((before) => ({ ...before, ...news }));
    startUp(tell).then(preloadOfflinePictures, (error) => {
      logErrorOnBugsnag('Start-up failed', 'MANUALLY_ERROR_LOGGED', { error });
      tell({ failure: 'backend' });
    });
    const timer = setTimeout(() => tell({ isShownLongEnough: true }), LEAST_DISPLAY_MS);
    return () => {
      clearTimeout(timer);
      attribution.stop();
    };
  }, []);

  return { state, endTrackingIntro: () => setState((before) => ({ ...before, next: 'app' })) };
}
