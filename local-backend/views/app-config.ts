/*
 * Assembles the remote configuration that the app asks for. The groups that depend on neither
 * region nor language are built once, when the module loads; appConfigOf spreads them into each
 * answer and adds the texts, prices, numbers and switches that belong to the edition and language.
 * Values known elsewhere, such as the loan term, the interest rate and the oldest year for
 * selling, are taken from their own constants so that app and backend agree.
 */
import type {
  AppConfigBody,
  MakeAndModel,
  PopularMake,
  SellCriteria,
} from '../../src/config/remote-config.ts';
import { LONGEST_LOAN_YEARS } from '../../src/constants/loan-terms.ts';
import { sellDefaults } from '../../src/constants/sell-defaults.ts';
import { defaultSettings, type Region } from '../../src/platform/default-settings.ts';
import { helplines } from '../expected-settings.ts';
import { type Specs, specsCodes, specsNames } from '../market/car.ts';
import { cityListOf } from '../market/places.ts';
import { INTEREST_PERCENT } from '../market/pricing.ts';
import { gatewayKeys } from '../pages/payment.ts';
import { bankNames, picturePaths, type SheetName, type TierName } from '../picture-paths.ts';
import { typicalMileages } from '../selling/estimate.ts';
import { currentYear } from '../time.ts';
import { inBoth, type Language, slug, wording } from '../wording.ts';
import type { Reader } from './reader.ts';

// Most values travel as texts, the structured ones as JSON inside a text. The app parses those, so an object
// in their place would stop its start.
const json = JSON.stringify;

/** Unlocks the on-screen log of an app that runs against this backend. */
const LOG_PASSWORD = process.env.ROVENDIX_DEBUGGING_PASSWORD || 'showmethelogs';

/**
 * The order here is the order of the logos on the home screen list. Each name is also slugged into
 * the path of its logo, so a new make needs a picture under that slug.
 */
const popularMakes = ['Toyota', 'Nissan', 'Mercedes', 'BMW', 'Hyundai', 'Kia', 'Ford', 'Porsche'];

/**
 * Off is written as text too, and '0' is truthy in JavaScript. Code that reads a switch has to
 * convert it first, as priceFloorOf does with vat_enable through Number.
 */
const switches = {
  enable_reserve_car: '1',
  enable_make_offer: '1',
  enable_finance: '1',
  ksa_enable_finance: '1',
  enable_login: '1',
  enable_sell_car: '1',
  enable_fuel_type: '1',
  enable_blog_car_talk: '1',
  enable_zero_down: '1',
  enable_language_switch: '1',
  vat_enable: '1',
  marketing_logs_enabled: '1',
  auto_create_alert: '1',
  price_summaries_section_show: '1',
  ad_size_trigger_email_enable: '1',
  app_rate_popup_enabled: '1',
  Show_Tutorial_Explore: '0',
  remotely_initialise_clarity: 'false',
};

/**
 * The cutoff year comes from the same constant as the sell criteria and the mileage table in
 * appConfigOf, so the three move together.
 */
const limits = {
  max_recommended_count: '30',
  max_recent_ads_count: '20',
  max_similar_for_recommended: '10',
  ads_to_show_in_carousel_home: '5',
  sleep_hours_start_time: '23',
  sleep_hours_end_time: '9',
  detail_two_button_start_time: '9',
  detail_two_button_end_time: '19',
  notifications_prompt_last_shown_validity_v1: '72',
  last_search_send_delay: '300',
  offer_response_time_limit: '48',
  otp_resend_timer: '60',
  ad_mismatch_last_trigger_time_in_seconds: '3600',
  ad_mismatch_local_storage_hold_count: '10',
  interested_buyer_car_visit_max_days: '7',
  interested_buyer_car_visit_counter: '3',
  cutoff_sell_year: String(sellDefaults.SELL_CATERIA.year),
  max_milage_us: '186000',
  max_milage_other: '300000',
  detail_action_buttons_ab_test_split: '50',
  google_reviews_split: '50',
  send_otp_service_sequence: json([1, 2, 2, 3, 3]),
  hard_update_versions: json([]),
  rate_clause_for_favourite: json({ start: 2, factor: 5 }),
  rate_clause_for_test_drive: json({ start: 1, factor: 4 }),
  rate_clause_for_ad_view: json({ start: 2, factor: 8 }),
};

