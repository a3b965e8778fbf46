import { useNavigation } from '@react-navigation/native';
import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { BackButton } from '@/components/headers/back-button';
import { CustomHeader } from '@/components/headers/custom-header';
import { useTranslation } from '@/components/texts/use-translation';
import { translate } from '@/config/translate';
import { AppTheme } from '@/constants/app-theme';
import { UIConstants } from '@/constants/ui-constants';
import { getFontFamily } from '@/helpers/fonts';
import { system } from '@/platform/device/system';
import type { RouteRow } from '../routes';

export const commonStyles = {
  get headerTitleStyle() {
    return { fontFamily: getFontFamily(UIConstants.FONT_FAMILY), fontSize: 16 };
  },
};

export function headerOptions(row: RouteRow): NativeStackNavigationOptions {
  const gestureEnabled = row.canSwipeBack ?? true;
  switch (row.header) {
    case 'title':
      return { gestureEnabled, header: (props) => <TitleHeader titleKey={row.title} {...props} /> };
    case 'none':
      // Android builds a centred title even for a hidden bar, and would take the route's name for it.
      return { gestureEnabled, headerShown: false, headerTitle: '' };
    case 'dark':
      return {
        ...commonStyles,
        gestureEnabled,
        title: row.title ? translate(row.title) : '',
        headerStyle: { backgroundColor: UIConstants.NAVIGATION_HEADER_BACKGROUND_COLOR },
        headerTintColor: AppTheme.colors.white,
        headerBackButtonDisplayMode: row.hasBackTitle ? 'default' : 'minimal',
        // A phone names its own back button. The browser's bar would name it in English, after the route below.
        ...(system.isBrowser && { headerLeft: ({ canGoBack }) => canGoBack && <BarBackButton /> }),
      };
  }
}

function BarBackButton() {
  return <BackButton whiteback onPress={useNavigation().goBack} />;
}

function TitleHeader({ titleKey, back, navigation }: NativeStackHeaderProps & { titleKey: string }) {
  const title = useTranslation(titleKey);
  return <CustomHeader whiteback title={title} hideBackButton={!back} onBackPress={navigation.goBack} />;
}
