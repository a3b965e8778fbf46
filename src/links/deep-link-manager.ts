/*
 * Follows addresses that reach the app at launch or while it runs. The wrappers of the delivering
 * services come off first, then the address is matched against the kinds of page and the fitting
 * screen is opened. Launch links and later ones both end in `handleNavigation`, which runs inside
 * `attempt`, so a failure is logged instead of thrown. Listings and car links wait for data on the
 * way; after those waits they ask the `isCurrent` check of their arrival and stop quietly when it
 * says no.
 */
import { AnalyticsEventNames } from '@/analytics/analytics-event-names';
import { AppConstants } from '@/constants/app-constants';
import { appScreens } from '@/constants/app-screens';
import { logData } from '@/helpers/debug-helpers';
import { resetFinanceSelectedValues } from '@/helpers/market/finance';
import { subScreenFor } from '@/helpers/market/listings';
import { isNumeric } from '@/helpers/numbers';
import { WebLinking } from '@/helpers/web-linking';
import { NavigationService } from '@/navigation/navigation-service';
import { showSearchFailureAlert } from '@/network/failure-alert';
import { incomingLinks } from '@/platform/device/other-apps/incoming-links';
import { storage } from '@/platform/device/storage';
import { AlgoliaManager } from '@/search/algolia-manager';
import type { KnownCar } from '@/search/car/known-car';
import { algoliaOperationMapper, algoliaRequestOriginMapper } from '@/search/request-labels';
import { SpecialAutoCreateAlertManager } from '@/search/special-auto-create-alert-manager';
import { setMagicLink } from '@/store/actions/auth';
import { LAUNCH, setAppUpdateLoadingState, setAppUpdateState } from '@/store/app-update-state';
import { StateStore } from '@/store/state-store';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import { isWebAddress } from './address';
import { beginArrival } from './arrival';
import { takeLaunchLink } from './launch-link';
import { WebUrlParser } from './web-url-parser';
import {
  getDeepLinkFromDynamicLink,
  handleAdjustUrl,
  isFDL,
  removeLanguageSlang,
  socialTargetOf,
  withoutEngagementValues,
} from './wrappers';

const PLAIN_START_DELAY_MS = 1500;
const { dynamicLink, pushNotification } = AnalyticsEventNames.DETAIL_SOURCE_HASH;

let instance: DeepLinkManager | undefined;

/** Turns every address that reaches the app into navigation. */
export class DeepLinkManager {
  static get sharedInstance() {
    instance ??= new DeepLinkManager();
    return instance;
  }

  initDeepLinkListeners() {
    // The listener is registered before the launch link is read, so a link that comes in during
    // that wait still has a handler. The stop function that `onURL` returns is not kept, so the
    // listener is not removed here.
    incomingLinks.onURL((url) =>
      isFDL(url) ? this.handleDynamicLinkInRunningMode(url) : this.#handleURL(url),
    );
    return this.getInitialURL();
  }

  /** Follows the link that opened the app. Only a dynamic link is waited for. */
  async getInitialURL() {
    const url = await takeLaunchLink();
    if (isFDL(url)) {
      await this.handleDynamicLinkInClosedMode(url);
    } else if (url) {
      setAppUpdateLoadingState(LAUNCH.fromLinkOrPush);
      this.#handleURL(withoutEngagementValues(url));
    } else {
      // The returned promise does not wait for this timer; the plain launch state follows 1500 ms
      // later.
      setTimeout(() => setAppUpdateLoadingState(LAUNCH.plain), PLAIN_START_DELAY_MS);
    }
  }

  handleDynamicLinkInClosedMode(url: string) {
    setAppUpdateLoadingState(LAUNCH.fromLinkOrPush);
    return this.handleDynamicLinkInRunningMode(url);
  }

