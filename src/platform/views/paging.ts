import type { NativeScrollEvent, ScrollViewProps, ViewStyle } from 'react-native';
import { layoutDirection } from '../device/layout-direction';

const DRAG_DISTANCE = 6;
const TURNING_DISTANCE = 40;
const SNAPPING = 'x mandatory';

// React Native's types know neither the browser's snapping nor its pointer events.

/** For a horizontal `ScrollView` that turns one page a swipe. A mouse can drag it as a finger would. */
export const pagerProps = {
  style: { scrollSnapType: SNAPPING, userSelect: 'none' },
  onPointerDown: dragWithMouse,
} as unknown as ScrollViewProps;

/** What `scrollTo` takes for a place `distance` from the start of a strip that is `overflow` wider than its frame. */
export const offsetFromStart = (distance: number, _overflow: number) =>
  layoutDirection.isRTL ? -distance : distance;

/** For each of its pages. */
export const pageStyle = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;

/** From right to left the browser counts offsets below zero. */
export function getPageInView({ contentOffset, layoutMeasurement }: NativeScrollEvent) {
  return Math.round(Math.abs(contentOffset.x) / layoutMeasurement.width);
}

/** The page under a mouse travels with it, so the browser would take the drag's end for a click on that page. */
function swallowClick() {
  const swallow = (click: Event) => click.stopPropagation();
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}

function dragWithMouse(down: PointerEvent) {
  if (down.pointerType !== 'mouse' || down.button !== 0) return;
  const pager = down.currentTarget as HTMLElement;
  const startedAt = pager.scrollLeft;
  const dragging = new AbortController();
  const { signal } = dragging;
  let isDrag = false;

  const follow = (move: PointerEvent) => {
    isDrag ||= Math.abs(down.clientX - move.clientX) > DRAG_DISTANCE;
    if (!isDrag) return;
    pager.style.scrollSnapType = 'none';
    pager.scrollLeft = startedAt + down.clientX - move.clientX;
  };
  const settle = (up: PointerEvent) => {
    dragging.abort();
    if (!isDrag) return;
    swallowClick();
    const dragged = down.clientX - up.clientX;
    const turn = Math.abs(dragged) > TURNING_DISTANCE ? Math.sign(dragged) : 0;
    const page = Math.round(startedAt / pager.clientWidth) + turn;
    // Not `scrollTo`: the scroll view has put its own in that place.
    pager.scroll({ left: page * pager.clientWidth, behavior: 'smooth' });
  };

  window.addEventListener('pointermove', follow, { signal });
  window.addEventListener('pointerup', settle, { signal });
  // Snapping comes back with the next touch or wheel; at once, it would cut the glide short.
  for (const name of ['touchstart', 'wheel']) {
    pager.addEventListener(name, () => pager.style.setProperty('scroll-snap-type', SNAPPING), {
      once: true,
      passive: true,
    });
  }
}
