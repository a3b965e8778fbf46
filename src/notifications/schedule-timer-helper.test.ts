/*
 * Drives the timer through the listener that it registers with the mocked app state, on fake time.
 */
import { appState } from '@/platform/device/app-state';
import { ScheduleTimerHelper } from './schedule-timer-helper';

jest.mock('@/platform/device/app-state', () => ({
  appState: { isActive: () => false, onChange: jest.fn() },
}));
jest.useFakeTimers();

test('it ticks only in the foreground, and waits a whole interval after each return', () => {
  const tick = jest.fn();
  const timer = new ScheduleTimerHelper(100, tick).startTimer();
  const setActive = jest.mocked(appState.onChange).mock.calls[0]?.[0];
  const ticksAfter = (isActive: boolean, ms: number) => {
    setActive?.(isActive);
    timer.startTimer();
    jest.advanceTimersByTime(ms);
    return tick.mock.calls.length;
  };

  jest.advanceTimersByTime(500);
  // The first 190 ms hold one tick, at 100. The pause drops the other 90, so the second tick comes
  // after a fresh 90 + 10, and the repeated starts do not delay it.
  expect([ticksAfter(true, 190), ticksAfter(false, 500), ticksAfter(true, 90), ticksAfter(true, 10)]).toEqual(
    [1, 1, 1, 2],
  );
});
