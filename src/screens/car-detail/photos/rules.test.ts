/*
 * Checks which photo names a car shows before and after its record arrives, and which addresses
 * its first photo loads from.
 */
import { runAs } from '@test/run-as';
import { getPhotoNames, getPhotoUrl, getQuickPhotoUrl } from './rules';

/**
 * The two sources share no name, so each expected list shows where its entries came from.
 */
const listed = { photo: 'main', photos: ['a', 'b'] };
const record = { car: { info: { gallery: ['x', 'y', 'z'] } } };

// The list's photo replaces the gallery's first entry and is not put before it: x, y, z becomes
// main, y, z.
test.each([
  ['before the record, or without one', listed, undefined, false, ['main', 'b']],
  ['with the record', listed, record, false, ['main', 'y', 'z']],
  ['from a link', listed, record, true, ['x', 'y', 'z']],
  ['from a list without a photo', {}, record, false, ['x', 'y', 'z']],
  ['from a link, before the record', {}, undefined, true, []],
])('the photos %s', (_, car, loaded, isDeepLinked, names) => {
  expect(getPhotoNames(car, loaded, isDeepLinked)).toEqual(names);
});

test("the first photo opens on the list's copy, or on a small one", () => {
  // The config is read at each call, so it can be set here, after the import.
  runAs({
    config: {
      main_image_server: 'https://img',
      listing_screen_images_dimensions: { w: 375, h: 250 },
      detail_screen_outer_images_dimensions: { w: 1000, h: 500 },
    },
  });
  expect(getPhotoUrl('main')).toBe('https://img/main?w=1000&h=500');
  expect(getQuickPhotoUrl('main', listed)).toBe('https://img/main?w=375&h=250');
  expect(getQuickPhotoUrl('x', {})).toBe('https://img/x?w=700&h=350');
});
