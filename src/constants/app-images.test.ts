/*
 * Tests the table of pictures and the SVG files on disk. `startApp` loads the table with a mocked
 * direction, backend and asset table, so that the choice between English and Arabic can be
 * compared by name. The last test skips the table and searches the drawings' source instead.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const ASSETS = join(__dirname, '../assets');

function startApp({ isRTL }: { isRTL: boolean }) {
  // Reset and mocks must come before the load, since the direction is read once at import. Unlike
  // `jest.mock`, `doMock` is not hoisted, so it can use the argument `isRTL`.
  jest.resetModules();
  jest.doMock('@/platform/device/layout-direction', () => ({ layoutDirection: { isRTL } }));
  jest.doMock('@/platform/settings', () => ({ settings: { APP_API_URL: 'https://cars.example/' } }));
  // In unit tests all pictures are one object: let each entry stand for its name.
  jest.doMock('./image-asset', () => ({
    assetTable: (table: object) => Object.fromEntries(Object.keys(table).map((name) => [name, name])),
  }));
  // Only the table itself is the actual module; its imports still resolve to the mocks above.
  return jest.requireActual<typeof import('./app-images')>('./app-images').AppImages;
}

test.each([
  ['PLACE_HOLDER_IMAGE', 'DEFAULT_IMAGE_ENGLISH', 'DEFAULT_IMAGE_ARABIC'],
  ['DEFAULT_IMAGE', 'DEFAULT_IMAGE_ENGLISH', 'DEFAULT_IMAGE_ARABIC'],
  ['SOLD_ON_IMAGE_TAG', 'SOLD_ON_DETAIL_IMAGE_TAG_ENGLISH', 'SOLD_ON_DETAIL_IMAGE_TAG_ARABIC'],
  ['SOLD_ON_DETAIL_IMAGE_TAG', 'SOLD_ON_DETAIL_IMAGE_TAG_ENGLISH', 'SOLD_ON_DETAIL_IMAGE_TAG_ARABIC'],
  ['ROVENDIX_WHITE_LOGO', 'ROVENDIX_WHITE_LOGO_ENGLISH', 'ROVENDIX_WHITE_LOGO_ARABIC'],
  ['ROVENDIX_GREY_LOGO', 'ROVENDIX_GREY_LOGO_ENGLISH', 'QZ_LOGO'],
] as const)('%s follows the direction that the app started in', (name, english, arabic) => {
  expect(startApp({ isRTL: false })[name]).toBe(english);
  expect(startApp({ isRTL: true })[name]).toBe(arabic);
});

test("the partner's logos come from the backend of the build", () => {
  expect(startApp({ isRTL: false })).toMatchObject({
    ROVENDIX_DREVON_DEALER_LOGO_SMALL: 'https://cars.example/assets/images/drevonas/drevona_logo_small.png',
    ROVENDIX_DREVON_DEALER_LOGO: 'https://cars.example/assets/images/drevonas/drevona_poweredby_logo.png',
  });
});

test('no picture needs a font, a filter, a style sheet or another file, which phones would not draw', () => {
  const files = globSync('**/*.svg', { cwd: ASSETS });
  const needsMore = /<(text|filter|style|image|foreignObject)\b|currentColor/;

  // Guards the next check, which would pass on an empty list if the folder were wrong.
  expect(files).toContain('mark.svg');
  expect(files.filter((file) => needsMore.test(readFileSync(join(ASSETS, file), 'utf8')))).toEqual([]);
});
