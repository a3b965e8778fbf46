/*
 * Moves through the app in a browser page and checks which screen or tab ends up on top and what
 * the browser's history then holds. A journey starts the app, opens routes or taps, and waits for
 * a title, a selected tab or a value of history.state. That state is null at the app's bottom
 * entry and carries a depth above it, so the journeys that press the browser's Back wait for it
 * first.
 */
import assert from 'node:assert/strict';
import { appScreens } from '../../src/constants/app-screens.ts';
import { eventsNamed, goBack, isOnTop, seeTitle, tapInDialog } from '../support/app.ts';
import { eventually, journey } from '../support/journey.ts';
import type { Phone } from '../support/phone.ts';
import { tapAtRest } from '../support/tap.ts';

const LIST = 'Hot deals on wheels 🔥';

/** Without a touch the browser's own Back would skip it, and leave the app. */
function addNoEntry() {
  // Runs inside the page, so it may use nothing from this module. It has to be installed after the
  // app has pushed the entries it needs, because from then on a push throws.
  history.pushState = () => {
    throw new Error('Back has added an entry');
  };
}

const seeActiveTab = ({ page }: Phone, name: string) =>
  page.getByRole('tab', { name, selected: true }).waitFor();

journey(
  'a shared route opens in the active tab, an open list is returned to, an explanation is not',
  async (phone) => {
    await phone.start();
    // The unread dot has to show before the tap, because the event checked at the end must carry
    // Unviewed as Yes.
    const withDot = phone.role('tab', 'Notifications').locator('img[src*="bell-unread"]');
    await withDot.waitFor();
    await phone.tap('Notifications', 'tab');
    await phone.openRoute(appScreens.featured_listing);
    await seeTitle(phone, LIST);
    assert.equal(await phone.role('tab').count(), 0);

    await phone.openRoute(appScreens.password_setup);
    await seeActiveTab(phone, 'Notifications');

    await phone.openRoute(appScreens.featured_listing);
    await seeTitle(phone, LIST);
    await phone.tap('Go back');
    await seeTitle(phone, 'Notifications');
    assert.equal(await phone.role('button', 'Go back').count(), 0);

    const { deal_type_detail: explanation, featured_listing: list } = appScreens;
    // Four openings leave three screens: explanation, list, explanation. The second explanation
    // goes above the list instead of returning to the first, and the fourth call adds nothing, so
    // two steps back meet the list and then the first explanation.
    for (const name of [explanation, list, explanation, explanation]) await phone.openRoute(name);
    for (const name of [list, explanation]) {
      await goBack(phone);
      await isOnTop(phone, { name });
    }

    // One event, although the tab comes into view three times: the returns from other screens do
    // not count.
    const opened = await eventsNamed(phone, 'Notification_Screen_Opened');
    assert.deepEqual(
      opened.map((params) => params.Unviewed),
      ['Yes'],
    );
  },
);

journey("a stack's own route switches to its tab, and Back walks home and then stays", async (phone) => {
  await phone.start();
  await phone.openRoute(appScreens.more_initial);
  await seeTitle(phone, 'Guest');
  assert.equal(await phone.role('tab').count(), 0);
  await phone.openRoute(appScreens.user_profile);
  await seeTitle(phone, 'My Profile');
  // Guest is depth 1 and My Profile depth 2. Both entries must be there before pushing is made to
  // throw.
  await phone.page.waitForFunction('history.state?.depth === 2');
  await phone.page.evaluate(addNoEntry);

  for (const title of ['Guest', 'Home']) {
    await eventually(async () => assert.ok(await phone.page.evaluate(() => history.state)));
    await phone.page.goBack();
    await seeTitle(phone, title);
  }
  await eventually(async () => assert.equal(await phone.page.evaluate(() => history.state), null));
  await seeActiveTab(phone, 'Home');
});

journey('Back at a dialog that it does not close adds no entry, and goes on leading home', async (phone) => {
  await phone.start();
  await phone.openRoute(appScreens.more_initial);
  await phone.tap('Contact us');
  await phone.page.waitForFunction('history.state?.depth === 2');
  await phone.page.evaluate(addNoEntry);

  // Four presses are more than the app's two entries, so each has to be made good, and without
  // pushState, which now throws. A state that is set again after the press shows that this has
  // happened.
  for (let press = 0; press < 4; press++) {
    await phone.page.goBack();
    await phone.page.waitForFunction('history.state');
  }
  await tapInDialog(phone, 'Go back');
  await phone.role('dialog').waitFor({ state: 'detached' });
  await phone.page.goBack();
  await seeTitle(phone, 'Home');
  await phone.page.waitForFunction('!history.state');
});

