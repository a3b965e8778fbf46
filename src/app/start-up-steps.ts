import { appScreens } from '@/constants/app-screens';
import { lockToPortrait } from '@/platform/orientation';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { StartUpStep } from './run-start-up-steps';
import { recordRoute } from './user-journey';

/** What happens once the splash is over, in this order. */
export const startUpSteps: StartUpStep[] = [
  { name: 'portrait lock', run: lockToPortrait },
  {
    name: 'newest model year',
    run: () => AlgoliaManager.sharedInstance.updateYearFromConfig(),
    isAwaited: true,
  },
  { name: 'user journey', run: () => recordRoute({ key: 'app-start', name: appScreens.home_screen }) },
];
