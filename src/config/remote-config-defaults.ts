import { settings } from '@/platform/settings';
import type { RemoteConfig } from './remote-config';

/** The whole configuration of a run whose reply had no body. */
export const RemoteConfigDefaults = {
  book_test_drive_button_text: 'Book Test Drive',
  generic_number: settings.UAE_GENERIC_NUMBER,
  buyer_number: settings.UAE_BUYER_NUMBER,
  seller_number: settings.UAE_SELLER_NUMBER,
  detail_two_button_end_time: 19,
  detail_two_button_start_time: 9,
  Show_Tutorial_Explore: false,
  rate_clause_for_favourite: { start: 2, factor: 5 },
  rate_clause_for_test_drive: { start: 1, factor: 4 },
  rate_clause_for_ad_view: { start: 2, factor: 8 },
  app_rate_popup_enabled: false,
  sleep_hours_end_time: 9,
  sleep_hours_start_time: 23,
  max_recommended_count: 30,
  max_recent_ads_count: 20,
  max_similar_for_recommended: 10,
  ads_to_show_in_carousel_home: 5,
  disalowed_cities: [],
  pre_publishing_alert_text:
    'In accordance with the 24-hour disinfection drive, we have paused all car inspections to ensure the safety of our customers, staff and community. We will call back to schedule an inspection on April 19 once things clear up. In the meantime, stay safe!',
  post_publishing_alert_text:
    'In accordance with the 24-hour disinfection drive, we will be pausing car viewings until April 19. We will also add this full period back to the lifetime of your Ad so you do not lose any time. Stay safe!',
  alert_box_heading: 'COVID-19 Update',
  google_reviews_split: 50,
  emi_min_value: 0,
  emi_max_value: 10000,
  downpayment_min_value: 5000,
  downpayment_max_value: 100000,
  downpayment_default_value: 10000,
  loan_period_default_value: 5,
  interest_rate: 3.5,
  cutoff_sell_year: 2010,
  detail_action_buttons_ab_test_split: 50,
  show_version_a_detail_actions: false,
  final_call_button_type: '',
} satisfies Partial<RemoteConfig>;
