/*
 * Checks what happens between opening the app and its first tabs: the choice of language, stored
 * sessions, failing or slow replies and a required update. What a start is to meet, such as
 * faults, configuration and stored values, is set before phone.start or handed to it, because the
 * app needs it while loading. A visible tab is the sign that the splash is over, and a count of
 * zero tabs that it still holds. Failures are read back from the alerts that the app sends to the
 * backend.
 */
import assert from 'node:assert/strict';
import { demoAccounts, openSession } from '../../local-backend/demo-accounts.ts';
import { asBuyer } from '../support/buyer.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { EXPIRED } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';

const direction = ({ page }: Phone) => page.evaluate(() => document.documentElement.dir);
const seeTabs = ({ role }: Phone, buy = 'Buy') => role('tab', buy).waitFor();

/**
 * Each alert carries its details as JSON text in the message field, and only the api name in it is
 * returned, for example ['network']. Callers compare the whole list, so an extra alert fails the
 * check too.
 */
async function reportedFailures({ backend }: Phone) {
  return (await backend.received('alert/send')).map(({ body }) => JSON.parse(String(body.message)).api);
}

/** Every later configuration is the backend's own with these changes. */
journey('a first start asks for the language, and Arabic restarts the app right to left', async (phone) => {
  await phone.start({ language: 'none' });
  assert.ok(await phone.role('button', 'Continue').isDisabled());

  await phone.role('radio').first().tap();
  await phone.role('button').tap();

  await seeTabs(phone, 'شراء');
  assert.equal(await direction(phone), 'rtl');
  assert.match(await phone.text('شراء').evaluate((label) => getComputedStyle(label).fontFamily), /Changa/);
  const [told] = await phone.backend.received('update-user-language');
  assert.equal(told?.body.language_id, '2');
});

journey(
  'KSA starts in Arabic and can change to English with a failing backend',
  { edition: 'ksa' },
  async (phone) => {
    await phone.backend.fault({ path: 'update-user-language', status: 500 });
    await phone.start({ language: 'none' });
    await phone.role('radio', 'English').waitFor();
    assert.equal(await direction(phone), 'rtl');

    await phone.tap('English', 'radio');
    await phone.tap('Continue');

    await seeTabs(phone);
    assert.equal(await direction(phone), 'ltr');
  },
);

journey(
  'on a short screen both languages show, and the keyboard chooses one',
  { viewport: { width: 320, height: 568 } },
  async (phone) => {
    await phone.start({ language: 'none' });
    const english = phone.role('radio', 'English');
    const [option, button] = [await english.boundingBox(), await phone.role('button').boundingBox()];
    // English is the lower option, so its bottom edge may at most touch the button: an option at
    // 300 with a height of 60 needs a button at 360 or more. A box is null when its element is not
    // visible, hence the first two tests.
    assert.ok(option && button && option.y + option.height <= button.y);

    await english.press('Space');
    await phone.role('button', 'Continue').press('Enter');
    await seeTabs(phone);
  },
);

journey('with the language switch off, the UAE edition starts in English', async (phone) => {
  await phone.backend.configure({ enable_language_switch: '0' });
  await phone.start({ language: 'none' });
  await seeTabs(phone);
  assert.equal(await phone.stored('LANGUAGE_FLAG'), 'en');
});

// Each row overwrites one stored value of an Arabic start with text that is not JSON. A broken
// direction follows the language, so the app stays Arabic and right to left; a broken language
// falls back to English, and the direction turns left to right with it.
for (const [what, stored, buy, expected] of [
  ['direction', { layoutDirection: '{' }, 'شراء', 'rtl'],
  ['language', { LANGUAGE_FLAG: '{' }, 'Buy', 'ltr'],
] as const) {
  journey(
    `an unreadable ${what} is brought into line, also when RTL_VIEW cannot be written`,
    async (phone) => {
      // Installed before the app's own scripts, so that even an early write meets the failure.
      // Other keys go through the original setItem, called on the same storage.
      await phone.page.addInitScript(() => {
        const { setItem } = Storage.prototype;
        Storage.prototype.setItem = function (key, value) {
          if (/^rtl_view$/i.test(key)) throw new Error('The disk is full');
          setItem.call(this, key, value);
        };
      });
      await phone.start({ language: 'ar', stored });
      await seeTabs(phone, buy);
      assert.equal(await direction(phone), expected);
    },
  );
}

