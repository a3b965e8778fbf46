/*
 * Checks which source `translate` takes a text from, when subscribers hear of new server texts,
 * and how the language helpers differ from the one for the splash. The tests load texts into the
 * shared manager that `translate` reads.
 */
import { runAs } from '@test/run-as';
import { getLanguageIdForSplash, getPostFixWRTLanguage, isRTL } from './language';
import { translate } from './translate';
import { TranslationManager } from './translation-manager';

const manager = TranslationManager.sharedInstance;

beforeEach(() => runAs({ language: 'ar' }));

// 'constructor' is a member that plain objects inherit, so a bare index would return a function
// instead of ''.
test.each([
  ['the app language', 'error', undefined, 'خطأ'],
  ['the language asked for', 'error', 'en', 'Error'],
  ['the supplement', 'mi', 'en', 'mi'],
  ['nothing for a key of the other table', 'price_guidance_text_1', undefined, ''],
  ['nothing for an unknown key', 'constructor', undefined, ''],
] as const)('without server texts: %s', (_, key, language, expected) => {
  expect(translate(key, undefined, language)).toBe(expected);
});

test("a server's record wins, and is final where it lacks a language", () => {
  manager.initializeTranslations({ error: { en: 'X', ar: 'Y' } });
  expect([translate('error'), translate('error', undefined, 'en')]).toEqual(['Y', 'X']);

  // The new record replaces the old one whole: Arabic is now '' and neither the earlier 'Y' nor
  // the built-in text.
  manager.updateObject({ error: { en: 'Z' } });
  expect([translate('error'), translate('error', undefined, 'en')]).toEqual(['', 'Z']);
});

test('readers hear of later texts, but not of the same ones again', () => {
  manager.initializeTranslations(undefined);
  const heard = jest.fn();
  const stop = manager.subscribe(heard);

  manager.updateObject({ one: { ar: '1' } });
  manager.updateObject({ one: { ar: '1' } });
  manager.updateObject(undefined);
  manager.updateObject({ two: { ar: '2' } });
  stop();

  // Of the four updates, the repeated one and the undefined one stay silent. Both keys remain
  // readable, so an update adds to earlier texts.
  expect(heard).toHaveBeenCalledTimes(2);
  expect([translate('one'), translate('two')]).toEqual(['1', '2']);
});

test('fields follow the language, the splash follows the layout', () => {
  expect(getPostFixWRTLanguage('make')).toBe('make_ar');
  // 1 although the language is Arabic, because the layout here is left to right.
  expect(getLanguageIdForSplash()).toBe(1);

  runAs({ region: 'ksa' });
  manager.updateAppLanguage('none');
  expect(isRTL()).toBe(true);
});
