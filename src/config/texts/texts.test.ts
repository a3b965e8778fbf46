/*
 * Checks the built-in texts against the code that uses them, against each other and against the
 * local backend's corrections. The tests share two maps, one for each language, merged once at
 * load from the main table and the supplement. From there they go from the presence of keys,
 * through the tokens inside the texts, to the spelling of the Arabic.
 */
import { globSync, readFileSync } from 'node:fs';
import { textKeysIn, usedTextKeys } from '@test/used-text-keys';
import { corrections } from '../../../local-backend/views/corrections';
import { ArabicTranslations } from './arabic';
import { EnglishTranslations } from './english';
import { SupplementTranslations } from './supplement';

function withSupplement(table: Record<string, string>, language: 'en' | 'ar') {
  const supplement = Object.entries(SupplementTranslations).map(
    ([key, texts]) => [key, texts[language]] as const,
  );
  // The later entry wins in a Map, so a supplement text counts only where the main table lacks the
  // key. `translate` prefers them in the same order.
  return new Map([...supplement, ...Object.entries(table)]);
}

const english = withSupplement(EnglishTranslations, 'en');
const arabic = withSupplement(ArabicTranslations, 'ar');

// Besides the bracketed tokens, three texts are filled by bare words.
const TOKEN = /<[^<>]+>|\{\{\w+\}\}|\b(?:num|ammount)\b|(?<![\d,])000?\b/g;
const BARE_TOKENS: Record<string, RegExp> = { out_of_total_app: /total/g, success_fee_apply: /currency/g };

function tokens(key: string, text = '') {
  // Most keys have no bare tokens, so the second pattern is often undefined and is skipped. With
  // the global flag `match` gives whole matches, or null when there are none.
  const found = [TOKEN, BARE_TOKENS[key]].flatMap((pattern) => (pattern && text.match(pattern)) ?? []);
  // Sorted, because word order differs between the languages. Repeats are kept, so a token used
  // twice in one language must appear twice in the other. Line breaks may differ freely.
  return found.filter((token) => token !== '<br>').sort();
}

test('every key that the code uses has a text in both languages', () => {
  const used = usedTextKeys();

  // Without this, a search that found nothing would let the next check pass.
  expect(used).not.toHaveLength(0);
  expect(used.filter(({ key }) => !english.has(key) || !arabic.has(key))).toEqual([]);
});

test('the search for used keys knows each way of naming one', () => {
  // Holds decoys as well: 'Finished words', 'no_text', 'no_key' and the words under
  // `isDynamic={false}` must not be reported.
  const code = `
    const row = { label: 'in_a_table', title: 'Finished words', slug: 'no_text', trans: 'city' };
    translate(kind === 'no_key' ? 'either' : (given ?? 'or'));
    <Header title="in_a_prop" placeholder={useTranslation('hook')}>
      <Text isDynamic>
        content
      </Text>
      <Button isDynamic title="button" />
      <Text isDynamic={false}>words</Text>
    </Header>`;

  expect(textKeysIn(code, 'sample.tsx').sort()).toEqual(
    ['in_a_table', 'city', 'either', 'or', 'in_a_prop', 'hook', 'content', 'button'].sort(),
  );
});

test('both languages carry the same tokens, but for the currency of the success fee', () => {
  const differing = [...english.keys()]
    .map((key) => ({ key, en: tokens(key, english.get(key)), ar: tokens(key, arabic.get(key)) }))
    .filter(({ en, ar }) => en.join() !== ar.join());

  // The exception is spelled out in full, so the test also fails once that difference disappears.
  expect(differing).toEqual([{ key: 'success_fee_apply', en: ['ammount', 'currency'], ar: ['ammount'] }]);
});

test('a correction keeps every token of the text that it replaces', () => {
  const changed = Object.entries(corrections).filter(
    ([key, { en, ar }]) =>
      tokens(key, en).join() !== tokens(key, english.get(key)).join() ||
      tokens(key, ar).join() !== tokens(key, arabic.get(key)).join(),
  );
  // A key that neither map has is compared with an empty text, so its correction passes only if it
  // carries no tokens.
  expect(changed).toEqual([]);
});

// Without the texts that are read by a machine.
const FAULTS: Record<string, RegExp> = {
  'a second mark on a shadda': /[\u064b-\u0650\u0652]\u0651|\u0651[\u064b-\u0650\u0652]/,
  'a Latin comma, or a blank before the Arabic one': /[\u0621-\u064a»>], | ،/,
  'a quotation mark other than « »': /[“”"][\u0621-\u064a]|[\u0621-\u064a][“”"]/,
  'a percent sign before its figure': /% ?\d/,
  'a spelling of its own':
    /(?<![\u0600-\u06ff])(?:ال)?(?:اخرى|اخر|اعلان|اعلى|ارسال|انا|اي|العطله|الجمعه|الارضاء)(?![\u0600-\u06ff])|حسنا(?!ً)|اً/,
  'an English word that has an Arabic one': /\b(?:EMI|WhatsApp)\b/i,
};

/**
 * The patterns carry no global flag: with it, `test` would remember its position and could skip a
 * fault in the next text.
 */
const faultsOf = (text: string) => Object.keys(FAULTS).filter((fault) => FAULTS[fault]?.test(text));

test('Arabic is written in one way', () => {
  // Corrections come last and replace the table's text of the same key, so the wording they
  // replace is not examined.
  const shown = new Map([
    ...arabic,
    ...Object.entries(corrections).map(([key, { ar }]) => [key, ar] as const),
  ]);
  // They are split at their Latin commas.
  const lists = [...shown].flatMap(([key, text]) => (key.startsWith('finance_eligibility_10') ? text : []));
  // Takes single-quoted and backtick literals that stay on one line and keeps those with Arabic in
  // them. The paths are relative, so the run has to start in the project's root.
  const inCode = globSync(['src/**/*.{ts,tsx}', 'local-backend/**/*.ts'])
    .filter((file) => !/\.test\.|texts\/arabic|advice\/assistant/.test(file))
    .flatMap((file) => readFileSync(file, 'utf8').match(/'[^'\n]*'|`[^`\n]*`/g) ?? [])
    .filter((text) => /[،\u0621-\u064a]/.test(text));

  const texts = [...shown.values(), ...inCode].filter((text) => !lists.some((list) => text.includes(list)));
  // Each row is a text followed by its faults, so an undefined second element means none, and a
  // failure prints the text beside what is wrong with it.
  expect(texts.map((text) => [text, ...faultsOf(text)]).filter(([, fault]) => fault)).toEqual([]);
});
