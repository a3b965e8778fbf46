import { connectivity } from './connectivity';

type Load = () => unknown;

const missing = new Set<Load>();

/** For what has failed to load: it is asked for again whenever the user comes to a screen or to the app, until it is there. */
export function retryAtReturns(load: Load) {
  missing.add(load);
}

async function tryAgain(load: Load) {
  try {
    await load();
  } catch {
    retryAtReturns(load);
  }
}

/** Nobody has asked for this, so without a connection it must not bring the alert about it. */
export async function noteReturn() {
  if (missing.size === 0 || !(await connectivity.isConnected())) return;
  const due = [...missing];
  missing.clear();
  for (const load of due) void tryAgain(load);
}
