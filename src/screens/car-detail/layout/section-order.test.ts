/*
 * Checks which sections a page gets and in what order, going from a load through toCarPage to
 * getSections, so that the derived flags are tested along with the conditions. One test fixes the
 * full order; the two tables compare lists, the first with the sections that are always there, the
 * second with the page of an ordinary private car.
 */
import { runAs } from '@test/run-as';
import type { DetailCar } from '@/network/operations/car-detail';
import { beginLoad, type CarLoad, toCarPage } from '../loading/car-load';
import { getSections } from './section-order';

/**
 * Left out of the first table's results, so that its rows name just what a state adds. The page of
 * a removed car is not among those rows.
 */
const ALWAYS = ['statusBar', 'photos', 'tier', 'ownCards', 'information', 'highlights', 'spacer'];
const opening = beginLoad({ hit: {}, source: '', visitCount: 0 });

/**
 * A private used car with everything loaded. The fields of the car replace the defaults whole, so
 * a given info is not merged, and the changes to the load come last. The empty inspection reply
 * counts as loaded, because only undefined means that none has come.
 */
function loaded(car: DetailCar, changes: Partial<CarLoad> = {}): CarLoad {
  return {
    ...opening,
    status: 'shown',
    carDetailData: { car: { certified_dealer_id: 0, accident_history: {}, info: {}, ...car } },
    carFeatureHighlightsData: { loading: false, data: { tags: [{ t_key: 'tag' }] } },
    inspectionReply: {},
    similarCars: [{ id: 1 }],
    ...changes,
  };
}

const sectionsOf = (load: CarLoad) => getSections(toCarPage(load));

beforeEach(() => runAs());

// Needs self_listing, without which the history report would be missing from the full page.
test('the order of the whole page', () => {
  expect(sectionsOf(loaded({ info: { self_listing: 1 } })).join(' ')).toBe(
    'statusBar photos tier tags ownCards information primaryAd sellCard historyReport highlights accidents ' +
      'divider secondaryAd inspection spacer recommended similarCars whyUs tertiaryAd',
  );
});

// The first row has a similar car but does not list it, because that section waits for the end of
// loading. The tags do stand, as their own request is still running.
test.each<[string, CarLoad, string[]]>([
  ['while the record is on its way', { ...opening, similarCars: [{ id: 1 }] }, ['tags', 'placeholder']],
  [
    'when it has failed',
    { ...opening, status: 'failed', carFeatureHighlightsData: { loading: false } },
    ['failure', 'whyUs'],
  ],
  ['of a sold car', loaded({ is_sold: '1' }), ['similarCars', 'whyUs']],
  ['of a car that the buyer has just reserved', loaded({}, { isReserved: true }), ['similarCars', 'whyUs']],
])('the page %s has little more than the top', (_, load, more) => {
  expect(sectionsOf(load).filter((section) => !ALWAYS.includes(section))).toEqual(more);
});

// Rows name what is missing compared with the default car. While a report is on its way, its
// section stays and only the recommended cars wait; after a failure both are gone.
test.each<[string, CarLoad, string[]]>([
  ["a dealer's car", loaded({ certified_dealer_id: 3 }), ['primaryAd', 'accidents', 'inspection']],
  [
    'one whose dealer shows features',
    loaded({ certified_dealer_id: 3, dealership_info: { show_features: true } }),
    ['primaryAd', 'inspection'],
  ],
  [
    "a car that is neither a dealer's nor private",
    loaded({ certified_dealer_id: '0' }),
    ['accidents', 'inspection'],
  ],
  ['a new car', loaded({}, { hit: { newCar: 1 } }), ['primaryAd', 'sellCard']],
  ['a car whose report is on its way', loaded({}, { inspectionReply: undefined }), ['recommended']],
  [
    'a car whose report failed',
    loaded({}, { inspectionReply: undefined, isInspectionError: true }),
    ['inspection', 'recommended'],
  ],
])('what %s lacks', (_, load, lacking) => {
  expect(sectionsOf(loaded({})).filter((section) => !sectionsOf(load).includes(section))).toEqual(lacking);
});
