import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { use } from 'react';
import { StatusBar, type StatusBarProps } from 'react-native';

/** The bar is always translucent and without a colour of its own, so a screen chooses only its style. */
export function FocusAwareStatusBar(props: StatusBarProps) {
  // The splash and the first language choice stand outside any navigator.
  return use(NavigationContext) ? <ScreenStatusBar {...props} /> : <StatusBar {...props} />;
}

function ScreenStatusBar(props: StatusBarProps) {
  return useIsFocused() ? <StatusBar {...props} /> : null;
}
