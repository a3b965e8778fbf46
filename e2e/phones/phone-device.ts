/*
 * Runs the whole app inside Jest and hands back a device that a visitor can steer, along with what
 * the app left behind: texts, warnings, native calls and announcements. Opening a phone resets the
 * modules, replaces the surroundings and loads the libraries; the app's entry is loaded only by
 * the device's start, after the stored values are written. Lookups lay out new views and try again
 * until something matches or time runs out. System alerts are kept in a queue that both the texts
 * and the taps consult. Closing unmounts the app and stops its timers.
 */
import { format } from 'node:util';
import type { ComponentType } from 'react';
import type { AlertButton } from 'react-native';
import type { TestInstance } from 'test-renderer';
import type { Settings } from '../../src/platform/default-settings.ts';
import type { CrashEntry } from '../../src/platform/services/crash-journal.ts';
import { eventually } from '../support/eventually.ts';
import { UNDISTURBED } from '../support/undisturbed.ts';
import { holdTimer } from '../tour/in-page.ts';
import type { Device } from '../tour/visit.ts';
import { linkNativeModules } from './native-modules.ts';
import './native-side.ts';
import { connectToTheNetwork } from './network.ts';
import { holdTimers } from './timers.ts';

type Library = typeof import('@testing-library/react-native/pure');
type SystemAlert = { texts: string[]; buttons: AlertButton[] };

const PATIENCE_MS = 20_000;
/** With an empty cache the first screen's modules are compiled while it is drawn. */
const START_MS = 180_000;
const PRESSED_ROLES = /^(button|tab|link|checkbox|radio|switch|option|menuitem)$/;
const LAYOUT = { x: 0, y: 0, width: 390, height: 300 };

