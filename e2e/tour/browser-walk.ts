/*
 * Walks to a stop in the browser and gathers the flaws of the screen it ends on. `walk` takes
 * every step and then reads the page, the journal and the requests. `walkIntoFault` sets faults
 * between finding the last step's control and acting on it, then wants a screen that neither spins
 * nor stays blank and from which the tabs can be reached. Both hand their flaws over in one list,
 * so that one flaw does not hide the next.
 */
import assert from 'node:assert/strict';
import { Endpoints } from '../../src/network/endpoints.ts';
import type { CrashEntry } from '../../src/platform/services/crash-journal.ts';
import { eventually } from '../support/eventually.ts';
import type { Phone } from '../support/phone.ts';
import { browserDevice, dialogsOf } from './browser-device.ts';
import { crashes, crashReports, flawsOfTexts, refusedRequests } from './flaws.ts';
import { readPage } from './in-page.ts';
import type { Stop } from './stop.ts';
import { assertFlawless, beginVisit, type Variant } from './visit.ts';

export const FAULTS = { 'HTTP 500': { status: 500 }, 'empty replies': { body: {} } };

const OPERATIONS = [...Object.values(Endpoints).map((path) => path.replace(/\?.*/, '')), '/1/indexes'];
/**
 * Finds lines of an aria snapshot whose role is followed by no name: `- button` or `- button
 * [disabled]`, but not `- button "Save"`. `- tablist` is passed over too, since a letter follows
 * `tab`.
 */
const NAMELESS_CONTROL =
  /^\s*- (button|link|tab|checkbox|radio|switch|slider|textbox|searchbox|combobox)(?![\w]| ["/]).*/gm;
const MOST_STEPS_BACK = 8;

const uncaughtErrors = (phone: Phone) => phone.crashes.map((error) => `Uncaught: ${error.stack}`);

/** Walks to the stop and holds it to the rules of every screen. */
export async function walk(stop: Stop, variant: Variant, phone: Phone) {
  const device = browserDevice(phone, async () => {});
  const { visitor, texts } = await beginVisit(stop, variant, phone.backend, device);
  for (const step of stop.steps) await step(visitor);
  await visitor.see(stop.shows);
  // Waits here so that the readings below include what late answers bring.
  await phone.backend.settled();

  const page = await phone.page.evaluate(readPage);
  const controls = await phone.page.locator('body').ariaSnapshot();
  assertFlawless([
    ...uncaughtErrors(phone),
    ...crashReports(stop, await phone.journal<CrashEntry>('crashes')),
    ...refusedRequests(stop, await phone.backend.requests('')),
    ...flawsOfTexts([...page.texts, ...page.names], texts),
    ...(page.isTooWide ? ['The page is wider than the window'] : []),
    ...(controls.match(NAMELESS_CONTROL) ?? []).map((line) => `A control has no name: ${line.trim()}`),
  ]);
}

/** Takes the last step while every operation fails. `onArrival` runs before the way back is tried. */
export async function walkIntoFault(
  stop: Stop,
  variant: Variant,
  phone: Phone,
  fault: (typeof FAULTS)[keyof typeof FAULTS],
  onArrival: () => Promise<unknown>,
) {
  // Keeps the faults off the earlier steps, and from being set again when the last step acts more
  // than once.
  let phase: 'on the way' | 'last step' | 'failing' = 'on the way';
  const device = browserDevice(phone, async () => {
    if (phase !== 'last step') return;
    // Requests of the way here end first, so that the faults do not hit them. `phase` changes
    // last: an error while the faults are being set still fails the walk.
    await phone.backend.settled();
    await phone.backend.clearFaults();
    await Promise.all(OPERATIONS.map((path) => phone.backend.fault({ path, ...fault })));
    phase = 'failing';
  });
  const { visitor, texts } = await beginVisit(stop, variant, phone.backend, device);
  for (const step of stop.steps.slice(0, -1)) await step(visitor);
  // Until the phase is `failing`, an error means that the last step never got to act, and it is
  // passed on.
  phase = 'last step';
  // What a step expects after its first action may never come now.
  await stop.steps
    .at(-1)?.(visitor)
    .catch((error) => phase === 'failing' || Promise.reject(error));
  await phone.backend.settled();

  // Read again until the screen has settled. `page` keeps this reading, taken before `onArrival`
  // and the way back change the screen.
  const page = await eventually(async () => {
    const now = await phone.page.evaluate(readPage);
    assert.ok(!now.isSpinning, 'It spins for ever');
    // Names include labels and placeholders, so an empty search field still counts as something
    // shown.
    const shown = stop.mayStayEmpty ? now.names : now.texts;
    assert.ok(shown.length > 0 || now.hasFrame, 'The screen stays blank');
    return now;
  });
  await onArrival();
  if (stop.leftBy) await visitor.tap(stop.leftBy);
  await returnToTabs(phone);
  assertFlawless([
    ...uncaughtErrors(phone),
    ...crashes(await phone.journal<CrashEntry>('crashes')),
    ...flawsOfTexts([...page.texts, ...page.names], texts),
  ]);
}

async function returnToTabs(phone: Phone) {
  const { page } = phone;
  // A locator searches anew at each use, so this is whichever dialog stands last at that moment.
  const dialog = dialogsOf(phone).last();
  let wasCovered = false;
  for (let step = 0; step < MOST_STEPS_BACK; step++) {
    const isCovered = (await dialog.count()) > 0;
    if (!isCovered && (await page.locator('#tab-bar').isVisible())) return;
    // A dialog that Back does not close must have a button that does.
    if (isCovered && wasCovered)
      await dialog
        .getByRole('button')
        .last()
        .tap({ timeout: 3000 })
        .catch(() => {});
    else await page.evaluate(() => history.state && history.back());
    // Makes Back and the button take turns while a dialog stays: the first round goes back, the
    // second taps the last button, the third goes back again.
    wasCovered = isCovered && !wasCovered;
    await page.waitForTimeout(700);
  }
  assert.fail('There is no way back');
}
