/*
 * Follows an ad from draft to publication through the requests that the app sends. `draft` signs
 * an account in and returns functions bound to one demo ad; the tests change the ad with `save`,
 * `inspect` and `publish` and read it back with `load`. Inspections are brought about through the
 * backend's control call. The order within a test matters, as each step builds on the record left
 * by the one before.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { Endpoints } from '../../../src/network/endpoints.ts';
import type { WorkflowStep } from '../../../src/network/operations/pre-publishing-data.ts';
import { demoAccounts } from '../../demo-accounts.ts';
import { expected } from '../../expected-settings.ts';
import { inspectionIdOf } from '../../market/car.ts';
import { type DemoAdKind, demoAds } from '../../selling/demo-ads.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();

async function draft(kind: DemoAdKind, who: 'seller' | 'buyer' = 'seller') {
  const carId = demoAds.uae[kind];
  const authToken = await backend.tokenOf(demoAccounts.uae[who]);
  const post = async (path: string, fields = {}) =>
    (await backend.post(path, { authToken, carId, ...fields })).body;
  const load = async () =>
    (
      await backend.get(Endpoints.GET_CAR_DETIAL_PRE_PUBLISH, {
        authToken,
        id: carId,
        token: expected.SELLER_API_TOKEN,
      })
    ).body;
  // Falls back to 50,000 when the ad's details are not in the reply, as for an account that does
  // not own it. The price is read once, so later sums start from the original price even after a
  // save.
  const price = Number((await load()).adDetailsData?.advertisingPrice.text ?? 50_000);

  return {
    carId,
    price,
    load,
    // Sends a whole form with the original price and empty choices, which a test overrides by
    // naming a field.
    save: (fields: object) =>
      post(Endpoints.UPDATE_PRE_PUBLISH_CAR, { estimatedPrice: price, gcc: '', bodyType: '', ...fields }),
    publish: () => post(Endpoints.PUBLISH_AD),
    inspect: (photos: boolean) => backend.control('inspections', { carId, photos }),
  };
}

test('the five steps follow the record, the completed ones first', async () => {
  const stepsOf = async ({ load }: Awaited<ReturnType<typeof draft>>) => {
    const { successSteps, workflow } = await load();
    // Gives the count of completed steps, then each step's button, or its state where it has no
    // button.
    return [successSteps, ...workflow.map((step: WorkflowStep) => step.actionButton || step.state)];
  };
  const unbooked = await draft('unbooked');
  assert.deepEqual(await stepsOf(unbooked), [
    1,
    'success',
    'complete_setup',
    'schedule_ins',
    'default',
    'default',
  ]);
  assert.deepEqual(await stepsOf(await draft('paid')), [
    3,
    'success',
    'success',
    'success',
    'call_reschedule',
    'default',
  ]);

  // An inspection completes the set-up and booking steps even for this unbooked ad; without
  // photos, the next step asks for the set-up to be completed.
  await unbooked.inspect(false);
  assert.deepEqual(await stepsOf(unbooked), [
    3,
    'success',
    'success',
    'success',
    'complete_setup',
    'review_ad_one',
  ]);
});

test("another's ad is neither shown, changed nor published", async () => {
  const ad = await draft('verified', 'buyer');
  for (const reply of [await ad.load(), await ad.save({}), await ad.publish()])
    assert.equal(reply.status, '403');
});

test('specification and body type are set once, and the odometer keeps its unit', async () => {
  const ad = await draft('unbooked');
  const said = async () => {
    const { specifications, bodyType, mileage } = (await ad.load()).adDetailsData;
    return [specifications.text, bodyType.text, mileage.text.split(/\s/)[1]];
  };

  // The number 0 counts as no choice, while the text '0' is a specification and is stored.
  await ad.save({ gcc: 0 });
  assert.deepEqual(await said(), ['', '', 'km']);
  await ad.save({ gcc: '0' });
  assert.deepEqual(await said(), ['0', '', 'km']);
  // The specification is already set, so 1 changes nothing. The body type is still open and is
  // stored in lower case, which makes the later 'van' come too late.
  await ad.save({ gcc: 1, bodyType: 'Coupe' });
  await ad.save({ gcc: '1', bodyType: 'van' });
  assert.deepEqual(await said(), ['0', 'coupe', 'km']);
});

test('a price may rise until the inspection, and never falls to the fee', async () => {
  const ad = await draft('unbooked');
  assert.equal((await ad.save({ estimatedPrice: ad.price + 500 })).status, '200');
  await ad.inspect(true);

  // The stored price is now 500 above the original, so this asks for another 500 after the
  // inspection.
  const rise = await ad.save({ estimatedPrice: ad.price + 1000 });
  assert.equal(rise.status, '401');
  assert.match(rise.response, /increase the price/);
  assert.equal((await ad.save({ estimatedPrice: 2500 })).status, '403');
  // Neither refused save has left a trace.
  assert.equal((await ad.load()).adDetailsData.advertisingPrice.text, String(ad.price + 500));
});

test('an ad is published only with its inspection and a photo, and has no report before', async () => {
  const ad = await draft('paid');
  const report = async () =>
    (await backend.get(Endpoints.GET_CAR_INSPECTION + inspectionIdOf(ad.carId))).body.inspection;

  // The missing inspection is named first; the missing photo is reported only once the inspection
  // exists.
  assert.match((await ad.publish()).response, /inspected/);
  assert.equal(await report(), undefined);
  await ad.inspect(false);
  assert.ok((await report()).carBody);
  assert.match((await ad.publish()).response, /photo/);

  await ad.inspect(true);
  assert.equal((await ad.publish()).status, '200');
  assert.equal((await ad.load()).prePublishing, false);
  // A lower price is refused as well, because the ad has left the stage that this request edits.
  assert.equal((await ad.save({ estimatedPrice: ad.price - 500 })).status, '403');
  // This status is a number, whereas `save` and `publish` return the text in the reply's body.
  assert.equal((await ad.inspect(true)).status, 404);
});
