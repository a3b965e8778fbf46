/*
 * Maps each screen name to its header, its swipe setting and a function that returns its
 * component, as one table for the stacks of the tabs. TabStack registers a tab's own routes and
 * then the common ones, looking both up here, while headerOptions turns a row into navigator
 * options. The common list is derived from the table's keys, so a new row joins it unless
 * tabOwning finds a tab for its name.
 */
import type { ComponentType } from 'react';
import type { TranslationKey } from '@/config/texts/translation-key';
import { appScreens } from '@/constants/app-screens';
import { type ScreenName, tabOwning } from '@/navigation/stacks';
import { DeleteAccountScreen } from '@/screens/account/delete-account/delete-account-screen';
import { DeleteAccountSuccess } from '@/screens/account/delete-account/delete-account-success';
import { UserProfile } from '@/screens/account/profile/user-profile';
import { LoginLanding } from '@/screens/account/sign-in/login-landing';
import { SpecialLogin } from '@/screens/account/special-login/special-login';
import { AppointmentView } from '@/screens/buyer/appointment/appointment-view';
import { CarGptInquiry } from '@/screens/buyer/assistant/car-gpt-inquiry';
import { BuyerInquiry } from '@/screens/buyer/inquiry/buyer-inquiry';
import { MakeOffer } from '@/screens/buyer/offer/make-offer';
import { AskQuestion } from '@/screens/buyer/own-question/ask-question';
import { PriceDrop } from '@/screens/buyer/price-drop/price-drop';
import { TestDriveSuccess } from '@/screens/buyer/success/test-drive-success';
import { BookTestDrive } from '@/screens/buyer/test-drive/form/book-test-drive';
import { TestDriveFreeSelection } from '@/screens/buyer/test-drive/slots/test-drive-free-selection';
import { CarDetail } from '@/screens/car-detail/car-detail';
import { CarHighlights } from '@/screens/car-detail/features/car-highlights';
import { AboutCar } from '@/screens/car-detail/highlights/about-car';
import { AccidentHistoryScreen } from '@/screens/car-detail/notes/accident-history-screen';
import { CarSellerNotes } from '@/screens/car-detail/notes/car-seller-notes';
import { AdImageListing } from '@/screens/car-detail/photos/image-list/ad-image-listing';
import { PhotoBrowser } from '@/screens/car-detail/photos/photo-browser';
import { CarThreeDimensionalView } from '@/screens/car-detail/photos/three-d-view/car-three-dimensional-view';
import { LoanEmiCalculator } from '@/screens/finance/calculator/loan-emi-calculator';
import { FinancePreApproval } from '@/screens/finance/pre-approval/finance-pre-approval';
import { EligibilityCriteria } from '@/screens/finance/questionnaire/eligibility-criteria';
import { HomeScreen } from '@/screens/home/home-screen';
import { LanguageSwitcher } from '@/screens/language/language-switcher';
import { MarketPriceDetails } from '@/screens/market-price/market-value/market-price-details';
import { DealTypeDetail } from '@/screens/market-price/price-rating/deal-type-detail';
import { RecentTransactionDetails } from '@/screens/market-price/sold-car/recent-transaction-details';
import { More } from '@/screens/more/more';
import { NotificationHistory } from '@/screens/notifications/notification-history';
import { Browse } from '@/screens/search/browse/browse';
import { FeaturedListing } from '@/screens/search/featured-listing/featured-listing';
import { FilterAd } from '@/screens/search/filter/filter-ad';
import { FilterMakeModel } from '@/screens/search/make-model/filter-make-model';
import { SearchAd } from '@/screens/search/search/search-ad';
import { SortAd } from '@/screens/search/sort/sort-ad';
import { AddressSelection } from '@/screens/sell/booking/address/address-selection';
import { ScheduleAppointmentScreen } from '@/screens/sell/booking/appointment/schedule-appointment';
import { SchedulePricingScreen } from '@/screens/sell/booking/fees/schedule-pricing';
import { ReviewCheckoutScreen } from '@/screens/sell/booking/review/review-checkout';
import { PaymentBankCardInfoScreen } from '@/screens/sell/payment/payment-bank-card-info';
import { PaymentProcessing } from '@/screens/sell/payment/payment-processing';
import { PrePublishingPortal } from '@/screens/sell/portal/pre-publishing-portal';
import { ProfileInfoSetup } from '@/screens/sell/profile/profile-info-setup';
import { ReviewPublishAd } from '@/screens/sell/review/review-publish-ad';
import { LoanInsuranceSelection } from '@/screens/sell/steps/loan/loan-insurance-selection';
import { AdUploadPhotos } from '@/screens/sell/steps/photos/ad-upload-photos';
import { ServiceContract, ServiceHistory } from '@/screens/sell/steps/photos/service-proofs';
import { ManufacturedWarranty } from '@/screens/sell/steps/warranty/manufactured-warranty';
import { SellFlowPhase1 } from '@/screens/sell/wizard/car/sell-flow-phase1';
import { SellFlowPhase2 } from '@/screens/sell/wizard/sell-flow-phase2';
import { SellerAdsList } from '@/screens/seller/ads/seller-ads-list';
import { AreaSelection } from '@/screens/seller/areas/area-selection';
import { TestDriveAvailability } from '@/screens/seller/availability/test-drive-availability';
import { SellerPortalBadges } from '@/screens/seller/badges/seller-portal-badges';
import { EditAd } from '@/screens/seller/edit/edit-ad';
import { Sell } from '@/screens/seller/entry/sell';
import { SellerPortal } from '@/screens/seller/entry/seller-portal';
import { FeaturedAdWebview } from '@/screens/seller/featured-ad/featured-ad-webview';
import { SellerNotification } from '@/screens/seller/notices/seller-notification';
import { TrimChange } from '@/screens/seller/notices/trim-change';
import { AdOffersV2 } from '@/screens/seller/offers/ad-offers';
import { PasswordSetup } from '@/screens/seller/password/password-setup';
import { AdPerformance } from '@/screens/seller/performance/ad-performance';
import { PostPublishingPortal } from '@/screens/seller/portal/post-publishing-portal';
import { AdPricing } from '@/screens/seller/pricing/ad-pricing';
import { FeedbackRemove } from '@/screens/seller/removal/feedback-remove';
import { RemoveQuestionnaire } from '@/screens/seller/removal/remove-questionnaire';
import { AdPriceWatcher } from '@/screens/seller/watchers/ad-price-watcher';
import { WebViewComponent } from '@/screens/web-page/web-view-component';

