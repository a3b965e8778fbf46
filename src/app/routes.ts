import type { ComponentType } from 'react';
import type { TranslationKey } from '@/config/texts/translation-key';
import { appScreens } from '@/constants/app-screens';
import { type ScreenName, tabOwning } from '@/navigation/stacks';

type Header =
  /** The screen draws its own. */
  | { header: 'none' }
  /** The app's bar. Without a title here the screen gives it one. */
  | { header: 'title'; title?: TranslationKey };

export type RouteRow = Header & {
  /** Asked for when the route is first opened; only then do the screen's modules run. */
  screen: () => ComponentType<never>;
  canSwipeBack?: boolean;
};

const sellCarStep: RouteRow = {
  header: 'none',
  screen: () =>
    (
      require('@/screens/sell/wizard/car/sell-flow-phase1') as typeof import('@/screens/sell/wizard/car/sell-flow-phase1')
    ).SellFlowPhase1,
};

const sellLeadStep: RouteRow = {
  header: 'none',
  canSwipeBack: false,
  screen: () =>
    (
      require('@/screens/sell/wizard/sell-flow-phase2') as typeof import('@/screens/sell/wizard/sell-flow-phase2')
    ).SellFlowPhase2,
};

export const routes: Record<ScreenName, RouteRow> = {
  [appScreens.sort]: {
    header: 'none',
    screen: () =>
      (require('@/screens/search/sort/sort-ad') as typeof import('@/screens/search/sort/sort-ad')).SortAd,
  },
  [appScreens.browse]: {
    header: 'none',
    screen: () =>
      (require('@/screens/search/browse/browse') as typeof import('@/screens/search/browse/browse')).Browse,
  },
  [appScreens.search]: {
    header: 'none',
    screen: () =>
      (require('@/screens/search/search/search-ad') as typeof import('@/screens/search/search/search-ad'))
        .SearchAd,
  },
  [appScreens.filter]: {
    header: 'none',
    canSwipeBack: false,
    screen: () =>
      (require('@/screens/search/filter/filter-ad') as typeof import('@/screens/search/filter/filter-ad'))
        .FilterAd,
  },
  [appScreens.filter_make_modal]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/search/make-model/filter-make-model') as typeof import('@/screens/search/make-model/filter-make-model')
      ).FilterMakeModel,
  },
  [appScreens.home_screen]: {
    header: 'none',
    screen: () =>
      (require('@/screens/home/home-screen') as typeof import('@/screens/home/home-screen')).HomeScreen,
  },
  [appScreens.more_initial]: {
    header: 'none',
    screen: () => (require('@/screens/more/more') as typeof import('@/screens/more/more')).More,
  },
  [appScreens.language_switcher_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/language/language-switcher') as typeof import('@/screens/language/language-switcher')
      ).LanguageSwitcher,
  },
  [appScreens.notification]: {
    header: 'title',
    title: 'notification',
    screen: () =>
      (
        require('@/screens/notifications/notification-history') as typeof import('@/screens/notifications/notification-history')
      ).NotificationHistory,
  },
  [appScreens.sell_bottom]: {
    header: 'none',
    screen: () =>
      (require('@/screens/seller/entry/sell') as typeof import('@/screens/seller/entry/sell')).Sell,
  },
  [appScreens.featured_ad_webview]: {
    header: 'title',
    title: 'featured_ad',
    screen: () =>
      (
        require('@/screens/seller/featured-ad/featured-ad-webview') as typeof import('@/screens/seller/featured-ad/featured-ad-webview')
      ).FeaturedAdWebview,
  },
  [appScreens.seller_portal_bottom]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/seller/entry/seller-portal') as typeof import('@/screens/seller/entry/seller-portal')
      ).SellerPortal,
  },
  [appScreens.login_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/account/sign-in/login-landing') as typeof import('@/screens/account/sign-in/login-landing')
      ).LoginLanding,
  },
  [appScreens.user_profile]: {
    header: 'title',
    title: 'my_profile',
    screen: () =>
      (
        require('@/screens/account/profile/user-profile') as typeof import('@/screens/account/profile/user-profile')
      ).UserProfile,
  },
  [appScreens.featured_listing]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/search/featured-listing/featured-listing') as typeof import('@/screens/search/featured-listing/featured-listing')
      ).FeaturedListing,
  },
  [appScreens.special_login_screen]: {
    header: 'title',
    title: 'login',
    screen: () =>
      (
        require('@/screens/account/special-login/special-login') as typeof import('@/screens/account/special-login/special-login')
      ).SpecialLogin,
  },
  [appScreens.three_d_view_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/car-detail/photos/three-d-view/car-three-dimensional-view') as typeof import('@/screens/car-detail/photos/three-d-view/car-three-dimensional-view')
      ).CarThreeDimensionalView,
  },
  [appScreens.ask_new_question_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/buyer/own-question/ask-question') as typeof import('@/screens/buyer/own-question/ask-question')
      ).AskQuestion,
  },
  [appScreens.test_drive_free_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/buyer/test-drive/slots/test-drive-free-selection') as typeof import('@/screens/buyer/test-drive/slots/test-drive-free-selection')
      ).TestDriveFreeSelection,
  },
  [appScreens.car_highlights]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/car-detail/features/car-highlights') as typeof import('@/screens/car-detail/features/car-highlights')
      ).CarHighlights,
  },
  [appScreens.car_seller_notes]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/car-detail/notes/car-seller-notes') as typeof import('@/screens/car-detail/notes/car-seller-notes')
      ).CarSellerNotes,
  },
  [appScreens.schedule_pricing]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/sell/booking/fees/schedule-pricing') as typeof import('@/screens/sell/booking/fees/schedule-pricing')
      ).SchedulePricingScreen,
  },
  [appScreens.schedule_appointment]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/sell/booking/appointment/schedule-appointment') as typeof import('@/screens/sell/booking/appointment/schedule-appointment')
      ).ScheduleAppointmentScreen,
  },
  [appScreens.address_selection]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/sell/booking/address/address-selection') as typeof import('@/screens/sell/booking/address/address-selection')
      ).AddressSelection,
  },
  [appScreens.review_and_checkout]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/sell/booking/review/review-checkout') as typeof import('@/screens/sell/booking/review/review-checkout')
      ).ReviewCheckoutScreen,
  },
  [appScreens.payment_processing_screen]: {
    header: 'none',
    canSwipeBack: false,
    screen: () =>
      (
        require('@/screens/sell/payment/payment-processing') as typeof import('@/screens/sell/payment/payment-processing')
      ).PaymentProcessing,
  },
  [appScreens.area_selection_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/seller/areas/area-selection') as typeof import('@/screens/seller/areas/area-selection')
      ).AreaSelection,
  },
  [appScreens.payment_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/sell/payment/payment-bank-card-info') as typeof import('@/screens/sell/payment/payment-bank-card-info')
      ).PaymentBankCardInfoScreen,
  },
  [appScreens.eligibility_criteria]: {
    header: 'none',
    canSwipeBack: false,
    screen: () =>
      (
        require('@/screens/finance/questionnaire/eligibility-criteria') as typeof import('@/screens/finance/questionnaire/eligibility-criteria')
      ).EligibilityCriteria,
  },
  [appScreens.test_drive_success]: {
    header: 'none',
    canSwipeBack: false,
    screen: () =>
      (
        require('@/screens/buyer/success/test-drive-success') as typeof import('@/screens/buyer/success/test-drive-success')
      ).TestDriveSuccess,
  },
  [appScreens.photo_browser]: {
    header: 'title',
    title: 'photo',
    screen: () =>
      (
        require('@/screens/car-detail/photos/photo-browser') as typeof import('@/screens/car-detail/photos/photo-browser')
      ).PhotoBrowser,
  },
  [appScreens.image_list_modal]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/car-detail/photos/image-list/ad-image-listing') as typeof import('@/screens/car-detail/photos/image-list/ad-image-listing')
      ).AdImageListing,
  },
  [appScreens.book_test_drive]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/buyer/test-drive/form/book-test-drive') as typeof import('@/screens/buyer/test-drive/form/book-test-drive')
      ).BookTestDrive,
  },
  [appScreens.buyer_inquiry]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/buyer/inquiry/buyer-inquiry') as typeof import('@/screens/buyer/inquiry/buyer-inquiry')
      ).BuyerInquiry,
  },
  [appScreens.car_gpt_inquiry]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/buyer/assistant/car-gpt-inquiry') as typeof import('@/screens/buyer/assistant/car-gpt-inquiry')
      ).CarGptInquiry,
  },
  [appScreens.deal_type_detail]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/market-price/price-rating/deal-type-detail') as typeof import('@/screens/market-price/price-rating/deal-type-detail')
      ).DealTypeDetail,
  },
  [appScreens.make_an_offer]: {
    header: 'none',
    screen: () =>
      (require('@/screens/buyer/offer/make-offer') as typeof import('@/screens/buyer/offer/make-offer'))
        .MakeOffer,
  },
  [appScreens.price_drop_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/buyer/price-drop/price-drop') as typeof import('@/screens/buyer/price-drop/price-drop')
      ).PriceDrop,
  },
  [appScreens.web_view_component]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/web-page/web-view-component') as typeof import('@/screens/web-page/web-view-component')
      ).WebViewComponent,
  },
  [appScreens.loan_and_emi_calculator_screen]: {
    header: 'title',
    title: 'emi_loan_calculator',
    canSwipeBack: false,
    screen: () =>
      (
        require('@/screens/finance/calculator/loan-emi-calculator') as typeof import('@/screens/finance/calculator/loan-emi-calculator')
      ).LoanEmiCalculator,
  },
  [appScreens.finance_pre_approval_new_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/finance/pre-approval/finance-pre-approval') as typeof import('@/screens/finance/pre-approval/finance-pre-approval')
      ).FinancePreApproval,
  },
  [appScreens.about_car_screen]: {
    header: 'title',
    title: 'car_details',
    screen: () =>
      (
        require('@/screens/car-detail/highlights/about-car') as typeof import('@/screens/car-detail/highlights/about-car')
      ).AboutCar,
  },
  [appScreens.sell1]: {
    header: 'none',
    screen: () =>
      (require('@/screens/seller/entry/sell') as typeof import('@/screens/seller/entry/sell')).Sell,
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
    screen: () =>
      (require('@/screens/car-detail/car-detail') as typeof import('@/screens/car-detail/car-detail'))
        .CarDetail,
  },
  [appScreens.seller_ads_list]: {
    header: 'title',
    title: 'sell_portal',
    screen: () =>
      (
        require('@/screens/seller/ads/seller-ads-list') as typeof import('@/screens/seller/ads/seller-ads-list')
      ).SellerAdsList,
  },
  [appScreens.base_seller]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/seller/portal/post-publishing-portal') as typeof import('@/screens/seller/portal/post-publishing-portal')
      ).PostPublishingPortal,
  },
  [appScreens.base_pre_publish_portal_screen]: {
    header: 'none',
    canSwipeBack: false,
    screen: () =>
      (
        require('@/screens/sell/portal/pre-publishing-portal') as typeof import('@/screens/sell/portal/pre-publishing-portal')
      ).PrePublishingPortal,
  },
  [appScreens.test_drive_availability_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/seller/availability/test-drive-availability') as typeof import('@/screens/seller/availability/test-drive-availability')
      ).TestDriveAvailability,
  },
  [appScreens.loan_insurance_screen]: {
    header: 'title',
    screen: () =>
      (
        require('@/screens/sell/steps/loan/loan-insurance-selection') as typeof import('@/screens/sell/steps/loan/loan-insurance-selection')
      ).LoanInsuranceSelection,
  },
  [appScreens.manufacturer_warranty_screen]: {
    header: 'title',
    screen: () =>
      (
        require('@/screens/sell/steps/warranty/manufactured-warranty') as typeof import('@/screens/sell/steps/warranty/manufactured-warranty')
      ).ManufacturedWarranty,
  },
  [appScreens.car_photos_pre_publishing]: {
    header: 'title',
    screen: () =>
      (
        require('@/screens/sell/steps/photos/ad-upload-photos') as typeof import('@/screens/sell/steps/photos/ad-upload-photos')
      ).AdUploadPhotos,
  },
  [appScreens.service_history]: {
    header: 'title',
    screen: () =>
      (
        require('@/screens/sell/steps/photos/service-proofs') as typeof import('@/screens/sell/steps/photos/service-proofs')
      ).ServiceHistory,
  },
  [appScreens.service_contract]: {
    header: 'title',
    screen: () =>
      (
        require('@/screens/sell/steps/photos/service-proofs') as typeof import('@/screens/sell/steps/photos/service-proofs')
      ).ServiceContract,
  },
  [appScreens.review_and_publish_ad_screen]: {
    header: 'title',
    title: 'continue_posting_ad',
    canSwipeBack: false,
    screen: () =>
      (
        require('@/screens/sell/review/review-publish-ad') as typeof import('@/screens/sell/review/review-publish-ad')
      ).ReviewPublishAd,
  },
  [appScreens.ad_performance_component_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/seller/performance/ad-performance') as typeof import('@/screens/seller/performance/ad-performance')
      ).AdPerformance,
  },
  [appScreens.pricing_component_screen]: {
    header: 'none',
    screen: () =>
      (require('@/screens/seller/pricing/ad-pricing') as typeof import('@/screens/seller/pricing/ad-pricing'))
        .AdPricing,
  },
  [appScreens.notification_component_screen]: {
    header: 'title',
    title: 'notification_label',
    screen: () =>
      (
        require('@/screens/seller/notices/seller-notification') as typeof import('@/screens/seller/notices/seller-notification')
      ).SellerNotification,
  },
  [appScreens.price_watchers_component_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/seller/watchers/ad-price-watcher') as typeof import('@/screens/seller/watchers/ad-price-watcher')
      ).AdPriceWatcher,
  },
  [appScreens.edit_car_component_screen]: {
    header: 'none',
    screen: () =>
      (require('@/screens/seller/edit/edit-ad') as typeof import('@/screens/seller/edit/edit-ad')).EditAd,
  },
  [appScreens.trim_change_screen]: {
    header: 'title',
    title: 'change_trim',
    screen: () =>
      (
        require('@/screens/seller/notices/trim-change') as typeof import('@/screens/seller/notices/trim-change')
      ).TrimChange,
  },
  [appScreens.seller_portal_badges_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/seller/badges/seller-portal-badges') as typeof import('@/screens/seller/badges/seller-portal-badges')
      ).SellerPortalBadges,
  },
  [appScreens.offers_component_screen]: {
    header: 'none',
    screen: () =>
      (require('@/screens/seller/offers/ad-offers') as typeof import('@/screens/seller/offers/ad-offers'))
        .AdOffersV2,
  },
  [appScreens.remove_questionaire_screen]: {
    header: 'none',
    canSwipeBack: false,
    screen: () =>
      (
        require('@/screens/seller/removal/remove-questionnaire') as typeof import('@/screens/seller/removal/remove-questionnaire')
      ).RemoveQuestionnaire,
  },
  [appScreens.feedback_remove_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/seller/removal/feedback-remove') as typeof import('@/screens/seller/removal/feedback-remove')
      ).FeedbackRemove,
  },
  [appScreens.profile_info_setup]: {
    header: 'title',
    screen: () =>
      (
        require('@/screens/sell/profile/profile-info-setup') as typeof import('@/screens/sell/profile/profile-info-setup')
      ).ProfileInfoSetup,
  },
  [appScreens.password_setup]: {
    header: 'title',
    title: 'change_password',
    screen: () =>
      (
        require('@/screens/seller/password/password-setup') as typeof import('@/screens/seller/password/password-setup')
      ).PasswordSetup,
  },
  [appScreens.delete_account_screen]: {
    header: 'title',
    title: 'delete_account_title',
    screen: () =>
      (
        require('@/screens/account/delete-account/delete-account-screen') as typeof import('@/screens/account/delete-account/delete-account-screen')
      ).DeleteAccountScreen,
  },
  [appScreens.delete_account_succes_screen]: {
    header: 'none',
    canSwipeBack: false,
    screen: () =>
      (
        require('@/screens/account/delete-account/delete-account-success') as typeof import('@/screens/account/delete-account/delete-account-success')
      ).DeleteAccountSuccess,
  },
  [appScreens.appointment_view_screen]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/buyer/appointment/appointment-view') as typeof import('@/screens/buyer/appointment/appointment-view')
      ).AppointmentView,
  },
  [appScreens.accident_history_screen]: {
    header: 'title',
    title: 'accident_history_title',
    screen: () =>
      (
        require('@/screens/car-detail/notes/accident-history-screen') as typeof import('@/screens/car-detail/notes/accident-history-screen')
      ).AccidentHistoryScreen,
  },
  [appScreens.recent_transaction_details]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/market-price/sold-car/recent-transaction-details') as typeof import('@/screens/market-price/sold-car/recent-transaction-details')
      ).RecentTransactionDetails,
  },
  [appScreens.market_price_details]: {
    header: 'none',
    screen: () =>
      (
        require('@/screens/market-price/market-value/market-price-details') as typeof import('@/screens/market-price/market-value/market-price-details')
      ).MarketPriceDetails,
  },
};

/** The routes that every tab's stack has. */
export const common = (Object.keys(routes) as ScreenName[]).filter((name) => !tabOwning(name));
