import { AppTheme } from '@/constants/app-theme';
import { getFontFamily } from '@/helpers/fonts';
import { system } from '@/platform/device/system';

const { fonts, styleConstants } = AppTheme;

/** Read while drawing: a style sheet is made before the stored language is applied. */
export const faces = {
  get regular() {
    return { fontFamily: getFontFamily(fonts.font_family) };
  },
  get medium() {
    return { fontFamily: getFontFamily(fonts.font_family_medium) };
  },
  get bold() {
    return { fontFamily: getFontFamily(fonts.font_family_bold) };
  },
};

/** Android sets our faces low in their line, and texts are nudged up there. The browser needs no nudge. */
export const setsTextLow = () => system.os === 'android' && !system.isBrowser;

export const fontPadding = () => (setsTextLow() ? styleConstants.font_padding : 0);
