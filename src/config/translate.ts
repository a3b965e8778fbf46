import { useSyncExternalStore } from 'react';
import { layoutDirection } from '@/platform/device/layout-direction';
import { getLanguagePostFix, type Language } from './language';
import { ArabicTranslations } from './texts/arabic';
import { EnglishTranslations } from './texts/english';
import { SupplementTranslations } from './texts/supplement';
import { TranslationManager } from './translation-manager';

export const translationGetters: Record<Language, () => Record<string, string>> = {
  ar: () => ArabicTranslations,
  en: () => EnglishTranslations,
};

let activeLanguage: Language | undefined;

export function setI18nConfig(_region: string | undefined, lang: string) {
  activeLanguage = lang === 'ar' ? 'ar' : 'en';
}

/**
 * The server's text when it has the key, else the built-in one, else "". The caller fills a text's
 * tokens (`fillTokens`), so `_options` only keeps `lang` in its place.
 */
export function translate(key: string | null | undefined, _options?: object | null, lang?: Language) {
  if (!key) return '';
  return translateFromApiResponse(key, lang) ?? translateFromFallBack(key, lang);
}

/** Draws the component again when further server texts arrive: for one that gets its words from a function. */
export function useLateTexts() {
  const manager = TranslationManager.sharedInstance;
  useSyncExternalStore(manager.subscribe, () => manager.translations);
}

/** `translate` for a component, which is drawn again when further server texts arrive. */
export function useTranslate() {
  useLateTexts();
  return translate;
}

export const TranslationHelper = { translate, setI18nConfig };

/** A server record is final, even where it lacks the language. */
function translateFromApiResponse(key: string, lang?: Language) {
  const texts = lookUp(TranslationManager.sharedInstance.translations ?? {}, key);
  return texts && (texts[getLanguagePostFix(lang)] ?? '');
}

function translateFromFallBack(key: string, lang?: Language) {
  const language = getLanguagePostFix(lang ?? activeLanguage);
  const supplement = lookUp<Partial<Record<Language, string>>>(SupplementTranslations, key);
  return lookUp(translationGetters[language](), key) ?? supplement?.[language] ?? '';
}

// Keys also come from replies, and "constructor" is no text.
function lookUp<Value>(table: Record<string, Value>, key: string) {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}

/** For what may show before the start-up has applied the language. */
export const translateByLayout = (key: string) => translate(key, null, layoutDirection.isRTL ? 'ar' : 'en');
