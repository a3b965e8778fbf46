import type { ComponentType } from 'react';
import type { TranslationKey } from '@/config/texts/translation-key';
import { appScreens } from '@/constants/app-screens';
import { type ScreenName, tabOwning } from '@/navigation/stacks';

export type RouteRow = {
  /** Asked for when the route is first opened; only then do the screen's modules run. */
  screen?: () => ComponentType;
  /** "title": our own header with the title. "none": the screen draws one. Else the stack's bar in that tone. */
  header: 'none' | 'title' | 'plain' | 'dark' | 'white';
  title: TranslationKey;
  hasBackTitle?: boolean;
  canSwipeBack?: boolean;
};

const sellCarStep: RouteRow = {
  header: 'none',
  title: 'sell_car',
  screen: () => require('@/screens/sell/wizard/car/sell-flow-phase1').SellFlowPhase1,
};

const sellLeadStep: RouteRow = {
  header: 'none',
  title: 'sell_car',
  canSwipeBack: false,
  screen: () => require('@/screens/sell/wizard/sell-flow-phase2').SellFlowPhase2,
};

export const routes: Record<ScreenName, RouteRow> = {
  [appScreens.sort]: {
    header: 'none',
    title: 'sort_label',
    screen: () => require('@/screens/search/sort/sort-ad').SortAd,
  },
  [appScreens.browse]: {
    header: 'none',
    title: 'filter_label_4',
    screen: () => require('@/screens/search/browse/browse').Browse,
  },
  [appScreens.search]: {
    header: 'none',
    title: 'View_all_deals',
    screen: () => require('@/screens/search/search/search-ad').SearchAd,
  },
  [appScreens.filter]: {
    header: 'none',
    title: 'filter_label_1',
    canSwipeBack: false,
    screen: () => require('@/screens/search/filter/filter-ad').FilterAd,
  },
  [appScreens.filter_make_modal]: {
    header: 'none',
    title: 'make_model_label',
    screen: () => require('@/screens/search/make-model/filter-make-model').FilterMakeModel,
  },
  [appScreens.home_screen]: {
    header: 'none',
    title: 'home',
    screen: () => require('@/screens/home/home-screen').HomeScreen,
  },
  [appScreens.more_initial]: {
    header: 'none',
    title: 'more_bottom_label',
    screen: () => require('@/screens/more/more').More,
  },
  [appScreens.language_switcher_screen]: {
    header: 'none',
    title: 'select_language_title',
    screen: () => require('@/screens/language/language-switcher').LanguageSwitcher,
  },
  [appScreens.notification]: {
    header: 'title',
    title: 'notification',
    screen: () => require('@/screens/notifications/notification-history').NotificationHistory,
  },
  [appScreens.sell_bottom]: {
    header: 'none',
    title: 'sell_car',
    screen: () => require('@/screens/seller/entry/sell').Sell,
  },
  [appScreens.featured_ad_webview]: {
    header: 'title',
    title: 'featured_ad',
    screen: () => require('@/screens/seller/featured-ad/featured-ad-webview').FeaturedAdWebview,
  },
  [appScreens.seller_portal_bottom]: {
    header: 'none',
    title: 'label_sell',
    screen: () => require('@/screens/seller/entry/seller-portal').SellerPortal,
  },
  [appScreens.login_screen]: {
    header: 'none',
    title: 'login_signup',
    screen: () => require('@/screens/account/sign-in/login-landing').LoginLanding,
  },
  [appScreens.user_profile]: {
    header: 'title',
    title: 'my_profile',
    screen: () => require('@/screens/account/profile/user-profile').UserProfile,
  },
  [appScreens.featured_listing]: {
    header: 'none',
    title: 'featured_list_notif',
    screen: () => require('@/screens/search/featured-listing/featured-listing').FeaturedListing,
  },
  [appScreens.special_login_screen]: {
    header: 'title',
    title: 'login',
    screen: () => require('@/screens/account/special-login/special-login').SpecialLogin,
  },
  [appScreens.three_d_view_screen]: {
    header: 'none',
    title: '3d_view',
    screen: () =>
      require('@/screens/car-detail/photos/three-d-view/car-three-dimensional-view').CarThreeDimensionalView,
  },
  [appScreens.ask_new_question_screen]: {
    header: 'none',
    title: 'ask_a_question',
    screen: () => require('@/screens/buyer/own-question/ask-question').AskQuestion,
  },
  [appScreens.test_drive_free_screen]: {
    header: 'none',
    title: 'bj_free_test_drive',
    screen: () =>
      require('@/screens/buyer/test-drive/slots/test-drive-free-selection').TestDriveFreeSelection,
  },
  [appScreens.car_highlights]: {
    header: 'none',
    title: 'car_highlights',
    screen: () => require('@/screens/car-detail/features/car-highlights').CarHighlights,
  },
  [appScreens.car_seller_notes]: {
    header: 'none',
    title: 'sellers_notes',
    screen: () => require('@/screens/car-detail/notes/car-seller-notes').CarSellerNotes,
  },
  [appScreens.schedule_pricing]: {
    header: 'none',
    title: 'new_sell_flow_screen_key_2',
    screen: () => require('@/screens/sell/booking/fees/schedule-pricing').SchedulePricingScreen,
  },
  [appScreens.schedule_appointment]: {
    header: 'none',
    title: 'new_sell_flow_screen_key_2',
    screen: () =>
      require('@/screens/sell/booking/appointment/schedule-appointment').ScheduleAppointmentScreen,
  },
  [appScreens.address_selection]: {
    header: 'none',
    title: 'select_your_location',
    screen: () => require('@/screens/sell/booking/address/address-selection').AddressSelection,
  },
  [appScreens.review_and_checkout]: {
    header: 'none',
    title: 'confirmation_label',
    screen: () => require('@/screens/sell/booking/review/review-checkout').ReviewCheckoutScreen,
  },
  [appScreens.payment_processing_screen]: {
    header: 'none',
    title: 'filter_label_5',
    canSwipeBack: false,
    screen: () => require('@/screens/sell/payment/payment-processing').PaymentProcessing,
  },
  [appScreens.area_selection_screen]: {
    header: 'none',
    title: 'area_label',
    screen: () => require('@/screens/seller/areas/area-selection').AreaSelection,
  },
  [appScreens.payment_screen]: {
    header: 'none',
    title: 'filter_label_5',
    screen: () => require('@/screens/sell/payment/payment-bank-card-info').PaymentBankCardInfoScreen,
  },
  [appScreens.eligibility_criteria]: {
    header: 'none',
    title: 'finance_eligibility_1',
    canSwipeBack: false,
    screen: () => require('@/screens/finance/questionnaire/eligibility-criteria').EligibilityCriteria,
  },
  [appScreens.test_drive_success]: {
    header: 'none',
    title: 'test_drive',
    canSwipeBack: false,
    screen: () => require('@/screens/buyer/success/test-drive-success').TestDriveSuccess,
  },
  [appScreens.photo_browser]: {
    header: 'title',
    title: 'photo',
    screen: () => require('@/screens/car-detail/photos/photo-browser').PhotoBrowser,
  },
  [appScreens.image_list_modal]: {
    header: 'none',
    title: 'photos',
    screen: () => require('@/screens/car-detail/photos/image-list/ad-image-listing').AdImageListing,
  },
  [appScreens.book_test_drive]: {
    header: 'none',
    title: 'book_test_drive',
    screen: () => require('@/screens/buyer/test-drive/form/book-test-drive').BookTestDrive,
  },
  [appScreens.buyer_inquiry]: {
    header: 'none',
    title: 'ask_a_question',
    screen: () => require('@/screens/buyer/inquiry/buyer-inquiry').BuyerInquiry,
  },
  [appScreens.car_gpt_inquiry]: {
    header: 'none',
    title: 'bot_name',
    screen: () => require('@/screens/buyer/assistant/car-gpt-inquiry').CarGptInquiry,
  },
  [appScreens.deal_type_detail]: {
    header: 'none',
    title: 'price_guidance_text_2',
    screen: () => require('@/screens/market-price/price-rating/deal-type-detail').DealTypeDetail,
  },
  [appScreens.make_an_offer]: {
    header: 'none',
    title: 'cta_2',
    screen: () => require('@/screens/buyer/offer/make-offer').MakeOffer,
  },
  [appScreens.price_drop_screen]: {
    header: 'none',
    title: 'track_price_label_2',
    screen: () => require('@/screens/buyer/price-drop/price-drop').PriceDrop,
  },
  [appScreens.web_view_component]: {
    header: 'none',
    title: 'rovendix_label',
    screen: () => require('@/screens/web-page/web-view-component').WebViewComponent,
  },
  [appScreens.loan_and_emi_calculator_screen]: {
    header: 'title',
    title: 'emi_loan_calculator',
    canSwipeBack: false,
    screen: () => require('@/screens/finance/calculator/loan-emi-calculator').LoanEmiCalculator,
  },
  [appScreens.finance_pre_approval_new_screen]: {
    header: 'none',
    title: 'finance_eligibility_1',
    screen: () => require('@/screens/finance/pre-approval/finance-pre-approval').FinancePreApproval,
  },
  [appScreens.about_car_screen]: {
    header: 'title',
    title: 'car_details',
    screen: () => require('@/screens/car-detail/highlights/about-car').AboutCar,
  },
  [appScreens.sell1]: {
    header: 'none',
    title: 'sell_car',
    screen: () => require('@/screens/seller/entry/sell').Sell,
  },
  [appScreens.sell_flow1]: sellCarStep,
  [appScreens.sell_flow11]: sellCarStep,
  [appScreens.sell_flow12]: sellCarStep,
  [appScreens.sell_flow13]: sellCarStep,
  [appScreens.sell_flow14]: sellCarStep,
  [appScreens.sell_flow15]: sellCarStep,
  [appScreens.sell_flow2]: sellLeadStep,
  [appScreens.sell_flow21]: sellLeadStep,
  [appScreens.car_detail]: {
    header: 'none',
    title: 'car_details',
    screen: () => require('@/screens/car-detail/car-detail').CarDetail,
  },
  [appScreens.seller_ads_list]: {
    header: 'title',
    title: 'sell_portal',
    screen: () => require('@/screens/seller/ads/seller-ads-list').SellerAdsList,
  },
  [appScreens.base_seller]: {
    header: 'none',
    title: 'add_detail',
    screen: () => require('@/screens/seller/portal/post-publishing-portal').PostPublishingPortal,
  },
  [appScreens.base_pre_publish_portal_screen]: {
    header: 'none',
    title: 'under_ads',
    canSwipeBack: false,
    screen: () => require('@/screens/sell/portal/pre-publishing-portal').PrePublishingPortal,
  },
  [appScreens.test_drive_availability_screen]: {
    header: 'none',
    title: 'test_drive_heading_new',
    screen: () => require('@/screens/seller/availability/test-drive-availability').TestDriveAvailability,
  },
  [appScreens.loan_insurance_screen]: {
    header: 'dark',
    title: 'currently_financed',
    screen: () => require('@/screens/sell/steps/loan/loan-insurance-selection').LoanInsuranceSelection,
  },
  [appScreens.manufacturer_warranty_screen]: {
    header: 'dark',
    title: 'car_highlights_key_9',
    screen: () => require('@/screens/sell/steps/warranty/manufactured-warranty').ManufacturedWarranty,
  },
  [appScreens.car_photos_pre_publishing]: {
    header: 'dark',
    title: 'all_photos',
    screen: () => require('@/screens/sell/steps/photos/ad-upload-photos').AdUploadPhotos,
  },
  [appScreens.service_history]: {
    header: 'dark',
    title: 'car_highlights_key_12',
    screen: () => require('@/screens/sell/steps/photos/service-proofs').ServiceHistory,
  },
  [appScreens.service_contract]: {
    header: 'dark',
    title: 'service_contract_expires_label',
    hasBackTitle: true,
    screen: () => require('@/screens/sell/steps/photos/service-proofs').ServiceContract,
  },
  [appScreens.review_and_publish_ad_screen]: {
    header: 'dark',
    title: 'continue_posting_ad',
    canSwipeBack: false,
    screen: () => require('@/screens/sell/review/review-publish-ad').ReviewPublishAd,
  },
  [appScreens.ad_performance_component_screen]: {
    header: 'none',
    title: 'sell_widget_item_5',
    screen: () => require('@/screens/seller/performance/ad-performance').AdPerformance,
  },
  [appScreens.pricing_component_screen]: {
    header: 'none',
    title: 'pricing_heading',
    screen: () => require('@/screens/seller/pricing/ad-pricing').AdPricing,
  },
  [appScreens.notification_component_screen]: {
    header: 'dark',
    title: 'notification_label',
    screen: () => require('@/screens/seller/notices/seller-notification').SellerNotification,
  },
  [appScreens.price_watchers_component_screen]: {
    header: 'none',
    title: 'watchers_heading',
    screen: () => require('@/screens/seller/watchers/ad-price-watcher').AdPriceWatcher,
  },
  [appScreens.edit_car_component_screen]: {
    header: 'none',
    title: 'edit_ad_label',
    screen: () => require('@/screens/seller/edit/edit-ad').EditAd,
  },
  [appScreens.trim_change_screen]: {
    header: 'dark',
    title: 'change_trim',
    screen: () => require('@/screens/seller/notices/trim-change').TrimChange,
  },
  [appScreens.seller_portal_badges_screen]: {
    header: 'none',
    title: 'sell_widget_item_4',
    screen: () => require('@/screens/seller/badges/seller-portal-badges').SellerPortalBadges,
  },
  [appScreens.offers_component_screen]: {
    header: 'none',
    title: 'sell_widget_item_1',
    screen: () => require('@/screens/seller/offers/ad-offers').AdOffersV2,
  },
  [appScreens.remove_questionaire_screen]: {
    header: 'none',
    title: 'remove_ad',
    canSwipeBack: false,
    screen: () => require('@/screens/seller/removal/remove-questionnaire').RemoveQuestionnaire,
  },
  [appScreens.feedback_remove_screen]: {
    header: 'none',
    title: 'give_feedback_label',
    screen: () => require('@/screens/seller/removal/feedback-remove').FeedbackRemove,
  },
  [appScreens.profile_info_setup]: {
    header: 'dark',
    title: 'complete_setup',
    screen: () => require('@/screens/sell/profile/profile-info-setup').ProfileInfoSetup,
  },
  [appScreens.password_setup]: {
    header: 'dark',
    title: 'change_password',
    screen: () => require('@/screens/seller/password/password-setup').PasswordSetup,
  },
  [appScreens.delete_account_screen]: {
    header: 'title',
    title: 'delete_account_title',
    screen: () => require('@/screens/account/delete-account/delete-account-screen').DeleteAccountScreen,
  },
  [appScreens.delete_account_succes_screen]: {
    header: 'none',
    title: 'account_deleted_heading',
    canSwipeBack: false,
    screen: () => require('@/screens/account/delete-account/delete-account-success').DeleteAccountSuccess,
  },
  [appScreens.appointment_view_screen]: {
    header: 'none',
    title: 'test_drive',
    screen: () => require('@/screens/buyer/appointment/appointment-view').AppointmentView,
  },
  [appScreens.accident_history_screen]: {
    header: 'title',
    title: 'accident_history_title',
    screen: () => require('@/screens/car-detail/notes/accident-history-screen').AccidentHistoryScreen,
  },
  [appScreens.recent_transaction_details]: {
    header: 'none',
    title: 'recent_transaction_data',
    screen: () =>
      require('@/screens/market-price/sold-car/recent-transaction-details').RecentTransactionDetails,
  },
  [appScreens.market_price_details]: {
    header: 'none',
    title: 'market_price_details',
    screen: () => require('@/screens/market-price/market-value/market-price-details').MarketPriceDetails,
  },
};

/** The routes that every tab's stack has. */
export const common = (Object.keys(routes) as ScreenName[]).filter((name) => !tabOwning(name));
