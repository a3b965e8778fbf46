import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';

/** To the list of ads, with no way back to the portal of the ad that is gone. */
export function returnToAds(screenName?: string) {
  if (screenName !== 'more') return NavigationService.resetStackTo(appScreens.seller_portal_bottom);

  NavigationService.resetStack(
    { name: appScreens.home_screen },
    { name: appScreens.more_initial },
    { name: appScreens.seller_ads_list, params: { screenName, originScreen: screenName } },
  );
}
