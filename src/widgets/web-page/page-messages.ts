/*
 * Acts on the messages that a web page posts to the app. The text is parsed, its event name
 * selects the action, and the page's origin decides whether the guarded actions may run. Results
 * leave through the analytics managers, the host's callbacks or, for a payment, a message back to
 * the page.
 */
import { AnalyticsEventNames as Events } from '@/analytics/analytics-event-names';
import { AnalyticsManager } from '@/analytics/analytics-manager';
import { MoEngageEventNames } from '@/analytics/moengage-event-names';
import { MoEngageManager } from '@/analytics/moengage-manager';
import { hashValue } from '@/helpers/hash';
import { WebLinking } from '@/helpers/web-linking';
import { isOwnSite } from '@/links/address';
import { GooglePayManager } from './google-pay-manager';
import { readMessage } from './rules';

/** By this the checkout page knows the app's reply among its window's messages. */
const PAYMENT_REPLY_KEY = 'xlvlmsDpsKbnzpXpkvpnmv';

const { firebase, moEngage } = Events.EVENT_PLATFORM;

export type PageHost = {
  goBack(): void;
  holdSignIn(token: string): void;
  post(data: object, origin: string): void;
};

/**
 * Message fields can hold any JSON value, so a number sent as `buyer_phone` counts as an empty
 * text.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Any link can bring any page here, so only the app's own site may sign in, reserve or ask for a payment. */
export async function handleOnMessageEvent(text: string, origin: string | undefined, host: PageHost) {
  // An unreadable message gets an empty name, matches no case and is dropped without an error.
  const { event_name: name, ...fields } = readMessage(text) ?? { event_name: '' };

  switch (name) {
    case Events.SELL_CAR_PHONE_SUBMITTED_EVENT:
      callEvents(name, fields, firebase);
      return callEvents(name, fields, moEngage);
    case Events.RESERVE_CAR_SUCCESS:
      return isOwnSite(origin) ? logReservation(fields) : undefined;
    case Events.GPAY_BUTTON_PRESSED:
      // The separate test of `origin` narrows it to a string, which the reply needs as its target.
      return origin && isOwnSite(origin) ? initiateGpay(host, origin) : undefined;
    case Events.lOGIN_FROM_WEB:
      return isOwnSite(origin) ? host.holdSignIn(textOf(fields.auth_token)) : undefined;
    case Events.DREVONA_BANNER_CLICK:
      return WebLinking.goToDealerForm();
    case Events.DREVONA_GOBACK_BUTTON_CLICK:
      return host.goBack();
  }
}

function callEvents(name: string, fields: object, sink: typeof firebase | typeof moEngage) {
  if (sink === moEngage) MoEngageManager.sharedInstance.trackEvent(name, { ...fields });
  else AnalyticsManager.sharedInstance.logFirebaseEvent(name, { ...fields });
}

function logReservation(fields: Record<string, unknown>) {
  // The hashes must follow the spread: they overwrite the plain email and phone number that came
  // with the fields.
  const parameters = {
    ...fields,
    email: hashValue(textOf(fields.email)),
    buyer_phone: hashValue(textOf(fields.buyer_phone)),
  };
  callEvents(MoEngageEventNames.MoE_RESERVE_CAR_SUCCESS, parameters, moEngage);
  callEvents(Events.RESERVE_CAR_SUCCESS, parameters, firebase);
}

async function initiateGpay(host: PageHost, origin: string) {
  const { status, token } = await GooglePayManager.sharedInstance.makePaymentRequest();
  // The reply goes to the origin that asked, whatever the page shows by the time the wallet
  // closes. After a failure the page hears nothing.
  if (status === 'success') host.post({ dataKey: PAYMENT_REPLY_KEY, googlePaySignature: token }, origin);
}
