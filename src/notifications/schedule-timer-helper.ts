import { appState } from '@/platform/device/app-state';

/** Runs a callback at an interval while the app is in front. After a pause it waits a whole interval again. */
export class ScheduleTimerHelper {
  /** Stops following the app's state. A running timer goes on until `stopTimer`. */
  readonly remove = appState.onChange((isActive) => this.handleAppStateChange(isActive));
  #isActive = appState.isActive();
  #timerId: ReturnType<typeof setInterval> | undefined;
  readonly interval: number;
  readonly callback: () => void;

  constructor(interval: number, callback: () => void) {
    this.interval = interval;
    this.callback = callback;
  }

  startTimer() {
    if (this.#isActive) this.#timerId ??= setInterval(this.callback, this.interval);
    return this;
  }

  stopTimer() {
    clearInterval(this.#timerId);
    this.#timerId = undefined;
  }

  handleAppStateChange(isActive: boolean) {
    this.#isActive = isActive;
    if (isActive) this.startTimer();
    else this.stopTimer();
  }
}
