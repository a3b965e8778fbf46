import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { appScreens, RouteName } from '@/constants/app-screens';
import type { SellerOrigin } from './seller-params';

type Screens = typeof appScreens;

/**
 * What each route is opened with. A route whose parameters are records of a higher room adds its line from
 * there: `declare module '@/navigation/route-params' { interface RouteParams { … } }`.
 */
export interface RouteParams {
  Browse: { isFiltersSelected?: boolean; REFRESH_FILTERS?: number } | undefined;
  HomeScreen:
    | {
        magicLinkToken?: string;
        userDeleted?: boolean;
        loginFromMore?: boolean;
        userPreviouslyExists?: boolean;
        name?: string;
        logoutFromMore?: boolean;
      }
    | undefined;
  /** `type` is "BUYER" or "SELLER": the list to show. */
  Notification: { type?: string } | undefined;
  LanguageSwitcherScreen: { isFromMore?: string } | undefined;
  SellerPortalBottom: (SellerOrigin & { carId?: string; subScreenName?: string }) | undefined;
  WebViewComponent:
    | {
        uri?: string;
        /** A translation key, unless `headerTranslate` is false. */
        title?: string;
        headerTranslate?: boolean;
        /** Shows the helpline's button. */
        headerRight?: boolean;
        authToken?: string;
        /** Loads the address as it is, without token, platform and version. */
        forceNoParams?: boolean;
        /** Where a reservation was opened from. */
        type?: string;
        /** Called when the user leaves a checkout that was paid. */
        onSuccess?: () => void;
        /** Called when the page closes, paid or not. */
        onClosed?: () => void;
        /** Changes nothing: a page's scripts always run. */
        isJavaScriptEnabled?: boolean;
      }
    | undefined;
}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : object | undefined;

export type ParamList = { [Name in RouteName]: ParamsOf<Name> };

export type ScreenProps<Key extends keyof Screens> = NativeStackScreenProps<ParamList, Screens[Key]>;
