import { AppTheme } from '@/constants/app-theme';
import { getFontFamily } from '@/helpers/fonts';
import { isAndroid } from '@/helpers/system';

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

export const fontPadding = () => ({ paddingBottom: isAndroid() ? styleConstants.font_padding : 0 });
