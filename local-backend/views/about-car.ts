/*
 * Writes the fact sheet of a car in one language, as headed groups of label and value with a short
 * preview on top. Word tables supply the names of bodies, colours, fuels, gearboxes and trim
 * levels; small helpers inside aboutCarOf bind them to the language asked for.
 */
import type { CarFeatureHighlights } from '../../src/network/operations/car-extras.ts';
import {
  type BodyType,
  type Car,
  type Colour,
  type Fuel,
  mileageOf,
  namesOf,
  specsNames,
} from '../market/car.ts';
import { type Language, longDate, type Wording, wording } from '../wording.ts';

/**
 * Being a Record over BodyType, it stops compiling when a body type is added without its names.
 */
export const bodyTypeNames: Record<BodyType, Wording> = {
  suv: wording('SUV', 'دفع رباعي'),
  sedan: wording('Sedan', 'سيدان'),
  coupe: wording('Coupe', 'كوبيه'),
  hatchback: wording('Hatchback', 'هاتشباك'),
  convertible: wording('Convertible', 'مكشوفة'),
  'pick-up': wording('Pick-up', 'بيك أب'),
  van: wording('Van', 'فان'),
  wagon: wording('Wagon', 'واجن'),
  minivan: wording('Minivan', 'ميني فان'),
};

/**
 * The car's own values are the English words, so they serve as keys and only the Arabic is kept.
 * Colours, fuels and transmissions share one table, so a word used in two of them would have one
 * translation.
 */
export const arabicNames: Record<Colour | Fuel | Car['transmission'], string> = {
  Black: 'أسود',
  White: 'أبيض',
  Grey: 'رمادي',
  Red: 'أحمر',
  Orange: 'برتقالي',
  Yellow: 'أصفر',
  Brown: 'بني',
  Green: 'أخضر',
  Blue: 'أزرق',
  Purple: 'بنفسجي',
  Burgundy: 'عنابي',
  Gold: 'ذهبي',
  Silver: 'فضي',
  Petrol: 'بنزين',
  Diesel: 'ديزل',
  Hybrid: 'هايبرد',
  Electric: 'كهرباء',
  Automatic: 'أوتوماتيك',
  Manual: 'عادي',
};

/**
 * The keys are the numbers that a car holds as trimLevel.
 */
export const trimLevels = {
  1: wording('Basic', 'ستاندرد'),
  2: wording('Semi loaded', 'نص فل'),
  3: wording('Fully loaded', 'فل أوبشن'),
};

export function aboutCarOf(car: Car, language: Language): CarFeatureHighlights['aboutCar'] {
  const say = (en: string, ar: string) => wording(en, ar)[language];
  // The name is both the English text and the key to the Arabic one.
  const named = (name: keyof typeof arabicNames) => say(name, arabicNames[name]);
  // Here key is the label and title the value, always as text: the year 2020 goes out as '2020'.
  const row = (en: string, ar: string, value: string | number) => ({
    key: say(en, ar),
    title: String(value),
  });
  const { make, model } = namesOf(car, language);
  // This row and the next are made ahead because each is shown twice. The preview names the parts
  // differently: a row's key becomes its title, and a row's title its value.
  const owner = row('First owner', 'المالك الأول', car.firstOwner ? say('Yes', 'نعم') : say('No', 'لا'));
  const specs = row('Specs', 'المواصفات', specsNames[car.specs][language]);

  return {
    preview: {
      firstOwner: { title: owner.key, value: owner.title },
      spec: { title: specs.key, value: specs.title },
    },
    data: [
      {
        heading: say('General', 'معلومات عامة'),
        data: [
          row('Make', 'الماركة', make),
          row('Model', 'الموديل', model),
          row('Trim', 'الفئة', car.trim),
          row('Options', 'التجهيزات', trimLevels[car.trimLevel][language]),
          row('Year', 'سنة الصنع', car.year),
          specs,
        ],
      },
      {
        heading: say('Body and drive', 'الهيكل والمحرك'),
        data: [
          row('Body type', 'نوع الهيكل', bodyTypeNames[car.bodyType][language]),
          row('Colour', 'اللون', named(car.colour)),
          row('Seats', 'عدد المقاعد', car.seats),
          row('Fuel', 'الوقود', named(car.fuel)),
          row('Transmission', 'ناقل الحركة', named(car.transmission)),
        ],
      },
      {
        heading: say('History', 'سجل السيارة'),
        data: [
          row('Mileage', 'الممشى', mileageOf(car, language)),
          owner,
          row('Location', 'الموقع', car.city.name[language]),
          row('Listed on', 'تاريخ النشر', longDate(car.publishedAt, language)),
        ],
      },
    ],
  };
}
