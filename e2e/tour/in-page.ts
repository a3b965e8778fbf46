// These run inside the browser, so each stands alone.

/** The texts and names on the screen that is on top, and in the dialogs over it. */
export function readPage() {
  // Everything read below comes from this list, so hidden elements and those in an inert part
  // count nowhere.
  const elements = [...document.body.querySelectorAll<HTMLElement>(':not(script, style, noscript)')].filter(
    (element) => element.checkVisibility({ visibilityProperty: true }) && !element.closest('[inert]'),
  );
  // Takes direct text nodes only; otherwise each parent would repeat the texts of its children.
  const ownText = ({ childNodes }: HTMLElement) =>
    [...childNodes].map((node) => (node.nodeType === Node.TEXT_NODE ? node.textContent : '')).join('');
  const scrollsDown = (element: HTMLElement) => /auto|scroll/.test(getComputedStyle(element).overflowY);
  // In a window 900 high, a scrolling area must be more than 300 high to count.
  const pages = elements.filter((element) => scrollsDown(element) && element.clientHeight > innerHeight / 3);
  // A bar with `aria-valuenow` tells its progress, so it is no spinner.
  const isSpinner = (element: HTMLElement) => element.matches('[role="progressbar"]:not([aria-valuenow])');
  // A spinner that starts below the window's lower edge does not count.
  const isInWindow = (element: HTMLElement) => element.getBoundingClientRect().top < innerHeight;

  return {
    texts: elements.map(ownText).filter((text) => text.trim()),
    names: elements.flatMap((element) =>
      ['aria-label', 'placeholder', 'value'].flatMap((name) => element.getAttribute(name) ?? []),
    ),
    isTooWide: [document.documentElement, ...pages].some((page) => page.scrollWidth > page.clientWidth + 1),
    lengthBelow: Math.max(0, ...pages.map((page) => page.scrollHeight - page.clientHeight)),
    isSpinning: elements.filter(isSpinner).some(isInWindow),
    hasFrame: elements.some((element) => element.matches('iframe')),
    arePicturesLoaded: elements.every(
      (element) => !(element instanceof HTMLImageElement) || element.complete,
    ),
  };
}

export function holdTimer(heldMs: number) {
  // The held timer still starts and gives its id, so it can be cleared, but it runs nothing.
  // Timers set earlier are not touched. A second call wraps the first, so both lengths stay held.
  const start = globalThis.setTimeout;
  Object.assign(globalThis, {
    setTimeout: (run: () => void, ms?: number, ...values: []) =>
      start(ms === heldMs ? () => {} : run, ms, ...values),
  });
}
