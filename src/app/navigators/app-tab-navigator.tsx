import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { appScreens } from '@/constants/app-screens';
import { TABS } from '@/navigation/stacks';
import { routes } from '../routes';
import { TabBar } from './tab-bar';
import { TabStack } from './tab-stack';

const Tabs = createBottomTabNavigator();

export const FIRST_TAB = routes[appScreens.home_screen].screen ? appScreens.home : appScreens.filter_label_4;

export function AppTabNavigator() {
  return (
    <Tabs.Navigator
      initialRouteName={FIRST_TAB}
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
