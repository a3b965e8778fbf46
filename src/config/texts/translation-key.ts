/*
 * Joins the keys of the three built-in text tables, so a mistyped key fails to compile.
 */
import type { ArabicTranslations } from './arabic';
import type { EnglishTranslations } from './english';
import type { SupplementTranslations } from './supplement';

export type TranslationKey =
  keyof typeof EnglishTranslations | keyof typeof ArabicTranslations | keyof typeof SupplementTranslations;
