import { Endpoints } from '../../src/network/endpoints.ts';

type Forms = unknown[];
/** Picks one of the forms that a member of this name may have. */
export type Choose = (name: string, forms: Forms) => unknown;

/** Members that say yes or no. */
const FLAGS = new Set([
  ...['is_sold', 'is_reserved', 'featured_ad', 'showInspection', 'newCar', 'used_car', 'scroll'],
  ...['price_dropped', 'negotiable', 'top_condition', 'zero_downpayment', 'urgent_sales'],
  ...['great_deal', 'good_deal', 'fair_deal', 'pricey_deal', 'verified', 'info_icon_visible'],
  ...['great_price', 'good_price', 'fair_price', 'high_price', 'active_before', 'eligible', 'dismissed'],
  ...['accident_detail_visible', 'show_features', 'is_car_gpt_allowed', 'isExplanation', 'showCallButton'],
  ...['use_for_recommendation', 'read_status', 'is_active', 'auto_created', 'monthlyPrice', 'booked'],
  ...['has_unviewed_buyer_notification', 'has_unviewed_seller_notification', 'invalid', 'isFinanced'],
  ...['is_under_creation', 'is_inspected', 'paidOnline', 'inspectionApproved', 'inspectionCompleted'],
  ...['serviceContractVerified', 'serviceHistoryVerified', 'warrantyVerified', 'approved', 'prePublishing'],
  ...['show_price_error', 'showFeaturedAdScheduleInspectionSheet', 'testDriveAvailablility'],
]);

/** Members that the app may rely on as they are: ids of a kind, codes, and texts that happen to be digits. */
const FIXED = new Set(['GCCspecs', 'certified_dealer_id', 'self_listing', 'status', 'status_code']);

const RECORDS = new Set(['appointment', 'price_offer']);

/** Amounts, of which there may be none. */
const AMOUNTS = new Set(['old_price']);

/** The app reads nothing of these replies but whether they refuse. */
const UNREAD_STATUS: string[] = [
  Endpoints.SET_ALERT_CURRENT_DEVICE,
  Endpoints.UPDATE_ALERT_ACTIVE_STATUS,
  Endpoints.REMOVE_ALERT_CURRENT_DEVICE,
  Endpoints.CHANGE_OFFER_STATUS,
  Endpoints.APPLE_BADGE,
  Endpoints.REMOVE_BADGE,
  Endpoints.SET_BADGE_ELIGIBLE,
  Endpoints.UPDATE_EDIT_CAR,
  Endpoints.DISMISS_NOTIFICALTIONS,
  Endpoints.GET_SELLER_TRIM_EMAIL,
  Endpoints.DELEAR_OFFER,
];

const isUnread = (path: string) => UNREAD_STATUS.some((unread) => path.includes(unread));

const isSuccess = (status: unknown) => ['200', 'success'].includes(String(status));
const isDigits = (value: unknown) => typeof value === 'string' && /^(0|[1-9]\d{0,14})$/.test(value);

function formsOf(name: string, value: unknown, path: string): Forms {
  if (name.startsWith('status') && isSuccess(value)) {
    if (isUnread(path)) return [200, '200', 201, 1, true];
    return value === 'success' ? [value] : [200, '200'];
  }
  if (FIXED.has(name)) return [value];
  if (FLAGS.has(name) && ['', '0', '1', 'true', 'false'].includes(String(value).toLowerCase())) {
    return value === true || Number(value) === 1 ? [true, 1, '1'] : [false, 0, '0'];
  }
  if (RECORDS.has(name) && value === null) return [null, []];
  if (AMOUNTS.has(name) && value === '') return ['', 0, '0', null];
  if (Array.isArray(value) && value.length === 0) return ['', null, []];
  if (typeof value === 'number' || isDigits(value)) return [Number(value), String(value)];
  return [value];
}

function loosen(value: unknown, name: string, path: string, choose: Choose): unknown {
  if (Array.isArray(value) && value.length > 0)
    return value.map((entry) => loosen(entry, name, path, choose));
  if (typeof value !== 'object' || value === null || Array.isArray(value))
    return choose(name, formsOf(name, value, path));

  const members = Object.entries(value);
  if (members.length === 0) return choose(name, [{}, [], null]);
  return Object.fromEntries(members.map(([key, member]) => [key, loosen(member, key, path, choose)]));
}

const saysOnlyYes = (said: unknown): boolean =>
  typeof said === 'object' && said !== null
    ? Object.values(said).every(saysOnlyYes)
    : isSuccess(said) || said === 'Success.';

/** The body of a reply of the operation at `path`, with each member in one of its forms. A mere "yes" may be empty. */
export function loosenBody(body: object, path: string, choose: Choose) {
  const loosened = loosen(body, '', path, choose);
  return isUnread(path) && saysOnlyYes(body) ? choose('body', [loosened, {}, [], '']) : loosened;
}

/** Of the search service's replies, only the flags of a record vary: it could not filter by texts. */
export function loosenHits(body: { results: { hits: object[] }[] }, choose: Choose) {
  const loosenHit = (hit: object) =>
    Object.fromEntries(
      Object.entries(hit).map(([name, value]) => [
        name,
        FLAGS.has(name) ? choose(name, formsOf(name, value, '')) : value,
      ]),
    );
  return { results: body.results.map((result) => ({ ...result, hits: result.hits.map(loosenHit) })) };
}
