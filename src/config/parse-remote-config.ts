/*
 * Turns the raw reply of the app-configuration request into the typed configuration. A table holds
 * one rule for each key; `parseRemoteConfig` hands every rule the value under its key together
 * with the whole body, drops results that are undefined and adds the contact numbers, whose
 * fallbacks depend on the edition. The rules read only the body and never each other's results, so
 * their order carries no meaning. A rule that throws ends the whole parse, so there is no
 * half-filled configuration.
 */
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { isKSA } from '@/constants/edition';
import { MAKES_MODELS_TRANSLATIONS } from '@/constants/makes-models';
import { StaticTexts } from '@/constants/static-texts';
import { settings } from '@/platform/settings';
import type { AppConfigBody, ContactNumbers, Numeric, RemoteConfig, SellCriteria } from './remote-config';
import { RemoteConfigDefaults as defaults } from './remote-config-defaults';
import {
  asSent,
  flag,
  floatOr,
  from,
  int,
  intIfSet,
  intOr,
  json,
  jsonIfSet,
  list,
  numberIfSet,
  type Rule,
  setOr,
} from './value-rules';

/**
 * `show_version_a_detail_actions` has no rule here, so a parse result alone is not yet a full
 * `RemoteConfig`.
 */
type ParsedConfig = Omit<RemoteConfig, 'show_version_a_detail_actions'>;
/**
 * Demands a rule for each key, also for the optional ones, and ties the rule's result to the type
 * of that key. A key added to `RemoteConfig` without a rule therefore does not compile.
 */
type Rules = { [Key in Exclude<keyof ParsedConfig, keyof ContactNumbers>]: Rule<ParsedConfig[Key]> };

/**
 * The country id is turned into a number because the comparison is strict. An id that is not
 * numeric becomes NaN, which equals nothing, and the list comes out empty.
 */
export function getBuiltInCities() {
  return AppConstants.AVAILABLE_CITIES.filter((city) => city.country_id === Number(settings.countryId));
}

/** The KSA edition advertises cars of all its cities. */
export function getBuiltInSellCriteria(): SellCriteria {
  const { SELL_CATERIA } = AppConstants;
  // Outside the KSA edition callers get the shared constant itself, not a copy, so they must not
  // change it.
  if (!isKSA()) return SELL_CATERIA;
  // Only `city` is replaced. Each city adds two entries, its name in lower case and its id as
  // text: `{ id: 7, name: 'Riyadh' }` would give 'riyadh' and '7'.
  return {
    ...SELL_CATERIA,
    city: getBuiltInCities().flatMap(({ id, name }) => [name.toLowerCase(), `${id}`]),
  };
}

/**
 * One rule shared by the switches whose fallback is the text '0' and not the number 0.
 */
const offUnlessSet = setOr('0');

/** A reply that brings credentials brings both: half of ours and half of theirs would open nothing. */
const searchCredential = (name: 'ALGOLIA_APPLICATION_ID' | 'ALGOLIA_API_KEY') =>
  from('algolia_credentials', (sent) => ((sent || AppConstants) as Pick<RemoteConfig, typeof name>)[name]);

/**
 * Ignores the value under its own key and builds the object from two other keys of the body. A
 * missing, empty or numeric 0 switch gives '0' with the accent colour. The text '0' is truthy, so
 * it takes the first branch and keeps the colour that was sent.
 */
const chatButton: Rules['car_detail_screen_chat_cta'] = (_, body) =>
  body.enable_cta_on_detail_page
    ? {
        enable_cta_on_detail_page: body.enable_cta_on_detail_page as Numeric,
        cta_color_on_detail_page: asSent<string>(body.cta_color_on_detail_page),
      }
    : { enable_cta_on_detail_page: '0', cta_color_on_detail_page: AppTheme.colors.accent };

/**
 * A function and not a constant, so that fallbacks that depend on the edition, the country or the
 * settings are worked out at each parse instead of once at import. `from` names the reply's key
 * where it differs from ours, as `car_options` does for `carOptions`. Finance constants kept in
 * thousands are multiplied by 1000 to give whole currency units: 10 would become 10000.
 */
