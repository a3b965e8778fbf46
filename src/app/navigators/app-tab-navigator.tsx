/*
 * Sets up one tab per entry of TABS, each holding its own TabStack, under the app's own bar. Back
 * from another tab leads to home, and the tabs' headers are off because the stacks draw theirs.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { appScreens } from '@/constants/app-screens';
import { TABS } from '@/navigation/stacks';
import { TabBar } from './tab-bar';
import { TabStack } from './tab-stack';

const Tabs = createBottomTabNavigator();

export function AppTabNavigator() {
  return (
    <Tabs.Navigator
      initialRouteName={appScreens.home}
      backBehavior="initialRoute"
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <TabBar {...props} />}
    >
      {TABS.map((tab) => (
        <Tabs.Screen key={tab} name={tab}>
          {() => <TabStack tab={tab} />}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}
