import { I18nManager } from 'react-native';
import { keyValue, readNow } from './key-value';

export type LayoutDirection = {
  /** The direction that this run started with. */
  readonly isRTL: boolean;
  /** Takes effect at the next start. */
  forceRTL(isRTL: boolean): void;
  /** For the view around the app. */
  readonly rootProps: object;
};

const KEY = 'layoutDirection';
const isRTL = readNow(KEY) === 'rtl';
const rootProps = isRTL ? { dir: 'rtl', lang: 'ar' } : { dir: 'ltr', lang: 'en' };

if (typeof document !== 'undefined') Object.assign(document.documentElement, rootProps);
// Libraries ask here, where the browser's side of React Native has no answer.
Object.assign(I18nManager, { isRTL });

export const layoutDirection: LayoutDirection = {
  isRTL,
  rootProps,
  forceRTL: (next) => void keyValue.write(KEY, next ? 'rtl' : 'ltr').catch(() => {}),
};
