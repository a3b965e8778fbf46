/*
 * Checks what happens when the backend stops accepting a token the phone still holds. Each journey
 * signs in through storage, ends the session behind the app's back, triggers a request and answers
 * the resulting dialog. It then verifies that the same user can carry on where they were, or that
 * a different user inherits nothing. The last two journeys cover the check made at start, where a
 * refused token signs the user out but a server error does not.
 */
import assert from 'node:assert/strict';
import { isOnTop, tapInDialog } from '../support/app.ts';
import { asBuyer, storedFavourites } from '../support/buyer.ts';
import { EXPIRED, endSession, passGate, signInAgain } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { openBuy } from '../support/list.ts';
import { openCar } from '../support/market.ts';
import type { Phone } from '../support/phone.ts';
import { lower, openPricing, PRICE } from '../support/pricing.ts';

/**
 * A screen may have several requests refused together, yet the user should see one dialog, hence
 * the exact count. Waiting until it is detached keeps the next step from meeting the dialog as it
 * closes.
 */
async function isToldOnce(phone: Phone, answer: 'Login' | 'Cancel') {
  await phone.role('dialog').getByText(EXPIRED).waitFor();
  assert.equal(await phone.role('dialog').count(), 1);
  await tapInDialog(phone, answer);
  await phone.role('dialog').waitFor({ state: 'detached' });
}

journey('a seller whose session has ended keeps the new price, signs in and saves it', async (phone) => {
  await openPricing(phone);
  const price = await lower(phone, 'Advertising Price', 2);
  await endSession(phone);

  await phone.tap('Update Advertising Price');
  await isToldOnce(phone, 'Cancel');
  // Cancel declines the sign-in, but the dead token is dropped all the same, and the next attempt
  // asks again.
  assert.equal(await phone.stored('userDefaultsToken'), null);
  await phone.tap('Update Advertising Price');
  await isToldOnce(phone, 'Login');
  await signInAgain(phone);

  await phone.tap('Update Advertising Price');
  await phone.see('Ad price has been updated');
  // Only the last request counts, as earlier ones may have been refused. The price is sent as
  // text, so the number is converted before comparing.
  assert.equal((await phone.backend.requests(PRICE)).at(-1)?.body.price, String(price));
});

journey('when another user signs in, the screens of the one before close', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await phone.tap('My Profile');
  await phone.role('textbox', 'Name').fill('Layla Al Haddad');
  await endSession(phone);
  await phone.tap('Save changes');
  await isToldOnce(phone, 'Login');

  // Signing in as someone else must lead to Home and not back to the open profile with Layla's
  // unsaved name.
  await phone.tap('Login with a different number');
  await passGate(phone);
  await isOnTop(phone, { name: 'HomeScreen' });
  // The button shows the user's initial and may appear before the new details do, so the check is
  // repeated until it reads "S".
  await eventually(async () => assert.equal(await phone.role('button', 'My Profile').innerText(), 'S'));
});

journey('a buyer who signs in again on a car’s page finds its heart full', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  // The favourites reach storage some time after the start. They have to be there before the
  // session ends, and the first id picks the car to open.
  const [favourite] = await eventually(async () => {
    const ids = await storedFavourites(phone);
    assert.notEqual(ids.length, 0);
    return ids;
  });
  await endSession(phone);
  await openCar(phone, `carID=${favourite}`);
  await isToldOnce(phone, 'Login');
  await signInAgain(phone);
  await isOnTop(phone, { name: 'CarDetail' });
  await phone.page.getByRole('button', { name: 'My Favourites', pressed: true }).first().waitFor();
});

journey('a heart that is tapped after the session has ended goes to nobody else', async (phone) => {
  await openBuy(phone, { stored: await asBuyer(phone) });
  await eventually(async () => assert.notEqual((await storedFavourites(phone)).length, 0));
  await endSession(phone);
  // Picks a heart that is not yet full, so the tap is an attempt to add a favourite.
  await phone.page.getByRole('button', { name: 'My Favourites', pressed: false }).first().tap();
  await isToldOnce(phone, 'Login');

  await phone.tap('Login with a different number');
  await passGate(phone);
  await eventually(async () => assert.ok(await phone.stored('userDefaultsToken')));
  // A late request could still write the tapped car into the new user's list. An empty list proves
  // something only after the traffic has died down.
  await phone.backend.settled();
  assert.deepEqual(await storedFavourites(phone), []);
});

const CHECK = 'get-user-detail';

journey('a start with a refused token signs the user out, and says so', async (phone) => {
  const stored = await asBuyer(phone);
  await phone.start({ stored });
  // Lets the first start finish with a valid token, so that the refusal belongs to the reload.
  await phone.role('button', 'My Profile').waitFor();
  await endSession(phone);

  await phone.page.reload();
  await isToldOnce(phone, 'Login');
  await signInAgain(phone);
  await phone.role('button', 'My Profile').waitFor();
});

journey('a check that fails signs nobody out, and a guest hears nothing of a session', async (phone) => {
  await phone.start({ stored: await asBuyer(phone) });
  await phone.role('button', 'My Profile').waitFor();
  // Without "times" the fault lasts, so a repeated check would fail as well. A 500 says nothing
  // about the token, which therefore has to stay.
  await phone.backend.fault({ path: CHECK, status: 500 });
  await phone.page.reload();
  await phone.role('button', 'My Profile').waitFor();
  assert.ok(await phone.stored('userDefaultsToken'));

  // Removing the token by hand makes a guest without going through a logout. A refusal with 401
  // must then not bring up the message about an ended session.
  await phone.page.evaluate(() => localStorage.removeItem('userDefaultsToken'));
  await phone.page.reload();
  await phone.backend.fault({ path: 'notification', status: 401 });
  await phone.tap('Notifications', 'tab');
  await phone.backend.received('notification-list');
  await phone.backend.settled();
  assert.equal(await phone.text(EXPIRED).count(), 0);
});
