import { StyleSheet } from 'react-native';
import { AppTheme } from '@/constants/app-theme';

const { colors, styleConstants, tempConstant, typography } = AppTheme;

const CARD_PADDING = 16;
/** From a card's edge to its content. */
export const CARD_INSET = CARD_PADDING + styleConstants.border_width;

export const badgeStyles = StyleSheet.create({
  points: { gap: 12 },
  card: {
    padding: CARD_PADDING,
    borderRadius: 12,
    borderWidth: styleConstants.border_width,
    borderColor: colors.gray_300,
  },
  /** For a `QZButton` in a column. */
  button: { alignSelf: 'stretch' },
  sentence: { fontSize: typography.md, lineHeight: 22 },
  warning: { color: tempConstant.red },
});