/**
 * priceFloorOf takes a setting named minimum_success_fees. With a flat fee of 2500 and 5 percent
 * VAT, its floor is the larger of 2625 and 1000, so the minimum matters just for small fees.
 */
const finance = {
  emi_min_value: '0',
  emi_max_value: '10000',
  downpayment_min_value: '5000',
  downpayment_max_value: '200000',
  downpayment_default_value: '10000',
  loan_period_default_value: String(LONGEST_LOAN_YEARS),
  interest_rate: String(INTEREST_PERCENT),
  min_track_price_percent: '0.8',
  montly_salary_finance_pre_approval: '5000',
  offer_slider_min_value: '0.6',
  minimum_success_fees: '1000',
  price_change_tolerance_percentage: '40',
};

/**
 * A make without a model stands for the make as a whole in the list. JSON.stringify drops the
 * undefined Model, so ['MINI'] becomes {"Make":"MINI"}.
 */
const lifestyle = (...entries: [make: string, model?: string][]) =>
  json(entries.map(([Make, Model]): MakeAndModel => ({ Make, Model })));

/**
 * String.raw keeps the backslash of \d, which a plain template would lose. The pattern wants four
 * digits in a row, Western or Arabic: 45000 matches, 450 does not. The keys of car_options are the
 * same numbers as a car's trimLevel.
 */
const lists = {
  listing_filters: 'used_car = 1',
  regex_make_offer: String.raw`([\d٠-٩]{4,}|last price|discount|offer|آخر سعر|السعر النهائي|خصم|تخفيض)`,
  availabale_languages: { 1: 'en', 2: 'ar' },
  why_rovendix_section_for_app: ['smooth_buying', 'expert_advisors', 'trusted_partner'],
  car_options: json({
    1: { strapi_key: 'base_option' },
    2: { strapi_key: 'semi_loaded' },
    3: { strapi_key: 'fully_loaded' },
  }),
  luxury_filters_make: lifestyle(['Mercedes'], ['Porsche'], ['Lexus'], ['Range Rover'], ['Bentley']),
  small_but_mighty_makes: lifestyle(['Volkswagen', 'Golf'], ['MINI'], ['Suzuki'], ['Kia', 'Picanto']),
  family_sized_makes: lifestyle(
    ['Nissan', 'Patrol'],
    ['Toyota', 'Land Cruiser'],
    ['Chevrolet', 'Tahoe'],
    ['Kia', 'Carnival'],
    ['Honda', 'Odyssey'],
  ),
};

const sheet = (name: SheetName) => inBoth((language) => picturePaths.sheet(name, language));
/**
 * Gives two entries for one logo, the Arabic one under the key with _ar: vettora_v2 and
 * vettora_v2_ar. The key is passed apart from the tier because some keys carry a suffix that the
 * picture's path does not know.
 */
const tierLogo = (key: string, tier: TierName, look: 'live' | 'sold') => ({
  [key]: `/${picturePaths.tierLogo(tier, look, 'en')}`,
  [`${key}_ar`]: `/${picturePaths.tierLogo(tier, look, 'ar')}`,
});

/**
 * Already a text when it goes under both bottom sheet keys; a further json there would encode it
 * twice.
 */
const sheets = json({
  ad_type_image: sheet('ad-type'),
  vettora_image: sheet('vettora'),
  autarko_image: sheet('autarko'),
  mercanta_image: sheet('mercanta'),
});

/**
 * Banks and popular makes are mapped from their name lists, so adding a name there also adds its
 * logo here.
 */
const pictures = {
  listing_screen_images_dimensions: json({ w: 750, h: 500 }),
  detail_screen_images_dimensions: json({ w: 750, h: 500 }),
  detail_screen_outer_images_dimensions: json({ w: 750, h: 500 }),
  banner_sheet_images: json(inBoth(picturePaths.tierBanner)),
  bottom_sheet_images: sheets,
  bottom_sheet_images_v2: sheets,
  ...tierLogo('vettora_v2', 'vettora', 'live'),
  ...tierLogo('vettora_sold_v2', 'vettora', 'sold'),
  ...tierLogo('autarko_v2', 'autarko', 'live'),
  ...tierLogo('autarko_sold_v2', 'autarko', 'sold'),
  ...tierLogo('mercanta', 'mercanta', 'live'),
  ...tierLogo('mercanta_sold', 'mercanta', 'sold'),
  trusted_partner_logos: json(bankNames.map((bank) => picturePaths.bankLogo(bank, 'colour'))),
  trusted_partner_logos_grey: json(bankNames.map((bank) => picturePaths.bankLogo(bank, 'grey'))),
  popular_make_logos_to_app_home_screen: json(
    popularMakes.map(
      (make): PopularMake => ({
        en_name: make,
        logo: `/${picturePaths.makeLogo(slug(make))}`,
        width: 32,
        height: 32,
      }),
    ),
  ),
  cta_color_on_detail_page: '#FF5450',
};

