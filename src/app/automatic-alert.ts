/*
 * Runs a timer that saves an automatic alert from the buyer's make and model list in the store,
 * provided the device is online when it fires. Starting begins with a stop, so a second start
 * replaces the timer, and a start with the feature off just ends it.
 */
import { FirebaseManager } from '@/config/firebase-manager';
import { ScheduleTimerHelper } from '@/notifications/schedule-timer-helper';
import { connectivity } from '@/platform/device/connectivity';
import {
  isAutoAlertEnabled,
  SpecialAutoCreateAlertManager,
} from '@/search/special-auto-create-alert-manager';
import { StateStore } from '@/store/state-store';

const DEFAULT_DELAY_SECONDS = 300;

let timer: ScheduleTimerHelper | undefined;

async function tick() {
  // Offline the request would put up "Connection error", though the buyer has done nothing.
  if (!(await connectivity.isConnected().catch(() => false))) return;
  SpecialAutoCreateAlertManager.sharedInstance.saveImmediateAutoAlert(
    StateStore.getState().buyerProps.listMakeModel,
  );
}

export function startAutomaticAlertTimer() {
  stopAutomaticAlertTimer();
  if (!isAutoAlertEnabled()) return;
  // A delay that is missing, zero or not a number falls back to 300, which gives 300000 ms.
  const seconds =
    Number(FirebaseManager.sharedInstance.remoteConfig.last_search_send_delay) || DEFAULT_DELAY_SECONDS;
  timer = new ScheduleTimerHelper(seconds * 1000, tick).startTimer();
}

export function stopAutomaticAlertTimer() {
  timer?.remove();
  timer?.stopTimer();
}