  handleDynamicLinkInRunningMode(url: string) {
    // Not awaited: navigation neither waits for this write nor depends on it, and `attempt` logs a
    // failed one.
    attempt(() => storage.set(AppConstants.HOME_SCREEN_APP_TOUR, 'done'));
    return this.handleNavigation(url);
  }

  /** Whether the link was one of the social network's app. */
  handleFBUrl(url: string) {
    if (!url.startsWith(AppConstants.FB_SCHEME)) return false;
    // The target is worked out inside the step, so that an error there is logged too. True tells
    // the caller that the link was recognised, not that a screen was opened.
    attempt(() => this.handleNavigation(socialTargetOf(url)));
    return true;
  }

  /**
   * Never fails: a link that names nothing does nothing. Gives false for one whose car could not be looked up,
   * which the user is told.
   */
  handleNavigation(link: string): Promise<boolean> {
    return attempt(async () => {
      // The order matters: the `link` value of a dynamic link may itself use one of the app's own
      // schemes, so it is unwrapped before `handleAdjustUrl` turns such a scheme into a site
      // address.
      const { url: unwrapped, isDynamicLink } = getDeepLinkFromDynamicLink(link.trim());
      const address = handleAdjustUrl(unwrapped);
      // Page kinds are tested on decoded text, as some listings words are Arabic. A malformed
      // escape makes `decodeURIComponent` throw, which `attempt` logs and answers with true.
      const url = removeLanguageSlang(decodeURIComponent(address));
      // Leaving before `beginArrival` means that an empty address does not begin an arrival.
      if (!url) return;
      const isCurrent = beginArrival();

      // Must come before the test for a single car: "used-cars" contains "used-car", so a listings
      // address passes both.
      if (WebUrlParser.isUsedCarsType(url)) return this.handleUsedCarsNavigation(url, isCurrent);
      if (WebUrlParser.isUsedCarType(url)) return this.handleUsedCarNavigation(url, isDynamicLink, isCurrent);
      if (isSellerEntry(url) || WebUrlParser.checkIfSellerPortalUrl(url)) {
        return this.handlerSellerNavigation(url);
      }
      // These pages need no screen of their own, and returning here keeps them out of the web view
      // below.
      if (WebUrlParser.checkIfGetAppPageUrl(url) || WebUrlParser.checkHomePageUrl(url)) return;
      // The web view gets `address`, which still has its escapes and language segment; `url`
      // serves only to recognise the page.
      if (isWebAddress(address)) {
        NavigationService.navigate(appScreens.web_view_component, {
          uri: address,
          title: '',
          forceNoParams: true,
        });
      }
    });
  }

  async handleUsedCarsNavigation(url: string, isCurrent: () => boolean) {
    await resetFinanceSelectedValues();
    if (!isCurrent()) return;
    // The list must not ask with the finance choices of the search before.
    await AlgoliaManager.sharedInstance.clearFilters();
    if (!isCurrent()) return;
    // This adds to the current search, so the filters have to be cleared first. Navigation comes
    // last, when the new filters are in place.
    await WebUrlParser.setUsedCarsFiltersFromUrl(url);
    if (!isCurrent()) return;

    NavigationService.resetToHome();
    SpecialAutoCreateAlertManager.sharedInstance.updateFilterSelectedFromDeepLink(true);
    NavigationService.navigate(appScreens.browse, { isFiltersSelected: true, REFRESH_FILTERS: 1 });
  }

  async handleUsedCarNavigation(url: string, isDynamicLink: boolean, isCurrent: () => boolean) {
    // A sell address also counts as a used-car address, so it is taken out before a car id is
    // looked for.
    if (WebUrlParser.isUsedCarSellType(url)) return openSellPage(WebUrlParser.parseLocation(url));

    const carId = WebUrlParser.getCarIdFromUrl(url);
    // An id of one character, or one that is not numeric, opens nothing. `handleNavigation` still
    // gives true, because undefined is not false.
    if (carId.length < 2 || !isNumeric(carId)) return;
    const subScreen = WebUrlParser.getSubScreenFromDetail(url);
    return this.navigateToDetailScreen([carId], isDynamicLink, subScreen, isCurrent);
  }

