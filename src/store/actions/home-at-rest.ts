import { appScreens } from '@/constants/app-screens';
import { NavigationService } from '@/navigation/navigation-service';
import { atNextReturn } from '@/platform/device/next-return';

export const isHomeInFront = () => NavigationService.isOnTop(appScreens.home_screen);

/** Home does not change under the finger: there, what a car's page has learned waits until its user goes on. */
export function showOutsideHome(show: () => unknown, showLater = show) {
  if (isHomeInFront()) atNextReturn(showLater);
  else show();
}
