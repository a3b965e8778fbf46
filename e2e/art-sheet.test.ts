/*
 * Loads the built art sheet and waits until its 405 labelled pictures have a size and its 11
 * canvases have each shown at least three different frames. Request addresses are gathered from
 * before the start, so that the last check can find any http request that went elsewhere than to
 * the journey's own backend.
 */
import assert from 'node:assert/strict';
import { buildForBrowser } from '../tools/build.ts';
import { eventually, journey } from './support/journey.ts';

const sheet = {
  webRoot: buildForBrowser('.build/art-sheet', 'e2e/art-sheet/entry.tsx'),
  viewport: { width: 690, height: 2400 },
};

journey('every picture draws and every animation moves, with nothing from outside', sheet, async (phone) => {
  const { page, backend } = phone;
  const requested: string[] = [];
  page.on('request', (request) => requested.push(request.url()));
  await phone.start();

  const pictures = page.locator('img[alt]');
  await eventually(async () => {
    assert.equal(await pictures.count(), 330 + 75);
    const broken = await pictures.evaluateAll((images: HTMLImageElement[]) =>
      images.filter((image) => image.naturalWidth === 0).map((image) => image.alt),
    );
    assert.deepEqual(broken, []);
  });

  const players = page.locator('canvas');
  await eventually(async () => assert.equal(await players.count(), 11));
  await Promise.all(
    (await players.all()).map((player) => {
      // The set outlives the retries of eventually, so differing frames add up, while a still
      // canvas keeps yielding the same one.
      const frames = new Set<string>();
      return eventually(async () => {
        frames.add(await player.evaluate((canvas: HTMLCanvasElement) => canvas.toDataURL()));
        assert.ok(frames.size >= 3, 'an animation stands still');
      });
    }),
  );

  assert.deepEqual(
    requested.filter((url) => url.startsWith('http') && !url.startsWith(backend.origin)),
    [],
  );
});
