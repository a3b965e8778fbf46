/*
 * Sends two kinds of change to a faked backend and checks when reasonOf finds a reason for the
 * user: a 403 in the HTTP status or in the body gives one, a 422 in both gives none.
 */
import { useFakeFetch } from '@test/fake-fetch';
import { ApiService } from './api-service';
import { reasonOf } from './request-failure';

const server = useFakeFetch();
const response = 'This car is no longer on sale.';
/**
 * Taken off the instance, these run without it as `this`, so they must not depend on it.
 */
const { bookTestDrive, makeOfferRequest } = ApiService.sharedInstance;

const sends: [string, () => Promise<unknown>][] = [
  ['a test drive', () => bookTestDrive({ type: 'test_drive', carID: 1 })],
  ['an offer', () => makeOfferRequest({ id: 1, price: 90_000, payment: 'cash' })],
];

describe.each(sends)('%s', (_, send) => {
  test.each([
    ['the reply', { status: 403, body: { response } }, response],
    ['its body', { body: { status: 403, response } }, response],
    ['its body, as a text', { body: { status: '403', response } }, response],
    ['the reply alone', { status: 403, body: { status: 'fail', response } }, response],
    ['neither', { status: 422, body: { status: 422, response } }, ''],
  ])('is refused for a reason where %s has the 403', async (_, reply, reason) => {
    server.answer(reply);
    const failure = await send().catch((error) => error);
    expect(reasonOf(failure)).toBe(reason);
  });
});
