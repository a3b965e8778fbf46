/*
 * Picks a tab's label and its two icons, plain and focused, from which TabBar chooses one. The
 * switch has no default: a tab without a case would give undefined, which TabBar could not take
 * apart.
 */
import { AppIcons } from '@/constants/app-icons';
import { appScreens } from '@/constants/app-screens';
import type { ImageAsset } from '@/constants/image-asset';
import type { TabName } from '@/navigation/stacks';

const look = (label: string, icon: ImageAsset, focusedIcon: ImageAsset) => ({ label, icon, focusedIcon });

export function tabLook(
  tab: TabName,
  { isLoggedIn, hasUnviewed }: { isLoggedIn: boolean; hasUnviewed: boolean },
) {
  switch (tab) {
    case appScreens.home:
      return look('home', AppIcons.HOME_TAB_BAR_ICON, AppIcons.HOME_ACTIVE_TAB_BAR_ICON);
    case appScreens.filter_label_4:
      return look('filter_label_4', AppIcons.SEARCH_TAB_ICON, AppIcons.SEARCH_TAB_ACTIVE_ICON);
    case appScreens.label_sell:
      // Sign-in changes the look of the tab, not its route.
      return isLoggedIn
        ? look('sell_portal', AppIcons.SELLER_LOGIN_ICON, AppIcons.SELLER_ACTIVE_LOGIN_ICON)
        : look('label_sell', AppIcons.SELL_TAB_ICON, AppIcons.SELL_ACTIVE_TAB_ICON);
    case appScreens.notification_tab:
      // The label stays the same; both icons turn red, so the mark shows on the focused tab too.
      return hasUnviewed
        ? look('notification', AppIcons.NOTIFICATION_TAB_RED_ICON, AppIcons.NOTIFICATION_ACTIVE_TAB_RED_ICON)
        : look('notification', AppIcons.NOTIFICATION_TAB_ICON, AppIcons.NOTIFICATION_TAB_ACTIVE_ICON);
  }
}
