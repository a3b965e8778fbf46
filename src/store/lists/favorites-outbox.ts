import { createLatest } from '@/helpers/latest';

const session = createLatest();

let last: Promise<unknown> = Promise.resolve();

/** Tells the backend of changes to the favourites one after the other, so that it too ends at the last one. */
export const favoritesOutbox = {
  /** Fails when the user signs out before the reply is there: it is not the next user's. */
  send<Reply>(request: () => Promise<Reply>): Promise<Reply> {
    const isSameUser = session.join();
    function unlessSignedOut<Value>(value: Value) {
      if (!isSameUser()) throw new Error('The user has signed out');
      return value;
    }
    const reply = last.then(unlessSignedOut).then(request).then(unlessSignedOut);
    last = reply.catch(() => {});
    return reply;
  },

  whenSent: () => last,

  /** At a sign-out. */
  abandon() {
    session.cancel();
    last = Promise.resolve();
  },
};
