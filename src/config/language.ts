import { layoutDirection } from '@/platform/device/layout-direction';
import { type Language, TranslationManager } from './translation-manager';

export type { Language };

export function isRTL() {
  return TranslationManager.sharedInstance.appLanguage === 'ar';
}

export function getLanguageModePostFix(): Language {
  return isRTL() ? 'ar' : 'en';
}

export function getLanguageMode() {
  return `mode=${getLanguageModePostFix()}`;
}

export function getLanguagePostFix(language?: Language | '') {
  return language || getLanguageModePostFix();
}

/** The name of a field in the app language: "make" or "make_ar". */
export function getPostFixWRTLanguage<Key extends string>(key: Key): Key | `${Key}_ar` {
  return isRTL() ? `${key}_ar` : key;
}

/** The splash asks before the language is settled, so this goes by the layout the app started with. */
export function getLanguageIdForSplash() {
  return layoutDirection.isRTL ? 2 : 1;
}
