/*
 * Checks the full address built for each image type, the choice of photo server and the staging
 * build's detour to its backend. Expected sizes all derive from a screen width held at 375.
 */
import { runAs } from '@test/run-as';
import { AppConstants } from '@/constants/app-constants';
import { settings } from '@/platform/settings';
import { type ImageUrlRequest, PhotoImageURL } from './photo-image-url';

// The module reads the width once while loading, so the mock must be in place before the import;
// Jest hoists this call above it.
jest.mock('@/constants/dimensions', () => ({ ScreenDimensions: { getScreenWidth: () => 375 } }));

const photos = PhotoImageURL.photoInstance;
const DEFAULT_HOST = AppConstants.PhotoDownloadPrefixUrl;

beforeEach(() => runAs());

// Thumbnails shrink to 0.7 and round up: 375 becomes 262.5, then 263. A height of 0 is left out,
// and 'solid-image' ignores the given dimensions.
test.each<[ImageUrlRequest, string]>([
  [{ type: 'image', dimensions: { w: 750, h: 500 } }, 'prefix/a.jpg?w=750&h=500'],
  [{ type: 'image', prefix: undefined, dimensions: '' }, `${DEFAULT_HOST}a.jpg?w=375`],
  [{ type: 'solid-image', dimensions: { w: 1, h: 1 } }, 'server/a.jpg?w=750'],
  [{ type: 'image-thumbnil', dimensions: { w: 375, h: 250 } }, 'server/a.jpg?w=263&h=175'],
  [{ type: 'image-thumbnil', dimensions: { w: 300, h: 0 } }, 'server/a.jpg?w=210'],
  [{ type: 'explore-image-thumbnil' }, 'server/a.jpg?w=375&h=281.25'],
  [{ type: 'solid-image-thumbnil', isSold: true }, `${DEFAULT_HOST}a.jpg?w=375&h=281.25&sat=-100`],
  [{ type: 'scratches-image' }, 'prefix/a.jpg?w=60&h=60'],
  [{ type: 'notification-image' }, `${DEFAULT_HOST}a.jpg?w=375&h=262.5`],
  [{ type: 'other' }, ''],
])('%j', (request, url) => {
  // The request is spread last, so an explicit `prefix: undefined` overrides the default and leads
  // to the default host.
  expect(photos.getImageURL({ name: 'a.jpg', server: 'server', prefix: 'prefix', ...request })).toBe(url);
});

// Status 10 still belongs to the main server; only higher ones, or a dealer id above 0, move the
// photos.
test.each([
  [{ inspectionStatus: 10, certified_dealer_id: 0 }, 'main'],
  [{ inspectionStatus: '11' }, 'other'],
  [{ inspectionStatus: 8, certified_dealer_id: 4 }, 'other'],
])('the photos of %j are on the %s server', (listing, server) => {
  expect(photos.checkCNDserver(listing, 'other', 'main')).toBe(server);
});

test('a staging build takes every image from its backend', () => {
  settings.MODE = 'staging';
  expect(photos.getUrlPrefix('server', 'a.jpg')).toBe(`${settings.APP_API_URL}internal/a.jpg`);
  expect(photos.getUrlPrefix('server', 'a.jpg', false)).toBe(`${settings.APP_API_URL}a.jpg`);
});
