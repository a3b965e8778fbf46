/*
 * Fetches pictures from a running backend over HTTP and decodes them, so that size, colour and
 * media type are judged from the pixels that really arrive. One helper does the fetching and
 * measuring, and the tests compare its findings with what an address asked for. The cars come from
 * a world built here, so the tests rely on the backend knowing the same ids. The last test asks no
 * server and looks for the plate and backdrop files on disk.
 */
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { test } from 'node:test';
import sharp from 'sharp';
import { Endpoints } from '../../src/network/endpoints.ts';
import { expected } from '../expected-settings.ts';
import { photosOf } from '../market/car.ts';
import { photoAngles, spinAngles } from '../picture-paths.ts';
import { useBackend } from '../test-backend.ts';
import { createWorld } from '../world.ts';
import { lookOf } from './photo.ts';
import { backdropFile, plateFile } from './plate.ts';

const backend = useBackend();
const { cars } = createWorld(Date.now()).market;

async function picture(path: string) {
  const reply = await fetch(new URL(path, backend.origin()));
  assert.equal(reply.status, 200, path);
  const file = sharp(await reply.arrayBuffer());
  assert.equal(reply.headers.get('content-type'), `image/${(await file.metadata()).format}`, path);
  const { data, info } = await file
    .flatten({ background: '#fff' })
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Reads three bytes a pixel and compares green with red and blue with green. The first byte is
  // skipped, since its neighbour belongs to the pixel before. A difference up to 2 still counts as
  // grey.
  const hasColour = data.some((level, at) => at % 3 > 0 && Math.abs(level - (data[at - 1] ?? 0)) > 2);
  // Fewer than 8 different levels in the whole picture means that nothing was drawn.
  return { size: [info.width, info.height], hasColour, isBlank: new Set(data).size < 8 };
}

/**
 * A path ends at the first character that is no word character, slash or hyphen, such as a quote
 * or a question mark. No match gives an empty list.
 */
const pathsIn = (reply: unknown) => JSON.stringify(reply).match(/(pictures|cars\/\d+)\/[\w/-]+/g) ?? [];

test('every picture that the configuration, the carousel and a car name has the asked size, and grey is grey', async () => {
  const car = cars.find((each) => each.dealer && each.photoAngles.length === photoAngles.length);
  assert.ok(car);
  const replies = await Promise.all([
    backend.get(Endpoints.APP_CONFIG, { token: expected.REQUEST_SECRET }),
    backend.get(Endpoints.GET_CAROUSEL_DATA, { mode: 'en' }),
    backend.get(Endpoints.GET_CAROUSEL_DATA, { mode: 'ar' }),
    backend.get(Endpoints.GET_CAR_DETAIL + car.inspectionId),
  ]);
  // A reply without paths would otherwise pass unnoticed, as the loop below would have nothing to
  // fetch from it.
  for (const reply of replies) assert.notDeepEqual(pathsIn(reply), []);
  const partnerLogos = ['logo_small', 'poweredby_logo'].map(
    (name) => `assets/images/drevonas/drevona_${name}.png`,
  );

  for (const path of new Set([...replies.flatMap(pathsIn), ...photosOf(car), ...partnerLogos])) {
    const grey = await picture(`${path}?w=120&h=90&sat=-100`);
    assert.deepEqual(grey, { size: [120, 90], hasColour: false, isBlank: false }, path);
  }
});

test('a photo takes any size that an address asks for, within bounds', async () => {
  // With w=300 alone the height follows from 900 by 600, giving 200. For w=100000 and h=1000 the
  // scale is 2400 / 100000 = 0.024, which leaves 2400 by 24.
  const sizes = {
    'cars/10001/side': [900, 600],
    'cars/10001/side?w=392.72727272727275&h=294.5454': [393, 295],
    'internal/cars/10001/side?w=300': [300, 200],
    'cars/10001/side?w=undefined&h=100': [150, 100],
    'cars/10001/side?w=-5&h=0': [900, 600],
    'cars/10001/side?w=100000&h=1000': [2400, 24],
  };
  for (const [path, size] of Object.entries(sizes)) {
    assert.deepEqual(await picture(path), { size, hasColour: true, isBlank: false }, path);
  }
});

test('a car or an angle that does not exist is not found', async () => {
  // The encoded slash stays within one part of the path, so it is compared as an angle and does
  // not climb to another address.
  for (const path of ['cars/1/side', 'cars/10001/roof', 'cars/10031/around/16', 'cars/10001/..%2Fside']) {
    assert.equal((await backend.get(path)).status, 404, path);
  }
});

test('every car has its backdrop, and a plate for each of its photos', () => {
  const files = cars.flatMap((car) => {
    const { shape, backdrop } = lookOf(car);
    return [
      backdropFile(backdrop),
      ...[...car.photoAngles, ...(car.has3dView ? spinAngles : [])].map((angle) => plateFile(shape, angle)),
    ];
  });
  // Comparing the list of absent files with an empty one makes a failure print their names.
  assert.deepEqual(
    [...new Set(files)].filter((file) => !existsSync(file)),
    [],
  );
});
