/*
 * Describes the app configuration before and after parsing. `AppConfigBody` leaves each value
 * unknown, so code has to check or convert it before use, while `RemoteConfig` gives the types
 * that the rules must produce. `RemoteConfig` is an intersection of themed groups, but the object
 * itself is flat: the groups exist only for reading, and a name must not appear in two of them
 * with conflicting types.
 */
import type { CityInfo } from '@/constants/cities';

/** The reply of the app-configuration request. Most values are texts, the structured ones texts of JSON. */
export type AppConfigBody = Record<string, unknown>;

/** The backend writes a switch or a number as text or as number, as it pleases. */
export type Numeric = string | number;

export type Localized = { en: string; ar: string };
export type ImageDimensions = { w: number; h: number };
export type RateClause = { start: number; factor: number };
export type MakeAndModel = { Make: string; Model?: string };
export type PopularMake = { en_name: string; logo: string; width: number; height: number };

/**
 * The name search in `make-model-names.ts` walks its own list of these parts, so a part added here
 * is not searched until it is added there too.
 */
export type MakeModelPart = 'makes' | 'models' | 'modelSeries';
/**
 * Partial at two levels: a whole part may be absent, and an entry may have a name in one language
 * only. Readers must allow for both.
 */
export type MakeModelTranslations = Partial<Record<MakeModelPart, Record<string, Partial<Localized>>>>;

export type TierSheetImages = Record<
  'ad_type_image' | 'vettora_image' | 'autarko_image' | 'mercanta_image',
  Localized
>;

export type SellCriteria = {
  max_kms: number;
  max_miles: number;
  /**
   * In the KSA edition the built-in list mixes lower-case city names with city ids written as
   * text.
   */
  city: readonly string[];
  year: number;
  msg: string;
};

export type ContactNumbers = { generic_number: string; buyer_number: string; seller_number: string };

/**
 * Also the base of the Arabic field names: `Images` adds `_ar` to each, so 'vettora_v2' brings
 * 'vettora_v2_ar' and a new key here asks for two fields and two rules.
 */
export type TierLogoKey =
  'vettora_v2' | 'autarko_v2' | 'mercanta' | 'vettora_sold_v2' | 'autarko_sold_v2' | 'mercanta_sold';

/**
 * Most of these are not booleans. A bare truth test on a `Numeric` switch takes the text '0' for
 * on, so compare its numeric value instead.
 */
type Switches = {
  enable_reserve_car: Numeric;
  enable_make_offer: Numeric;
  enable_finance: Numeric;
  ksa_enable_finance: Numeric;
  enable_login: Numeric;
  enable_sell_car: Numeric;
  enable_fuel_type: Numeric;
  enable_blog_car_talk: Numeric;
  enable_zero_down: Numeric;
  enable_language_switch: Numeric;
  vat_enable: Numeric;
  home_delivery_enabled: Numeric;
  marketing_logs_enabled: Numeric;
  auto_create_alert: Numeric;
  price_summaries_section_show: number;
  simplified_test_drive: Numeric;
  /**
   * Text, not a boolean: its fallback 'false' is truthy.
   */
  remotely_initialise_clarity: string;
  ad_size_trigger_email_enable: Numeric;
  app_rate_popup_enabled: boolean;
  Show_Tutorial_Explore: boolean;
};

type Limits = {
  max_recommended_count: number;
  max_recent_ads_count: number;
  max_similar_for_recommended: number;
  ads_to_show_in_carousel_home: number;
  /**
   * The span may cross midnight. The built-in hours run from 23 to 9, where a plain test for start
   * <= hour < end would never hold.
   */
  sleep_hours_start_time: number;
  sleep_hours_end_time: number;
  /**
   * Absent when the reply has a body but lacks this key: the built-in 9 and 19 belong to the
   * configuration for a reply without a body, and the rule does not use them.
   */
  detail_two_button_start_time?: Numeric;
  detail_two_button_end_time?: Numeric;
  /** Hours. */
  notifications_prompt_last_shown_validity_v1: Numeric;
  /** Seconds. */
  last_search_send_delay: Numeric;
  /** Hours. */
  offer_response_time_limit: number;
  /** Seconds. */
  otp_resend_timer: Numeric;
  ad_mismatch_last_trigger_time_in_seconds: Numeric;
  ad_mismatch_local_storage_hold_count: Numeric;
  interested_buyer_car_visit_max_days?: Numeric;
  interested_buyer_car_visit_counter?: Numeric;
  cutoff_sell_year: number;
  max_year: number;
  max_milage_us: number;
  max_milage_other: number;
};

