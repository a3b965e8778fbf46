/*
 * Checks the listing rules against tables of cars. A case names just the fields it turns on, and
 * car() fills in the rest of the hit. The rules take region, language, config and date from global
 * state, so beforeEach sets these anew, and a test that needs another region or language calls
 * runAs again before it asks the rule.
 */
import type { RemoteConfig } from '@/config/remote-config';
import { AppConstants } from '@/constants/app-constants';
import type { ListingHit } from '@/search/listing-hit';
import { getListingPhotoUrl } from '@/search/listing-photo-url';
import { runAs } from '../../../test/run-as';
import {
  getDetailSource,
  getListingItemTitle,
  getListingTier,
  getRatingOrLogo,
  getShownBadges,
  getTierFacts,
} from './rules';

type Fields = Partial<ListingHit>;

/**
 * The defaults make an inspected, unsold car of no dealer and without badge flags, so a badge in a
 * result comes from the case's own fields. Those are spread last and replace a default of the same
 * name.
 */
const car = (fields: Fields): ListingHit => ({
  carID: 1,
  inspectionID: 2,
  inspectionStatus: 8,
  make: 'Toyota',
  model: 'Camry',
  year: 2020,
  mileage: 50000,
  salePrice: 90000,
  photo: 'cars/1.jpg',
  ...fields,
});

/**
 * Knows one regional spec, 1, and one car option, 3. The cases with a 9 therefore test an id that
 * the config lacks.
 */
const config: Partial<RemoteConfig> = {
  main_image_server: 'https://images',
  listing_screen_images_dimensions: '',
  detail_screen_images_dimensions: { w: 800, h: 600 },
  regional_specs: { 1: { title: 'GCC' } },
  carOptions: { 3: { strapi_key: 'fully_loaded' } },
};

/**
 * A deal badge has no text of its own, so it is compared by its label's key, and the others by
 * their translated text.
 */
const badgesOf = (fields: Fields) =>
  getShownBadges(car(fields)).map((badge) => ('deal' in badge ? badge.deal.label : badge.text));

beforeEach(() => {
  // A fixed day outside the national day, so that the plain wording of a price drop is expected
  // unless a test moves the clock.
  jest.useFakeTimers({ now: new Date('2025-06-15') });
  runAs({ config });
});
afterEach(() => jest.useRealTimers());

describe('the badges', () => {
  // Going from 100000 to the default 90000 is 10%, and from 200000 to 143000 is 28.5%, shown as
  // 29. From 90100 it is about 0.1%, and the words stand without a number. The rows also hold the
  // limit of two badges, the limit of one for a featured ad, and the reversed order for a dealer's
  // car.
  test.each<[Fields, string[]]>([
    [{ top_condition: 1, negotiable: '1', good_deal: 1 }, ['price_guidance_2', 'Negotiable']],
    [{ negotiable: 1, price_dropped: 1, oldPrice: 100000 }, ['10% off', 'Negotiable']],
    [{ negotiable: 1, price_dropped: 1, certified_dealer_id: 4 }, ['Negotiable', 'Price dropped']],
    [{ price_dropped: 1, oldPrice: 200000, salePrice: 143000 }, ['29% off']],
    [{ price_dropped: 1, oldPrice: 90100 }, ['Price dropped']],
    [{ featured_ad: 1, top_condition: 1, negotiable: 1, great_deal: 1 }, ['price_guidance_1']],
    [{ zero_downpayment: 1, urgent_sales: 1, negotiable: '0' }, []],
    [{ is_sold: '1', negotiable: 1 }, []],
  ])('of %j are %j', (fields, badges) => {
    expect(badgesOf(fields)).toEqual(badges);
  });

  test('name the national day in KSA while it lasts', () => {
    runAs({ region: 'ksa', config });
    // Works only because beforeEach has put fake timers in place; jest cannot move the real clock.
    jest.setSystemTime(new Date('2025-09-23'));

    expect(badgesOf({ price_dropped: 1, oldPrice: 100000 })).toEqual(['10% KSA Day Discount']);
    expect(badgesOf({ price_dropped: 1 })).toEqual(['National Day Discounts']);
  });

  test('begin in Arabic with the same one', () => {
    runAs({ language: 'ar', config });
    // Compares the types, since the texts would be in Arabic here.
    const types = getShownBadges(car({ negotiable: 1, top_condition: 1 })).map(({ type }) => type);
    expect(types).toEqual(['negotiable', 'topCondition']);
  });
});

