/*
 * Opens the web page behind a selling point in the app's own web view, choosing the address by the
 * current language and handing over the translated title with spaces for its line breaks.
 */
import { getLanguageModePostFix } from '@/config/language';
import { translate } from '@/config/translate';
import { appScreens } from '@/constants/app-screens';
import { breakLines } from '@/helpers/text';
import { NavigationService } from '@/navigation/navigation-service';
import type { SellingPoint } from '@/network/operations/car-extras';

export function openSellingPoint({ title, clickUrl }: SellingPoint) {
  NavigationService.navigate(appScreens.web_view_component, {
    uri: clickUrl?.[getLanguageModePostFix()],
    title: breakLines(translate(title), ' '),
    isJavaScriptEnabled: true,
    forceNoParams: true,
    headerTranslate: false,
  });
}
