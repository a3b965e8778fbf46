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

function inBothLanguages(write: () => string | undefined) {
  return (['en', 'ar'] as const).map((language) => {
    TranslationManager.sharedInstance.updateAppLanguage(language);
    setI18nConfig('uae', language);
    return write();
  });
}

beforeAll(() => {
  TranslationManager.sharedInstance.initializeTranslations(TEXTS);
  FirebaseManager.sharedInstance.remoteConfig = { max_year: 2026 };
});

test.each([
  ['filter_label_21', 2006, 2026, false, '2006-2026', '2026-2006'],
  ['filter_label_21', 2006, 2025, true, '2006-2025', '2025-2006'],
  ['filter_label_22', 0, 200, false, '0k-200k+ km', '+200k-0k كم'],
  ['filter_label_22', 10, 190, true, '10k-190k km', '190k-10k كم'],
  ['filter_label_32', 0, 300, false, 'AED 0k-300k+', '+300k-0k درهم'],
  ['filter_label_32', 0, 290, true, 'AED 0k-290k', '290k-0k درهم'],
  ['monthly', 0, 10, false, 'AED 0-10k+/mo', '+10k-0k درهم/شهر'],
  ['EMI (Instalment)', 1, 7, true, 'AED 1.0-7.0k/mo', '7.0k-1.0k درهم/شهر'],
  ['filter_label_16', 0, 0, false, 'AED 0', '0 درهم'],
  ['filter_label_16', 8.1236, 8.1236, true, 'AED 8,124', '8,124 درهم'],
  ['interest_rate_label', 3, 3, true, '3.0%', '3.0%'],
])('%s from %d to %d', (filterText, lower, upper, isChanged, english, arabic) => {
  const mode = SLIDER_MODES.get(filterText);
  const reading = { lower, upper, min: 0, max: 10 };
  expect(inBothLanguages(() => mode?.text(reading))).toEqual([english, arabic]);
  expect(mode?.isChanged(reading)).toBe(isChanged);
});

const mileage: SellerScale = {
  sliderType: 'mileage',
  min: 5000,
  max: 301_000,
  stepsValue: 1000,
  mileageUnit: 'km',
};
const price: SellerScale = { sliderType: 'price', min: 0, max: 80_000, stepsValue: 500 };

test.each<[SellerScale, number | undefined, string, string]>([
  [mileage, 5000, '0 km', '0 km'],
  [mileage, 150_000, '150,000 km', '150,000 km'],
  [mileage, 301_000, '300,000+ km', '300,000+ km'],
  [price, undefined, 'AED 0', '0 درهم'],
  [{ ...price, sliderType: 'lastprice' }, 90_000, 'AED 90,000', '90,000 درهم'],
  [{ ...price, sliderType: 'buyerPrice', sliderCustomText: null }, 500, 'AED 500', '500 درهم'],
  [{ ...price, sliderType: 'buyerPrice', sliderCustomText: 'edit_offer' }, 500, 'Edit offer', 'عدّل العرض'],
  [{ ...price, sliderType: 'badge' }, 80_000, 'AED 80,000', '80,000 درهم'],
  [{ ...price, sliderType: 'badge' }, 90_000, 'AED 79,500', '79,500 درهم'],
])('a seller slider, case %#', (scale, value, english, arabic) => {
  expect(inBothLanguages(() => sellerSliderText(value, scale))).toEqual([english, arabic]);
});
