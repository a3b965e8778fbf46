import { Dimensions } from 'react-native';
import { system } from '@/platform/device/system';

export type Size = { width: number; height: number };

export const LayoutConstants = {
  LISTING_CELL_BASIC_HEIGHT: 75,
  MORE_CELL_HEIGHT: 55,
} as const;

const isIOS = () => system.os === 'ios';

// In a browser the "screen" is the whole monitor, of which the app has only its window.
const getScreen = () => Dimensions.get(system.isBrowser ? 'window' : 'screen');

function getDimentions(): Size {
  const { height, width } = Dimensions.get('window');
  return { height, width };
}

/** Either side is enough to recognise a phone. */
const hasSide = (height: number, width: number) => (size: Size) =>
  size.height === height || size.width === width;

const isIPhone14Size = hasSide(844, 390);
const isIPhone14PlusSize = hasSide(926, 428);
const isIPhone14ProSize = hasSide(852, 393);
const isIPhone14ProMaxSize = hasSide(932, 430);
const isIPhoneXSize = hasSide(812, 812);
const isIPhoneXrSize = hasSide(896, 896);
const isIPhone12Pro = hasSide(844, 844);
const _isIPhone12ProMax = hasSide(926, 428);

function isIPhoneOf(...sizes: ((size: Size) => boolean)[]) {
  return isIOS() && sizes.some((matches) => matches(getDimentions()));
}

export const ScreenDimensions = {
  getScreenWidth: () => getScreen().width,
  getScreenHeight: () => getScreen().height,
  getDimentions,
  getHeaderHeight: () => (isIOS() ? 44 : 56),
  /** A photo half the screen wide at 4:3, and the texts under it. */
  getMainListingHeight: () => (getScreen().width / 2) * 0.75 + LayoutConstants.LISTING_CELL_BASIC_HEIGHT,

  isIphoneX: () =>
    isIPhoneOf(isIPhone14Size, isIPhone14PlusSize, isIPhoneXSize, isIPhoneXrSize, isIPhone12Pro),
  isIPhone14Pro: () => isIPhoneOf(isIPhone14ProSize, isIPhone14ProMaxSize),
  isIphone12ProMax: () => isIPhoneOf(_isIPhone12ProMax),

  isIPhone14Size,
  isIPhone14PlusSize,
  isIPhone14ProSize,
  isIPhone14ProMaxSize,
  isIPhoneXSize,
  isIPhoneXrSize,
  isIPhone12Pro,
  _isIPhone12ProMax,
};
