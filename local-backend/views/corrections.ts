/*
 * Lays two small tables of replacement texts over the app's own English and Arabic tables and
 * exports the result as one map from text key to wording. A key needs to stand in only one of the
 * two tables: the language that has no replacement is filled in from the app's own text, so each
 * entry carries both. The map is built once, when the module loads, and contains just the keys
 * named here, not the whole of the app's texts.
 */
import { ArabicTranslations } from '../../src/config/texts/arabic.ts';
import { EnglishTranslations } from '../../src/config/texts/english.ts';
import { wording } from '../wording.ts';

// What the app's own tables get wrong, or leave in English.

type Key = keyof typeof EnglishTranslations & keyof typeof ArabicTranslations;

/**
 * `Key` admits only names found in both of the app's tables, so a misspelt key fails to compile
 * and the fallback below has a text to read in either language. `monthly`, for example, is
 * replaced here but not in `arabic`, so its entry pairs 'Monthly' with the Arabic the app already
 * has.
 */
const english: Partial<Record<Key, string>> = {
  activeOffer_description1: 'We auto-rejected these offers because they were lower than your',
  autarko_inspection_title: 'Inspection reports are not available for Autarko cars',
  email_validation_error: 'Please enter a valid email.',
  enter_question_error: 'Please enter a question.',
  finance_eligibility_10:
    "3 months' bank statements, Salary certificate, Valuation certificate, Emirates ID, Passport, Visa, Driving license",
  great_price_guidance_text: 'Price for this car is a great value compared to similar cars',
  home_delivery_text_5: 'We will deliver to your doorstep',
  login_signup_price_alert: 'Login/Signup to set up price alert',
  monthly: 'Monthly',
  no_notifications_yet_secondary_buyer: 'Your notifications as a buyer will appear here.',
  no_notifications_yet_secondary_seller: 'Your notifications as a seller will appear here.',
  price_dropped_auto_badge_info_point_2: 'This badge will be displayed for 7 days',
  price_dropped_badge_info_point_2: 'Badge will be displayed for 7 days',
  rovendian: 'Joining you',
  test_drive_heading_new: 'Set test drive times',
  upcoming_appointments: 'Upcoming appointments',
  whatsapp_number: 'WhatsApp number',
  whatsapp_us_label: 'WhatsApp us',
};

/**
 * Names in angle brackets, such as `<price>` and `<currency>`, are placeholders. Nothing here
 * fills them, they travel on inside the text, so keep their spelling when rewording a sentence;
 * their position may follow the Arabic word order. The space at the start of `vat` belongs to the
 * text and separates it from whatever stands before it. A key may appear in both tables, as
 * `upcoming_appointments` does, and then neither of its texts comes from the app.
 */
