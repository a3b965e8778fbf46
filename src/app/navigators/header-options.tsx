import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { CustomHeader } from '@/components/headers/custom-header';
import { useTranslation } from '@/components/texts/use-translation';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { UIConstants } from '@/constants/ui-constants';
import { getFontFamily } from '@/helpers/fonts';
import type { RouteRow } from '../routes';

const { black, white } = AppTheme.colors;

const bar = (backgroundColor: string, headerTintColor: string) => ({
  headerStyle: { backgroundColor },
  headerTintColor,
});

const BARS = {
  plain: {},
  dark: bar(UIConstants.NAVIGATION_HEADER_BACKGROUND_COLOR, white),
  white: bar(UIConstants.kBackgroundWhiteColor, black),
};

export const commonStyles = {
  get headerTitleStyle() {
    return { fontFamily: getFontFamily(UIConstants.FONT_FAMILY), fontSize: 16 };
  },
};

export function headerOptions(row: RouteRow): NativeStackNavigationOptions {
  const { screen, header, title, hasBackTitle, canSwipeBack = true } = row;
  if (!screen || header === 'title') {
    return { gestureEnabled: canSwipeBack, header: (props) => <TitleHeader titleKey={title} {...props} /> };
  }
  // Android builds a centred title even for a hidden bar, and would take the route's name for it.
  if (header === 'none') return { gestureEnabled: canSwipeBack, headerShown: false, headerTitle: '' };
  return {
    ...commonStyles,
    ...BARS[header],
    title: translate(title),
    gestureEnabled: canSwipeBack,
    headerBackButtonDisplayMode: hasBackTitle ? 'default' : 'minimal',
  };
}

function TitleHeader({ titleKey, back, navigation }: NativeStackHeaderProps & { titleKey: string }) {
  const title = useTranslation(titleKey);
  return <CustomHeader whiteback title={title} hideBackButton={!back} onBackPress={navigation.goBack} />;
}
