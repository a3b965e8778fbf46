/*
 * Checks the words that sliders show in English and Arabic, and when a reading counts as changed.
 * The first table goes through `SLIDER_MODES`, the second through `sellerSliderText`. Both run the
 * same call once in each language and compare the pair, so the texts and the remote config have to
 * be set before the first case.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { setI18nConfig } from '@/config/translate';
import { TranslationManager } from '@/config/translation-manager';
import { type SellerScale, sellerSliderText } from './seller-slider-text';
import { SLIDER_MODES } from './slider-modes';

const TEXTS = {
  filter_label_9: { en: 'AED', ar: 'درهم' },
  km_tag: { en: 'km', ar: 'كم' },
  month_label: { en: 'month', ar: 'شهر' },
  edit_offer: { en: 'Edit offer', ar: 'عدّل العرض' },
};

/**
 * Both the translation manager and the i18n config are switched before `write` runs. The result is
 * in the order English, Arabic, which the expected pairs follow. Arabic stays set afterwards, so a
 * later call has to switch again, as this one does.
 */
function inBothLanguages(write: () => string | undefined) {
  return (['en', 'ar'] as const).map((language) => {
    TranslationManager.sharedInstance.updateAppLanguage(language);
    setI18nConfig('uae', language);
    return write();
  });
}

// `max_year` equals the upper year of the first case, which is expected to count as unchanged,
// while 2025 counts as changed.
beforeAll(() => {
  TranslationManager.sharedInstance.initializeTranslations(TEXTS);
  FirebaseManager.sharedInstance.remoteConfig = { max_year: 2026 };
});

test.each([
  ['filter_label_21', 2006, 2026, false, '2006-2026', '\u200f2006 - 2026'],
  ['filter_label_21', 2006, 2025, true, '2006-2025', '\u200f2006 - 2025'],
  ['filter_label_22', 0, 200, false, '0k-200k+\u00a0km', '0 - 200+\u00a0ألف\u00a0كم'],
  ['filter_label_22', 10, 190, true, '10k-190k\u00a0km', '10 - 190\u00a0ألف\u00a0كم'],
  ['filter_label_32', 0, 300, false, 'AED\u00a00k-300k+', '0 - 300+\u00a0ألف\u00a0درهم'],
  ['filter_label_32', 0, 290, true, 'AED\u00a00k-290k', '0 - 290\u00a0ألف\u00a0درهم'],
  ['monthly', 0, 10, false, 'AED\u00a00-10k+/mo', '0 - 10+\u00a0ألف\u00a0درهم / شهر'],
  ['EMI (Instalment)', 1, 7, true, 'AED\u00a01.0-7.0k/mo', '1.0 - 7.0\u00a0ألف\u00a0درهم / شهر'],
  ['filter_label_16', 0, 0, false, 'AED\u00a00', '0\u00a0درهم'],
  ['filter_label_16', 8.1236, 8.1236, true, 'AED\u00a08,124', '8,124\u00a0درهم'],
  ['interest_rate_label', 3, 3, true, '3.0%', '3.0%'],
])('%s from %d to %d', (filterText, lower, upper, isChanged, english, arabic) => {
  const mode = SLIDER_MODES.get(filterText);
  const reading = { lower, upper, min: 0, max: 10 };
  expect(inBothLanguages(() => mode?.text(reading))).toEqual([english, arabic]);
  expect(mode?.isChanged(reading)).toBe(isChanged);
});

/**
 * The ends read differently from the values between them: 5000 shows as 0 km, and 301,000, one
 * step above 300,000, as "300,000+".
 */
const mileage: SellerScale = {
  sliderType: 'mileage',
  min: 5000,
  max: 301_000,
  stepsValue: 1000,
  mileageUnit: 'km',
};
const price: SellerScale = { sliderType: 'price', min: 0, max: 80_000, stepsValue: 500 };

// A badge above the maximum falls back to one step below it, 80,000 - 500 = 79,500, whereas a last
// price of 90,000 is shown as it is.
test.each<[SellerScale, number | undefined, string, string]>([
  [mileage, 5000, '0\u00a0km', '0\u00a0km'],
  [mileage, 150_000, '150,000\u00a0km', '150,000\u00a0km'],
  [mileage, 301_000, '300,000+\u00a0km', '300,000+\u00a0km'],
  [price, undefined, 'AED\u00a00', '0\u00a0درهم'],
  [{ ...price, sliderType: 'lastprice' }, 90_000, 'AED\u00a090,000', '90,000\u00a0درهم'],
  [{ ...price, sliderType: 'buyerPrice', sliderCustomText: null }, 500, 'AED\u00a0500', '500\u00a0درهم'],
  [{ ...price, sliderType: 'buyerPrice', sliderCustomText: 'edit_offer' }, 500, 'Edit offer', 'عدّل العرض'],
  [{ ...price, sliderType: 'badge' }, 80_000, 'AED\u00a080,000', '80,000\u00a0درهم'],
  [{ ...price, sliderType: 'badge' }, 90_000, 'AED\u00a079,500', '79,500\u00a0درهم'],
])('a seller slider, case %#', (scale, value, english, arabic) => {
  expect(inBothLanguages(() => sellerSliderText(value, scale))).toEqual([english, arabic]);
});
