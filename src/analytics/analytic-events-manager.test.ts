/*
 * Checks which events a buyer's action sends to which sink, in what order and with what values.
 * Each case goes through `fire`, which runs the real manager and then reads the journals of the
 * three event services and the requests caught by the fake server. The first test covers a
 * complete test drive, the second the actions that reach two sinks only, the third the figures of
 * an offer.
 */
import { settle, useFakeFetch } from '@test/fake-fetch';
import { FirebaseManager } from '@/config/firebase-manager';
import { hashValue } from '@/helpers/hash';
import {
  analyticsJournal,
  engagementJournal,
  socialJournal,
} from '@/platform/services/events/event-journals';
import { AnalyticEventsManager, type BuyerAction } from './analytic-events-manager';

const server = useFakeFetch();

// A configured 0 stops the copy of each analytics event to the backend.
FirebaseManager.sharedInstance.remoteConfig = { marketing_logs_enabled: 0 };

/**
 * `fireEvents` returns before its sends have finished, so the journals are read only after
 * `settle`. Engagement entries of another kind than 'event' are dropped.
 */
async function fire(action: BuyerAction) {
  AnalyticEventsManager.sharedInstance.fireEvents(action);
  await settle();
  return {
    analytics: analyticsJournal.entries.map(({ name }) => name),
    engagement: engagementJournal.entries.flatMap((entry) => (entry.kind === 'event' ? entry.name : [])),
    social: socialJournal.entries.map(({ name }) => name),
    conversions: server.to('log-event-v1').map(({ body }) => body.capi_data),
  };
}

const booking = { title: 'Kia Rio', fireBaseParams: { source: 'Listing' }, callingScreen: 'detail' };
/**
 * There is no `car` here. The first row of the table below relies on that: the booking's details
 * fail, while the engagement event sent before them stays.
 */
const listing = { inspectionID: 55, salePrice: 45_000, city: 3 };

test('a test drive tells every sink, in order', async () => {
  const data = { ...listing, car: { info: { make: 'Kia', price: '45,000' } } };
  const response = { data: { id: 9, buyer_phone: '501234567' } };

  expect(await fire({ origin: 'TestDrive', params: { ...booking, data }, response })).toMatchObject({
    analytics: [
      'Car_Engagement',
      'Test_Drive_Triggered',
      'Test_Drive_Triggered_CarDetail',
      'ecommerce_purchase',
    ],
    engagement: ['Car_Engagement', 'Test_Drive_Triggered'],
    social: [
      'Test_Drive_Triggered',
      'fb_mobile_complete_registration',
      'purchase',
      'fb_mobile_add_to_wishlist',
    ],
    conversions: [{ event_name: 'Test_Drive_Triggered', event_id: 9, custom_data: { content_ids: '55' } }],
  });
  // Entry 0 is the shared Car_Engagement event. The car's record above has no model, which must
  // arrive as an empty text and not as a missing key.
  expect(analyticsJournal.entries[1]?.params).toMatchObject({
    carName: 'Kia Rio',
    source: 'Listing',
    backend_id: 9,
    buyer_phone: hashValue('501234567'),
    item_city: 'Dubai',
    Car_Price: '45,000',
    Car_Model: '',
  });
  // The purchase takes its value from the numeric `salePrice`, not from the formatted '45,000',
  // and the content id arrives as text.
  expect(socialJournal.entries[2]).toMatchObject({
    value: 45_000,
    currency: 'AED',
    params: { fb_content_id: '55' },
  });
});

test.each<[BuyerAction, string[], string[]]>([
  [
    { origin: 'TestDrive', params: { ...booking, data: listing }, response: {} },
    [],
    ['Test_Drive_Triggered'],
  ],
  [{ origin: 'SellLead' }, [], []],
  [{ origin: 'PriceAlert', params: { notifySelectedIndex: 0 } }, ['Tracked_Price'], ['Tracked_Price']],
  [
    { origin: 'carGPTQuery', params: {}, response: {} },
    ['Custom_Question_Submitted'],
    ['Custom_Question_Submitted'],
  ],
])('%j stays with two sinks', async (action, analytics, engagement) => {
  // `toEqual` with empty lists proves that neither the social network nor the conversions endpoint
  // was told.
  expect(await fire(action)).toEqual({
    analytics: ['Car_Engagement', ...analytics],
    engagement: ['Car_Engagement', ...engagement],
    social: [],
    conversions: [],
  });
});

// 45,000 of 50,000 is '90.00' per cent. A maximum of 0 gives Infinity and a missing one NaN, and
// both leave the price empty. Status 1 counts as accepted as a number or as text.
test.each([
  [50_000, '1', '90.00', 'Accepted'],
  [0, 0, '', 'Rejected'],
  [undefined, 1, '', 'Accepted'],
])('an offer of 45,000 against %j with status %j', async (maxPrice, status, Price, Outcome) => {
  const sent = await fire({
    origin: 'MakeOffer',
    params: { id: 55, price: 45_000, maxPrice },
    response: { status },
  });
  // Neither a source nor a reply id was given, so these are the fallbacks.
  const offer = { Price, Outcome, source: 'NULL', backend_id: '0' };
  expect(analyticsJournal.entries[1]).toMatchObject({ name: 'Offer_Made', params: offer });
  expect(engagementJournal.entries[1]).toMatchObject({ name: 'Offer_Made', attributes: offer });
  expect(sent.conversions).toMatchObject([{ event_name: 'Offer_Made' }]);
});