journey('a slow backend holds the splash until the language is applied', async (phone) => {
  await phone.backend.fault({ path: 'app-config', delayMs: 6000 });
  await phone.start({ language: 'none' });
  await phone.role('progressbar').waitFor();
  // Waits for whichever comes first; a tab here would mean that the app opened without asking for
  // the language.
  await phone.role('radio').or(phone.role('tab')).first().waitFor();
  assert.equal(await phone.role('tab').count(), 0);
});

journey('banners and session check keep nobody waiting, and count when they come', async (phone) => {
  const slow = { delayMs: 12_000, times: 1 };
  await phone.backend.fault({ path: 'carousel-list', ...slow });
  await phone.backend.fault({ path: 'get-user-detail', ...slow });
  await phone.start({ stored: await asBuyer(phone) });
  await seeTabs(phone);
  const [banners] = await phone.backend.requests('carousel-list');
  // A request without a status has not been answered yet, so the tabs came up before the banners.
  assert.ok(!banners?.status, 'the banners were waited for');
  assert.equal(await phone.role('button', 'My Profile').count(), 0);

  // A label such as "1 of 3" fits, the first of three banners.
  await phone.role('button', /1 .* 3$/).waitFor();
  await phone.role('button', 'My Profile').waitFor();
});

journey('a token that is refused late signs the user out over the open app', async (phone) => {
  await phone.backend.fault({ path: 'get-user-detail', delayMs: 12_000, times: 1 });
  await phone.start({ stored: { userDefaultsToken: 'over' } });
  await seeTabs(phone);
  await phone.see(EXPIRED);
  assert.equal(await phone.stored('userDefaultsToken'), null);
});

journey('a session check that comes late says nothing of a newer session', async (phone) => {
  const { userDefaultsToken } = await asBuyer(phone);
  await phone.backend.fault({ path: 'get-user-detail', delayMs: 12_000 });
  await phone.start({ stored: { userDefaultsToken: 'over' } });
  await seeTabs(phone);
  // The new token is written while the question about the old one is still open, so the refusal
  // that follows belongs to a token no longer stored.
  await phone.page.evaluate((token) => localStorage.setItem('userDefaultsToken', token), userDefaultsToken);
  // The reply takes 12 seconds, so the wait is given 30. The checks after it are about things that
  // must not happen, and mean something only once the reply is in.
  await eventually(() => phone.backend.received('get-user-detail'), 30_000);
  await phone.backend.settled();
  assert.equal(await phone.stored('userDefaultsToken'), userDefaultsToken);
  assert.equal(await phone.text(EXPIRED).count(), 0);
});

journey('the chosen language is reported at each start until the backend has taken it', async (phone) => {
  const REPORT = 'update-user-language';
  await phone.backend.fault({ path: REPORT, delayMs: 60_000, times: 1 });
  await phone.start({ language: 'none' });
  await phone.tap('English', 'radio');
  await phone.tap('Continue');
  await seeTabs(phone);

  await phone.backend.fault({ path: REPORT, status: 500, times: 1 });
  // The first report hangs for a minute and is cut off by the reload. The second gets status 500,
  // the third is accepted, and the last start sends none, so the count stays at 3.
  for (const reports of [2, 3, 3]) {
    await phone.page.reload();
    await seeTabs(phone);
    await phone.backend.arrived(REPORT, reports);
  }
  assert.equal((await phone.backend.requests(REPORT)).length, 3);
});

journey('a start without a connection is reported once there is one', async (phone) => {
  await phone.start({ offline: true });
  await phone.see('Network Error');

  await phone.setOffline(false);
  await phone.tap('Retry');

  await seeTabs(phone);
  // Nothing can be sent while offline: the failure is kept under network_error, and the key is
  // gone once the alert has been delivered.
  assert.deepEqual(await reportedFailures(phone), ['network']);
  assert.equal(await phone.stored('network_error'), null);
});

// The last two rows answer with status 200, so a good status alone does not make a configuration.
// Each fault lasts for one request, which lets the retry succeed.
for (const [cause, kind, fault] of [
  ['failed translations', 'translations', { path: 'app-translations', status: 500 }],
  ['a failed configuration', 'config', { path: 'app-config', status: 500 }],
  ['an empty configuration', 'config', { path: 'app-config', status: 200, body: '' }],
  ['a malformed configuration', 'config', { path: 'app-config', status: 200, body: { cities: '{' } }],
] as const) {
  journey(`the start stops at ${cause} and goes on at the retry`, async (phone) => {
    await phone.backend.fault({ ...fault, times: 1 });
    await phone.start();
    await phone.see(WENT_WRONG);
    assert.deepEqual(await reportedFailures(phone), [kind]);

    await phone.tap('Retry');
    await seeTabs(phone);
  });
}

