/*
 * Measures the frames while a seller drags the advertising price of a demo ad. The fee line and
 * the price pin are read before and after the drag, to make sure that the recorded frames include
 * the work of updating them.
 */
import assert from 'node:assert/strict';
import type { Phone } from '../../../e2e/support/phone.ts';
import { startInPortal } from '../../../e2e/support/seller.ts';
import { demoAds } from '../../../local-backend/selling/demo-ads.ts';
import { type Figure, percentile } from '../figure.ts';
import { aimAt, drag } from '../instruments/finger.ts';
import { recordFrames } from '../instruments/frames.ts';
import type { Rig } from '../rig.ts';

async function dragPrice(phone: Phone) {
  await startInPortal(phone, demoAds.uae.bargaining);
  await phone.tap(/Set car price/);

  const followers = async () => ({
    fee: await phone.text(/you get:/).innerText(),
    pin: (await phone.page.getByTestId('price-pin').boundingBox())?.x,
  });
  const from = await aimAt(phone, phone.role('slider', 'Advertising Price'));
  const before = await followers();
  const frames = await recordFrames(phone, () => drag(phone, from, -210, 2000));
  const after = await followers();
  // Both have to change. A pin that is not drawn has no box and reads undefined both times, which
  // fails here as well.
  assert.ok(after.fee !== before.fee && after.pin !== before.pin, 'The fee line or the pin has not followed');
  return { usual: percentile(frames, 0.99) };
}

export async function pricing(rig: Rig): Promise<Figure[]> {
  const { usual } = await rig.medians(dragPrice);
  return [{ name: 'dragging the advertising price, 99 of 100 frames', unit: 'ms', value: usual, limit: 25 }];
}
