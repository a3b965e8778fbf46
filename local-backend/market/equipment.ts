/*
 * Decides which equipment a car shows and which of it to name first. Part of it is read from the
 * car's record; the rest is guessed from trim and market value, with some chance that hangs on the
 * car and the item. isFitted makes that decision for one item, and keyFeaturesOf runs it over all
 * groups and sorts what is left. Nothing is stored on the car, so the answer is worked out afresh
 * on each call and has to come out the same.
 */
import { type Wording, wording } from '../wording.ts';
import { type Car, chanceOf, type Feature } from './car.ts';

/** Something that is shown as a picture with its name in it. `symbol` names an installed icon. */
export type Tile = { id: string; name: Wording; symbol: string };

/** A number is how well equipped a car must be, from 0 to 1, to be likely to have it. */
type Fitted = number | ((car: Car) => boolean);

/**
 * The synonyms are kept apart from the name that is shown, each language as one string joined by
 * commas.
 */
export type Equipment = Tile & { synonyms: Wording; fitted: Fitted };

/** Each language gives the name, then its synonyms, with commas between. */
function item(symbol: string, en: string, ar: string, fitted: Fitted): Equipment {
  // The Arabic text must use the Arabic comma followed by a space. With a Latin comma it would not
  // be split, and the synonyms would end up in the name.
  const [[name = '', ...others], [arabicName = '', ...arabicOthers]] = [en.split(', '), ar.split('، ')];
  // The id comes from the English name alone: 'Four-wheel drive' becomes 'four-wheel-drive'. It is
  // also the key for chance in isFitted, so rewording a name can change which cars have the item,
  // and two items with the same name would share an id.
  return {
    id: name.toLowerCase().replace(/\W+/g, '-'),
    symbol,
    name: wording(name, arabicName),
    synonyms: wording(others.join(), arabicOthers.join()),
    fitted,
  };
}

/**
 * For what drawMachine has already settled. Reading the record keeps the equipment list in step
 * with the inspection, which looks at the same features.
 */
const recorded = (feature: Feature) => (car: Car) => car.features.includes(feature);

/**
 * The groups and their items stand in the order they are listed here, which also settles ties in
 * keyFeaturesOf. Items with a test of their own follow the car exactly; numbers leave room for
 * chance.
 */
