/*
 * Plays out, in a browser, how a buyer looks at a car's photos: the pager on its page, the photo
 * list, the full-window browser, the 3D view and the shared link. A journey starts the phone,
 * opens a car or a route, then alternates gestures with checks of the screen on top, the photo in
 * view and the events sent so far. Position and event counts carry over from step to step, so a
 * step can't be moved or dropped without changing the numbers after it.
 */
import assert from 'node:assert/strict';
import { demoCars } from '../../local-backend/demo-cars.ts';
import { eventsNamed, isOnTop } from '../support/app.ts';
import { seePhoto } from '../support/car-page.ts';
import { eventually, journey } from '../support/journey.ts';
import { openCar } from '../support/market.ts';
import { type Phone, SCREEN } from '../support/phone.ts';
import { untilAtRest } from '../support/tap.ts';

const WITH_3D = `carID=${demoCars.uae.inspected}`;

/**
 * The leading space keeps 3 from matching "13/20", and the total stays open, so "Photo 3/12"
 * passes. Without the word itself the pattern serves both languages.
 */
const photoNumber = (number: number) => new RegExp(` ${number}/\\d+$`);
const pressBack = (phone: Phone) => phone.page.evaluate(() => history.back());

// `forward` is the sign of the reading direction; multiplying by it mirrors the gestures for
// Arabic.
for (const [language, forward, forwardKey, goBack] of [
  ['en', 1, 'ArrowRight', 'Go back'],
  ['ar', -1, 'ArrowLeft', 'رجوع'],
] as const) {
  journey(
    `in ${language} the list and the pager follow the photo last seen in the browser`,
    async (phone) => {
      // In English the finger goes from x 345 to 45, in Arabic from 45 to 345.
      const swipeOn = () =>
        phone.swipe({ x: 195 + 150 * forward, y: 470 }, { x: 195 - 150 * forward, y: 470 }, { rests: true });
      await phone.start({ language });
      await openCar(phone, WITH_3D);
      await seePhoto(phone, 1);

      // A drag with the mouse turns the page, and opens nothing.
      await phone.page.mouse.move(195, 150);
      await phone.page.mouse.down();
      await phone.page.mouse.move(195 - 80 * forward, 150, { steps: 5 });
      await phone.page.mouse.up();
      await seePhoto(phone, 2);
      await isOnTop(phone, { name: 'CarDetail' });
      await phone.page.keyboard.press(forwardKey);
      await seePhoto(phone, 3);

      await phone.tap(/: 8$/);
      // Indexes count from 0 and labels from 1: the list opens at its start here, and tapping
      // photo 3 below passes index 2.
      await isOnTop(phone, { name: 'ImageListModal', params: { index: 0 } });
      await phone.tap(photoNumber(3));
      await isOnTop(phone, { name: 'PhotoBrowser', params: { index: 2 } });
      await seePhoto(phone, 3);
      for (const number of [4, 5, 6]) {
        await swipeOn();
        await seePhoto(phone, number);
      }
      // The photo has to stop moving before the window changes, so that the resize alone is tested
      // for losing the place.
      await untilAtRest(phone.role('img', photoNumber(6)));
      await phone.page.setViewportSize({ width: 480, height: 500 });
      await seePhoto(phone, 6);
      await phone.page.setViewportSize(SCREEN);

      await phone.tap(goBack);
      // The list must have scrolled to photo 6, the last one swiped to, rather than to photo 3
      // where the browser was opened. A missing box gives undefined, which fails and is tried
      // again.
      await eventually(async () =>
        assert.equal((await phone.role('button', photoNumber(6)).boundingBox())?.y, 96),
      );
      await phone.tap(goBack);
      await seePhoto(phone, 6);

      await phone.tap(photoNumber(6));
      await isOnTop(phone, { name: 'ImageListModal', params: { index: 5 } });
      await eventually(async () =>
        assert.equal((await phone.role('button', photoNumber(6)).boundingBox())?.y, 96),
      );
      assert.equal((await eventsNamed(phone, 'Gallery_Opened')).length, 2);
    },
  );
}

journey("the first photo's button is named after its marks too", async (phone) => {
  const named = (name: RegExp) => phone.role('button', name).waitFor();
  await phone.start();
  await openCar(phone, `carID=${demoCars.uae.reserved}`);
  await named(/^Photo 1\/\d+, Reserved$/);

  // The car's record now fails to load, so the button must get its "Sold" without that answer.
  await phone.backend.fault({ path: 'detailapi/view', status: 500 });
  await openCar(phone, `carID=${demoCars.uae.sold}`);
  await named(/^Photo 1\/\d+, Sold$/);
});

