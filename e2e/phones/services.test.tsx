/*
 * Starts the app with a key for each outside service and checks that their native modules are
 * really called. The visit ends at a car's inspection report, which shows that the services do not
 * keep the app from working. Warnings and native calls gathered by the phone are judged after the
 * backend has settled.
 */
import { defaultSettings } from '../../src/platform/default-settings.ts';
import { MADE_UP_KEYS } from '../../test/made-up-keys.ts';
import { spawnBackend } from '../../test/spawn-backend.ts';
import { steer } from '../../test/steer.ts';
import { openDemoCar, type Stop } from '../tour/stop.ts';
import { beginVisit, MAIN_VARIANTS } from '../tour/visit.ts';
import { openPhone } from './phone-device.ts';

/** For each service, a call that shows it at work. */
const STARTS = [
  'NativeRNFBTurboAnalytics.logEvent',
  'NativeRNFBTurboMessaging.getToken',
  'BugsnagReactNative.resumeSessionOnStartup',
  'Adjust.initSdk',
  'Clarity.initialize',
  'MoEReactBridge.trackEvent',
  'NativeRNFBTurboMessaging.getInitialNotification',
  'FBAppEventsLogger.logEvent',
  'RNGoogleMobileAdsModule.initialize',
];

const stop: Stop = {
  name: 'a car, with every service',
  account: 'buyer',
  // Set before the visit, as the list of expected calls includes Clarity's initialize.
  before: (backend) => backend.configure({ remotely_initialise_clarity: 'true' }),
  steps: [openDemoCar('inspected')],
  shows: 'Inspection Report',
};

test('with a key for every service the app starts them all, and goes on to a car', async () => {
  const running = await spawnBackend();
  const backend = steer(() => running.uae);
  // The keys are spread last, so they replace whatever the default settings hold under the same
  // names.
  const phone = openPhone({ ...defaultSettings('uae', backend.origin), ...MADE_UP_KEYS });
  try {
    const { visitor } = await beginVisit(stop, MAIN_VARIANTS[0], backend, phone.device);
    for (const step of stop.steps) await step(visitor);
    await visitor.see(stop.shows);
    await backend.settled();

    expect(phone.warnings).toEqual([]);
    // Order, repetitions and further native calls do not matter; a missing one fails.
    expect([...new Set(phone.nativeCalls)]).toEqual(expect.arrayContaining(STARTS));
  } finally {
    await phone.close();
    await running.stop();
  }
});