const arabic: Partial<Record<Key, string>> = {
  // The home screen.
  language_switcher_arabic_2: 'العربية',
  like_new_filter: 'كأنها جديدة',
  luxury_filter: 'فاخرة',
  make_model_search_place_label: 'ابحث عن ماركة أو موديل',
  no_one_selling_service_ksa: 'استخدم الخدمة الأعلى تقييمًا لبيع السيارات في السعودية.',
  no_one_selling_service_uae: 'استخدم الخدمة الأعلى تقييمًا لبيع السيارات في الإمارات.',
  small_but_mighty_filter: 'صغيرة لكن قوية',
  somewhat_picky_filter: 'أنا صعب الإرضاء',
  upcoming_appointments: 'المواعيد القادمة',

  // Amounts, units and times.
  at: 'الساعة',
  ksa_day_price_off: 'خصم اليوم الوطني',
  miles_tag: 'ميل',
  month_short_text: 'شهر',
  vat: ' + ضريبة القيمة المضافة',

  // A car, and what a buyer does about it.
  appointment: 'موعد',
  car_remains_listed:
    'لا تزال السيارة معروضة بسعر <originalPrice> <currency>، لكنك اتفقت مع البائع على سعر <agreedPrice> <currency> (لمدة 48 ساعة).',
  dealer_whatsapp: 'واتساب',
  elibigible_for_finance_label1: 'أعلى قسط شهري قد تتأهل له: <price> <currency>',
  get_an_ad_package: 'احصل على باقة إعلانات مع',
  max_emi_label: 'أعلى قسط شهري',
  max_loan_period_Years: 'أقصى مدة تمويل لهذه السيارة هي <year_no> <year_label>',
  mojaz_card_title: 'سجل السيارة كاملًا، مجانًا!',
  noEMI: 'بدون قسط شهري',
  no_notifications_yet_secondary_buyer: 'ستظهر هنا إشعاراتك كمشترٍ.',
  no_notifications_yet_secondary_seller: 'ستظهر هنا إشعاراتك كبائع.',
  rejected_offer_in_days: 'رفض البائع عرضًا بقيمة <amount> <currency> <date>، لذلك ننصحك برفع عرضك',
  rejected_offer_in_days_not_accepted_status:
    'رفض البائع عرضًا قريبًا من <amount> <currency> <date>، لذلك ننصحك برفع عرضك',
  rovendian: 'يرافقك',
  seller_accepted_your_offer: 'وافق البائع على عرضك',
  seller_counter_offer: 'عرض مقابل من البائع: <price> <currency>',
  seller_last_price: 'السعر النهائي للبائع: <price> <currency>',

  // The seller's ad.
  action: 'رد على العرض',
  activate_badge: 'فعّل الشارة',
  ad_label: 'سعر الإعلان',
  attention_seeking_price: 'لجذب مزيد من الاهتمام إلى سيارتك، ننصحك بخفض سعر الإعلان إلى <amount> <currency>',
  counter_offer: 'أرسلت عرضًا مقابلًا بقيمة <counter-price> <currency>',
  confirm_price_change_heading_app: 'خفض <priceType> إلى <updatedPrice> <currency>؟',
  enquired_text_label: 'استفسروا',
  featured_end_date: 'إعلانك مميز حتى <endDate>',
  'hassle-free-action': 'خلّها على روفندكس',
  last_label: 'السعر النهائي',
  last_price_message: 'سعري النهائي غير القابل للتفاوض هو <amount> <currency>',
  negotiable_badge_info_point_1:
    'خفّض سعرك النهائي إلى <XXX> <currency> أو أقل. لن يغيّر ذلك السعر الذي يراه المشترون.',
  no_ad_found: 'لا توجد إعلانات',
  notify_appointment: 'سنبلغ المشتري ليحجز موعدًا إذا كان جادًا',
  notify_buyers: 'ممتاز! أبلغنا <buyers> بتغيير سعر إعلانك.',
  original_trim_customer_trim_diff:
    'أدخلت سيارتك بمواصفات <originalRegionalSpec> وفئة <originalTrim>. بعد فحصها نرى أنها بمواصفات <regionalSpec> وفئة <customerTrim>.',
  price_dropped_auto_badge_info_point_2: 'تظهر هذه الشارة لمدة 7 أيام',
  price_dropped_badge_info_point_2: 'تظهر الشارة لمدة 7 أيام',
  reject_offer_on_low_price:
    'سنرفض تلقائيًا أي عرض أقل من سعرك النهائي، وتُخصم عمولة قدرها <fee> <currency> من أي سعر بيع (بما في ذلك السعر النهائي)',
  week_end: 'أيام العطلة (السبت - الأحد)',
  week_end_ksa: 'أيام العطلة (الجمعة-السبت)',

  // The opinion asked for when an ad is removed.
  feedback_text_1: 'أخبرنا بالمزيد',
  feedback_text_2: 'لم تسر الأمور كما أردنا إطلاقًا',
  feedback_text_3: 'عادةً ما نقدّم أفضل من ذلك بكثير',
  feedback_text_4: 'هناك مجال للتحسين',
  feedback_text_5: 'يسعدنا رضاك!',
  feedback_text_6: 'رائع! أسعدت يومنا!',
  tap_here_to_type: 'اضغط هنا للكتابة',

  // Everywhere.
  general_app_1: 'الطريقة الأفضل لبيع أي سيارة في <city_name> - بيع سيارتي بسعر أعلى',
  intro_screen_sub_label_2: '<reviews_rating>/5 أعلى تقييم على جوجل. لقد جعلنا الأمر سهلًا ونعدك بذلك!',
  remaining_badge_days: 'الشارة فعالة <no_day> حتى انتهاء مدة الإعلان',
  generic_error_message: 'هناك خطأ ما. حاول مرة أخرى.',
  generic_error_message1: 'عفوًا! حدث خطأ ما. لم نتمكن من معالجة طلبك.',
  ok_button: 'حسنًا',
};

/**
 * The merge serves only to collect the names, each of them once even when both tables have it. The
 * merged values are dropped, so it does not matter that the Arabic text would win there. The cast
 * is needed because `Object.keys` returns plain strings.
 */
const keys = Object.keys({ ...english, ...arabic }) as Key[];

/**
 * The `??` falls back only where a key is missing, so a replacement set to an empty string would
 * be kept and would blank out the app's text. Taking `ok_button` through: `english` has no such
 * key, so the app's English text is used, while `arabic` supplies its own. A key in neither table
 * gets no entry at all, so whoever reads this map must have another source for it.
 */
export const corrections = Object.fromEntries(
  keys.map((key) => [
    key,
    wording(english[key] ?? EnglishTranslations[key], arabic[key] ?? ArabicTranslations[key]),
  ]),
);