/**
 * Holds what changes with the language, and is therefore built anew for each answer. The same
 * notice serves before and after publishing.
 */
function textsIn(language: Language) {
  // Object.keys is typed as plain strings, hence the cast. The names are then swapped for their
  // codes, which become the keys of regional_specs.
  const specs = Object.keys(specsCodes) as Specs[];
  const notice = wording(
    'Appointments in your city may take a day longer than usual.',
    'قد تتأخر المواعيد في مدينتك يومًا عن المعتاد.',
  )[language];

  return {
    regional_specs: Object.fromEntries(
      specs.map((name) => [specsCodes[name], { title: specsNames[name][language] }]),
    ),
    book_test_drive_button_text: wording('Book Test Drive', 'احجز تجربة قيادة')[language],
    alert_box_heading: wording('Service update', 'تحديث عن الخدمة')[language],
    pre_publishing_alert_text: notice,
    post_publishing_alert_text: notice,
    disalowed_cities: 'sharjah',
  };
}

/** Ours accepts cars from all the cities of the KSA edition, and from some of the UAE's. */
function sellCriteriaOf(region: Region): SellCriteria {
  // The UAE gets the shared constant itself, so callers must not change it. The other edition gets
  // a copy with its own cities, each listed twice, by lower-case name and by id as text: a city
  // Jeddah with id 4 would give 'jeddah' and '4'.
  const criteria = sellDefaults.SELL_CATERIA;
  if (region === 'uae') return criteria;
  return { ...criteria, city: cityListOf(region).flatMap(({ id, name }) => [name.toLowerCase(), `${id}`]) };
}

/**
 * The language picks the words, while languageId is merely sent back as text. Neither is derived
 * from the other here, so the caller has to pass a matching pair.
 */
type Asker = Reader & { region: Region; languageId: number };

/**
 * The order of the spreads matters if a key is ever put in two groups: the later one wins. The
 * city list goes out both as JSON text, under cities, and as a real list, under
 * new_allowed_cities. The year is read on each call, so a backend left running over New Year moves
 * on with it.
 */
export function appConfigOf({ region, origin, language, languageId }: Asker): AppConfigBody {
  // Image servers, contact address and search credentials come from the edition's own defaults,
  // made for the origin by which this reader came.
  const settings = defaultSettings(region, origin);

  return {
    ...switches,
    // Its texts name a price in riyals.
    home_delivery_enabled: region === 'ksa' ? '1' : '0',
    ...limits,
    ...finance,
    ...lists,
    ...pictures,
    ...textsIn(language),
    language_id: String(languageId),
    max_year: String(currentYear()),
    milage_year_values: json(typicalMileages(sellDefaults.SELL_CATERIA.year)),
    simplified_test_drive: region === 'ksa' ? '1' : '0',
    enable_cta_on_detail_page: region === 'uae' ? '1' : '0',
    vat_percentage: region === 'ksa' ? '15' : '5',
    cities: json(cityListOf(region)),
    sell_criteria: json(sellCriteriaOf(region)),
    new_allowed_cities: cityListOf(region),
    main_image_server: settings.IMAGE_SERVER,
    other_image_server: settings.IMAGE_SERVER,
    generic_number: helplines[region].generic,
    buyer_number: helplines[region].buyer,
    seller_number: helplines[region].seller,
    emails: json({ contact_us: settings.CONTACT_US_EMAIL }),
    algolia_credentials: {
      ALGOLIA_APPLICATION_ID: settings.ALGOLIA_APPLICATION_ID,
      ALGOLIA_API_KEY: settings.ALGOLIA_API_KEY,
    },
    ad_size_client_secret_key: settings.AD_REPORT_SECRET,
    checkout_api_keys: json(gatewayKeys),
    enable_on_screen_debugging: json({
      enableOnScreenDebugging: true,
      onScreenDebuggingPassword: LOG_PASSWORD,
    }),
  };
}
