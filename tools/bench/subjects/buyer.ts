/*
 * Measures two things that a buyer does from a car's page: opening the offer screen and dragging
 * the down payment in the calculator. Both happen on one phone in each run, and the navigation
 * goes back to its first screen in between. The medians of the runs are reported.
 */
import assert from 'node:assert/strict';
import { openBuy } from '../../../e2e/support/list.ts';
import { findCars, openCar } from '../../../e2e/support/market.ts';
import type { Phone } from '../../../e2e/support/phone.ts';
import { demoCars } from '../../../local-backend/demo-cars.ts';
import { type Figure, percentile } from '../figure.ts';
import { aimAt, drag } from '../instruments/finger.ts';
import { recordFrames } from '../instruments/frames.ts';
import { timeTap } from '../instruments/stopwatch.ts';
import type { Rig } from '../rig.ts';

async function openOffer(phone: Phone) {
  await openCar(phone, `carID=${demoCars.uae.inspected}`);
  await phone.tap("I'm interested");
  const row = phone.role('dialog').getByRole('button', { name: 'Make an offer' });
  // The car's page and the sheet are open by now, so the time covers only the tap on this row
  // until a slider shows.
  return timeTap(phone, row, { css: '[role="slider"]' });
}

/** The dearest car has the most steps on its slider. */
async function dragDownPayment(phone: Phone) {
  const financed = await findCars(phone, 'country_id=1 AND is_sold=0 AND monthly_price>0', 1000);
  const [dearest] = financed.toSorted((a, b) => b.salePrice - a.salePrice);
  await openCar(phone, `carID=${dearest?.carID}`);
  await phone.tap(/^Monthly: /);

  const thumb = phone.role('slider', 'Down payment');
  const from = await aimAt(phone, thumb);
  const before = await thumb.getAttribute('aria-valuenow');
  const frames = await recordFrames(phone, () => drag(phone, from, 200, 3000));
  // A drag that missed the thumb would leave the page idle and give a fine figure for nothing, so
  // the slider's value has to differ from the one read before.
  assert.notEqual(await thumb.getAttribute('aria-valuenow'), before, 'The thumb has not moved');
  return percentile(frames, 0.99);
}

export async function buyer(rig: Rig): Promise<Figure[]> {
  const { offer, calculator } = await rig.medians(async (phone) => {
    await openBuy(phone);
    const offer = await openOffer(phone);
    await phone.page.evaluate('standIns.navigation.popToTop()');
    return { offer, calculator: await dragDownPayment(phone) };
  });
  return [
    { name: 'the action sheet to the offer screen', unit: 'ms', value: offer, limit: 150 },
    {
      name: "dragging the dearest car's down payment, 99 of 100 frames",
      unit: 'ms',
      value: calculator,
      limit: 25,
    },
  ];
}
