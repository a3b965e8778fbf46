/*
 * Carries what a buyer does about a car: calls and messages, questions, offers, test drives,
 * finance answers, and the lists of appointments and cars of interest. Each request gathers its
 * parameters first, often waiting for the phone number or tracking values, and then sends them.
 * Replies with nested data go through the readers defined ahead of the requests. Contact events
 * run through `inBackground`, while the other requests hand their promise to the caller. Refusals
 * differ by request: some reject, and the lookup of the buyer's own deal gives null.
 */
import { getLanguageModePostFix } from '@/config/language';
import { listOf, type Reader, recordOf, toList, toNumber, toRecord } from '@/helpers/reply-values';
import { getOS } from '@/helpers/system';
import { getLowerCaseSecretKeyHeader, getSecretKeyHeader } from '../credentials';
import { Endpoints } from '../endpoints';
import { performGetRequest } from '../network-manager';
import {
  bodyOf,
  bodyOrEmpty,
  get,
  inBackground,
  inResponse,
  isStatus,
  post,
  postWithSecret,
  unlessFailed,
  unlessForbidden,
  unlessRefused,
} from '../operation';
import { getFirebaseToken } from '../push-token';
import { getPhone, getStoredPhone, getUserParamsForTracking, urlOf } from '../request-values';
import type { Envelope, Id, Numeric } from '../wire';

export type Appointment = {
  /** "1" is an inspection, "3" a test drive. */
  booking_id?: Id;
  type?: string;
  car_id?: Id;
  inspection_id?: Id;
  /** "YYYY-MM-DD" */
  date?: string;
  /** "HH:mm" */
  time?: string;
  address?: string;
  image?: string;
  make?: string;
  model?: string;
  year?: Numeric;
  listingPrice?: Numeric;
  mileage?: Numeric;
  mileage_unit?: string;
  sales_agent?: { name?: string; phone?: string };
};

export type PriceOffer = {
  price?: Numeric;
  status?: 'accepted' | 'not_accepted' | 'counter' | 'invited' | 'last_price_sent' | 'rejected' | 'archived';
  created_at?: string;
  updated_by_seller_at?: string | null;
  counter_list?: number;
  last_price?: number;
  payment_method?: string;
};

/**
 * Both members may be absent on their own: a buyer can have an offer without an appointment, or
 * the reverse.
 */
export type CarAppointmentAndOfferData = {
  appointment?: Appointment | null;
  price_offer?: PriceOffer | null;
};

export type BuyerQuestion = {
  question_key: string;
  question: string;
  t_question: string;
  answer: string;
  t_answer: string;
  cta?: string;
};

export type BookingDay = { date: string; day: string; slots: { time: string; t_time: string }[] };

export type MakeOfferRequest = {
  price: Numeric;
  /** The car's inspection id. */
  id: Id;
  name?: string;
  phone?: string;
  payment?: string;
};

export type EnquiryInfo = {
  type: 'test_drive' | 'ask_inquiry';
  carID: Id;
  name?: string;
  email?: string;
  phone?: string;
  question?: string;
  booking_time?: string;
  booking_date?: string;
  area?: string;
  monthlyPrice?: Numeric;
  simplified_test_drive?: number;
  payment_mode?: string;
  max_downpayment?: Numeric;
  eligibility_answers?: unknown;
  paymentMode?: string;
  similarCars?: unknown;
  data?: unknown;
  platform?: string;
  algoliaData?: unknown;
};

type CreatedRecord = { id?: Id; buyer_phone?: string; user_id?: Id };

/** `status` is 1 when the offer was made; otherwise `message` says why not. */
export type MakeOfferReply = CreatedRecord & { status?: Numeric; message?: string };

export type EnquiryReply = CreatedRecord & { t_message?: string; inspection_id?: Id };

/**
 * A "Yes" with an amount of 1500 is `{ id, A: 'Yes', SubQ: { id, A: 1500 } }`; a question that
 * asks for a figure puts the number straight into `A`.
 */
export type EligibilityAnswer = {
  id: number;
  A: 'Yes' | 'No' | number;
  /** The amount that a "Yes" is followed by. */
  SubQ?: { id: number; A?: number };
};

