/*
 * Keeps the configuration record of the running app and answers from it: plain values, phone
 * numbers, languages and names of makes and models. `updateFromApi` parses a backend reply into
 * the record, while `updateObjectWithLocal` fills it from the built-in defaults instead. The
 * getters read the record anew on each call, so before either has run they give undefined or a
 * fallback. The push token is fetched here too, but not kept.
 */
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { NONE, storage } from '@/platform/device/storage';
import { push } from '@/platform/services/push';
import { getLanguagePostFix, type Language } from './language';
import {
  findEnglishName,
  normalizeName,
  spellName,
  translateName,
  translatePhrase,
} from './make-model-names';
import { parseContactNumbers, parseRemoteConfig } from './parse-remote-config';
import type { AppConfigBody, RemoteConfig } from './remote-config';
import { RemoteConfigDefaults } from './remote-config-defaults';

let instance: FirebaseManager | undefined;

/** Holds the app configuration, which the start-up loads once per run. */
export class FirebaseManager {
  static get sharedInstance() {
    instance ??= new FirebaseManager();
    return instance;
  }

  private constructor() {}

  remoteConfig: Partial<RemoteConfig> = {};

  async updateFromApi(body: AppConfigBody) {
    // Values already in the record win over the reply's, so a second load only fills in absent
    // keys, apart from the flag set below. If parsing throws, the record stays as it was and no
    // lot is drawn.
    this.remoteConfig = { ...parseRemoteConfig(body), ...this.remoteConfig };
    this.remoteConfig.show_version_a_detail_actions = (await chooseDetailActions(body)) === 'small';
  }

  updateObjectWithLocal() {
    // A copy, so that setting a key on the record leaves the defaults alone; nested objects are
    // still shared with them.
    this.remoteConfig = { ...RemoteConfigDefaults };
    logData('Using the built-in configuration', this.remoteConfig);
  }

  getRemoteConfigValueFor<Key extends keyof RemoteConfig>(key: Key): RemoteConfig[Key] | undefined {
    return this.remoteConfig[key];
  }

  getValueFromConfig<Key extends keyof RemoteConfig>(key: Key) {
    return this.getRemoteConfigValueFor(key);
  }

  getAppNumbers(body: AppConfigBody) {
    return parseContactNumbers(body);
  }

  getRovendixContactNumber() {
    return this.remoteConfig.buyer_number;
  }

  /** Sellers with a published ad call the buyers' line; `seller_number` serves ads under creation. */
  getRovendixSellContactNumber() {
    return this.remoteConfig.buyer_number;
  }

  getRovendixPreSellContactNumber() {
    return this.remoteConfig.seller_number;
  }

  getRovendixGenerictNumber() {
    return this.remoteConfig.generic_number;
  }

  getPriceChangeTolerancePercentage() {
    return this.remoteConfig.price_change_tolerance_percentage;
  }

  checkIfExploreNewTutorialShown() {
    return this.remoteConfig.Show_Tutorial_Explore;
  }

  getLanguageId(language: string): string | -1 {
    // Upper and lower case count as the same, and if two ids share a language the later entry
    // wins.
    return this.languages.findLast(({ value }) => value.toLowerCase() === language.toLowerCase())?.id ?? -1;
  }

  getLanguageSavedOnServer(): { id: string | -1; value: string } {
    // The ids are object keys and thus text, so a `language_id` of 2 has to become '2' to match.
    // An absent one becomes 'undefined' and finds nothing.
    const savedId = String(this.remoteConfig.language_id);
    return this.languages.find(({ id }) => id === savedId) ?? { id: -1, value: '' };
  }

  /** The token is fetched whatever the user answers: it also identifies the device to the backend. */
  async checkPermissionAndFetchToken() {
    if (!(await push.hasPermission())) await push.requestPermission();
    return this.fetchToken();
  }

  async fetchToken() {
    try {
      // The `await` is needed: without it a rejected promise would leave the function past the
      // catch, and nothing would be logged.
      return await push.getToken();
    } catch (error) {
      logData('Could not get the push token', error);
      throw error;
    }
  }

  getParsedValue(text?: string | null) {
    return normalizeName(text);
  }

  getTranslatedValue(name: string, part: 'makes' | 'models') {
    return findEnglishName(this.names, name, part);
  }

  getMakeModelInTranslatedValue(text: string, source: Language, target: Language) {
    return translateName(this.names, text, source, target);
  }

  getCompleteMakeModelTranslationUsingIterations(phrase = '') {
    return translatePhrase(this.names, phrase, getLanguagePostFix());
  }

  getCompleteMakeModelTranslationUsingIterationsEn(phrase: string | undefined, target: Language) {
    return translatePhrase(this.names, phrase ?? '', target);
  }

  /** A make, or make and model, in the app language and as people write it. */
  getMakeModelLabel(phrase: string) {
    // `spellName` makes the difference to the plain translation: 'bmw 3-series' comes out as 'BMW
    // 3 Series'.
    return translatePhrase(this.names, phrase, getLanguagePostFix(), spellName);
  }

  private get names() {
    return this.remoteConfig.translations ?? {};
  }

  private get languages() {
    return Object.entries(this.remoteConfig.availabale_languages ?? {}).map(([id, value]) => ({ id, value }));
  }
}

export function getLanguageSavedOnServer() {
  return FirebaseManager.sharedInstance.getLanguageSavedOnServer();
}

/** The A/B test of the car page's actions: a device is drawn once and keeps its lot, unless one is forced. */
async function chooseDetailActions(body: AppConfigBody) {
  // Returned before the storage is touched: a forced choice is not saved, and a device that has a
  // lot gets it back once the forcing ends.
  const forced = body.final_call_button_type;
  if (forced === 'small' || forced === 'big') return forced;

  const stored = await storage.get(AppConstants.DETAIL_AB_TEST_STATE);
  if (stored !== NONE) return stored;

  const split = body.detail_action_buttons_ab_test_split ?? '';
  // A whole number from 1 to 100, so the split is the percentage chance of `small`: none at 0,
  // certain at 100. A split that is not a number compares as false and gives `big`.
  const draw = Math.floor(Math.random() * 100) + 1;
  const drawn = (split === '' ? 50 : Number(split)) >= draw ? 'small' : 'big';
  void storage.set(AppConstants.DETAIL_AB_TEST_STATE, drawn);
  return drawn;
}
