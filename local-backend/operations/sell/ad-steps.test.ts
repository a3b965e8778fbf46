/*
 * Uploads photos to a test backend, links them to ads and reads the ads back. `signIn` returns
 * functions bound to one account's token: `upload` gives the id that `link` needs, and `ofDraft`
 * and `ofPublished` show what the ad then holds. Two demo ads serve throughout, one still a draft
 * and one published, because linking treats them differently.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import sharp from 'sharp';
import { Endpoints } from '../../../src/network/endpoints.ts';
import { demoAccounts } from '../../demo-accounts.ts';
import { expected } from '../../expected-settings.ts';
import { demoAds } from '../../selling/demo-ads.ts';
import { useBackend } from '../../test-backend.ts';

const backend = useBackend();
const { inspected: draft, bargaining: published } = demoAds.uae;

/**
 * A genuine picture, since uploads are decoded. It is a PNG sent under the name of a JPEG, which
 * is accepted because the format is read from the bytes.
 */
const photo = await sharp({ create: { width: 80, height: 60, channels: 3, background: 'teal' } })
  .png()
  .toBuffer();

async function signIn(role: 'seller' | 'buyer' = 'seller') {
  const authToken = await backend.tokenOf(demoAccounts.uae[role]);
  const asSeller = { authToken, token: expected.SELLER_API_TOKEN };

  return {
    // Without a section the parameter is left off the address, and the backend falls back to
    // 'carPics'.
    async upload(carId: number, section = '', bytes: Uint8Array = photo) {
      const body = new FormData();
      body.append('image', new Blob([new Uint8Array(bytes)], { type: 'image/jpeg' }), 'photo.jpeg');
      body.append('authToken', authToken);
      const address = `${backend.origin()}${Endpoints.UPLOAD_CAR_IMAGES}${carId}${section && `&imageSection=${section}`}`;
      const reply = await (await fetch(address, { method: 'POST', body })).json();
      // The upload handler answers with a list of one, other refusals with a plain object; both
      // come out as one object.
      return reply[0] ?? reply;
    },
    link: async (carId: number, type: string, images: string[]) =>
      (
        await backend.post(Endpoints.LINKS_CARS_PHOTOS, {
          authToken,
          token: expected.REQUEST_SECRET,
          carId,
          type,
          images,
        })
      ).body.status,
    ofDraft: async () =>
      (await backend.get(Endpoints.GET_CAR_DETIAL_PRE_PUBLISH, { ...asSeller, id: draft })).body
        .reviewAndPublishSection.otherDetails,
    ofPublished: async () =>
      (await backend.get(Endpoints.CAR_DETAIL_POST_PUBLISH, { ...asSeller, carId: published })).body.response
        .otherDetails,
  };
}

const idsOf = (photos: { id: string }[]) => photos.map(({ id }) => id);

test('an upload is served at any size, and belongs to the ad only once it is linked', async () => {
  const seller = await signIn();
  const [kept, dropped] = [await seller.upload(draft), await seller.upload(draft)];

  const served = await sharp(await (await fetch(`${kept.name}?w=40&h=20`)).bytes()).metadata();
  assert.deepEqual([served.width, served.height], [40, 20]);
  assert.deepEqual((await seller.ofDraft()).overAllImages, []);

  // Neither photo is approved, so the second link replaces the first and only `kept` remains.
  await seller.link(draft, 'carPics', [dropped.id]);
  await seller.link(draft, 'carPics', [kept.id]);
  assert.deepEqual(idsOf((await seller.ofDraft()).overAllImages), [kept.id]);
});

test("what is no photo, too large or another's is refused", async () => {
  const seller = await signIn();
  const svg = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>');
  // A valid photo with 10 MB of zeros behind it, so that its size alone is the reason to refuse
  // it.
  const huge = Buffer.concat([photo, Buffer.alloc(10 * 2 ** 20)]);
  for (const bytes of [Buffer.from('hello'), svg, huge]) {
    assert.equal((await seller.upload(draft, '', bytes)).id, undefined);
  }
  assert.equal((await (await signIn('buyer')).upload(draft)).status, '403');

  const ofOtherCar = await seller.upload(published);
  const proof = await seller.upload(draft, 'history-');
  // One upload belongs to another car, one to another section, and one id was never given out.
  for (const { id } of [ofOtherCar, proof, { id: 'made-up' }]) {
    assert.equal(await seller.link(draft, 'carPics', [id]), '403');
  }
});

test("a draft's proofs are replaced, a published ad's added to", async () => {
  const seller = await signIn();
  // Each ad gets two uploads, linked one at a time: the draft ends with the last one, the
  // published ad with both.
  for (const carId of [draft, draft, published, published]) {
    await seller.link(carId, 'contract-', [(await seller.upload(carId, 'contract-')).id]);
  }
  assert.equal((await seller.ofDraft()).contractImages.length, 1);
  assert.equal((await seller.ofPublished()).contractImages.length, 2);
});
