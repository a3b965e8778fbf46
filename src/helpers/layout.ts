import { isRTL } from '@/config/language';
import { ScreenDimensions } from '@/constants/dimensions';
import { calculatePercentage } from './numbers';
import { isAndroid } from './system';

const BANNER_RATIO = 2.7;
const SMALL_SCREEN_WIDTH = 375;
const NARROW_SCREEN = 370;
const NARROW_PLACEHOLDER_LENGTH = 18;

/** The size of a banner that takes this share of the screen's width. */
export function calculateWidthHeight(percent: number) {
  const width = calculatePercentage(ScreenDimensions.getScreenWidth(), percent);
  return { width, height: width / BANNER_RATIO };
}

/** The size of a picture scaled to the screen's width. */
export function calculateHeightWidth(imageWidth: number, imageHeight: number) {
  const width = calculatePercentage(ScreenDimensions.getScreenWidth(), 100);
  return { width, height: width / (imageWidth / imageHeight) };
}

/** An estimate, for a sheet that must know its height before it is drawn. */
export function calculateTotalNumberOfLines(text: string) {
  return Math.floor(text.length / charactersPerLine()) + 1;
}

function charactersPerLine() {
  const isSmall = ScreenDimensions.getScreenWidth() <= SMALL_SCREEN_WIDTH;
  if (isRTL()) return isSmall && isAndroid() ? 50 : 55;
  return isSmall || isAndroid() ? 50 : 60;
}

/** The placeholder of a search bar. */
export function fitPlaceholder(placeholder: string, screenWidth: number) {
  const isCut = isAndroid() && !isRTL() && screenWidth < NARROW_SCREEN;
  return isCut ? `${placeholder.slice(0, NARROW_PLACEHOLDER_LENGTH)}...` : placeholder;
}
