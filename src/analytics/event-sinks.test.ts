/*
 * Drives the event managers end to end and reads what arrives in the journals of the three
 * services or at a fake backend. The managers, the configuration and the search are shared
 * singletons, so the setup before each test puts back the settings that many cases depend on:
 * marketing log off, user signed out, no badges. Further cases cover conversion events and the
 * filter summary.
 */
import { settle, useFakeFetch } from '@test/fake-fetch';
import { FirebaseManager } from '@/config/firebase-manager';
import { hashValue } from '@/helpers/hash';
import { appAnalytics } from '@/platform/services/events/app-analytics';
import { engagement } from '@/platform/services/events/engagement';
import {
  analyticsJournal,
  engagementJournal,
  socialJournal,
} from '@/platform/services/events/event-journals';
import { AlgoliaManager } from '@/search/algolia-manager';
import { AnalyticsManager } from './analytics-manager';
import { CapiManager } from './capi-manager';
import { createFiltersParameterForAlgolia } from './event-parameters';
import { campaignLinkOpener, storedUser } from './holders';
import { MoEngageManager } from './moengage-manager';

const server = useFakeFetch();
const analytics = AnalyticsManager.sharedInstance;
const config = FirebaseManager.sharedInstance;
const search = AlgoliaManager.sharedInstance;

/**
 * The name has three words on purpose, to show that only the first two reach a conversion event.
 */
const sara = {
  userId: '7',
  name: 'Sara Ali Hassan',
  phone: '501234567',
  email: 'sara@example.com',
  token: 'session',
};
const nobody = { user_id: '', buyer_phone: null, email: null };

beforeEach(() => {
  config.remoteConfig = { marketing_logs_enabled: 0 };
  // Only the token is emptied. The name, phone and email are still stored, so the tests can tell
  // that a missing token alone keeps them out of events.
  storedUser.fill(() => ({ ...sara, token: '' }));
  search.badges = [];
});

describe('the analytics service', () => {
  // The additions differ by event: a saved search gets not even the user keys, and the badges set
  // below are added to the call but not to the other three.
  test.each([
    ['Home_Screen_Viewed', nobody],
    ['Search_saved', {}],
    ['Ask_Screen_Opened', { ...nobody, call_button_type: 'big' }],
    ['Call_Initiated', { ...nobody, call_button_type: 'big', selected_badge: 'negotiable,topCondition' }],
  ])('gets %s with its additions, and nothing of a user who has signed out', (name, additions) => {
    search.badges = ['negotiable', 'topCondition'];
    analytics.logFirebaseEvent(name, { source: 'Listing' });
    // A full comparison, so a parameter added by mistake fails the test as much as a missing one.
    expect(analyticsJournal.entries).toEqual([{ name, params: { ...additions, source: 'Listing' } }]);
  });

  test('gets a signed-in user hashed, and every car key of a conversion', () => {
    storedUser.fill(() => sara);
    analytics.logFirebaseEvent('Offer_Made', { Car_Make: 'Kia' });
    // The given make replaces the null that conversion events start with, while the model, which
    // was not given, stays null.
    expect(analyticsJournal.entries[0]?.params).toMatchObject({
      user_id: '7',
      buyer_phone: hashValue(sara.phone),
      email: hashValue(sara.email),
      Car_Make: 'Kia',
      Car_Model: null,
    });
  });

  // Only an explicit zero, as number or text, turns the copies off; with no setting they are sent.
  test.each([
    [0, 0],
    ['0', 0],
    ['1', 1],
    [undefined, 1],
  ])('with the marketing log at %j, %i copies reach the backend', async (marketing_logs_enabled, copies) => {
    config.remoteConfig = { marketing_logs_enabled };
    analytics.logFirebaseEvent('Gallery_Opened');
    // The copy is posted without the caller waiting for it, so pending work has to finish before
    // the requests are counted.
    await settle();
    expect(server.to('events/log-events-data')).toHaveLength(copies);
  });

  test('a refused event is copied as failed; a failing copy tells nobody', async () => {
    config.remoteConfig = {};
    jest.spyOn(appAnalytics, 'logEvent').mockRejectedValue(new Error('Reserved name'));
    // Both routes fail here: the service refuses the event and the backend refuses the copy. The
    // callback must still hear once, about the service alone.
    server.answer({ status: 500 });
    const callback = jest.fn();
    analytics.logFirebaseEvent('Search_saved', { make: 'Kia' }, callback);
    await settle();
    expect(callback.mock.calls).toEqual([[false, 'Firebase']]);
    expect(server.last.body).toMatchObject({
      event_params: '{"make":"Kia"}',
      event_status: 2,
      service_id: 1,
    });
  });
});

