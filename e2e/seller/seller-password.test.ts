/*
 * Takes a seller through setting and changing a password, against the app in a browser page and a
 * local backend that can be told to fail. `submit` fills in a form and presses its button, and
 * `twice` gives the pair of new-password fields. The first journey is one long chain: each
 * password, and the session token read from storage, is what the next step starts from, so its
 * steps can't be reordered. The second journey covers the same screen as the end of the set-up.
 */
import assert from 'node:assert/strict';
import { goBack, isOnTop, isTold, seeTitle } from '../support/app.ts';
import { OOPS } from '../support/failures.ts';
import { journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { startOnAds } from '../support/seller.ts';

/**
 * Fills the fields in the order in which the object lists them. A field that isn't named keeps its
 * text, so a later call can correct a single one.
 */
async function submit(phone: Phone, fields: Record<string, string>, button = 'Save changes') {
  for (const [label, text] of Object.entries(fields)) await phone.page.getByLabel(label).fill(text);
  await phone.tap(button);
}

const twice = (password: string) => ({ 'New password': password, 'Retype password': password });

async function allOfStorage({ page }: Phone) {
  return page.evaluate(() => JSON.stringify(localStorage));
}

journey('a password is set, then changed with the old one, and the session goes on', async (phone) => {
  await startOnAds(phone);
  const authToken = await phone.stored('userDefaultsToken');
  await phone.openRoute('PasswordSetup', { authToken, mode: 1, type: 'post' });
  await seeTitle(phone, 'Change Password');
  await submit(phone, { 'New password': 'abc12', 'Retype password': 'abc123' });
  await phone.see('Password too short. It must be at least 6 characters long.');
  await phone.see('Passwords do not match.');
  // Both complaints must come from the form itself: nothing may have been sent.
  assert.deepEqual(await phone.backend.requests('update-pre-publishing-profile'), []);

  await submit(phone, twice('abcdef'));
  await isTold(phone, 'Password must include at least one number!');
  await submit(phone, twice('first1'));
  await phone.see('Password changed succesfully!');

  await goBack(phone);
  await phone.see('Live ads');
  await phone.page.evaluate(() => localStorage.setItem('userDefaultsSellerPassword', 'set'));
  await phone.openRoute('PasswordSetup', { authToken, mode: 1, type: 'post' });
  await submit(phone, { 'Current password': 'wrong1', ...twice('second2') });
  await isTold(phone, 'Current password is invalid.');
  // The new password typed for the refused try is still in its two fields.
  await submit(phone, { 'Current password': 'first1' });
  await phone.see('Password changed successfully!');
  const newToken = await phone.stored('userDefaultsToken');
  assert.notEqual(newToken, authToken);

  // This answer reports success but brings no token, so the session has to go on with the one it
  // has.
  await phone.backend.fault({ path: 'update-password', body: { status: '200' } });
  await submit(phone, { 'Current password': 'second2', ...twice('third3') });
  // The three requests are the wrong try, the good one and this one.
  assert.equal((await phone.backend.received('update-password', 3)).at(-1)?.body.authToken, newToken);
  await phone.role('progressbar').waitFor({ state: 'hidden' });
  await goBack(phone);
  await phone.tap(/^Have another car to sell/);
  await isOnTop(phone, { name: 'WebViewComponent', params: { authToken: newToken } });
  assert.doesNotMatch(await allOfStorage(phone), /first1|second2|third3/);
});

journey('as the set-up’s last step it closes two screens, once it is saved', async (phone) => {
  await startOnAds(phone);
  await phone.openRoute('ProfileInfoSetup', { mode: 2 });
  await phone.openRoute('PasswordSetup', { mode: 2, type: 'pre' });
  await seeTitle(phone, 'Complete set-up');

  // A failure can be the response's own status or a status inside its body. Each fault lasts for
  // one request, so the last tap on "Finish" goes through with the text still in the fields.
  for (const fault of [{ status: 500 }, { body: { status: 500 } }]) {
    await phone.backend.fault({ path: 'update-pre-publishing-profile', times: 1, ...fault });
    await submit(phone, twice('first1'), 'Finish');
    await isTold(phone, OOPS);
  }
  await phone.tap('Finish');
  await isOnTop(phone, { name: 'SellerAdsList' });
});
