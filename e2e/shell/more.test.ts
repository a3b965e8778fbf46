/*
 * Covers the More tab as a guest, a buyer who signs in there and a seller see it: its rows, the
 * pages and sheets behind them, and the gestures hidden in its footer. Most journeys start the
 * app, open the tab through openMore and return to it by its title. Backend settings are
 * configured before the start, since the rows depend on them. Effects outside the page are checked
 * through the clipboard, recorded calls, stored values and event names.
 */
import assert from 'node:assert/strict';
import { demoAccounts } from '../../local-backend/demo-accounts.ts';
import { expected } from '../../local-backend/expected-settings.ts';
import { eventNames, eventsNamed, isOnTop, noteCalls, seeTitle, tapInDialog } from '../support/app.ts';
import { passGate } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { startAsSeller } from '../support/seller.ts';
import { frameOf, seePage } from '../support/web-page.ts';

/**
 * Buttons without text, such as bare icons, are dropped along with the version line, which leaves
 * the rows in their order on the page.
 */
const rowsOf = async (phone: Phone) =>
  (await phone.role('button').allInnerTexts()).filter((text) => text && !text.startsWith('App version'));

const clipboardOf = ({ page }: Phone) => page.evaluate(() => navigator.clipboard.readText());

/**
 * The taps run strictly one after another, which the gestures that count them rely on.
 */
async function tapTimes(phone: Phone, name: string | RegExp, times: number) {
  for (let tap = 0; tap < times; tap++) await phone.role('button', name).tap();
}

async function openMore(phone: Phone) {
  // All others are refused, that to write among them.
  await phone.page.context().grantPermissions(['clipboard-read']);
  await phone.tap('More');
  await phone.see('Contact us');
}

journey('More leads a guest to the site’s pages, an invitation and the rating', async (phone) => {
  await phone.start();
  await openMore(phone);
  await phone.see(`${expected.UAE_GENERIC_NUMBER} (9 - 19, Sat - Sun)`);
  await phone.seeNo('Seller center');

  for (const [row, title, heading] of [
    ['Sell car', 'Sell your used car', 'Sell your car without the hassle'],
    ['Value my car', 'Value my car', 'What is your car worth?'],
    ['Blog - Car talk', 'Blog - Car talk', 'Newsroom'],
  ] as const) {
    await phone.tap(row);
    await seeTitle(phone, title);
    await seePage(phone, heading);
    // A guest has no session, so no token may appear in the framed page's address.
    assert.doesNotMatch(frameOf(phone).url(), /auth_token/);
    await phone.tap('Go back');
    await seeTitle(phone, 'Guest');
  }
  // The sell row was tapped once, and that one tap must give exactly these two events in this
  // order.
  assert.deepEqual(
    (await eventNames(phone)).filter((name) => name.startsWith('Sell_Click')),
    ['Sell_Click_Menu', 'Sell_Click_Total'],
  );

  await phone.tap('Invite friends');
  await eventually(async () => assert.match(await clipboardOf(phone), /Get the app - +https?:\S+$/));
  await phone.tap('Give feedback');
  await phone.role('button', '5 / 5').waitFor();
});

journey('a guest signs in from More, and finds the profile there', async (phone) => {
  await phone.start();
  await openMore(phone);
  await phone.tap('Login');
  await passGate(phone);
  await isOnTop(phone, { name: 'HomeScreen' });

  await phone.openRoute('MoreInitial');
  await seeTitle(phone, 'Hi, Sara');
  await phone.tap('Profile');
  await seeTitle(phone, 'My Profile');
  for (const event of ['User_Login_Start', 'Profile_Screen_Viewed']) {
    // The comparison is partial, so the events may carry further fields besides their source.
    assert.partialDeepStrictEqual(await eventsNamed(phone, event), [{ source: 'Menu' }]);
  }
});