/** `current_time` is in milliseconds. */
export type EligibilityResult = { is_success: '0' | '1'; emi: Numeric; q_id: Id; current_time: number };

export type FinanceEligibilitySync = {
  answers: EligibilityAnswer[];
  user_info: { phone: string; email: string };
  result: EligibilityResult;
};

type SignedInUser = { token?: string };

/** Neither has anything to show without members. */
const unlessEmpty =
  <Item extends object>(read: Reader<Item | undefined>): Reader<Item | undefined> =>
  (value) =>
    Object.keys(Object(value)).length > 0 ? read(value) : undefined;

/**
 * `Object(value)` lets the key count work on null and undefined too. Null, `{}`, `[]` and a bare
 * number all have no keys and become undefined, so screens can test for an appointment by its
 * presence alone. `{ date: "2030-01-05" }` has one key and is read.
 */
const readAppointment = unlessEmpty(recordOf<Appointment>({ sales_agent: toRecord }));

const readOwnDeals = recordOf<CarAppointmentAndOfferData>({
  appointment: readAppointment,
  price_offer: unlessEmpty(recordOf<PriceOffer>({ counter_list: toNumber, last_price: toNumber })),
});

const readQuestions = recordOf<{ data?: { questions?: BuyerQuestion[] } }>({
  data: recordOf<{ questions?: BuyerQuestion[] }>({ questions: toList }),
});

const readBookingDays = recordOf<{ data?: BookingDay[] }>({
  data: listOf(recordOf<BookingDay>({ slots: toList })),
});

/**
 * The phone is an argument because the callers get it differently: the call request uses
 * `getStoredPhone`, the two tracking requests use `getPhone`. Both are asynchronous, so they wait
 * for it before they build this.
 */
const getContactDictionary = (inspectionId: Id, carId: Id, phone: string) => ({
  inspectionId,
  carId,
  phone,
  Uid: getFirebaseToken(),
  user_agent: getOS(),
});

export async function getCarDetailAppointmentAndOffer(auth_token: string, inspection_id: Id) {
  const { data } = await performGetRequest<Envelope<CarAppointmentAndOfferData>>({
    url: urlOf(Endpoints.GET_CAR_DETAIL_APPOINTMENT_AND_OFFER),
    params: { mode: getLanguageModePostFix(), inspection_id, auth_token },
    headers: getSecretKeyHeader(),
  });
  // Only the exact status "success" yields data. Any other status, a missing envelope or
  // unreadable data gives null, so null does not tell a refusal from a car without deals. A
  // request that rejects is not caught here and reaches the caller.
  return data?.response?.status === 'success' ? (readOwnDeals(data.response.data) ?? null) : null;
}

export const getCallFromCarDetailDictionary = async (inspectionId: Id, carId: Id) =>
  getContactDictionary(inspectionId, carId, await getStoredPhone());

/**
 * The body is built inside the promise given to `inBackground`, so a failure to read the phone
 * number is handled in the same place as a failed post.
 */
export const callNowFromCarDetailScreen = (inspectionId: Id, carId: Id) =>
  inBackground(
    getCallFromCarDetailDictionary(inspectionId, carId).then((body) =>
      postWithSecret(Endpoints.CALL_NOW_TIME, body),
    ),
  );

export const whatsappTrackEvent = (inspectionId: Id, carId: Id) =>
  inBackground(
    getPhone().then((phone) =>
      get(Endpoints.WHATS_APP_TRACK, getContactDictionary(inspectionId, carId, phone)),
    ),
  );

/**
 * The same contact fields as the WhatsApp event, with the question added; the spread has no
 * `question` key that could replace it.
 */
export const getBuyerLogInquiredEvent = (question: string, inspectionId: Id, carId: Id) =>
  inBackground(
    getPhone().then((phone) =>
      get(Endpoints.TRACK_BUYER_IQUERY, { question, ...getContactDictionary(inspectionId, carId, phone) }),
    ),
  );

/**
 * `mode` stands after the tracking parameters, so the current language wins over any key of that
 * name among them. The questions arrive two levels down, under `data.questions`, and the result
 * keeps that nesting.
 */
