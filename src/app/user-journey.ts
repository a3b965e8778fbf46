import { redactCredentials } from '@/helpers/redact';
import { addUserJourney } from '@/store/action-creators';
import { StateStore } from '@/store/state-store';

type Route = { key: string; name: string; params?: object };

/** Crash reports carry the journey, so it keeps plain copies without credentials. */
export function recordRoute({ key, name, params = {} }: Route) {
  StateStore.dispatch(addUserJourney({ key, routeName: name, params: redactCredentials(params) }));
}
