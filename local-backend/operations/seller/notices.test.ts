/*
 * Drives the seller's notices through the backend's endpoints: they are read from the portal
 * record, then dismissed or answered, and the record is read again. The ids and amounts that are
 * sent come from the first reading rather than from constants. What should be left is compared as
 * a list of keys, so the order of `noticeKinds` matters too.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { demoAccounts } from '../../demo-accounts.ts';
import { expected } from '../../expected-settings.ts';
import { demoAds } from '../../selling/demo-ads.ts';
import { noticeKinds } from '../../selling/notices.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();
const carId = demoAds.uae.bargaining;

async function signIn(account = demoAccounts.uae.seller) {
  const authToken = await backend.tokenOf(account);
  const own = { authToken, carId, token: expected.SELLER_API_TOKEN };
  return {
    portal: async (more = {}) =>
      (await backend.get(Endpoints.CAR_DETAIL_POST_PUBLISH, { ...own, ...more })).body.response,
    send: async (path: string, fields: object) => (await backend.post(path, { ...own, ...fields })).body,
  };
}

test('a dismissed notice is gone, and cleared ones come only when asked for', async () => {
  const { portal, send } = await signIn();
  const { notification } = await portal();
  assert.deepEqual(Object.keys(notification), noticeKinds);
  const [first, ...rest] = noticeKinds.map((kind) => notification[kind][0].id);

  await send(Endpoints.DISMISS_NOTIFICALTIONS, { id: first });
  const clearAll = (ids: number[]) => send(Endpoints.DISMISS_ALL_NOTIFICALTIONS, { ids });
  // The first id is already closed, so the whole list is turned down, open ids included, and
  // `dismissed` stays false.
  assert.deepEqual(await clearAll([first, ...rest]), { status: '404', response: 'Invalid Id.' });
  assert.equal((await portal()).dismissed, false);

  await clearAll(rest);
  assert.equal((await portal()).dismissed, true);
  // Clearing leaves the notices open behind the `dismissed` flag. With `dismiss: true` the record
  // lists them again, without the one that was dismissed by itself.
  const again = await portal({ dismiss: true });
  assert.deepEqual([again.dismissed, Object.keys(again.notification)], [false, noticeKinds.slice(1)]);
});

test('the owner’s answers close their notices, if they fit the car', async () => {
  const { portal, send } = await signIn();
  const stranger = await signIn(demoAccounts.ksa.seller);
  const notices = await portal();
  const { dealerOffer, originalTrim } = notices;
  for (const each of [notices, await stranger.portal({ carId: demoAds.ksa.bargaining })]) {
    assert.equal(each.trims[0], each.originalTrim);
    assert.ok(each.originalTrimPrice > each.customerTrimPrice);
  }

  // Three ways to be refused: a car of somebody else, an amount one above the dealer's, and a trim
  // that is not among the car's.
  for (const reply of [
    await stranger.send(Endpoints.DELEAR_OFFER, { price: dealerOffer }),
    await send(Endpoints.DELEAR_OFFER, { price: dealerOffer + 1 }),
    await send(Endpoints.GET_SELLER_TRIM_EMAIL, { trim: 'Zeppelin' }),
  ]) {
    assert.equal(reply.status, '403');
  }
  assert.deepEqual(Object.keys((await portal()).notification), noticeKinds);

  await send(Endpoints.DELEAR_OFFER, { price: dealerOffer });
  await send(Endpoints.GET_SELLER_TRIM_EMAIL, { trim: originalTrim });
  // The dealer's offer closes `instantCash`; the trim closes both `trim` and `advertisingPrice`.
  assert.deepEqual(Object.keys((await portal()).notification), ['lastPrice', 'recommended']);
});
