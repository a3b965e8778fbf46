/*
 * Saves searches as alerts by switch, by button, automatically and on a timer, and checks both
 * what the screen shows and what was sent. A new alert goes out as add-wish-list; turning an
 * existing one off or on goes out as set-status, so the journeys compare the two kinds of request
 * to tell a change from a duplicate. A search is always brought up first, because the full list of
 * cars has no switch. Faults on either path check that the switch moves only when the backend has
 * agreed.
 */
import assert from 'node:assert/strict';
import type { SentAlert } from '../../src/network/operations/alerts.ts';
import { eventNames } from '../support/app.ts';
import { WENT_WRONG } from '../support/failures.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, followLink, openBuy, scrollUntil } from '../support/list.ts';
import type { Phone } from '../support/phone.ts';

const ADD = 'add-wish-list';
const SET_STATUS = 'set-status';
const CRUISERS = 'uae/used-cars/toyota/land-cruiser';

/**
 * Further down the list a button has the same name, so the role is what tells the two apart.
 */
const alertSwitch = (phone: Phone) => phone.role('switch', 'Save search');

const seeSwitch = (phone: Phone, isOn: boolean) =>
  eventually(async () => assert.equal(await alertSwitch(phone).isChecked(), isOn));

async function search(phone: Phone, path: string, title: RegExp) {
  await followLink(phone, path);
  // The previous list can remain for a moment after the link, and the switch would then be read
  // for the wrong search. The title of the first card shows that the new cars are in.
  await eventually(async () => assert.match(await cards(phone).first().innerText(), title));
}

async function sentAlerts(phone: Phone) {
  // Collects the alerts of all requests in the order sent, those that were answered with a failure
  // included.
  return (await phone.backend.requests(ADD)).flatMap(({ body }) => body.wishlists as SentAlert[]);
}

const statusesSent = async (phone: Phone) =>
  (await phone.backend.requests(SET_STATUS)).map(({ body }) => body.is_active);

journey('a saved search keeps its switch over other searches and a restart', async (phone) => {
  await openBuy(phone);
  assert.equal(await alertSwitch(phone).count(), 0, 'all cars are no search');

  await search(phone, CRUISERS, /Land Cruiser/);
  await seeSwitch(phone, false);
  await alertSwitch(phone).tap();
  await phone.see('Alerts enabled');
  await seeSwitch(phone, true);
  const [alert] = await sentAlerts(phone);
  assert.partialDeepStrictEqual(alert, { makeModels: 'toyota:land cruiser', is_active: 1, auto_created: 0 });

  // One more filter makes it a different, unsaved search, so the switch goes off; taking the
  // filter away brings back the saved one.
  await phone.tap('Negotiable');
  await seeSwitch(phone, false);
  await phone.tap('Negotiable');
  await seeSwitch(phone, true);

  await alertSwitch(phone).tap();
  await phone.see('Alerts disabled');
  // Opens the app afresh, so the state of the switch has to come from what was kept and not from
  // the running page.
  await openBuy(phone);
  await search(phone, CRUISERS, /Land Cruiser/);
  await seeSwitch(phone, false);

  await alertSwitch(phone).press('Space');
  await seeSwitch(phone, true);
  await openBuy(phone);
  await search(phone, CRUISERS, /Land Cruiser/);
  await seeSwitch(phone, true);

  assert.equal((await sentAlerts(phone)).length, 1);
  // Off and on again are two status changes of the one alert. A second add-wish-list would have
  // left a duplicate.
  assert.deepEqual(await statusesSent(phone), [0, 1]);
});

journey('a save or a switch that fails says so and changes nothing', async (phone) => {
  await openBuy(phone);
  await search(phone, 'uae/used-cars/nissan', /Nissan/);

  // A success status with an empty body counts as a failure just like a 500, and both must leave
  // the switch off.
  for (const fault of [{ status: 500 }, { status: 200, body: {} }]) {
    await phone.backend.fault({ path: ADD, times: 1, ...fault });
    await alertSwitch(phone).tap();
    await phone.see(WENT_WRONG);
    await phone.tap('OK');
    await seeSwitch(phone, false);
  }
  assert.equal(await phone.text('Alerts enabled').count(), 0);
  assert.ok(!(await eventNames(phone)).includes('Alert_enabled'));

  // Holding the answer back for 800 ms lets the second tap of the double tap fall while the first
  // is still waiting.
  await phone.backend.fault({ path: ADD, delayMs: 800, times: 1 });
  await alertSwitch(phone).dblclick();
  await phone.see('Alerts enabled');
  // Two failed attempts from the loop and one successful save make three; a second tap that got
  // through would make four.
  assert.equal((await sentAlerts(phone)).length, 3, 'the second tap did nothing');

  // Here the refusal is in the body of a successful reply. The alert was on before, so after the
  // failure the switch has to show on again.
  await phone.backend.fault({ path: SET_STATUS, status: 200, body: { response: { status: 'failed' } } });
  await alertSwitch(phone).tap();
  await phone.see(WENT_WRONG);
  await phone.tap('OK');
  await seeSwitch(phone, true);
});

