/*
 * Reads the notification lists, flags and read marks over the network, as a guest device and as
 * demo accounts. `page` fetches one page of a list, 1 for buyers and 2 for sellers, `rows`
 * flattens its sections, and `flags` gives the buyer flag before the seller flag.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { NotificationEntry } from '../../../src/network/operations/notifications.ts';
import { type DemoAccount, demoAccounts } from '../../demo-accounts.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();
const guest = { user_fcm_token: 'phone', authToken: '' };

const signIn = async (account: DemoAccount) => ({
  ...guest,
  authToken: await backend.tokenOf(account),
});

const page = async (who: object, tag_category_id: number, page = 1) =>
  (await backend.get(Endpoints.NOTIFICATION_LIST, { ...who, tag_category_id, page, limit: 20 })).body.response
    .data;

const rows = (sections: Record<string, NotificationEntry[]>) => Object.values(sections).flat();

const flags = async (who: object) =>
  Object.values((await backend.get(Endpoints.NOTIFICATION_STATUS, { ...who })).body.response.data);

test('the first page of a list clears its flag, and no other', async () => {
  // A guest starts with the welcome messages only, and those are all on the buyer's side.
  assert.deepEqual(await flags(guest), [true, false]);
  const seller = await signIn(demoAccounts.uae.seller);
  assert.deepEqual(await flags(seller), [true, true]);
  // Page 2 of the buyer's list must leave its flag up, while page 1 of the seller's list clears
  // that one: [true, true] becomes [true, false].
  await page(seller, 1, 2);
  await page(seller, 2);
  assert.deepEqual(await flags(seller), [true, false]);
});

test('both lists of a demo seller go beyond a page, newest first, and then end', async () => {
  for (const { seller } of Object.values(demoAccounts)) {
    const who = await signIn(seller);
    for (const category of [1, 2]) {
      const [first, second] = [await page(who, category), await page(who, category, 2)];
      assert.equal(Object.keys(first)[0], 'all');
      assert.ok(Object.keys(first).length > 2);
      assert.equal(rows(first.all).length, 20);

      const times = [...rows(first.all), ...rows(second.all)].map(({ sent_at }) => sent_at);
      // `toSorted` without a comparator compares as text, so this relies on `sent_at` having a
      // form in which text order is time order.
      assert.deepEqual(times, times.toSorted().toReversed());
      // Past the end the data is an empty array, not an object of empty sections.
      assert.deepEqual(await page(who, category, 3), []);
    }
  }
});

test('rows come in the reader’s language, with pictures that are there', async () => {
  const buyer = await signIn(demoAccounts.ksa.buyer);
  for (const { subject, image } of rows((await page({ ...buyer, language_id: 2 }, 1)).all)) {
    assert.match(subject ?? '', /\p{Script=Arabic}/u);
    assert.equal((await fetch(`${backend.origin()}${image}?w=20`)).status, 200);
  }
});

test('a read mark stays, with the device that set it', async () => {
  const mark = async (who: object, notification_id: number) =>
    (await backend.post(Endpoints.UPDATE_NOTIFICATION_STATUS, { ...who, notification_id, status: 1 })).body;
  const first = async (who: object) => rows((await page(who, 1)).all)[0] as NotificationEntry;

  assert.equal((await mark(guest, (await first(guest)).id)).status, 'success');
  assert.equal((await mark(guest, 999)).status, 'fail');
  assert.equal((await mark({ authToken: 'over' }, 1)).status, 'fail');

  // Ids count from 1 in every mailbox, so the id that the guest marked can exist in the others
  // too. Their first rows must still be unread.
  assert.equal((await first(await signIn(demoAccounts.uae.buyer))).read_status, 0);
  assert.equal((await first(guest)).read_status, 1);
  assert.equal((await first({ user_fcm_token: 'another' })).read_status, 0);
});
