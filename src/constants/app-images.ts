/*
 * Gathers the bundled pictures under fixed names and adds names whose picture depends on the
 * reading direction. The files first pass through `assetTable`; then the direction, read once at
 * import, picks the English or Arabic drawing for the placeholder, the sold tag and the white and
 * grey logos. `AppImages` joins both sets with two addresses built from the backend setting.
 * Direction and settings must therefore be final before the first import. A caller that uses a
 * neutral name such as `DEFAULT_IMAGE` need not know the direction, while each variant stays
 * available under its own name.
 */
import { layoutDirection } from '@/platform/device/layout-direction';
import { settings } from '@/platform/settings';
import { assetTable } from './image-asset';

/**
 * Each path is a literal inside `require`, because the bundler finds and packs the files at build
 * time and cannot follow a path joined at run time. Callers know only the key, so a drawing can be
 * exchanged by changing its path alone. No direction is chosen in this table:
 * `FEATURED_AD_LISTING_BADGE` stays the English ribbon in a right-to-left app, and the caller has
 * to ask for `FEATURED_AD_LISTING_BADGE_AR` itself. The same goes for the pairs that end in
 * `_RTL`.
 */
const images = assetTable({
  // The logo
  ROVENDIX_WHITE_LOGO_ENGLISH: require('../assets/images/brand/logo-all-white-en.svg'),
  ROVENDIX_WHITE_LOGO_ARABIC: require('../assets/images/brand/logo-all-white-ar.svg'),
  ROVENDIX_GREY_LOGO_ENGLISH: require('../assets/images/brand/logo-grey-en.svg'),
  QZ_LOGO: require('../assets/images/brand/logo-grey-ar.svg'),
  ROVENDIX_LOGO_NEW: require('../assets/images/brand/logo-en.svg'),
  ROVENDIX_LOGO_AR_NEW: require('../assets/images/brand/logo-ar.svg'),

  // Missing photos
  DEFAULT_IMAGE_ENGLISH: require('../assets/images/placeholders/photo-en.svg'),
  DEFAULT_IMAGE_ARABIC: require('../assets/images/placeholders/photo-ar.svg'),
  EXTERNAL_CAR_PLACEHOLDER_IMAGE: require('../assets/images/placeholders/external-car.svg'),
  VIDEO_PLACEHOLDER_IMAGE: require('../assets/images/placeholders/video.svg'),

  // Backgrounds and decorations
  HEADER_BG: require('../assets/images/backgrounds/header.svg'),
  INTRO_SCREEN_BACKGROUND: require('../assets/images/backgrounds/intro.svg'),
  TEST_DRIVE_SUCCESS_TOP_BG: require('../assets/images/backgrounds/test-drive-booked.svg'),
  SELF_LISTING_INSPECTION_BG: require('../assets/images/backgrounds/no-inspection-report.svg'),
  SELL_INSPECTION_BACKGROUND: require('../assets/images/backgrounds/sell-card.svg'),
  SELL_INSPECTION_BACKGROUND_RTL: require('../assets/images/backgrounds/sell-card-rtl.svg'),
  IC_TOOLTIP_BG_RIGHT: require('../assets/images/backgrounds/tooltip-right.svg'),
  FINANCE_TOOLTIP_IMAGE: require('../assets/images/backgrounds/tooltip-left.svg'),
  DEVICES_RED_LEFT: require('../assets/images/decorations/coral-left.svg'),
  DEVICES_GREEN_RIGHT: require('../assets/images/decorations/lime-corner.svg'),
  DEVICES_GREEN_RIGHT_COMPLETE: require('../assets/images/decorations/lime-right.svg'),
  DEVICES_RED_BIG_RIGHT: require('../assets/images/decorations/coral-right.svg'),
  DEVICES_BLUE_LEFT: require('../assets/images/decorations/blue-left.svg'),
  DEVICES_GREEN_LEFT: require('../assets/images/decorations/lime-left.svg'),

  // Listings
  LISTING_VETTORA_BG: require('../assets/images/listings/strip-inspected.svg'),
  LISTING_AUTARKO_BG: require('../assets/images/listings/strip-seller-managed.svg'),
  LISTING_MERCANTA_BG: require('../assets/images/listings/strip-dealer.svg'),
  LISTING_BG_IS_SOLD: require('../assets/images/listings/strip-sold.svg'),
  FEATURED_AD_LISTING_BADGE: require('../assets/images/listings/featured-ribbon-en.svg'),
  FEATURED_AD_LISTING_BADGE_AR: require('../assets/images/listings/featured-ribbon-ar.svg'),
  FEATURED_AD_OVERLAY_BADGE: require('../assets/images/listings/featured-pill-en.svg'),
  FEATURED_AD_OVERLAY_BADGE_AR: require('../assets/images/listings/featured-pill-ar.svg'),
  SOLD_ON_DETAIL_IMAGE_TAG_ENGLISH: require('../assets/images/listings/sold-en.svg'),
  SOLD_ON_DETAIL_IMAGE_TAG_ARABIC: require('../assets/images/listings/sold-ar.svg'),

  // Nothing to show
  NO_RESULTS_VIEW: require('../assets/images/empty/no-matching-cars.svg'),
  NO_RESULTS_NEW: require('../assets/images/empty/no-results.svg'),
  NOT_LOADED: require('../assets/images/empty/not-loaded.svg'),
  FUEL_EMPTY_IMAGE: require('../assets/images/empty/fuel-gauge.svg'),
  DELETED_IMAGE: require('../assets/images/empty/account-deleted.svg'),

  // The car's page
  SELL_CAR_IMAGE: require('../assets/images/car-page/sell-car.svg'),
  SELL_CAR_IMAGE_DREVON: require('../assets/images/car-page/sell-to-dealer.svg'),
  SELL_CAR_IMAGE_DREVON_AR: require('../assets/images/car-page/sell-to-dealer-rtl.svg'),
  MOJAZ_TOP_RIGHT_IMAGE: require('../assets/images/car-page/history-report.svg'),
  MOJAZ_TOP_RIGHT_IMAGE_RTL: require('../assets/images/car-page/history-report-rtl.svg'),
  LINE_BAR_ICON: require('../assets/images/car-page/price-marker.svg'),
  EMPTY_PIN_ICON: require('../assets/images/car-page/price-pin.svg'),
  AI_IMAGE: require('../assets/images/car-page/assistant.svg'),
  SEND_BUTTON: require('../assets/images/car-page/send.svg'),

  // Home
  HAMBURGER_LINES: require('../assets/images/home/menu.svg'),
  PERSON_ICON: require('../assets/images/home/person.svg'),
  CONDITION_NEW: require('../assets/images/home/like-new.svg'),
  CONDITION_PICKY: require('../assets/images/home/picky.svg'),

  // Seller portal
  FEATURED_AD_ILLUSTRATIVE_IMAGE: require('../assets/images/seller/featured-ad.svg'),
  VIEWS_TRACK_IMAGE: require('../assets/images/seller/views.svg'),
  PRICE_WATCHERS_TRACK_IMAGE: require('../assets/images/seller/price-watchers.svg'),
  ENQUIRED_TRACK_IMAGE: require('../assets/images/seller/enquiries.svg'),
  SERIOUS_TRACK_IMAGE: require('../assets/images/seller/serious-buyers.svg'),
  OFFERS_TRACK_IMAGE: require('../assets/images/seller/offers.svg'),
  PHONE_NUMBER_TRACK_IMAGE: require('../assets/images/seller/phone-views.svg'),
  WHATSAPP_TRACK_IMAGE: require('../assets/images/seller/whatsapp-views.svg'),
  PLAY_BUTTON_IMAGE: require('../assets/images/seller/play.svg'),

  // Finance
  FINANCE_PRE: require('../assets/images/finance/pre-approval.svg'),
  DOWN_PAYMENT: require('../assets/images/finance/down-payment.svg'),
  PAPER_WORK: require('../assets/images/finance/paperwork.svg'),
  VALUATION: require('../assets/images/finance/valuation.svg'),
  BANK_SELECT: require('../assets/images/finance/bank.svg'),
  INSURANCE: require('../assets/images/finance/insurance.svg'),
  CASH_BACK: require('../assets/images/finance/cashback.svg'),

  // Start-up
  APP_UPDATE_MOBILE: require('../assets/images/start-up/update.svg'),
  INTRO_ATT_PROMPT: require('../assets/images/start-up/tracking.svg'),
});