journey(
  'further down the list the search bar stays in reach, and a button saves the search',
  async (phone) => {
    await openBuy(phone);
    await search(phone, 'uae/used-cars/toyota', /Toyota/);
    const save = phone.role('button', 'Save search');
    assert.equal(await save.count(), 0);

    await scrollUntil(phone, () => save.isVisible());
    // The last 'Filters' button is the one that stays with the scrolled list; a position above 0
    // means it is still on the screen.
    await eventually(async () => {
      const bar = await phone.role('button', 'Filters').last().boundingBox();
      assert.ok(bar && bar.y > 0);
    });
    await save.tap();
    await phone.see('Alerts enabled');
    await seeSwitch(phone, true);
    // The bar remains after saving while the button goes, since there is nothing left to save.
    await eventually(async () => assert.equal(await phone.role('button', 'Filters').count(), 2));
    assert.equal(await save.count(), 0);
  },
);

journey('a search without cars gets an automatic alert, which "Set up alert" replaces', async (phone) => {
  await openBuy(phone);
  await followLink(phone, 'uae/used-cars/zeppelin');
  await phone.see('Set up alert');
  await phone.tap('Top condition');
  // The automatic alert has to arrive before the tap below, or there would be nothing to replace
  // and the order checked further down would not hold.
  await phone.backend.received(ADD);

  await phone.tap('Set up alert');
  await phone.see('Alert created');
  assert.partialDeepStrictEqual(await sentAlerts(phone), [
    { sellerBadges: ['topCondition'], auto_created: 1 },
    { sellerBadges: ['topCondition'], auto_created: 0 },
  ]);
  assert.equal((await phone.backend.requests('remove-wish')).length, 1);

  await phone.page.reload();
  await phone.role('button', 'Disable Alerts').waitFor();
  // After a reload a single entry is left, so the automatic alert was replaced and not merely
  // joined by the new one.
  assert.equal(await phone.role('list', 'Your searches').getByRole('listitem').count(), 1);

  // Another search without cars is offered its own alert: the one just created does not cover it.
  await followLink(phone, 'uae/used-cars/airship');
  await phone.see('Set up alert');
});

journey('the last search gets its alert on the timer, and the switch ends it for good', async (phone) => {
  // Must come before the app opens, so that the timers the page starts run on the clock controlled
  // here.
  await phone.page.clock.install();
  await openBuy(phone);
  await phone.tap('Top condition');
  await seeSwitch(phone, false);
  // The alert is made from the stored last search, so the clock may not move on before that is
  // written.
  await eventually(async () => assert.match((await phone.stored('LAST_SEARCH')) ?? '', /topCondition/));

  await phone.backend.settled();
  await phone.setOffline(true);
  await phone.page.clock.fastForward('05:00');
  // Lets another second pass on the page's clock, so that an alert opened shortly after the timer
  // would be seen.
  await phone.page.clock.runFor(1000);
  assert.equal(await phone.text('Connection error').count(), 0, 'offline, the timer waits in silence');
  await phone.setOffline(false);

  await phone.page.clock.fastForward('05:00');
  await seeSwitch(phone, true);
  await phone.page.clock.fastForward('05:00');
  await alertSwitch(phone).tap();
  await phone.see('Alerts disabled');
  // The timer gets another chance after the user has turned the alert off. It must neither turn it
  // on nor add a new one, which the counts at the end confirm.
  await phone.page.clock.fastForward('05:00');
  await alertSwitch(phone).tap();
  await phone.see('Alerts enabled');

  assert.partialDeepStrictEqual(await sentAlerts(phone), [{ auto_created: 1 }]);
  // The partial comparison above would accept further alerts, so the number is checked separately.
  assert.equal((await sentAlerts(phone)).length, 1);
  assert.deepEqual(await statusesSent(phone), [0, 1]);
});
