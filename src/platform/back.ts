/** Answers true when it has dealt with the press. */
type BackListener = () => boolean;

export type Back = {
  /** The newest listener is asked first. Returns the way to stop listening. */
  onPress(listener: BackListener): () => void;
  /** Says how to leave the screen on top; undefined when Back would leave the app. */
  setFallback(goBack: (() => void) | undefined): void;
};

const listeners: BackListener[] = [];
let fallback: (() => void) | undefined;
let hasEntry = false;
let isDroppingEntry = false;

// One history entry of ours stands for "there is something to go back from".
function syncHistory() {
  const isNeeded = fallback !== undefined || listeners.length > 0;
  if (typeof history === 'undefined' || isDroppingEntry || isNeeded === hasEntry) return;
  hasEntry = isNeeded;
  window.addEventListener('popstate', onPopState);
  if (isNeeded) {
    history.pushState({ isInsideApp: true }, '');
  } else {
    isDroppingEntry = true;
    history.back();
  }
}

function onPopState() {
  const isPress = hasEntry && !isDroppingEntry;
  hasEntry = history.state?.isInsideApp === true;
  isDroppingEntry = false;
  if (isPress && !listeners.toReversed().some((listener) => listener())) fallback?.();
  syncSoon();
}

// Waits for the screens to settle, so that one closing and another opening cancel out.
const syncSoon = () => setTimeout(syncHistory);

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
};
