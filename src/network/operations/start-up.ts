/*
 * Fetches translations, carousel and configuration for the start of the app, reports failures
 * there, and tells the backend about the language. The three fetches go through `tagged`, which
 * puts the name of the request on success and failure alike. A caller that runs them side by side
 * can thus see which one settled, and how.
 */
import { getLanguageIdForSplash } from '@/config/language';
import type { AppConfigBody } from '@/config/remote-config';
import { AppConstants } from '@/constants/app-constants';
import { getDeviceUniqueID } from '@/helpers/device-actions';
import { redactCredentials } from '@/helpers/redact';
import { isErrorResponse } from '@/helpers/request-checks';
import { getOS } from '@/helpers/system';
import { getLowerCaseSecretKeyHeader, getRequestSecret } from '../credentials';
import { Endpoints } from '../endpoints';
import { performGetRequest } from '../network-manager';
import { bodyOf, get, inBackground, post, postWithSecret } from '../operation';
import { getFirebaseToken } from '../push-token';
import { getAppVersion, urlOf } from '../request-values';
import type { ApiResponse, Envelope, Id, Localized } from '../wire';

/** The tag says which of the fetches that run side by side this is. */
export type AppConfigurationResult<Data, Tag extends string = string> = { data: Data; request: Tag };

/** `error` is the request's failure, or just `{ response }` for a reply that is of no use. */
export type AppConfigurationFailure = {
  request: string;
  error: { message?: string; response?: ApiResponse };
};

export type TranslationsReply = { translations?: Record<string, Localized> };

export type CarouselItem = { id: Id; image_url: string; destination_url: string };

/**
 * `sent` is already under way when it gets here; this only waits and sorts the outcome. Without
 * `isRefusal`, status 200 alone counts as success.
 */
async function tagged<Body, Tag extends string>(
  request: Tag,
  sent: Promise<ApiResponse<Body>>,
  isRefusal: (body: Body) => boolean = () => false,
): Promise<AppConfigurationResult<ApiResponse<Body>, Tag>> {
  // A bare rejection wouldn't say which request failed, so the error is wrapped together with its
  // tag.
  const response = await sent.catch((error: unknown) => Promise.reject({ request, error }));
  // The body counts too: a 200 whose body `isRefusal` flags is rejected below, and so is a 204.
  if (response.status === 200 && !isRefusal(response.data)) return { data: response, request };
  return Promise.reject({ request, error: { response } } satisfies AppConfigurationFailure);
}

export const fetchTranslation = () =>
  tagged(
    AppConstants.appConfigurations.appTranslations,
    get<TranslationsReply>(Endpoints.GET_TRANSLATIONS, {
      token: getRequestSecret(),
      app_version: getAppVersion(),
      app_os: getOS(),
    }),
    isErrorResponse,
  );

/**
 * There is no refusal check here, so any 200 passes. The type allows null in place of the list,
 * which the caller has to handle.
 */
export const getCarouselData = () =>
  tagged(
    AppConstants.appConfigurations.homeCarouselData,
    performGetRequest<Envelope<CarouselItem[] | null>>({
      url: urlOf(Endpoints.GET_CAROUSEL_DATA),
      params: { platform: 1, language_id: getLanguageIdForSplash() },
      headers: getLowerCaseSecretKeyHeader(),
    }),
  );

export const getAppConfigs = () =>
  tagged(
    AppConstants.appConfigurations.appConfig,
    get<AppConfigBody>(Endpoints.APP_CONFIG, { token: getRequestSecret() }),
    isErrorResponse,
  );

/**
 * Redaction works on the report as an object, so it comes before `JSON.stringify`; `message` goes
 * out as one text.
 */
export const logSplashScreenApiFailuresDictionary = (kind: string, report: object) => ({
  subject: 'Splash screen alert API',
  module: 'SplashScreen',
  message: JSON.stringify({ api: kind, error: redactCredentials(report) }),
});

export const logSplashScreenApiFailures = (kind: string, report: object = {}) =>
  inBackground(
    postWithSecret(Endpoints.LOG_SPLASH_ERROR, logSplashScreenApiFailuresDictionary(kind, report)),
  );

/**
 * Both push token keys are filled before the wait for the device ID, so a token that arrives
 * during that wait isn't included.
 */
export const getUpdateLanguageDictionary = async (languageId: Id) => ({
  device_token: getFirebaseToken(),
  fcm: getFirebaseToken(),
  token: getRequestSecret(),
  device_id: await getDeviceUniqueID(),
  language_id: languageId,
});

/** "1" is English, "2" Arabic. */
export const updateLanguageOnServer = async (languageId: Id) =>
  post(Endpoints.UPDATE_LANGUAGE, await getUpdateLanguageDictionary(languageId)).then(bodyOf);
