/*
 * Checks how prices, distances, year ranges and VAT notes read in both editions and both
 * languages. Each case first calls runAs to set the region, config and language, and only then
 * formats. The results pass through visible, so that no-break spaces and direction marks can be
 * seen in the expected texts.
 */
import { runAs } from '@test/run-as';
import { TranslationManager } from '@/config/translation-manager';
import type { Region } from '@/platform/default-settings';
import {
  beforeVat,
  formatDistance,
  formatDistanceRange,
  formatPrice,
  formatPriceRange,
  formatThousands,
  formatYearRange,
  translateWithAmounts,
} from './amounts';

/**
 * The switch is the text "1", not a number or a boolean.
 */
const config = { vat_enable: '1' };
const vat = '+ ضريبة القيمة المضافة';

// A no-break space is written "_", and the mark before figures without words "›".
const visible = (text: string) => text.replaceAll('\u00a0', '_').replaceAll('\u200f', '›');

// Each row holds a function and not a finished text, because the formatting has to happen after
// runAs, once per language. Rows that pass "en" expect the English form under Arabic as well. In
// the row from 400 to 300 with an open end, the start lies past the top of the scale, so only
// "400k+" is left.
test.each<[Region, () => string, string, string]>([
  ['uae', () => formatPrice(45_000), 'AED_45,000', '45,000_درهم'],
  ['ksa', () => formatPrice('45,000+'), 'SAR_45,000+', '45,000+_ريال'],
  ['uae', () => formatPrice(undefined), 'AED_0', '0_درهم'],
  ['ksa', () => formatPrice(1500, 'en'), 'SAR_1,500', 'SAR_1,500'],
  ['ksa', () => beforeVat(formatPrice(2500)), 'SAR_2,500 + VAT', `2,500_ريال ${vat}`],
  ['uae', () => beforeVat('2%'), '2% + VAT', `2% ${vat}`],
  ['uae', () => beforeVat(formatPrice(525, 'en'), 'en'), 'AED_525 + VAT', 'AED_525 + VAT'],
  ['uae', () => formatThousands(23.5), 'AED_23.5k', '23.5_ألف_درهم'],
  ['uae', () => formatPriceRange({ from: 25, to: 50 }), 'AED_25k-50k', '25 - 50_ألف_درهم'],
  ['ksa', () => formatPriceRange({ from: 0, to: 300, isOpen: true }), 'SAR_0k-300k+', '0 - 300+_ألف_ريال'],
  ['ksa', () => formatPriceRange({ from: 400, to: 300, isOpen: true }), 'SAR_400k+', '400+_ألف_ريال'],
  ['uae', () => formatPriceRange({ from: 25, to: 50 }, 'sentence'), 'AED_25k - 50k', '25 - 50_ألف_درهم'],
  [
    'uae',
    () => formatPriceRange({ from: '0.5', to: 10, isOpen: true }, 'monthly'),
    'AED_0.5-10k+/mo',
    '0.5 - 10+_ألف_درهم / شهر',
  ],
  ['uae', () => formatDistance(25_300, 'mi'), '25,300_mi', '25,300_mi'],
  [
    'uae',
    () => formatDistanceRange({ from: 10, to: 200, isOpen: true }, 'km'),
    '10k-200k+_km',
    '10 - 200+_ألف_km',
  ],
  ['uae', () => formatYearRange(2018, 2026), '2018-2026', '›2018 - 2026'],
])('%s: %s reads "%s" and «%s»', (region, write, english, arabic) => {
  // With no language given the run is in English, which is why the first expectation takes the
  // English column.
  runAs({ region, config });
  expect(visible(write())).toBe(english);
  runAs({ region, config, language: 'ar' });
  expect(visible(write())).toBe(arabic);
});

test('a price in a sentence has its currency on the right side, wherever the wording puts it', () => {
  runAs({ language: 'ar' });
  // The templates cover both placeholder styles, and the currency both before and after the
  // figure.
  TranslationManager.sharedInstance.updateObject({
    one: { en: '', ar: 'خفض <what> إلى <currency> <price>؟' },
    two: { en: '', ar: 'ادفع {{fee}} {{currency}}، أو <yy> <price>.' },
  });
  // No value is passed for <what>, so it must stay as it stands, while the currency moves from
  // before the price to after it.
  expect(visible(translateWithAmounts('one', { price: 9000 }))).toBe('خفض <what> إلى 9,000_درهم؟');
  // Here <yy> stands where the currency goes and must not leave a second one behind.
  expect(visible(translateWithAmounts('two', { price: 9000, fee: '100' }))).toBe(
    'ادفع 100_درهم، أو 9,000_درهم.',
  );
});

test("the server's name for the currency holds in either edition", () => {
  runAs({ region: 'ksa' });
  // This name replaces the edition's usual one: the table above expects SAR for the same region.
  TranslationManager.sharedInstance.updateObject({ filter_label_9: { en: 'SR', ar: 'ر.س' } });
  expect(visible(formatPrice(10))).toBe('SR_10');
});
