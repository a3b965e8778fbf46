import { SNAPPING } from '../views/paging';

const DRAG_DISTANCE = 8;
const TURNING_DISTANCE = 40;
const SCROLLING_KEYS = /^(Page(Up|Down)|Arrow(Up|Down)|Home|End| )$/;

function scrollerAround(element: Element | null, axis: 'X' | 'Y'): HTMLElement | null {
  if (!element) return null;
  const { scrollWidth, clientWidth, scrollHeight, clientHeight } = element;
  const isTooLarge = axis === 'X' ? scrollWidth > clientWidth : scrollHeight > clientHeight;
  const isScroller = isTooLarge && /auto|scroll/.test(getComputedStyle(element)[`overflow${axis}`]);
  return isScroller ? (element as HTMLElement) : scrollerAround(element.parentElement, axis);
}

/** Whether the mouse has moved since it was last pressed. */
let isDrag = false;

function drag(down: PointerEvent) {
  isDrag = false;
  if (down.pointerType !== 'mouse' || down.button !== 0) return;
  const row = scrollerAround(down.target as Element, 'X');
  const startedAt = row?.scrollLeft ?? 0;
  const pager = row?.style.scrollSnapType ? row : undefined;
  const dragging = new AbortController();
  const { signal } = dragging;

  const follow = (move: PointerEvent) => {
    // A menu may have kept the button's release to itself.
    if (move.buttons === 0) return settle(move);
    const dragged = down.clientX - move.clientX;
    isDrag ||= Math.hypot(dragged, down.clientY - move.clientY) > DRAG_DISTANCE;
    if (!isDrag || !row) return;
    if (pager) pager.style.scrollSnapType = 'none';
    row.scrollLeft = startedAt + dragged;
  };
  const settle = (up: PointerEvent) => {
    dragging.abort();
    if (!isDrag || !pager) return;
    const dragged = down.clientX - up.clientX;
    const turn = Math.abs(dragged) > TURNING_DISTANCE ? Math.sign(dragged) : 0;
    const page = Math.round(startedAt / pager.clientWidth) + turn;
    // Not `scrollTo`: the scroll view has put its own in that place.
    pager.scroll({ left: page * pager.clientWidth, behavior: 'smooth' });

    // Snapping comes back with the next touch, wheel or key; at once, it would cut the glide short.
    const gliding = new AbortController();
    const snapAgain = () => {
      gliding.abort();
      pager.style.scrollSnapType = SNAPPING;
    };
    for (const name of ['touchstart', 'wheel', 'keydown']) {
      window.addEventListener(name, snapAgain, { signal: gliding.signal, passive: true });
    }
  };

  window.addEventListener('pointermove', follow, { signal });
  window.addEventListener('pointerup', settle, { signal });
}

/** The browser takes a drag's end for a click on what lies under it. One without `detail` comes from a key. */
function swallowClick(click: MouseEvent) {
  if (!isDrag || click.detail === 0) return;
  click.stopPropagation();
  click.preventDefault();
}

/** Where the focus is on no page, Chromium scrolls a covered one. */
function aimAtPageInSight(event: KeyboardEvent) {
  const focused = document.activeElement;
  const isOwn = event.defaultPrevented || focused?.matches('input, textarea, select, video');
  if (isOwn || !SCROLLING_KEYS.test(event.key) || scrollerAround(focused, 'Y')) return;
  // Low enough to find an open sheet.
  const inSight = document.elementFromPoint(window.innerWidth / 2, (window.innerHeight * 2) / 3);
  if (inSight instanceof HTMLIFrameElement) return inSight.focus();
  const page = scrollerAround(inSight, 'Y');
  if (!page) return event.preventDefault();
  page.tabIndex = -1;
  page.style.outline = 'none';
  page.focus({ preventScroll: true });
}

/** At a computer the mouse drags sideways what a finger would, and keys scroll the page in sight. */
export function scrollByMouseAndKeys() {
  window.addEventListener('pointerdown', drag, true);
  window.addEventListener('click', swallowClick, true);
  window.addEventListener('keydown', aimAtPageInSight);
}
