import { z } from 'zod';
import { SupplementTranslations } from '../../src/config/texts/supplement.ts';
import { Endpoints } from '../../src/network/endpoints.ts';
import type { CarouselItem, TranslationsReply } from '../../src/network/operations/start-up.ts';
import type { Region } from '../../src/platform/default-settings.ts';
import { pagePaths } from '../page-paths.ts';
import { type BannerName, bannerNames, picturePaths } from '../picture-paths.ts';
import { appConfigOf } from '../views/app-config.ts';
import { terms } from '../views/terms.ts';
import { wording } from '../wording.ts';
import { type Call, done, get, id, inField, inHeader, post, succeeded } from './operation.ts';

const languageIds = { en: 1, ar: 2 };

/** What the app's own tables get wrong, or leave in English. */
const corrections = {
  price_dropped_badge_info_point_2: wording('Badge will be displayed for 7 days', 'تظهر الشارة لمدة 7 أيام'),
  price_dropped_auto_badge_info_point_2: wording(
    'This badge will be displayed for 7 days',
    'تظهر هذه الشارة لمدة 7 أيام',
  ),
  activeOffer_description1: wording(
    'We auto-rejected these offers because they were lower than your',
    'رفضنا هذه العروض تلقائيًا لأنها أقل من',
  ),
  last_price_message: wording(
    'My last, non-negotiable, price is <currency> <amount>',
    'سعري النهائي غير القابل للتفاوض هو <amount> <currency>',
  ),
  confirm_price_change_heading_app: wording(
    'Reduce <priceType> Price to <currency> <updatedPrice>?',
    'خفض <priceType> إلى <updatedPrice> <currency>؟',
  ),
  last_label: wording('Last', 'السعر النهائي'),
  ad_label: wording('Ad', 'سعر الإعلان'),
  vat: wording(' + VAT', ' + ضريبة القيمة المضافة'),
  month_short_text: wording('mo', 'شهر'),
  ksa_day_price_off: wording('KSA Day Discount', 'خصم اليوم الوطني'),
  language_switcher_arabic_2: wording('Arabic', 'العربية'),
  no_ad_found: wording('Oops, no ads found', 'لا توجد إعلانات'),
  feedback_text_1: wording('Tell us more', 'أخبرنا بالمزيد'),
  feedback_text_2: wording("That didn't go to plan at all", 'لم تسر الأمور كما أردنا إطلاقًا'),
  feedback_text_3: wording('We generally do much better', 'عادةً ما نقدّم أفضل من ذلك بكثير'),
  feedback_text_4: wording('There is room for improvement', 'هناك مجال للتحسين'),
  feedback_text_5: wording('We’re happy that you’re happy!', 'يسعدنا رضاك!'),
  feedback_text_6: wording('Yayy that makes our day!', 'رائع! أسعدت يومنا!'),
  tap_here_to_type: wording('Tap here to type', 'اضغط هنا للكتابة'),
  seller_counter_offer: wording(
    "Seller's counter offer: <currency> <price>",
    'عرض مقابل من البائع: <price> <currency>',
  ),
  seller_last_price: wording(
    "Seller's last price: <currency> <price>",
    'السعر النهائي للبائع: <price> <currency>',
  ),
  car_remains_listed: wording(
    'Though the car remains listed for <currency> <originalPrice>, you have secured a deal for <currency> <agreedPrice> (valid for 48 hrs).',
    'لا تزال السيارة معروضة بسعر <originalPrice> <currency>، لكنك حصلت عليها بسعر <agreedPrice> <currency> (لمدة 48 ساعة).',
  ),
};

const bannerLinks: Record<BannerName, (region: Region) => string> = {
  'great-prices': (region) => `${pagePaths.listings(region)}/search?great_deal=1`,
  'family-suvs': (region) => `${pagePaths.listings(region)}/search?bodystyle=suv&features=family-sized`,
  'sell-your-car': pagePaths.sell,
};

export function configInForce(call: Call) {
  const { devices, today, configChanges } = call.world;
  const languageId = devices.byPushToken(call.pushToken)?.languageId ?? languageIds[call.language];
  return { ...appConfigOf({ ...call, today, languageId }), ...configChanges };
}

export const startUpOperations = [
  get(Endpoints.APP_CONFIG, { credential: inField('token') }, configInForce),

  get(
    Endpoints.GET_TRANSLATIONS,
    { credential: inField('token') },
    (): TranslationsReply => ({
      translations: { ...SupplementTranslations, ...corrections, terms_and_conditions: terms },
    }),
  ),

  get(Endpoints.GET_CAROUSEL_DATA, { credential: inHeader('secretkey') }, ({ origin, region, language }) =>
    succeeded<CarouselItem[]>(
      bannerNames.map((name, place) => ({
        id: place + 1,
        image_url: origin + picturePaths.homeBanner(name, language),
        destination_url: origin + bannerLinks[name](region),
      })),
    ),
  ),

  post(
    Endpoints.UPDATE_LANGUAGE,
    {
      credential: inField('token'),
      input: { device_id: z.string().min(1), language_id: id.pipe(z.literal([1, 2])) },
    },
    ({ input, world, pushToken }) => {
      world.devices.register(input.device_id, pushToken).languageId = input.language_id;
      return done;
    },
  ),
];