/** Amounts are in whole currency units here, not in the thousands of the search state. */
type Finance = {
  emi_min_value: number;
  emi_max_value: number;
  downpayment_min_value: number;
  downpayment_max_value: number;
  downpayment_default_value: number;
  loan_period_default_value: number;
  interest_rate: number;
  min_track_price_percent: number;
  montly_salary_finance_pre_approval: number;
  offer_slider_min_value: number;
  vat_percentage: Numeric;
  minimum_success_fees: Numeric;
  price_change_tolerance_percentage: Numeric;
};

type Texts = {
  book_test_drive_button_text?: string;
  pre_publishing_alert_text: string;
  post_publishing_alert_text: string;
  alert_box_heading: string;
  disalowed_cities: string[];
  listing_filters: string;
  regex_make_offer?: string;
  language_id: Numeric;
  inspection_payment_end_point: string;
  final_call_button_type: string;
  detail_action_buttons_ab_test_split: Numeric;
  /**
   * Left out of the parsed type, so its value does not come from a rule; the built-in one is
   * false.
   */
  show_version_a_detail_actions: boolean;
  google_reviews_split: Numeric;
};

type Images = Record<TierLogoKey | `${TierLogoKey}_ar`, string> & {
  main_image_server?: string;
  other_image_server?: string;
  /**
   * '' stands for no dimensions. It is falsy, so one truth test is enough to narrow the type to
   * the object.
   */
  detail_screen_images_dimensions: ImageDimensions | '';
  detail_screen_outer_images_dimensions: ImageDimensions | '';
  listing_screen_images_dimensions: ImageDimensions | '';
  banner_sheet_images: Localized | '';
  bottom_sheet_images: TierSheetImages | '';
  bottom_sheet_images_v2: TierSheetImages | '';
  /**
   * These lists fall back to empty ones, so a reader can loop over them without a check.
   */
  trusted_partner_logos: string[];
  trusted_partner_logos_grey: string[];
  popular_make_logos_to_app_home_screen: PopularMake[];
};

type Tables = {
  /**
   * The `undefined` makes the compiler ask for a check after each lookup, since the keys come from
   * data.
   */
  carOptions: Record<string, { strapi_key: string } | undefined>;
  cities: CityInfo[];
  allowed_cities: CityInfo[];
  translations: MakeModelTranslations;
  luxury_filters_make: MakeAndModel[];
  small_but_mighty_makes: MakeAndModel[];
  family_sized_makes: MakeAndModel[];
  milage_year_values: Record<string, Numeric>;
  sell_criteria: SellCriteria;
  regional_specs: Record<string, { title: string } | undefined>;
  availabale_languages: Record<string, string>;
  why_rovendix_section_for_app: string[];
  emails: { contact_us?: string };
  send_otp_service_sequence: number[];
  /**
   * This and the three rate clauses have no fallback in the parse: without their JSON text it
   * throws.
   */
  hard_update_versions: string[];
  rate_clause_for_favourite: RateClause;
  rate_clause_for_test_drive: RateClause;
  rate_clause_for_ad_view: RateClause;
};

type Services = {
  /**
   * Credentials that were sent without this field leave it absent; it is not filled from the
   * built-in ones.
   */
  ALGOLIA_APPLICATION_ID?: string;
  ALGOLIA_API_KEY?: string;
  checkout_api_keys: { qa_checkout_api_public_key?: string; live_checkout_api_public_key?: string };
  ad_size_client_secret_key: string;
  enable_on_screen_debugging: { enableOnScreenDebugging?: boolean; onScreenDebuggingPassword?: string };
  car_detail_screen_chat_cta: { enable_cta_on_detail_page: Numeric; cta_color_on_detail_page?: string };
};

/** The configuration as a reply leaves it. Before the start-up has loaded it, any key may be missing. */
export type RemoteConfig = Switches & Limits & Finance & Texts & Images & Tables & Services & ContactNumbers;
