/*
 * Checks the height of a sheet for each kind of content, and the picture address with and without
 * a configuration.
 */
import { runAs } from '@test/run-as';
import { getSheetHeight, getSheetPictureUrl } from './rules';

const sheet = {
  title: 'ad_type_info_title',
  description: 'x'.repeat(120),
  isDealer: false,
  pictureHeight: 180,
};

// In English 180 + 55 + 30 and three lines of 18 make 319; in Arabic the lines are 25 and make
// 340. The picture alone is 180 + 55 + 15, and the dealer's sheet is 55 + 30 + 70.
test.each([
  ['three lines in English', {}, sheet, 319],
  ['three lines in Arabic', { language: 'ar' }, sheet, 340],
  ['only the picture in KSA', { region: 'ksa' }, sheet, 250],
  ["a dealer's", {}, { title: 'dealer_label', description: '', isDealer: true, pictureHeight: 0 }, 155],
] as const)('the least height of a sheet: %s', (_, run, content, height) => {
  runAs(run);
  expect(getSheetHeight(content)).toBe(height);
});

test('a picture that the configuration lacks has no address', () => {
  runAs({ language: 'ar' });
  const images = JSON.parse('{"vettora_image": {"en": "v.png", "ar": "v-ar.png"}}');

  expect(getSheetPictureUrl(images, 'vettora_image')).toMatch(/\/v-ar\.png$/);
  expect(getSheetPictureUrl(images, 'autarko_image')).toBeNull();
  expect(getSheetPictureUrl('', 'vettora_image')).toBeNull();
});
