/*
 * Measures the wizard in which a seller describes a car. Each run times two steps and then drags
 * the mileage over its whole range. The drag goes on from the step where the timing stopped, so
 * the two have to run in this order on the same phone.
 */
import assert from 'node:assert/strict';
import type { Phone } from '../../../e2e/support/phone.ts';
import { answer, openWizard } from '../../../e2e/support/sell.ts';
import { type Figure, percentile } from '../figure.ts';
import { aimAt, drag } from '../instruments/finger.ts';
import { recordFrames } from '../instruments/frames.ts';
import { timeTap } from '../instruments/stopwatch.ts';
import type { Rig } from '../rig.ts';

const row = (text: string) => ({ css: '[role="button"]', text });

/** Runs in the page: how long the search service took over its last answer. */
const lastSearchMs = () =>
  performance.getEntriesByType('resource').findLast(({ name }) => name.includes('/indexes/'))?.duration ?? 0;

/** The slower of a step that asks the backend for its rows, and the longest one that does not. */
async function timeSteps(phone: Phone) {
  await phone.start();
  await openWizard(phone);
  await phone.see('Bentley');
  // Removes the searches made so far, so that the entry read below belongs to the tap on Toyota.
  // If that tap causes no search, 0 is subtracted.
  await phone.page.evaluate(() => performance.clearResourceTimings());
  const models = await timeTap(phone, phone.role('button', 'Toyota').first(), row('Camry'));
  const waited = await phone.page.evaluate(lastSearchMs);
  const years = await timeTap(phone, phone.role('button', 'Camry'), row('2020'));
  // The wait for the search is not the app's own work. With 240 ms for the models, 130 of them
  // searching, and 90 for the years, the result is 110.
  return Math.max(models - waited, years);
}

async function dragMileage(phone: Phone) {
  await answer(phone, '2020', 'GCC', 'SE', 'Dubai');
  await phone.role('slider', 'Set your price').waitFor();
  const thumb = phone.role('slider', 'Mileage (approx)');
  // The Home key puts the thumb at its lowest value, so that the drag covers the full range.
  await thumb.press('Home');

  const from = await aimAt(phone, thumb);
  const frames = await recordFrames(phone, () => drag(phone, from, 350, 3000));
  // Proves that the drag went all the way to the other end.
  assert.equal(await thumb.getAttribute('aria-valuenow'), await thumb.getAttribute('aria-valuemax'));
  return percentile(frames, 0.99);
}

export async function wizard(rig: Rig): Promise<Figure[]> {
  const { step, mileage } = await rig.medians(async (phone) => ({
    step: await timeSteps(phone),
    mileage: await dragMileage(phone),
  }));
  return [
    {
      name: "a tap to the next step's rows, beyond the backend's answer",
      unit: 'ms',
      value: step,
      limit: 150,
    },
    { name: 'dragging the mileage end to end, 99 of 100 frames', unit: 'ms', value: mileage, limit: 25 },
  ];
}
