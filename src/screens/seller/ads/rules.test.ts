/*
 * Checks the rules that turn an ad's fields into what the list shows: logo, status, the effect of
 * a tap, the section and the line of facts.
 */
import { runAs } from '@test/run-as';
import type { SellerAdItem } from '@/network/operations/seller-account';
import { adsUnderCreation, factsOf, liveAds, statusOf, targetOf, tierOf } from './rules';

/**
 * Fills in the required fields; whatever a test passes goes over these defaults.
 */
const ad = (fields: Partial<SellerAdItem>): SellerAdItem => ({ carId: 1, adType: 'pre', ...fields });

test.each([
  // type, tier, inspected, paid → logo, status, tap
  ['pre', 'Vettora', 1, 0, 'inspected', 'ad_will_go_live_soon', 'steps'],
  ['pre', 'Vettora', 0, 1, 'inspected', 'awaiting_car_inspection', 'steps'],
  ['pre', 'Vettora', 0, 0, undefined, 'resume_ad_creation', 'steps'],
  ['pre', 'Autarko', 0, 1, 'sellerManaged', 'continue_posting_ad', undefined],
  ['pre', 'Autarko', 0, 0, undefined, 'resume_ad_creation', undefined],
  ['pre', 'Autarko', 1, 0, 'inspected', 'resume_ad_creation', undefined],
  ['pre', 'Other', 1, 1, 'inspected', 'continue_posting_ad', 'steps'],
  ['post', 'Autarko', 0, 0, 'sellerManaged', undefined, 'portal'],
])('a %s ad of %s, inspected %d, paid %d', (adType, ListingType, is_inspected, paidOnline, ...shown) => {
  // `shown` gathers the last three columns, in the order of the array below. `is_under_creation`
  // is set for all rows, yet the `post` ad has no status, as only `pre` counts.
  const item = ad({ adType, ListingType, is_inspected, paidOnline, is_under_creation: 1 });
  expect([tierOf(item), statusOf(item)?.label, targetOf(item)]).toEqual(shown);
});

// The filters keep the order of the ads they are given.
test('an ad of an unknown type is in neither list', () => {
  const ads = ['post', 'archived', 'published', 'pre'].map((adType) => ad({ adType }));
  const types = (list: SellerAdItem[]) => list.map(({ adType }) => adType);
  expect([types(liveAds(ads)), types(adsUnderCreation(ads))]).toEqual([['published'], ['post', 'pre']]);
});

// A mileage of 0 is left out, and a missing specification means kilometres. In Arabic the mileage
// comes first.
test.each([
  ['en', { year: 2021, mileage: 45_000, GCCspecs: 0 }, ['2021', '45,000\u00a0mi']],
  ['en', { mileage: 900, GCCspecs: '0' }, ['900\u00a0mi']],
  ['en', { year: '2021', mileage: 0 }, ['2021']],
  ['ar', { year: 2021, mileage: 45_000 }, ['45,000\u00a0كم', '2021']],
] as const)('the facts in %s of %j', (language, fields, facts) => {
  runAs({ language });
  expect(factsOf(ad(fields))).toEqual(facts);
});