journey('a failing carousel, an empty session reply and unreadable data stop nothing', async (phone) => {
  await phone.backend.fault({ path: 'carousel-list', status: 500 });
  await phone.backend.fault({
    path: 'get-user-detail',
    status: 200,
    body: { response: { status: 'success' } },
  });
  // The 7 is valid JSON but not a list, while the lone brace cannot be parsed at all, so both
  // kinds of bad data are covered.
  await phone.start({
    stored: { userDefaultsToken: 'kept', RECENT_CARS_STORAGE_KEY: '{', userDefaultsFavouritesArray: '7' },
  });

  await seeTabs(phone);
  assert.deepEqual(await reportedFailures(phone), ['carousel']);
  assert.equal(await phone.stored('userDefaultsToken'), 'kept');
});

journey('a seller session of an earlier version signs the seller in', async (phone) => {
  const { token } = await openSession(phone.backend.origin, demoAccounts.uae.seller);
  await phone.start({ stored: { userDefaultsSellerToken: token, userDefaultsSellerPhone: '500000102' } });

  await phone.role('tab', 'Seller center').waitFor();
  assert.equal(await phone.stored('userDefaultsSellerToken'), null);
});

journey('a seller session outlasts replies that are no answer', async (phone) => {
  const { token } = await openSession(phone.backend.origin, demoAccounts.uae.seller);
  // Two starts use up one bad reply each, a network's login page and an empty object. The loop
  // reloads after both, and the third start gets the real answer and shows Seller center.
  for (const body of ['<html>Log in to this network</html>', {}]) {
    await phone.backend.fault({ path: 'user-exist', body, times: 1 });
  }
  await phone.start({ stored: { userDefaultsSellerToken: token, userDefaultsSellerPhone: '500000102' } });

  for (const starts of [1, 2]) {
    await phone.backend.received('user-exist', starts);
    await seeTabs(phone);
    await phone.page.reload();
  }
  await phone.role('tab', 'Seller center').waitFor();
});

journey('a seller session that the backend refuses is dropped', async (phone) => {
  await phone.start({ stored: { userDefaultsSellerToken: 'expired', userDefaultsSellerPhone: '500000102' } });

  await phone.role('tab', 'Sell').waitFor();
  assert.equal(await phone.stored('userDefaultsSellerToken'), null);
  assert.deepEqual(await phone.backend.requests('user-exist'), []);
});

journey('a required update holds the splash through a failed and a finished download', async (phone) => {
  // Plays the store's part: 2 brings the waiting text, 5 leads to an OK after which Update now is
  // offered again, and 11 makes the app call install.
  const report = (status: number) => phone.page.evaluate(`standIns.storeUpdates.emit(${status})`);
  await phone.backend.configure({ hard_update_versions: '["1.0.0"]' });
  await phone.start({ stored: { storeUpdate: 'available' } });

  await phone.tap('Update now');
  assert.equal(await phone.role('button', 'Update later').count(), 0);
  await report(2);
  await phone.see('Hang on, we’re refreshing your ride');
  await report(5);
  await phone.tap('OK');
  await phone.role('button', 'Update now').waitFor();
  await report(11);

  // One immediate for the tap and one install at the end; the failure in between starts no new
  // download by itself.
  assert.deepEqual(await phone.page.evaluate('standIns.storeUpdates.calls'), ['immediate', 'install']);
  assert.equal(await phone.role('tab').count(), 0);
});

journey('a required update that the store does not have stops nothing', async (phone) => {
  await phone.backend.configure({ hard_update_versions: '["1.0.0"]' });
  await phone.start();
  await seeTabs(phone);
});

journey('KSA greets the national day', { edition: 'ksa' }, async (phone) => {
  // Months count from 0, so this is 23 September. The clock is set before the start because the
  // splash depends on the date, and it keeps running, so the splash can end.
  await phone.page.clock.install({ time: new Date(2026, 8, 23) });
  await phone.start({ language: 'ar' });
  await phone.page.getByTestId('national-day-splash').waitFor();
  await seeTabs(phone, 'شراء');
});

journey(
  'a wide window shows the app in a phone',
  { viewport: { width: 1280, height: 900 } },
  async (phone) => {
    await phone.start();
    const app = phone.page.frameLocator('iframe');
    await app.getByRole('tab', { name: 'Buy' }).waitFor();
    await eventually(async () => assert.equal((await app.getByRole('tablist').boundingBox())?.width, 390));
    assert.ok(await phone.page.evaluate('standIns.navigation.isReady()'));
    // Or its keys would need a click first.
    assert.ok(await app.locator('body').evaluate(() => document.hasFocus()));
  },
);
