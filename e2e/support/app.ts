import assert from 'node:assert/strict';
import { eventually } from './eventually.ts';
import type { Phone } from './phone.ts';
import { tapAtRest } from './tap.ts';

/** Waits until the screen on top is this one, opened with at least these parameters. */
export const isOnTop = (phone: Phone, route: { name: string; params?: object }) =>
  eventually(async () =>
    assert.partialDeepStrictEqual(await phone.page.evaluate('standIns.currentRoute()'), route),
  );

/** Leaves the screen on top, whatever it does about the Back button. */
export const goBack = (phone: Phone) =>
  phone.page.evaluate('standIns.userActs.note(); standIns.navigation.goBack()');

export const seeTitle = (phone: Phone, title: string) => phone.role('heading', title).waitFor();

export const tapInDialog = (phone: Phone, name: string | RegExp) =>
  tapAtRest(phone.role('dialog').getByRole('button', { name }));

/** All that analytics was told, oldest first. */
export const events = (phone: Phone) =>
  phone.journal<{ name: string; params: Record<string, unknown> }>('analytics');

export const eventNames = async (phone: Phone) => (await events(phone)).map(({ name }) => name);

/** The parameters of each event of this name. */
export const eventsNamed = async (phone: Phone, wanted: string) =>
  (await events(phone)).filter(({ name }) => name === wanted).map(({ params }) => params);

/** From now on the app's calls and mails are noted, but no mail that opens a tab. */
export async function noteCalls(phone: Phone) {
  await phone.page.evaluate(
    'dialled = []; navigation.onnavigate = (to) => dialled.push(to.destination.url); open = (url, target) => target === "_top" && dialled.push(url); 0',
  );
  return () => phone.page.evaluate<string[]>('dialled.filter((url) => /^(tel|mailto):/.test(url))');
}

/** Sees an alert with this message, and closes it. */
export async function isTold(phone: Phone, message: string | RegExp) {
  await phone.see(message);
  await tapInDialog(phone, 'OK');
  await phone.seeNo(message);
}
