/*
 * Saves prices against a faked backend and checks two things: the outcome that the caller gets,
 * and what the shown ad in the store holds afterwards. The tables pair a reply's body with its
 * outcome. The last test runs several saves in a row on one ad, so its steps build on each other
 * and their order matters.
 */
import { useFakeFetch } from '@test/fake-fetch';
import { runAs } from '@test/run-as';
import { ActionTypes } from '../action-types';
import { shownAdOf } from '../shown-ad';
import { StateStore } from '../state-store';
import { saveAdvertisingPrice, saveLastPrice } from './prices';

const server = useFakeFetch();

/**
 * The outcome for a reply that says nothing usable about the price, so the same price may be tried
 * again.
 */
const WENT_WRONG = { isSaved: false, reason: 'Something went wrong. Please try again', isAboutPrice: false };
const refused = (reason: unknown) => ({ isSaved: false, reason, isAboutPrice: true });

beforeEach(() => runAs());

// The first row has no status: for an advertising price the response text alone decides. A status
// of 200 counts the same as text or as a number.
test.each([
  [{ response: 'Success.' }, { isSaved: true }],
  [
    { status: '200', response: 'Price greater than lising price.' },
    refused(expect.stringMatching(/^Looks like you/)),
  ],
  [{ status: '200', response: 'Too low.' }, refused('Too low.')],
  [{ status: 200, response: 'Too low.' }, refused('Too low.')],
  [{}, WENT_WRONG],
])('an advertising price answered with %j', async (body, outcome) => {
  server.answer({ body });
  expect(await saveAdvertisingPrice('token', 1, '95000')).toEqual(outcome);
});

// Here the status decides too: 'Success.' with a status of 500 is no success.
test.each([
  [{ status: '200', response: 'Success.' }, { isSaved: true }],
  [{ status: 200, response: 'Success.' }, { isSaved: true }],
  [{ status: '500', response: 'Success.' }, WENT_WRONG],
  [
    { status: '200', response: 'price greater than listing price.' },
    refused('Last price cannot be higher than advertising price.'),
  ],
])('a last price answered with %j', async (body, outcome) => {
  server.answer({ body });
  expect(await saveLastPrice('token', 1, '90000')).toEqual(outcome);
});

// Both requests get the same body. Only the second passes an update reason, and only then does the
// backend's text replace the general message.
test('only the refused answer to an offer gives the reason of a 403', async () => {
  const reason = 'This offer can no longer be answered.';
  server.answer({ body: { status: '403', response: reason } });
  expect(await saveLastPrice('token', 1, '90000')).toEqual(WENT_WRONG);
  server.answer({ body: { status: '403', response: reason } });
  expect(await saveLastPrice('token', 1, '90000', 'accepted_7')).toEqual({ ...WENT_WRONG, reason });
});

test('the shown ad has a saved price at once; an answer to an offer only lowers its last price', async () => {
  const postPublishingCarData = { carId: 1, price: 100_000, lastPrice: 92_000 };
  StateStore.dispatch({
    type: ActionTypes.UPDATE_POST_PUBLISHING_AD_DATA,
    payload: { postPublishingCarData },
  });
  server.answer({ body: { status: '200', response: 'Success.' } });
  // The price goes from 100,000 to 95,000, and the last price of 92,000 is below both, so it
  // stays.
  await saveAdvertisingPrice('token', 1, '95000');
  // 94,000 is above the last price of 92,000, so this accepted offer leaves it alone.
  await saveLastPrice('token', 1, '94000', 'accepted_7');
  expect(shownAdOf(1)).toMatchObject({ carId: 1, price: 95_000, oldPrice: 100_000, lastPrice: 92_000 });

  await saveLastPrice('token', 1, '91000', 'counter_7');
  expect(shownAdOf(1)?.lastPrice).toBe(91_000);
  // Without an update reason the seller sets the last price directly, so it may rise again.
  await saveLastPrice('token', 1, '92000');
  expect(shownAdOf(1)?.lastPrice).toBe(92_000);
  // It is never above the price.
  await saveAdvertisingPrice('token', 1, '85000');
  expect(shownAdOf(1)?.lastPrice).toBe(85_000);
});
