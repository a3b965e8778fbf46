/*
 * Plays the tracking permission from an object that a test can change: check reads its state, and
 * request moves the state to the prepared answer.
 */
import { exposeStandIn } from '../stand-ins';

export type TrackingState = 'granted' | 'limited' | 'blocked' | 'unavailable' | 'requestable';

export type TrackingPermission = { check(): Promise<TrackingState>; request(): Promise<TrackingState> };

/** Only iOS has this permission; a test can pretend otherwise. */
export const trackingStandIn: { state: TrackingState; answer: TrackingState } = {
  state: 'unavailable',
  answer: 'granted',
};
exposeStandIn('tracking', trackingStandIn);

export const trackingPermission: TrackingPermission = {
  check: async () => trackingStandIn.state,
  async request() {
    // The change lasts: with the initial values, check gives 'unavailable' before a request and
    // 'granted' after it.
    trackingStandIn.state = trackingStandIn.answer;
    return trackingStandIn.state;
  },
};
