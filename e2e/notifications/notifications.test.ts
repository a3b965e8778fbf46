/*
 * Follows the notification history through its two lists, buyer and seller, and checks which pages
 * are fetched, which rows stay unread and whose rows are shown. The recorded requests serve as the
 * proof of what was fetched, and in what order. Several journeys delay one reply so that a change
 * of tab or person overtakes it, then wait until the backend has settled before they look for
 * wrong rows. Such a fault holds for one request, so it has to be set right before the step that
 * is to meet it.
 */
import assert from 'node:assert/strict';
import { ArabicTranslations as ar } from '../../src/config/texts/arabic.ts';
import { eventsNamed, goBack, isOnTop, seeTitle, tapInDialog } from '../support/app.ts';
import { asBuyer } from '../support/buyer.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { NEWCOMER, passGate } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, scrollBy, scrollUntil } from '../support/list.ts';
import { offline } from '../support/offline.ts';
import { PUT_OFF } from '../support/permission.ts';
import type { Phone, Start } from '../support/phone.ts';
import { asSeller } from '../support/seller.ts';

const LIST = 'notification-list';

/**
 * The comma ends the subject, so a longer subject with the same beginning does not match. Of
 * several equal rows the first is taken.
 */
const row = (phone: Phone, subject: string) => phone.role('button', new RegExp(`^${subject},`)).first();
/**
 * The state is read from the end of the row's spoken label. A row without a label gives the text
 * "null" and counts as read.
 */
const isUnread = async (phone: Phone, subject: string) =>
  /Unread$/.test(`${await row(phone, subject).getAttribute('aria-label')}`);

/**
 * Lists the requests in order, repeats included, as category:page. '1:2' is the second page of the
 * buyer's list, and '2:1' the first of the seller's.
 */
const pagesAsked = async (phone: Phone) =>
  (await phone.backend.requests(LIST)).map(({ query }) => `${query.tag_category_id}:${query.page}`);

async function openHistory(phone: Phone, start?: Start) {
  await phone.start(start);
  await phone.openRoute('Notification');
}

const pullDown = (phone: Phone) => phone.swipe({ x: 195, y: 400 }, { x: 195, y: 700 }, { rests: true });

journey('a row opens its cars, and stays read', async (phone) => {
  await openHistory(phone, { stored: await asBuyer(phone) });
  await phone.see('Our team’s favourites of the week.');
  assert.ok(await isUnread(phone, 'Picked for you'));

  await phone.tap(/^Picked for you/);
  await seeTitle(phone, 'Just for you 🔥');
  await cards(phone).first().waitFor();
  await phone.backend.received('update-notification-status', 1);
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Notification_Viewed'), [{ Type: 'Buyer' }]);

  await goBack(phone);
  await phone.tap('Your alerts', 'radio');
  await phone.seeNo('Welcome to Rovendix');
  assert.ok(!(await isUnread(phone, 'Picked for you')));

  // The pull fetches page 1 again, the second '1:1' below, and brings back the row that the chosen
  // filter had hidden. The opened row must be read in the fresh reply too.
  await pullDown(phone);
  await phone.see('Welcome to Rovendix');
  assert.deepEqual(await pagesAsked(phone), ['1:1', '1:1']);
  assert.ok(!(await isUnread(phone, 'Picked for you')));
  // A row that nobody opened serves as the counterpart: it shows that the new reply still tells
  // read from unread.
  assert.ok(await isUnread(phone, 'Three for the weekend'));
});

journey(
  'scrolling hides the header and pages to the end; a failed page is asked for again',
  async (phone) => {
    await openHistory(phone, { stored: await asBuyer(phone) });
    await phone.see('Picked for you');
    const pillTop = async () => (await phone.role('tab', 'Buyer').boundingBox())?.y ?? 0;
    const atRest = await pillTop();

    await phone.backend.fault({ path: LIST, status: 500 });
    await scrollUntil(phone, () => phone.text(WENT_WRONG).isVisible());
    // The tabs move up with the header by exactly 145: from 200 at rest they would go to 55.
    assert.equal(await pillTop(), atRest - 145);
    await phone.backend.clearFaults();
    await scrollBy(phone, -400);
    await eventually(async () => assert.equal(await pillTop(), atRest));

    await scrollUntil(phone, async () => (await pagesAsked(phone)).includes('1:4'));
    await phone.role('progressbar').waitFor({ state: 'hidden' });
    // Moves away from the end and back to it, which must not cause another request.
    await scrollBy(phone, -100);
    await scrollBy(phone, 400);
    await phone.backend.settled();
    // Only the last three count, however often page 2 was tried while it failed. A request for a
    // fifth page, or for the fourth again, would shift them and fail here.
    assert.deepEqual((await pagesAsked(phone)).slice(-3), ['1:2', '1:3', '1:4']);
  },
);