const createRules = (): Rules => ({
  enable_reserve_car: offUnlessSet,
  enable_make_offer: offUnlessSet,
  enable_finance: offUnlessSet,
  ksa_enable_finance: offUnlessSet,
  enable_login: offUnlessSet,
  enable_sell_car: offUnlessSet,
  enable_fuel_type: offUnlessSet,
  enable_blog_car_talk: offUnlessSet,
  enable_zero_down: offUnlessSet,
  enable_language_switch: offUnlessSet,
  vat_enable: offUnlessSet,
  home_delivery_enabled: setOr(0),
  marketing_logs_enabled: setOr(0),
  auto_create_alert: setOr(0),
  price_summaries_section_show: intIfSet(0),
  simplified_test_drive: jsonIfSet('0'),
  remotely_initialise_clarity: setOr('false'),
  ad_size_trigger_email_enable: setOr(1),
  app_rate_popup_enabled: flag,
  Show_Tutorial_Explore: flag,

  max_recommended_count: intIfSet(defaults.max_recommended_count),
  max_recent_ads_count: intIfSet(defaults.max_recent_ads_count),
  max_similar_for_recommended: intIfSet(defaults.max_similar_for_recommended),
  ads_to_show_in_carousel_home: intIfSet(defaults.ads_to_show_in_carousel_home),
  sleep_hours_start_time: int,
  sleep_hours_end_time: int,
  detail_two_button_start_time: asSent,
  detail_two_button_end_time: asSent,
  notifications_prompt_last_shown_validity_v1: setOr(72),
  last_search_send_delay: setOr(300),
  offer_response_time_limit: numberIfSet(48),
  otp_resend_timer: setOr(60),
  ad_mismatch_last_trigger_time_in_seconds: setOr(3600),
  ad_mismatch_local_storage_hold_count: setOr(10),
  interested_buyer_car_visit_max_days: asSent,
  interested_buyer_car_visit_counter: asSent,
  cutoff_sell_year: intOr(2010),
  max_year: intOr(2023),
  max_milage_us: intIfSet(AppConstants.MAX_MILAGE_US),
  max_milage_other: intIfSet(AppConstants.MAX_MILAGE_OTHER),

  emi_min_value: intOr(AppConstants.DEFAULT_EMI_MIN),
  emi_max_value: intOr(AppConstants.DEFAULT_EMI_MAX * 1000),
  downpayment_min_value: intOr(AppConstants.DOWN_PAYMENT_MIN * 1000),
  downpayment_max_value: intOr(AppConstants.DOWN_PAYMENT_MAX * 1000),
  downpayment_default_value: intOr(AppConstants.DEFAULT_DOWN_PAYMENT * 1000),
  loan_period_default_value: intOr(AppConstants.DEFAULT_LOAN_PERIOD_YEARS),
  interest_rate: floatOr(AppConstants.DEFAULT_INTEREST_RATE),
  min_track_price_percent: floatOr(0.8),
  montly_salary_finance_pre_approval: numberIfSet(5000),
  offer_slider_min_value: numberIfSet(0.6),
  vat_percentage: setOr(5),
  minimum_success_fees: setOr('1000'),
  price_change_tolerance_percentage: setOr(40),

  book_test_drive_button_text: asSent,
  pre_publishing_alert_text: setOr(defaults.pre_publishing_alert_text),
  post_publishing_alert_text: setOr(defaults.post_publishing_alert_text),
  alert_box_heading: setOr(defaults.alert_box_heading),
  disalowed_cities: list,
  listing_filters: setOr('used_car = 1'),
  regex_make_offer: asSent,
  language_id: setOr(1),
  inspection_payment_end_point: setOr(AppConstants.INSPECTION_PAYMENT_END_POINT),
  final_call_button_type: setOr(''),
  detail_action_buttons_ab_test_split: setOr(50),
  google_reviews_split: setOr(50),

  main_image_server: asSent,
  other_image_server: asSent,
  detail_screen_images_dimensions: jsonIfSet(''),
  detail_screen_outer_images_dimensions: jsonIfSet(''),
  listing_screen_images_dimensions: jsonIfSet(''),
  banner_sheet_images: jsonIfSet(''),
  bottom_sheet_images: jsonIfSet(''),
  bottom_sheet_images_v2: jsonIfSet(''),
  vettora_v2: setOr(''),
  vettora_v2_ar: setOr(''),
  autarko_v2: setOr(''),
  autarko_v2_ar: setOr(''),
  mercanta: setOr(''),
  mercanta_ar: setOr(''),
  vettora_sold_v2: setOr(''),
  vettora_sold_v2_ar: setOr(''),
  autarko_sold_v2: setOr(''),
  autarko_sold_v2_ar: setOr(''),
  mercanta_sold: setOr(''),
  mercanta_sold_ar: setOr(''),
  trusted_partner_logos: jsonIfSet([]),
  trusted_partner_logos_grey: jsonIfSet([]),
  popular_make_logos_to_app_home_screen: jsonIfSet([]),

  carOptions: from('car_options', jsonIfSet({})),
  cities: jsonIfSet(getBuiltInCities()),
  allowed_cities: from('new_allowed_cities', setOr(getBuiltInCities())),
  translations: setOr(MAKES_MODELS_TRANSLATIONS),
  luxury_filters_make: jsonIfSet([]),
  small_but_mighty_makes: jsonIfSet([]),
  family_sized_makes: jsonIfSet([]),
  milage_year_values: jsonIfSet(StaticTexts.MILEAGE_DICT),
  sell_criteria: jsonIfSet(getBuiltInSellCriteria()),
  regional_specs: setOr({}),
  availabale_languages: setOr(AppConstants.AVAILABLE_LANGUAGES_HASH_MAP),
  why_rovendix_section_for_app: setOr([]),
  emails: jsonIfSet({}),
  send_otp_service_sequence: jsonIfSet([1, 2, 2, 3, 3]),
  hard_update_versions: json,
  rate_clause_for_favourite: json,
  rate_clause_for_test_drive: json,
  rate_clause_for_ad_view: json,

  ALGOLIA_APPLICATION_ID: searchCredential('ALGOLIA_APPLICATION_ID'),
  ALGOLIA_API_KEY: searchCredential('ALGOLIA_API_KEY'),
  checkout_api_keys: jsonIfSet({}),
  ad_size_client_secret_key: setOr(settings.AD_REPORT_SECRET),
  enable_on_screen_debugging: jsonIfSet({
    enableOnScreenDebugging: false,
    onScreenDebuggingPassword: settings.DEBUGGING_PASSWORD,
  }),
  car_detail_screen_chat_cta: chatButton,
});

