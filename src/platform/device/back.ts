import { userActs } from './user-acts';

/** Answers true when it has dealt with the press. */
type BackListener = () => boolean;

export type Back = {
  /** The newest listener is asked first. Returns the way to stop listening. */
  onPress(listener: BackListener): () => void;
  /** Says how to leave the screen on top; undefined when Back would leave the app. */
  setFallback(goBack: (() => void) | undefined): void;
  /** A framed page has added to the history: the next Back is to be the app's all the same. */
  reclaim(): void;
};

const isOnEntry = () => globalThis.history?.state?.isInsideApp === true;

const listeners: BackListener[] = [];
let fallback: (() => void) | undefined;
// A reload leaves the page on the entry that the run before it added.
let hasEntry = isOnEntry();
let isDroppingEntry = false;

const pushEntry = () => history.pushState({ isInsideApp: true }, '');

// One history entry of ours stands for "there is something to go back from".
function syncHistory() {
  const isNeeded = fallback !== undefined || listeners.length > 0;
  if (typeof history === 'undefined' || isDroppingEntry || isNeeded === hasEntry) return;
  hasEntry = isNeeded;
  if (isNeeded) {
    pushEntry();
  } else {
    isDroppingEntry = true;
    // Unlike the history, the window's navigation skips the entries of framed pages.
    (window.navigation ?? history).back();
  }
}

function onPopState() {
  const isPress = hasEntry && !isDroppingEntry;
  hasEntry = isOnEntry();
  isDroppingEntry = false;
  if (isPress) userActs.note();
  if (isPress && hasEntry) pushEntry();
  if (isPress && !listeners.toReversed().some((listener) => listener())) fallback?.();
  syncSoon();
}

// Waits for the screens to settle, so that one closing and another opening cancel out.
const syncSoon = () => setTimeout(syncHistory);

if (typeof history !== 'undefined') {
  window.addEventListener('popstate', onPopState);
  syncSoon();
}

export const back: Back = {
  onPress(listener) {
    listeners.push(listener);
    syncSoon();
    return () => {
      const position = listeners.indexOf(listener);
      if (position >= 0) listeners.splice(position, 1);
      syncSoon();
    };
  },
  setFallback(goBack) {
    fallback = goBack;
    syncSoon();
  },
  reclaim() {
    if (hasEntry && !isDroppingEntry) pushEntry();
  },
};