journey('a seller has one row more, and the switches take rows and header away', async (phone) => {
  // With these switched off the login header, the blog row and the language row are all missing
  // from the exact list below, while the seller's own row is there.
  await phone.backend.configure({
    enable_login: '0',
    enable_blog_car_talk: '0',
    enable_language_switch: '0',
  });
  await startAsSeller(phone);
  await openMore(phone);
  assert.deepEqual(await rowsOf(phone), [
    'Sell car',
    'Seller center',
    'Value my car',
    'Invite friends',
    'Give feedback',
    'Contact us',
  ]);

  await phone.tap('Sell car');
  await seePage(phone, `Welcome, ${demoAccounts.uae.seller.firstName}`);
  await phone.tap('Go back');
  await phone.tap('Seller center');
  await phone.see('Live ads');
});

journey('the contact sheet writes and calls, and only its arrow closes it', async (phone) => {
  await phone.backend.configure({ emails: JSON.stringify({ contact_us: 'care@rovendix.example' }) });
  await phone.start();
  await openMore(phone);
  const noted = await noteCalls(phone);
  await phone.tap('Contact us');
  await phone.tap('care@rovendix.example', 'link');
  // Escape must leave the sheet open; the tap on the phone number right after it would find no
  // link otherwise.
  await phone.page.keyboard.press('Escape');
  await phone.tap(expected.UAE_GENERIC_NUMBER, 'link');
  await eventually(async () =>
    assert.deepEqual(await noted(), [
      'mailto:care@rovendix.example?subject=Hello%20Rovendix&body=',
      `tel:${expected.UAE_GENERIC_NUMBER}`,
    ]),
  );

  // After a call the browser's own question about it takes every touch.
  await phone.role('dialog').getByRole('button', { name: 'Go back' }).dispatchEvent('click');
  await phone.seeNo('care@rovendix.example');
  await seeTitle(phone, 'Guest');
});

journey(
  'the language row marks its restart, and nothing when it is left',
  { edition: 'ksa' },
  async (phone) => {
    await phone.start({ language: 'ar' });
    await phone.tap('المزيد');
    await phone.tap(/^اللغة\s*English$/);
    await isOnTop(phone, { name: 'LanguageSwitcherScreen', params: { isFromMore: 'true' } });
    await phone.role('radio', 'English').waitFor();
    // Opening the language page alone must not set the mark. The value is compared with 'true' so
    // that both a missing entry and another value pass.
    assert.notEqual(await phone.stored('LANGUAGE_CHANGED_FROM_MORE_SCREEN'), 'true');

    await phone.role('button').last().tap();
    await openMore(phone);
    await seeTitle(phone, 'Guest');
  },
);

journey('the footer’s hidden gestures count their taps', async (phone) => {
  const debugging = { enableOnScreenDebugging: true, onScreenDebuggingPassword: 'sesame' };
  await phone.backend.configure({ enable_on_screen_debugging: JSON.stringify(debugging) });
  await phone.start();
  await openMore(phone);
  // openMore granted reading only, and the test now has to write a known text itself. That text
  // shows later whether the app has touched the clipboard.
  await phone.page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await phone.page.evaluate(() => navigator.clipboard.writeText('nothing'));
  // Both counts stop one tap short: 10 of 11 on the version and 14 of 15 on the name, so neither
  // the clipboard nor a dialog may change yet.
  await tapTimes(phone, /^App version 1\.0\.0-0$/, 10);
  await tapTimes(phone, 'Rovendix', 14);
  assert.equal(await clipboardOf(phone), 'nothing');
  assert.equal(await phone.role('dialog').count(), 0);

  // This is the eleventh tap on the version. The taps on the name in between must not have reset
  // its count.
  await tapTimes(phone, /^App version/, 1);
  await eventually(async () => assert.match(await clipboardOf(phone), /^".+" UDID-> .+$/));

  // The fifteenth tap asks for the password from the settings, and only then does the log appear.
  await tapTimes(phone, 'Rovendix', 1);
  await phone.page.getByPlaceholder('Enter password').fill('sesame');
  await tapInDialog(phone, 'Enter');
  await phone.role('log').waitFor();
});
