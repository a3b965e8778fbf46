import { ArabicTranslations } from '../../src/config/texts/arabic.ts';
import { EnglishTranslations } from '../../src/config/texts/english.ts';
import { Endpoints } from '../../src/network/endpoints.ts';
import { defaultSettings } from '../../src/platform/default-settings.ts';
import type { Language, Words } from './stop.ts';

const BUILT_IN: Record<Language, Record<string, string>> = {
  en: EnglishTranslations,
  ar: ArabicTranslations,
};

export const TOKEN = /<\/?[\w-]+>|\{\{\w+\}\}/;

export type Texts = Map<string, string>;

/** Every key with its text, the backend's over the built-in one, as the app has them. */
export async function fetchTexts(origin: string, language: Language): Promise<Texts> {
  const token = defaultSettings('uae', origin).REQUEST_SECRET;
  const reply = await fetch(`${origin}${Endpoints.GET_TRANSLATIONS}?token=${token}`);
  const { translations } = (await reply.json()) as { translations: Record<string, Record<Language, string>> };
  const served = Object.entries(translations).map(([key, texts]) => [key, texts[language]] as const);
  return new Map([...Object.entries(BUILT_IN[language]), ...served]);
}

const literally = (text: string) =>
  text
    .trim()
    .replace(/[.*+?^${}()|[\]\\/]/g, '\\$&')
    .replace(/\s+/g, '\\s*');

/** Matches the whole text in any case, and any value in the place of a token. */
export function patternOf(words: Words, language: Language, texts: Texts): RegExp {
  const given = typeof words === 'string' || words instanceof RegExp ? words : words[language];
  if (given instanceof RegExp) return given;
  const pieces = (texts.get(given) ?? given).split(TOKEN).map(literally);
  return new RegExp(`^\\s*${pieces.join('[^]*')}\\s*$`, 'i');
}
