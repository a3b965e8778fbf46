/*
 * Keeps search alerts for a device rather than for an account. Listing and adding register the
 * device by its id together with the current push token; switching and removing then find it by
 * the token alone. An alert is converted once, when it is added, so the list can be returned as it
 * is stored.
 */
import { z } from 'zod';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { AddAlertsReply, AlertList } from '../../../src/network/operations/alerts.ts';
import { refusal } from '../../http.ts';
import { type Call, figure, id, inHeader, post } from '../operation.ts';

const credential = inHeader('secretKey');
const deviceId = z.string().min(1);
const onOrOff = z.literal([0, 1]);
/**
 * Alerts are sent with the word and listed with the code: 'private' comes back as '0'. A missing
 * type stays missing.
 */
const sellerTypeCodes = { private: '0', simple_dealer: '1', certified_dealer: '2' };

/**
 * Missing and null both become an empty list, so a listed alert has an array here in any case.
 */
const listOf = <Item extends z.ZodType>(item: Item) =>
  z
    .array(item)
    .nullish()
    .transform((list) => list ?? []);
const texts = listOf(z.string());
const codes = listOf(z.union([z.string(), z.number()]));

/** 0 is sent for "no bound", and must not come back as one. */
const bound = figure.nullish().transform((value) => value || null);

/** Reads an alert as it is sent into the form in which it is listed. */
const alertSchema = z
  .object({
    makeModels: z.string().transform((text) => text || 'all'),
    bodyStyles: z.string().transform((text) => text.replaceAll(',', '_') || 'all'),
    minYear: bound,
    maxYear: bound,
    minPrice: bound,
    maxPrice: bound,
    monthlyPrice: onOrOff.default(0),
    minMileage: figure.nullish(),
    maxMileage: figure.nullish(),
    cityId: codes.transform((ids) => (ids.length > 0 ? ids : null)),
    transmissionType: z.enum(['automatic', 'manual']).nullish(),
    sellerType: z
      .enum(['private', 'simple_dealer', 'certified_dealer'])
      .nullish()
      .transform((word) => word && sellerTypeCodes[word]),
    priceGuidanceBadges: z.union([texts, z.literal(1).transform((): string[] => [])]).default([]),
    sellerBadges: texts,
    fuelType: texts,
    features: texts,
    colors: texts,
    colourIds: codes,
    carOptions: codes,
    is_active: onOrOff,
    auto_created: onOrOff.default(0),
  })
  .refine(
    (alert) => inOrder(alert.minYear, alert.maxYear) && inOrder(alert.minPrice, alert.maxPrice),
    'A range ends before it begins',
  );

/**
 * An open lower end counts as 0 and an open upper end as infinity: 2024 to null passes, 2024 to
 * 2020 does not, and equal ends pass. The bounds arrive already transformed, so a maximum sent as
 * 0 is null by now and does not fail. The schema above may use this constant before its
 * declaration because the check runs only when a request is parsed.
 */
const inOrder = (low: number | null, high: number | null) => (low ?? 0) <= (high ?? Infinity);

/** Only the device that saved an alert may change it. */
function ownAlert({ world, pushToken }: Call, criteriaId: number) {
  const device = world.devices.byPushToken(pushToken);
  // Criteria ids are looked up within the device's own alerts, so an id of another device is
  // simply not found.
  const alert = device?.alerts.find((each) => each.criteriaId === criteriaId);
  if (!device || !alert) throw refusal(404, 'This device has no such alert');
  return { device, alert };
}

export const alertOperations = [
  post(
    Endpoints.GET_USER_ALERTS,
    { credential, input: { device_id: deviceId } },
    ({ input, world, pushToken }): { response: AlertList } => ({
      response: { status: 'success', criterias: world.devices.register(input.device_id, pushToken).alerts },
    }),
  ),

  post(
    Endpoints.SET_ALERT_CURRENT_DEVICE,
    { credential, input: { device_id: deviceId, wishlists: z.array(alertSchema).min(1) } },
    ({ input, world: { devices }, pushToken }): AddAlertsReply => {
      // By now the whole array has passed the schema, so one invalid alert means that none is
      // added. The replies keep the order in which the alerts were sent.
      const device = devices.register(input.device_id, pushToken);
      const response = {
        status: 'success',
        wishlists: input.wishlists.map((alert) => devices.addAlert(device, alert)),
      };
      return { response };
    },
  ),

  post(
    Endpoints.UPDATE_ALERT_ACTIVE_STATUS,
    { credential, input: { criteria_id: id, is_active: onOrOff } },
    (call) => {
      // The alert is the stored object itself, so this assignment is the whole update.
      ownAlert(call, call.input.criteria_id).alert.is_active = call.input.is_active;
      return { response: { status: 'success' } };
    },
  ),

  post(Endpoints.REMOVE_ALERT_CURRENT_DEVICE, { credential, input: { criteriaId: id } }, (call) => {
    const { device, alert } = ownAlert(call, call.input.criteriaId);
    // The list is replaced, not changed in place, and the alert is matched by identity with the
    // one just found.
    device.alerts = device.alerts.filter((each) => each !== alert);
    return { response: { status: 'success' } };
  }),
];
