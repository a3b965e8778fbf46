/*
 * Checks how a reply from the backend becomes the configuration record, and what the manager then
 * answers from it. `start` empties the record, loads a reply and returns the result. The manager
 * is one shared object, so its record outlives a test, and what a test needs there has to be
 * loaded or written first.
 */
import { runAs } from '@test/run-as';
import { AppConstants } from '@/constants/app-constants';
import { AppTheme } from '@/constants/app-theme';
import { storage } from '@/platform/device/storage';
import { push } from '@/platform/services/push';
import { settings } from '@/platform/settings';
import { FirebaseManager } from './firebase-manager';
import { unlocksOnScreenLog } from './on-screen-debugging';
import type { AppConfigBody } from './remote-config';

const manager = FirebaseManager.sharedInstance;

/**
 * Goes along with every `start`, since a reply lacking such a clause can fail the load, as the
 * case without `rate_clause_for_ad_view` shows.
 */
const REQUIRED = {
  hard_update_versions: '[]',
  rate_clause_for_favourite: '{"start":2,"factor":5}',
  rate_clause_for_test_drive: '{"start":1,"factor":4}',
  rate_clause_for_ad_view: '{"start":2,"factor":8}',
};

/** One start of the app: the record is empty again, the device's storage is not. */
async function start(body: AppConfigBody = {}): Promise<Record<string, unknown>> {
  // `updateFromApi` lets values already in the record win, so without this a second start would
  // hand back the first one's.
  manager.remoteConfig = {};
  await manager.updateFromApi({ ...REQUIRED, ...body });
  return manager.remoteConfig;
}

beforeEach(() => runAs());
// Puts back `Math.random` and the `push` functions, which would otherwise stay faked for later
// tests.
afterEach(() => jest.restoreAllMocks());