/**
 * A union on header, so the compiler refuses a title key written beside header: 'none'.
 * headerOptions relies on it too: it can read row.title because it has already returned for
 * 'none'. In a 'title' row the key may still be left out, as for loan_insurance_screen, and the
 * bar then depends on the title in the screen's own options.
 */
type Header =
  /** The screen draws its own. */
  | { header: 'none' }
  /** The app's bar. Without a title here the screen gives it one. */
  | { header: 'title'; title?: TranslationKey };

/**
 * The component sits behind a function, so building the table reads none of the imported screens.
 * The navigator gets that function as getComponent, and it must return the same component on each
 * call: one created inside it would look new to React, which would unmount the screen and lose its
 * state. ComponentType<never> lets screens with different props share the table, which is why
 * TabStack casts it.
 */
export type RouteRow = Header & {
  /** Asked for when the route is first opened; only then do the screen's modules run. */
  screen: () => ComponentType<never>;
  /**
   * Left out means true, through the ?? in headerOptions, so a row states it just to turn the
   * swipe off. It becomes gestureEnabled, which governs the iOS gesture alone: the bar's back
   * button and Android's back still work, and a screen that must not be left has to deal with
   * those itself.
   */
  canSwipeBack?: boolean;
};

/**
 * Shared by six routes, sell_flow1 and sell_flow11 to sell_flow15, so a change here reaches them
 * all. They are still separate routes, and each one opened is a stack entry with its own state.
 * Nothing in the row tells SellFlowPhase1 which of them it was opened as.
 */
const sellCarStep: RouteRow = { header: 'none', screen: () => SellFlowPhase1 };

/**
 * Shared by sell_flow2 and sell_flow21. The swipe is off here but on in the car steps above, so an
 * iPhone user who moves from sell_flow15 to sell_flow2 can no longer drag back.
 */
const sellLeadStep: RouteRow = { header: 'none', canSwipeBack: false, screen: () => SellFlowPhase2 };

/**
 * ScreenName decides which keys must be here, and a name without a row does not compile. The order
 * of rows does not decide what a tab opens on, since TabStack takes that from OWN_ROUTES. Two rows
 * worked through: filter gives gestureEnabled false and headerShown false; notification gives
 * gestureEnabled true and a bar with the translation of 'notification', unless the screen sets a
 * title. One component may serve several names, as Sell does for sell_bottom and sell1.
 */
