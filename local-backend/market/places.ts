/*
 * Describes where cars and offices can be, in English and Arabic, for the two editions. A helper
 * turns plain name pairs into the city table, which carries shares and areas. Lookups by region
 * have two sources: one filters this table, the other filters the app's own list by country id.
 * The two meet only in the city ids, so these have to agree.
 */
import { cities as builtIn } from '../../src/constants/cities.ts';
import type { Region } from '../../src/platform/default-settings.ts';
import { type Wording, wording } from '../wording.ts';

export type City = {
  /**
   * Has to occur in the app's list under the same country, or the market test finds cars outside
   * their own country.
   */
  id: number;
  region: Region;
  name: Wording;
  /** Its share of the edition's cars. */
  share: number;
  areas: Wording[];
};

/**
 * These are compared with country_id in the app's list; a wrong number would give an edition no
 * cities, or those of another country.
 */
export const countryIds = { uae: 1, ksa: 2 };
/**
 * Digits alone, without a plus sign.
 */
export const phonePrefixes = { uae: '971', ksa: '966' };

/**
 * The areas come as English keys with Arabic values and keep the order in which they are written.
 * Two areas of one city cannot share an English name, since the later key would replace the
 * earlier.
 */
function city(id: number, region: Region, share: number, name: Wording, areas: Record<string, string>): City {
  return { id, region, share, name, areas: Object.entries(areas).map(([en, ar]) => wording(en, ar)) };
}

/**
 * The shares add up to 100 within each region: 22 + 6 + 52 + 15 + 5 for the UAE and 50 + 28 + 13 +
 * 9 for KSA. Raising one without lowering another ends their reading as percentages.
 */
export const cities = {
  abuDhabi: city(1, 'uae', 22, wording('Abu Dhabi', 'أبوظبي'), {
    'Al Reem Island': 'جزيرة الريم',
    'Khalifa City': 'مدينة خليفة',
    'Al Khalidiyah': 'الخالدية',
    Mussafah: 'مصفح',
    'Yas Island': 'جزيرة ياس',
  }),
  ajman: city(2, 'uae', 6, wording('Ajman', 'عجمان'), {
    'Al Nuaimiya': 'النعيمية',
    'Al Rashidiya': 'الراشدية',
    'Al Jurf': 'الجرف',
  }),
  dubai: city(3, 'uae', 52, wording('Dubai', 'دبي'), {
    'Al Barsha': 'البرشاء',
    'Al Quoz': 'القوز',
    'Business Bay': 'الخليج التجاري',
    Deira: 'ديرة',
    'Dubai Marina': 'دبي مارينا',
    Jumeirah: 'جميرا',
    Mirdif: 'مردف',
    'Silicon Oasis': 'واحة السيليكون',
  }),
  sharjah: city(6, 'uae', 15, wording('Sharjah', 'الشارقة'), {
    'Al Majaz': 'المجاز',
    'Al Nahda': 'النهدة',
    'Al Khan': 'الخان',
    Muwaileh: 'مويلح',
  }),
  alAin: city(8, 'uae', 5, wording('Al Ain', 'العين'), {
    'Al Jimi': 'الجيمي',
    'Al Towayya': 'الطوية',
    Zakher: 'زاخر',
  }),
  riyadh: city(9, 'ksa', 50, wording('Riyadh', 'الرياض'), {
    'Al Olaya': 'العليا',
    'Al Malqa': 'الملقا',
    'Al Yasmin': 'الياسمين',
    'Al Qadisiyah': 'القادسية',
    'Al Nakheel': 'النخيل',
  }),
  jeddah: city(10, 'ksa', 28, wording('Jeddah', 'جدة'), {
    'Al Rawdah': 'الروضة',
    'Al Salamah': 'السلامة',
    'Al Hamra': 'الحمراء',
    Obhur: 'أبحر',
  }),
  dammam: city(11, 'ksa', 13, wording('Dammam', 'الدمام'), {
    'Al Faisaliyah': 'الفيصلية',
    'Al Shati': 'الشاطئ',
    'Al Mazruiyah': 'المزروعية',
  }),
  alKhobar: city(12, 'ksa', 9, wording('Al Khobar', 'الخبر'), {
    'Al Aqrabiyah': 'العقربية',
    'Al Rakah': 'الراكة',
    'Al Aziziyah': 'العزيزية',
  }),
};

/** The city whose areas are the office districts of the edition. */
export const OFFICE_CITY_ID = 0;

/**
 * Kept apart from the city table because one list spans several cities, such as Dubai, Abu Dhabi
 * and Sharjah.
 */
export const officeAreas: Record<Region, Wording[]> = {
  uae: [
    wording('Business Bay', 'الخليج التجاري'),
    wording('Downtown Dubai', 'وسط مدينة دبي'),
    wording('Dubai Internet City', 'مدينة دبي للإنترنت'),
    wording('Jebel Ali Free Zone', 'المنطقة الحرة بجبل علي'),
    wording('Jumeirah Lakes Towers', 'أبراج بحيرات جميرا'),
    wording('Al Maryah Island', 'جزيرة المارية'),
    wording('Masdar City', 'مدينة مصدر'),
    wording('Sharjah Airport Free Zone', 'المنطقة الحرة لمطار الشارقة'),
  ],
  ksa: [
    wording('Al Olaya', 'العليا'),
    wording('King Abdullah Financial District', 'مركز الملك عبدالله المالي'),
    wording('Diplomatic Quarter', 'الحي الدبلوماسي'),
    wording('Jeddah Corniche', 'كورنيش جدة'),
    wording('Al Andalus', 'الأندلس'),
    wording('Dhahran Techno Valley', 'وادي الظهران للتقنية'),
  ],
};

/**
 * The array is new at each call, but the city objects in it are those of the table, so changing
 * one changes it everywhere.
 */
export const citiesOf = (region: Region) => Object.values(cities).filter((each) => each.region === region);

/** The cities as the app's configuration lists them. */
export const cityListOf = (region: Region) =>
  builtIn.AVAILABLE_CITIES.filter((each) => each.country_id === countryIds[region]);
