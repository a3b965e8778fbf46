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

/**
 * Where one of them is open already, it is returned to: the lists, the portals, and the steps of one car. What asks
 * or explains something opens anew, over whatever it was called from.
 */
const RETURNED_TO: readonly string[] = [
  ...TABS.flatMap((tab) => OWN_ROUTES[tab]).filter((name) => name !== appScreens.featured_ad_webview),
  appScreens.featured_listing,
  appScreens.seller_ads_list,
  appScreens.base_seller,
  appScreens.base_pre_publish_portal_screen,
  appScreens.car_detail,
  appScreens.schedule_pricing,
  appScreens.schedule_appointment,
  appScreens.address_selection,
  appScreens.review_and_checkout,
  appScreens.car_photos_pre_publishing,
  appScreens.service_history,
  appScreens.service_contract,
  appScreens.test_drive_availability_screen,
  appScreens.loan_insurance_screen,
  appScreens.manufacturer_warranty_screen,
  appScreens.review_and_publish_ad_screen,
];

export const isReturnedTo = (name: string) => RETURNED_TO.includes(name);
