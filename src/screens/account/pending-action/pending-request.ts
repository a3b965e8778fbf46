import { logData } from '@/helpers/debug-helpers';
import type { GenericResponse } from '@/helpers/request-checks';
import { rememberSession } from '@/store/user/same-person';
import { holdBack } from '@/widgets/change/changes';
import type { Contact, PendingAction } from '../params';
import { AuthenticationApiManager } from './authentication-api-manager';
import { AuthenticationResponseManager } from './authentication-response-manager';
import { changeOfAction } from './change-of-action';
import type { Completion, Origin } from './types';

export type Gate = { isInFront(): boolean; goBack(): void };

type Outcome = Pick<Completion<Origin>, 'response' | 'message'>;

const fieldOf = (record: unknown, name: string) =>
  (record as Record<string, unknown> | null | undefined)?.[name];

function reasonOf(rejection: GenericResponse) {
  const reason = fieldOf(rejection.data, 'message');
  return typeof reason === 'string' ? reason : '';
}

/** What only tells the way to a request: the same one may be begun anew from another place. */
const WAY = new Set([
  'source',
  'eventID',
  'callingScreen',
  'fireBaseParams',
  'trackingParams',
  'similarCars',
  'data',
  'algoliaData',
]);

const contentOf = (request: unknown) =>
  JSON.stringify(request, (key, value) => (WAY.has(key) ? undefined : value));

type Sent = { request: string; phone: string; at: number; outcome: Promise<Outcome> };

/** Taken by the backend, while its sender has yet to sign in. They may leave the gate and begin the same anew. */
let unconfirmed: Sent | undefined;

/** After this the seller may have answered, and the same request is another one. */
const SAME_REQUEST_MS = 10 * 60 * 1000;

/**
 * The request that a visit of the gate carries. It goes out with the first code, so that a buyer whose code
 * never arrives can still be called; after the sign-in it goes out again only where that was not enough.
 */
export function createPendingRequest(action: PendingAction, gate: Gate) {
  const origin = action.screenOrigin;
  const name = changeOfAction(action);
  const paramsFor = (contact: Contact) => ({ ...action.apiParams, ...contact });
  let firstSend: Sent | undefined;

  const performApiRequest = (contact: Contact): Promise<Outcome> =>
    holdBack(
      name,
      AuthenticationApiManager.sharedInstance.performRequest({ origin, params: paramsFor(contact) }),
    ).then(
      ({ data }) => ({ response: data, message: '' }),
      (rejection) => ({ message: reasonOf(rejection) }),
    );

  async function handleApiResponse(contact: Contact, outcome: Outcome) {
    const navigation = { params: action, goBack: gate.goBack };
    const params = { ...paramsFor(contact), ...outcome, navigation, shouldNavigate: gate.isInFront() };
    await AuthenticationResponseManager.sharedInstance
      .handleResponse({ origin, params })
      .catch((error) => logData(`The ${origin} action failed`, error));
  }

  function sendFirst(contact: Contact): Sent {
    const request = contentOf([name, paramsFor(contact)]);
    const now = Date.now();
    if (unconfirmed?.request === request && now - unconfirmed.at < SAME_REQUEST_MS) return unconfirmed;
    return { request, phone: contact.phone, at: now, outcome: performApiRequest(contact) };
  }

  return {
    /** Sends once a visit. Tells whether that send was taken. */
    async initialApiCalling(contact: Contact) {
      firstSend ??= sendFirst(contact);
      const isTaken = (await firstSend.outcome).response !== undefined;
      if (isTaken) unconfirmed = firstSend;
      return isTaken;
    },

    async endResponseHandler(contact: Contact) {
      const goesOn = rememberSession();
      const first = await firstSend?.outcome;
      unconfirmed = undefined;
      const isSettled =
        first?.response &&
        !fieldOf(first.response, 'is_login_required') &&
        firstSend?.phone === contact.phone;
      const outcome = isSettled ? first : await performApiRequest(contact);
      // Its screens have closed with the session, and the next user is told nothing.
      if (goesOn()) await handleApiResponse(contact, outcome);
    },
  };
}
