/*
 * Turns a row of the routes table into options for the native stack. A row without a bar hides the
 * header; otherwise the app's CustomHeader is drawn, with a back button when there is a screen to
 * go back to.
 */
import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { CustomHeader } from '@/components/headers/custom-header';
import { useTranslation } from '@/components/texts/use-translation';
import type { RouteRow } from '../routes';

export function headerOptions(row: RouteRow): NativeStackNavigationOptions {
  const gestureEnabled = row.canSwipeBack ?? true;
  // Android builds a centred title even for a hidden bar, and would take the route's name for it.
  if (row.header === 'none') return { gestureEnabled, headerShown: false, headerTitle: '' };
  return { gestureEnabled, header: (props) => <StackHeader titleKey={row.title} {...props} /> };
}

function StackHeader({
  titleKey,
  options: { title, headerRight },
  back,
  navigation,
}: NativeStackHeaderProps & { titleKey: string | undefined }) {
  // Hooks cannot be called conditionally, so the row's key is translated even when the screen's
  // own title, which wins, is set.
  const routeTitle = useTranslation(titleKey);
  return (
    <CustomHeader
      whiteback
      title={title ?? routeTitle}
      hideBackButton={!back}
      onBackPress={navigation.goBack}
      customRightButtonComponent={headerRight && (() => headerRight({ canGoBack: !!back }))}
    />
  );
}
