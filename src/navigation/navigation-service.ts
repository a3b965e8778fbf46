import { CommonActions, type NavigationContainerRef, StackActions } from '@react-navigation/native';
import { AppConstants } from '@/constants/app-constants';
import { appScreens, type RouteName } from '@/constants/app-screens';
import { isDev, isKSA } from '@/constants/edition';
import { createPlaces } from './places';
import type { ParamList, ParamsOf } from './route-params';
import { isReturnedTo, isTab, OWN_ROUTES, type TabName, tabOwning } from './stacks';

type Navigator = NavigationContainerRef<ParamList>;
type StackState = { routes: readonly { name: string }[] };
type StackRoute = { name: RouteName; params?: object };
type TabRoute = { name: string; params?: { screen?: string; state?: StackState }; state?: StackState };

const KEEP_TAB_BAR: string[] = [appScreens.password_setup, appScreens.profile_info_setup];

let navigator: Navigator | null = null;

const ready = () => (navigator?.isReady() ? navigator : undefined);

const places = createPlaces(() => ready()?.getCurrentRoute()?.key);

function activeTab() {
  const state = ready()?.getRootState();
  return state?.routes[state.index];
}

function stackKeyOf(tab: string) {
  const tabs = ready()?.getRootState()?.routes;
  return tabs?.find(({ name }) => name === tab)?.state?.key;
}

/** A stack reports its state only after its first change; until then it holds what its tab was opened with. */
function stackOf({ name, params, state }: TabRoute): StackState {
  const first = OWN_ROUTES[name as TabName][0];
  return (
    state ??
    params?.state ?? {
      routes: [...new Set([first, params?.screen ?? first])].map((screen) => ({ name: screen })),
    }
  );
}

const isOnTop = (...names: RouteName[]) => names.some((name) => name === ready()?.getCurrentRoute()?.name);

/**
 * A shared route opens in the active tab, a stack's own route in its tab. One that is on top already takes the new
 * parameters; an open list, portal or step that lies deeper is returned to.
 */
function navigate<Name extends RouteName>(routeName: Name, params?: ParamsOf<Name>) {
  const active = activeTab();
  if (!active) return;
  if (isTab(routeName)) return ready()?.dispatch(CommonActions.navigate(routeName, params));

  const tab = tabOwning(routeName) ?? (active.name as TabName);
  // A stack that exists is told directly. Through its tab it would obey only when it next draws, and undo
  // whatever was opened in between.
  const target = stackKeyOf(tab);
  if (!target) {
    const initial = OWN_ROUTES[tab][0] === routeName;
    ready()?.dispatch(CommonActions.navigate(tab, { screen: routeName, params, initial, pop: true }));
  } else if (isReturnedTo(routeName) || isOnTop(routeName)) {
    ready()?.dispatch({ ...CommonActions.navigate(routeName, params, { pop: true }), target });
  } else {
    if (tab !== active.name) ready()?.dispatch(CommonActions.navigate(tab));
    ready()?.dispatch({ ...StackActions.push(routeName, params), target });
  }
}

function popToTop() {
  const tab = activeTab();
  if (tab && stackOf(tab).routes.length > 1) ready()?.dispatch(StackActions.popToTop());
}

const stacks = () => (ready()?.getRootState()?.routes ?? []).flatMap(({ state }) => (state ? [state] : []));

/** The keys of all screens but each tab's first. */
const openScreens = () => stacks().flatMap(({ routes }) => routes.slice(1).map(({ key }) => key ?? ''));

/** Closes those that are still open, with whatever lies on top of them. */
function closeScreens(keys: string[]) {
  for (const { key: target, routes } of stacks()) {
    const lowest = routes.findIndex(({ key }) => keys.includes(key ?? ''));
    if (lowest > 0) ready()?.dispatch({ ...StackActions.pop(routes.length - lowest), target });
  }
}

/** Replaces the active stack. When the first route is another tab's own, that tab is switched to first. */
function resetStack(...routes: [StackRoute, ...StackRoute[]]) {
  const active = activeTab();
  if (!active) return;
  const tab = tabOwning(routes[0].name) ?? active.name;
  const state = { index: routes.length - 1, routes };
  const target = stackKeyOf(tab);

  if (tab !== active.name) {
    popToTop();
    ready()?.dispatch(CommonActions.navigate(tab, target ? undefined : { state }));
  }
  if (target) ready()?.dispatch({ ...CommonActions.reset(state), target });
}

export const NavigationService = {
  setTopLevelNavigator(next: Navigator | null) {
    navigator = next;
  },

  isReady: () => ready() !== undefined,

  ...places,

  isOnTop,

  navigate,

  /** Opens one more copy of a shared route, over any that is open. */
  push<Name extends RouteName>(routeName: Name, params?: ParamsOf<Name>) {
    ready()?.dispatch(StackActions.push(routeName, params));
  },

  goBack() {
    if (ready()?.canGoBack()) ready()?.goBack();
  },

  /** How often one can go back: through the active tab's screens, and then through Home's. */
  countOpenScreens() {
    const { routes: tabs = [], index } = ready()?.getRootState() ?? {};
    const onTheWay = tabs.filter(({ name }, place) => place === index || name === appScreens.home);
    return onTheWay.flatMap((tab) => stackOf(tab).routes).length - 1;
  },

  popToTop,

  openScreens,

  closeScreens,

  resetStack,

  /** Makes this route the only one of its stack. */
  resetStackTo: (routeName: RouteName) => resetStack({ name: routeName }),

  resetToHome(params?: ParamsOf<typeof appScreens.home_screen>) {
    popToTop();
    navigate(appScreens.home_screen, params);
  },

  navigationOptions(tab: TabRoute | undefined) {
    const stack = tab && stackOf(tab);
    return { tabBarVisible: !stack || stack.routes.length < 2 || NavigationService.shouldShowTabBar(stack) };
  },

  shouldShowTabBar(stack: StackState) {
    const top = stack.routes.at(-1);
    return !top || KEEP_TAB_BAR.includes(top.name);
  },

  navigationEnvironmentPath() {
    if (isDev()) return isKSA() ? AppConstants.BASE_URL_STAGING_KSA : AppConstants.BASE_URL_STAGING_UAE;
    return isKSA() ? AppConstants.BASE_URL_PRODUCTION_KSA : AppConstants.BASE_URL_PRODUCTION_UAE;
  },
};
