import { getLanguageModePostFix } from '@/config/language';
import { isYes, listOf, recordOf, toList, toNumber, toRecord, toText } from '@/helpers/reply-values';
import { getOS } from '@/helpers/system';
import { getNoCacheHeaders, getSecretKeyHeader } from '../credentials';
import { Endpoints } from '../endpoints';
import { performGetRequest, performGetRequestWithOutHeaders } from '../network-manager';
import { bodyOf, inBackground, post, withBody } from '../operation';
import { getFirebaseToken } from '../push-token';
import { getAppVersion, getUserParamsForTracking, urlOf } from '../request-values';
import type { Flag, Id, Localized, Numeric, PictureTile, PriceText } from '../wire';

export type PriceBand = {
  lowest?: number | null;
  highest?: number | null;
  title?: string;
  formatted_value?: string;
};

export type PriceSummaryRange = Partial<Record<'great' | 'good' | 'fair' | 'above' | 'pricey', PriceBand>>;

export type PriceSummary = {
  range?: PriceSummaryRange;
  inspection_summary?: string;
  explanation?: Localized & { isExplanation?: boolean };
};

export type DealFlags = { fair_deal?: Numeric; good_deal?: Numeric; great_deal?: Numeric };

export type BadgesInfo = DealFlags & {
  price_dropped?: Numeric;
  negotiable?: Numeric;
  zero_downpayment?: Numeric;
  top_condition?: Numeric;
  pricey_deal?: Numeric;
};

export type AccidentHistory = {
  accident?: string;
  alert?: string;
  /** "<br>" marks a line break. */
  accident_detail?: string;
  accident_detail_visible?: Flag;
  info_icon_visible?: Flag;
};

export type RelatedTag = {
  label: string;
  /** The percent-encoded path of a list of cars, with "___", "---" and "_-_" for "&", "?" and "#". */
  location: string;
  /** The tag leads down the page instead. */
  scroll?: Flag;
};

export type DetailCarInfo = {
  /** The names come in the language of the request. */
  make?: string;
  model?: string;
  trim?: string;
  year?: Numeric;
  price?: PriceText;
  mileage?: Numeric;
  /** The unit that is shown. */
  mileage_unit?: string;
  /** The unit that events carry. */
  mileageUnit?: string;
  bodyType?: string;
  colorPaint?: { color?: string };
  /** The listing's web page. */
  url?: string;
  /** 1 when the seller manages the listing. */
  self_listing?: number;
  /** Photo paths, the main photo first. */
  gallery?: string[];
  profilePic?: string;
  GCCspecs?: number;
  badge?: number;
  seller_notes?: { sellers_notes_description?: string; seller_notes_section_title?: string };
  seller_car_conditions?: { title?: string; data?: { title: string; value: string }[] };
  seller_tags?: PictureTile[];
};

export type DetailCar = {
  id?: Id;
  inspectionId?: Id;
  /** 8 while the car is on sale. */
  inspectionStatus?: Numeric;
  is_sold?: Flag;
  is_reserved?: Flag;
  featured_ad?: Flag;
  /** A car without this member counts as inspected. */
  showInspection?: Flag | null;
  /** The number 0 for a private listing. */
  certified_dealer_id?: Id;
  dealership_info?: { show_features?: Flag; whatsapp_action?: string; logo_small?: string };
  /** The seller's own number, dialled before `callNumber`. */
  phone?: string;
  callNumber?: string;
  whatsapp_number?: string;
  whatsapp_message?: string;
  whatsapp_phone_number?: string;
  whatsapp_number_v2?: string;
  whatsapp_message_v2?: string;
  callBackPoints?: { text: string; link?: string }[] | '';
  callBackSuccessMsg?: string;
  is_car_gpt_allowed?: Flag;
  gpt_max_input_size?: number;
  /** The amount that reserves the car; 0 when it cannot be reserved. */
  reserve_car?: number;
  accident_history?: AccidentHistory;
  mojaz?: { enable?: Numeric; download_link?: string };
  others?: { monthly_price?: number; cashOnly?: string };
  location?: {
    city?: string;
    city_id?: number;
    address?: string;
    weekEndAddress?: string;
    test_drive_addresses?: { area: string; city: string }[];
  };
  badges_info?: BadgesInfo;
  old_price?: PriceText;
  transmission?: string;
  GCCspecs?: number;
  weeksSincePublished?: Numeric;
  seller_name?: string;
  seller_type?: string | number;
  rating?: Numeric;
  /** The page of the 3D view; the address already has a query. */
  cappasity_link?: string;
  priceSummary?: PriceSummary;
  related_tags?: RelatedTag[];
  info?: DetailCarInfo;
};