export const fetchBuyerInquiryQuestions = async (inspectionId: Id, appVersion?: string) =>
  get<{ data?: { questions?: BuyerQuestion[] } }>(Endpoints.GET_BUYER_QUESTIONS, {
    inspectionId,
    app_version: appVersion,
    ...(await getUserParamsForTracking()),
    mode: getLanguageModePostFix(),
  }).then(({ data }) => readQuestions(data));

/**
 * The backend is given the same id under two names, `inspection_id` and `inspectionId`; keep both
 * in step when changing either.
 */
export const getBuyerInquiryBookingSlot = (inspection_id: Id) =>
  get<{ data?: BookingDay[] }>(Endpoints.GET_BUYER_INQUIRY_SLOT, {
    ...getSecretKeyHeader(),
    inspection_id,
    mode: getLanguageModePostFix(),
    inspectionId: inspection_id,
  }).then(({ data }) => readBookingDays(data));

/**
 * Later keys replace earlier ones: the push token and the tracking parameters override fields of
 * the same name in the request, and `mode` overrides them all. `unlessForbidden` has to come
 * before `bodyOf`, as it is given the whole response and not just the body.
 */
export const makeOfferRequest = async (request: MakeOfferRequest) =>
  post<MakeOfferReply>(Endpoints.MAKE_OFFER, {
    ...request,
    fcm: getFirebaseToken(),
    ...(await getUserParamsForTracking(request.phone)),
    mode: getLanguageModePostFix(),
  })
    .then(unlessForbidden)
    .then(bodyOf);

/**
 * The enquiry goes in whole under `personinfo`, so its own optional `platform` does not clash with
 * the one at the top level. That one is lowercased, unlike the `user_agent` of the contact
 * requests.
 */
export const getBookTestDriveDictionary = async (enquiry: EnquiryInfo) => ({
  personinfo: { ...enquiry, mode: getLanguageModePostFix() },
  platform: getOS().toLowerCase(),
  ...(await getUserParamsForTracking(enquiry.phone)),
});

/** Sends questions too: the enquiry's `type` tells them from test drives. */
export const bookTestDrive = async (enquiry: EnquiryInfo) =>
  post<EnquiryReply>(Endpoints.BOOK_TEST_DRIVE, await getBookTestDriveDictionary(enquiry)).then(
    unlessRefused,
  );

export const syncFinanceEligibiltyData = (record: FinanceEligibilitySync) =>
  post<object>(Endpoints.SET_ELIGIBLITY, record).then(bodyOrEmpty);

/**
 * The list sits inside the envelope's `response`, so `unlessFailed` sees the full reply first and
 * `inResponse` then reads the inner record. Each appointment uses the same reader as the one on
 * the car's page.
 */
export const fetchUpComingAppointments = (user: SignedInUser) =>
  performGetRequest<Envelope<{ appointments?: Appointment[] }>>({
    url: urlOf(Endpoints.USER_UP_COMING_APPOINTMENT),
    params: { auth_token: user.token, mode: getLanguageModePostFix() },
    headers: getLowerCaseSecretKeyHeader(),
  })
    .then(unlessFailed)
    .then(inResponse(recordOf<{ appointments?: Appointment[] }>({ appointments: listOf(readAppointment) })));

export const getCarsOfInterestDictionary = (user: SignedInUser) => ({ auth_token: user.token });

export async function fetchUserCarsOfInterest(user: SignedInUser) {
  const response = await performGetRequest<Envelope<{ car_ids?: Id[] }>>({
    url: urlOf(Endpoints.GET_USER_CARS_OF_INTEREST),
    params: getCarsOfInterestDictionary(user),
    headers: getLowerCaseSecretKeyHeader(),
  });
  // Only a "fail" status rejects, and it does so with the whole response instead of an Error. A
  // reply with another status, or none, is still read. This is looser than
  // `getCarDetailAppointmentAndOffer`, which insists on "success".
  return isStatus(response.data?.response?.status, 'fail')
    ? Promise.reject(response)
    : inResponse(recordOf<{ car_ids?: Id[] }>({ car_ids: toList }))(response);
}