export const equipment = [
  {
    title: wording('Comfort', 'الراحة'),
    items: [
      item('car-seat', 'Leather seats, upholstery', 'مقاعد جلد، كراسي، فرش', recorded('leather-seats')),
      item('weather-sunny', 'Sunroof, moonroof, panoramic roof', 'فتحة سقف، بانوراما', recorded('sunroof')),
      item('car-seat-cooler', 'Cooled seats, ventilated', 'مقاعد مبرّدة، تبريد، تهوية', 0.75),
      item('car-seat-heater', 'Heated seats, warm', 'مقاعد مدفّأة، تدفئة', 0.8),
      item('seat-recline-extra', 'Power seats, electric, memory', 'مقاعد كهربائية، ذاكرة', 0.5),
      item('snowflake', 'Climate control, AC, air conditioning', 'تكييف أوتوماتيك، مكيف', 0.25),
      item('fan', 'Rear air vents, AC, air conditioning', 'تكييف خلفي، مكيف', 0.3),
      item('key-wireless', 'Keyless entry, smart key', 'دخول ذكي، بصمة، مفتاح', 0.35),
      item('power', 'Push start, button, ignition', 'تشغيل بزر، بصمة', 0.35),
      item('car-cruise-control', 'Cruise control, speed', 'مثبت سرعة، كروز', 0.2),
      item(
        'seat-passenger',
        'Third row, 7 seater, seven seats',
        'صف ثالث، 7 مقاعد، عائلية',
        (car) => car.seats >= 7,
      ),
    ],
  },
  {
    title: wording('Safety', 'الأمان'),
    items: [
      item(
        'camera-outline',
        'Reversing camera, rear view, backup',
        'كاميرا خلفية، رجوع',
        recorded('reversing-camera'),
      ),
      item('parking', 'Parking sensors, park assist', 'حساسات ركن، سنسر', recorded('parking-sensors')),
      item('airbag', 'Airbags, SRS', 'وسائد هوائية، إيرباق', () => true),
      item('car-brake-abs', 'ABS, anti-lock brakes', 'مانع انغلاق، فرامل', () => true),
      item('car-traction-control', 'Stability control, ESP, traction', 'نظام الثبات، مانع انزلاق', 0.1),
      item('eye-outline', 'Blind spot alert, monitor', 'النقطة العمياء، تنبيه', 0.65),
      item('road-variant', 'Lane assist, lane keeping', 'مساعد المسار، تحديد المسار', 0.7),
      item('car-brake-alert', 'Emergency braking, collision, radar', 'فرملة طوارئ، رادار، تصادم', 0.7),
      item('car-tire-alert', 'Tyre pressure, TPMS, tire', 'ضغط الإطارات، كفرات', 0.25),
      item('car-child-seat', 'Child seat anchors, ISOFIX, baby', 'مثبت مقعد طفل، أيزوفكس', 0.1),
    ],
  },
  {
    title: wording('Technology', 'التقنية'),
    items: [
      item('map-marker-path', 'Navigation, GPS, maps', 'نظام ملاحة، خرائط', recorded('navigation')),
      item('gesture-tap', 'Touch screen, display, infotainment', 'شاشة لمس، نظام ترفيه', 0.3),
      item('bluetooth', 'Bluetooth, hands-free', 'بلوتوث، اتصال', 0.05),
      item('cellphone-link', 'Phone mirroring, smartphone', 'ربط الجوال، هاتف', 0.45),
      item('battery-charging-wireless', 'Wireless charger, charging pad', 'شاحن لاسلكي، شحن', 0.65),
      item('usb-port', 'USB ports, charging', 'منافذ شحن، يو إس بي', 0.05),
      item('speaker', 'Premium sound, speakers, audio', 'نظام صوت فاخر، سماعات', 0.7),
      item('speedometer', 'Digital cluster, dashboard, gauges', 'عدادات رقمية، طبلون', 0.65),
      item('car-windshield-outline', 'Head-up display, HUD', 'عرض على الزجاج، بروجكتر', 0.9),
    ],
  },
  {
    title: wording('Exterior', 'الخارج'),
    items: [
      item('tire', 'Alloy wheels, rims', 'جنوط ألمنيوم، عجلات', 0.2),
      item('car-light-high', 'LED headlights, lamps', 'مصابيح ليد، أنوار', 0.45),
      item('car-light-fog', 'Fog lights, lamps', 'مصابيح ضباب، كشافات', 0.3),
      item('mirror-rectangle', 'Folding mirrors, electric', 'مرايا قابلة للطي، كهربائية', 0.35),
      item('wiper', 'Rain sensor, wipers', 'حساس مطر، مساحات', 0.55),
      item('car-back', 'Power boot, electric, tailgate, trunk', 'باب خلفي كهربائي، شنطة', 0.7),
      item('car-door', 'Tinted windows, privacy glass', 'زجاج مظلل، تظليل', 0.3),
    ],
  },
  {
    title: wording('Driving', 'القيادة'),
    items: [
      item(
        'alpha-d-box-outline',
        'Automatic gearbox, transmission',
        'ناقل أوتوماتيك، قير',
        (car) => car.transmission === 'Automatic',
      ),
      item(
        'car-lifted-pickup',
        'Four-wheel drive, 4x4, 4WD, AWD',
        'دفع رباعي، دبل',
        (car) => ['suv', 'pick-up'].includes(car.bodyType) && car.trimLevel > 1,
      ),
      item('tune-variant', 'Drive modes, sport, eco', 'أنماط القيادة، سبورت', 0.5),
      item('slope-uphill', 'Hill assist, hill start', 'مساعد المرتفعات، طلوع', 0.35),
      item('car-brake-parking', 'Electric handbrake, auto hold', 'جلنط كهربائي، فرامل يد', 0.5),
    ],
  },
];

/** What the record names, and what goes with the car's trim and worth. */
export function isFitted(car: Car, { id, fitted }: Equipment) {
  // A test is final, with no chance added, so recorded features cannot contradict the record.
  if (typeof fitted === 'function') return fitted(car);
  // The worth counts up to 280,000, where the cap of 0.4 is reached; beyond that only the trim
  // helps. Middle trim at 140,000 gives 0.29 + 0.2 = 0.49.
  const level = car.trimLevel / 7 + Math.min(car.marketValue / 700_000, 0.4);
  // That car lands between about 0.34 and 0.69: sure of climate control at 0.25, in doubt about
  // power seats at 0.5, and without heated seats at 0.8. A head-up display at 0.9 takes the top
  // trim, since the middle one reaches 0.89 at most.
  return level + chanceOf(car, id).between(-0.15, 0.2) > fitted;
}

/** What a seller would name first: the rare things, and those that buyers filter by. */
export function keyFeaturesOf(car: Car) {
  // A copy with an empty record, used to tell recorded features from tests that hold without it.
  // The car itself stays as it was.
  const bare = { ...car, features: [] };
  // The sort may call this many times for one item, so it must give the same value each time; that
  // is why chance is tied to the car and the item.
  function rank({ id, fitted }: Equipment) {
    // The harder an item is to get, the higher it ranks, so the same figure serves as threshold
    // and as rarity.
    if (typeof fitted === 'number') return fitted;
    // What holds even for the bare car, such as airbags or an automatic gearbox, goes last with 0.
    // Recorded features land between 0.5 and 1, among the rarer items.
    return fitted(bare) ? 0 : chanceOf(car, id).between(0.5, 1);
  }
  return equipment
    .flatMap(({ items }) => items)
    .filter((each) => isFitted(car, each))
    .toSorted((one, other) => rank(other) - rank(one));
}
