import { FirebaseManager } from '@/config/firebase-manager';
import type { RemoteConfig } from '@/config/remote-config';
import { setI18nConfig } from '@/config/translate';
import { type Language, TranslationManager } from '@/config/translation-manager';
import { defaultSettings, type Region } from '@/platform/default-settings';
import { settings } from '@/platform/settings';

type Run = { region?: Region; language?: Language; config?: Partial<RemoteConfig> };

/** Puts the app where a start-up would leave it. What is not given is UAE, English and no configuration. */
export function runAs({ region = 'uae', language = 'en', config = {} }: Run = {}) {
  Object.assign(settings, defaultSettings(region, settings.APP_API_URL));
  FirebaseManager.sharedInstance.remoteConfig = config;
  TranslationManager.sharedInstance.initializeTranslations({});
  TranslationManager.sharedInstance.updateAppLanguage(language);
  setI18nConfig(region, language);
}
