/*
 * Runs the app with a real backend, opens a car from Home and checks that leaving it by the
 * platform's own gesture or key adds exactly one to the count of user acts. The counter is read
 * before and after, so only the difference matters.
 */
import type { TestInstance } from 'test-renderer';
import { defaultSettings } from '../../src/platform/default-settings.ts';
import { spawnBackend } from '../../test/spawn-backend.ts';
import { steer } from '../../test/steer.ts';
import { openDemoCar, type Stop } from '../tour/stop.ts';
import { beginVisit, MAIN_VARIANTS } from '../tour/visit.ts';
import { openPhone } from './phone-device.ts';

const stop: Stop = { name: 'a car', steps: [openDemoCar('inspected')], shows: 'Inspection Report' };

test("an iPhone's swipe and Android's Back count as something that the user does", async () => {
  const running = await spawnBackend();
  const backend = steer(() => running.uae);
  const phone = openPhone(defaultSettings('uae', backend.origin));
  const { DeviceEventEmitter, Platform } = require('react-native');
  const library = require('@testing-library/react-native/pure');
  const { userActs } = require('@/platform/device/user-acts');
  try {
    const { visitor } = await beginVisit(stop, MAIN_VARIANTS[0], backend, phone.device);
    for (const step of stop.steps) await step(visitor);
    await visitor.see(stop.shows);

    // Finds the screens by their handler in tree order, so Home, which lies below, comes before
    // the car.
    const [home, car] = library.screen.container.queryAll(({ props }: TestInstance) => props.onWillDisappear);
    const before = userActs.count();
    // Home is covered by the car, so its disappearing is no act of the user and must leave the
    // count alone.
    home.props.onWillDisappear();
    expect(userActs.count()).toBe(before);
    if (Platform.OS === 'ios') car.props.onWillDisappear();
    else DeviceEventEmitter.emit('hardwareBackPress');
    expect(userActs.count()).toBe(before + 1);
  } finally {
    // The phone closes first, while the backend that it talks to is still there.
    await phone.close();
    await running.stop();
  }
});
