import { lockToPortrait } from '@/platform/orientation';

export type StartUpStep = {
  name: string;
  run(): unknown;
  /** The next step waits for this one. */
  isAwaited?: boolean;
};

/** What happens once the splash is over, in this order. */
export const startUpSteps: StartUpStep[] = [{ name: 'portrait lock', run: lockToPortrait }];
