/*
 * Drives the one shared AppPermissionsManager through faked push permissions and a faked clock,
 * and reads the outcome from the store, the event journals, the storage and the list of opened
 * system pages. The manager and the store outlive a single test, so the setup puts the prompt and
 * the system back to a known state.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { storage } from '@/platform/device/storage';
import { system } from '@/platform/device/system';
import { analyticsJournal, userPropertiesJournal } from '@/platform/services/events/event-journals';
import { pushControls } from '@/platform/services/push-stand-in';
import { StateStore } from '@/store/state-store';
import { AppPermissionsManager } from './app-permissions-manager';

const HOUR = 3_600_000;
const permissions = AppPermissionsManager.sharedInstance;
const state = () => StateStore.getState().buyerProps;
const isPromptShown = () => state().notification_permission_prompt_visibility;
const eventNames = () => analyticsJournal.entries.map(({ name }) => name);

beforeEach(() => {
  // The faked clock covers Date as well as timers, so both the pause between prompts and the delay
  // of the events can be passed at once.
  jest.useFakeTimers();
  system.os = 'android';
  // Passing false closes a prompt left open by an earlier test without logging it as skipped.
  permissions.hideNotificationPermissionPrompt(false);
});

afterEach(() => jest.useRealTimers());

test('the prompt comes only without the permission, and its events name what brought it', async () => {
  await pushControls.setPermission('granted');
  await permissions.handleNotificationPermissionForConversionActions('offer');
  await permissions.handleNotificationPermissionPrompt();
  expect(isPromptShown()).toBe(false);
  // The plain start wrote this; the path for conversion actions leaves the status in the store
  // alone.
  expect(state().notification_permission_status).toBe('granted');

  await pushControls.setPermission('denied');
  await permissions.handleNotificationPermissionForConversionActions('alert_creation');
  expect(isPromptShown()).toBe(true);

  permissions.hideNotificationPermissionPrompt(true);
  expect(isPromptShown()).toBe(false);
  expect(analyticsJournal.entries).toMatchObject([
    { name: 'Notification_Permission_Prompt_Shown', params: { trigger: 'alert_creation' } },
    { name: 'Notification_Permission_Prompt_Skipped', params: { trigger: 'alert_creation' } },
  ]);
});

// The limit itself counts as due: 71.9 >= 72 is false, 72 >= 72 is true. "soon" parses to NaN, and
// a comparison with NaN is false, so even 1000 hours are not enough.
test.each([
  ['72', 71.9, false],
  ['72', 72, true],
  ['soon', 1000, false],
  // The phone's date was wrong at the time.
  ['72', -1000, true],
])(
  'with a pause of %s hours, %d hours after the first prompt a start asks: %p',
  async (pause, hours, asks) => {
    FirebaseManager.sharedInstance.remoteConfig = { notifications_prompt_last_shown_validity_v1: pause };
    // Nothing is stored yet, so the first prompt is due whatever the pause says.
    await permissions.handleNotificationPermissionPrompt();
    expect(isPromptShown()).toBe(true);
    // Without this the flag would still be true from the first prompt, and the last check would
    // say nothing about the second start.
    permissions.hideNotificationPermissionPrompt(true);

    jest.setSystemTime(Date.now() + hours * HOUR);
    await permissions.handleNotificationPermissionPrompt();
    expect(isPromptShown()).toBe(asks);
  },
);

test.each([
  ['granted', 'Allowed', ['Notification_Permission_Prompt_Accepted', 'NOTIFICATIONS_PERMISSION_ALLOW']],
  ['denied', 'Not_allowed', ['NOTIFICATIONS_PERMISSION_DISALLOW']],
] as const)('the answer "%s" is kept and reported', async (answer, value, events) => {
  pushControls.setNextAnswer(answer);
  await permissions.handleNotificationPermission();
  // Runs the timer that holds back the permission event and the stored value; before these 100 ms
  // neither is there.
  await jest.advanceTimersByTimeAsync(100);

  expect(state().notification_permission_status).toBe(answer);
  // The order matters: the soft event precedes the system's question, the accepted event follows
  // the answer at once, and the permission event waits for the timer.
  expect(eventNames()).toEqual(['SOFT_NOTIFICATIONS_PERMISSION_ALLOW', ...events]);
  expect(userPropertiesJournal.entries).toEqual([{ name: 'push_permission', value }]);
  expect(await storage.get('push_permission')).toBe(value);
});

test.each([
  ['android', 'settings'],
  ['ios', 'permission request'],
] as const)(
  'once blocked, %s goes to the settings; when it reads denied again, to the %s',
  async (os, page) => {
    // The first request is answered with "blocked", which Android also stores. The second call
    // reads "blocked" and opens the settings. On the third the reading is "denied": Android finds
    // its stored note and opens the settings, iOS asks again.
    system.os = os;
    pushControls.setNextAnswer('blocked');
    await permissions.handleNotificationPermission();
    await permissions.handleNotificationPermission();
    await pushControls.setPermission('denied');
    await permissions.handleNotificationPermission();
    expect(pushControls.systemPages).toEqual(['permission request', 'settings', page]);
  },
);

test('what was changed in the settings is seen on the way back', async () => {
  await pushControls.setPermission('granted');
  await permissions.handleNotificationPermissionFromSettings();
  await jest.advanceTimersByTimeAsync(100);
  expect(state().notification_permission_status).toBe('granted');
  // No accepted event is among them, because the permission was not given through the prompt.
  expect(eventNames()).toEqual(['NOTIFICATIONS_PERMISSION_ALLOW']);

  await pushControls.setPermission('blocked');
  await permissions.handleNotificationPermissionFromSettings();
  expect(state().notification_permission_status).toBe('blocked');
});