/** One listing in full. The deal flags at the top count only when the car has no `badges_info`. */
export type CarDetailResponse = DealFlags & {
  car?: DetailCar;
  id?: Id;
  inspectionID?: Id;
  inspection?: { id?: Id };
  salePrice?: number;
  showCallButton?: Numeric;
  highest_offer_rejected?: Numeric;
  highest_offer_status?: string;
  highest_offer_placed_date?: string;
  translations?: Record<string, Localized>;
};

const readBand = recordOf<PriceBand>({ lowest: toNumber, highest: toNumber, formatted_value: toText });

export const readPriceSummary = recordOf<PriceSummary>({
  range: recordOf<PriceSummaryRange>({
    great: readBand,
    good: readBand,
    fair: readBand,
    above: readBand,
    pricey: readBand,
  }),
  explanation: recordOf<NonNullable<PriceSummary['explanation']>>({ isExplanation: isYes }),
});

const readInfo = recordOf<DetailCarInfo>({
  model: toText,
  trim: toText,
  price: toText,
  colorPaint: toRecord,
  self_listing: toNumber,
  gallery: toList,
  GCCspecs: toNumber,
  badge: toNumber,
  seller_notes: toRecord,
  seller_car_conditions: recordOf<NonNullable<DetailCarInfo['seller_car_conditions']>>({ data: toList }),
  seller_tags: toList,
});

/** A message may come ready for an address, which no text with a blank is. */
function toPlainText(value: unknown) {
  const text = toText(value);
  try {
    return /\s/.test(text) ? text : decodeURIComponent(text);
  } catch {
    return text;
  }
}

const readCar = recordOf<DetailCar>({
  dealership_info: recordOf<NonNullable<DetailCar['dealership_info']>>({ show_features: isYes }),
  phone: toText,
  callNumber: toText,
  whatsapp_number: toText,
  whatsapp_phone_number: toText,
  whatsapp_number_v2: toText,
  whatsapp_message: toPlainText,
  whatsapp_message_v2: toPlainText,
  is_car_gpt_allowed: isYes,
  gpt_max_input_size: toNumber,
  reserve_car: toNumber,
  accident_history: toRecord,
  mojaz: recordOf<NonNullable<DetailCar['mojaz']>>({ enable: toText }),
  others: recordOf<NonNullable<DetailCar['others']>>({ monthly_price: toNumber, cashOnly: toText }),
  location: recordOf<NonNullable<DetailCar['location']>>({
    city_id: toNumber,
    test_drive_addresses: toList,
  }),
  badges_info: toRecord,
  old_price: (value) => (toNumber(value) === 0 ? '' : toText(value)),
  GCCspecs: toNumber,
  priceSummary: readPriceSummary,
  related_tags: listOf(recordOf<RelatedTag>({ scroll: isYes })),
  info: readInfo,
});

const readCarDetail = recordOf<CarDetailResponse & { message?: string }>({
  car: readCar,
  inspection: toRecord,
  salePrice: toNumber,
  translations: toRecord,
});

export const getCarDataDictionary = (id: Id, phone: string | null | undefined, carId: number) => ({
  url: urlOf(Endpoints.GET_CAR_DETAIL, id),
  params: {
    ...getSecretKeyHeader(),
    version: 'v4',
    user_agent: getOS(),
    Uid: getFirebaseToken(),
    appVersion: getAppVersion(),
    phone: phone && phone !== 'none' ? phone : '',
    mode: getLanguageModePostFix(),
    carId,
  },
});

/** `id` is an inspection id, or a car id when `carId` is 1. */
export const getCarDetailOverview = (id: Id, phone?: string | null, carId: 0 | 1 = 0) =>
  performGetRequest<CarDetailResponse>({
    ...getCarDataDictionary(id, phone, carId),
    headers: getNoCacheHeaders(),
  })
    .then(withBody(readCarDetail))
    .then(bodyOf);

export async function getCarDetail(inspectionId: Id, phone?: string): Promise<CarDetailResponse | null> {
  const { data } = await performGetRequestWithOutHeaders<CarDetailResponse & { message?: string }>({
    url: urlOf(Endpoints.GET_CAR_DETAIL, inspectionId),
    params: {
      ...getSecretKeyHeader(),
      uid: getFirebaseToken(),
      ...(await getUserParamsForTracking(phone)),
      inspectionId,
    },
  });
  return data?.message === undefined ? (readCarDetail(data) ?? data) : null;
}

export const getDetailDummyApiDictionary = (carID?: Id, inspectionID?: Id) => ({ carID, inspectionID });

export const viewDetailPageApiCall = (carID?: Id, inspectionId?: Id) =>
  inBackground(post(Endpoints.VIEW_DETAIL_PAGE, getDetailDummyApiDictionary(carID, inspectionId)));
