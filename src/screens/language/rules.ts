/*
 * Maps each language to its id, analytics name and label key, and builds the analytics payload for
 * a change.
 */
import type { Language } from '@/config/language';

export const LANGUAGES = {
  ar: { id: '2', name: 'arabic', label: 'language_switcher_arabic' },
  en: { id: '1', name: 'english', label: 'language_switcher_english' },
} as const;

export const otherLanguage = (language: Language): Language => (language === 'ar' ? 'en' : 'ar');

export function languageSelectedEvent(
  previous: Language | undefined,
  selected: Language,
  isFromMore: boolean,
) {
  // A first start that picks Arabic gives 'first_open', 'arabic', 'app_launch'.
  return {
    previous_language: previous ? LANGUAGES[previous].name : 'first_open',
    new_selection: LANGUAGES[selected].name,
    source: isFromMore ? 'menu' : 'app_launch',
  };
}
