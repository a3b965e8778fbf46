/*
 * Draws the bottom tab bar from the tab navigator's state and reports presses back to it. Sign-in
 * and unviewed notices are selected from the store, so the bar redraws when they change, and
 * tabLook turns them into labels and icons. A press is logged if it is on notifications, then
 * emitted as an event, and then switches tab if needed.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { Pressable } from '@/components/buttons/pressable';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { appScreens } from '@/constants/app-screens';
import { AppTheme } from '@/constants/app-theme';
import { ScreenDimensions } from '@/constants/dimensions';
import { NavigationService } from '@/navigation/navigation-service';
import type { TabName } from '@/navigation/stacks';
import { useAppSelector } from '@/store/hooks';
import { tabLook } from './tab-looks';

const { colors, typography } = AppTheme;

export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  // The tabs know a seller's sign-in only.
  const isLoggedIn = useAppSelector(({ authReducer }) => authReducer.userState === 'Seller');
  // One unviewed notice, the buyer's or the seller's, is enough to mark the tab.
  const hasUnviewed = useAppSelector(
    ({ buyerProps }) =>
      buyerProps.has_unviewed_buyer_notification || buyerProps.has_unviewed_seller_notification,
  );
  const active = state.routes[state.index];
  // The route on show decides whether there is a bar. This return must stay below the hooks, which
  // React needs to be called in the same order on each draw.
  if (!NavigationService.navigationOptions(active).tabBarVisible) return null;

  function press({ key, name }: { key: string; name: string }) {
    // Logged even if the tab is already open, with the flag as the bar was last drawn.
    if (name === appScreens.notification_tab) logNotificationsOpened(hasUnviewed);
    // This goes out for the active tab too, as a stack listens for it and returns to its first
    // screen when its tab is pressed again.
    navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (key !== active?.key) navigation.navigate(name);
  }

  return (
    <View id="tab-bar" role="tablist" style={[styles.bar, { paddingBottom: insets.bottom }]}>
      {state.routes.map((route) => {
        // Comparing by identity works because active was taken from this same array.
        const isFocused = route === active;
        const { label, icon, focusedIcon } = tabLook(route.name as TabName, { isLoggedIn, hasUnviewed });
        return (
          <Pressable
            key={route.key}
            role="tab"
            aria-selected={isFocused}
            onPress={() => press(route)}
            style={styles.tab}
          >
            <Icon avoidTransform source={isFocused ? focusedIcon : icon} size={24} />
            <Text
              isDynamic
              addFontPadding
              style={[styles.label, faces.medium, isFocused && styles.focusedLabel]}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

function logNotificationsOpened(hasUnviewed: boolean) {
  const { eventName, paramNo, paramYes } = AnalyticsEventNames.NOTIFICATION_SCREEN_OPENED;
  AnalyticsManager.sharedInstance.logFirebaseEvent(eventName, { Unviewed: hasUnviewed ? paramYes : paramNo });
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: colors.gray_300,
    backgroundColor: colors.white,
  },
  tab: {
    flex: 1,
    height: ScreenDimensions.isIphone12ProMax() ? 60 : 64,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 5,
  },
  label: { marginTop: 2, color: colors.gray, fontSize: typography.xs, textAlign: 'center' },
  focusedLabel: { color: colors.primary_500 },
});
