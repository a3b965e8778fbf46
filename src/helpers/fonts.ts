import type { TextStyle } from 'react-native';
import { isRTL } from '@/config/language';
import { AppTheme } from '@/constants/app-theme';
import { isAndroid } from './system';

const { fonts, fontsArabic } = AppTheme;

// In this order: "SemiBold" also holds "Bold".
const ARABIC_FAMILY_BY_WORD = [
  ['SemiBold', fontsArabic.font_family_semi_bold],
  ['Bold', fontsArabic.font_family_bold],
  ['Light', fontsArabic.font_family_light],
  ['Medium', fontsArabic.font_family_medium],
] as const;

const FAMILY_BY_WEIGHT = new Map<TextStyle['fontWeight'], string>([
  ['100', fonts.font_family_light],
  ['200', fonts.font_family_light],
  ['500', fonts.font_family_semi_bold],
  ['600', fonts.font_family_bold],
  ['700', fonts.font_family_bold],
  ['bold', fonts.font_family_bold],
]);

/** Takes a Latin family and gives the one of that weight for the app language. */
export function getFontFamily(family = ''): string {
  if (!isRTL()) return family;
  return ARABIC_FAMILY_BY_WORD.find(([word]) => family.includes(word))?.[1] ?? fontsArabic.font_family;
}

export function getFontFamilyBasedOn(weight: TextStyle['fontWeight']) {
  return getFontFamily(FAMILY_BY_WEIGHT.get(weight) ?? fonts.font_family);
}

/** Android finds no weights within a family of ours: there each weight is a family. */
export function setFontFamilyStyles(style: TextStyle = {}): TextStyle {
  const { fontWeight, ...rest } = style;
  return isAndroid() && fontWeight ? { ...rest, fontFamily: getFontFamilyBasedOn(fontWeight) } : { ...style };
}
