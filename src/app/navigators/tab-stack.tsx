/*
 * Builds the stack of one tab: its own routes, then the common ones, with screens and headers
 * taken from the routes table. Each screen sits in a ScreenBoundary.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, memo } from 'react';
import { OWN_ROUTES, type TabName } from '@/navigation/stacks';
import { userActs } from '@/platform/device/user-acts';
import { common, routes } from '../routes';
import { headerOptions } from './header-options';
import { ScreenBoundary } from './screen-boundary';

/**
 * Made once, outside the component: a navigator created on each draw would be a new type to React,
 * and the open screens would be lost.
 */
const Stack = createNativeStackNavigator();

/**
 * AppTabNavigator passes a new render function whenever it draws; memo spares the stack a redraw
 * then.
 */
export const TabStack = memo(({ tab }: { tab: TabName }) => (
  <Stack.Navigator
    initialRouteName={OWN_ROUTES[tab][0]}
    screenOptions={{ animation: 'none', headerTitleAlign: 'center' }}
    screenListeners={({ navigation }) => ({
      // Only an iPhone's swipe closes a screen before the app does.
      transitionStart: ({ data }) => void (data.closing && navigation.isFocused() && userActs.note()),
    })}
    screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
  >
    {[...OWN_ROUTES[tab], ...common].map((name) => (
      <Stack.Screen
        key={name}
        name={name}
        getComponent={routes[name].screen as () => ComponentType}
        options={() => headerOptions(routes[name])}
      />
    ))}
  </Stack.Navigator>
));
