/*
 * Drives the app through the life of an account: editing the profile, logging out and deleting the
 * account, plus the farewell screen that follows deletion. Most journeys start from a stored token
 * instead of the sign-in form, arm a fault in the backend, act on the screen, and then compare
 * what is shown with what is stored and what the backend received. Faults have to be armed before
 * the step that sends the request, and request counts cover the whole journey, so an added step
 * can change them.
 */
import assert from 'node:assert/strict';
import { type DemoAccount, demoAccounts, openSession } from '../../local-backend/demo-accounts.ts';
import { goBack, isOnTop, isTold, tapInDialog } from '../support/app.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { gateOf } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';

const WHATSAPP_NUMBER = 'WhatsApp number (optional)';
const SAME_NUMBER = 'I use WhatsApp on the same number';

/**
 * Takes a token straight from the backend and puts it into storage before the app starts, so the
 * code step is skipped. Waiting for "Verified" means callers begin with the profile on screen.
 */
async function openProfile(phone: Phone, account: DemoAccount = demoAccounts.uae.buyer) {
  const { token } = await openSession(phone.backend.origin, account);
  await phone.start({ stored: { userDefaultsToken: token } });
  await phone.tap('My Profile');
  await phone.see('Verified');
}

/**
 * Makes one request fail, performs the act and expects the general error message. The fault is
 * used up by then, so a caller can repeat the same act and get the ordinary reply.
 */
async function failOnce(
  phone: Phone,
  fault: Parameters<Phone['backend']['fault']>[0],
  act: () => Promise<void>,
) {
  // The count comes after the spread, so it wins over any "times" in the fault passed in.
  await phone.backend.fault({ ...fault, times: 1 });
  await act();
  await isTold(phone, WENT_WRONG);
}

journey('a profile is changed and saved, and a failure keeps what was typed', async (phone) => {
  await openProfile(phone);
  const save = phone.role('button', 'Save changes');
  assert.ok(await save.isDisabled());

  await phone.role('textbox', 'Name').fill(' Layla Al Haddad ');
  await phone.role('textbox', WHATSAPP_NUMBER).fill('5076');
  // The four digits are too few, so the field now goes by its error label and has to be looked up
  // as "Invalid Phone". Enter must not submit the form in this state.
  await phone.role('textbox', 'Invalid Phone').press('Enter');
  assert.ok(await save.isDisabled());
  await phone.see('+971');
  // A number that brings its own country code is valid too, and the +971 prefix then has to go.
  await phone.role('textbox', 'Invalid Phone').fill('+91 98765 43210');
  await eventually(async () => assert.ok(await save.isEnabled()));
  await phone.seeNo('+971');
  await phone.tap(SAME_NUMBER, 'checkbox');

  // Covers an error status and a reply that arrives but has an empty body. After each one the old
  // name is still the displayed one, while the typed name waits in its field for the next attempt.
  for (const fault of [{ status: 500 }, { body: {} }]) {
    await failOnce(phone, { path: 'update-profile', ...fault }, () => save.tap());
    await phone.see('Layla Haddad');
  }
  await phone.role('textbox', 'Name').press('Enter');
  await phone.see('Layla Al Haddad');
  await eventually(async () => assert.ok(await save.isDisabled()));
  // Two failed saves and the one sent with Enter make three. The earlier Enter on the invalid
  // number added none.
  assert.equal((await phone.backend.requests('update-profile')).length, 3);

  // A reload drops everything held in memory, so the name and the ticked box below must come from
  // what was saved.
  await phone.page.reload();
  await phone.tap('My Profile');
  await phone.see('Layla Al Haddad');
  assert.ok(await phone.role('checkbox', SAME_NUMBER).isChecked());
  assert.equal(await phone.role('textbox', WHATSAPP_NUMBER).count(), 0);
});

journey(
  'a profile that is opened again while it is saved follows it, but for what was typed since',
  async (phone) => {
    await openProfile(phone);
    await phone.role('textbox', 'Name').fill('Layla Al Haddad');
    // The five seconds have to outlast going back, reopening the profile and typing the email, or
    // the save would finish before the second visit.
    await phone.backend.fault({ path: 'update-profile', delayMs: 5000, times: 1 });
    await phone.tap('Save changes');
    await goBack(phone);
    await phone.tap('My Profile');
    await phone.role('textbox', 'Email').fill('new@example.com');

    // The new name appearing as text shows that the delayed save has come through. Only then does
    // it mean something that the email typed meanwhile is still in its field.
    await phone.see('Layla Al Haddad');
    assert.equal(await phone.role('textbox', 'Name').inputValue(), 'Layla Al Haddad');
    assert.equal(await phone.role('textbox', 'Email').inputValue(), 'new@example.com');
  },
);

