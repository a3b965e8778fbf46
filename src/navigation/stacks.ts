import { appScreens, type RouteName } from '@/constants/app-screens';

/** The tabs in their order, each with the routes that only its stack has; the first is where it starts. */
export const OWN_ROUTES = {
  [appScreens.home]: [appScreens.home_screen, appScreens.more_initial, appScreens.language_switcher_screen],
  [appScreens.filter_label_4]: [appScreens.browse, appScreens.search, appScreens.sort, appScreens.filter],
  [appScreens.label_sell]: [
    appScreens.seller_portal_bottom,
    appScreens.sell_bottom,
    appScreens.featured_ad_webview,
  ],
  [appScreens.notification_tab]: [appScreens.notification],
} as const;

export type TabName = keyof typeof OWN_ROUTES;
export type ScreenName = Exclude<RouteName, TabName>;

export const TABS = Object.keys(OWN_ROUTES) as TabName[];

export const isTab = (name: string): name is TabName => Object.hasOwn(OWN_ROUTES, name);

/** Undefined for a route that every stack has. */
export const tabOwning = (name: string) => TABS.find((tab) => OWN_ROUTES[tab].some((own) => own === name));