journey('the keyboard does not reach a covered tab', async (phone) => {
  await phone.start();
  await phone.tap('Buy', 'tab');
  await phone.see(/^AED/);
  await phone.tap('Notifications', 'tab');
  await seeTitle(phone, 'Notifications');

  for (let press = 0; press < 12; press++) {
    await phone.page.keyboard.press('Shift+Tab');
    assert.equal(await phone.page.locator('[aria-hidden="true"] :focus').count(), 0);
  }
});

for (const width of [390, 1200]) {
  const viewport = { width, height: 900 };
  journey(
    `after a reload on a deep screen, one Back leaves the app (${width})`,
    { viewport },
    async (phone) => {
      await phone.start();
      for (const name of [appScreens.more_initial, appScreens.user_profile]) await phone.openRoute(name);
      await phone.page.waitForFunction('history.state?.depth === 2');
      await phone.page.reload();
      // The reload has to bring history back to the bottom entry, where the state is null.
      // Optional chaining lets the poll run while the scripts are still loading. One Back from
      // there lands on the page opened before the app.
      await phone.page.waitForFunction(
        'globalThis.standIns?.navigation?.isReady() && history.state === null',
      );
      await phone.page.goBack();
      assert.match(phone.page.url(), /mark\.svg$/);
    },
  );
}

journey('going home empties the stack that was left', async (phone) => {
  await phone.start();
  await phone.openRoute(appScreens.filter);
  await seeTitle(phone, 'Filters');

  await phone.page.evaluate('standIns.navigation.resetToHome()');
  await seeActiveTab(phone, 'Home');
  await phone.tap('Buy', 'tab');
  await seeActiveTab(phone, 'Buy');
});

journey('the language page offers the other language, and only goes back for the same one', async (phone) => {
  await phone.start();
  await phone.openRoute(appScreens.language_switcher_screen, { isFromMore: 'true' });
  await phone.tap('English', 'radio');
  await phone.tap('Continue');
  await seeTitle(phone, 'Home');
  assert.deepEqual(await phone.backend.requests('update-user-language'), []);

  await phone.openRoute(appScreens.language_switcher_screen, { isFromMore: 'true' });
  // English is in use, so the first option, Arabic, is already chosen and no radio needs a tap.
  // The button is found by its place, which works in either language.
  assert.ok(await phone.role('radio').first().isChecked());
  await tapAtRest(phone.role('button').last());
  await phone.role('tab', 'شراء').waitFor();
});

journey("when the app's script does not arrive, the splash says so and tries again", async (phone) => {
  await phone.page.route('**/js/web/app-*', (request) => request.abort());
  await phone.start();
  await phone.role('button', 'Retry').waitFor();

  await phone.page.unrouteAll();
  await phone.tap('Retry');
  await phone.see(/^AED/);
});

journey('after the splash no screen waits for its code', async (phone) => {
  await phone.start();
  await phone.tap('Buy', 'tab');
  await phone.see(/^AED/);
  // From here on requests fail, so Sort can appear only if its code is already loaded.
  await phone.page.route('**/*', (request) => request.abort());
  await phone.tap('Sort');
  await seeTitle(phone, 'Sort');
});

journey('an uncaught error is reported with the journey and without credentials', async (phone) => {
  await phone.start();
  // The secret goes in as a parameter of its own and inside an address, and below in the error's
  // message.
  await phone.openRoute(appScreens.user_profile, { authToken: 'SECRET', uri: '/sell?&auth_token=SECRET' });
  await seeTitle(phone, 'My Profile');
  // The timer lets evaluate return first, so the unhandled rejection becomes the page's error and
  // not the test's.
  await phone.page.evaluate(
    () => void setTimeout(() => Promise.reject(new Error('lost at /me?token=SECRET'))),
  );

  await eventually(async () => {
    const reports = JSON.stringify(await phone.journal('crashes'));
    assert.match(reports, /lost at.*UserProfile/);
    assert.doesNotMatch(reports, /SECRET/);
  });
  phone.crashes.length = 0;
});