describe('the social network', () => {
  test('gets a value only when asked for one', () => {
    analytics.logFBEvent('a', true);
    analytics.logFBEvent('b', false, { fb_price: 5 });
    analytics.logFBEvent('c', true, { fb_price: 5 });
    analytics.logFBEvent('d', true, {});
    // The second argument asks for a value. It is left out when not asked for or when there are no
    // parameters at all; parameters without a price give 0.
    expect(socialJournal.entries.map(({ value }) => value)).toEqual([undefined, undefined, 5, 0]);
  });

  test('hears nothing from a staging build', () => {
    // The flag is replaced on the instance that the managers share, so the three calls below
    // should all leave the journal empty.
    jest.replaceProperty(analytics, 'environmentInstance', false);
    analytics.logFBEvent('a');
    analytics.logFBPurchase(1, 1);
    analytics.logFBAddPriceInfo(1, 1);
    expect(socialJournal.entries).toEqual([]);
  });
});

describe('the engagement platform', () => {
  const manager = MoEngageManager.sharedInstance;

  test('gets only what it can carry', () => {
    // Inside the list, null and the object are dropped while 1 and 'a' stay. The nested car goes
    // entirely, but `false` is a real value and is kept.
    manager.trackEvent('Offer_Made', { sold: false, ids: [1, 'a', null, {}], car: { id: 1 } });
    manager.setDefaultUserProperties({ name: 'Sara', email: '' });
    manager.setCustomUserProperties({ language: 'ar', last_search: ['kia'] });
    // The empty email leaves no entry, and a list given as a custom property arrives as JSON text.
    expect(engagementJournal.entries).toEqual([
      {
        kind: 'event',
        name: 'Offer_Made',
        attributes: { user_id: '', sold: false, ids: [1, 'a'] },
        isNonInteractive: false,
      },
      { kind: 'profile', name: 'name', value: 'Sara' },
      { kind: 'attribute', name: 'language', value: 'ar' },
      { kind: 'attribute', name: 'last_search', value: '["kia"]' },
    ]);
  });

  test('a tapped campaign opens its link half a second later', () => {
    // The clock has to be faked before `initSDK`, because the clicks arrive during that call and
    // start the delay.
    jest.useFakeTimers();
    const open = jest.fn();
    campaignLinkOpener.fill(open);
    // Two clicks are simulated. The first carries no link and must open nothing, which the single
    // call expected at the end confirms.
    jest.spyOn(engagement, 'start').mockImplementation((onPushClick) => {
      onPushClick({ data: { payload: {} } });
      onPushClick({ data: { payload: { app_extra: { moe_deeplink: 'rovendix://dubai' } } } });
    });
    manager.initSDK();
    // Stopping at 499 and then adding 1 pins the delay to 500 milliseconds exactly, neither
    // shorter nor longer.
    jest.advanceTimersByTime(499);
    expect(open).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(open.mock.calls).toEqual([['rovendix://dubai']]);
  });
});

describe('a conversion event', () => {
  // A list becomes texts, an empty list '', and a single 5 the text '5', while an id of 0 yields
  // no content ids. Only the test drive carries a value and a currency.
  test.each([
    ['Car_Listing_Viewed', [1, 2], { content_ids: ['1', '2'] }],
    ['Car_Listing_Viewed', [], { content_ids: '' }],
    ['Detail_CTA_Tapped', 0, {}],
    ['Test_Drive_Triggered', 5, { value: 0, fb_value: 0, currency: 'AED', content_ids: '5' }],
  ])('%s about %j', async (name, inspectionId, customData) => {
    await CapiManager.trackEvent(name, { inspectionId });
    expect(server.last.body.capi_data).toHaveProperty('custom_data', customData);
    expect(server.last.body.capi_data).toMatchObject({ user_data: { em: '', ph: '', fn: '', ln: '' } });
  });

  test('names the user and the device, though the disk cannot be measured, and never fails', async () => {
    storedUser.fill(() => sara);
    server.answer({ status: 500 });
    // The backend answers 500, yet this await must not throw; the request body can still be
    // inspected afterwards.
    await CapiManager.trackEvent('Offer_Made', { backendId: 9 });
    const event = server.last.body.capi_data;
    expect(event).toMatchObject({
      event_id: 9,
      user_data: { fn: 'Sara', ln: 'Ali', ph: sara.phone, country: 'uae' },
    });
    expect(event).toHaveProperty('app_data.extinfo.length', 16);
    // Place 14 is the free disk space. It is empty and not left out, so the length stays 16.
    expect(event).toHaveProperty('app_data.extinfo.14', '');
  });
});

test('the filter summary names the kinds in use, and the price only for cash', () => {
  expect(createFiltersParameterForAlgolia()).toBe('(none)');
  search.badges = ['negotiable'];
  search.priceMaxValue = 50;
  // Price and down payment are both changed, but only one shows at a time: the price while paying
  // cash, the down payment once finance is selected. The setup above resets only the badges, so a
  // test added after this one should not count on the other values being at their defaults.
  search.downPayment = 25;
  expect(createFiltersParameterForAlgolia()).toBe('price,badges');
  search.isFinanceSelected = true;
  expect(createFiltersParameterForAlgolia()).toBe('down,badges');
});