// The rules differ by key. A '0' counts for `max_recommended_count` but gives way to 2023 for
// `max_year` and to 3.5 for `interest_rate`. '2.75%' still reads as 2.75, while '24h' is not a
// number for `offer_response_time_limit`. `ad_size_trigger_email_enable` keeps the text '0' yet
// turns the number 0 into 1.
describe('reading the reply', () => {
  test.each([
    ['max_recommended_count', '0', 0],
    ['max_recommended_count', '', 30],
    ['max_recommended_count', '12.5', 12],
    ['max_year', '0', 2023],
    ['cutoff_sell_year', 'abc', 2010],
    ['downpayment_max_value', undefined, 200000],
    ['offer_response_time_limit', '24h', Number.NaN],
    ['sleep_hours_end_time', undefined, Number.NaN],
    ['interest_rate', '2.75%', 2.75],
    ['interest_rate', '0', 3.5],
    ['enable_finance', undefined, '0'],
    ['ad_size_trigger_email_enable', '0', '0'],
    ['ad_size_trigger_email_enable', 0, 1],
    ['app_rate_popup_enabled', '1', true],
    ['app_rate_popup_enabled', 'true', false],
    ['disalowed_cities', undefined, ['']],
    ['disalowed_cities', 'Dubai,Sharjah', ['Dubai', 'Sharjah']],
    ['simplified_test_drive', '1', 1],
    ['popular_make_logos_to_app_home_screen', '', []],
    ['listing_screen_images_dimensions', '{"w":375,"h":250}', { w: 375, h: 250 }],
  ])('%s sent as %p is %p', async (key, sent, expected) => {
    expect((await start({ [key]: sent }))[key]).toEqual(expected);
  });

  test('renames some keys, drops unknown ones and leaves missing ones out', async () => {
    const config = await start({
      car_options: '{"1":{"strapi_key":"base_option"}}',
      new_allowed_cities: [{ id: 7 }],
      allowed_cities: [{ id: 1 }],
      surprise: '1',
    });
    expect(config.carOptions).toEqual({ 1: { strapi_key: 'base_option' } });
    expect(config.allowed_cities).toEqual([{ id: 7 }]);
    expect(Object.keys(config)).not.toContain('surprise');
    expect(Object.keys(config)).not.toContain('main_image_server');
  });

  test("never mixes the reply's search credentials with the build's", async () => {
    expect((await start()).ALGOLIA_API_KEY).toBe(AppConstants.ALGOLIA_API_KEY);
    // One credential in the reply is enough to drop the build's: the key ends up undefined rather
    // than paired with another application's id.
    const config = await start({ algolia_credentials: { ALGOLIA_APPLICATION_ID: 'THEIRS' } });
    expect([config.ALGOLIA_APPLICATION_ID, config.ALGOLIA_API_KEY]).toEqual(['THEIRS', undefined]);
  });

  test.each([
    ['1', { enable_cta_on_detail_page: '1', cta_color_on_detail_page: 'red' }],
    ['', { enable_cta_on_detail_page: '0', cta_color_on_detail_page: AppTheme.colors.accent }],
  ])('the chat button with its switch at %p', async (sent, expected) => {
    const config = await start({ enable_cta_on_detail_page: sent, cta_color_on_detail_page: 'red' });
    expect(config.car_detail_screen_chat_cta).toEqual(expected);
  });

  test('the KSA edition falls back to its own cities and helplines', async () => {
    runAs({ region: 'ksa' });
    await start({ buyer_number: '', generic_number: '920' });
    expect(manager.remoteConfig.cities?.map(({ id }) => id)).toEqual([9, 10, 11, 12]);
    expect(manager.getRovendixGenerictNumber()).toBe('920');
    // The sell line reads `buyer_number` and the pre-sell line `seller_number`. The latter was not
    // sent, and falls back to the edition's own generic number, not to the '920' of this reply.
    expect(manager.getRovendixSellContactNumber()).toBe(settings.KSA_BUYER_NUMBER);
    expect(manager.getRovendixPreSellContactNumber()).toBe(settings.KSA_GENERIC_NUMBER);
  });

  // Three values that `JSON.parse` refuses with a SyntaxError: undefined, broken text, and an
  // object, which it first turns into the text '[object Object]'.
  test.each([{ rate_clause_for_ad_view: undefined }, { emails: '{oops' }, { emails: {} }])(
    '%p fails the load and stores nothing',
    async (body) => {
      await expect(start(body)).rejects.toThrow(SyntaxError);
      expect(manager.remoteConfig).toEqual({});
      // Parsing comes before the draw, so a failed load leaves the device without a lot.
      expect(await storage.get(AppConstants.DETAIL_AB_TEST_STATE)).toBe('none');
    },
  );
});

describe("the A/B test of the car page's actions", () => {
  const isVersionA = async (body: AppConfigBody) => (await start(body)).show_version_a_detail_actions;

  // `small` is stored when the split is at least the draw: 100 against 100 is small, 0 against 1
  // is big. A missing split counts as 50. 'half' is not a number, so the comparison is false and
  // gives big.
  test.each([
    ['0', 1, 'big'],
    [100, 100, 'small'],
    [undefined, 50, 'small'],
    ['50', 51, 'big'],
    ['half', 1, 'big'],
  ])('a split of %p and a draw of %p store %p', async (split, draw, stored) => {
    // Inverts the draw's formula: for 50 this gives 0.495, times 100 is 49.5, rounded down 49,
    // plus 1 is 50. The half keeps the result off the edge between two draws.
    jest.spyOn(Math, 'random').mockReturnValue((draw - 0.5) / 100);
    expect(await isVersionA({ detail_action_buttons_ab_test_split: split })).toBe(stored === 'small');
    expect(await storage.get(AppConstants.DETAIL_AB_TEST_STATE)).toBe(stored);
  });

  test('a device keeps its lot, except while the backend forces one', async () => {
    expect(await isVersionA({ detail_action_buttons_ab_test_split: '0' })).toBe(false);
    expect(await isVersionA({ final_call_button_type: 'small' })).toBe(true);
    // A fresh draw with a split of 100 could only give small, so false proves that the stored lot
    // was used and the forced one not saved.
    expect(await isVersionA({ detail_action_buttons_ab_test_split: '100' })).toBe(false);
  });
});