/**
 * Each number falls back by itself, so a reply that brings only the buyer's number is completed
 * with the built-in generic and seller numbers.
 */
export function parseContactNumbers(body: AppConfigBody): ContactNumbers {
  // Both lists must keep the order generic, buyer, seller, as they are taken apart by position. In
  // the KSA edition the generic number also serves as the seller's.
  const [generic, buyer, seller] = isKSA()
    ? [settings.KSA_GENERIC_NUMBER, settings.KSA_BUYER_NUMBER, settings.KSA_GENERIC_NUMBER]
    : [defaults.generic_number, defaults.buyer_number, defaults.seller_number];
  // `||` lets an empty text fall back as well as an absent one. `String` comes after the choice:
  // applied to the sent value first, it would turn an absent number into the truthy text
  // 'undefined' and hide the fallback.
  return {
    generic_number: String(body.generic_number || generic),
    buyer_number: String(body.buyer_number || buyer),
    seller_number: String(body.seller_number || seller),
  };
}

/** Throws on a malformed or a missing required JSON text. */
export function parseRemoteConfig(body: AppConfigBody): ParsedConfig {
  // The filter leaves out undefined results, so those keys are absent and cannot overwrite
  // anything when the result is spread over another object. Values such as 0, '0', '' and false
  // stay.
  const entries = Object.entries(createRules())
    .map(([key, rule]) => [key, rule(body[key], body)])
    .filter(([, value]) => value !== undefined);
  // `Object.fromEntries` loses the types of the single keys, so the compiler checks nothing here;
  // the `Rules` type of the table is what vouches for the result.
  return { ...Object.fromEntries(entries), ...parseContactNumbers(body) };
}
