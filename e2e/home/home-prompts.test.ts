/*
 * Checks the order in which the home screen's tour, permission dialog and update prompt appear,
 * and when they must stay away. The journeys seed the phone's storage before the start, since that
 * settles which prompts are due, and then follow the screen. Stored values and counted requests
 * confirm what the screen alone cannot show.
 */
import assert from 'node:assert/strict';
import { demoAccounts } from '../../local-backend/demo-accounts.ts';
import { isOnTop, seeTitle, tapInDialog } from '../support/app.ts';
import { centreOf } from '../support/boxes.ts';
import { asBuyer } from '../support/buyer.ts';
import { journey } from '../support/journey.ts';
import { withPermission } from '../support/permission.ts';
import type { Phone } from '../support/phone.ts';
import { BEFORE_THE_TOUR } from '../support/undisturbed.ts';

const TOUR = 'A new home for your notifications';

/**
 * Only the event is sent: the page was never hidden and its visibility state stays as it was, so
 * this runs the listeners and nothing else.
 */
const returnToForeground = ({ page }: Phone) =>
  page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));

/**
 * Touches a point, not an element, so the tap lands on whatever lies uppermost there. That is how
 * it can tell whether the tour lets a touch through to the control beneath.
 */
async function touch(phone: Phone, ...control: Parameters<Phone['role']>) {
  const { x, y } = await centreOf(phone.role(...control));
  await phone.page.touchscreen.tap(x, y);
}

for (const [language, title, tab] of [
  ['en', TOUR, 'Notifications'],
  ['ar', 'مكان جديد لإشعاراتك', 'الإشعارات'],
] as const) {
  journey(`a tap in the tour's hole reaches the tab (${language})`, async (phone) => {
    await phone.start({ language, stored: BEFORE_THE_TOUR });
    await phone.see(title);
    await touch(phone, 'tab', tab);
    // The tab has to become selected; a tour that merely closed on the tap would not pass.
    await phone.page.getByRole('tab', { name: tab, selected: true }).waitFor();
    await phone.seeNo(title);
    assert.equal(await phone.stored('HOME_SCREEN_APP_TOUR'), 'done');
  });
}

journey(
  'a first start brings the tour, the permission and the update, one after the other',
  async (phone) => {
    // Permission and update are both due from the start, so the tour has something to hold back.
    await phone.start({
      stored: { ...BEFORE_THE_TOUR, ...withPermission('denied'), storeUpdate: 'available' },
    });
    await phone.see(TOUR);
    // An absence cannot be waited for, so a dialog gets two seconds to turn up too early before
    // the count.
    await phone.page.waitForTimeout(2000);
    assert.equal(await phone.role('dialog').count(), 0);
    await touch(phone, 'tab', 'Buy');
    await phone.seeNo(TOUR);
    await isOnTop(phone, { name: 'HomeScreen' });

    // The permission dialog has to be answered first; the update prompt is expected only after it.
    await tapInDialog(phone, /later$/i);
    await phone.tap('Update later');
    await phone.role('dialog').waitFor({ state: 'hidden' });
    assert.ok(await phone.stored('APP_UPDATE_PROMPT_DISMISS_TIME'));
  },
);

journey(
  'an update that broke off while the app was away gives the prompt its buttons back',
  async (phone) => {
    await phone.start({ stored: { storeUpdate: 'available' } });
    await phone.tap('Update now');
    await phone.page.evaluate('standIns.storeUpdates.emit(2)');
    // Waits for the button to go, as the steps below prove a return only if it had left.
    await phone.role('button', 'Update now').waitFor({ state: 'hidden' });

    // Removed before the event, so that the app finds no stored update when it comes back.
    await phone.page.evaluate(() => localStorage.removeItem('storeUpdate'));
    await returnToForeground(phone);
    await phone.tap('OK');
    await phone.tap('Update later');
    await phone.role('dialog').waitFor({ state: 'hidden' });
  },
);

journey('a magic link signs the seller in once, opens Sell, and brings no prompt', async (phone) => {
  const { url } = await phone.backend.control<{ url: string }>('magic-links', {
    phone: demoAccounts.uae.seller.phone,
  });
  await phone.start({ link: url, stored: { ...withPermission('denied'), storeUpdate: 'available' } });
  await isOnTop(phone, { name: 'SellerAdsList' });

  await phone.tap('Home', 'tab');
  // A second chance to take up the link or raise a prompt, hence the counts of one login and no
  // dialogs below.
  await returnToForeground(phone);
  assert.equal(await phone.role('button', 'My Profile').innerText(), 'O');
  // Lets the backend come to rest first, or a late second login would escape the count.
  await phone.backend.settled();
  assert.equal((await phone.backend.requests('login-v2')).length, 1);
  assert.equal(await phone.role('dialog').count(), 0);
});

journey('a removed account is signed out, and the next user is left alone', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await seeTitle(phone, 'Upcoming appointments');
  // Set once the appointments are on screen, so the first load succeeds and the single 401 meets
  // the request made on returning to Home.
  await phone.backend.fault({
    path: 'all-appointments',
    status: 401,
    body: { seller_active: 'false' },
    times: 1,
  });
  await phone.tap('Buy', 'tab');
  await phone.tap('Home', 'tab');
  await phone.see('You have successfully logged out');
  assert.equal(await phone.stored('userDefaultsToken'), null);

  // Now that nobody is signed in, the flag must be reset to false after use, or it would still be
  // there for the next user.
  await phone.page.evaluate('standIns.navigation.resetToHome({ userDeleted: true })');
  await isOnTop(phone, { name: 'HomeScreen', params: { userDeleted: false } });
});
