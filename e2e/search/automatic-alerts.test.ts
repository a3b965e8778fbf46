/*
 * Follows one buyer through several abandoned filter selections and checks which of them become
 * alerts. A selection is given up when the form reports no results and the buyer goes back. The
 * requests recorded by the backend show what was sent, while the strip on the home screen shows
 * the searches that the app lists. Steps build on each other, since the counts run over the whole
 * journey.
 */
import assert from 'node:assert/strict';
import type { SentAlert } from '../../src/network/operations/alerts.ts';
import { tapInDialog } from '../support/app.ts';
import { passGate } from '../support/gate.ts';
import { eventually, journey } from '../support/journey.ts';
import { cards, openBuy } from '../support/list.ts';
import type { Phone } from '../support/phone.ts';

const strip = (phone: Phone) => phone.role('list', 'Your searches').getByRole('listitem');

/**
 * One request can carry several alerts, so they are flattened into a single list, from the start
 * of the journey on.
 */
const sentAlerts = async (phone: Phone) =>
  (await phone.backend.requests('add-wish-list')).flatMap(({ body }) => body.wishlists as SentAlert[]);

/** Chooses these in the filter form, one after the other, and goes back from a selection without cars. */
async function giveUp(phone: Phone, ...chips: string[]) {
  await phone.openRoute('Browse');
  await phone.tap('Filters');
  for (const chip of chips) {
    await phone.tap(chip, 'checkbox');
    // Waits for the form's answer to this chip before the next one is tapped.
    await phone.see(/^(No results|Show \d+ Results?)$/);
  }
  await phone.see('No results');
  await phone.tap('Go back');
  await cards(phone).first().waitFor();
  // An alert may still be on its way after the cars are back, and would be missed by a count taken
  // now.
  await phone.backend.settled();
}

journey('the filter form alerts what it is left with, and only while the buyer wants it', async (phone) => {
  await openBuy(phone);
  await giveUp(phone, 'Minivan', 'Electric', 'Diesel', 'Dubai');
  // Compares only the named fields, so others in the alert are free to differ.
  assert.partialDeepStrictEqual(await sentAlerts(phone), [
    { bodyStyles: 'minivan', fuelType: ['Electric', 'Diesel'], cityId: ['3'], auto_created: 1 },
  ]);

  await phone.page.reload();
  await phone.tap('Disable Alerts');
  await phone.see('Alerts disabled');
  await giveUp(phone, 'Pickup', 'Electric');
  await phone.openRoute('HomeScreen');
  await eventually(async () => assert.equal(await strip(phone).count(), 2));

  await phone.tap('Log in for a personalised experience');
  await passGate(phone);
  await phone.tap('My Profile');
  await phone.tap('Log out');
  await tapInDialog(phone, 'Log out');
  await phone.see('You have successfully logged out');
  await phone.page.reload();
  // Still two after logging in, logging out and a reload.
  await eventually(async () => assert.equal(await strip(phone).count(), 2));

  await giveUp(phone, 'Minivan', 'Electric', 'Diesel', 'Dubai');
  await cards(phone).first().locator('[aria-pressed]').tap();
  await giveUp(phone, 'My Favourites', 'Minivan');
  // The total includes the alert checked at the beginning, so all the later selections together
  // add just one.
  assert.equal((await sentAlerts(phone)).length, 2);
});
