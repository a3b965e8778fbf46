/*
 * Carries the app from launch to the point where a view can replace the splash. startUp runs the
 * language step and the configuration step, side by side in the KSA edition and one after the
 * other elsewhere. Progress leaves through tell, as partial states that the caller merges, so
 * failures are told rather than thrown. Requests the start can do without run beside the required
 * ones and are waited for only within a shared time limit.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import type { AppConfigBody } from '@/config/remote-config';
import { TranslationManager } from '@/config/translation-manager';
import { AppConstants } from '@/constants/app-constants';
import { isKSA } from '@/constants/edition';
import { logData } from '@/helpers/debug-helpers';
import { delay } from '@/helpers/delay';
import { splashErrorReportDictionary } from '@/helpers/request-checks';
import { ApiService } from '@/network/api-service';
import { reportChosenLanguage } from '@/network/language-report';
import type { AppConfigurationFailure } from '@/network/operations/start-up';
import { connectivity } from '@/platform/device/connectivity';
import { EmptyReply, loadUntilThere } from '@/platform/device/next-return';
import { lockToPortrait } from '@/platform/device/orientation';
import { NONE, storage } from '@/platform/device/storage';
import { attribution } from '@/platform/services/events/attribution';
import { startSessionRecording } from '@/platform/services/events/session-recording';
import { appUpdate, isHardUpdate } from '@/prompts/app-update/app-update-helper';
import { AlgoliaManager } from '@/search/algolia-manager';
import { HomeCarouselData } from '@/store/home-carousel-data';
import { AuthenticationManager } from '@/store/user/authentication-manager';
import type { SplashState } from './rules';
import { checkIsActiveSeller, refreshUserSession } from './sessions';
import { setRegion } from './set-region';

/** The start needs configuration and translations. What else it asks for is applied when it comes, however late. */
const MOST_FOR_THE_REST_MS = 3000;

type Tell = (news: Partial<SplashState>) => void;

const { CARS_TO_REMOVE_FROM_RECOMMENDED, NETWORK_ERROR, RECENT_CARS_STORAGE_KEY, kUserId } = AppConstants;

const handleApiFailure = (kind: keyof typeof AppConstants.splashScreenReporting, details: object) =>
  ApiService.sharedInstance.logSplashScreenApiFailures(kind, details);

/** Everything that has to happen before the app can show. `tell` hears how far it has come. */
export async function startUp(tell: Tell) {
  attribution.start();
  // The KSA edition does not wait for the configuration: its first start is always the language choice.
  await Promise.all([isKSA() && applyLanguage(tell), getAppConfigurations(tell)]);
}

async function fetchBanners() {
  const { data } = await ApiService.sharedInstance.getCarouselData();
  const banners = data.data?.response?.data ?? null;
  HomeCarouselData.setData(banners);
  // Thrown after the empty result has been stored, so that loadUntilThere sees a reply without
  // banners as a failure. loadBanners then leaves this kind out of its reports.
  if (!banners) throw new EmptyReply();
}

async function loadBanners() {
  const failure = await loadUntilThere(fetchBanners);
  if (!failure || failure instanceof EmptyReply) return;
  handleApiFailure('carousel', splashErrorReportDictionary(failure as AppConfigurationFailure));
}

async function applyLanguage(tell: Tell) {
  tell({ next: await setRegion() });
}

async function getAppConfigurations(tell: Tell) {
  // Nothing is requested without a connection. isLoading stays true, and the failure puts the
  // retry alert on the splash.
  if (!(await getNetworkStatus())) return tell({ failure: 'network' });
  lockToPortrait();

  const api = ApiService.sharedInstance;
  // The clock starts together with the requests, not after them. If the configuration takes 2500
  // ms, the rest gets 500 more; if it takes 4000, the rest is not waited for at all.
  const timeUp = delay(MOST_FOR_THE_REST_MS);
  // Started before the required requests and left running. allSettled never rejects, so a failure
  // in here cannot reach the catch below through the race.
  const rest = Promise.allSettled([loadBanners(), refreshUserSession(), reportChosenLanguage()]);
  // Waits for all four, but only the first two results are looked at. A rejection of the last two
  // is dropped and does not hold up the start.
  const [translations, config] = await Promise.allSettled([
    api.fetchTranslation(),
    api.getAppConfigs(),
    keepViewedCarsOutOfRecommendations(),
    setFirebaseUserProperties(),
  ]);

  const fail = (...what: Parameters<typeof handleApiFailure>) => {
    tell({ failure: 'backend' });
    handleApiFailure(...what);
  };

  // A translation failure does not return: the configuration is still applied, so a required
  // update can still be offered. The failure already told keeps the splash on screen.
  if (translations.status === 'rejected')
    fail('translations', splashErrorReportDictionary(translations.reason));
  else TranslationManager.sharedInstance.initializeTranslations(translations.value.data.data?.translations);

  // Without a configuration the start ends here: no update check, no seller check and, outside the
  // KSA edition, no language step.
  if (config.status === 'rejected') return fail('config', splashErrorReportDictionary(config.reason));
  try {
    await handleConfig(config.value.data.data);
    await Promise.race([rest, timeUp]);
    // The configuration has been applied by now. Loading ends only when the seller check calls
    // back, and nobody waits for that check as a whole, so the language step may come first.
    // chooseView needs both and accepts them in either order.
    await handleAppUpdate(() => checkIsActiveSeller(timeUp, () => tell({ isLoading: false })));
  } catch (error) {
    logData('The configuration could not be applied', error);
    return fail('config', {});
  }
  // setRegion reads enable_language_switch from the remote configuration, so outside the KSA
  // edition it must not run before handleConfig.
  if (!isKSA()) await applyLanguage(tell);
}

/** A start without a connection is reported by the next one that has it. */
async function getNetworkStatus() {
  if (!(await connectivity.isConnected())) {
    // Leaves a mark in storage, since no report can be sent now. The next connected start finds
    // it, reports once and removes it.
    await storage.set(NETWORK_ERROR, NETWORK_ERROR);
    return false;
  }
  if ((await storage.get(NETWORK_ERROR)) !== NONE) {
    handleApiFailure('network', { errorMessage: 'user network is not working' });
    await storage.remove(NETWORK_ERROR);
  }
  return true;
}

async function handleConfig(body: AppConfigBody | undefined) {
  const configuration = FirebaseManager.sharedInstance;
  // A reply without a body is no failure: the local values are used instead.
  if (body) await configuration.updateFromApi(body);
  else configuration.updateObjectWithLocal();

  const search = AlgoliaManager.sharedInstance;
  // Awaited because the two calls after it set values on the same search manager.
  await search.initialize();
  search.initializeDefaultValuesFromRemoteConfig();
  search.resetFinanceValues();

  if (configuration.remoteConfig.remotely_initialise_clarity === 'true') startSessionRecording();
}

/** A required update that the store really offers holds the splash behind its prompt. */
async function handleAppUpdate(handleActiveSeller: () => void) {
  if (await isHardUpdate()) appUpdate(handleActiveSeller);
  else handleActiveSeller();
}

async function keepViewedCarsOutOfRecommendations() {
  await storage.setItems(CARS_TO_REMOVE_FROM_RECOMMENDED, await storage.getItems(RECENT_CARS_STORAGE_KEY));
}

async function setFirebaseUserProperties() {
  const userId = await storage.get(kUserId);
  // NONE is the storage's word for a missing entry and must not be passed on as a user id.
  AuthenticationManager.sharedInstance.setFirebaseUserProperty(userId === NONE ? undefined : userId);
}
