import { calculatePercentage } from '@/helpers/numbers';

export type Size = { width: number; height: number };

const LOW_LOGO = 50;

/** A square logo is drawn narrow and a low one wide, so that all weigh about the same. */
export function calculateHeightWidth(pixels: Size, screenWidth: number): Size {
  const oblongShare = pixels.height < LOW_LOGO ? 40 : 20;
  const width = calculatePercentage(screenWidth, pixels.width === pixels.height ? 15 : oblongShare);
  return { width, height: width / (pixels.width / pixels.height) };
}
