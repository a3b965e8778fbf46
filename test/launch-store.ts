/*
 * Gives tests a freshly loaded store with its managers and keeps their background requests from
 * running on into the next test. Each launch empties the module registry, requires the store's
 * modules again and returns one object through which a test configures, signs in, dispatches and
 * waits on state. The storage, the journals and the settings are imported once here and handed to
 * every launch, so they outlive it. The spy on fetch is shared too: its record of requests is what
 * the hook after each test drains.
 */
import { setImmediate as nextTurn } from 'node:timers/promises';
import * as keyValue from '@/platform/device/key-value';
import * as journals from '@/platform/services/events/event-journals';
import * as settings from '@/platform/settings';
import type { ListingHit } from '@/search/listing-hit';
import { type DemoAccount, openSession } from '../local-backend/demo-accounts.ts';

const requests = jest.spyOn(globalThis, 'fetch');

// The managers do not wait for their requests, and none may arrive during the next test.
afterEach(async () => {
  // Lets callbacks that are already queued run first, so that a request they start is in the
  // record before it is looked at.
  await nextTurn();
  while (requests.mock.results.length > 0) {
    const underWay = requests.mock.results.map(({ value }) => value);
    // Emptied before the wait, so whatever the record holds afterwards started in the meantime and
    // sends the loop round again. A rejected request counts as finished and does not fail the
    // hook.
    requests.mockClear();
    await Promise.allSettled(underWay);
    await nextTurn();
  }
});

/** Starts the store and its managers anew, as a restart of the app does: only the device's storage remains. */
export function launchStore() {
  jest.resetModules();
  // Unlike jest.mock, doMock is not hoisted, so it runs after the reset and may use this file's
  // imports. It has to precede the requires below, or they would load second copies that the test
  // does not hold.
  jest.doMock('@/platform/device/key-value', () => keyValue);
  jest.doMock('@/platform/services/events/event-journals', () => journals);
  jest.doMock('@/platform/settings', () => settings);

  const { StateStore }: typeof import('@/store/state-store') = require('@/store/state-store');
  const actions: typeof import('@/store/action-creators') = require('@/store/action-creators');
  const lists: typeof import('@/store/lists/favorites-manager') = require('@/store/lists/favorites-manager');
  const users: typeof import('@/store/user/authentication-manager') = require('@/store/user/authentication-manager');
  const login: typeof import('@/store/user/login-helper') = require('@/store/user/login-helper');
  const network: typeof import('@/network/api-service') = require('@/network/api-service');
  const config: typeof import('@/config/firebase-manager') = require('@/config/firebase-manager');
  const { AlgoliaManager }: typeof import('@/search/algolia-manager') = require('@/search/algolia-manager');
  const { alert }: typeof import('@/platform/device/alert') = require('@/platform/device/alert');

  const auth = users.AuthenticationManager.sharedInstance;
  const api = network.ApiService.sharedInstance;
  const search = AlgoliaManager.sharedInstance;
  const firebase = config.FirebaseManager.sharedInstance;

  return {
    actions,
    alert,
    api,
    auth,
    firebase,
    search,
    dispatch: StateStore.dispatch,
    state: StateStore.getState,
    buyer: () => StateStore.getState().buyerProps,
    get favorites() {
      return lists.FavoritesManager.sharedInstance;
    },

    /** What the splash does for the store: the push token, the configuration and the search client. */
    async configure() {
      await api.setFirebaseToken();
      await firebase.updateFromApi((await api.getAppConfigs()).data.data);
      await search.initialize();
      return this;
    },

    async signIn(origin: string, account: DemoAccount) {
      await auth.setUserInfo(login.createResponseObject(await openSession(origin, account)), true);
    },

    /** Completes once the state fulfils the condition. */
    until: (isReached: (state: ReturnType<typeof StateStore.getState>) => unknown) =>
      new Promise<void>((resolve) => {
        // The check also runs once right away, because a condition that holds already may see no
        // further change. Resolving again later does nothing, and a condition that is never met
        // leaves the promise pending.
        const check = () => isReached(StateStore.getState()) && resolve();
        StateStore.subscribe(check);
        check();
      }),
  };
}

export type LaunchedStore = ReturnType<typeof launchStore>;

/**
 * The cast lets a bare id pass for a full hit; every other field reads as undefined.
 */
export const listing = (carID: number | string) => ({ carID }) as ListingHit;

export const idsOf = (cars: readonly ListingHit[]) => cars.map(({ carID }) => carID);
