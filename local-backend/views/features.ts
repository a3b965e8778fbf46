/*
 * Builds the reply that describes a car's warranty, service history, equipment, tags and selling
 * points. featuresOf is the way in: it hands the car to one helper for each part, and the reader's
 * language to those that pick a wording. The helpers share no state, so their order does not
 * matter. Tags go out as text keys without a wording, and selling points go out in both languages.
 * The service history wordings are exported because the view of a sold car shows them too.
 */
import type { CarFeatureHighlights } from '../../src/network/operations/car-extras.ts';
import { type Car, chanceOf } from '../market/car.ts';
import { equipment, isFitted, keyFeaturesOf } from '../market/equipment.ts';
import { serviceHistoryOf } from '../market/seller-tags.ts';
import { sellingPoints, sellingPointsOf, warrantyOf } from '../market/selling-points.ts';
import { languagePrefix, pagePaths } from '../page-paths.ts';
import { picturePaths } from '../picture-paths.ts';
import { DAY } from '../time.ts';
import { type Language, longDate, type Wording, wording } from '../wording.ts';
import { aboutCarOf } from './about-car.ts';
import type { Reader } from './reader.ts';

const KEY_FEATURES = 8;

/** By the text keys that the app tells the rows apart by. */
const labels = {
  car_highlights_key_9: wording('Manufacturer warranty', 'ضمان الوكيل'),
  car_features_9: wording('Warranty', 'الضمان'),
  service_contract_expires_label: wording('Service contract', 'عقد الصيانة'),
  car_highlights_key_12: wording('Service history', 'سجل الصيانة'),
};

/**
 * Keyed by the kinds of warranty that overviewsOf looks up once it has ruled out the
 * manufacturer's, so a new kind needs an entry here.
 */
const ourWarranties = {
  free: wording('One year free, on engine and transmission', 'سنة مجانًا على المحرك وناقل الحركة'),
  'for-sale': wording('Can be added when you buy', 'يمكن إضافته عند الشراء'),
};

export const serviceHistories = {
  dealer: wording('Full, at the dealer', 'كامل لدى الوكالة'),
  garage: wording('Full, at an independent garage', 'كامل لدى ورشة مستقلة'),
  partial: wording('Some invoices', 'بعض الفواتير'),
};

const specsKeys = {
  gcc: 'car_highlights_key_1',
  american: 'car_highlights_key_2',
  other: 'car_highlights_key_6',
  saudi: 'saudi_specs',
};

function overviewsOf(car: Car, language: Language) {
  // Both dates below are drawn from this in a fixed order, whether or not their rows are shown.
  // The contract's draw is therefore the second one for a car without a warranty too.
  const random = chanceOf(car, 'cover');
  const warranty = warrantyOf(car);

  const until = (end: number) => wording(`Until ${longDate(end, 'en')}`, `حتى ${longDate(end, 'ar')}`);
  // The draw is passed as a day of January, and Date.UTC carries the excess into later months: for
  // a car of 2020, a draw of 60 gives 1 March 2025.
  const warrantyEnd = Date.UTC(car.year + 5, 0, random.whole(1, 365));
  const contractEnd = car.publishedAt + random.whole(150, 365) * DAY;
  const row = (t_key: keyof typeof labels, value: Wording) => ({
    t_key,
    key: labels[t_key][language],
    title: value[language],
    // Nobody has seen the papers of a car that its seller manages.
    verified: car.tier !== 'seller-managed',
    info_icon_visible: t_key === 'car_features_9' || t_key === 'service_contract_expires_label',
  });

  // A condition that fails leaves false or undefined in the list, and flatMap drops it by putting
  // an empty array in its place. The two warranty conditions exclude each other, so at most one of
  // those rows appears.
  return [
    warranty === 'manufacturer' && row('car_highlights_key_9', until(warrantyEnd)),
    warranty && warranty !== 'manufacturer' && row('car_features_9', ourWarranties[warranty]),
    car.features.includes('service-contract') && row('service_contract_expires_label', until(contractEnd)),
    !car.isNew && row('car_highlights_key_12', serviceHistories[serviceHistoryOf(car)]),
  ].flatMap((each) => each || []);
}

/**
 * Trim level 1 gets no tag, level 2 gets semi_loaded and level 3 fully_loaded. Petrol is left
 * unsaid, while another fuel is sent in lower case.
 */
function tagsOf(car: Car) {
  return [
    { t_key: 'regional_specs_label', value: specsKeys[car.specs] },
    car.firstOwner && { t_key: 'first_owner' },
    car.trimLevel > 1 && { t_key: car.trimLevel === 3 ? 'fully_loaded' : 'semi_loaded' },
    car.features.includes('warranty') && { t_key: 'warranty_text' },
    car.seats === 7 && { t_key: 'car_features_7' },
    car.fuel !== 'Petrol' && { t_key: 'fuel_type', value: car.fuel.toLowerCase() },
  ].flatMap((each) => each || []);
}

function categoriesOf(car: Car, language: Language) {
  return equipment.map(({ title, items }) => {
    // Fitted items come first, as true counts for 1 and false for 0. The sort is stable, so each
    // half keeps the order of the table: if only the second and fourth of four items are fitted,
    // the order becomes 2, 4, 1, 3.
    const features = items
      .map((item) => ({
        title: item.name[language],
        search_strings: item.synonyms[language].split(','),
        icon: `/${picturePaths.feature(item.id, language)}`,
        selected: isFitted(car, item),
      }))
      .toSorted((one, other) => Number(other.selected) - Number(one.selected));
    const selected = features.filter((feature) => feature.selected).length;
    return { title: title[language], selected, total: features.length, features };
  });
}

function whatsIncludedOf(car: Car, origin: string) {
  return sellingPointsOf(car).map((name) => {
    // The prefix depends on region and language, so the link is built once for each language
    // instead of being translated.
    const pageIn = (language: Language) =>
      origin + languagePrefix(car.region, language) + pagePaths.sellingPoint(name);
    return {
      title: sellingPoints[name].title,
      iconUrl: origin + picturePaths.sellingPoint(name),
      clickUrl: wording(pageIn('en'), pageIn('ar')),
    };
  });
}

export function featuresOf(car: Car, { language, origin }: Reader): CarFeatureHighlights {
  const keyFeatures = keyFeaturesOf(car)
    .slice(0, KEY_FEATURES)
    .map(({ id, name }) => ({ title: name[language], icon: `/${picturePaths.feature(id, language)}` }));

  return {
    overviews: { data: overviewsOf(car, language) },
    highlights_rebrand: { data: keyFeatures },
    whats_included: whatsIncludedOf(car, origin),
    aboutCar: aboutCarOf(car, language),
    allFeatures: { data: categoriesOf(car, language) },
    tags: tagsOf(car),
  };
}
