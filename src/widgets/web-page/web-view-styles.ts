/*
 * Holds the header styles of web pages as plain objects, sized from the header height, the screen
 * width and the theme. Those measures are read once, when the module loads, so a later change of
 * screen size does not reach them. `satisfies` checks each entry as a style while keeping its
 * exact type.
 */
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { UIConstants } from '@/constants/ui-constants';
import { getFontFamily } from '@/helpers/fonts';
import { isAndroid } from '@/helpers/system';

const { colors, typography } = AppTheme;
/**
 * For a height of 56 the call button is 33.6 high on Android and 39.2 elsewhere. Its radius is 20
 * on both, at least half of either height, so the ends are fully round.
 */
const HEADER_HEIGHT = ScreenDimensions.getHeaderHeight();

const headerSide = { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center' } as const;

/** The header of a web page, and of the screens that are to look like one. */
export const WebViewStyles = {
  headerLeftContainer: headerSide,
  headerRightContainer: headerSide,
  headerRightInner: { marginEnd: 10 },
  backButton: { width: 40, height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  backIcon: { tintColor: colors.white },
  callButton: {
    height: HEADER_HEIGHT * (isAndroid() ? 0.6 : 0.7),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 13,
    borderRadius: Math.ceil((HEADER_HEIGHT * 0.7) / 2),
    backgroundColor: colors.primary_400,
  },
  // A getter, so the font family is looked up at each use and not fixed when the module loads.
  get callButtonText() {
    return {
      fontFamily: getFontFamily(UIConstants.FONT_FAMILY),
      fontSize: typography.md,
      color: colors.white,
    };
  },
  separator: {
    height: 1,
    marginHorizontal: 15,
    opacity: 0.15,
    backgroundColor: UIConstants.kSeparatorTintColor,
  },
  logo: { width: ScreenDimensions.getScreenWidth() * 0.3 },
  successToast: { backgroundColor: colors.green },
  profileOptions: { position: 'absolute', top: 0, width: '100%', zIndex: 1 },
  profileOptionRow: { height: 50, justifyContent: 'center' },
  profileOptionText: { fontSize: typography.md, fontWeight: 'bold', color: colors.white },
  profileOptionSeparator: { height: 0.5, backgroundColor: colors.white },
  settingsIcon: { width: 20, height: 22 },
} as const satisfies Record<string, ViewStyle | TextStyle | ImageStyle>;
