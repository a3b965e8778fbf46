/*
 * Takes the reports that the app sends about its use. Reports about a car must name one that the
 * market knows, and then raise a traffic count or note the shopper's interest; the report of an
 * app start registers the device. The others end in `accept`, so only their credential and the
 * form of their fields matter.
 */
import { z } from 'zod';
import { Endpoints } from '../../src/network/endpoints.ts';
import { expected } from '../expected-settings.ts';
import type { Contact } from '../market/traffic.ts';
import { type Call, done, found, get, id, inField, inHeader, post } from './operation.ts';

const credential = inHeader('secretKey');
const text = z.string().min(1);

/**
 * Checks without converting: the field stays a text. Any JSON value passes, even 'null' or '3',
 * while an empty text fails because it does not parse.
 */
const jsonText = z.string().refine((value) => {
  try {
    JSON.parse(value);
    return true;
  } catch {
    return false;
  }
}, 'Expected JSON inside a text');

/** For a report that changes nothing: the request log is where it is kept. */
const accept = () => done;

/**
 * `found` throws a 404 for an unknown car before anything is counted. The id is passed separately
 * because the operations name its field differently.
 */
function count({ world }: Call, carId: number, contact: Contact) {
  world.traffic.count(found(world.market.byId(carId)), contact);
  return done;
}

/**
 * `id` also checks the two counts of the ad report, as it accepts any whole number from 0 up, sent
 * as a number or as digits.
 */
export const reportOperations = [
  post(Endpoints.VIEW_DETAIL_PAGE, { input: { carID: id } }, (call) => count(call, call.input.carID, 'view')),

  post(Endpoints.CALL_NOW_TIME, { credential, input: { carId: id } }, (call) =>
    count(call, call.input.carId, 'call'),
  ),

  get(Endpoints.WHATS_APP_TRACK, { input: { carId: id } }, (call) =>
    count(call, call.input.carId, 'whatsapp'),
  ),

  get(Endpoints.TRACK_BUYER_IQUERY, { input: { carId: id, question: text } }, (call) => {
    const { market, shoppers } = call.world;
    // The question must not be empty, but only the shopper and the car's id are passed on.
    shoppers.showInterest(shoppers.of(call), found(market.byId(call.input.carId)).id);
    return done;
  }),

  post(
    Endpoints.TRACK_APP_OPEN,
    {
      credential: inField('key', expected.USER_TRACKING_TOKEN),
      input: { user_action: z.enum(['appOpen', 'SellLead']), device_id: text },
    },
    ({ input, world, pushToken }) => {
      // `pushToken` is an empty text when the request names none.
      world.devices.register(input.device_id, pushToken);
      return done;
    },
  ),

  post(
    Endpoints.LOG_SPLASH_ERROR,
    { credential, input: { subject: text, module: text, message: jsonText } },
    accept,
  ),

  post(
    Endpoints.TRACK_ANALYTICS_EVENTS,
    {
      credential,
      input: {
        event_name: text,
        event_params: jsonText,
        event_status: z.literal([1, 2]),
        service_id: z.literal([1, 3]),
      },
    },
    accept,
  ),

  post(
    Endpoints.TRACK_CAPI_EVENT,
    {
      credential,
      input: { capi_data: z.object({ event_name: text, event_time: z.number(), action_source: text }) },
    },
    accept,
  ),

  post(
    Endpoints.RESTRICT_AD_UNIT_SIZE_ALERT,
    {
      credential: inHeader('clientsecretkey', `Bearer ${expected.AD_REPORT_SECRET}`),
      input: { successCount: id, failureCount: id, adAlertArray: z.array(z.object({})) },
    },
    accept,
  ),
];
