import type { Language } from './language';
import type { MakeModelPart, MakeModelTranslations } from './remote-config';

export type NameLookup = { translated: boolean; data: string };

const MOST_WORDS_IN_A_NAME = 8;
const PARTS: MakeModelPart[] = ['makes', 'models', 'modelSeries'];

/** The form in which two names are compared. */
export function normalizeName(name?: string | null) {
  return (name ?? '').replace(/[ -]/g, '').toLowerCase();
}

/** Goes by the table's keys, and the first match wins. */
export function findEnglishName(table: MakeModelTranslations, name: string, part: 'makes' | 'models') {
  const wanted = normalizeName(name);
  const parts = part === 'models' ? [table.models, table.modelSeries] : [table.makes];
  const match = parts
    .flatMap((entries) => Object.entries(entries ?? {}))
    .find(([key]) => normalizeName(key) === wanted);
  return (match?.[1].en || name).toLowerCase();
}

/** Goes by the names in the given language, makes first, and the last match wins. */
function findNames(table: MakeModelTranslations, text: string, source: Language) {
  const wanted = normalizeName(text);
  for (const part of PARTS) {
    const names = Object.values(table[part] ?? {}).findLast(
      (each) => each[source] && normalizeName(each[source]) === wanted,
    );
    if (names) return { part, names };
  }
  return undefined;
}

type TranslateName = (
  table: MakeModelTranslations,
  text: string,
  source: Language,
  target: Language,
) => NameLookup;

/** As searches are written: "land-cruiser". */
export const translateName: TranslateName = (table, text, source, target) => {
  const found = findNames(table, text, source);
  if (!found) return { translated: false, data: text.toLowerCase() };
  const name = (found.names[target] ?? '').toLowerCase();
  return { translated: true, data: found.part === 'makes' ? name : name.replace(' ', '-') };
};

/** As people write it: "Land Cruiser". */
export const spellName: TranslateName = (table, text, source, target) => {
  const found = findNames(table, text, source);
  return { translated: found !== undefined, data: found?.names[target] ?? text };
};

/** Translates "make model" from either language; the shortest run of words that is a name is the make. */
export function translatePhrase(
  table: MakeModelTranslations,
  phrase: string,
  target: Language,
  translate = translateName,
) {
  const lookUp = (words: string[]) => {
    const fromEnglish = translate(table, words.join(' '), 'en', target);
    return fromEnglish.translated ? fromEnglish : translate(table, words.join(' '), 'ar', target);
  };

  const words = phrase.split(' ');
  for (let length = 1; length <= Math.min(words.length, MOST_WORDS_IN_A_NAME); length++) {
    const head = lookUp(words.slice(0, length));
    if (head.translated) return `${head.data} ${lookUp(words.slice(length)).data}`.trim();
  }
  return phrase;
}