// The strip and the logo are checked together because they may disagree: an inspected car with a
// rate of 0 has no logo, and a dealer without a logo of its own shows the inspection's.
test.each<[Fields, tier: string, logo: string | undefined]>([
  [{ rate: 4.5 }, 'inspected', 'inspected'],
  [{ showInspection: '1', rate: 0 }, 'inspected', undefined],
  [{ showInspection: '', rate: 4.5 }, 'sellerManaged', 'sellerManaged'],
  [{ certified_dealer_id: 4, dealership_info: { logo_small: 'logo.png' }, rate: 4 }, 'dealer', 'dealer'],
  [{ certified_dealer_id: 4, rate: 4 }, 'dealer', 'inspected'],
])('%j has the strip of %s and the logo of %s', (fields, tier, logo) => {
  expect([getListingTier(car(fields)), getRatingOrLogo(car(fields))]).toEqual([tier, logo]);
});

// Outside KSA the word "specs" is dropped once the loan stands beside the title. In KSA the loan
// is not mentioned, though the case sets isFinance. The pattern /^$/ stands for no facts at all,
// as joining an empty array gives an empty text.
test.each<['uae' | 'ksa', Fields, RegExp]>([
  ['uae', { GCCspecs: 1, firstOwner: '1' }, /^GCC specs$/],
  ['uae', { GCCspecs: 1, isFinance: '1' }, /^GCC • Auto loan available$/],
  ['uae', { GCCspecs: 9, isFinance: '1' }, /^Auto loan available$/],
  ['ksa', { carOption: '3', firstOwner: '1', isFinance: '1' }, /^Fully loaded • First Owner$/i],
  ['ksa', { carOption: '9', firstOwner: '0' }, /^$/],
])('in %s the strip of %j reads %s', (region, fields, text) => {
  runAs({ region, config });

  expect(getTierFacts(car(fields)).join(' • ')).toMatch(text);
});

test('the title is in the app language, without what is missing', () => {
  const names = car({ displayMake: 'Toyota', displayTrim: 'GLE', make_ar: 'تويوتا', model_ar: 'كامري' });

  // The two spaces are expected: displayModel is missing, and join leaves its place empty between
  // make and trim.
  expect(getListingItemTitle(names)).toBe('Toyota  GLE');
  runAs({ language: 'ar', config });
  expect(getListingItemTitle(names)).toBe('تويوتا كامري GLE');
});

test("a sold car's photo is grey and comes from the build's image server", () => {
  // Both urls carry the size given for the detail screen. The sold car's differs in its server and
  // in sat=-100, which takes out the colour.
  expect(getListingPhotoUrl(car({}))).toBe('https://images/cars/1.jpg?w=800&h=600');
  expect(getListingPhotoUrl(car({ is_sold: 1 }))).toBe(
    `${AppConstants.PhotoDownloadPrefixUrl}cars/1.jpg?w=800&h=600&sat=-100`,
  );
});

test.each([
  [[], 'Listing'],
  [['Favourites'], 'Listing_Favourites'],
  [['filter_recommended'], ''],
])('a car of the lists %j is opened from "%s"', (labels, source) => {
  // Only the label bears on the source; the other fields are there to complete the type.
  expect(getDetailSource(labels.map((label) => ({ label, tagKey: '', ids: [], tags: [] })))).toBe(source);
});
