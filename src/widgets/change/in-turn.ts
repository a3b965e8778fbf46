import type { Id } from '@/network/wire';

/** A car's prices. While it is under creation, its specification and body type travel with them. */
export const pricesOf = (carId: Id | undefined = '') => `prices ${carId}`;

/** Of each thing that is being set: whether all its requests under way succeed. */
const turns = new Map<string, Promise<boolean>>();

/**
 * Requests that set the same thing go out one after the other, so that the last one stands. `send` puts its request
 * together when its turn comes.
 */
export async function inTurn<Result>(thing: string, send: () => Promise<Result>) {
  const earlier = turns.get(thing);
  const request = earlier ? earlier.then(send) : send();
  const turn = request.then(
    () => earlier ?? true,
    () => false,
  );
  turns.set(thing, turn);
  try {
    return await request;
  } finally {
    if (turns.get(thing) === turn) turns.delete(thing);
  }
}

/** For what builds on a thing: waits until nothing sets it any more, and tells whether all of that has succeeded. */
export const isSet = async (thing: string) => turns.get(thing) ?? true;
