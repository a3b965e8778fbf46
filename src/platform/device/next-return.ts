import { connectivity } from './connectivity';

type Load = () => unknown;

const due = new Set<Load>();
const emptyOnce = new WeakSet<Load>();

/** For a reply that should hold something. It may have been a slip, so it is asked for once more. */
export class EmptyReply extends Error {
  override name = 'EmptyReply';
}

/** The server has said that there is nothing, or nothing for this user. It would say so again. */
function isAnswered(failure: unknown) {
  const { response, error } = Object(failure);
  return [401, 404].includes((response ?? error?.response)?.status);
}

/** Runs once the user comes to a screen or to the app again, and has a connection. */
export function atNextReturn(run: Load) {
  due.add(run);
}

/**
 * For what its screen can do without: after a failure it is asked for again at each return, until it is there or has
 * been answered for good. Never fails, but gives the failure of this first attempt.
 */
export async function loadUntilThere(load: Load): Promise<unknown> {
  try {
    await load();
  } catch (failure) {
    const isLast = failure instanceof EmptyReply ? emptyOnce.has(load) : isAnswered(failure);
    if (failure instanceof EmptyReply) emptyOnce.add(load);
    if (!isLast) atNextReturn(load);
    return failure;
  }
}

/** Nobody has asked for this, so without a connection it must not bring the alert about it. */
export async function noteReturn() {
  if (due.size === 0 || !(await connectivity.isConnected())) return;
  const loads = [...due];
  due.clear();
  for (const load of loads) void loadUntilThere(load);
}
