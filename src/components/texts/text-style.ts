import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { getFontFamilyBasedOn, setFontFamilyStyles } from '@/helpers/fonts';
import { system } from '@/platform/device/system';
import { settings } from '@/platform/settings';
import { fontPadding } from './faces';

export type TextStyleOptions = {
  addFontPadding?: boolean;
  /** Leaves `fontWeight` as it is instead of turning it into the face of that weight. */
  customFontFamily?: boolean;
};

// Phones mirror "left" and "right" in Arabic by themselves; the browser has to be told.
function mirrored(textAlign: TextStyle['textAlign']): TextStyle['textAlign'] {
  if (!system.isBrowser) return textAlign;
  if (textAlign === 'left') return 'start';
  return textAlign === 'right' ? 'end' : textAlign;
}

export function resolveTextStyle(style: StyleProp<TextStyle>, options: TextStyleOptions = {}): TextStyle {
  const given: TextStyle = StyleSheet.flatten(style) ?? {};
  return {
    ...(options.addFontPadding && { paddingBottom: fontPadding() }),
    // An iPhone keeps the weight too, and finds no other within a face of ours.
    fontFamily: getFontFamilyBasedOn(options.customFontFamily ? undefined : given.fontWeight),
    color: AppTheme.colors.black,
    fontSize: AppTheme.typography.sm,
    includeFontPadding: false,
    ...(!system.isBrowser && {
      // In the browser this would lift a nested text off the line's baseline.
      textAlignVertical: 'center',
      // Android would cut the Arabic letters that reach out of their line. In the browser this undoes `numberOfLines`.
      overflow: 'visible',
    }),
    ...(options.customFontFamily ? given : setFontFamilyStyles(given)),
    // Meant so: with any value of RTL, "false" too, a text begins at the start of its line.
    textAlign: mirrored(given.textAlign ?? (settings.RTL ? 'left' : 'right')),
  };
}
