import { logErrorOnBugsnag } from '@/helpers/debug-helpers';

export type StartUpStep = {
  name: string;
  run(): unknown;
  /** The next step waits for this one. */
  isAwaited?: boolean;
};

/** A step that fails is reported and keeps no other from running. */
export async function runStartUpSteps(steps: StartUpStep[]) {
  for (const step of steps) {
    const done = attempt(step);
    if (step.isAwaited) await done;
  }
}

async function attempt({ name, run }: StartUpStep) {
  try {
    await run();
  } catch (error) {
    logErrorOnBugsnag(`Start-up step failed: ${name}`, 'MANUALLY_ERROR_LOGGED', { error });
  }
}