journey('a photo grows under a double tap, and fits a window that turns', async (phone) => {
  await phone.start();
  const url = `${phone.backend.origin}cars/10001/side`;
  await phone.openRoute('PhotoBrowser', { media: [{ url }, { url }] });
  await seePhoto(phone, 1);
  const box = () => phone.role('img', 'Photo 1/2').and(phone.page.locator('[src*="/cars/"]')).boundingBox();

  await phone.page.mouse.dblclick(195, 470, { delay: 30 });
  // A double tap makes the photo four times the window's width, 4 * 390 = 1560. Rounding absorbs
  // fractions of a pixel, and a missing box counts as 0.
  await eventually(async () => assert.equal(Math.round((await box())?.width ?? 0), 4 * 390));
  await phone.page.mouse.dblclick(195, 470, { delay: 30 });
  await seePhoto(phone, 1);

  await phone.page.setViewportSize({ width: 480, height: 296 });
  // Below the top 96 pixels, 296 - 96 leaves 200 for the height; the width is then 300, centred at
  // (480 - 300) / 2 = 90.
  await eventually(async () => assert.deepEqual(await box(), { x: 90, y: 96, width: 300, height: 200 }));
});

journey('a buyer walks around the car, and each way out leads where it should', async (phone) => {
  await phone.start();
  const { inspectionID } = await openCar(phone, WITH_3D);
  await phone.tap('360° view');

  const facing = phone.page.frameLocator('iframe').locator('.facing');
  // A right address alone would also pass for a picture that failed to load, hence the check of
  // its natural width.
  const seeStep = (step: number) =>
    eventually(async () => {
      assert.match((await facing.getAttribute('src')) ?? '', new RegExp(`/around/${step}$`));
      assert.ok(await facing.evaluate((image: HTMLImageElement) => image.naturalWidth > 0));
    });
  await seeStep(2);
  await phone.role('progressbar').waitFor({ state: 'hidden' });
  const y = ((await facing.boundingBox())?.y ?? 0) + 100;
  await phone.swipe({ x: 300, y }, { x: 95, y }, { rests: true });
  await seeStep(10);
  assert.equal((await phone.backend.requests('3d-view'))[0]?.query.platform, 'ANDROID');

  await phone.tap('All photos');
  await phone.tap('Start 360° view');
  await isOnTop(phone, { name: 'ThreeDViewScreen' });
  await phone.tap('All photos');
  await isOnTop(phone, { name: 'ImageListModal', params: { source: '360Screen' } });
  await phone.tap('Go back');
  await isOnTop(phone, { name: 'ThreeDViewScreen', params: { source: 'detail' } });

  // The list's own button led back to the 3D view above; the browser's back must lead from the
  // same list to the car page.
  await phone.tap('All photos');
  await isOnTop(phone, { name: 'ImageListModal' });
  await pressBack(phone);
  await isOnTop(phone, { name: 'CarDetail' });
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Photo_3d_Loaded'), [
    { inspectionID, source: 'MainButton' },
    { inspectionID, source: 'Gallery' },
  ]);
});

journey('a 3D view that cannot be shown says so, and leads back', async (phone) => {
  await phone.start();
  await openCar(phone, WITH_3D);
  // The last entry's route stays in force for the page, so it has to come after the others.
  const failures = [
    () => phone.openRoute('ThreeDViewScreen', { urlToOpen: 'javascript:alert(1)//' }),
    () => phone.openRoute('ThreeDViewScreen', { urlToOpen: `${phone.backend.origin}3d-view/7?autorun=1` }),
    async () => {
      await phone.page.route('**/3d-view/**', (request) => request.abort());
      await phone.tap('360° view');
    },
  ];

  for (const [earlier, fail] of failures.entries()) {
    await fail();
    await phone.role('dialog', 'Something went wrong').getByRole('button', { name: 'Go back' }).tap();
    await isOnTop(phone, { name: 'CarDetail' });
    // `earlier` starts at 0 and each failure adds two events, so the totals run 2, 4, 6.
    assert.equal((await eventsNamed(phone, '3d_failed')).length, 2 * (earlier + 1));
  }
  assert.equal((await eventsNamed(phone, 'Photo_3d_Loaded')).length, 2);
});

journey("without a share sheet the car's link is copied, also when its record failed", async (phone) => {
  await phone.start();
  await phone.backend.fault({ path: 'detailapi/view', status: 500 });
  const car = await openCar(phone, WITH_3D);

  await phone.tap('Share');
  await phone.see('Link copied');
  // Granted only after the copy, so the permission to read can't help the app to write.
  await phone.page.context().grantPermissions(['clipboard-read']);
  assert.equal(
    await phone.page.evaluate(() => navigator.clipboard.readText()),
    `Check out this car on Rovendix - ${car.car_url}`,
  );
  assert.partialDeepStrictEqual(await eventsNamed(phone, 'Car_Shared'), [{ Car_Model: car.model }]);
});