test("languages go by the backend's ids, which the built-in configuration lacks", async () => {
  await start({ language_id: 2 });
  expect([manager.getLanguageId('AR'), manager.getLanguageId('fr')]).toEqual(['2', -1]);
  expect(manager.getLanguageSavedOnServer()).toEqual({ id: '2', value: 'ar' });

  manager.updateObjectWithLocal();
  expect(manager.getLanguageSavedOnServer()).toEqual({ id: -1, value: '' });
  // A reply that lacks this key gives 200000, so 100000 shows that the built-in record has taken
  // over.
  expect(manager.getValueFromConfig('downpayment_max_value')).toBe(100000);
});

test('the push token is fetched even when the user says no, and its failure is passed on', async () => {
  jest.spyOn(push, 'hasPermission').mockResolvedValue(false);
  const asked = jest.spyOn(push, 'requestPermission').mockResolvedValue(false);
  expect(await manager.checkPermissionAndFetchToken()).toBe(await push.getToken());
  expect(asked).toHaveBeenCalledTimes(1);

  // Throws at once instead of rejecting; inside the async `fetchToken` that becomes a rejection
  // all the same.
  jest.spyOn(push, 'getToken').mockImplementation(() => {
    throw new Error('No service');
  });
  await expect(manager.fetchToken()).rejects.toThrow('No service');
});

test.each([
  [true, 'secret', 'secret', true],
  [true, 'secret', 'guess', false],
  [false, 'secret', 'secret', false],
  [true, '', '', false],
  [true, undefined, '', false],
])('the on-screen log: enabled %p, password %p, typed %p', (enabled, password, typed, opens) => {
  manager.remoteConfig.enable_on_screen_debugging = {
    enableOnScreenDebugging: enabled,
    onScreenDebuggingPassword: password,
  };
  expect(unlocksOnScreenLog(typed)).toBe(opens);
});

describe('make and model names', () => {
  beforeEach(() => start());

  test.each([
    ['CX5', 'models', 'cx-5'],
    ['h1', 'models', 'h-1'],
    ['range-rover', 'makes', 'range rover'],
    ['Unknown', 'makes', 'unknown'],
  ] as const)('%p among the %s is %p', (name, part, expected) => {
    expect(manager.getTranslatedValue(name, part)).toBe(expected);
  });

  // No one rule of hyphens fits: 'Land Cruiser' gains one, 'H-1' loses its own and 'Range Rover'
  // gets none. An unknown model is kept beside its make, and 'Foo Bar' comes back untouched,
  // capitals included.
  test.each([
    ['Toyota Land Cruiser', 'en', 'toyota land-cruiser'],
    ['Toyota Land Cruiser', 'ar', 'تويوتا لاند-كروزر'],
    ['تويوتا لاند كروزر', 'en', 'toyota land-cruiser'],
    ['Land Rover Range Rover', 'en', 'land rover range rover'],
    ['Hyundai H-1', 'en', 'hyundai h1'],
    ['Toyota Something Else', 'en', 'toyota something else'],
    ['Camry', 'en', 'camry'],
    ['Foo Bar', 'ar', 'Foo Bar'],
  ] as const)('%p into %s is %p', (phrase, target, expected) => {
    expect(manager.getCompleteMakeModelTranslationUsingIterationsEn(phrase, target)).toBe(expected);
  });

  test.each([
    ['bmw 3-series', 'BMW 3 Series'],
    ['zeppelin', 'zeppelin'],
  ])('%p is shown as %p', (tag, label) => {
    expect(manager.getMakeModelLabel(tag)).toBe(label);
  });

  test("the backend's table replaces ours, series included", async () => {
    // The table sent has no makes, and 'Toyota' is then no longer translated: the reply's table is
    // not merged with the built-in one.
    await start({ translations: { modelSeries: { '3 Series': { en: '3 Series GT', ar: 'الفئة 3' } } } });
    expect(manager.getTranslatedValue('3series', 'models')).toBe('3 series gt');
    expect(manager.getMakeModelInTranslatedValue('الفئة 3', 'ar', 'en').data).toBe('3-series gt');
    expect(manager.getMakeModelInTranslatedValue('Toyota', 'en', 'ar').translated).toBe(false);
  });
});
