import type { Size } from '@/constants/dimensions';

export type Frame = Size & { x: number; y: number };

export const POINTER = 7;
const MARGIN = 8;
/** The pointer keeps clear of the rounded corners. */
const CORNER = 14;

const within = (value: number, least: number, most: number) => Math.max(Math.min(value, most), least);

/** Over the trigger where there is room, else under it; never outside the window. `x` counts from the line's start. */
export function placeBubble(trigger: Frame, bubble: Size, window: Size, topInset = 0) {
  const middle = trigger.x + trigger.width / 2;
  const start = within(middle - bubble.width / 2, MARGIN, window.width - MARGIN - bubble.width);
  const topIfAbove = trigger.y - POINTER - bubble.height;
  const isAbove = topIfAbove >= topInset + MARGIN;
  const top = isAbove ? topIfAbove : trigger.y + trigger.height + POINTER;

  return {
    start,
    top: within(top, MARGIN, window.height - MARGIN - bubble.height),
    isAbove,
    pointerStart: within(middle - start, CORNER, bubble.width - CORNER) - POINTER,
  };
}
