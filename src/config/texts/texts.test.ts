import { textKeysIn, usedTextKeys } from '@test/used-text-keys';
import { ArabicTranslations } from './arabic';
import { EnglishTranslations } from './english';
import { SupplementTranslations } from './supplement';

function withSupplement(table: Record<string, string>, language: 'en' | 'ar') {
  const supplement = Object.entries(SupplementTranslations).map(
    ([key, texts]) => [key, texts[language]] as const,
  );
  return new Map([...supplement, ...Object.entries(table)]);
}

const english = withSupplement(EnglishTranslations, 'en');
const arabic = withSupplement(ArabicTranslations, 'ar');

// Besides the bracketed tokens, three texts are filled by bare words.
const TOKEN = /<[^<>]+>|\{\{\w+\}\}|\b(?:num|ammount)\b|(?<![\d,])000?\b/g;
const BARE_TOKENS: Record<string, RegExp> = { out_of_total_app: /total/g, success_fee_apply: /currency/g };

function tokens(key: string, text = '') {
  const found = [TOKEN, BARE_TOKENS[key]].flatMap((pattern) => (pattern && text.match(pattern)) ?? []);
  return found.filter((token) => token !== '<br>').sort();
}

test('every key that the code uses has a text in both languages', () => {
  const used = usedTextKeys();

  expect(used).not.toHaveLength(0);
  expect(used.filter(({ key }) => !english.has(key) || !arabic.has(key))).toEqual([]);
});

test('the search for used keys knows each way of naming one', () => {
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

  expect(differing).toEqual([{ key: 'success_fee_apply', en: ['ammount', 'currency'], ar: ['ammount'] }]);
});