// Chosen once: a change of language restarts the app.
const { isRTL } = layoutDirection;
/**
 * One constant feeds both `PLACE_HOLDER_IMAGE` and `DEFAULT_IMAGE`, so the two names cannot come
 * to show different drawings. A right-to-left start gives `photo-ar.svg`, any other
 * `photo-en.svg`.
 */
const placeholder = isRTL ? images.DEFAULT_IMAGE_ARABIC : images.DEFAULT_IMAGE_ENGLISH;
/**
 * The listing's tag and the detail page's tag share this drawing, so a change to either sold file
 * shows under both names.
 */
const soldTag = isRTL ? images.SOLD_ON_DETAIL_IMAGE_TAG_ARABIC : images.SOLD_ON_DETAIL_IMAGE_TAG_ENGLISH;

/**
 * The spread stands first, so a name written below it would win over an equal key in `images`;
 * placed last, the spread would undo that choice. The Arabic grey logo is held under `QZ_LOGO`,
 * which is why that line does not follow the `_ARABIC` pattern of the white one. The two partner
 * logos are plain strings that never went through `assetTable`, and showing them needs the
 * network. `APP_API_URL` is joined without a separator and must end in a slash: `host/` gives
 * `host/assets/…`, but `host` would give `hostassets/…`.
 */
export const AppImages = {
  ...images,
  PLACE_HOLDER_IMAGE: placeholder,
  DEFAULT_IMAGE: placeholder,
  SOLD_ON_IMAGE_TAG: soldTag,
  SOLD_ON_DETAIL_IMAGE_TAG: soldTag,
  ROVENDIX_WHITE_LOGO: isRTL ? images.ROVENDIX_WHITE_LOGO_ARABIC : images.ROVENDIX_WHITE_LOGO_ENGLISH,
  ROVENDIX_GREY_LOGO: isRTL ? images.QZ_LOGO : images.ROVENDIX_GREY_LOGO_ENGLISH,

  // The partner's logos are addresses on the backend.
  ROVENDIX_DREVON_DEALER_LOGO_SMALL: `${settings.APP_API_URL}assets/images/drevonas/drevona_logo_small.png`,
  ROVENDIX_DREVON_DEALER_LOGO: `${settings.APP_API_URL}assets/images/drevonas/drevona_poweredby_logo.png`,
} as const;
