import { StyleSheet } from 'react-native';
import { AppTheme } from '@/constants/app-theme';

const { colors, styleConstants, tempConstant, typography } = AppTheme;

export const CARD_PADDING = 16;

export const badgeStyles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  column: { gap: 22, padding: styleConstants.universal_margin, paddingTop: 22 },
  points: { gap: 12 },
  card: {
    padding: CARD_PADDING,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
  },
  buttons: { gap: 10 },
  /** For a `QZButton` in a column. */
  button: { alignSelf: 'stretch' },
  sentence: { fontSize: typography.md, lineHeight: 22 },
  warning: { color: tempConstant.red },
});
