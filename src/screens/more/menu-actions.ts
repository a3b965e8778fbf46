/*
 * Carries out what the rows of the More menu and its account button ask for: opening a screen, a
 * web page or the share sheet, with analytics logged first where a tap is tracked. The keys of
 * menuActions match row ids from rules.ts, and More looks a handler up by id after adding feedback
 * and contactUs, which need its own refs. openAccount stands apart because it takes the alert ref
 * and chooses between profile and login.
 */
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { confirmCopy } from '@/components/toasts/confirm-copy';
import type { TranslationKey } from '@/config/texts/translation-key';
import { translate } from '@/config/translate';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { shareMessage } from '@/helpers/device-actions';
import { WebLinking } from '@/helpers/web-linking';
import { NavigationService } from '@/navigation/navigation-service';
import type { RouteParams } from '@/navigation/route-params';
import { AuthenticationManager } from '@/store/user/authentication-manager';

function sell() {
  for (const event of [Events.SELL_CAR_MENU_CLICK_EVENT, Events.SELL_CAR_VIEWED_EVENT]) {
    AnalyticsManager.sharedInstance.logFirebaseEvent(event);
    AnalyticsManager.sharedInstance.logKochavaEventWithString(event);
  }
  // An empty token becomes undefined here, so goToSellerWeb gets either a non-empty token or none.
  WebLinking.goToSellerWeb(AuthenticationManager.sharedInstance.token || undefined);
}

function openPage(uri: string, title: TranslationKey) {
  NavigationService.navigate(appScreens.web_view_component, { uri, title, isJavaScriptEnabled: true });
}

const inviteFriends = () =>
  shareMessage(translate('invite_friend') + AppConstants.SHARE_URL).then(confirmCopy);

function languageSwitch() {
  AnalyticsManager.sharedInstance.logFirebaseEvent(Events.SWITCHED_TO_ENGLISH);
  NavigationService.navigate(appScreens.language_switcher_screen, { isFromMore: 'true' });
}

/** The rows that lead away from the menu. */
export const menuActions = {
  sell,
  seller_portal: () => NavigationService.navigate(appScreens.label_sell),
  carValuator: () => openPage(WebLinking.sitePage('carvaluator?'), 'carvaluator_button_one'),
  blog: () => openPage(AppConstants.ROVENDIX_BLOG_URL, 'blog_label'),
  inviteFriends,
  languageSwitch,
};

export function openAccount(withToast: RouteParams['UserProfile']) {
  const analytics = AnalyticsManager.sharedInstance;
  // The return in this branch keeps a signed-in user from also reaching the login event and screen
  // below.
  if (AuthenticationManager.sharedInstance.isUserLoggedIn()) {
    analytics.logFirebaseEvent(Events.PROFILE_SCREEN_VIEWED, { source: 'Menu' });
    return NavigationService.navigate(appScreens.user_profile, withToast);
  }
  analytics.logFirebaseEvent(Events.USER_LOGIN_START, { source: 'Menu' });
  // The spread comes last, so a field of withToast would win over a login_otp_category or
  // screenOrigin of the same name.
  NavigationService.navigate(appScreens.login_screen, {
    login_otp_category: 'CATEGORY_LOGIN',
    screenOrigin: 'More',
    ...withToast,
  });
}