  handlerSellerNavigation(url: string) {
    const isSeller = AuthenticationManager.sharedInstance.userState === 'Seller';
    const carId = WebUrlParser.getCardId(url);

    if (WebUrlParser.checkIfSellerPortalUrl(url) && isNumeric(carId)) {
      // A portal link does nothing for a user who is not a seller; only the login and ads
      // addresses lead on to the home screen with a token.
      if (!isSeller) return;
      const subScreenName = WebUrlParser.getSellerPortalSubScreen(url);
      NavigationService.resetToHome();
      NavigationService.navigate(appScreens.seller_portal_bottom, { carId, subScreenName });
    } else if (isSellerEntry(url) && isSeller) {
      NavigationService.resetToHome();
      NavigationService.navigate(appScreens.label_sell, {});
    } else if (isSellerEntry(url)) {
      const magicLinkToken = WebUrlParser.getMagicLinkTokenFrom(url);
      StateStore.dispatch(setMagicLink(magicLinkToken, true));
      NavigationService.navigate(appScreens.home_screen, { magicLinkToken });
    }
  }

  /** The page itself says that a car is no longer on sale. */
  async navigateToDetailScreen(
    [carId = '']: string[],
    isDynamicLink: boolean,
    subScreen: string,
    isCurrent: () => boolean,
  ) {
    const cars = await AlgoliaManager.sharedInstance
      .getListingObjectWithCarIds(
        [carId],
        algoliaRequestOriginMapper.DEEP_LINK,
        algoliaOperationMapper.DETAIL_CAR,
      )
      .catch((error) => logData('The car of a link was not found', error));
    // Comes before the failure check, so a link that is no longer current neither shows an alert
    // nor reports false.
    if (!isCurrent()) return true;
    // Relies on the `catch` above leaving a falsy value after a failed request. An empty result is
    // still an array and goes on.
    if (!cars) {
      void showSearchFailureAlert('car_details_validation_alert');
      return false;
    }

    // When the search finds no such car, the page opens with the id alone: "199704" becomes `{
    // carID: 199704 }`.
    const data: KnownCar = cars[0] ?? { carID: Number(carId) };
    NavigationService.resetToHome();
    NavigationService.navigate(appScreens.car_detail, {
      data,
      subScreen: subScreenFor(data.inspectionStatus, subScreen),
      source: isDynamicLink ? dynamicLink : pushNotification,
    });
    return true;
  }

  #handleURL(url: string) {
    // Cutting off the engagement values can leave an empty text, which must not touch the update
    // state.
    if (!url) return;
    setAppUpdateState();
    if (!this.handleFBUrl(url)) this.handleNavigation(url);
  }
}

const isSellerEntry = (url: string) =>
  WebUrlParser.checkIfLoginPageUrl(url) || WebUrlParser.checkIfSellerAds(url);

function openSellPage(segment: string) {
  // Only Latin letters, digits and hyphens make a place: "dubai" is passed on, while "used-car" or
  // an Arabic word is replaced by an empty text.
  const isPlace = /^[a-z\d-]+$/i.test(segment) && segment !== 'used-car';
  const { token } = StateStore.getState().authReducer.authUserObject;
  NavigationService.resetToHome();
  NavigationService.navigate(appScreens.web_view_component, {
    uri: `${WebLinking.getSellerWebLink(isPlace ? segment : '', token)}&apply_top_margin=true`,
    title: 'sell_car',
  });
}

/** False only where the step says so. */
async function attempt(step: () => Promise<unknown>) {
  try {
    // The `await` has to stay inside the `try`; a promise returned as it is would reject past the
    // `catch`. A step that returns nothing counts as true.
    return (await step()) !== false;
  } catch (error) {
    logData('A link was not followed', error);
    return true;
  }
}