export const routes: Record<ScreenName, RouteRow> = {
  [appScreens.sort]: { header: 'none', screen: () => SortAd },
  [appScreens.browse]: { header: 'none', screen: () => Browse },
  [appScreens.search]: { header: 'none', screen: () => SearchAd },
  [appScreens.filter]: { header: 'none', canSwipeBack: false, screen: () => FilterAd },
  [appScreens.filter_make_modal]: { header: 'none', screen: () => FilterMakeModel },
  [appScreens.home_screen]: { header: 'none', screen: () => HomeScreen },
  [appScreens.more_initial]: { header: 'none', screen: () => More },
  [appScreens.language_switcher_screen]: { header: 'none', screen: () => LanguageSwitcher },
  [appScreens.notification]: { header: 'title', title: 'notification', screen: () => NotificationHistory },
  [appScreens.sell_bottom]: { header: 'none', screen: () => Sell },
  [appScreens.featured_ad_webview]: {
    header: 'title',
    title: 'featured_ad',
    // The title key is a default: a title in the screen's options replaces its translation. It is
    // typed as TranslationKey, so a misspelt key does not compile.
    screen: () => FeaturedAdWebview,
  },
  [appScreens.seller_portal_bottom]: { header: 'none', screen: () => SellerPortal },
  [appScreens.login_screen]: { header: 'none', screen: () => LoginLanding },
  [appScreens.user_profile]: { header: 'title', title: 'my_profile', screen: () => UserProfile },
  [appScreens.featured_listing]: { header: 'none', screen: () => FeaturedListing },
  [appScreens.special_login_screen]: { header: 'title', title: 'login', screen: () => SpecialLogin },
  [appScreens.three_d_view_screen]: { header: 'none', screen: () => CarThreeDimensionalView },
  [appScreens.ask_new_question_screen]: { header: 'none', screen: () => AskQuestion },
  [appScreens.test_drive_free_screen]: { header: 'none', screen: () => TestDriveFreeSelection },
  [appScreens.car_highlights]: { header: 'none', screen: () => CarHighlights },
  [appScreens.car_seller_notes]: { header: 'none', screen: () => CarSellerNotes },
  [appScreens.schedule_pricing]: { header: 'none', screen: () => SchedulePricingScreen },
  [appScreens.schedule_appointment]: { header: 'none', screen: () => ScheduleAppointmentScreen },
  [appScreens.address_selection]: { header: 'none', screen: () => AddressSelection },
  [appScreens.review_and_checkout]: { header: 'none', screen: () => ReviewCheckoutScreen },
  [appScreens.payment_processing_screen]: {
    header: 'none',
    canSwipeBack: false,
    // With neither bar nor swipe, the navigator gives an iPhone user no way off this screen, so
    // PaymentProcessing has to move on by its own code.
    screen: () => PaymentProcessing,
  },
  [appScreens.area_selection_screen]: { header: 'none', screen: () => AreaSelection },
  [appScreens.payment_screen]: { header: 'none', screen: () => PaymentBankCardInfoScreen },
  [appScreens.eligibility_criteria]: {
    header: 'none',
    canSwipeBack: false,
    // The swipe is off here, while finance_pre_approval_new_screen leaves it on, so the two
    // finance screens answer the same drag differently.
    screen: () => EligibilityCriteria,
  },
  [appScreens.test_drive_success]: { header: 'none', canSwipeBack: false, screen: () => TestDriveSuccess },
  [appScreens.photo_browser]: { header: 'title', title: 'photo', screen: () => PhotoBrowser },
  [appScreens.image_list_modal]: { header: 'none', screen: () => AdImageListing },
  [appScreens.book_test_drive]: { header: 'none', screen: () => BookTestDrive },
  [appScreens.buyer_inquiry]: { header: 'none', screen: () => BuyerInquiry },
  [appScreens.car_gpt_inquiry]: { header: 'none', screen: () => CarGptInquiry },
  [appScreens.deal_type_detail]: { header: 'none', screen: () => DealTypeDetail },
  [appScreens.make_an_offer]: { header: 'none', screen: () => MakeOffer },
  [appScreens.price_drop_screen]: { header: 'none', screen: () => PriceDrop },
  [appScreens.web_view_component]: { header: 'none', screen: () => WebViewComponent },
  [appScreens.loan_and_emi_calculator_screen]: {
    header: 'title',
    title: 'emi_loan_calculator',
    canSwipeBack: false,
    // The swipe is off but the bar stays, so a drag does not close the calculator while the back
    // button does. StackHeader hides that button just when there is no screen to go back to.
    screen: () => LoanEmiCalculator,
  },
  [appScreens.finance_pre_approval_new_screen]: { header: 'none', screen: () => FinancePreApproval },
  [appScreens.about_car_screen]: { header: 'title', title: 'car_details', screen: () => AboutCar },
  [appScreens.sell1]: { header: 'none', screen: () => Sell },
  [appScreens.sell_flow1]: sellCarStep,
  [appScreens.sell_flow11]: sellCarStep,
  [appScreens.sell_flow12]: sellCarStep,
  [appScreens.sell_flow13]: sellCarStep,
  [appScreens.sell_flow14]: sellCarStep,
  [appScreens.sell_flow15]: sellCarStep,
  [appScreens.sell_flow2]: sellLeadStep,
  [appScreens.sell_flow21]: sellLeadStep,
  [appScreens.car_detail]: { header: 'none', screen: () => CarDetail },
  [appScreens.seller_ads_list]: { header: 'title', title: 'sell_portal', screen: () => SellerAdsList },
  [appScreens.base_seller]: { header: 'none', screen: () => PostPublishingPortal },
  [appScreens.base_pre_publish_portal_screen]: {
    header: 'none',
    canSwipeBack: false,
    // base_seller, the row above, opens PostPublishingPortal and keeps the default swipe, so the
    // two portals' rows are not interchangeable.
    screen: () => PrePublishingPortal,
  },
  [appScreens.test_drive_availability_screen]: { header: 'none', screen: () => TestDriveAvailability },
  [appScreens.loan_insurance_screen]: { header: 'title', screen: () => LoanInsuranceSelection },
  [appScreens.manufacturer_warranty_screen]: { header: 'title', screen: () => ManufacturedWarranty },
  [appScreens.car_photos_pre_publishing]: { header: 'title', screen: () => AdUploadPhotos },
  [appScreens.service_history]: { header: 'title', screen: () => ServiceHistory },
  [appScreens.service_contract]: { header: 'title', screen: () => ServiceContract },
  [appScreens.review_and_publish_ad_screen]: {
    header: 'title',
    title: 'continue_posting_ad',
    canSwipeBack: false,
    // The five rows above name no title, so their screens have to set one in their options; this
    // one has a default. As with the calculator, the back button remains although the swipe is
    // off.
    screen: () => ReviewPublishAd,
  },
  [appScreens.ad_performance_component_screen]: { header: 'none', screen: () => AdPerformance },
  [appScreens.pricing_component_screen]: { header: 'none', screen: () => AdPricing },
  [appScreens.notification_component_screen]: {
    header: 'title',
    title: 'notification_label',
    // Not the key that the notification route uses, so a change to one translation leaves the
    // other title alone.
    screen: () => SellerNotification,
  },
  [appScreens.price_watchers_component_screen]: { header: 'none', screen: () => AdPriceWatcher },
  [appScreens.edit_car_component_screen]: { header: 'none', screen: () => EditAd },
  [appScreens.trim_change_screen]: { header: 'title', title: 'change_trim', screen: () => TrimChange },
  [appScreens.seller_portal_badges_screen]: { header: 'none', screen: () => SellerPortalBadges },
  [appScreens.offers_component_screen]: { header: 'none', screen: () => AdOffersV2 },
  [appScreens.remove_questionaire_screen]: {
    header: 'none',
    canSwipeBack: false,
    // The setting belongs to the row, not to the removal flow: feedback_remove_screen below has
    // none and can be swiped back.
    screen: () => RemoveQuestionnaire,
  },
  [appScreens.feedback_remove_screen]: { header: 'none', screen: () => FeedbackRemove },
  [appScreens.profile_info_setup]: { header: 'title', screen: () => ProfileInfoSetup },
  [appScreens.password_setup]: { header: 'title', title: 'change_password', screen: () => PasswordSetup },
  [appScreens.delete_account_screen]: {
    header: 'title',
    title: 'delete_account_title',
    // Here both the bar and the swipe lead back; the success row below takes both away.
    screen: () => DeleteAccountScreen,
  },
  [appScreens.delete_account_succes_screen]: {
    header: 'none',
    canSwipeBack: false,
    // If this screen was pushed from the delete form, the form still lies beneath it, and with the
    // swipe on an iPhone user could drag back to it. There is no bar either, so
    // DeleteAccountSuccess must offer its own way on.
    screen: () => DeleteAccountSuccess,
  },
  [appScreens.appointment_view_screen]: { header: 'none', screen: () => AppointmentView },
  [appScreens.accident_history_screen]: {
    header: 'title',
    title: 'accident_history_title',
    // Unless a tab owns its name, this route passes the filter below into common and is registered
    // in the stack of each tab. The screen can then be open in two tabs at once, as separate
    // entries with separate state. The same holds for the other rows.
    screen: () => AccidentHistoryScreen,
  },
  [appScreens.recent_transaction_details]: { header: 'none', screen: () => RecentTransactionDetails },
  [appScreens.market_price_details]: { header: 'none', screen: () => MarketPriceDetails },
};

/** The routes that every tab's stack has. */
export const common = (Object.keys(routes) as ScreenName[]).filter((name) => !tabOwning(name));