journey('the seller’s list is fetched when it is first shown, which clears its mark', async (phone) => {
  await openHistory(phone, { stored: await asSeller(phone) });
  await phone.see('Picked for you');
  const mark = phone.role('tab', 'Seller').getByRole('img');
  await mark.waitFor();

  await phone.role('tab', 'Seller').press('Space');
  await phone.see('You have a new offer');
  await phone.page.locator('img[src*="bell-unread"]').waitFor({ state: 'hidden' });
  await phone.tap('Buyer', 'tab');
  await phone.see('Picked for you');
  assert.equal(await mark.count(), 0);
  // One request for each list: the return to Buyer shows the rows that were already there.
  assert.deepEqual(await pagesAsked(phone), ['1:1', '2:1']);

  await phone.tap('Seller', 'tab');
  await phone.tap(/^You have a new offer/);
  await isOnTop(phone, { name: 'OffersComponentScreen' });
});

journey('a late reply leaves the other list alone, which is then asked for anew', async (phone) => {
  await phone.backend.fault({ path: LIST, delayMs: 3000, times: 1 });
  await openHistory(phone, { stored: await asSeller(phone) });
  // The single delay must be used up by the buyer's request. Without this wait the seller's
  // request might come first and be the late one.
  await phone.backend.arrived(LIST);
  await phone.tap('Seller', 'tab');
  await phone.see('You have a new offer');
  await phone.backend.received(LIST, 2);
  await phone.backend.settled();
  await phone.see('You have a new offer');

  await phone.tap('Buyer', 'tab');
  await phone.see('Picked for you');
  await phone.backend.fault({ path: LIST, delayMs: 3000, times: 1 });
  await pullDown(phone);
  await phone.tap('Seller', 'tab');
  await phone.backend.settled();
  await phone.see('You have a new offer');
  // The third request is that of the pull. The return to Buyer needed none, because the late first
  // reply had still filled the buyer's own list. After the pull, the seller's list is fetched
  // anew.
  assert.deepEqual(await pagesAsked(phone), ['1:1', '2:1', '1:1', '2:1']);
});

journey('the tab stays for its person, and the next one starts as a buyer', async (phone) => {
  const logOut = async () => {
    await phone.openRoute('UserProfile');
    await phone.tap('Log out');
    await tapInDialog(phone, 'Log out');
    await phone.see('You have successfully logged out');
  };
  const signIn = async (number: string) => {
    await phone.openRoute('Notification');
    await phone.tap('Login');
    // The number comes after the spread, so that it replaces the newcomer's own.
    await passGate(phone, 'en', { ...NEWCOMER, phone: number });
  };
  await openHistory(phone, { stored: await asSeller(phone) });
  await phone.tap('Seller', 'tab');
  await phone.see('You have a new offer');

  await logOut();
  // The person who chose the Seller tab gets it back after a logout, while the other number starts
  // with the buyer's rows.
  await signIn('500000102');
  await phone.see('You have a new offer');
  await logOut();
  await signIn('500000101');
  await phone.see('Picked for you');
});

journey('a failed load says so, and a guest’s late reply never reaches the signed-in list', async (phone) => {
  // An empty object is a reply without a list. It has to count as a failure and not as an empty
  // history, hence the two checks that follow.
  await phone.backend.fault({ path: LIST, body: {}, times: 1 });
  await openHistory(phone);
  await phone.see(WENT_WRONG);
  await phone.seeNo('No notifications yet');

  const body = { response: { data: { all: { last_14_days: [{ id: 900, subject: 'For the guest' }] } } } };
  // Five seconds let the sign-in overtake the guest's reply; the check for its row comes only
  // after the backend has settled.
  await phone.backend.fault({ path: LIST, body, delayMs: 5000, times: 1 });
  await phone.tap('Try again');
  await phone.tap('Login');
  await isOnTop(phone, { name: 'LoginScreen', params: { login_otp_category: 'CATEGORY_NOTIFICATION' } });
  await passGate(phone, 'en', { ...NEWCOMER, phone: '500000101' });
  await phone.see('Picked for you');
  await phone.backend.settled();
  await phone.seeNo('For the guest');
  await phone.seeNo('Login for all notifications');
});

journey('offline, the rows outlast a pull and stay unread when they cannot be opened', async (phone) => {
  await openHistory(phone, { stored: await asBuyer(phone) });
  await phone.see('Picked for you');

  await offline(phone, () => pullDown(phone));
  await phone.see('Picked for you');
  await offline(phone, () => phone.tap(/^Picked for you/));
  // The row was tapped but its cars could not be shown, so it must not be marked as read.
  assert.ok(await isUnread(phone, 'Picked for you'));
});

journey(
  'in Arabic the banner asks the system, and the permission outlives a reload',
  { edition: 'ksa' },
  async (phone) => {
    await openHistory(phone, { language: 'ar', stored: PUT_OFF });
    const [all, deals] = [phone.role('radio', 'الكل'), phone.role('radio', ar.great_deals)];
    // From right to left, the first choice has the greater x. A choice that is not on the screen
    // gives NaN, with which the comparison is false and the journey fails.
    assert.ok(Number((await all.boundingBox())?.x) > Number((await deals.boundingBox())?.x));

    await phone.tap(ar.ask_permission);
    await phone.see(ar.all_notifications_login_label);
    await phone.page.reload();
    await phone.openRoute('Notification');
    await phone.see(ar.all_notifications_login_label);
  },
);
