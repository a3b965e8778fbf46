import { isRTL } from '@/config/language';
import { appScreens } from '@/constants/app-screens';
import { isKSA } from '@/constants/edition';
import { NavigationService } from '@/navigation/navigation-service';
import * as outside from '@/platform/device/other-apps/open-url';
import { settings } from '@/platform/settings';
import { logData } from './debug-helpers';
import { eventLog } from './event-log';
import { makeTitleCase } from './text';

const DEALER_FORM = 'dealers/request?';

async function openURLWithPromise(url: string) {
  try {
    if (!(await outside.canOpenURL(url))) throw new Error(`Can't handle url: ${url}`);
    await outside.openURL(url);
    logData('Url handled: ');
  } catch (error) {
    logData('An error occurred', error);
    throw error;
  }
}

/** For a button that has nothing to say when no app takes the address. */
function openURL(url: string) {
  openURLWithPromise(url).catch(() => {});
}

/** "https://www.example.com/x" gives "Example". Throws for a text that is no address. */
function getURLHost(url: string) {
  const labels = new URL(url).hostname.split('.');
  return makeTitleCase(labels.slice(labels.length > 2 ? 1 : 0, -1).join('.'));
}

/** The web site's path prefix. An edition's own language has none. */
function getLanguagePostFix() {
  if (isKSA()) return isRTL() ? '' : 'en/';
  return isRTL() ? 'ar/' : '';
}

function getSellerWebLink(segment: string | undefined, authToken?: string | null) {
  // Encoding leaves "." and ".." as they are, and those would lead out of the path.
  const isPlace = segment && !/^\.\.?$/.test(segment);
  const place = isPlace ? encodeURIComponent(segment) : isKSA() ? 'saudi' : 'uae';
  const query = authToken ? `&auth_token=${encodeURIComponent(authToken)}` : '';
  return sitePage(`${place}/used-car/sell?${query}`);
}

function goToSellerWeb(authToken?: string, inspectionId?: string | number, flow?: string) {
  eventLog.current.sellPageOpened();
  NavigationService.navigate(appScreens.web_view_component, {
    uri: inspectionId ? getAdLink(inspectionId, flow) : getSellerWebLink(''),
    title: 'sell_car',
    isJavaScriptEnabled: true,
    authToken,
  });
}

function getDealerFormLink() {
  return sitePage(DEALER_FORM);
}

function goToDealerForm() {
  NavigationService.navigate(appScreens.web_view_component, {
    uri: getDealerFormLink(),
    title: 'dealer_info_title',
    isJavaScriptEnabled: true,
  });
}

function getAdLink(inspectionId: string | number, flow?: string) {
  const query = inspectionId === 'hassle' ? '' : `insp_id=${encodeURIComponent(inspectionId)}`;
  return flow === 'resume_ad_creation'
    ? sitePage(`sell-car?${query}`)
    : `${settings.APP_API_URL}create-ad?${query}`;
}

function sitePage(path: string) {
  return `${settings.APP_API_URL}${getLanguagePostFix()}${path}`;
}

/** Everything that leaves the app's own screens: for the system, or for the company's web site. */
export const WebLinking = {
  openURL,
  openURLWithPromise,
  getURLHost,
  getLanguagePostFix,
  sitePage,
  getSellerWebLink,
  goToSellerWeb,
  getDealerFormLink,
  goToDealerForm,
};
