import { getLanguageModePostFix } from '@/config/language';
import { AppConstants } from '@/constants/app-constants';
import { logData } from '@/helpers/debug-helpers';
import { isYes, listOf, recordOf, toId, toList, toRecord } from '@/helpers/reply-values';
import { getOS } from '@/helpers/system';
import { Endpoints } from '../endpoints';
import { performGetRequestWithOutHeaders } from '../network-manager';
import { bodyOf, bodyOrEmpty, get, post, postWithSecret, withBody } from '../operation';
import { getFirebaseToken } from '../push-token';
import { urlOf } from '../request-values';
import type { Flag, Id, Numeric, PriceText, QueryParams } from '../wire';
import { SellPageFallbackText, type SellPageText } from './sell-page-text';

/** The car of a sell lead, filled in step by step. The last two fields come with the backend's acceptance. */
export type SellCarObject = Partial<{
  make: string;
  model: string;
  year: number;
  /** Older than every year that is listed; `year` is then the one below the last. */
  isOlder: boolean;
  gccSpecs: number;
  bodyType: string;
  trim: string;
  city: string;
  price: string;
  mileage: string;
  mileage_metric: 'km' | 'miles';
  phone: string;
  inspectionID: Id;
  carId: Id;
}>;

export type Faq = { q: string; a: string };

/** The text under "heading" is their title; every other key holds a question. */
export type SuccessFeeFaqs = Record<string, Faq | string>;

export type SellLeadReply = {
  status: Numeric;
  response?: {
    /** The car is not eligible. */
    invalid?: Flag;
    attribution_id?: Id;
    inspectionId?: Id;
    car_id?: Id;
    authToken?: string;
    faqs?: SuccessFeeFaqs;
    admin_fee?: Numeric;
    success_fee?: Numeric;
  };
};

export type CarToValue = QueryParams & { make?: string; model?: string; year?: Numeric; trim?: string };

export type FairValue = { fairValue?: PriceText; dealerOffer?: Numeric; maxPrice?: Numeric; text?: string };

/** `time` is a start and an end: "9 am - 12 pm". A slot is taken when `booked` is 1. */
export type InspectionSlot = { id: Id; time: string; booked?: Numeric };

export type InspectionSlotDay = { day: string; date: string; slots?: InspectionSlot[] };

export type InspectionBooking = {
  date: string;
  slot_id: Id;
  selected_slot?: InspectionSlot;
  parking_type?: string;
  instructions?: string;
  street_no?: string;
  villa_no?: string;
  address: string;
  carId: Id;
  insId: Id;
  authToken: string;
  city: Id;
  inspectionFee: Numeric;
  status: 0;
};

/** `url` is the page that verifies the card, when the payment needs one. */
export type InspectionPaymentReply = { status: number; is_already_scheduled: Flag; url: string };

/** `area` is the English name, `translation` the Arabic one. */
export type Area = { area: string; translation: string };

const readLead = recordOf<NonNullable<SellLeadReply['response']>>({ invalid: isYes, faqs: toRecord });

const readSlotDays = recordOf<{ status?: Numeric; data?: InspectionSlotDay[] }>({
  data: listOf(
    recordOf<InspectionSlotDay>({
      slots: listOf(recordOf<InspectionSlot>({ id: toId })),
    }),
  ),
});

export const getSellFlowDummyTextDictionary = () => ({
  token: AppConstants.SELL_API_TOKEN,
  city: 'uae',
  keyword: 'sell',
  mode: getLanguageModePostFix(),
});

export async function getSellCarText(): Promise<SellPageText> {
  const { data } = await get<{ response?: SellPageText }>(
    Endpoints.GET_SELL_CAR_TEXT,
    getSellFlowDummyTextDictionary(),
  );
  return data?.response || SellPageFallbackText.response;
}

export const getSellLeadDictionary = (lead: object) => ({ ...lead, token: AppConstants.SELL_API_TOKEN });

export const getSellLeadDictionaryForKochavaLeads = (lead: object) => ({
  ...getSellLeadDictionary(lead),
  platform: getOS().toLowerCase(),
  deviceToken: getFirebaseToken(),
  mode: getLanguageModePostFix(),
});

export const sellLead = (lead: object) =>
  postWithSecret<SellLeadReply>(Endpoints.SELL_LEAD, getSellLeadDictionaryForKochavaLeads(lead))
    .then(withBody(recordOf<SellLeadReply>({ response: readLead })))
    .then(bodyOrEmpty);

export const sellLeadUpdate = (lead: object) => post(Endpoints.UPDATE_SELL_LEAD, getSellLeadDictionary(lead));

export const sellLeadDone = (lead: object) => post(Endpoints.SELL_LEAD_DONE, getSellLeadDictionary(lead));

export const getFairValueDictionary = (car: CarToValue, mileage: Numeric) => ({
  ...car,
  make: car.make ?? '',
  model: car.model ?? '',
  year: car.year ?? '',
  customerTrim: car.trim ?? '',
  mileage,
});

/** The callback is called once, also after `cancel`: then with "Error", as for any failure. */
export function getFairValue(
  car: CarToValue,
  mileage: Numeric,
  callback: (value?: FairValue, error?: 'Error') => void,
): { cancel: () => void } {
  const controller = new AbortController();
  performGetRequestWithOutHeaders<FairValue>({
    url: urlOf(Endpoints.GET_FAIR_VALUE),
    params: getFairValueDictionary(car, mileage),
    cancelToken: controller.signal,
  }).then(
    ({ data }) => callback(data),
    () => {
      if (controller.signal.aborted) logData('Request canceled');
      callback(undefined, 'Error');
    },
  );
  return { cancel: () => controller.abort() };
}

export const getInspectionBookingSlot = (authToken: string, carId: Id) =>
  get<{ status?: Numeric; data?: InspectionSlotDay[] }>(Endpoints.GET_TIME_SLOT, { authToken, carId })
    .then(withBody(readSlotDays))
    .then(bodyOf);

/** `status` is "201" when booked, and "400" with the reason in `msg`. */
export const submitInspectionBooking = (booking: InspectionBooking) =>
  post<{ status: number; msg: string }>(Endpoints.SAVE_INSPECTION_BOOKING, booking).then(bodyOrEmpty);

/** `token` stands for the card; `price` includes VAT. */
export const makeInspectionFeePayment = (token: string, inspectionId: Id, price: Numeric) =>
  postWithSecret<InspectionPaymentReply>(Endpoints.SUBMIT_INSPECTION_PAYMENT, {
    price: Number(price),
    token,
    inspectionId: Number(inspectionId),
  }).then(bodyOrEmpty, (error: unknown) => {
    logData('error in inspection fee payment', error);
    throw error;
  });

/** City 0 gives the office areas. */
export const fetchAreasWRTCities = (authToken: string, city: Id = 1) =>
  get<{ status?: Numeric; data?: Area[] }>(Endpoints.GET_AREAS_WRT_CITIES, {
    authToken,
    city,
    mode: getLanguageModePostFix(),
  })
    .then(withBody(recordOf<{ status?: Numeric; data?: Area[] }>({ data: toList })))
    .then(bodyOf);
