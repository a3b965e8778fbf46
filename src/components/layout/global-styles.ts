import type { TextStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { faces } from '../texts/faces';

const { colors, styleConstants, tempConstant, typography } = AppTheme;

const elevationStyle = { boxShadow: '0 0 2px rgba(0, 0, 0, 0.3)' } as const;
const outlinedCard = {
  borderRadius: 12,
  borderWidth: styleConstants.border_width,
  borderColor: colors.gray_300,
};

/** Copy an entry and add to the copy. Those that depend on the language or the screen are read anew. */
export const GlobalStyles = {
  elevationStyle,
  card: { ...elevationStyle, borderRadius: 8, backgroundColor: colors.white },
  outlinedCard,
  /** Of a text field with several lines, and of what looks like a field. */
  outlinedField: { ...outlinedCard, borderColor: colors.gray_500 },
  outlinedRow: { ...outlinedCard, flexDirection: 'row', alignItems: 'center', gap: 12 },
  newCardShadow: { boxShadow: '0 0.3px 3px rgba(0, 0, 0, 0.1)', backgroundColor: colors.white },
  cardStyle: {
    height: 130,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: styleConstants.universal_padding,
    borderRadius: 10,
    borderWidth: styleConstants.border_width,
    borderColor: tempConstant.LIGHT_SILVER_COLOR,
  },

  smallSectionHeadings: { color: colors.white, fontSize: typography.lg },
  verySmallSectionHeadings: { color: colors.black, fontSize: typography.md },
  mediumHeading: { color: colors.black, fontSize: typography.xlg },
  largeBodyText: { color: colors.black, fontSize: typography.md },
  extraLargeBodyText: { color: colors.black, fontSize: typography.lg },
  mediumBodyText: { color: tempConstant.NEW_TEXT_GRAY_COLOR, fontSize: typography.md },
  headingText: { color: tempConstant.NEW_TEXT_GRAY_COLOR, fontSize: typography.md },
  get subText() {
    return { fontSize: typography.md, width: ScreenDimensions.getScreenWidth() - 150 };
  },
  get inputStyle() {
    return { color: colors.black, fontSize: typography.md, ...faces.regular };
  },

  searchBarContainer: { height: 48 },
  separator: { width: '100%', height: 1, backgroundColor: tempConstant.kBorderColor },
  darkBlueBtn: { backgroundColor: tempConstant.NEW_BLUE_COLOR },
  actionBtnText: { color: colors.gray_500, fontSize: typography.md },
  disabledBtnStyle: { borderRadius: 25, backgroundColor: colors.gray_200 },
  filterOptionsContainer: { width: '90%', flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'flex-end' },

  flex1: { flex: 1 },
  flex2: { flex: 2 },
  flexDirectionRow: { flexDirection: 'row' },
  justifyContentCenter: { justifyContent: 'center' },
  alignItemsEnd: { alignItems: 'flex-end' },
  alignItemsCenter: { alignItems: 'center' },
} as const satisfies Record<string, TextStyle>;
