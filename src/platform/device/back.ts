import { userActs } from './user-acts';

/** Answers true when it has dealt with the press. */
type BackListener = () => boolean;

export type Back = {
  /** The newest listener is asked first. Returns the way to stop listening. */
  onPress(listener: BackListener): () => void;
  /** Says how to leave the screen on top, and how often that can be done before Back would leave the app. */
  setFallback(goBack: () => void, times: number): void;
  /** A framed page has added to the history: the next Back is to be the app's all the same. */
  reclaim(): void;
  /** The framed page is gone, and needs what it has added no more. */
  release(): void;
};

// On a wide screen the history is that of the page around the app, which a reload keeps.
const page = typeof history === 'undefined' ? undefined : window.frameElement ? window.parent : window;
const readDepth = (): number => page?.history.state?.depth ?? 0;

const listeners: BackListener[] = [];
let fallback = () => {};
let openScreens = 0;
let lastCount = 0;
let depth = readDepth();
// A step back of our own is under way, which is no press.
let isReturning = false;
// The step below this entry is a framed page's.
let isOverFrame = false;
// To go back past what a framed page has added would take that page back as well.
let heldDepth = 0;

function pushEntry() {
  isOverFrame = false;
  page?.history.pushState({ depth }, '');
}

// Each thing to go back from has a history entry of ours, added when it opens: Safari's Back skips those that are added
// long after the last touch.
function syncHistory() {
  if (!page || isReturning) return;
  const count = openScreens + listeners.length;
  const opened = Math.max(count - lastCount, 0);
  lastCount = count;
  // What Back did not close has lost its entry. The last one is taken again, or the next Back would leave the app:
  // browsers skip one that is added without a touch.
  if (depth === 0 && opened === 0 && count > 0) return page.history.forward();
  const wanted = Math.min(count, depth + opened);
  while (depth < wanted) {
    depth += 1;
    pushEntry();
  }
  if (depth > Math.max(wanted, heldDepth)) dropEntry(page);
  // The framed page is still open, and would take the next Back for itself.
  else if (isOverFrame && heldDepth > 0) pushEntry();
}

function dropEntry({ navigation, history }: Window) {
  isReturning = true;
  // Safari's history, unlike the window's navigation, also stops where a framed page has added to it, and tells nobody.
  if (navigation) navigation.back();
  else history.go(isOverFrame ? -2 : -1);
}

function onPopState() {
  const before = depth;
  depth = readDepth();
  isOverFrame = depth === before;
  const isPress = !isReturning && depth <= before;
  isReturning = false;
  if (isPress) press(Math.max(before - depth, 1));
  syncSoon();
}

/** A long press on Back, or several at once, may leave several entries. */
function press(times: number) {
  userActs.note();
  if (listeners.toReversed().some((listener) => listener())) return;
  for (let time = 0; time < times; time++) fallback();
}

// Waits for the screens to settle, so that one closing and another opening cancel out.
const syncSoon = () => setTimeout(syncHistory);

page?.addEventListener('popstate', onPopState);
syncSoon();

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
  setFallback(goBack, times) {
    fallback = goBack;
    openScreens = times;
    syncSoon();
  },
  reclaim() {
    if (depth === 0 || isReturning) return;
    heldDepth = depth;
    pushEntry();
  },
  release() {
    heldDepth = 0;
    syncSoon();
  },
};