/** The app as a phone runs it: from its entry, with modules that have never run before. */
export function openPhone(settings: Settings) {
  // Must come before every require below, or the app would share modules, and their state, with
  // the phone opened before it.
  jest.resetModules();
  // Unlike jest.mock this is not hoisted, so the factory can use the settings passed in.
  jest.doMock('expo-constants', () => ({
    __esModule: true,
    default: { expoConfig: { extra: { settings } } },
  }));
  // The app runs on real time, not inside React's `act`.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  // Taken in hand before the libraries load, so that a module which keeps its own reference to
  // setTimeout keeps the held one.
  const endTimers = holdTimers();
  const { AccessibilityInfo, Alert, AppRegistry, I18nManager, Linking } = require('react-native');
  const { createElement } = require('react');
  const library: Library = require('@testing-library/react-native/pure');
  const { cleanup, fireEvent, isHiddenFromAccessibility, render, within } = library;
  require('expo');
  const nativeCalls = linkNativeModules();
  connectToTheNetwork();

  // What React complains of is a fault too.
  const warnings: string[] = [];
  // Collected instead of printed, each cut to 800 characters, so that a test can expect the list
  // to be empty.
  console.error = (...parts) => void warnings.push(format(...parts).slice(0, 800));

  const alerts: SystemAlert[] = [];
  Alert.alert = (title: string, message = '', buttons: AlertButton[] = []) =>
    alerts.push({ texts: [title, message, ...buttons.map(({ text = '' }) => text)], buttons });

  const standIns = () => Reflect.get(globalThis, 'standIns');
  const shown = (isWanted: (element: TestInstance) => boolean) =>
    library.screen.container.queryAll((element) => isWanted(element) && !isHiddenFromAccessibility(element));

  // Nothing here has a size, so each view that asks is told one.
  const measured = new WeakSet<TestInstance>();
  // Each view is told its size once. It is marked before its handler runs, and views drawn as a
  // result are told on the next attempt.
  function layOut() {
    for (const view of shown((element) => element.props.onLayout && !measured.has(element))) {
      measured.add(view);
      view.props.onLayout({ nativeEvent: { layout: LAYOUT }, persist() {} });
    }
  }

  const find = (pattern: RegExp, kinds: (top: ReturnType<typeof within>) => TestInstance[]) =>
    eventually(async () => {
      layOut();
      // An open modal covers the rest, so the last one shown is searched alone; without one the
      // whole screen is.
      const [found] = kinds(within(shown(({ type }) => type === 'Modal').at(-1) ?? library.screen.container));
      if (!found) throw new Error(`Nothing matches ${pattern}. The screen shows: ${glimpse()}`);
      return found;
    }, PATIENCE_MS);

  const named = (pattern: RegExp, top: ReturnType<typeof within>) => [
    ...top.queryAllByText(pattern),
    ...top.queryAllByLabelText(pattern),
    ...top.queryAllByPlaceholderText(pattern),
  ];

  const texts = () => [
    ...shown(({ type }) => type === 'Text').map(({ children }) =>
      children.filter((child) => typeof child === 'string').join(''),
    ),
    ...alerts.flatMap((alert) => alert.texts),
  ];

  const glimpse = () => texts().join(' | ').slice(0, 600);

  const see = (text: RegExp) =>
    eventually(async () => {
      layOut();
      // The second check also covers the system alerts, which are not in the rendered tree, and
      // text whose string children are joined.
      if (named(text, library.screen).length > 0 || texts().some((each) => text.test(each))) return;
      throw new Error(`Nothing matches ${text}. The screen shows: ${glimpse()}`);
    }, PATIENCE_MS);

  const device: Device = {
    async start(language, stored) {
      // Set before the entry is required below, so modules that read the direction while loading
      // see the right one.
      I18nManager.isRTL = language === 'ar';
      const { keyValue } = require('@/platform/device/key-value');
      // Later entries win: what the caller stored overrides the undisturbed defaults, and those
      // override the first two.
      const values = { LANGUAGE_FLAG: language, RTL_FIRST_TIME: '1', ...UNDISTURBED, ...stored };
      for (const [key, value] of Object.entries(values)) await keyValue.write(key, value);

      // The entry registers its root component while it loads, so the spy has to be in place
      // before the require.
      const register = jest.spyOn(AppRegistry, 'registerComponent');
      Reflect.deleteProperty(globalThis, 'standIns');
      require('../../index.ts');
      // The second argument of registerComponent is a function that returns the component.
      const rootOf = register.mock.calls[0]?.[1] as () => ComponentType;
      await render(createElement(rootOf()));
      await eventually(async () => {
        if (!standIns()?.navigation?.isReady()) throw new Error(`The start ended at: ${glimpse()}`);
      }, START_MS);
    },
    async tap(name) {
      // Only the oldest alert is asked. If none of its buttons match, the search goes on to the
      // screen.
      const button = alerts[0]?.buttons.find(({ text = '' }) => name.test(text));
      // The alert leaves the queue first; a button without a handler merely dismisses it.
      if (button) return void (alerts.shift() && button.onPress?.());
      const control = await find(name, (top) =>
        top.queryAllByRole(PRESSED_ROLES, { name }).length > 0
          ? top.queryAllByRole(PRESSED_ROLES, { name, disabled: false })
          : named(name, top),
      );
      // A second after the last one.
      touchedAt += 1000;
      await fireEvent.press(control, { nativeEvent: { timestamp: touchedAt } });
    },
    async type(name, text) {
      const field = await find(name, (top) => named(name, top).filter(({ type }) => type === 'TextInput'));
      await fireEvent(field, 'focus', { nativeEvent: {} });
      await fireEvent.changeText(field, text);
    },
    async lower(name, steps) {
      // The sign gives the direction: 3 sends three decrements, -2 sends two increments. The
      // slider is looked up again each time, since a step may redraw it.
      for (let step = 0; step < Math.abs(steps); step++) {
        const slider = await find(name, (top) =>
          top.queryAllByLabelText(name).filter(({ props }) => props.onAccessibilityAction),
        );
        await fireEvent(slider, 'accessibilityAction', {
          nativeEvent: { actionName: steps > 0 ? 'decrement' : 'increment' },
        });
      }
    },
    see,
    scrollTo: (text) =>
      eventually(async () => {
        layOut();
        if (named(text, library.screen).length > 0) return;
        for (const list of shown(({ type, props }) => type === 'RCTScrollView' && !props.horizontal)) {
          // Each attempt moves a list on by 300, so to 300, 600 and 900. The content is reported
          // as ten times the offset, which keeps its end out of reach.
          const y = (offsets.get(list) ?? 0) + LAYOUT.height;
          offsets.set(list, y);
          const contentSize = { ...LAYOUT, height: 10 * y };
          await fireEvent.scroll(list, {
            nativeEvent: { contentOffset: { x: 0, y }, contentSize, layoutMeasurement: LAYOUT },
          });
        }
        // Thrown even after a successful scroll, so that the next attempt looks at what the scroll
        // has drawn.
        throw new Error(`Scrolling did not bring ${text}`);
      }, PATIENCE_MS),
    async call(standIn, ...values) {
      const [owner = '', method] = standIn.split('.');
      method ? standIns()[owner][method](...values) : standIns()[owner](...values);
    },
    async followLink(url) {
      // The listeners are read from the mock's recorded calls, so the link has to wait until the
      // app has added one.
      const listeners = () => Linking.addEventListener.mock.calls as [string, (event: object) => void][];
      await eventually(async () => expect(listeners()).not.toEqual([]));
      for (const [, listener] of listeners()) listener({ url });
    },
    holdTimer: async (ms) => holdTimer(ms),
  };
  // Kept per list across calls, so a later scroll goes on from where the last one ended.
  const offsets = new WeakMap<TestInstance, number>();
  let touchedAt = 0;

  return {
    device,
    texts,
    warnings,
    nativeCalls,
    /** What was read out, oldest first. */
    announcements: (): string[] => AccessibilityInfo.announceForAccessibility.mock.calls.flat(),
    crashJournal: (): CrashEntry[] => standIns().crashes,
    async close() {
      // Unmounting comes first, so that timers started by it are stopped as well.
      await cleanup();
      endTimers();
    },
  };
}
