import { runAs } from '@test/run-as';
import { TranslationManager } from '@/config/translation-manager';
import { formatPrice, getMilesShortForm } from './units';

test.each([
  ['uae', 'en', 'AED 45,000'],
  ['uae', 'ar', '45,000 درهم'],
  ['ksa', 'en', 'SAR 45,000'],
  ['ksa', 'ar', '45,000 ريال'],
] as const)('a price in %s, %s', (region, language, text) => {
  runAs({ region, language });
  expect(formatPrice(45_000)).toBe(text);
});

test("the server's currency label holds in either edition", () => {
  runAs({ region: 'ksa' });
  TranslationManager.sharedInstance.updateObject({ filter_label_9: { en: 'SR', ar: 'ر.س' } });
  expect(formatPrice(10)).toBe('SR 10');
});

test('only the number 0 means miles', () => {
  runAs();
  expect([0, '0', 1].map(getMilesShortForm)).toEqual(['mi', 'km', 'km']);
});