journey('a user logs out, and returns by the shortcut', async (phone) => {
  await openProfile(phone);
  async function logOut(answer = 'Log out') {
    await phone.tap('Log out');
    await tapInDialog(phone, answer);
  }

  await logOut('Cancel');
  // logOut is called without arguments here, so it gives its default answer and confirms the
  // dialog.
  await failOnce(phone, { path: 'user/logout', status: 500 }, logOut);
  await phone.setOffline(true);
  await logOut();
  await tapInDialog(phone, 'Ok');
  await phone.setOffline(false);
  // Neither the error reply nor the lost connection may drop the session on the phone.
  assert.ok(await phone.stored('userDefaultsToken'));

  // The session ends, but the reply is lost.
  await phone.page.route('**/user/logout*', async (request) => {
    // The request really reaches the backend, and only the answer is withheld. The app must still
    // finish the logout.
    await request.fetch();
    await request.abort();
  });
  await logOut();
  await phone.see('You have successfully logged out');
  await isOnTop(phone, { name: 'HomeScreen', params: { logoutFromMore: false } });
  // The attempt answered with 500 and the one whose reply was lost. The cancelled attempt and the
  // offline one never reached the backend.
  assert.equal((await phone.backend.requests('user/logout')).length, 2);
  assert.equal(await phone.stored('userDefaultsToken'), null);

  const openShortcut = () => phone.tap('Log in for a personalised experience');
  await openShortcut();
  await phone.see('Welcome back, Layla Haddad');
  await phone.tap('Login with a different number');
  assert.equal(await phone.role('textbox', 'Mobile number').inputValue(), '');
  await phone.tap('Go back');
  await isOnTop(phone, { name: 'HomeScreen' });

  await openShortcut();
  // The remembered number skips the form and leads straight to the code, whereas choosing a
  // different number above opened an empty field.
  await phone.tap('Continue with +971 500000101');
  await phone.role('heading', 'Verification').waitFor();
  await gateOf(phone).enterCode();
  await isOnTop(phone, { name: 'HomeScreen' });
  await phone.see('Thank you for signing in');
  assert.equal(await phone.role('button', 'My Profile').innerText(), 'L');
});

journey(
  'a seller chooses among live ads, removes the only one at once, and deletes the account',
  { edition: 'ksa' },
  async (phone) => {
    await openProfile(phone, demoAccounts.ksa.seller);
    async function deleteAccount(answer = 'Yes, Delete') {
      await phone.tap('Yes, delete my account');
      await tapInDialog(phone, answer);
    }

    await phone.tap('Delete Account');
    await phone.tap('Take me there');
    await isOnTop(phone, { name: 'SellerAdsList' });
    await phone.see('Live ads');

    const onlyAd = { carId: 20_001, adType: 'published' };
    // Armed before going back, because the return to the deletion screen asks for the ads again.
    // With several live ads the button led to the list; with this single one it must lead to the
    // ad itself.
    await phone.backend.fault({ path: 'my-ads', body: { status: '200', ads: [onlyAd] }, times: 1 });
    await goBack(phone);
    // Tapping before the third reply would still follow the earlier list of ads.
    await phone.backend.received('my-ads', 3);
    await phone.tap('Take me there');
    await isOnTop(phone, { name: 'BaseSeller', params: { carId: 20_001 } });
    // There is no "times" here, so each later request gets this reply too. An ad of type "pre" is
    // not live and no longer stands in the way of deletion.
    await phone.backend.fault({ path: 'my-ads', body: { status: '200', ads: [{ adType: 'pre' }] } });
    await tapInDialog(phone, 'Yes, remove it');
    await phone.see('Proceed with account deletion?');
    assert.equal((await phone.backend.received('remove-listing'))[0]?.body.carId, '20001');
    await phone.seeNo('Take me there');

    // The refusal sits in the body's own status field, so the app has to read the body to notice
    // it.
    await failOnce(phone, { path: 'account-deletion', body: { status: 403 } }, deleteAccount);
    assert.ok(await phone.stored('userDefaultsToken'));

    await deleteAccount();
    await phone.see('Account Deleted');
    await isOnTop(phone, { name: 'HomeScreen' });
    await phone.role('tab', 'Sell').waitFor();
    assert.equal(await phone.stored('userDefaultsBookTestDrivePhoneNumber'), null);
    // The backend no longer knows the account, so opening a session for it is answered with 404.
    await assert.rejects(openSession(phone.backend.origin, demoAccounts.ksa.seller), /404/);
    await phone.tap('Buy', 'tab');
    await isOnTop(phone, { name: 'Browse' });
  },
);

// The first pass meets a Sell tab that has never been opened, and the second meets the one left
// open by the first. Continue has to select it in both cases.
journey('the farewell screen ignores Back and leads to the Sell tab, opened before or not', async (phone) => {
  await phone.start();
  for (const _ of ['never opened', 'open']) {
    await phone.openRoute('Browse');
    await phone.openRoute('DeleteAccountSuccesScreen');
    await phone.see('Account Deleted');
    // Going back makes sense only once the router has written its history entry, which happens a
    // little after the screen appears.
    await eventually(async () => assert.ok(await phone.page.evaluate(() => history.state)));
    await phone.page.goBack();
    await phone.tap('Continue');

    await isOnTop(phone, { name: 'SellBottom' });
    await phone.page.getByRole('tab', { name: 'Sell', selected: true }).waitFor();
    await phone.tap('Buy', 'tab');
    await isOnTop(phone, { name: 'Browse' });
  }
});
