/*
 * Turns the ad's counters into tiles of ready texts. Each figure passes through count, so missing
 * or unreadable values show as 0. Views and price watchers come first, followed by contact tiles
 * for a seller-managed ad or lead tiles for another.
 */
import type { ImageSource } from '@/components/pictures/custom-image';
import { translate } from '@/config/translate';
import { AppImages } from '@/constants/app-images';
import { formatNumber } from '@/helpers/numbers';
import { isSingular } from '@/helpers/units';
import type { SellerPortalData } from '@/network/operations/seller-portal-data';
import { countPriceTrackers } from '../parts/count-price-trackers';

type Ad = Partial<SellerPortalData>;

export type Tile = {
  pinImage: ImageSource;
  title: string;
  subtitle: string;
  /** The screen that acts on these buyers, if there are any. */
  leadsTo?: 'watchers' | 'offers';
};

/**
 * Number gives NaN for undefined or for a text such as 'many', and the fallback makes that 0. The
 * text '1' becomes 1.
 */
const count = (value: unknown) => Number(value) || 0;

const viewed = (total: unknown) =>
  translate(isSingular(count(total)) ? 'viewed_text_label' : 'views_text_label');

function tile(
  pinImage: ImageSource,
  total: unknown,
  lastWeek: unknown,
  what: string,
  leadsTo?: Tile['leadsTo'],
): Tile {
  // A destination is dropped when the total is 0, so such a tile gets no button. Last week's
  // figure has no say in it.
  return {
    pinImage,
    title: `${formatNumber(count(total))} ${what}`,
    subtitle: `${formatNumber(count(lastWeek))} ${translate('last_week_text_label')}`,
    leadsTo: count(total) > 0 ? leadsTo : undefined,
  };
}

/**
 * The word for views follows each tile's own total, so 1 phone view reads in the singular beside 5
 * WhatsApp views in the plural.
 */
function contactTilesOf(ad: Ad) {
  return [
    tile(
      AppImages.PHONE_NUMBER_TRACK_IMAGE,
      ad.total_phone_number_viewed,
      ad.total_phone_number_viewed_last_week,
      `${viewed(ad.total_phone_number_viewed)} ${translate('phone_number')}`,
    ),
    tile(
      AppImages.WHATSAPP_TRACK_IMAGE,
      ad.total_whatsapp_number_viewed,
      ad.total_whatsapp_number_viewed_last_week,
      `${viewed(ad.total_whatsapp_number_viewed)} ${translate('whatsapp_number')}`,
    ),
  ];
}

function leadTilesOf(ad: Ad) {
  // Counted once here, so the word and the figure rest on the same number: a total of '1' gives
  // the singular "offer received".
  const offers = count(ad.total_unique_offers_received);
  const received = translate(isSingular(offers) ? 'offer_received' : 'offers_received').toLowerCase();
  return [
    tile(
      AppImages.ENQUIRED_TRACK_IMAGE,
      ad.totalEnquiries,
      ad.totalEnquiriesLastSevenDays,
      translate('enquired_text_label'),
    ),
    tile(
      AppImages.SERIOUS_TRACK_IMAGE,
      ad.leadsCount,
      ad.leadsCountLastSevenDays,
      translate('might_be_serious_text_label'),
    ),
    tile(AppImages.OFFERS_TRACK_IMAGE, offers, ad.totalPriceOffersLastSevenDays, received, 'offers'),
  ];
}

/**
 * The order counts, as the screen uses a tile's place as its key. The result has four tiles for a
 * seller-managed ad and five for another.
 */
export function tilesOf(ad: Ad, isAutarko = false) {
  return [
    tile(AppImages.VIEWS_TRACK_IMAGE, ad.totalViews, ad.totalViewsLastSevenDays, viewed(ad.totalViews)),
    tile(
      AppImages.PRICE_WATCHERS_TRACK_IMAGE,
      countPriceTrackers(ad),
      ad.totalPriceDropsLastSevenDays,
      translate('watching_price_text_label'),
      'watchers',
    ),
    ...(isAutarko ? contactTilesOf(ad) : leadTilesOf(ad)),
  ];
}
